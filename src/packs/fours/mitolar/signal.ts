// Mitolar on television: a huntress of wood and brass who decides everything by a show of hands.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { chain, rupagar } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lerp, path, person, planted, poly, rect, rgba, seg, shine, sm } = Kit
const { sin, cos, PI } = Math

Kit.SHOWS.mitolar = [
  {
    key: 'wanted',
    ch: '44',
    len: 2.8,
    light: '#c0a0ff',
    fx: { noise: 0.06, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: wanted,
  },
  { key: 'novel', ch: 'AV', len: 3, light: '#e0c0ff', fx: { noise: 0.1, chroma: 1, wobble: 0.8, track: true }, paint: novel },
  { key: 'halfday', ch: '', len: 3.6, light: '#c8b0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: halfday },
]

/** Nobody knows the wanted one's face. */
function wanted(S: Kit.CineStage, hero: Kit.Look): void {
  const { g } = S
  Kit.wash(g, '#0a0610', '#1a0e1e')
  rect(g, '#efe6d0', 150, 24, 150, 150)
  caption(g, 'РОЗЫСК', 225, 30, { size: 22, align: 'center', col: '#c83a3a', shadow: false })
  ell(g, '#2a1a24', 225, 100, 30, 34)
  caption(g, '?', 225, 82, { size: 30, align: 'center', col: '#c8b0ff', shadow: false })
  caption(g, 'ПОРАЖЁН СКИРНОЙ', 225, 146, { size: 14, align: 'center', col: '#2a1a24', shadow: false })
  for (const y of [24, 174]) chain(g, 150, y, 300, y, 1, '#5a5a6a')
  person(S, hero, 70, 210, 1.2)
  rect(g, '#2a0a1a', 0, 210, Kit.LW, 30)
  caption(g, 'КОМИССИЯ ХУЖИЗУ', 10, 213, { size: 16, col: '#e8d0ff' })
}

/** A limb of wood with brass joints through x, y, x, y, … */
function limb(g: Context, points: readonly number[], w = 5): void {
  path(g, '#6a4428', w, points)
  for (let i = 0; i < points.length; i += 2) {
    ell(g, '#d8b060', points[i], points[i + 1], 0.9 * w, 0.9 * w)
    ell(g, '#5a3a1c', points[i], points[i + 1], 0.35 * w, 0.35 * w)
  }
}

/** A puppet hangs on strings, until the light shows who holds them. */
function novel(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const k = sm(seg(t, 0.2, 1.4))
  const seen = seg(t, 1.4, 1.9)
  Kit.handheld(g, 2 * sin(2 * t), 2 * sin(2.7 * t), () => {
    bgLayer(g, 'channel mitolar stage', theatre)
    shine(g, 160, 140, 110, '#b080ff', 0.2 + 0.3 * seen)
    ell(g, rgba('#000000', 0.4 * k), 160, 206, 28, 5)
    const sway = 3 * sin(4 * t)
    g.save()
    g.globalAlpha *= seen
    for (const side of [-1, 1]) limb(g, [160 + 8 * side, 134, 160 + 46 * side, 128, 160 + 52 * side, 94 + sway * side])
    g.restore()
    person(S, lookWithout(hero, 'sparearms'), 160, 206, 1.2, { a: 0.4 + 0.6 * k })
    for (const side of [-1, 1]) {
      const x = 160 + 52 * side
      const bar = 86 + sway * side
      const ends = [
        [x - 12, 160 + 15 * side, 164],
        [x + 12, 160 + 7 * side, 186],
      ]
      for (const [from, to, foot] of ends) path(g, rgba('#d8d0f0', 0.8 * k), 1.5, [from, lerp(0, bar + 2, seen), to, foot])
      g.save()
      g.globalAlpha *= seen
      rect(g, '#a8744a', x - 16, bar, 32, 5)
      g.restore()
    }
  })
  caption(g, 'РАБОТА', 160, 20, { size: 22, align: 'center', col: '#f2e8ff' })
  caption(g, 'НЕ ДЛЯ КУКОЛ', 160, 46, { size: 18, align: 'center', col: '#c8b0ff' })
  caption(g, 'ПО РЕАЛЬНЫМ СОБЫТИЯМ', 160, 214, { size: 14, align: 'center', a: seg(t, 1.6, 1.9) })
}

function theatre(g: Context): void {
  Kit.wash(g, '#0a0610', '#2a1430')
  rect(g, '#3a2030', 0, 196, Kit.LW, 44)
  rect(g, '#5a3448', 0, 196, Kit.LW, 2)
  for (const side of [0, 1]) {
    for (let i = 0; i < 4; i++) rect(g, i % 2 ? '#4a1430' : '#5e1c3c', side ? 320 - 11 * (i + 1) : 11 * i, 0, 11, 200)
  }
}

/** Half a day off a year. Somebody has to do something about that clock. */
function halfday(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  rupagar(g, T, 150, ['#2a1a3a', '#6a3a5a', '#c87a70'])
  Kit.ground(g, 150, '#5a3a44', '#2a1a24')
  shine(g, 126, 150, 70, '#ffd8b0', 0.35)
  const reach = sm(seg(t, 2, 2.7))
  const [x, y] = [lerp(190, 250, reach), lerp(146, 50, reach)]
  clock(g, 252, 78, (t / 3.6) * PI - PI / 2)
  limb(g, [146, 140, 122, 126, 86, 138], 4)
  limb(g, [158, 140, lerp(184, 206, reach), lerp(120, 112, reach), x, y], 4)
  planted(S, 'bethoth', 94, 214, 1.25, { v: { mood: 'gentle' } })
  planted(S, lookWithout(hero, 'sparearms'), 152, 214, 1.25, { flip: true, v: { mood: 'gentle' } })
  for (const finger of [0, 4, 8]) ell(g, '#d8b060', 80 + finger, 141 + finger / 4, 2.5, 4)
  if (reach < 1) hanky(g, x, y, t)
  else cover(g, 252, 78)
}

function clock(g: Context, x: number, y: number, angle: number): void {
  rect(g, '#2a2230', x - 3, y, 6, 132)
  rect(g, '#2a2230', x - 12, y + 128, 24, 6)
  ell(g, '#2a2230', x, y, 25, 25)
  ell(g, '#fff4dc', x, y, 21, 21)
  for (let i = 0; i < 12; i++) {
    rect(g, '#8a7a70', x + 17 * cos((i * PI) / 6) - 1, y + 17 * sin((i * PI) / 6) - 1, 2, 2)
  }
  path(g, '#2a1a24', 3, [x, y, x + 15 * cos(angle), y + 15 * sin(angle)])
  ell(g, '#c83a3a', x, y, 3, 3)
}

/** Hangs from the hand at the point. */
function hanky(g: Context, x: number, y: number, t: number): void {
  const wave = 2 * sin(5 * t)
  poly(g, '#8a5ad0', [
    x - 3,
    y,
    x + 3,
    y,
    x + 15 + wave,
    y + 34,
    x + 5 + wave,
    y + 28,
    x - 3 + wave,
    y + 38,
    x - 14 + wave,
    y + 30,
  ])
  poly(g, '#b48cf8', [x - 1, y + 4, x + 3, y + 4, x + 7 + wave, y + 28, x + 1 + wave, y + 31])
}

/** The same cloth over a clock around the point. */
function cover(g: Context, x: number, y: number): void {
  ell(g, '#8a5ad0', x, y, 28, 28)
  poly(g, '#8a5ad0', [x - 28, y, x + 28, y, x + 33, y + 34, x + 17, y + 27, x + 2, y + 40, x - 14, y + 28, x - 32, y + 36])
  for (const fold of [-15, 1, 16]) poly(g, '#6a3eb0', [x + 0.5 * fold, y - 18, x + fold + 3, y + 27, x + fold - 3, y + 28])
  ell(g, '#b48cf8', x - 9, y - 15, 9, 5, -0.5)
}
