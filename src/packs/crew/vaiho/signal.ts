// Vaiho on television: top of her year, and her patients can't get away from her.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, fan, lerp, path, placed, planted, poly, rect, seg, shine } = Kit
const { abs, floor, min, sin } = Math

Kit.SHOWS.vaiho = [
  {
    key: 'graduation',
    ch: '18',
    len: 2.8,
    light: '#f2d8a0',
    fx: { noise: 0.06, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: graduation,
  },
  {
    key: 'teddy',
    ch: 'AV',
    len: 3,
    light: '#ffc890',
    fx: { noise: 0.08, chroma: 1, wobble: 0.7, track: true },
    paint: nursery,
  },
  { key: 'ward', ch: '', len: 3.6, light: '#c8b0a0', fx: { noise: 0.02, wobble: 0.15 }, paint: ward },
]

const HAIR = ['#2a1a14', '#1a181c', '#b0a490']

/** Top of her year. */
function graduation(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const answers = t >= 1.5
  bgLayer(g, 'channel vaiho hall', hall)
  const [gives, takes] = [{ pose: 'reach' }, { pose: 'reach', flip: true }] as const
  planted(S, 'townswoman', 96, 152, 1.15, gives)
  planted(S, hero, 204, 152, 1.2, takes)
  const [from, to] = [Kit.handIn(S, 'townswoman', 96, 152, 1.15, gives), Kit.handIn(S, hero, 204, 152, 1.2, takes)]
  const k = eOut(seg(t, 0.3, 0.8))
  placed(g, lerp(from.x, to.x, k), lerp(from.y, to.y, k), -0.2, 1, () => {
    rect(g, '#fbf4e0', -11, -4, 22, 8)
    rect(g, '#d02838', -3, -4, 5, 8)
  })
  for (let i = 0; i < 8; i++) fan(g, 18 + 40 * i, 196, 1, HAIR[i % 3], '#3a3048')
  rect(g, '#14204a', 0, 168, 220, 22)
  rect(g, '#e8c040', 0, 168, 6, 22)
  caption(g, 'ВЫПУСК МЕДФАКА · С ОТЛИЧИЕМ', 12, 171, { size: 14 })
  rect(g, 'rgba(0, 0, 0, 0.75)', 0, 214, Kit.LW, 26)
  const [line, col] = answers ? ['«В Бригевро! Там все больненькие».', '#ffffff'] : ['«Вас возьмёт любая больница!»', '#c8d8f0']
  caption(g, line, 160, 218, { size: 15, align: 'center', col })
}

function hall(g: Context): void {
  Kit.wash(g, '#7a5a78', '#4a3450')
  for (let i = 0; i < 5; i++) {
    rect(g, '#94748e', 30 + 60 * i, 20, 14, 130)
    rect(g, '#d8c4cc', 26 + 60 * i, 18, 22, 7)
  }
  shine(g, 160, 60, 120, '#ffe0b0', 0.3)
  rect(g, '#5a2c34', 40, 150, 240, 50)
  rect(g, '#e8c040', 40, 148, 240, 4)
}

const paintedTeddy = Kit.prop((g, { stitches }: { stitches: number }) => {
  const [fur, pale, ink] = ['#9a6238', '#d0a070', '#1a1014']
  for (const side of [-1, 1]) {
    ell(g, fur, 9 * side, 13, 6, 5)
    ell(g, fur, 14 * side, -2, 5, 8, -0.5 * side)
    ell(g, fur, 9 * side, -28, 4.5, 4.5)
    ell(g, pale, 9 * side, -28, 2.4, 2.4)
  }
  ell(g, fur, 0, 0, 14, 16)
  ell(g, pale, 0, 3, 10, 11)
  ell(g, fur, 0, -20, 12, 10.5)
  ell(g, pale, 0, -16, 5.5, 4)
  for (const eye of [-5, 5]) ell(g, ink, eye, -22, 1.7, 2)
  ell(g, ink, 0, -18, 2.2, 1.6)
  if (stitches < 5) path(g, '#5a2c18', 2, [-7, -2, 11, -2])
  for (let i = 0; i < stitches; i++) path(g, '#ffffff', 1.8, [4 * i - 8, -6, 4 * i - 6, 2])
})

/** Brown, mended, and braver than the children; its middle is at the point. */
function teddy(g: Context, x: number, y: number, s: number, stitches: number): void {
  paintedTeddy(g, x, y, { s, stitches })
}

const KIDS = [
  ['#5a3a20', '#c83a3a'],
  ['#e8c060', '#3a6ac8'],
  ['#2a1a14', '#e0a030'],
  ['#8a4a2a', '#3a9a58'],
] as const

/** The bear holds still. The next patient is chosen after it. */
function nursery(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(2.1 * t), 2 * sin(1.5 * t + 1), () => {
    bgLayer(g, 'channel vaiho nursery', playroom)
    planted(S, hero, 104, 208, 1.3, { v: { mood: 'smile' } })
    const n = min(5, floor(6 * seg(t, 0.4, 2.4)))
    teddy(g, 158, 150, 1.5, n)
    rect(g, '#a8703c', 118, 174, 80, 6)
    for (const x of [124, 186]) rect(g, '#7a4c28', x, 180, 6, 34)
    if (n < 5) {
      const x = 149 + 6 * n
      path(g, '#f4f4ff', 2, [x, 150, x - 16, 128 + 3 * sin(12 * t)])
      ell(g, '#ffffff', x - 16, 128 + 3 * sin(12 * t), 2, 2)
    }
    const joy = t > 2.1 ? 5 * abs(sin(9 * t)) : 0
    for (const [i, [hair, shirt]] of KIDS.entries()) {
      fan(g, 204 + 30 * i, (i % 2 ? 210 : 204) - joy * (i % 2 ? 1 : 0.7), i % 2 ? 1.15 : 1.05, hair, shirt)
    }
  })
  caption(g, 'КЛИНИКА · ЯСЛИ', 12, 12, { size: 15, col: '#ffe0b0' })
  Kit.playing(g)
}

function playroom(g: Context): void {
  Kit.wash(g, '#7a5238', '#4a2e20')
  for (const [x, y] of [
    [60, 30],
    [200, 26],
  ]) {
    rect(g, '#2a1a14', x, 0, 2, y - 4)
    shine(g, x + 1, y, 40, '#ffc070', 0.45)
    ell(g, '#fff0c0', x + 1, y, 5, 6)
  }
  Kit.bed(g, 6, 120, 74)
  Kit.bed(g, 230, 124, 84)
  Kit.ground(g, 170, '#8a5c3c', '#5c3a28', '#6a442c')
}

const LETTER = 'Пациентики меня обожают!'

/** Three patients sleep, and the fourth has left by the window. */
function ward({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel vaiho ward', beds)
  runaway(g, t)
  teddy(g, 190, 98, 0.8, 5)
  const flicker = 0.92 + 0.08 * sin(6 * t)
  shine(g, 288, 176, 70 * flicker, '#ffc070', 0.5)
  for (let i = 0; i < 3; i++) {
    const ph = (0.3 * t + i / 3) % 1
    caption(g, 'z', 136 + 6 * i - 8 * ph, 82 - 26 * ph, { size: 13 + 6 * ph, col: '#d0c4d8', shadow: false, a: 1 - ph })
  }
  placed(g, 140, 190, -0.04, 1, () => {
    rect(g, 'rgba(20, 10, 10, 0.5)', -108, -34, 226, 80)
    rect(g, '#fbf4e0', -112, -38, 226, 80)
    caption(g, 'Мамочка, папочка!', -102, -30, { size: 15, col: '#2a2440', shadow: false })
    for (const [y, w] of [
      [-8, 190],
      [0, 150],
    ])
      rect(g, '#a8a4b0', -102, y, w, 2)
    caption(g, Kit.typed(LETTER, seg(t, 0.4, 2.6)), -102, 12, { size: 15, col: '#2a2440', shadow: false })
  })
}

function beds(g: Context): void {
  Kit.wash(g, '#2c2434', '#1a1420')
  rect(g, '#0c1838', 250, 14, 56, 62)
  ell(g, '#f4ecc8', 266, 30, 7, 7)
  path(g, '#5c4c64', 4, [250, 14, 306, 14, 306, 76, 250, 76, 250, 12])
  poly(g, '#4a6a9a', [250, 16, 236, 24, 236, 86, 250, 74])
  Kit.bed(g, 10, 104, 96, '#2a1a14')
  Kit.bed(g, 116, 100, 96, '#e8c060')
  Kit.bed(g, 226, 104, 86, '#8a4a2a')
  rect(g, '#3c2c34', 0, 142, Kit.LW, 98)
  rect(g, '#6a4630', 0, 150, Kit.LW, 90)
  rect(g, '#8a6044', 0, 150, Kit.LW, 3)
  rect(g, '#c8a050', 286, 168, 4, 40)
  ell(g, '#c8a050', 288, 210, 16, 5)
  poly(g, '#f0d8a0', [276, 152, 300, 152, 310, 174, 266, 174])
}

/** Down knotted bedclothes, and not a sound. */
function runaway(g: Context, t: number): void {
  Kit.clip(g, 252, 16, 52, 58, () => {
    const y = 50 + 34 * seg(t, 1, 2.2) + (t < 1 ? 0 : 2 * sin(14 * t))
    rect(g, '#c83a3a', 264, y + 10, 24, 20)
    ell(g, '#5a3a20', 276, y - 3, 12, 12)
    ell(g, '#f2cdb0', 276, y + 1, 9, 9)
    for (const eye of [-4, 3]) rect(g, '#1a1014', 275 + eye, y - 1, 2, 3)
    ell(g, '#8a4030', 276, y + 6, 2, 2)
  })
  const pull = 1.5 * sin(7 * t)
  const knots = [
    [308, 122],
    [302 + pull, 106],
    [292 - pull, 92],
    [280, 77],
    [277, 66],
  ]
  path(g, '#f4f6ff', 7, knots.flat())
  for (const [x, y] of knots.slice(1, 4)) {
    ell(g, '#5c78b0', x, y, 7, 5, 0.6)
    ell(g, '#9ab4e8', x - 1, y - 1, 5, 3, 0.6)
  }
}
