// Tregegli welcomes, laughs at the wrong moment, and finds somebody in a cage who would like to check out.
import { SERIF } from '../../../art/stage.ts'
import { shards } from '../../../cine/kit.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { fireWall, petals } from '../../../draws/intros/props/forces.ts'
import { innBack, otherSide } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { givenBack, poseBeat, risen } from '../../../draws/night/film/moments.ts'
import { darkEyes, figEyes, person, say } from '../../../draws/night/film/people.ts'

const { eased, ell, flash, glow, hump, lettering, lighter, path, rgba, ring, seg, vignette, wash } = Kit
const { abs, sin } = Math

const PINK = '#ff8ab0'

/** How deep she bows to a guest. */
const BOWS = Kit.moveOf(
  [0, 0.34, 0.68, 1].map((k) => [38 * k, 16 * k, [20 * k, 24 * k], [24 * k, 30 * k], [0, 0], [0, 0]] as const),
)

const tregegliInn: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const bow = Math.round(3 * hump(seg(t, 0.3, 0.95)))
  innBack(g, T)
  person(S, hero, 176, 226, {
    v: bow ? { closed: true } : {},
    pose: BOWS[bow],
  })
  vignette(g, 0.35)
  say(S, 176, 16, 'Добро пожаловать в «Зижем»!', 0.08)
}

/** Each is heard from its time on: where, when, and how loud. */
const LAUGHTER = [
  ['пф-ф!', 52, 66, 0.08, 16],
  ['ха-ха!', 262, 54, 0.25, 18],
  ['ха-ха-ха-ха!', 60, 128, 0.4, 18],
  ['ой... ха...', 266, 138, 0.6, 14],
] as const

const tregegliLaugh: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const shaken = 2.4 * sin(40 * T) * seg(t, 0.15, 0.3)
  innBack(g, T)
  flash(g, '#0a0614', 0.5)
  S.bust(hero, 160 + shaken, 246 + abs(shaken), 186, { v: t < 0.08 ? {} : { closed: true, mouth: 'open', blush: true } })
  for (const [i, [text, x, y, at, size]] of LAUGHTER.entries()) {
    const a = seg(t, at, at + 0.08)
    if (!a) continue
    Kit.placed(g, x, y + 2 * sin(18 * T + i), i % 2 ? 0.14 : -0.14, 1.5 - 0.5 * a, () => {
      const font = `bold ${size}px ${SERIF}`
      lettering(g, text, 1, 1, font, rgba('#1a0a10', a))
      lettering(g, text, 0, 0, font, rgba('#ffd0e0', a))
    })
  }
}

const cageRoom = otherSide('rose', '#2a0a14', '#5a1a2a')

const tregegliCage: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const broken = seg(t, 0.6, 0.9)
  const [x, floor] = [228, 220]
  const [gold, dark] = [rgba('#f0c860', 1 - broken), rgba('#8a6420', 1 - broken)]
  cageRoom(g)
  if (broken < 1) {
    ell(g, dark, x, floor + 3, 60, 8)
    ell(g, gold, x, floor, 60, 8)
  }
  person(S, hero, x, floor, { flip: true, tint: '#120808', ta: 1, a: 1 - 0.8 * seg(t, 0.7, 0.95), s: 0.9 })
  if (broken < 1) {
    for (let i = 0; i < 8; i++) {
      const out = 58 * sin(-1.35 + 0.386 * i)
      const [dx, dy] = [20 * broken * (i - 3.5), 30 * broken * abs(i - 3.5)]
      path(g, dark, 3, [x + 1 + dx, 30 + dy, x + out + 1 + dx, 78 + dy, x + out + 1 + dx, floor + dy])
      path(g, gold, 2, [x + dx, 30 + dy, x + out + dx, 78 + dy, x + out + dx, floor + dy])
    }
    for (const y of [78, 150]) Kit.arc(g, gold, 2, x, y + 50 * broken, 57 + 20 * broken, 6)
    ring(g, gold, 2, x, 24, 6)
  }
  const eyes = figEyes(S, hero, x, floor, true).map((eye) => ({ x: x + 0.9 * (eye.x - x), y: floor + 0.9 * (eye.y - floor) }))
  darkEyes(S, eyes, 1 - 1.6 * broken)
  if (broken > 0) {
    lighter(g, () => glow(g, x, 140, 90 * broken, PINK, 0.5 * broken))
    shards(g, broken, x, 120, 20, 7, '#f0c860', 90)
    givenBack(S, x, 84, 138, PINK, broken)
    petals(g, T, 12, 127, PINK, 0.8 * broken)
  }
  person(S, hero, 84, 226, { v: { mood: broken ? 'gentle' : 'stern' }, ...(broken && { rim: PINK }) })
  vignette(g, 0.35)
  say(S, x, 2, 'Заберите меня!', 0.03, { to: 0.6, fade: 0.2, soft: true })
  say(S, 84, 22, 'Ошиблись дверью!', 0.2, { to: 0.6 })
  say(S, 84, 22, 'Да. Я хотела уехать.', 0.6)
}

const tregegliRefamai: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.45)
  wash(g, '#1a0610', '#5a1222')
  fireWall(g, T, 70, 340, 240, 90 + 60 * rise, 0.9)
  lighter(g, () => glow(g, 204, 110, 120, PINK, 0.4 * rise))
  risen(S, 'refamai', 204, 232, 190, rise)
  person(S, hero, 78, 230, { v: { mouth: 'open' }, rim: PINK })
  petals(g, T, 26, 123, '#ff9ac0')
  flash(g, '#ffd0a0', 0.5 * (1 - seg(t, 0, 0.2)))
  say(S, 84, 18, 'Рефамай! Затопить камин!', 0.05)
}

const tregegliPose = poseBeat({
  back(g, T) {
    innBack(g, T)
    flash(g, '#280614', 0.5)
  },
  spirit: ['refamai', 210, 220, 184],
  light: PINK,
  dark: '#2a0610',
  behind: ({ g, T }) => fireWall(g, T, -40, 360, 242, 44, 0.6),
  before: ({ g, T }) => petals(g, 0.6 * T, 20, 125, '#ff9ac0'),
})

addNightScene('tregegli', {
  beats: scene({
    inn: '1: 0.1 door, 0.4 step',
    laugh: '0.9: 0.1 text, 0.4 text',
    cage: '1.2: 0.1 debuff, 0.7 break',
    refamai: '0.9: 0 ult, 0.1 steam',
    pose: '1.3: 0 star4',
  }),
  quote: 'Дверь открывается в обе стороны. Я проверила. Заходите!',
  paint: { inn: tregegliInn, laugh: tregegliLaugh, cage: tregegliCage, refamai: tregegliRefamai, pose: tregegliPose },
})
