// Pugrigre's picture: the hall of the adventurers' guild.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, PI } = Math

const OAK = '#5a3a20'
const DARK_OAK = '#3a2414'
const SEAM = '#24160c'
const BEAM = '#1c1008'
const LAMPLIGHT = '#ffb040'
const BUBBLE = '#fff8c0'
const INK = K.rgba('#5a4028', 0.6)
const LAMPS = [40, 280]

function hall(g: K.Context): void {
  K.wash(g, '#2a1a10', '#3a2416', 0.55, '#1a100a')
  for (let x = 0; x < 320; x += 22) {
    rect(g, SEAM, x, 0, 2, 150)
    K.chip(g, '#ffd8a0', 0.05, x + 2, 0, 1, 150)
  }
  rect(g, BEAM, 0, 18, 320, 6)
  rect(g, BEAM, 0, 146, 320, 4)
  rect(g, DARK_OAK, 0, 150, 320, 90)
  for (let j = 0; j < 9; j++) rect(g, '#2e1c10', 0, 158 + 10 * j, 320, 1)
  for (const x of LAMPS) {
    line(g, '#1a1008', 1, x, 24, x, 40)
    ell(g, '#e8b040', x, 46, 6, 7)
  }
}

function tables(g: K.Context): void {
  for (const [x, y] of [
    [52, 190],
    [272, 196],
  ]) {
    rect(g, DARK_OAK, x - 4, y, 8, 26)
    ell(g, OAK, x, y, 30, 8)
  }
  for (const [x, w, legs] of [
    [98, 30, [102, 120]],
    [194, 32, [198, 218]],
  ] as const) {
    for (const leg of legs) rect(g, DARK_OAK, leg, 180, 4, 30)
    rect(g, OAK, x, 176, w, 4)
  }
}

function tankard(g: K.Context): void {
  rect(g, '#c8ccd8', 106, 158, 12, 18)
  rect(g, '#eef0f6', 108, 160, 8, 14)
  rect(g, '#f4c040', 108, 165, 8, 9)
  ell(g, '#fff6e0', 112, 160, 5, 2)
  rect(g, '#c8ccd8', 118, 162, 3, 8)
  for (let j = 0; j < 4; j++) rect(g, BUBBLE, 109 + 2 * j, 166 + 3 * (j % 2), 1, 1)
}

function weapons(g: K.Context): void {
  K.turned(g, 112, 104, -0.5, () => {
    K.loop(g, '#6a4424', 2, 0, 0, 13, 13, 0, -1.2, 1.2)
    line(g, '#e8e0d0', 1, 13 * cos(1.2), -13 * sin(1.2), 13 * cos(1.2), 13 * sin(1.2))
    for (const x of [-4, -1, 2]) {
      line(g, '#d8dce8', 1, x, -12, x, 12)
      poly(g, '#e8ecf4', [x - 1, -14, x + 1, -14, x, -17])
    }
  })
  rect(g, DARK_OAK, 196, 112, 26, 3)
  K.turned(g, 208, 104, -0.15, () => {
    K.ledge(g, '#d8dce4', '#ffffff', -14, -2, 24, 3)
    rect(g, '#c8a040', 10, -4, 2, 7)
    rect(g, '#2a2022', 12, -2, 10, 3)
    for (const x of [13, 16]) rect(g, '#6a2a24', x, -2, 1, 3)
  })
}

function boardAndPennant(g: K.Context): void {
  rect(g, OAK, 128, 28, 34, 30)
  rect(g, '#b48a5a', 130, 30, 30, 26)
  for (const [x, y, paper] of [
    [132, 32, '#e8dcc0'],
    [146, 33, '#d8ccaa'],
    [134, 44, '#e2d6b6'],
    [148, 45, '#ead8b0'],
  ] as const) {
    rect(g, paper, x, y, 10, 9)
    rect(g, '#b83030', x + 4, y, 2, 2)
    rect(g, INK, x + 2, y + 4, 6, 1)
  }
  poly(g, '#7a2a24', [166, 26, 188, 26, 188, 56, 177, 50, 166, 56])
  poly(g, '#a83a2e', [168, 28, 186, 28, 186, 52, 177, 47, 168, 52])
  disc(g, '#d8b050', 177, 38, 6)
  K.lozenge(g, '#7a2a24', 177, 38, 3, 5)
}

function card(g: K.Context): void {
  K.turned(g, 208, 168, -0.08, () => {
    rect(g, '#e8dcc0', -10, -7, 20, 14)
    rect(g, '#2f7438', -10, -7, 20, 3)
    for (let j = 0; j < 4; j++) {
      const luck = j === 3
      rect(g, INK, -8, -2 + 2.4 * j, 8, 1)
      rect(g, luck ? '#d8b040' : '#6a8aa0', 1, -2 + 2.4 * j, luck ? 8 : 4, 1)
    }
  })
}

K.addScene('pugrigre', {
  title: 'Гильдия приключенцев',
  aura: 'coins',
  frags: [
    ['Кружка шипучки', 'Он весь день дремлет в гильдии над одной кружкой. Лицом к доске заказов.'],
    ['Ничейный лук', 'Лук остался от новичка, который взял заказ с пометкой «лёгкий».'],
    ['Пропавшие листки', 'С тех пор такие листки к вечеру пропадают с доски. Чисто случайно.'],
    ['Герб гильдии', 'Гильдия гордится: два года без потерь. Места, говорят, у нас тихие.'],
    ['Сточенный меч', 'Меч, которым он «сроду не махал», сточен уже на два пальца.'],
    ['Карточка новичка', 'В карточке всё тот же низший ранг. А вы думали, почему он не высыпается?'],
  ],

  paint(g, _X, live) {
    hall(g)
    tables(g)
    tankard(g)
    weapons(g)
    boardAndPennant(g)
    card(g)
    if (!live) for (const x of LAMPS) K.halo(g, x, 46, 26, LAMPLIGHT, 0.45)
  },

  decor(g, t) {
    for (const x of LAMPS) K.halo(g, x, 46, 24 + 3 * sin(7 * t + x), LAMPLIGHT, 0.4)
    K.procession(t, 6, 0.6, (p, j) => K.chip(g, BUBBLE, 1 - p, 109 + 2 * (j % 4), 172 - 14 * p))
    for (let j = 0; j < 10; j++) {
      const sunk = (0.08 * t + hx(j, 3, 91)) % 1
      K.chip(g, '#ffe8b0', 0.4 * sin(PI * sunk), 320 * hx(j, 4, 91), 30 + 110 * sunk)
    }
  },

  life(g, t) {
    K.procession(t, 7, 0.5, (p, j) => {
      const hop = sin(PI * p)
      disc(g, K.rgba('#f2c040', 0.9 * hop), 30 + 40 * j, 150 - 30 * hop, 2)
      rect(g, K.rgba('#fff4b0', hop), 29.5 + 40 * j, 149.5 - 30 * hop, 1, 1)
    })
  },
})
