// Gabesku on television: she speaks to everybody with respect, snowdrifts included.
import type { Context } from '../../../art/canvas.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { blink, caption, ell, hx, path, person, placed, poly, rect, rgba, seg, addGlow, sm, vgrad } = Kit
const { sin, cos, floor, abs } = Math

Kit.SHOWS.gabesku = [
  {
    key: 'speech',
    ch: '01',
    len: 2.8,
    light: '#a0c0ff',
    fx: { noise: 0.07, ghost: 0.22, chroma: 1, wobble: 0.4 },
    paint: speech,
  },
  {
    key: 'bulletin',
    ch: '03',
    len: 2.8,
    light: '#7090c0',
    fx: { noise: 0.06, chroma: 1, wobble: 0.3, hum: 0.7 },
    paint: bulletin,
  },
  {
    key: 'underworld',
    ch: 'AV',
    len: 2.8,
    light: '#ffa050',
    fx: { noise: 0.09, chroma: 1, wobble: 0.8, track: true },
    paint: underworld,
  },
  { key: 'bench', ch: '', len: 3.6, light: '#c8b0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: bench },
]

const HAIR = ['#5a3a24', '#2a2428', '#a8804a']

/** She speaks to the whole square. */
function speech(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel gabesku square', square)
  caption(g, 'ПРАЗДНИК СОЛНЦА', 138, 14, { size: 17, align: 'center', shadow: '#101c40' })
  person(S, hero, 160, 186, 1.3)
  poly(g, '#2a4a9a', [118, 132, 202, 132, 196, 186, 124, 186])
  rect(g, '#dce8f8', 118, 132, 84, 4)
  ell(g, '#dce8f8', 160, 156, 12, 12)
  ell(g, '#2a4a9a', 160, 156, 8, 8)
  poly(g, '#ffffff', [160, 146, 163, 156, 160, 166, 157, 156])
  for (let i = 0; i < 9; i++) {
    const [x, y] = [8 + 38 * i, 192 + 6 * (i % 2)]
    ell(g, '#3a4a6a', x, y + 18, 16, 14)
    ell(g, HAIR[i % 3], x, y, 9, 10)
    rect(g, '#8aa0c8', x - 9, y - 8, 18, 4)
  }
  Kit.snowfall(g, t, 50, 9, { speed: 20, wind: -6 })
  rect(g, 'rgba(0, 0, 0, 0.7)', 0, 208, Kit.LW, 32)
  caption(g, '«Уважаемые граждане и сугробы! Вернём', 160, 209, { size: 14, align: 'center' })
  caption(g, 'празднику его смысл. Обняться!»', 160, 224, { size: 14, align: 'center' })
}

function square(g: Context): void {
  Kit.wash(g, '#7a8cb0', '#c8d4e8')
  for (let i = 0; i < 8; i++) {
    const x = 42 * i - 6
    const roof = 110 - floor(50 + 50 * hx(i, 3, 4))
    rect(g, '#34466e', x, roof, 36, 130 - roof)
    for (let w = 0; w < 4; w++) rect(g, rgba('#ffd890', 0.5), x + 7 + 15 * (w % 2), roof + 10 + 14 * floor(w / 2), 6, 6)
    poly(g, '#f4f8ff', [x - 2, roof, x + 18, roof - 10, x + 38, roof])
  }
  rect(g, '#2a4a9a', 30, 10, 200, 28)
  rect(g, '#e8c040', 30, 36, 200, 2)
  ell(g, '#e8c040', 50, 24, 9, 9)
}

const CITY = [76, 186]
const WAY = Array.from({ length: 21 }, (_, i) => {
  const u = i / 20
  return [CITY[0] + 150 * u + 14 * sin(5 * u), CITY[1] - 110 * u]
}).flat()

/** Ten guards set out, and nine are left. */
function bulletin({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel gabesku map', map)
  caption(g, 'СВОДКА ТИПЛАЖУ', 12, 6, { size: 17, col: '#c8d8f0' })
  caption(g, 'Мабреска', 92, 196, { size: 14, col: '#d8dce4' })
  caption(g, 'СЕВЕРНЫЕ РУИНЫ', 314, 44, { size: 15, align: 'right', col: '#a8b8d0' })
  const k = seg(t, 0.2, 1.6)
  Kit.chalk(g, WAY, k, '#3a8af0', 3)
  if (t > 1.6) {
    path(g, '#e8303a', 3, [210, 84, 226, 100])
    path(g, '#e8303a', 3, [210, 100, 226, 84])
  }
  const at = 2 * floor(20 * k)
  const lost = t > 1.9
  placed(g, floor(WAY[at]), floor(WAY[at + 1]), 0, 1, () => {
    rect(g, lost ? '#e8303a' : '#3a8af0', -18, -12, 36, 24)
    rect(g, '#0a0e18', -16, -10, 32, 20)
    const col = lost && blink(t, 4) ? '#e8303a' : '#ffffff'
    caption(g, lost ? '9' : '10', 0, -7, { size: 15, align: 'center', col, shadow: false })
  })
  if (t > 1.6) caption(g, 'ЗАСАДА ПАНЕФОКС', 160, 214, { size: 15, align: 'center', col: '#e8a0a0' })
}

function map(g: Context): void {
  rect(g, '#0e1a34', 0, 0, Kit.LW, Kit.LH)
  for (let i = 0; i < 7; i++) {
    g.strokeStyle = 'rgba(106, 132, 176, 0.4)'
    g.lineWidth = 1
    g.beginPath()
    g.ellipse(120 + 6 * i, 120 - 4 * i, 140 - 16 * i, 70 - 8 * i, 0.2, 0, 7)
    g.stroke()
  }
  for (let i = 0; i < 8; i++) {
    rect(g, 'rgba(106, 132, 176, 0.25)', 40 * i, 0, 1, Kit.LH)
    rect(g, 'rgba(106, 132, 176, 0.25)', 0, 40 * i, Kit.LW, 1)
  }
  rect(g, '#080c16', 0, 0, Kit.LW, 30)
  Kit.star5(g, 74, 199, 14, 0, '#e8ecf4')
}

/** She has gone down to see who pays for the warmth above. */
function underworld(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.handheld(g, 2 * sin(1.9 * t), 2 * sin(2.6 * t), () => {
    bgLayer(g, 'channel gabesku mine', mine)
    for (let i = 0; i < 3; i++) miner(g, 40 + 50 * i, 196, t, i)
    person(S, hero, 284, 200, 1.05, { flip: true })
    rect(g, 'rgba(28, 14, 6, 0.55)', 266, 96, 38, 30)
  })
  caption(g, 'БРИГЕВРО. СМЕНА 14 ЧАСОВ', 12, 10, { size: 15, col: '#ffe0b0' })
  Kit.playing(g)
}

function mine(g: Context): void {
  Kit.wash(g, '#2a1a10', '#4a3020')
  for (let i = 0; i < 10; i++) {
    poly(g, '#1c100a', [36 * i - 10, 0, 36 * i + 30, 0, 36 * i + 10, 20 + 30 * hx(i, 5, 6)])
  }
  for (const [x, y] of [
    [60, 50],
    [180, 40],
    [290, 60],
  ]) {
    rect(g, '#0c0604', x - 1, 0, 2, y)
    addGlow(g, x, y + 4, 34, '#ffb050', 0.5)
    ell(g, '#ffe8b8', x, y + 4, 4, 5)
  }
  rect(g, '#382214', 0, 190, Kit.LW, 50)
  for (let i = 0; i < 5; i++) {
    const x = 206 + 10 * i
    poly(g, '#a8dcff', [x - 6, 170, x - 3, 161, x + 3, 160, x + 6, 170])
    addGlow(g, x, 166, 10, '#60c0ff', 0.5)
  }
  rect(g, '#6a4428', 196, 168, 60, 22)
  rect(g, '#8a5c38', 196, 168, 60, 3)
  for (const x of [204, 248]) ell(g, '#140c08', x, 192, 4, 4)
}

const paintedMiner = Kit.prop(
  (g, { i }: { i: number }, t) => {
    for (const side of [-1, 1]) rect(g, '#2c1c12', 5 * side - 4, -14, 8, 14)
    poly(g, '#7a5230', [-9, -36, 9, -36, 11, -10, -11, -10])
    rect(g, '#3c2818', -11, -16, 22, 3)
    ell(g, '#d8a888', 0, -42, 7, 7)
    ell(g, '#9a9aa4', 0, -46, 9, 6)
    rect(g, '#9a9aa4', -10, -46, 20, 3)
    addGlow(g, 4, -49, 16, '#ffb050', 0.6)
    rect(g, '#fff4d0', 3, -51, 4, 4)
    placed(g, 6, -28, -0.8 + 0.6 * sin(4 * t + 2 * i), 1, () => {
      rect(g, '#a87848', 0, -2, 26, 3)
      poly(g, '#c8ccd4', [22, -14, 27, -12, 29, 0, 27, 12, 22, 13, 24, 0])
    })
    path(g, '#7a5230', 5, [-4, -32, 7, -27])
  },
  { loop: Math.PI / 2 },
)

function miner(g: Context, x: number, y: number, t: number, i: number): void {
  paintedMiner(g, x, y, { t, i })
}

/** The roof over the lower city opens, for once, and she sits down. */
function bench(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const clear = sm(seg(t, 1, 2.4))
  bgLayer(g, 'channel gabesku dusk', dusk)
  if (clear > 0) {
    g.globalAlpha = clear
    bgLayer(g, 'channel gabesku stars', starry)
    for (const [i, col] of ['#60f0c0', '#80a0ff', '#c080ff'].entries()) {
      addGlow(g, 80 + 80 * i, 50 + 6 * sin(t + i), 60, col, 0.25)
    }
  }
  if (clear < 1) {
    g.globalAlpha = 1 - clear
    bgLayer(g, 'channel gabesku vault', vault)
  }
  g.globalAlpha = 1
  for (let i = 0; i < 7; i++) {
    const h = 30 + floor(30 * hx(i, 7, 8))
    rect(g, '#1c1828', 48 * i, 170 - h, 40, h)
  }
  rect(g, '#4a4460', 0, 168, Kit.LW, 72)
  person(S, hero, 160, 204, 0.85)
  for (const x of [108, 202]) rect(g, '#8a6440', x, 198, 10, 26)
  rect(g, '#d8b080', 100, 182, 120, 12)
  rect(g, '#8a6440', 100, 194, 120, 4)
  butterfly(g, 200 + 20 * sin(2 * t), 120 + 10 * cos(3 * t), t, seg(t, 2.4, 2.9))
}

function dusk(g: Context): void {
  vgrad(g, 0, 170, [
    [0, '#2a2436'],
    [1, '#6a5470'],
  ])
}

function starry(g: Context): void {
  vgrad(g, 0, 170, [
    [0, '#081234'],
    [1, '#2a4a90'],
  ])
  for (let i = 0; i < 40; i++) {
    rect(g, rgba('#ffffff', 0.4 + 0.6 * hx(i, 8, 1)), floor(Kit.LW * hx(i, 8, 2)), floor(120 * hx(i, 8, 3)), 1, 1)
  }
}

function vault(g: Context): void {
  ell(g, '#1c1824', 160, -30, 300, 80)
  ell(g, '#2c2636', 160, -38, 290, 70)
  rect(g, '#5a5464', 0, 30, Kit.LW, 4)
  for (let i = 0; i < 14; i++) {
    rect(g, '#5a5464', 4 + 23 * i, 36, 3, 8)
    addGlow(g, 14 + 23 * i, 34, 5, '#ff6040', 0.6)
  }
}

/** It comes to her when the sky is clear. */
function butterfly(g: Context, x: number, y: number, t: number, a: number): void {
  if (a <= 0) return
  const span = abs(sin(14 * t))
  addGlow(g, x, y, 14, '#b070ff', 0.5 * a)
  for (const side of [-span, span]) {
    poly(g, rgba('#9a50e8', a), [x, y, x + 13 * side, y - 10, x + 11 * side, y + 2])
    poly(g, rgba('#d8a8ff', a), [x, y, x + 9 * side, y + 2, x + 6 * side, y + 9])
  }
}
