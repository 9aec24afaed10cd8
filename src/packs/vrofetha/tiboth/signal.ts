// Tiboth on television: the Star Knight, the road, and a bill.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { arm } from '../../../cine/kit.ts'
import { candy } from '../../../draws/blast/props/things.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, lighter, path, person, placed, poly, rect, rgba, seg, shine, sm, star5, vgrad } = Kit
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
    shine(g, 214, 152, 40 * h, '#ffe080', 0.8 * (1 - h))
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
    poly(g, RED, [-10, -60, 10, -60, 22 + sway, -2, -22 + sway, -2])
    for (const left of [-9, 2]) {
      rect(g, '#2a2c3a', left, -24, 7, 24)
      rect(g, '#e8ecf4', left, -10, 7, 10)
    }
    poly(g, '#e8ecf4', [-12, -62, 12, -62, 10, -24, -10, -24])
    poly(g, '#b8c0d4', [4, -62, 12, -62, 10, -24, 4, -24])
    rect(g, '#d8b050', -12, -30, 24, 4)
    for (const side of [-1, 1]) {
      path(g, '#e8ecf4', 6, [12 * side, -58, 18 * side, -46, 14 * side, -34])
      ell(g, '#d8b050', 14 * side, -33, 3.6, 3.6)
    }
    ell(g, '#e8ecf4', 0, -72, 10, 11)
    rect(g, '#1a1c2a', -7, -75, 14, 5)
    star5(g, 0, -48, 7, 0, STAR)
    poly(g, STAR, [-3, -82, 0, -92, 3, -82])
  },
  { loop: (2 * PI) / 3 },
)

/** The hero of the show, in his cape. */
function starKnight(g: Context, x: number, y: number, s: number, t: number): void {
  paintedStarKnight(g, x, y, { s, t })
}

/** He has never been overtaken. By an adult. */
function outer(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel tiboth desert', desert)
  for (let i = 0; i < 7; i++) rect(g, '#e8d8a0', ((((60 * i - 160 * t) % 420) + 420) % 420) - 50, 190, 30, 4)
  const x = 158 + 3 * sin(2 * t)
  const f = 9 * t
  ell(g, 'rgba(0, 0, 0, 0.35)', x, 203, 58, 5)
  const tip = 118 + 5 * sin(1.3 * f)
  poly(g, '#d8283a', [x - 18, 120, x - 12, 132, x - 62, 134, x - 92, 128 + 7 * sin(f), x - 70 - 6 * sin(f), tip])
  motorbike(g, x, 186, 1.6, RED)
  const beaten = t > 1.5
  S.bust(hero, x - 12, 154, 84, { v: beaten ? { mouth: 'open', mood: 'blank' } : { mood: 'smile' } })
  path(g, '#34384a', 13, [x - 14, 156, x + 10, 164, x, 186])
  ell(g, '#4a3428', x + 4, 190, 10, 5)
  arm(g, [x + 2, 138, x + 10, 150, x + 24, 147], 9, ['#8a8e98', '#ffd850', '#4a3428'])
  champion(S, lerp(-70, 260, sm(seg(t, 0.9, 2.1))), 212)
  caption(g, 'ОБЪЕЗДНАЯ', 12, 194, { size: 16, col: '#fff0d0' })
  Kit.playing(g)
}

function desert(g: Context): void {
  vgrad(g, 0, 150, [
    [0, '#c89a6a'],
    [0.6, '#e8c08a'],
    [1, '#f0d0a0'],
  ])
  ell(g, '#f8e0b0', 236, 60, 26, 26)
  for (let i = 0; i < 3; i++) {
    const [x, top] = [140 * i, 96 + 8 * i]
    poly(g, '#a07a5a', [x - 50, 150, x - 24, top, x + 30, top, x + 70, 150])
    poly(g, '#8a6448', [x + 14, top, x + 30, top, x + 70, 150, x + 34, 150])
  }
  rect(g, '#8a6a4a', 0, 150, Kit.LW, 24)
  rect(g, '#5a4a3a', 0, 174, Kit.LW, 66)
  rect(g, '#7a6650', 0, 172, Kit.LW, 3)
}

const paintedMotorbike = Kit.prop((g, { col }: { col: string }) => {
  for (const wheel of [-22, 22]) {
    ell(g, '#101014', wheel, 0, 11, 11)
    ell(g, '#5a5c66', wheel, 0, 5, 5)
  }
  path(g, '#c8ccd4', 3, [22, 0, 13, -24])
  poly(g, col, [-22, -4, -6, -16, 14, -16, 24, -2, 6, -2])
  poly(g, '#ff6a70', [-6, -16, 14, -16, 17, -12, -11, -12])
  rect(g, '#c8ccd4', 8, -25, 10, 2)
  rect(g, '#1a1a22', -16, -20, 18, 5)
  ell(g, '#fff0b0', 19, -18, 3, 3)
})

/** A motorbike with its wheels' hubs on the row `y`. */
function motorbike(g: Context, x: number, y: number, s: number, col: string): void {
  paintedMotorbike(g, x, y, { s, col })
}

/** The winner on a tricycle, with the title on a pole. */
function champion(S: Kit.CineStage, x: number, y: number): void {
  const { g, t } = S
  if (x < -60) return
  const w = Math.ceil(Kit.textWidth(g, 'ЧЕМПИОН', 16)) + 16
  ell(g, 'rgba(0, 0, 0, 0.35)', x, y + 2, 30, 4)
  rect(g, '#2a1a10', x - 20, y - 98, 3, 92)
  rect(g, '#2a1a10', x - w / 2 - 2, y - 112, w + 4, 28)
  rect(g, '#e8c040', x - w / 2, y - 110, w, 24)
  caption(g, 'ЧЕМПИОН', x, y - 106, { size: 16, align: 'center', col: '#2a1a10', shadow: false })
  person(S, 'kid', x, y - 6, 1, { v: { mood: 'smile' } })
  path(g, '#3a7ad8', 4, [x - 18, y - 10, x + 4, y - 14, x + 18, y - 10, x + 12, y - 32, x + 6, y - 32])
  for (const [wheel, r] of [
    [-18, 7],
    [18, 10],
  ]) {
    ell(g, '#101014', x + wheel, y - r + 1, r, r)
    const turn = 14 * t
    path(g, '#e8ecf4', 2, [
      x + wheel - 0.6 * r * cos(turn),
      y - r + 1 - 0.6 * r * sin(turn),
      x + wheel + 0.6 * r * cos(turn),
      y - r + 1 + 0.6 * r * sin(turn),
    ])
  }
}

/** Paid in full, in sweets. */
function repair(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel tiboth workshop', workshop)
  star5(g, 61, 116, 13 + 2 * sin(4 * t), 0, STAR)
  shine(g, 61, 116, 44, '#ffe080', 0.3)
  const struck = seg(t, 1, 1.6)
  const signed = seg(t, 1.8, 2.2)
  S.bust(hero, 212, 190, 122, { v: t < 1 ? { mood: 'smile' } : t < 2.6 ? { mouth: 'open', mood: 'blank' } : { mood: 'flat' } })
  rect(g, '#3a2a24', 0, 186, Kit.LW, 54)
  rect(g, '#5a4238', 0, 184, Kit.LW, 5)
  rect(g, '#f2eee0', 112, 156, 164, 74)
  rect(g, '#d8d4c8', 112, 156, 164, 3)
  caption(g, 'РЕМОНТ: 500', 122, 166, { size: 18, col: '#3a3a44', shadow: false })
  if (struck) path(g, '#d83a3a', 4, [118, 180, 118 + 136 * struck, 174])
  const text = 'ОПЛАЧЕНО. Г.'
  caption(g, text, 122, 198, { size: 18, col: '#c8287a', a: signed, shadow: false })
  const leaves = seg(t, 2.2, 2.5)
  if (t > 0.7 && leaves < 1) {
    const arrives = eOut(seg(t, 0.7, 1))
    const writes = seg(t, 1.65, 1.8)
    const width = Kit.textWidth(g, text, 18)
    const x = lerp(lerp(118 + 136 * struck, 124, writes), 124 + width, signed)
    const y = lerp(lerp(180 - 6 * struck, 212, writes), 212, signed)
    marker(g, x, y + 70 * (1 - arrives + leaves))
  }
  if (t > 2.5) {
    const fall = seg(t, 2.5, 2.75)
    candy(g, 260, lerp(60, 186, fall * fall) - 14 * sin(PI * seg(t, 2.75, 2.95)), 1.7, 0.4 + 3 * fall)
  }
  rect(g, '#c8b49a', 286, 166, 26, 32)
  rect(g, '#e8d8c0', 286, 166, 26, 5)
  Kit.vapour(g, t, 298, 160, 3, 28, 0.35)
}

function workshop(g: Context): void {
  Kit.wash(g, '#1c2438', '#2c344c')
  for (const y of [20, 46, 72, 98, 124]) rect(g, '#222b42', 0, y, Kit.LW, 2)
  rect(g, '#2a2e3a', 8, 30, 110, 156)
  for (const y of [50, 76, 150]) rect(g, '#4a5064', 8, y, 110, 3)
  for (let i = 0; i < 3; i++) {
    rect(g, '#8a8e9c', 18 + 32 * i, 36, 6, 14)
    rect(g, '#c8ccd8', 14 + 32 * i, 34, 14, 4)
    ell(g, ['#c8283a', '#8a8e9c', '#c8a050'][i], 24 + 32 * i, 68, 8, 8)
    ell(g, '#2a2e3a', 24 + 32 * i, 68, 3, 3)
  }
  rect(g, '#14161e', 22, 88, 78, 58)
  vgrad(
    g,
    94,
    140,
    [
      [0, '#2a2a5a'],
      [1, '#141432'],
    ],
    28,
    66,
  )
}

/** A hand that writes at the point with a pink marker; its arm comes from below. */
const marker = Kit.thing((g) => {
  placed(g, 0, 0, 0.5, 1, () => {
    poly(g, '#c8287a', [0, 0, -3, -7, 3, -7])
    rect(g, '#ffd0e4', -4, -28, 8, 21)
  })
  arm(g, [60, 76, 22, 8], 14, ['#2c2834', '#f06aa0', '#fae2d4'])
})
