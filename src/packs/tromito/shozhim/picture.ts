// Shozhim's picture: the bench where she spends her break.
import * as K from '../../../cine/pictures/kit.ts'
import { GOLD, ROSE } from '../scenes/props.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin } = Math

const STONE = '#a8a8b0'
const STONE_SHADE = '#74747e'
const IRON = '#2e3038'

function square(g: K.Context): void {
  K.fade(g, 0, 150, '#5a9ae0', '#c8e0f4')
  rect(g, '#c8bca8', 0, 70, 320, 80)
  K.ledge(g, '#b0a28c', '#f0e8d8', 0, 68, 320, 5)
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 10; i++) {
      const [x, y] = [9 + 32 * i, 81 + 22 * row]
      rect(g, '#9a8c78', x - 1, y - 1, 16, 16)
      rect(g, '#ffe8b0', x, y, 14, 13)
      rect(g, '#c8b48c', x + 6, y, 1, 13)
    }
  }
  K.perspFloor(g, 150, '#9a9aa0', '#8a8a92', '#6a6a74', 0.4)
}

function palm(g: K.Context, x: number): void {
  ell(g, K.black(0.15), x - 14, 172, 24, 4)
  for (let y = 166; y > 76; y -= 6) K.ledge(g, '#8a6a44', '#6a4c30', x - 2 - Number(y > 130), y, 4 + 2 * Number(y > 130), 6)
  for (const [dx, dy] of [
    [-30, 14],
    [-22, -10],
    [2, -20],
    [24, -8],
    [30, 16],
  ]) {
    K.curve(g, '#2a6a3a', 6, [x, 79, x + dx / 2, 69 + Math.min(dy, 0), x + dx, 79 + dy])
    K.curve(g, '#3a8a4a', 4, [x, 78, x + dx / 2, 67 + Math.min(dy, 0), x + 1.1 * dx, 79 + dy])
  }
}

function pedestal(g: K.Context, x: number): void {
  for (const [half, y, h] of [
    [11, 134, 32],
    [16, 164, 8],
    [22, 172, 8],
  ]) {
    K.ledge(g, STONE, '#d8d8de', x - half, y, 2 * half, h)
    rect(g, STONE_SHADE, x - half, y + 1, 3, h - 1)
  }
}

function bench(g: K.Context): void {
  ell(g, K.black(0.2), 158, 217, 74, 5)
  for (const x of [104, 223]) rect(g, IRON, x, 172, 3, 44)
  for (const y of [172, 179, 186]) K.ledge(g, '#9a6a3c', '#c8945a', 100, y, 130, 5)
  K.ledge(g, '#8a5a30', '#c8945a', 100, 196, 130, 6)
}

/** The stone man, who wears what her mother sent. */
function neighbour(g: K.Context): void {
  for (const x of [205, 214]) K.ledge(g, STONE_SHADE, STONE, x, 194, 7, 22)
  poly(g, '#5e5e68', [203, 171, 223, 171, 225, 196, 201, 196])
  poly(g, STONE, [206, 171, 222, 171, 223, 194, 206, 194])
  K.path(g, STONE_SHADE, 2, [221, 174, 221, 187, 212, 191])
  ell(g, STONE_SHADE, 213, 163, 7, 9)
  ell(g, STONE, 214, 163, 6, 8)
  for (const x of [209, 214]) rect(g, '#5e5e68', x, 164, 3, 1)
  K.clipRect(g, 204, 148, 18, 12, () => ell(g, ROSE, 213, 160, 8, 8))
  rect(g, '#ffd0e8', 205, 158, 16, 3)
  disc(g, '#ffd0e8', 213, 151, 2.5)
}

function belongings(g: K.Context): void {
  ell(g, '#5ab85a', 112, 192, 6, 4)
  for (const x of [109, 115]) {
    disc(g, '#5ab85a', x, 188, 2.2)
    rect(g, '#1a2a1a', x - 1, 187, 2, 2)
  }
  line(g, GOLD, 1, 108, 192, 116, 192)
  rect(g, IRON, 188, 186, 7, 10)
  rect(g, '#6ab8ff', 189, 187, 5, 7)
}

K.addScene('shozhim', {
  title: 'Скамейка на площади',
  aura: 'wind',
  frags: [
    ['Кошелёк-лягушка', 'В лягушке лежат деньги на билет домой. Хватает уже второй год.'],
    ['Любимая скамейка', 'Перерыв она проводит на одной и той же скамейке, спиной к фестивалю.'],
    ['Каменный сосед', 'Рядом сидит каменный человек. Он один ни разу не просил его спасти.'],
    ['Пустой постамент', 'Ему она рассказывает, кем станет осенью. Каждый день выходит кто-то новый.'],
    ['Телефон на скамейке', 'Маме она пишет, что раздаёт листовки. Мама отвечает: «Надень шапку».'],
    ['Розовая шапка', 'Мама смотрит все новости. Шапка пришла почтой: розовая, с прорезью под бант.'],
  ],

  paint(g) {
    square(g)
    for (const x of [70, 250]) palm(g, x)
    for (const x of [30, 290]) pedestal(g, x)
    bench(g)
    neighbour(g)
    belongings(g)
  },

  decor(g, t) {
    K.halo(g, 300, 20, 60, '#fff4c8', 0.3 + 0.05 * sin(t))
  },

  life(g, t) {
    K.lighter(g, () => {
      for (let i = 0; i < 10; i++) {
        const risen = (0.3 * t + hx(i, 1, 13)) % 1
        K.chip(g, ROSE, 1 - risen, 150 + 60 * hx(i, 2, 13), 170 - 60 * risen, 2)
      }
    })
  },
})
