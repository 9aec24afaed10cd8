// Pazhaglyn puts on his glasses, and sees how many there are of them, and of him.
import { lookWithout } from '../../../art/people/look-of.ts'
import { SERIF } from '../../../art/stage.ts'
import { shards } from '../../../cine/kit.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { star4 } from '../../../draws/intros/ticket.ts'
import { studio } from '../../../draws/night/film/backdrops.ts'
import { tarotFront } from '../../../draws/night/film/card.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen } from '../../../draws/night/film/moments.ts'
import { person, say, spirit } from '../../../draws/night/film/people.ts'
import { bolt, bustAt, flicker, glasses, impact, shade } from '../../../draws/night/film/props.ts'

const { eased, eOut, flash, glow, hx, lerp, lettering, lighter, poly, rgba, seg, vignette, wash } = Kit
const { cos, sin } = Math

const HIS_CARD = { kind: 'char', id: 'pazhaglyn', rar: 5 } as const

/** The four of them: where they gather, and how large each is. */
const SHADES = [
  { x: 44, y: 182, s: 1.3 },
  { x: 98, y: 200, s: 1.6 },
  { x: 232, y: 198, s: 1.55 },
  { x: 286, y: 180, s: 1.25 },
] as const

const pazhaglynFog: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const clear = seg(t, 0.2, 0.55)
  const fog = 0.85 - 0.6 * clear
  const [x, y, size] = [160, 246, 196]
  const on = clear > 0.97
  studio(g, T, 0.8 * fog)
  S.bust(hero, x, y, size, { v: on ? undefined : { closed: true, acc: lookWithout(hero, 'glasses').acc } })
  flash(g, '#d8c070', 0.5 * fog)
  if (!on) glasses(S, hero, x, y, size, lerp(76, 0, eOut(clear)))
  else {
    const eye = bustAt(S, hero, x, y, size, 1)
    star4(g, eye.x + 12, eye.y - 6, 16 * (1 - seg(t, 0.58, 0.88)), '#ffffff', 0.16)
  }
  vignette(g, 0.35, '#3a2a08')
}

const pazhaglynShades: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const here = eased(t, 0, 0.6)
  studio(g, T, 0.12)
  person(S, hero, 160, 212, { v: { mood: 'serious' } })
  for (const [i, { x, y, s }] of SHADES.entries()) shade(g, lerp(i < 2 ? -60 : 380, x, here), y + 2 * sin(3 * T + i), s, T, 1, i)
  vignette(g, 0.4, '#3a2a08')
  say(S, 160, 8, 'Их много. Меня тоже.', 0.2)
}

const pazhaglynVoice: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const y = lerp(-80, 92, eased(t, 0.1, 0.6))
  wash(g, '#02030c', '#0c1450')
  lighter(g, () => {
    glow(g, 90, 130, 130, '#3a5ae0', 0.5)
    glow(g, 90, y + 40, 60, '#7aa8ff', 0.6)
  })
  S.bust(hero, 222, 246, 196, { v: { mood: t > 0.7 ? 'gentle' : 'calm' } })
  lighter(g, () => glow(g, 160, 170, 70, '#5a8aff', 0.3 * seg(t, 0.3, 0.7)))
  g.save()
  g.translate(90, 0)
  g.scale(cos(1.6 * T + 0.12 * sin(2.4 * T)) || 0.01, 1)
  tarotFront(g, HIS_CARD, -27, y, 54, 84, S.game)
  g.restore()
  vignette(g, 0.4)
  const a = seg(t, 0.2, 0.35) * (1 - seg(t, 1, 1.1))
  const font = `italic 15px ${SERIF}`
  lettering(g, 'Я это ты. Ты это я.', 161, 31, font, rgba('#5a8aff', 0.8 * a))
  lettering(g, 'Я это ты. Ты это я.', 160, 30, font, rgba('#f4f8ff', a))
}

const pazhaglynCrush: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0.15, 0.7)
  wash(g, '#02030c', '#0c1450')
  lighter(g, () => {
    glow(g, 160, 150, 70 + 80 * rise, '#3a6aff', 0.7)
    for (let i = 0; i < 26; i++) {
      const k = (1.4 * T + hx(i, 1, 91)) % 1
      const x = 160 + 160 * (hx(i, 2, 91) - 0.5)
      const spark = [x - 4, 220 - 160 * k, x, 200 - 180 * k, x + 4, 220 - 160 * k]
      poly(g, rgba(i % 2 ? '#7aa8ff' : '#c8d8ff', 0.8 * (1 - k)), spark)
    }
  })
  risen(S, 'pofleflyl', 190, 236, 220, rise, rise < 0.6 ? { tint: '#1a2a6a' } : undefined, 60)
  person(S, hero, 120, 230, { s: 1.05 })
  const broken = seg(t, 0, 0.18)
  if (broken < 1) {
    g.save()
    g.globalAlpha *= 1 - broken
    tarotFront(g, HIS_CARD, 96, 96, 40, 62, S.game)
    g.restore()
  }
  shards(g, seg(t, 0, 0.5), 116, 126, 24, 9, '#9ac0ff', 70)
  flash(g, '#c8d8ff', 0.8 * (1 - seg(t, 0, 0.15)))
  say(S, 70, 20, 'Пофлефлил!', 0.1)
}

const pazhaglynVrinsk: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const strike = seg(t, 0.25, 0.38)
  const burst = seg(t, 0.35, 0.85)
  studio(g, T, 0.05)
  spirit(S, 'pofleflyl', 196, 224, 216, 1, { swing: lerp(1.3, -0.85, eased(t, 0.1, 0.32)) })
  person(S, hero, 146, 226, { v: { mood: 'serious' }, rim: '#b46aff' })
  for (const [i, { x, y, s }] of SHADES.entries()) {
    const head = y - 18 * s
    shade(g, x + (burst ? 2 * sin(70 * T + i) : 0), y, s, T, 1 - 3 * burst, i)
    bolt(g, 206 + 6 * i, 6, x, head, 3 + i, T, strike * (1 - seg(t, 0.7, 0.88)))
    impact(g, x, head, burst, '#e8d8ff', 46)
  }
  flash(g, '#f0e8ff', 0.5 * strike * (1 - seg(t, 0.38, 0.55)))
}

const pazhaglynPose = poseBeat({
  back: (g, T) => studio(g, T, 0.12),
  spirit: ['pofleflyl', 206, 222, 204],
  swing: (T) => 0.3 + 0.05 * sin(1.3 * T),
  light: '#ffd040',
  glow: 0.25,
  dark: '#3a2a08',
  pace: 1.4,
  behind: ({ g, T }) => flicker(g, T, 3, 6, 97),
})

addNightScene('pazhaglyn', {
  beats: scene({
    fog: '0.9: 0.1 glint',
    shades: '0.9: 0.05 rumble',
    voice: '1.1: 0.1 tech',
    crush: '0.8: 0 break_obj, 0.1 ult',
    vrinsk: '0.9: 0.15 crit, 0.25 hit',
    pose: '1.4: 0.2 star5',
  }),
  quote: 'Вариант первый: я. Вариант второй: тоже я. Берите любого.',
  paint: {
    fog: pazhaglynFog,
    shades: pazhaglynShades,
    voice: pazhaglynVoice,
    crush: pazhaglynCrush,
    vrinsk: pazhaglynVrinsk,
    pose: pazhaglynPose,
  },
})
