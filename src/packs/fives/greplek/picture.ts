// Greplek's eidolon picture: his office, and the one forecast that he keeps spoiling.
import { dethain, shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { curve, disc, ell, fade, path, poly, rect, rgba, turned } = Kit
const { sin } = Math

const WALL = '#4c2c34'
const BRASS = '#e0b050'

function office(g: Kit.Context): void {
  fade(g, 0, 176, '#301c28', WALL, 98, 96)
  for (const x of [0, 47, 96, 192, 254, 317]) rect(g, '#20141c', x, 0, 3, 176)
  rect(g, '#20141c', 0, 0, 320, 10)
  rect(g, WALL, 0, 160, 320, 18)
  rect(g, BRASS, 0, 160, 320, 1)
  Kit.plankFloor(g, 178, '#6c3c30', '#301820', '#24121a')
  for (const light of [
    [4, 180, 94, 180, 60, 240, 0, 240],
    [198, 180, 316, 180, 320, 240, 230, 240],
  ])
    poly(g, rgba('#ffb060', 0.14), light)
}

function onTheWall(g: Kit.Context): void {
  rect(g, '#c84830', 106, 95, 14, 20)
  disc(g, '#f8e8d0', 114, 106, 4)
  disc(g, '#c84830', 114, 106, 1.5)
  path(g, '#181018', 3, [105, 96, 102, 98, 102, 110, 105, 112])
  curve(g, '#181018', 1, [104, 112, 104, 130, 114, 126, 113, 115])
  Fives.clock(g, 144, 45, BRASS)
  turned(g, 183, 55, 0.3, () => rect(g, '#68c068', -4, -5, 8, 10))
  Kit.frameBox(g, 164, 35, 24, 20, BRASS)
  for (const y of [41, 44]) rect(g, '#5c5468', 169, y, 14, 1)
  disc(g, '#d03838', 181, 49, 2)
}

function desk(g: Kit.Context): void {
  shadow(g, 256, 196, 104)
  rect(g, '#582c20', 250, 140, 50, 56)
  rect(g, '#582c20', 222, 140, 4, 56)
  for (const y of [145, 162, 179]) {
    rect(g, '#70402c', 254, y, 42, 13)
    rect(g, BRASS, 271, y + 5, 8, 2)
  }
  rect(g, '#a06838', 196, 135, 110, 5)
  rect(g, '#282838', 217, 122, 6, 13)
  Kit.monitor(g, 196, 90, 48, 34, '#183878')
  Fives.chart(g, 202, 97, 34, 22, 1)
  for (let i = 0; i < 9; i++) ell(g, i % 2 ? '#c88c28' : '#ffd060', i < 6 ? 270 : 282, 134 - 2 * (i % 6), 5, 1.6)
}

function figTree(g: Kit.Context): void {
  shadow(g, 208, 190, 26)
  path(g, '#7c5830', 2, [208, 178, 207, 150])
  for (let i = 0; i < 9; i++) {
    const side = i % 2 ? 1 : -1
    ell(g, i % 3 ? '#48a858' : '#80d070', 207 + 6 * side, 171 - 3 * i, 6.5, 3, -0.5 * side)
  }
  poly(g, '#d87040', [198, 176, 218, 176, 215, 190, 201, 190])
  rect(g, '#f09860', 197, 175, 22, 3)
}

function basket(g: Kit.Context): void {
  shadow(g, 108, 183, 34)
  ell(g, '#a87840', 108, 175, 16, 9)
  ell(g, '#e87838', 108, 171, 13, 4.5)
  dethain(g, 106, 165, 1.1)
}

Kit.addScene('greplek', {
  title: 'Рабочее место Греплек',
  aura: 'fire',
  frags: [
    ['Лежанка Детайн', 'Свинка притащила с помойки сухой фикус. Греплек дал активу неделю.'],
    ['Телефон на стене', 'Он обзвонил весь отдел и поставил годовую премию на то, что фикус умрёт.'],
    ['Конторские часы', 'После шести он стал задерживаться. Говорит, что следит за падением.'],
    ['Диплом аналитика', 'За дипломом лучшего аналитика спрятана брошюра «Уход за фикусом».'],
    ['Растущий график', 'Этот график клиенты принимают за курс акций. Это число листьев.'],
    ['Фикус', 'Премию он проигрывает четвёртый год подряд. Недавно купил горшок побольше.'],
  ],
  paint(g) {
    Fives.sunsetTowers(g, 176)
    office(g)
    onTheWall(g)
    desk(g)
    figTree(g)
    basket(g)
  },
  decor(g, t) {
    Fives.coinRain(g, t, 8, 0, 320, 5)
  },
  life(g, t, { S }) {
    shadow(g, 66, 212, 32)
    S.foe('dazazar', 66 + 6 * sin(t), 214 - 8 * Math.abs(sin(4 * t)), 44)
  },
})
