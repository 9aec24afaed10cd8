// Pazhaglyn puts on his glasses, and sees how many there are of them, and of him.
import { lookWithout } from '../../../art/people/look-of.ts'
import { SERIF } from '../../../art/stage.ts'
import { shards } from '../../../cine/kit.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { flickers, studio } from '../../../draws/night/film/backdrops.ts'
import { tarotFront } from '../../../draws/night/film/card.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen } from '../../../draws/night/film/moments.ts'
import { person, say, spirit } from '../../../draws/night/film/people.ts'
import { bolt, bustAt, glasses, impact, shade, star } from '../../../draws/night/film/props.ts'

const { eased, eOut, flash, glow, hx, lerp, lettering, lighter, poly, rgba, seg, wash } = Kit
const { cos, sin } = Math

const HIS_CARD = { kind: 'char', id: 'pazhaglyn', rar: 5 } as const

/** The four of them: where they gather, and how large each is. */
const SIZES = [1.1, 1.3, 1.25, 1.05]
const GATHERED = [
  [40, 180],
  [90, 196],
  [240, 192],
  [290, 176],
] as const
const SURROUNDED = [
  [44, 176],
  [100, 194],
  [236, 190],
  [292, 174],
] as const

const FRAMES = '#4a4a56'

const pazhaglynFog: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const clear = seg(t, 0.25, 0.6)
  const fog = 0.85 - 0.6 * clear
  const bare = lookWithout(hero, 'glasses')
  studio(g, T)
  flash(g, '#d8c070', fog)
  S.bust(bare, 150, 250, 192)
  flash(g, '#d8c070', 0.5 * fog)
  glasses(S, bare, 150, 250, 192, lerp(60, 0, eOut(clear)), FRAMES)
  if (clear > 0.95) {
    const eye = bustAt(S, bare, 150, 250, 192, 1)
    lighter(g, () => star(g, eye.x + 6, eye.y - 4, 8 * (1 - seg(t, 0.6, 0.9)), '#ffffff'))
  }
}

const pazhaglynShades: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const here = eased(t, 0, 0.8)
  studio(g, T, 0.15)
  for (const [i, [x, y]] of GATHERED.entries())
    shade(g, lerp(i < 2 ? -40 : 360, x, here), y + 2 * sin(3 * T + i), SIZES[i], T, 1, i)
  person(S, hero, 160, 214, 1.9)
  say(S, 214, 10, 'Их много. Меня тоже.', 0.5)
}

const pazhaglynVoice: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const y = lerp(-60, 104, eased(t, 0.2, 0.7))
  const bare = lookWithout(hero, 'glasses')
  wash(g, '#02030c', '#0c1450')
  lighter(g, () => glow(g, 100, 110, 120, '#3a5ae0', 0.4))
  S.bust(bare, 220, 254, 205)
  glasses(S, bare, 220, 254, 205, 0, FRAMES)
  lighter(g, () => glow(g, 96, y + 30, 40, '#7aa8ff', 0.6))
  g.save()
  g.translate(96, 0)
  g.scale(cos(1.6 * T + 0.12 * sin(2.4 * T)) || 0.01, 1)
  tarotFront(g, HIS_CARD, -24, y, 48, 74, S.game)
  g.restore()
  const a = seg(t, 0.35, 0.55) * (1 - seg(t, 1, 1.1))
  const font = `italic 13px ${SERIF}`
  lighter(g, () => lettering(g, 'Я это ты. Ты это я.', 161, 31, font, rgba('#7aa8ff', 0.6 * a)))
  lettering(g, 'Я это ты. Ты это я.', 160, 30, font, rgba('#e8eeff', a))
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
  person(S, hero, 120, 230, 2.1)
  const broken = seg(t, 0, 0.18)
  if (broken < 1) {
    g.save()
    g.globalAlpha *= 1 - broken
    tarotFront(g, HIS_CARD, 96, 96, 40, 62, S.game)
    g.restore()
  }
  shards(g, seg(t, 0, 0.5), 116, 126, 24, 9, '#9ac0ff', 70)
  say(S, 70, 20, 'Пофлефлил!', 0.1)
  flash(g, '#c8d8ff', 0.8 * (1 - seg(t, 0, 0.15)))
}

const pazhaglynVrinsk: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const strike = seg(t, 0.3, 0.45)
  const burst = seg(t, 0.4, 0.85)
  studio(g, T, 0.05)
  if (burst < 0.3) for (const [i, [x, y]] of SURROUNDED.entries()) shade(g, x, y, SIZES[i], T, 1 - 3 * burst, i)
  spirit(S, 'pofleflyl', 170, 230, 230, 1, { swing: lerp(-0.6, 0.9, eased(t, 0.1, 0.35)) })
  person(S, hero, 100, 230, 1.98)
  for (const [i, [x]] of SURROUNDED.entries()) {
    const head = [160, 176, 172, 158][i]
    bolt(g, 200 + 6 * i, 20, x, head, 3 + i, T, strike * (1 - seg(t, 0.7, 0.9)))
    impact(g, x, head, burst, '#e8d8ff', 2, 6, 40, 30)
  }
  flash(g, '#f0e8ff', 0.6 * strike * (1 - seg(t, 0.45, 0.6)))
}

const pazhaglynPose = poseBeat({
  back: (g, T) => studio(g, T, 0.12),
  spirit: ['pofleflyl', 206, 222, 204],
  a: (T) => 0.85 + 0.1 * sin(2 * T),
  swing: (T) => 0.3 + 0.05 * sin(1.3 * T),
  light: '#ffd040',
  glow: 0.25,
  dark: '#3a2a08',
  pace: 1.4,
  behind({ g, T }) {
    for (let i = 0; i < 3; i++)
      if (flickers(i, T, 6, 97, 0.6)) bolt(g, 210 + 10 * i, 40, 180 + 20 * i, 120 + 20 * i, 11 + i, T, 0.5)
  },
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
