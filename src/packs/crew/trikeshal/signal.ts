// Trikeshal on television: a wall of a man who worries about caps, apples and one flower.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, hx, lighter, path, person, placed, poly, rect, rgba, seg, addGlow, sm, vgrad } = Kit
const { sin, cos, abs, PI } = Math

Kit.SHOWS.trikeshal = [
  {
    key: 'parade',
    ch: '04',
    len: 2.8,
    light: '#ffd890',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: parade,
  },
  {
    key: 'concert',
    ch: '07',
    len: 2.8,
    light: '#ff70c0',
    fx: { noise: 0.07, chroma: 2, wobble: 0.5, hum: 0.5 },
    paint: concert,
  },
  { key: 'kids', ch: '09', len: 2.8, light: '#ffe070', fx: { noise: 0.05, chroma: 1, wobble: 0.3 }, paint: kids },
  { key: 'flowers', ch: '', len: 3.6, light: '#c8e0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: flowers },
]

const GOLD = '#f2c040'
const CONFETTI = [GOLD, '#ff8ab8', '#6ab8ff', '#ffffff']
const FIREWORKS = [
  [62, 50, 0.1, '#ffd060'],
  [262, 62, 0.6, '#8ad0ff'],
  [164, 36, 1.2, '#ff8ac0'],
  [48, 76, 1.8, '#a8f0a0'],
  [276, 46, 2.1, '#ffd060'],
] as const

/** The guard has won. */
function parade(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#080c28', '#24346c')
  for (const [x, y, t0, col] of FIREWORKS) firework(g, x, y, t0, t, col)
  rect(g, '#18244e', 40, 150, 240, 90)
  rect(g, GOLD, 40, 148, 240, 5)
  person(S, 'trirasom', 112, 150, 1.15, { flip: true })
  person(S, hero, 196, 150, 1.25)
  const frost = 0.7 * seg(t, 0.8, 1.4)
  for (const x of [178, 214]) addGlow(g, x, 112, 22, '#a8e0ff', frost)
  for (let i = 0; i < 30; i++) {
    const x = Kit.LW * hx(i, 1, 86) + 4 * sin(2 * t + i)
    const y = (Kit.LH * hx(i, 2, 86) + t * (20 + 40 * hx(i, 3, 86))) % Kit.LH
    rect(g, CONFETTI[i % 4], Math.round(x), Math.round(y), 3, 2)
  }
  for (let i = 0; i < 9; i++) helmet(g, 12 + 37 * i, 190 + 6 * (i % 2), i % 2 === 0, t, i)
  Kit.lowerThird(g, 'ПАРАД ПОБЕДЫ · Т. ТИЖЕ', 206, { band: '#14204a', edge: GOLD })
}

function firework(g: Context, x: number, y: number, t0: number, t: number, col: string): void {
  const k = seg(t, t0, t0 + 0.9)
  if (k <= 0 || k >= 1) return
  lighter(g, () => {
    Kit.glow(g, x, y, 10 + 50 * k, col, 0.7 * (1 - k))
    const r = 54 * eOut(k)
    for (let i = 0; i < 16; i++) {
      const [dx, dy] = [cos((i * PI) / 8), sin((i * PI) / 8)]
      const [px, py] = [x + r * dx, y + r * dy + 10 * k]
      path(g, rgba(col, 0.5 * (1 - k)), 2, [x + 0.6 * r * dx, y + 0.6 * r * dy + 6 * k, px, py])
      rect(g, rgba(col, 1 - 0.8 * k), px - 2, py - 2, 4, 4)
    }
  })
}

/** One of the guard; with `fist` the right arm pumps. */
function helmet(g: Context, x: number, y: number, fist: boolean, t: number, i: number): void {
  if (fist) {
    const hand = y - 22 - 6 * abs(sin(6 * t + i))
    path(g, '#2a3c74', 6, [x + 13, y + 16, x + 15, hand + 4])
    ell(g, '#f2cdb0', x + 15, hand, 5, 5)
  }
  ell(g, '#2a3c74', x, y + 20, 16, 12)
  poly(g, '#ffffff', [x - 2, y - 8, x, y - 20, x + 2, y - 8])
  ell(g, '#c4ccd8', x, y, 10, 10)
  rect(g, '#1c2030', x - 8, y - 2, 16, 4)
}

const BEAMS = ['#ff5ab0', '#5a9aff', GOLD, '#ff5ab0']

/** His sister shakes the hall; he hums along, for him it is a lullaby. */
function concert(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#1a0c30', '#3a1650')
  lighter(g, () => {
    for (const [i, col] of BEAMS.entries()) {
      const x = 170 + 120 * sin(0.4 * sin(1.6 * t + 1.7 * i))
      poly(g, rgba(col, 0.22), [40 + 80 * i, 0, 56 + 80 * i, 0, x + 30, 170, x - 30, 170])
    }
  })
  for (const x of [8, 264]) {
    for (const y of [72, 120]) Kit.amp(g, x, y, 48, 48, 0.5 + 0.5 * sin(12 * t))
  }
  rect(g, '#2c1440', 0, 168, Kit.LW, 72)
  rect(g, '#ff8ac8', 0, 166, Kit.LW, 3)
  person(S, 'brokefas', 160, 168, 1.3)
  redGuitar(g, 156, 116, -0.55)
  for (let i = 0; i < 4; i++) {
    const p = (0.6 * t + i / 4) % 1
    caption(g, '♪', 204 + 8 * i + 5 * sin(5 * t + i), 126 - 80 * p, { size: 18, col: '#ffc8e8', a: 1 - p })
  }
  for (let i = 0; i < 9; i++) helmet(g, 12 + 37 * i, 206 + 6 * (i % 2), true, t, i)
  caption(g, 'БРОКЕФАС · ЖИВОЙ КОНЦЕРТ', 12, 14, { size: 15, col: '#ffd0ec' })
  if (t <= 1.4) return
  const y = 144 + 120 * (1 - eOut(seg(t, 1.4, 1.6)))
  rect(g, '#ffffff', 222, y, 84, 84)
  rect(g, '#3a5a9a', 225, y + 3, 78, 78)
  S.bust(hero, 264, y + 81, 72)
  caption(g, '♪', 292, y + 4, { size: 24, align: 'center', col: '#ffd848' })
}

const paintedRedGuitar = Kit.prop((g) => {
  poly(g, '#d8263a', [-22, -10, -6, -6, 8, -13, 12, -3, 12, 5, 10, 12, -6, 8, -20, 13, -26, 2])
  poly(g, '#f4f4f8', [-14, -3, 6, -5, 4, 6, -12, 6])
  rect(g, '#1c161c', 4, -2, 46, 5)
  poly(g, '#d8263a', [49, -5, 62, -7, 60, 6, 49, 6])
  path(g, rgba('#ffffff', 0.7), 1, [-12, 0.5, 56, 0.5])
})

function redGuitar(g: Context, x: number, y: number, rot: number): void {
  paintedRedGuitar(g, x, y, { rot })
}

const LETTERS = ['#d8303a', '#2a6ad8', '#2a9a4a', '#e87a20']
const CHILDREN = [
  [200, 162, '#6a4424', '#d8404a'],
  [234, 166, '#e8c060', '#3a78d8'],
  [268, 162, '#2a2228', '#f09030'],
] as const

/** The recruits of the year after next. */
function kids(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#8ad0f8', '#d8f2ff')
  placed(g, 280, 74, 0.5 * t, 1, () => {
    for (let i = 0; i < 10; i++) {
      g.rotate(PI / 5)
      poly(g, '#ffc838', [-5, -22, 0, -36, 5, -22])
    }
  })
  ell(g, '#ffe060', 280, 74, 19, 19)
  vgrad(g, 150, Kit.LH, [
    [0, '#8ad468'],
    [1, '#3a9a48'],
  ])
  rect(g, '#9a6a3a', 4, 6, 312, 32)
  rect(g, '#ffffff', 7, 9, 306, 26)
  title(g, t)
  person(S, hero, 106, 178, 1.3)
  dumbbell(g, 175, 92 + 4 * sin(3 * t))
  apple(g, 230, 94 + 4 * sin(3 * t + 2))
  for (const [x, y, hair, shirt] of CHILDREN) Kit.fan(g, x, y, 1, hair, shirt)
  rect(g, 'rgba(0, 0, 0, 0.65)', 0, 192, Kit.LW, 48)
  caption(g, '«Больше заниматься спортом', 160, 198, { size: 14, align: 'center' })
  caption(g, 'и правильно питаться».', 160, 214, { size: 14, align: 'center' })
}

/** Every letter hops by itself. */
function title(g: Context, t: number): void {
  const letters = [...inLang('УРОК ДЛЯ ЮНЫХ ТИПЛАЖУ')]
  const widths = letters.map((letter) => Kit.textWidth(g, letter, 18) + 1)
  let x = 160 - widths.reduce((sum, w) => sum + w, 0) / 2
  for (const [i, letter] of letters.entries()) {
    caption(g, letter, x, 13 + 1.5 * sin(4 * t + 0.6 * i), { size: 18, col: LETTERS[i % 4], shadow: false })
    x += widths[i]
  }
}

const dumbbell = Kit.thing((g) => {
  rect(g, '#70788a', -14, -3, 28, 6)
  for (const side of [-1, 1]) {
    rect(g, '#2c3244', 14 * side - 5, -14, 10, 28)
    rect(g, '#4a5268', 21 * side - 3, -9, 6, 18)
  }
})

const apple = Kit.thing((g) => {
  for (const side of [-1, 1]) ell(g, '#d8303a', 5 * side, 0, 10, 13)
  ell(g, '#ff9a90', -7, -5, 3, 4)
  path(g, '#5a3a20', 3, [0, -10, 2, -19])
  ell(g, '#4aa848', 9, -17, 7, 3, -0.4)
})

/** Of his three flowers one has decided to live. */
function flowers({ g, t }: Kit.CineStage): void {
  vgrad(g, 0, 150, [
    [0, '#4a5a80'],
    [1, '#9aacc8'],
  ])
  Kit.snowfall(g, t, 40, 11, { speed: 18, wind: -4, h: 150 })
  bgLayer(g, 'channel trikeshal window', windowsill)
  placed(g, 236, 206, -0.08, 1, () => {
    caption(g, 'Полей!', 0, -19, { size: 19, align: 'center', col: '#2a3a8a', shadow: false })
    caption(g, '— Б.', 30, 4, { size: 15, align: 'right', col: '#2a3a8a', shadow: false })
  })
  const k = sm(seg(t, 0.8, 2.2))
  pot(g, 80, 172, 0.15, 0)
  pot(g, 240, 172, 0.25, 0)
  pot(g, 160, 172, k, seg(t, 2, 2.8))
}

/** All but the panes. */
function windowsill(g: Context): void {
  for (let i = 0; i < 16; i++) ell(g, rgba('#ffffff', 0.35), 20 * i + 10, 152, 14 + 12 * hx(i, 1, 87), 6 + 8 * hx(i, 2, 87))
  const wood = '#7a5238'
  rect(g, wood, 0, 0, Kit.LW, 8)
  for (const x of [0, 156, 312]) rect(g, wood, x, 0, 8, 156)
  rect(g, '#a87a54', 0, 6, Kit.LW, 2)
  rect(g, '#e8dccc', 0, 154, Kit.LW, 24)
  rect(g, '#fff8ec', 0, 154, Kit.LW, 4)
  vgrad(g, 178, Kit.LH, [
    [0, '#8a6a5c'],
    [1, '#5c443c'],
  ])
  placed(g, 236, 206, -0.08, 1, () => {
    rect(g, 'rgba(30, 16, 10, 0.35)', -37, -19, 78, 46)
    rect(g, '#ffe468', -40, -22, 78, 46)
  })
  placed(g, 62, 212, 0, 1, () => {
    path(g, '#7a8490', 4, [-20, -12, -34, -10, -34, 8, -20, 10])
    poly(g, '#98a4b0', [18, -2, 46, -22, 50, -17, 20, 10])
    poly(g, '#7a8490', [42, -28, 56, -18, 51, -13, 39, -23])
    poly(g, '#98a4b0', [-22, -18, 20, -18, 22, 18, -24, 18])
    rect(g, '#c4ccd6', -17, -18, 5, 36)
    ell(g, '#5a6470', -1, -18, 21, 4)
  })
}

/** `k` lifts its flower from hanging to upright, `bloom` opens it. */
function pot(g: Context, x: number, y: number, k: number, bloom: number): void {
  placed(g, x, y, 0, 1, () => {
    const angle = 1.9 * (1 - k)
    const [tipX, tipY] = [26 * sin(angle), -22 - 26 * cos(angle)]
    g.strokeStyle = '#4a8a44'
    g.lineWidth = 2
    g.beginPath()
    g.moveTo(0, -20)
    g.quadraticCurveTo(0, -38, tipX, tipY)
    g.stroke()
    for (const side of [-1, 1]) ell(g, '#5aa04c', 6 * side, -24, 6, 2.6, side * (0.9 - 1.2 * k))
    if (bloom > 0) {
      for (let i = 0; i < 6; i++) {
        const [dx, dy] = [cos((i * PI) / 3), sin((i * PI) / 3)]
        ell(g, rgba('#ff7ab0', bloom), tipX + 6 * bloom * dx, tipY + 6 * bloom * dy, 5 * bloom, 5 * bloom)
      }
      ell(g, '#ffd848', tipX, tipY, 1.5 + 2.5 * bloom, 1.5 + 2.5 * bloom)
    } else ell(g, '#8a9440', tipX, tipY, 3.5, 4.5, angle)
    poly(g, '#c0623a', [-11, -18, 11, -18, 8, 0, -8, 0])
    rect(g, '#d87a4c', -13, -22, 26, 6)
  })
}
