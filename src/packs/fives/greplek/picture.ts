// Greplek's eidolon picture: his desk above the city.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fives from '../scenes/kit.ts'

const { rect } = Kit
const { sin } = Math

const BRASS = '#e0b050'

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
}

Kit.addScene('greplek', {
  title: 'Рабочее место Греплек',
  aura: 'fire',
  frags: [
    ['Пол у стола', 'Свинка притащила с помойки сухой фикус. Греплек дал активу неделю.'],
    ['Соседние башни', 'Он обзвонил весь отдел и поставил годовую премию на то, что фикус умрёт.'],
    ['Закат над городом', 'После шести он стал задерживаться. Говорит, что следит за падением.'],
    ['Ящик стола', 'Под дипломом лучшего аналитика здесь спрятана брошюра «Уход за фикусом».'],
    ['Растущий график', 'Этот график клиенты принимают за курс акций. Это число листьев.'],
    ['Синий экран', 'Премию он проигрывает четвёртый год подряд. Недавно купил горшок побольше.'],
  ],
  paint(g) {
    Fives.sunsetTowers(g, 176)
    Kit.plankFloor(g, 176, '#6c3c30', '#301820', '#24121a')
    desk(g)
  },
  decor(g, t) {
    Fives.coinRain(g, t, 8, 0, 320, 5)
  },
  life(g, t, { S }) {
    shadow(g, 120, 208, 32)
    S.foe('dazazar', 120 + 6 * sin(t), 210 - 8 * Math.abs(sin(4 * t)), 44)
  },
})
