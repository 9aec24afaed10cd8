// The south gate of Baitre from outside, on the day when that matters.
import type { MapDef } from '../../map-def.ts'
import { sight } from '../sight.ts'

export const gate: MapDef = {
  name: 'Греврар: Ворота Байтре',
  land: 'meadow',
  theme: 'meadow',
  music: 'city',
  floor: '.',
  rows: [
    'HHHHHHHHHHHHHHHHHHHHHHHHHHHHHHHHHHHH',
    'HHHHHHHHHHHHHHHHGGGGHHHHHHHHHHHHHHHH',
    'HHHHHWHHHHWHHHHHGGGGHHHHHWHHHHWHHHHH',
    'HHHHHHHHHHHHHHHHGGGGHHHHHHHHHHHHHHHH',
    '##...............xx..............###',
    '###......BB....L.__.L...б.B.......##', // no English: marks
    '###...........с..__...a....XX....###', // no English: marks
    '##...............v_...........T...##',
    '##...T.....________...к..........###', // no English: marks
    '###........__д_____..в............##', // no English: marks
    '###........__....__.....d........###',
    '##.........__....__...............##',
    '##......d..__.XXXXXXXX...........###',
    '###........__.XXXXXXXX............##',
    '###..c.....__.XXXXXXXX...........###',
    '##.........__.XXXXXXXX.....d......##',
    '##.........__.XXXXXXXX...........###',
    '###........________.....""".......##',
    '###........________...."""""...T.###',
    '##..T............__...."""""......##',
    '##...............__....."""......###',
    '###.........d....__.......T...c...##',
    '###.....T........__..............###',
    '##.#####......###__#...#####......##',
    '#################__#################',
    '#################юю#################', // no English: marks
  ],
  marks: {
    v: { type: 'spawn' },
    x: { type: 'exit', to: 'ax_town', at: 'x' },
    ю: {
      type: 'exit',
      to: 'ax_meadow',
      at: 'x',
      need: '!?ks_q6=boss',
      lockText: 'Дорогу занимает осадная машина. Всю.',
    },
    с: {
      type: 'npc',
      who: 'axguard',
      script: 'ax_guard',
      dir: 'down',
      bark: ['|Откройте! Это я!', '|Кто «я»? Стража! Какая? Снаружи!'],
    },
    б: sight('ax_barrel', 'Бочка', { tile: 'K' }),
    // The squad from the train.
    д: {
      type: 'npc',
      who: 'dashas',
      text: 'Она не влезает в кадр! Отойди. Ещё. Нет, не ты, машина!',
      dir: 'down',
      if: '?ks_q6|?ks_q7',
    },
    в: { type: 'npc', who: 'veklaith', text: 'Машина: одна. Ноги: много. Пересчитываю.', dir: 'down', if: '?ks_q6|?ks_q7' },
    к: {
      type: 'npc',
      who: 'quainyk',
      text: 'Триста лет проспала и без кофе встала. Я бы тоже пошла ломать ворота.',
      dir: 'down',
      if: '?ks_q6|?ks_q7',
    },
  },
  anchors: ['Южные ворота'],
  chests: [{ credits: 2400 }, { items: { medkit: 1 } }],
  onEnter: [{ if: '?ks_q6=boss', script: 'ks_siege' }],
  decor: [
    ['btrgate', 16, 1],
    ['proto', 14, 12, null, '?ks_q6=boss'],
    ['proto', 14, 12, 'sleep', '!?ks_q6=boss'],
    ['crater', 23, 18, '4x2'],
    ['crater', 7, 16, '2x2'],
    ['cart', 27, 6],
    ['bush', 6, 6],
    ['bush', 31, 12, 'berry'],
    ['rocks', 29, 16],
    ['flowers', 9, 19, 5],
  ],
}
