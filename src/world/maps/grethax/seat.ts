// The general's headquarters: a hall, a stone board, and a game that has outlasted a war.
import type { MapDef } from '../../map-def.ts'

export const seat: MapDef = {
  name: 'Гретакс Рупагар: Ставка',
  land: 'grx_seat',
  theme: 'grx_seat',
  floor: ';',
  music: 'paean',
  safe: true,
  rows: [
    '######################',
    '######################',
    '######################',
    '######################',
    '##XXXX;,,,k,,,,;XXXX##',
    '##XXX;;,,,,,,,,;;XXX##',
    '##XXX;;,,,,,,,,;;XXX##',
    '##;;;;;,n,,,,b,;;;;;##',
    '##XX;;;,,,,,,,,;;;XX##',
    '##XX;;;,,,,,,,,;;;XX##',
    '##d;;;;,,,,,,,,;;;;d##',
    '##;Xx;;,,,,,,,,;;XX;##',
    '##;XX;L;;____;;L;XX;##',
    '##c;;d;a;_v__;;;d;;c##',
    '#########____#########',
    '#########hhhh#########',
  ],
  marks: {
    v: { type: 'spawn' },
    h: { type: 'exit', to: 'lf_haven', at: 'e' },
    k: { type: 'npc', who: 'klehogyth', script: 'lf_klehogyth' },
    // The diviner is here once the question has been asked.
    n: { type: 'npc', who: 'nemok', script: 'lf_nemok', if: 'lf_q4_done', dir: 'up' },
    b: {
      type: 'npc',
      who: 'bigar',
      script: 'lf_bigar',
      bark: ['|Последний меч. Честно.', 'k|Я слышал, как он упал на остальные.'],
      dir: 'up',
    },
    x: { type: 'npc', ghost: true, who: 'narrator', tile: 'X', script: 'lf_stones', hint: 'Малая доска' },
  },
  anchors: ['Ставка'],
  chests: [{ credits: 3200 }, { items: { exp1: 2 } }],
  decor: [
    // The board that fills the hall.
    ['board', 7, 4],
    // Behind the general, and along the walls.
    ['emblem', 7, 0],
    ['tallbanner', 5, 0],
    ['tallbanner', 16, 0],
    ['tallbanner', 3, 0],
    ['tallbanner', 18, 0],
    ['lionhead', 2, 4],
    ['lionhead', 17, 4],
    ['scrollrack', 2, 8],
    ['scrollrack', 18, 8],
    ['vase', 5, 4],
    ['vase', 16, 4],
    ['jadetable', 3, 11],
    ['pine', 17, 11, 'grx_seat'],
  ],
}
