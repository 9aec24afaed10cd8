// Blipefor's picture: a roof above the convention, and things that nobody came for.
import * as K from '../../../cine/pictures/kit.ts'
import { device, GOLD, RED } from '../scenes/props.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin } = Math

const NEON = '#fb2894'
const CITY = '#0e0c1c'
const WINDOW = '#ffb040'
const CONCRETE = '#3a3450'
const EDGE = '#5a5470'

function city(g: K.Context): void {
  rect(g, CITY, 0, 150, 320, 90)
  for (let row = 0; row < 4; row++) {
    for (let i = 0; i < 26; i++) K.chip(g, WINDOW, 0.5 + 0.4 * hx(i, row, 9), 4 + 12 * i + 6 * (row % 2), 156 + 9 * row, 2)
  }
  rect(g, CONCRETE, 0, 140, 320, 10)
  rect(g, EDGE, 0, 140, 320, 2)
}

function sign(g: K.Context): void {
  rect(g, '#2a1a3a', 40, 112, 120, 28)
  rect(g, NEON, 40, 112, 120, 2)
  rect(g, '#5ae8f8', 40, 138, 120, 2)
  K.lettering(g, 'ТРОМИТО', 100, 132, 'bold 14px serif', NEON)
  K.ledge(g, '#6a4a5a', '#a87a8a', 100, 102, 22, 10)
  rect(g, '#6a4a5a', 107, 99, 8, 1)
  for (const x of [104, 116]) rect(g, GOLD, x, 103, 2, 9)
}

function ownRoof(g: K.Context): void {
  K.perspFloor(g, 196, '#2c2644', '#161226', EDGE, 0.3)
  K.ledge(g, CONCRETE, EDGE, 0, 192, 320, 5)
  for (const x of [100, 197]) {
    rect(g, '#2c2644', x + 2, 174, 20, 28)
    K.ledge(g, CONCRETE, EDGE, x, 172, 24, 4)
  }
  // The hat, less two ears
  ell(g, RED, 112, 170, 11, 2.5)
  poly(g, RED, [106, 170, 106, 159, 109, 164, 112, 159, 115, 164, 118, 159, 118, 170])
  rect(g, CITY, 106, 166, 12, 2)
  poly(g, GOLD, [202, 154, 216, 154, 213, 163, 210, 165, 210, 169, 214, 172, 204, 172, 208, 169, 208, 165, 205, 163])
  for (const x of [202, 216]) K.ring(g, GOLD, 1, x, 158, 2.5)
}

function washingLine(g: K.Context): void {
  K.curve(g, EDGE, 1, [0, 6, 160, 62, 320, 6])
  for (const [x, y] of [
    [136, 42],
    [144, 47],
    [152, 43],
  ]) {
    line(g, EDGE, 1, x, 34, x, y)
    disc(g, '#d8b050', x, y + 2, 3.5)
    rect(g, '#5a3a20', x - 0.5, y, 1, 4)
  }
  rect(g, '#f4ecd8', 169, 35, 15, 19)
  for (const y of [39, 42]) rect(g, '#8a8098', 171, y, 11, 1)
  disc(g, RED, 179, 50, 2)
  for (const dx of [-3, 0, 3]) rect(g, RED, 178.5 + dx, 46, 1, 1)
  K.turned(g, 208, 104, 0.2, () => {
    line(g, '#a89ab8', 1, 0, -10, 0, 36)
    K.clipRect(g, -16, -10, 32, 12, () => ell(g, '#3a8a9a', 0, 2, 15, 10))
    rect(g, GOLD, 3, -4, 4, 4)
  })
}

K.addScene('blipefor', {
  title: 'Крыша над Тромито',
  aura: 'imag',
  frags: [
    ['Ничья шляпа', 'Уши ей сшила бабушка, гардеробщица. Из шляпы, за которой никто не пришёл.'],
    ['Бюро находок', 'Она росла среди забытого и знает: вещи не теряются, их перестают искать.'],
    ['Связка номерков', 'Ночами она разносила находки по домам. Было заперто, пришлось учиться.'],
    ['Первая расписка', 'Возвращённому никто не радовался. Тогда она попробовала сначала украсть.'],
    ['Дырявый зонт', 'За краденым зонтом хозяин бежал три квартала. Теперь сушит его в спальне.'],
    ['Четыре лампочки', 'Прибор мигал возле всего, что не ищут, и возле неё. Потом явилась рейнджер.'],
  ],

  paint(g, _X, live) {
    K.wash(g, '#04041a', '#14103a', 0.55, '#2a1a3a')
    if (!live) K.starDust(g, { n: 40, col: '#ffffff', h: 110, light: [0.4, 1], keys: [1, 2, 3, 7] })
    city(g)
    sign(g)
    ownRoof(g)
    washingLine(g)
    device(g, 272, 134, 1.4, 0)
  },

  decor(g, t) {
    const pulse = 0.5 + 0.5 * sin(3 * t)
    K.lighter(g, () => K.chip(g, NEON, pulse, 40, 112, 120, 2))
    K.halo(g, 100, 126, 50, NEON, 0.3 * pulse)
  },

  life(g, t) {
    K.halo(g, 250, 132, 8 + 2 * sin(4 * t), '#ff2a3a', 0.8)
    device(g, 272, 134, 1.4, t)
  },
})
