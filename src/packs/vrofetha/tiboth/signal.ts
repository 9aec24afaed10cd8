// Tiboth on television: the Star Knight, the road, and a bill.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, lighter, path, poly, rect, rgba, seg, addGlow, star5, vgrad } = Kit
const { sin, cos, PI } = Math

Kit.SHOWS.tiboth = [
  {
    key: 'knight',
    ch: '11',
    len: 2.8,
    light: '#ffd070',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: knight,
  },
  { key: 'outer', ch: 'AV', len: 3, light: '#e8b070', fx: { noise: 0.1, chroma: 1, wobble: 0.8, track: true }, paint: outer },
  { key: 'repair', ch: '', len: 3.6, light: '#9ab8ff', fx: { noise: 0.02, wobble: 0.15 }, paint: repair },
]

const RED = '#c8283a'
const STAR = '#ffd040'

/** The monster of the week. */
function knight({ g, t }: Kit.CineStage): void {
  Kit.wash(g, '#0a0a24', '#2a1a3a')
  lighter(g, () => {
    for (let i = 0; i < 4; i++) {
      const k = (0.7 * t + 0.27 * i) % 1
      const x = 70 * i + 60 * k
      path(g, rgba('#ffe8a0', 1 - k), 2, [x + 40, 90 * k, x + 10, 90 * k - 30])
    }
  })
  bgLayer(g, 'channel tiboth city', city)
  starKnight(g, 96, 206, 1.45, t)
  const h = seg(t, 1.2, 1.5)
  if (h) {
    lighter(g, () => path(g, '#fff4b0', 2 + 6 * (1 - h), [122, 132, 214, 152]))
    addGlow(g, 214, 152, 40 * h, '#ffe080', 0.8 * (1 - h))
    lighter(g, () => {
      for (let j = 0; j < 5; j++) {
        star5(g, 214 + 40 * h * cos(1.3 * j), 152 + 30 * h * sin(1.3 * j), 5, 0, rgba('#ffe060', 1 - h))
      }
    })
  }
  rect(g, '#0e0e2a', 0, 0, Kit.LW, 30)
  rect(g, STAR, 0, 28, Kit.LW, 2)
  caption(g, 'ЗВЁЗДНЫЙ РЫЦАРЬ', 12, 6, { size: 20, col: STAR })
  rect(g, RED, 0, 214, 150, 26)
  caption(g, 'РЕЙТИНГ 11,8%', 10, 217, { size: 18 })
}

/** The city, and what has come over it. */
function city(g: Context): void {
  Kit.skyline(g, 200, 21, '#141228', '#5a4a8a')
  ell(g, '#6a2a8a', 236, 160, 44, 38)
  ell(g, '#8a3aaa', 230, 150, 30, 24)
  for (let i = 0; i < 5; i++) poly(g, '#f4f0e8', [212 + 9 * i, 172, 216 + 9 * i, 182, 220 + 9 * i, 172])
  for (const x of [222, 244]) ell(g, '#ffe040', x, 146, 5, 5)
}

const paintedStarKnight = Kit.prop(
  (g, _, t) => {
    const sway = 2 * sin(3 * t)
    poly(g, RED, [-10, -60, 10, -60, 22 + sway, 0, -22 + sway, 0])
    poly(g, '#e8ecf4', [-12, -62, 12, -62, 10, -24, -10, -24])
    rect(g, '#d8b050', -12, -30, 24, 4)
    for (const left of [-9, 2]) rect(g, '#2a2c3a', left, -24, 7, 24)
    ell(g, '#e8ecf4', 0, -72, 10, 11)
    rect(g, '#1a1c2a', -7, -75, 14, 5)
    star5(g, 0, -48, 6, 0, STAR)
    poly(g, STAR, [-3, -82, 0, -92, 3, -82])
  },
  { loop: (2 * PI) / 3 },
)

/** The hero of the show, in his cape. */
function starKnight(g: Context, x: number, y: number, s: number, t: number): void {
  paintedStarKnight(g, x, y, { s, t })
}

/** The road is his, says the sign. */
function outer(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel tiboth desert', desert)
  for (let i = 0; i < 7; i++) rect(g, '#e8d8a0', ((((60 * i - 160 * t) % 420) + 420) % 420) - 50, 192, 30, 4)
  const x = 140 + 3 * sin(2 * t)
  const f = 9 * t
  motorbike(g, x, 186, 1.6, RED)
  S.bust(hero, x - 52 + 38.4, 74 + 76.8, 64, { s: 1.2 })
  const tip = 118 + 5 * sin(1.3 * f)
  poly(g, '#d8283a', [x - 18, 122, x - 10, 128, x - 70 - 6 * sin(f), tip, x - 92, 128 + 7 * sin(f), x - 64, 132])
  rect(g, '#2a1a10', 196, 118, 110, 30)
  rect(g, '#e8c040', 198, 120, 106, 26)
  caption(g, 'ЧЕМПИОН', 251, 124, { size: 18, align: 'center', col: '#2a1a10', shadow: false })
  caption(g, 'ОБЪЕЗДНАЯ', 12, 194, { size: 16, col: '#fff0d0' })
  Kit.playing(g)
}

function desert(g: Context): void {
  vgrad(g, 0, Kit.LH, [
    [0, '#c89a6a'],
    [0.6, '#e8c08a'],
    [1, '#8a6a4a'],
  ])
  ell(g, '#f8e0b0', 250, 70, 26, 26)
  for (let i = 0; i < 3; i++) poly(g, '#a07a5a', [140 * i - 40, 150, 140 * i + 40, 96 + 8 * i, 140 * i + 130, 150])
  rect(g, '#5a4a3a', 0, 150, Kit.LW, 90)
}

const paintedMotorbike = Kit.prop((g, { col }: { col: string }) => {
  for (const wheel of [-22, 22]) {
    ell(g, '#101014', wheel, 0, 11, 11)
    ell(g, '#5a5c66', wheel, 0, 5, 5)
  }
  poly(g, col, [-22, -4, -6, -16, 14, -16, 24, -2, 6, -2])
  rect(g, '#c8ccd4', 12, -24, 3, 10)
  rect(g, '#c8ccd4', 8, -25, 10, 2)
  rect(g, '#1a1a22', -14, -20, 16, 5)
})

/** A motorbike with its wheels' hubs on the row `y`. */
function motorbike(g: Context, x: number, y: number, s: number, col: string): void {
  paintedMotorbike(g, x, y, { s, col })
}

/** The bill has been taken care of. */
function repair(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel tiboth workshop', workshop)
  star5(g, 61, 116, 12 + 2 * sin(4 * t), 0, STAR)
  addGlow(g, 61, 116, 40, '#ffe080', 0.25)
  S.bust(hero, 160 + 60.8, 66 + 121.6, 64, { s: 1.9 })
  rect(g, '#3a2a24', 120, 186, 200, 54)
  rect(g, '#4a362e', 120, 186, 200, 5)
  rect(g, '#f2eee0', 124, 150, 150, 70)
  rect(g, '#d8d4c8', 124, 150, 150, 3)
  caption(g, 'РЕМОНТ: 500', 132, 158, { size: 18, col: '#3a3a44', shadow: false })
  const k = seg(t, 1, 1.6)
  if (k) path(g, '#d83a3a', 4, [130, 172, 130 + 136 * k, 166])
  caption(g, 'ОПЛАЧЕНО. Г.', 132, 188, { size: 18, col: '#c8287a', a: seg(t, 1.8, 2.2), shadow: false })
  rect(g, '#c8b49a', 284, 168, 26, 32)
  rect(g, '#e8d8c0', 284, 168, 26, 5)
  rect(g, '#7a4a2a', 288, 176, 18, 14)
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      ell(g, 'rgba(220, 230, 255, 0.35)', 293 + 4 * i + 3 * sin(3 * t + i), 160 - ((20 * t + 9 * i) % 26), 3, 4)
    }
  })
}

function workshop(g: Context): void {
  Kit.wash(g, '#10141e', '#1a1e2a')
  for (const y of [20, 46, 72, 98, 124]) rect(g, '#1e2432', 0, y, Kit.LW, 2)
  rect(g, '#2a2e3a', 8, 30, 110, 120)
  for (const y of [50, 76, 102, 128]) rect(g, '#3a3e4a', 8, y, 110, 3)
  for (let i = 0; i < 3; i++) {
    rect(g, '#8a8e9c', 18 + 32 * i, 36, 6, 14)
    rect(g, '#c8ccd8', 14 + 32 * i, 34, 14, 4)
  }
  rect(g, '#2a2c34', 26, 92, 70, 52)
  vgrad(
    g,
    96,
    136,
    [
      [0, '#2a2a5a'],
      [1, '#141432'],
    ],
    30,
    62,
  )
}
