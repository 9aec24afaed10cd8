// Pugrigre on television: luck does his work, and he would rather sleep.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'
import { QUOTES } from '../../../draws/signal/quotes.ts'

const { caption, ell, hx, path, person, placed, poly, rect, rgba, seg, addGlow, vgrad } = Kit
const { sin, floor } = Math

Kit.SHOWS.pugrigre = [
  {
    key: 'cabbage',
    ch: '13',
    len: 2.8,
    light: '#a0e070',
    fx: { noise: 0.07, ghost: 0.18, chroma: 1, wobble: 0.4 },
    paint: harvest,
  },
  { key: 'rps', ch: '22', len: 3, light: '#ffd040', fx: { noise: 0.07, chroma: 2, wobble: 0.5, hum: 0.5 }, paint: rps },
  { key: 'room', ch: '', len: 3.6, light: '#7090d8', fx: { noise: 0.02, wobble: 0.15 }, paint: room },
]

/** The cabbages migrate, and one man with a net isn't enough. */
function harvest(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  bgLayer(g, 'channel pugrigre town', town)
  for (let i = 0; i < 9; i++) {
    const ph = (0.6 * t + i / 9) % 1
    const x = ((41 * i + 70 * t) % 360) - 20
    cabbage(g, x, 40 + 9 * i + 10 * sin(6 * ph + i), 0.9 + 0.2 * (i % 3), t, i)
  }
  person(S, hero, 150, 206, 1.2)
  placed(g, 176, 120, -0.6 + 0.4 * sin(5 * t), 1, () => {
    path(g, '#8a5a30', 4, [0, 10, 0, -44])
    for (let i = -1; i < 2; i++) {
      path(g, rgba('#ffffff', 0.8), 1, [7 * i, -78, 7 * i, -46])
      path(g, rgba('#ffffff', 0.8), 1, [-13, -62 + 9 * i, 13, -62 + 9 * i])
    }
    Kit.arc(g, '#ffffff', 3, 0, -62, 14, 18)
  })
  rect(g, '#c82830', 10, 12, Math.ceil(Kit.textWidth(g, 'НОВОСТИ БАЙТРЕ', 12)) + 14, 20)
  caption(g, 'НОВОСТИ БАЙТРЕ', 17, 16, { size: 12, shadow: false })
  Kit.lowerThird(g, 'УРОЖАЙ КАПУСТЫ УЛЕТАЕТ!', 206, { size: 17, band: '#14482a', edge: '#ffe040' })
}

function town(g: Context): void {
  Kit.wash(g, '#90ccf4', '#e4f4fc')
  for (let i = 0; i < 6; i++) {
    const [x, h] = [4 + 54 * i, 40 + 30 * hx(i, 1, 94)]
    rect(g, i % 2 ? '#f0e0c4' : '#e4ccb0', x, 176 - h, 46, h)
    poly(g, '#c8503c', [x - 5, 176 - h, x + 23, 152 - h, x + 51, 176 - h])
    for (const left of [8, 28]) rect(g, '#5a7a9a', x + left, 186 - h, 10, 11)
    rect(g, '#8a5a3a', x + 18, 158, 10, 18)
  }
  vgrad(g, 176, Kit.LH, [
    [0, '#8ac860'],
    [1, '#4a9a3c'],
  ])
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 12; i++) ell(g, '#6a4a2c', 8 + 28 * i + 12 * (row % 2), 184 + 10 * row, 7, 3)
  }
}

const paintedCabbage = Kit.prop(
  (g, { i }: { i: number }, t) => {
    const flap = 5 * sin(16 * t + i)
    for (const side of [-1, 1]) poly(g, '#ffffff', [8 * side, 2, 8 * side, -6, 24 * side, -10 + flap])
    ell(g, '#4a9a3c', 0, 0, 11, 10)
    ell(g, '#a8dc78', -2, 1, 8, 7.5)
    path(g, '#e4f8c0', 1.5, [-2, 8, -2, -6])
    for (const eye of [-5, 3]) ell(g, '#142814', eye, -1, 1.8, 2.4)
  },
  { loop: Math.PI / 8, pictures: 3 },
)

function cabbage(g: Context, x: number, y: number, s: number, t: number, i: number): void {
  paintedCabbage(g, x, y, { s, t, i })
}

/** Five rounds, five wins, and he isn't even looking. */
function rps(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.wash(g, '#5a28a0', '#2c1058')
  for (let i = 0; i < 16; i++) {
    const lit = (floor(6 * t) + i) % 2 === 1
    ell(g, lit ? '#ffe870' : '#8a6a30', 10 + 20 * i, 46, 5, 5)
    if (lit) addGlow(g, 10 + 20 * i, 46, 12, '#ffe070', 0.5)
  }
  caption(g, 'КАМЕНЬ, НОЖНИЦЫ, БУМАГА', 10, 16, { size: 16, col: '#ffe840', shadow: '#28083c' })
  for (const x of [33, 203]) {
    rect(g, '#7a3cc0', x, 180, 84, 60)
    rect(g, '#ffd040', x, 178, 84, 5)
  }
  person(S, hero, 75, 180, 1.1)
  person(S, 'zibek', 245, 180, 1.1, { flip: true })
  const round = floor(t / 0.6)
  const pop = 1.25 - 0.25 * seg(t - 0.6 * round, 0, 0.15)
  addGlow(g, 116, 94, 34, '#ffc840', 0.6)
  addGlow(g, 204, 94, 34, '#ff60b0', 0.5)
  placed(g, 116, 100, 0, pop, () => hand(g, 0, 0, round % 3, '#f0b888'))
  placed(g, 204, 100, 0, pop, () => hand(g, 0, 0, (round + 2) % 3, '#fce0cc'))
  rect(g, '#ffd040', 124, 148, 72, 30)
  rect(g, '#1c0c34', 127, 151, 66, 24)
  caption(g, `${6 + round} : 0`, 160, 154, { size: 18, align: 'center', col: '#ffe840', shadow: false })
  rect(g, '#140828', 0, 204, Kit.LW, 36)
  caption(g, 'ПУГРИГРЕ', 75, 210, { size: 15, align: 'center', col: '#80f080' })
  caption(g, 'ЗИБЕК', 245, 210, { size: 15, align: 'center', col: '#80c0ff' })
  if (t > 2.2) caption(g, '«Нечестно!»', 245, 58, { size: 15, align: 'center' })
}

/** Rock is 0, paper 1, scissors 2. */
function hand(g: Context, x: number, y: number, kind: number, col: string): void {
  const shade = dark(col, 0.15)
  g.lineCap = 'round'
  if (kind === 1) for (let i = 0; i < 4; i++) path(g, i % 2 ? col : shade, 6, [x - 9 + 6 * i, y - 6, x - 9 + 6 * i, y - 26])
  if (kind === 2) for (const side of [-1, 1]) path(g, side < 0 ? col : shade, 6, [x + 3 * side, y - 6, x + 10 * side, y - 28])
  if (kind) path(g, shade, 6, [x + 9, y + 2, x + 18, y - 7])
  ell(g, col, x, y, 14, 12)
  if (kind === 0) for (let i = 0; i < 4; i++) ell(g, shade, x - 10 + 6.5 * i, y - 8, 4, 5)
}

/** The room that he has left for another world: the game is still in its wrapping. */
function room({ g, t }: Kit.CineStage): void {
  bgLayer(g, 'channel pugrigre room', bedroom)
  addGlow(g, 102, 122, 90, '#5080ff', 0.35 + 0.05 * sin(7 * t))
  caption(g, 'ОФЛАЙН', 102, 115, { size: 13, align: 'center', col: '#d8ecff', shadow: false })
  caption(g, '19:42', 37, 146, { size: 14, align: 'center', col: '#ff4038', shadow: false })
  placed(g, 240, 186, -0.12, 1.4, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -40, -18, 86, 44)
    rect(g, '#2a6ac8', -43, -22, 86, 44)
    poly(g, '#8ad8ff', [-43, 22, -16, -14, 4, 8, 20, -8, 43, 16, 43, 22])
    rect(g, '#c82838', -43, -16, 86, 28)
    caption(g, '1-Й ВЫПУСК', 0, -14, { size: 11, align: 'center', shadow: false })
    caption(g, 'ОНЛАЙН-ИГРА', 0, -1, { size: 10, align: 'center', col: '#ffe840', shadow: false })
    const x = -60 + 120 * ((0.4 * t) % 1)
    Kit.clip(g, -43, -22, 86, 44, () => poly(g, 'rgba(255, 255, 255, 0.6)', [x, -22, x + 6, -22, x - 8, 22, x - 14, 22]))
  })
}

function bedroom(g: Context): void {
  Kit.wash(g, '#262a4c', '#34304e')
  idol(g, 0, 0)
  rect(g, '#080c20', 232, 14, 78, 76)
  for (let i = 0; i < 5; i++) rect(g, '#161c38', 234 + 15 * i, 90 - 24 - 30 * hx(i, 4, 95), 13, 24 + 30 * hx(i, 4, 95))
  for (let i = 0; i < 18; i++) rect(g, '#ffc860', 236 + floor(70 * hx(i, 1, 95)), 44 + floor(42 * hx(i, 2, 95)), 3, 3)
  path(g, '#6a5a70', 4, [232, 14, 310, 14, 310, 90, 232, 90, 232, 12])
  rect(g, '#6a5a70', 269, 14, 4, 76)
  vgrad(g, 200, Kit.LH, [
    [0, '#40364c'],
    [1, '#241e30'],
  ])
  rect(g, '#7a5840', 8, 166, 152, 8)
  for (const x of [14, 146]) rect(g, '#5a3e2c', x, 174, 8, 54)
  rect(g, '#14141c', 58, 92, 88, 60)
  rect(g, '#2a58c8', 62, 96, 80, 50)
  rect(g, '#14141c', 94, 152, 16, 10)
  rect(g, '#14141c', 82, 162, 40, 4)
  rect(g, '#14141c', 14, 143, 46, 23)
  tracksuit(g, 192, 96)
  rect(g, '#5a3e2c', 170, 176, 8, 54)
  rect(g, '#e4e0ec', 174, 196, 146, 12)
  rect(g, '#4a6ab0', 174, 206, 146, 20)
  ell(g, '#ffffff', 306, 190, 18, 9)
}

/** A singer on a poster. */
const idol = Kit.thing((g) => {
  rect(g, '#f8f0f4', 12, 12, 62, 76)
  rect(g, '#f088b8', 15, 15, 56, 70)
  Kit.star5(g, 43, 46, 32, 0, '#ffd0e4')
  ell(g, '#6a48c8', 43, 46, 18, 20)
  for (const side of [-1, 1]) poly(g, '#6a48c8', [43 + 14 * side, 36, 43 + 25 * side, 44, 43 + 20 * side, 78, 43 + 14 * side, 60])
  poly(g, '#ffffff', [30, 85, 36, 64, 50, 64, 56, 85])
  ell(g, '#ffe0cc', 43, 50, 12, 13)
  poly(g, '#6a48c8', [30, 48, 32, 34, 54, 34, 56, 48, 49, 42, 43, 47, 37, 42])
  for (const side of [-1, 1]) ell(g, '#2a2050', 43 + 5 * side, 51, 2, 3)
  path(g, '#d04870', 1.5, [40, 57, 43, 59, 46, 57])
})

/** His jacket of those days, on its stand. */
const tracksuit = Kit.thing((g) => {
  rect(g, '#8a8490', -1.5, -16, 3, 124)
  path(g, '#8a8490', 3, [-16, -4, 0, -12, 16, -4])
  for (const side of [-1, 1]) {
    poly(g, '#1c7a48', [12 * side, -4, 22 * side, 4, 25 * side, 52, 16 * side, 52])
    path(g, '#ffffff', 2.5, [17 * side, 0, 21 * side, 52])
  }
  poly(g, '#28a060', [-15, -6, 15, -6, 16, 58, -16, 58])
  rect(g, '#ffffff', -1, -4, 2, 62)
  rect(g, '#1c7a48', -8, -10, 16, 7)
  rect(g, '#1c7a48', -16, 54, 32, 5)
})

QUOTES.pugrigre = 'Пугригре. Я просто искал пульт. В кармане нашлось пять. Чисто случайно.'
