// Zhiragan on television: a doctor of several centuries whom people will pick up.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, ell, hx, lerp, lighter, path, person, placed, poly, rect, rgba, seg, addGlow, vgrad } = Kit
const { sin, floor, abs, round } = Math

Kit.SHOWS.zhiragan = [
  {
    key: 'clinic',
    ch: '10',
    len: 2.8,
    light: '#90e0c0',
    fx: { noise: 0.07, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: clinic,
  },
  { key: 'teletext', ch: 'TXT', len: 3, light: '#60f0f0', fx: { noise: 0.05, chroma: 1, wobble: 0.3 }, paint: textPage },
  {
    key: 'gourmet',
    ch: '27',
    len: 2.8,
    light: '#ffb070',
    fx: { noise: 0.06, chroma: 1, wobble: 0.4, hum: 0.6 },
    paint: gourmet,
  },
  { key: 'water', ch: '', len: 3.8, light: '#60b0ff', fx: { noise: 0.02, wobble: 0.25 }, paint: water },
]

/** Two prescriptions in three seconds. */
function clinic(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel zhiragan clinic', pharmacy)
  person(S, hero, 96, 190, 1.25)
  bgLayer(g, 'channel zhiragan counter', counter)
  if (t > 1.4) prescription(g, 0.04, seg(t, 1.4, 1.65), 'Высыпайтесь', 16, moon)
  else prescription(g, -0.04, seg(t, 0.3, 0.55), 'Пейте больше воды', 14, (g) => glassOfWater(g, 0, 0))
  caption(g, 'ПРИЁМ У ЖИРАГАН', 14, 206, { size: 20, col: '#fff4d8', shadow: '#0c4030' })
}

function pharmacy(g: Context): void {
  Kit.wash(g, '#b8ecd4', '#78c0a4')
  for (let row = 0; row < 4; row++) {
    for (let column = 0; column < 6; column++) {
      const [x, y] = [8 + 52 * column, 14 + 40 * row]
      rect(g, '#3c7460', x, y, 46, 34)
      rect(g, '#5c9c82', x + 2, y + 2, 42, 28)
      rect(g, '#e8f4e0', x + 12, y + 7, 22, 6)
      ell(g, '#f0c048', x + 23, y + 22, 3, 3)
    }
  }
}

const PILLS = ['#e84a5a', '#ffd048', '#4a9ae8', '#ffffff']

function counter(g: Context): void {
  rect(g, '#c08a54', 0, 178, Kit.LW, 8)
  vgrad(g, 186, Kit.LH, [
    [0, '#8a5830'],
    [1, '#5c3418'],
  ])
  rect(g, rgba('#ffffff', 0.55), 18, 140, 32, 36)
  for (let i = 0; i < 16; i++) ell(g, PILLS[i % 4], 24 + 7 * (i % 4), 171 - 6 * floor(i / 4), 3.4, 2.8)
  rect(g, '#3c7460', 16, 134, 36, 7)
}

/** A card that pops in as `k` runs from 0 to 1. */
function prescription(g: Context, rot: number, k: number, text: string, size: number, picture: (g: Context) => void): void {
  if (k <= 0) return
  placed(g, 234, 98, rot, eOut(k), () => {
    rect(g, 'rgba(10, 40, 30, 0.4)', -77, -49, 160, 106)
    rect(g, '#fff8e4', -80, -52, 160, 106)
    rect(g, '#c8303a', -80, -52, 160, 22)
    caption(g, 'НАЗНАЧЕНИЕ', 0, -48, { size: 13, align: 'center', shadow: false })
    picture(g)
    caption(g, text, 0, 34, { size, align: 'center', col: '#2c3c38', shadow: false })
  })
}

const glassOfWater = Kit.thing((g) => {
  poly(g, '#a8c8d8', [-17, -24, 17, -24, 13, 28, -13, 28])
  poly(g, '#eaf6fc', [-14, -24, 14, -24, 11, 25, -11, 25])
  poly(g, '#4aa0e8', [-13, -12, 13, -12, 11, 25, -11, 25])
  rect(g, '#c8ecff', -8, -8, 4, 26)
})

function moon(g: Context): void {
  ell(g, '#22346c', 0, 2, 38, 28)
  ell(g, '#ffe070', 0, 2, 18, 18)
  ell(g, '#22346c', 8, -3, 15, 15)
  for (const [x, y] of [
    [18, -10],
    [24, 8],
    [-24, -4],
  ])
    Kit.star5(g, x, y, 4, 0, '#ffffff')
}

const [YELLOW, GREEN, CYAN, RED, MAGENTA] = ['#f8f040', '#40f060', '#50f0f0', '#ff5048', '#ff60f0']
const PAGE = [
  ['ИСТОРИЯ БОЛЕЗНИ 128/39', YELLOW],
  ['ПАЦИЕНТ: КЛЕХОГИТ', '#ffffff'],
  ['ЖАЛОБА: ВЕКИ ТЯЖЁЛЫЕ', '#ffffff'],
  ['ДИАГНОЗ: ПЕРЕРАБОТКА', RED],
  ['НАЗНАЧЕНИЕ:', GREEN],
  ['- ГРУДИНКА С ЧЕСНОКОМ', CYAN],
  ['- КУРИЦА В ОСТРОМ СОУСЕ', CYAN],
  ['- ТОФУ', CYAN],
  ['ВРАЧ: ЖИРАГАН', MAGENTA],
] as const

/** Anybody may read on page 128 what the general suffers from. */
function textPage({ g, t }: Kit.CineStage): void {
  teletext(g, 'P128 КОМИССИЯ ПО АЛХИМИИ', 12, 14, '#000000', CYAN)
  for (let row = 0; row < 4; row++) {
    for (let column = 0; column < 6; column++) {
      if (hx(row, column, 91) > 0.45) rect(g, row % 2 ? YELLOW : GREEN, 250 + 10 * column, 36 + 10 * row, 9, 9)
    }
  }
  const shown = floor(9 * seg(t, 0.1, 2.2) + 0.5)
  for (const [i, [line, col]] of PAGE.slice(0, shown).entries()) teletext(g, line, 12, 40 + 20 * i, col)
  teletext(g, 'ДАЛЕЕ: P129 СЛАДОСТИ', 12, 220, '#000000', MAGENTA)
}

function teletext(g: Context, text: string, x: number, y: number, col: string, back?: string): void {
  if (back) rect(g, back, x - 2, y - 1, Math.ceil(Kit.textWidth(g, text, 16)) + 4, 19)
  caption(g, text, x, y, { size: 16, col, shadow: false })
}

const LEDGE = 84

/** Two gentlemen at the fair have found a lost child. */
function gourmet(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel zhiragan fair', fair)
  caption(g, 'САД ГУРМАНОВ', 89, 68, { size: 17, align: 'center', col: '#ffe8a8', shadow: '#301408' })
  for (let i = 0; i < 6; i++) addGlow(g, 20 + 52 * i, 28 + 8 * (i % 2), 24, '#ff9040', 0.45 + 0.05 * sin(4 * t + i))
  taffy(g, t)
  const p = seg(t, 0.2, 1.4)
  const reach = eOut(seg(t, 1.4, 1.8))
  person(S, hero, lerp(300, 236, p), LEDGE + 2 + round(abs(sin(8 * t)) * 2 * (1 - p)), 0.9)
  if (t > 1.4) for (const x of [240, 284]) mentor(g, x, 236, reach)
  rect(g, 'rgba(20, 6, 16, 0.8)', 0, 198, 178, 42)
  caption(g, 'НЕБЕСНАЯ ТЯНУЧКА', 12, 202, { size: 15, col: '#ff9ac8' })
  caption(g, 'новинка!', 12, 220, { size: 12, bold: false, col: '#ffe8a8' })
  if (t > 1.8) caption(g, '«Поставьте меня на землю!»', 160, 180, { size: 14, align: 'center' })
}

function fair(g: Context): void {
  Kit.wash(g, '#1c1034', '#5a2850')
  vgrad(g, 190, Kit.LH, [
    [0, '#4a2c3c'],
    [1, '#28182c'],
  ])
  path(g, '#0c0814', 2, [0, 8, 80, 14, 160, 10, 240, 14, 320, 8])
  for (let i = 0; i < 6; i++) {
    const [x, y] = [20 + 52 * i, 28 + 8 * (i % 2)]
    path(g, '#0c0814', 2, [x, 10, x, y - 10])
    ell(g, '#d8282c', x, y, 12, 10)
    ell(g, '#ff8050', x, y, 5, 9)
    rect(g, '#f0c048', x - 6, y - 11, 12, 3)
    rect(g, '#f0c048', x - 6, y + 8, 12, 3)
  }
  rect(g, '#5a3420', 14, 62, 150, 28)
  rect(g, '#7a4a2c', 17, 65, 144, 22)
  rect(g, '#74748a', 190, LEDGE, 130, 156)
  rect(g, '#a8a8bc', 184, LEDGE - 2, 136, 8)
  for (const x of [204, 250, 296]) rect(g, '#3c3c54', x, LEDGE + 18, 16, 26)
}

/** Pink sweetness between two posts that move apart and together. */
function taffy(g: Context, t: number): void {
  const half = 30 + 50 * (0.5 + 0.5 * sin(3 * t))
  for (const x of [96 - half, 96 + half]) {
    rect(g, '#8a5a34', x - 4, 112, 8, 86)
    ell(g, '#d8a060', x, 112, 7, 6)
  }
  g.lineCap = 'round'
  for (const [col, w] of [
    ['#e8508c', 18 - 0.1 * half],
    ['#ffb8d4', 4],
  ] as const) {
    g.strokeStyle = col
    g.lineWidth = w
    g.beginPath()
    g.moveTo(96 - half, 122)
    g.quadraticCurveTo(96, 212 - half, 96 + half, 122)
    g.stroke()
  }
}

/** A robed adult who raises an arm as `reach` runs from 0 to 1. */
function mentor(g: Context, x: number, y: number, reach: number): void {
  poly(g, '#4a3a78', [x - 13, y, x + 13, y, x + 9, y - 40, x - 9, y - 40])
  ell(g, '#f0c8a8', x, y - 48, 7, 8)
  poly(g, '#241c3c', [x - 9, y - 50, x + 9, y - 50, x + 7, y - 60, x - 7, y - 60])
  const hand = y - 34 - 26 * reach
  path(g, '#6a54a0', 5, [x - 7, y - 37, x - 14, hand + 4])
  ell(g, '#f0c8a8', x - 14, hand, 4, 4)
}

/** Nobody lifts her here: she swims, and an old acquaintance passes. */
function water(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  vgrad(g, 0, Kit.LH, [
    [0, '#5ab8f0'],
    [0.6, '#1c58a8'],
    [1, '#0a1c48'],
  ])
  lighter(g, () => {
    for (let i = 0; i < 5; i++) {
      const x = 30 + 66 * i + 10 * sin(0.6 * t + i)
      poly(g, rgba('#c8f0ff', 0.12), [x, 0, x + 26, 0, x - 20, Kit.LH, x - 70, Kit.LH])
    }
  })
  for (let i = 0; i < 8; i++) {
    const x = 42 * i + 8 * sin(t + i)
    path(g, rgba('#ffffff', 0.5), 2, [x, 6 + ((5 * i + 3 * t) % 10), x + 24, 6 + ((5 * i + 3 * t) % 10)])
  }
  dragon(g, t)
  placed(g, 160, 140 + 4 * sin(1.2 * t), 0.08 * sin(0.8 * t), 1, () => person(S, hero, 0, 60, 1.15))
  for (let i = 0; i < 10; i++) {
    const p = ((0.3 + 0.3 * hx(i, 1, 92)) * t + hx(i, 2, 92)) % 1
    const r = 1.5 + 2.5 * hx(i, 3, 92)
    Kit.ring(g, rgba('#e0f8ff', 0.9 * (1 - p)), 1.5, 150 + 30 * hx(i, 4, 92) + 4 * sin(3 * t + i), 90 * (1 - p), r)
  }
}

function dragon(g: Context, t: number): void {
  if (t <= 1) return
  const head = lerp(360, -120, seg(t, 1, 3.8))
  g.save()
  g.globalAlpha *= 0.55 * seg(t, 1, 2.8)
  const spine: number[] = []
  for (let i = 0; i < 23; i++) spine.push(head + 12 * i, 186 + 14 * sin(0.5 * i + 2 * t))
  g.lineCap = 'round'
  g.lineJoin = 'round'
  for (let i = 2; i < 23; i += 3) {
    const [x, y] = [spine[2 * i], spine[2 * i + 1]]
    poly(g, '#e0fff4', [x - 8, y - 8, x + 12, y - 24, x + 8, y - 6])
  }
  path(g, '#58d0e0', 20, spine)
  path(g, '#b8f8f0', 5, spine)
  const y = spine[1]
  poly(g, '#e0fff4', [head + 2, y - 8, head + 22, y - 34, head + 12, y - 6])
  poly(g, '#e0fff4', [head - 8, y - 8, head + 8, y - 32, head + 2, y - 6])
  ell(g, '#58d0e0', head - 8, y, 22, 13)
  g.restore()
  addGlow(g, head - 12, y - 4, 12, '#fff8b0', seg(t, 1, 2.8))
}
