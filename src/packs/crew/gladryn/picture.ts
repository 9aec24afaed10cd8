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
    for (let i = 0; i < 26; i++) {
      const [x, h] = [28 + floor(112 * hx(i, 1, 71)), 12 + floor(40 * hx(i, 2, 71))]
      rect(g, '#141228', x, 108 - h, 8, h)
      if (hx(i, 3, 71) > 0.4) rect(g, K.rgba('#ffd890', 0.7), x + 2, 112 - h, 2, 1)
    }
  })
  disc(g, '#f4f0ff', 118, 36, 9)
  disc(g, '#2a1a4a', 122, 33, 8)
  for (const y of [16, 108]) rect(g, '#3a2e44', 22, y, 124, 3)
  rect(g, '#3a2e44', 82, 18, 2, 90)
}

function clock(g: K.Context): void {
  disc(g, INK, 220, 40, 17)
  disc(g, '#f2eee6', 220, 40, 14)
  for (let hour = 0; hour < 12; hour++) K.chip(g, INK, 1, 220 + 11 * sin((hour * PI) / 6), 40 - 11 * cos((hour * PI) / 6))
}

function polearm(g: K.Context): void {
  K.turned(g, 286, 150, -0.12, () => {
    rect(g, '#2a2a34', -1, -136, 3, 140)
    poly(g, '#d8dce8', [-2, -136, 4, -136, 1, -164])
    rect(g, SCREEN, -2, -96, 5, 4)
  })
}

function desk(g: K.Context): void {
  for (const x of [48, 246]) rect(g, '#2a1e1a', x, 140, 6, 60)
  rect(g, '#3a2a24', 40, 132, 220, 8)
  rect(g, '#5a4234', 40, 132, 220, 2)
  for (const [i, sheets] of [6, 8, 10].entries()) {
    for (let j = 0; j < sheets; j++) rect(g, j % 2 ? '#e8e4dc' : PAPER, 58 + 30 * i, 128 - 2 * j, 22, 2)
  }
  rect(g, '#2a2a30', 150, 98, 46, 34)
  rect(g, '#1a3a4a', 154, 102, 38, 24)
  rect(g, METAL, 166, 132, 14, 2)
  for (let j = 0; j < 4; j++) K.chip(g, SCREEN, 0.7, 158, 106 + 5 * j, 10 + floor(22 * hx(j, 4, 71)), 1)
  rect(g, METAL, 212, 104, 2, 28)
  poly(g, '#4a4a58', [204, 104, 222, 104, 218, 96, 208, 96])
  K.halo(g, 213, 112, 30, LAMPLIGHT, 0.4)
  ell(g, '#e8e0d8', 232, 130, 12, 3)
  for (const [x, y] of [
    [226, 126],
    [234, 125],
    [238, 128],
  ]) {
    ell(g, '#c88a5a', x, y, 4, 3)
    ell(g, '#e0a878', x - 1, y - 1, 2, 1.4)
  }
  rect(g, '#f4f0ea', 118, 124, 8, 8)
  rect(g, '#c8bca8', 118, 124, 8, 2)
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
    cityWindow(g)
    clock(g)
    polearm(g)
    K.fade(g, 150, 240, '#2a2030', '#14101a')
    desk(g)
    ell(g, '#18121e', 150, 214, 120, 8)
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
