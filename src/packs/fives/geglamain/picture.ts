// Geglamain's eidolon picture: the river that nobody keeps safe for skating.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { ell, halo, loop, path, poly, rect, rgba } = Kit
const { sin } = Math

const BARK = '#4c4c74'
const RED = '#d84858'

function river(g: Kit.Context): void {
  Fives.snowfield(g, 150)
  poly(g, '#5888c0', [150, 150, 186, 150, 250, 180, 320, 200, 320, 240, 96, 240, 84, 170])
  poly(g, rgba('#e8f4ff', 0.3), [176, 152, 186, 152, 290, 240, 226, 240])
  for (const x of [232, 264]) loop(g, '#e8f4ff', 1, x, x === 232 ? 212 : 215, 16, 6, x === 232 ? 0.15 : -0.1)
  ell(g, '#d8ecff', 110, 168, 15, 5.5)
  ell(g, '#1c386c', 110, 168, 12, 4)
  Fives.iceBloom(g, 108, 168, 5, 0.8)
  for (const [x, y] of [
    [8, 186],
    [44, 196],
    [20, 226],
    [74, 232],
    [276, 176],
    [312, 184],
  ]) {
    ell(g, '#8ca8d4', x + 2, y + 2, 26, 7)
    ell(g, '#dce8f8', x, y, 24, 7)
  }
}

function tree(g: Kit.Context): void {
  poly(g, BARK, [22, 186, 30, 110, 24, 40, 10, 0, 26, 0, 40, 44, 44, 110, 46, 186])
  for (const [width, ...bough] of [
    [5, 36, 52, 84, 30, 140, 31, 196, 24],
    [3, 40, 112, 74, 92, 120, 91],
    [2, 84, 30, 104, 8],
    [2, 30, 90, 0, 66],
  ]) {
    path(g, BARK, width, bough)
    path(
      g,
      '#dce8f8',
      1,
      bough.map((v, i) => (i % 2 ? v - width / 2 : v)),
    )
  }
  for (const [i, length] of [12, 22, 15, 26, 10].entries())
    poly(g, '#c8ecff', [132 + 5 * i, 33, 136 + 5 * i, 33, 134 + 5 * i, 33 + length])
}

function leftBehind(g: Kit.Context): void {
  rect(g, RED, 111, 92, 1, 7)
  ell(g, RED, 112, 109, 5, 7)
  ell(g, RED, 106, 108, 2, 4, 0.6)
  rect(g, '#fff4f0', 107, 99, 10, 4)

  rect(g, BARK, 176, 27, 1, 12)
  halo(g, 176, 47, 20, '#ffb050', 0.6)
  rect(g, BARK, 170, 39, 13, 16)
  rect(g, '#ffd888', 172, 42, 9, 11)

  rect(g, BARK, 207, 92, 2, 86)
  poly(g, RED, [209, 94, 223, 101, 209, 108])
  for (const x of [197, 210]) {
    path(g, '#f0e0c8', 1, [208, 148, x + 3, 158])
    poly(g, '#70402c', [x, 157, x + 6, 157, x + 6, 164, x + 11, 166, x + 11, 169, x, 169])
    path(g, '#ffffff', 1.4, [x - 1, 171, x + 11, 171, x + 13, 169])
  }
}

Kit.addScene('geglamain', {
  title: 'Луна над застывшей рекой',
  aura: 'ice',
  frags: [
    ['Полынья', 'На этой реке была полынья. Никто не приходит затягивать её каждую ночь.'],
    ['Варежка', 'Никто не находил у края детскую варежку и не нырял за её хозяйкой.'],
    ['Сосульки', 'Девочка не запомнила холодных рук. И не рассказала о них всей школе.'],
    ['Фонарь на ветке', 'Дети не оставляют на берегу фонарь, чтобы никому было не так темно.'],
    ['Вешка', 'Лёд здесь сам собой ровный, будто срезан мечом. Вешки тоже выросли сами.'],
    ['Коньки', 'Кто-то оставил коньки её размера. Та кривая восьмёрка на льду — не её.'],
  ],
  paint(g) {
    Fives.winterSky(g, 0)
    Fives.bigMoon(g, 230, 70, 50)
    river(g)
    tree(g)
    leftBehind(g)
    Fives.stuckSword(g, 70, 206, -0.12)
  },
  decor(g, t) {
    halo(g, 230, 70, 84, '#a8c8ff', 0.1 + 0.07 * sin(1.2 * t))
  },
  life(g, t) {
    Fives.snow(g, t, 22)
    for (const [i, x] of [100, 214, 284].entries()) Fives.iceBloom(g, x, 196, 7 + 2 * sin(2 * t + 2 * i), 0.9)
  },
})
