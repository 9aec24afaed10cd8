// The alley of books at dusk: paper, noodles, and a covered cage that tells stories.
import type { MapDef } from '../../map-def.ts'

const LISTENING = 'lf_haven_talk&!?drelm_tale=done&!drelm_bored'

export const alley: MapDef = {
  name: 'Гретакс Рупагар: Книжный переулок',
  land: 'grx_dusk',
  theme: 'grx_dusk',
  floor: '.',
  music: 'moonlight',
  rows: [
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~HHHHHHHHHHH~~~~~~~~~',
    'HHHHHHdcHHHHHHHHHHHc:HHHHHHH',
    'HHHHHH::HHHHHHHHHHH:dHHHHHHH',
    'HHHHHH^^HHHHHHHHHHH^^HHHHHHH',
    'HWHQHH^^HWHWHQHWHWH^^HWHQHWH',
    '..XX.....XXXXfXXXXX..XX.XX..',
    '..XX..n.XXXл..лxX.X.kXX.XX..', // no English: marks
    'o_________яю_бэ____________h', // no English: marks
    'o__________a____v__________h',
    '.d...X.X...............X..d.',
    'FFFFFFFX......XXXXX.FFFFFFFF',
    '~~~~~~~~....b.XXXXX.~~~~~~~~',
    '~~~~~~~~.X..........~~~~~~~~',
    '~~~~~~~~dX.........c~~~~~~~~',
    '~~~~~~~~FFFFFFFFXFFF~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
  ],
  marks: {
    v: { type: 'spawn' },
    h: { type: 'exit', to: 'lf_haven', at: 'p' },
    o: {
      type: 'exit',
      to: 'lf_sanctum',
      at: 'p',
      need: 'lf_q4_done',
      lockText: 'В Нефритовом ряду играют. До конца партии проход закрыт.',
    },
    // The storyteller under his cover.
    f: { type: 'prop', obj: 'drelmcage', tile: 'X', lift: 38, script: 'lf_flyziron', hint: 'Клетка под чехлом' },
    // Half the alley listens, until the story is put right. The old woman sleeps through the truth.
    л: { type: 'npc', who: 'xz_man', script: 'lf_flyziron', if: LISTENING, dir: 'up' },
    ю: { type: 'npc', who: 'xz_woman', script: 'lf_flyziron', if: LISTENING, dir: 'up' },
    я: { type: 'npc', who: 'xz_elder', script: 'lf_flyziron', if: LISTENING, dir: 'up' },
    э: { type: 'npc', who: 'xz_granny', script: 'lf_flyziron', if: 'lf_haven_talk&!?drelm_tale=done', dir: 'up' },
    б: { type: 'npc', who: 'quadyk', script: 'lf_flyziron', if: '?drelm_tale=tell&!lg_quadyk', dir: 'up' },
    k: { type: 'npc', who: 'xz_man', script: 'lf_alley_cook', bark: ['|Лапша с закладкой!', '|Закладку не есть.'] },
    n: { type: 'npc', who: 'xz_woman', script: 'lf_reader', dir: 'fixed' },
    b: { type: 'npc', who: 'geglamain', script: 'lf_geglamain', if: 'lf_q4_done' },
    x: { type: 'npc', ghost: true, who: 'narrator', tile: 'X', script: 'lf_book_heap', hint: 'Уценённые книги' },
  },
  anchors: ['Книжная лавка'],
  // Up the two stairs between the houses, and under the maple.
  chests: [{ items: { exp3: 1 } }, { credits: 3200 }, { items: { medkit: 1 } }],
  decor: [
    // The city at dusk, over the roofs.
    ['duskline', 1, 0],
    // The bookshop: what doesn't fit inside stands before the door.
    ['bookshop', 9, 7],
    ['redcloth', 9, 9],
    ['bookcarpet', 9, 10],
    ['bookpile', 11, 9, 1],
    ['bookpile', 12, 9],
    ['bookvase', 14, 9],
    ['bookpile', 17, 9, 2],
    ['scrollrack', 9, 9],
    ['scrollrack', 15, 9],
    // Noodles and paper lanterns.
    ['wokstand', 21, 9],
    ['diners', 24, 9],
    ['spicesign', 21, 7],
    ['diners', 2, 9],
    ['adboard', 7, 13],
    ['stringlights', 3, 13],
    ['lantern', 8, 10, 'grx_dusk'],
    ['lantern', 18, 10, 'grx_dusk'],
    ['lantern', 5, 13, 'grx_dusk'],
    ['lantern', 23, 13, 'grx_dusk'],
    ['maple', 14, 14],
    ['litter', 12, 10, 'paper'],
    ['litter', 8, 13, 'ad'],
    ['litter', 23, 10, 'tea'],
    ['parasol', 9, 16],
  ],
}
