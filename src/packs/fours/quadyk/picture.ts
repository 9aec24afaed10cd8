// Quadyk's eidolon picture: the tea house that she saved from a kettle, and the receipt that she has never seen.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { lampGlow, rect } = Kit
const { sin } = Math

const GOLD = '#e0b048'
const LANTERNS = [42, 76, 244, 278]

function teaHouse(g: Kit.Context): void {
  Kit.wash(g, '#40180c', '#9c5828', 0.55, '#40200c')
  Kit.plankFloor(g, 186, '#7c4824', '#381c0c', '#2c1408')
  for (const x of [6, 86, 224, 302]) {
    rect(g, '#b42c28', x, 0, 11, 188)
    rect(g, '#e05038', x + 2, 0, 2, 188)
    rect(g, GOLD, x - 1, 182, 13, 6)
  }
  rect(g, '#7c1c18', 0, 10, 320, 16)
  for (const y of [10, 25]) rect(g, GOLD, 0, y, 320, 1.5)
  Kit.clipRect(g, 0, 0, 320, 208, () => Fours.counter(g, 192, 170, 128))
}

function keepsakes(g: Kit.Context): void {
  Kit.frameBox(g, 196, 90, 24, 30, GOLD)
  Fours.sign(g, '№ 2', 208, 104, 8, '#5c2814')
  Fours.brush(g, [201, 112, 205, 108, 207, 113, 215, 109], 1, '#d83a3a', 1)
  Fours.teacup(g, 208, 170, '#fff8ec')
}

Kit.addScene('quadyk', {
  title: 'Чайная у заставы',
  aura: 'fire',
  frags: [
    ['Красные столбы', 'Дело номер два, одно из многих. Она вбежала с ведром: ей почудился дым.'],
    ['Чайный прилавок', 'Это был чайник. Хозяйка овдовела и год пила чай одна, за засовом.'],
    ['Балка над входом', 'После спасения дверь не закрывалась. Заглянул сосед, потом ещё двое.'],
    ['Четыре фонаря', 'К вечеру кончились чашки. Пришлось достать с чердака фонари.'],
    ['Лист в рамке', 'Хозяйка написала: «№ 2, засчитано». Квадик уже убежала за плотником.'],
    ['Чашка даром', 'Чаю ей наливают сразу. На стену она не смотрит: стыдно за чайник.'],
  ],
  paint(g, _X, live) {
    teaHouse(g)
    keepsakes(g)
    for (const [i, x] of LANTERNS.entries()) Fours.lanternR(g, x, 39, 1.3, 0, i, true)
    if (!live) Fours.phoenix(g, 264, 140, 0.22, 0.3, 0)
  },
  decor(g, t) {
    for (const [i, x] of LANTERNS.entries()) lampGlow(g, t, x, 47, 22, '#ff9a40', i)
    Fours.threePuffs(g, t + 1, 208, 162)
  },
  life(g, t) {
    const [x, y] = [160 + 110 * sin(0.5 * t), 84 + 14 * sin(1.3 * t)]
    Fours.phoenix(g, x, y, 0.28, 0.6, t)
    Kit.embers(g, t, 14, 5, 20, 300, 186)
  },
})
