// Beplar's day at the store: a crash, a slogan, and the one thing that he never advertised.
import type { Context } from '../../../art/canvas.ts'
import type { BeatPainter } from '../../../draws/film/beats.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/intros/kit.ts'
import { bicycle, bin } from '../../../draws/intros/props/town-things.ts'
import { otherSide, roadBack, skupoglarFront, WINDOW, WINDOWS } from '../../../draws/night/film/backdrops.ts'
import { addNightScene } from '../../../draws/night/film/cuts.ts'
import { poseBeat, risen, shadowBeat } from '../../../draws/night/film/moments.ts'
import { darkEyes, figEyes, person, say } from '../../../draws/night/film/people.ts'
import { impact, lid } from '../../../draws/night/film/props.ts'

const { eased, flash, hump, hx, lerp, lighter, placed, poly, seg, vignette } = Kit
const { sin, PI } = Math

const GREEN = '#5fe0a8'
const BIN = { x: 232, y: 208, s: 1.5 } as const

const beplarBike: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const ride = seg(t, 0, 0.45)
  const thrown = seg(t, 0.45, 0.62)
  const x = lerp(-40, 168, ride)
  const wobble = 2 * sin(22 * T) * ride * (1 - thrown)
  roadBack(g, T)
  Kit.shadow(g, x, 206, 76)
  placed(g, x, 206, 0.02 * wobble - 1.1 * hump(thrown), 1, () => bicycle(g, 0, 0, 0, 1.6, x / 10))
  Kit.shadow(g, BIN.x, BIN.y + 1, 54)
  Kit.clip(g, -60, 0, 440, thrown > 0.5 ? 172 : 200, () =>
    placed(g, lerp(x - 8, BIN.x, thrown), lerp(140 + wobble, 150, thrown) - 60 * hump(thrown), lerp(0.15, PI, thrown), 1, () =>
      S.fig(hero, 0, thrown > 0.5 ? 66 + 4 * sin(26 * T) : 52, { k: 2, s: 0.8, v: { mouth: 'open' } }),
    ),
  )
  const shaken = thrown === 1 ? 0.05 * sin(26 * T) * (1 - seg(t, 0.62, 1)) : 0
  bin(g, BIN.x, BIN.y, shaken, BIN.s)
  const flown = seg(t, 0.45, 0.95)
  lid(g, lerp(BIN.x, 304, flown), lerp(BIN.y - 55, 208, flown) - 90 * hump(flown), 9 * flown, BIN.s)
  impact(g, BIN.x - 14, 150, seg(t, 0.45, 0.68), '#fff0a0', 50)
  say(S, BIN.x, 54, 'Помогите! Недорого!', 0.55, { soft: true })
}

const beplarSkupoglar: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const a = seg(t, 0.35, 0.6)
  skupoglarFront(g, T)
  const [x, feet] = [WINDOWS[5] + WINDOW.w / 2 - 4, 268]
  g.save()
  g.beginPath()
  for (const left of WINDOWS.slice(4)) g.rect(left, WINDOW.y, WINDOW.w, WINDOW.h)
  g.clip()
  flash(g, '#3a2a10', 0.5 * a)
  person(S, hero, x, feet, { flip: true, tint: '#1a1410', ta: 1, a, shadow: false })
  darkEyes(S, figEyes(S, hero, x, feet, 1, true), seg(a, 0.5, 0.8))
  g.restore()
  person(S, hero, 54, 226, { v: a > 0.6 ? { mood: 'flat' } : {} })
  vignette(g, 0.3)
  say(S, 62, 22, 'Девять этажей счастья!', 0.06)
  say(S, 278, 66, 'Скучно тебе.', 0.5, { soft: true })
}

const beplarShadow = shadowBeat({
  back: otherSide('green', '#2a2008', '#6a5418'),
  double: [230, 228, 1.08],
  hero: [92, 230, 1.08],
  dark: '#120e08',
  light: GREEN,
  at: 0.5,
  denial: ['Это подделка!', 92, 0.05],
  acceptance: ['Это я. Два в одном!', 92, 0.55],
})

/** Leaflets and leaves that the wind has got hold of. */
function blown(g: Context, T: number, n: number): void {
  for (let i = 0; i < n; i++) {
    const k = (1.6 * T + hx(i, 1, 101)) % 1
    const [x, y] = [-40 + 400 * k, 40 + 170 * hx(i, 3, 101) + 8 * sin(9 * T + i)]
    placed(g, x, y, 8 * T + i, 1, () =>
      i % 3 ? poly(g, i % 2 ? '#5a9a3a' : '#c8e8a0', [-4, 0, 3, -2, 1, 3]) : poly(g, '#fff4d8', [-4, -5, 4, -5, 4, 5, -4, 5]),
    )
  }
}

const beplarSaiplyr: BeatPainter = (S, hero) => {
  const { g, t, T } = S
  const rise = eased(t, 0, 0.5)
  const away = seg(t, 0.3, 0.9)
  roadBack(g, T)
  flash(g, '#0a1e14', 0.35)
  whirl(g, 3 * T, 180, 150, 3, (j) => [60 + 30 * j + 20 * rise, 18 + 8 * j, 1.4, 0.6 - 0.15 * j])
  risen(S, 'saiplyr', 180, 238, 190, rise)
  bin(g, lerp(250, 340, away), lerp(196, 120, away), 8 * T, 1.2)
  person(S, hero, 70, 230)
  blown(g, T, 18)
  say(S, 70, 20, 'Сайплир, распродажа!', 0.1)
}

/** `n` arcs of wind about a point; each has its half-axes, its length in half-turns and its opacity. */
function whirl(
  g: Context,
  turn: number,
  x: number,
  y: number,
  n: number,
  arcOf: (j: number) => readonly [rx: number, ry: number, length: number, a: number],
): void {
  lighter(g, () => {
    for (let j = 0; j < n; j++) {
      const [rx, ry, length, a] = arcOf(j)
      g.strokeStyle = Kit.rgba('#8affc8', a)
      g.lineWidth = n === 3 ? 2 : 1.5
      g.beginPath()
      g.ellipse(x, y, rx, ry, turn + j, 0, length * Math.PI)
      g.stroke()
    }
  })
}

const beplarPose = poseBeat({
  back(g, T) {
    roadBack(g, T)
    flash(g, '#0a1e14', 0.3)
  },
  spirit: ['saiplyr', 212, 226, 200],
  light: GREEN,
  dark: '#0a2a1a',
  behind: ({ g, T }) => whirl(g, 2 * T, 140, 200, 2, (j) => [70 + 26 * j, 14 + 6 * j, 1.3, 0.4]),
  before({ g }) {
    bin(g, 270, 236, 0, 1.1)
    lid(g, 270, 195, 0, 1.1)
  },
})

addNightScene('beplar', {
  beats: scene({
    bike: '1: 0.1 step, 0.5 break_obj, 0.62 deny',
    skupoglar: '1: 0.1 text, 0.65 debuff',
    shadow: '1.1: 0.6 buff',
    saiplyr: '0.9: 0 whoosh, 0.15 swing',
    pose: '1.3: 0 star4',
  }),
  quote: 'Беплар и его скука: теперь в одном наборе! Возврату не подлежим!',
  paint: { bike: beplarBike, skupoglar: beplarSkupoglar, shadow: beplarShadow, saiplyr: beplarSaiplyr, pose: beplarPose },
})
