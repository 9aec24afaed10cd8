// Bredipal's eidolon picture: the tailor's shop, and the customers who never flinch.
import * as Kit from '../../../cine/pictures/kit.ts'
import { bell } from '../../keepsakes.ts'
import * as Saihy from '../scenes/kit.ts'

const { curve, disc, ell, path, poly, rect, turned } = Kit

const WOOL = '#f4f0ec'
const PINK = '#ffb0c0'

function wall(g: Kit.Context): void {
  for (let x = 100; x < 224; x += 10) rect(g, Kit.rgba('#c89060', 0.1), x, 0, 4, 200)
  curve(g, '#c8a878', 1, [96, 10, 160, 34, 226, 10])
  for (let i = 1; i < 10; i++) {
    const [x, y] = [96 + 13 * i, 10 + 0.48 * i * (10 - i)]
    poly(g, ['#c8243a', '#3a6ac8', '#e8d070'][i % 3], [x - 4, y, x + 4, y, x, y + 9])
  }
  path(g, '#f0d040', 3, [106, 124, 107, 96, 112, 90, 117, 96, 119, 116])
  for (let y = 98; y < 124; y += 4) rect(g, '#40280c', 105, y, 2, 1)
  bell(g, 144, 54, 21)
  Kit.ledge(g, '#5c3820', '#a87850', 162, 57, 32, 3)
  rect(g, '#3a8a68', 168, 35, 18, 22)
  rect(g, '#f0d890', 168, 35, 2, 22)
  Saihy.bunny(g, 178, 48, 0.7)
}

function drawing(g: Kit.Context): void {
  turned(g, 208, 104, 0.1, () => {
    rect(g, '#fff8e8', -12, -14, 24, 28)
    for (const x of [-3, 3]) ell(g, PINK, x, -8, 1.4, 4)
    rect(g, '#383040', -5, 2, 10, 10)
    disc(g, '#f0b888', 0, -1, 4)
    disc(g, '#c8243a', 0, 0.6, 1.6)
    disc(g, '#f0c020', -8, -10, 2.4)
  })
}

function costume(g: Kit.Context): void {
  path(g, '#a87850', 2, [198, 208, 208, 200, 218, 208])
  rect(g, '#a87850', 207, 184, 2, 18)
  ell(g, WOOL, 208, 172, 14, 16)
  ell(g, PINK, 208, 175, 7, 10)
  for (const side of [-1, 1]) {
    ell(g, WOOL, 208 + 6 * side, 138, 3, 10, 0.3 * side)
    ell(g, PINK, 208 + 6 * side, 138, 1.2, 7, 0.3 * side)
  }
  disc(g, WOOL, 208, 152, 8.4)
  disc(g, '#4c3020', 208, 153, 5)
}

Kit.addScene('bredipal', {
  title: 'Ателье на тихой улице',
  aura: 'phys',
  frags: [
    ['Стул с оборкой', 'По средам он запирает ателье и уходит со стулом. Все думают: драться.'],
    ['Мерная лента', 'Он ходит в школу для глухих детей. Снимает мерки к утреннику.'],
    ['Ненужный звонок', 'Там никто не вздрагивает. Дети кладут ладони ему на грудь и просят ещё.'],
    ['Книга сказок', 'Его голос они слышат руками. Поэтому он читает им сказки. ВСЛУХ.'],
    ['Портрет с ушами', 'На рисунке он с заячьими ушами. Подписано: «Дядя, который мурлычет».'],
    ['Лишний костюм', 'Заказали двадцать заячьих костюмов. И ещё один, очень большого размера.'],
  ],
  paint(g, _X, live) {
    Saihy.atelier(g)
    if (!live) Saihy.rageflethBack(g, 'baibli', 92, 0.55)
    wall(g)
    drawing(g)
    costume(g)
    Saihy.foldingChair(g, 114, 206, 0, 1.2)
    Saihy.bunny(g, 44, 210, 1.6)
  },
  decor(g, t) {
    Kit.lampGlow(g, t, 160, 70, 60, '#ffb060', 9)
    Kit.twinkle(g, t, 100, 60, 120, 120, 97, 8)
  },
  life(g, t) {
    for (const [i, x] of [72, 94, 232, 256, 280].entries())
      Saihy.bunny(g, x, 216 + 4 * (i % 2) - 7 * Math.max(0, Math.sin(4 * t - i)), 1.1)
  },
})
