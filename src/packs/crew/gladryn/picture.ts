// Gladryn's picture: her office at night.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos, floor, PI } = Math

const INK = '#2a2234'
const PAPER = '#f4f2ec'
const SCREEN = '#60e0ff'
const LAMPLIGHT = '#ffe0a0'
const METAL = '#3a3a44'

function cityWindow(g: K.Context): void {
  rect(g, '#0a0812', 24, 18, 120, 92)
  K.fade(g, 20, 108, '#0c1030', '#2a1a4a', 26, 116)
  K.clipRect(g, 26, 20, 116, 88, () => {
    K.halo(g, 84, 112, 70, '#a04a9a', 0.35)
    for (let i = 0; i < 26; i++) {
      const [x, h] = [28 + floor(112 * hx(i, 1, 71)), 12 + floor(40 * hx(i, 2, 71))]
      rect(g, '#141228', x, 108 - h, 8, h)
      if (hx(i, 3, 71) <= 0.4) continue
      for (let y = 4; y < h; y += 9) K.chip(g, '#ffd890', y > 4 ? 0.35 : 0.7, x + 2 + ((y - 4) % 2) * 2, 108 - h + y, 2, 1)
    }
  })
  K.crescent(g, '#f4f0ff', 118, 36, 9, 4, -3)
  for (const y of [16, 108]) rect(g, '#3a2e44', 22, y, 124, 3)
  rect(g, '#3a2e44', 82, 18, 2, 90)
  for (const [x, y] of [
    [34, 88],
    [40, 84],
    [46, 89],
  ]) {
    line(g, '#3a6a4a', 1, 40, 101, x, y)
    disc(g, '#d84a6a', x, y, 3)
    rect(g, '#ff9ab0', x - 1, y - 2, 2, 1)
  }
  poly(g, '#8a5a44', [34, 100, 46, 100, 44, 108, 36, 108])
}

/** A child's drawing of two people, one of them with horns, and the school's complaints. */
function keepsakes(g: K.Context): void {
  rect(g, '#d8d0c4', 163, 32, 26, 24)
  rect(g, '#c83040', 175, 31, 2, 2)
  for (const [x, y, dress] of [
    [171, 40, '#4a6ac8'],
    [182, 45, '#e8608a'],
  ] as const) {
    poly(g, dress, [x, y, x + 4, 53, x - 4, 53])
    disc(g, '#e0a878', x, y, 2.6)
  }
  rect(g, INK, 168, 39, 6, 1)
  for (const x of [179, 183]) rect(g, '#c83040', x, 41, 1, 2)
  line(g, INK, 1, 173, 46, 180, 49)
  for (const [x, y] of [
    [198, 68],
    [218, 66],
    [238, 70],
  ]) {
    K.frameBox(g, x, y, 14, 17, '#6a5238', '#b8b0a8')
    for (let row = 0; row < 3; row++) rect(g, '#a83040', x + 4, y + 5 + 3 * row, 6 - row, 1)
  }
}

function cabinet(g: K.Context): void {
  K.ledge(g, '#241e34', '#40365a', 282, 70, 38, 84)
  for (let y = 74; y < 150; y += 20) {
    K.ledge(g, '#302844', '#40365a', 285, y, 33, 17)
    rect(g, '#8a8298', 297, y + 5, 9, 3)
  }
}

function clock(g: K.Context): void {
  disc(g, INK, 220, 40, 17)
  disc(g, '#f2eee6', 220, 40, 14)
  for (let hour = 0; hour < 12; hour++) K.chip(g, INK, 1, 219.5 + 11 * sin((hour * PI) / 6), 39.5 - 11 * cos((hour * PI) / 6))
}

function polearm(g: K.Context): void {
  K.turned(g, 286, 150, -0.12, () => {
    rect(g, '#2a2a34', -1, -136, 3, 140)
    rect(g, '#5a5a6c', -1, -136, 1, 140)
    poly(g, '#d8dce8', [-2, -136, 4, -136, 1, -164])
    rect(g, SCREEN, -2, -96, 5, 4)
  })
}

function desk(g: K.Context): void {
  for (const x of [48, 246]) rect(g, '#2a1e1a', x, 140, 6, 60)
  rect(g, '#3a2a24', 40, 132, 220, 8)
  rect(g, '#5a4234', 40, 132, 220, 2)
  for (const [i, sheets] of [6, 8, 10].entries()) {
    rect(g, '#4a5a8a', 57 + 30 * i, 130, 24, 2)
    for (let j = 0; j < sheets; j++)
      rect(g, j % 2 ? '#d8d4cc' : PAPER, 58 + 30 * i + (hx(i, j, 71) > 0.7 ? 1 : 0), 128 - 2 * j, 22, 2)
  }
  rect(g, '#2a2a30', 150, 98, 46, 34)
  rect(g, '#1a3a4a', 154, 102, 38, 24)
  rect(g, METAL, 166, 132, 14, 2)
  for (let j = 0; j < 4; j++) K.chip(g, SCREEN, 0.7, 158, 106 + 5 * j, 10 + floor(22 * hx(j, 4, 71)), 1)
  rect(g, METAL, 212, 104, 2, 28)
  poly(g, '#4a4a58', [204, 104, 222, 104, 218, 96, 208, 96])
  K.halo(g, 213, 112, 30, LAMPLIGHT, 0.4)
  rect(g, LAMPLIGHT, 207, 104, 12, 1)
  ell(g, '#e8e0d8', 232, 130, 12, 3)
  for (const [x, y] of [
    [226, 126],
    [234, 125],
    [238, 128],
  ]) {
    ell(g, '#c88a5a', x, y, 4, 3)
    ell(g, '#e0a878', x - 1, y - 1, 2, 1.4)
  }
  rect(g, '#8a7a70', 117, 123, 10, 9)
  rect(g, '#f4f0ea', 118, 124, 8, 8)
  rect(g, '#c8bca8', 118, 124, 8, 2)
}

/** Files on one side, and a pair of small boots on the other. */
function underTheDesk(g: K.Context): void {
  K.crate(g, 98, 166, 26, 16, '#5a4638', '#6a5644')
  for (const [i, spine] of ['#4a5a8a', '#5a4a7a', '#4a5a8a'].entries()) K.ledge(g, spine, PAPER, 100 + 4 * i, 157, 3, 9)
  K.ledge(g, '#d8608a', PAPER, 112, 154, 10, 12)
  for (const x of [201, 211]) {
    K.ledge(g, '#c83848', '#f08a98', x, 166, 5, 10)
    rect(g, '#c83848', x, 173, 8, 3)
  }
}

K.addScene('gladryn', {
  title: 'Ночной кабинет Майскайзо',
  aura: 'elec',
  frags: [
    ['Знай противника', 'На каждую каверну у неё папка. Самая толстая подписана: «Дочь, 7 лет».'],
    ['Гибкий подход', 'Девочку вынесли из каверны, с рожками. В пустую графу она вписала себя.'],
    ['Семейная школа', 'В её роду учат древку и молчанию. Второе она решила не передавать.'],
    ['Гроссмейстер бюро', 'Она обыграла в шашки всё бюро. Дома проигрывает: это считать труднее.'],
    ['Мама чертёнка', 'В школу её вызывают по средам. Замечания она вешает в рамках.'],
    ['Кровь взаймы', 'Врач спросил, есть ли кровная родня. Она закатала рукав: «Сейчас будет».'],
  ],

  paint(g, _X, live) {
    K.wash(g, '#120c1e', '#1e1630', 0.6, '#0e0a16')
    K.panelWall(g, 0, 118, 320, 32, '#241a38', 20)
    cityWindow(g)
    keepsakes(g)
    clock(g)
    K.perspFloor(g, 150, '#2a2030', '#14101a', '#5a4a6a', 0.18)
    for (const x of [0, 56]) poly(g, K.rgba('#a89aff', 0.07), [30 + x, 170, 80 + x, 170, 60 + 1.4 * x, 228, -10 + 1.4 * x, 228])
    K.halo(g, 160, 150, 90, '#7a5ab8', 0.22)
    cabinet(g)
    polearm(g)
    ell(g, '#18121e', 150, 214, 120, 8)
    underTheDesk(g)
    desk(g)
    if (live) return
    line(g, INK, 1.5, 220, 40, 220, 31)
    line(g, INK, 1, 220, 40, 227, 44)
  },

  decor(g, t) {
    K.halo(g, 213, 112, 24 + 2 * sin(9 * t) * (sin(2.3 * t) > 0.9 ? 3 : 0.3), LAMPLIGHT, 0.25)
    K.halo(g, 173, 114, 20, SCREEN, 0.2 + 0.1 * sin(3 * t))
    for (let j = 0; j < 4; j++) K.chip(g, '#9af0ff', 0.4 + 0.4 * sin(5 * t + j), 158, 106 + 5 * j, 4, 1)
  },

  life(g, t) {
    line(g, INK, 1.5, 220, 40, 220 + 9 * sin(0.1 * t), 40 - 9 * cos(0.1 * t))
    line(g, '#c83040', 1, 220, 40, 220 + 12 * sin(2 * t), 40 - 12 * cos(2 * t))
    K.procession(t, 4, 0.4, (p, j) => K.chip(g, '#ffffff', 0.5 * (1 - p), 121 + 2 * sin(2 * t + j), 122 - 16 * p))
    const flown = (0.3 * t) % 1
    K.turned(g, 76 + 40 * flown, 122 - 30 * sin(PI * flown), 3 * flown, () => rect(g, K.rgba(PAPER, 1 - flown), -5, -1, 10, 2))
  },
})
