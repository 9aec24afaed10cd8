// Tregegli welcomes, laughs at the wrong moment, and finds somebody in a cage who would like to check out.
import { SERIF } from '../../../art/stage.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { innBack } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen } from '../../../draws/night/film/moments.ts'
import { darkEyes, figEyes, person, say } from '../../../draws/night/film/people.ts'
import { flames, petals } from '../../../draws/night/film/props.ts'

/**
 * Paints a night scene of five beats and registers them with their cues. The painters share no
 * state: each builds its whole frame, back to front, from the beat's own clock t and the running
 * clock T, which drives shaking, flames and petals. The names in beats and in paint must agree,
 * since they join each painter to its timing.
 */
const { eased, ell, flash, glow, lettering, lighter, path, rgba, ring, seg, wash } = Kit
const { abs, PI, sin } = Math

const PINK = '#ff8ab0'

const tregegliInn: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  innBack(g, T)
  // One bow: the tilt is zero at 0.3, greatest at 0.6 with 0.175 radians, about ten degrees, and
  // zero again at 0.9.
  person(S, hero, 160, 214, 1.8, { rot: 0.175 * sin(PI * seg(t, 0.3, 0.9)) })
  say(S, 160, 22, 'Добро пожаловать в «Зижем»!', 0.15)
}

/** Each is heard from its time on, and stays. */
const LAUGHTER = [
  ['пф-ф!', 40, 60, 0.1],
  ['ха-ха!', 210, 50, 0.3],
  ['ха-ха-ха-ха!', 60, 120, 0.45],
  ['ой... ха...', 230, 130, 0.6],
] as const

const tregegliLaugh: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  innBack(g, T)
  flash(g, '#0a0614', 0.45)
  // The shaking grows in between 0.2 and 0.3, so she does not jump sideways when it starts.
  const shaken = 2 * sin(40 * T) * seg(t, 0.2, 0.3)
  S.bust(hero, 160 + shaken, 250, 186, { v: t < 0.08 ? {} : { closed: true, mouth: 'open', blush: true } })
  const font = `bold 13px ${SERIF}`
  for (const [text, x, y, at] of LAUGHTER) {
    const a = seg(t, at, at + 0.1)
    // The dark copy, one unit down and right, must come first to lie under the pink as its shadow.
    lettering(g, text, x + 1, y + 1, font, rgba('#1a0a10', a), 'left')
    lettering(g, text, x, y, font, rgba('#ffd0e0', a), 'left')
  }
}

const tregegliCage: BeatPainter = (S, hero) => {
  const { g, t } = S
  const broken = seg(t, 0.65, 0.95)
  const gold = rgba('#d8b050', 1 - broken)
  Kit.wash(g, '#2a0a14', '#5a1a2a')
  lighter(g, () => glow(g, 228, 120, 110, '#ffd040', 0.22))
  person(S, hero, 228, 214, 1.65, { tint: '#120808', ta: 1, a: 1 - 0.8 * seg(t, 0.75, 1) })
  // The eyes are found from the same place and scale as the figure above, 228, 214 and 1.65, so
  // these numbers must change together.
  if (broken < 0.6) darkEyes(S, figEyes(S, hero, 228, 214, 1.65), 1 - broken, 2.6)
  if (broken < 1) {
    for (let i = 0; i < 9; i++) {
      // Outer bars fly furthest: at broken = 0.5 bar 0 has moved 28 left and 60 down, while bar 4
      // stays put and only fades.
      const [dx, dy] = [14 * broken * (i - 4), 30 * broken * abs(i - 4)]
      const x = 228 + 52 * sin(0.225 * i - 0.9) + dx
      path(g, gold, 2, [228 + dx, 36 + dy, x, 90 + dy, x, 218 + dy])
    }
    ell(g, gold, 228, 218, 56, 6)
    ring(g, gold, 2, 228, 30, 6)
  }
  if (broken > 0) lighter(g, () => glow(g, 228, 150, 90 * broken, PINK, 0.5 * broken))
  person(S, hero, 80, 230, 2.04)
  say(S, 228, 8, 'Заберите меня!', 0.05, { to: 0.65, fade: 0.3, soft: true })
  say(S, 80, 14, 'Ошиблись дверью!', 0.3, { to: 0.6 })
  // This line takes the place of the one before it, which ends at 0.6 for that reason.
  say(S, 80, 14, 'Да. Я хотела уехать.', 0.6)
}

const tregegliRefamai: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.5)
  wash(g, '#1a0610', '#4a0e1e')
  flames(g, T, 190, 236, 220, 80 + 60 * rise, 0.9)
  risen(S, 'refamai', 190, 236, 196, rise)
  petals(g, T, 26, 123, '#ff9ac0')
  person(S, hero, 70, 230, 1.98)
  say(S, 74, 20, 'Рефамай! Затопить камин!', 0.05)
  // Painted last so that the flash covers everything; it is gone by 0.2.
  flash(g, '#ffd0a0', 0.5 * (1 - seg(t, 0, 0.2)))
}

const tregegliPose = poseBeat({
  back(g, T) {
    innBack(g, T)
    flash(g, '#280614', 0.45)
  },
  spirit: ['refamai', 214, 224, 196],
  light: PINK,
  glow: 0,
  dark: '#2a0610',
  behind({ g, T }) {
    flames(g, T, 160, 240, 260, 40, 0.6)
    petals(g, T, 20, 125, '#ff9ac0')
  },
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
