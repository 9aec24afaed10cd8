// The lower shop: dark, and the tools know the way by heart.
import type { MapDef } from '../../map-def.ts'

export const delve: MapDef = {
  name: 'Гретакс Рупагар: Нижний цех',
  land: 'grx_delve',
  theme: 'grx_art',
  floor: ',',
  music: 'ghost',
  rows: [
    '########################',
    '########################',
    '########################',
    '########################',
    '##XX.XX,,XXXXX,,,..L..##',
    '##XX.XX,,XXXXX,ф,..у.c##', // no English: marks
    '##XX.,,,,XXXXX,,,.FFFF##',
    '##...,,,,XXXXX,у,d....##', // no English: marks
    '##c.d,,,,XXXXX,,,.....##',
    '##...,,,,XXXXX,,,...XX##',
    '##...,,р,,,у,,,р,.1.XX##', // no English: marks
    '##...,,,,,,,,,,,,...XX##',
    '##...,,у,b,,,,,,,d....##', // no English: marks
    '##.т.,,р,,,,,a,,,.XXXX##', // no English: marks
    '##........Lv......XXXX##',
    '##.XXxXXX....Ld...XXXX##',
    '###########__###########',
    '###########__###########',
    '###########__###########',
    '###########hh###########',
  ],
  marks: {
    v: { type: 'spawn' },
    h: { type: 'exit', to: 'lf_artisan', at: 'e' },
    // The beam goes up past the first knot, along the second, up again and round to the last.
    т: { type: 'pyxis', role: 't', board: 'delve1', dir: 'right', then: 'grethax_q6_delve' },
    р: { type: 'pyxis', role: 'r', board: 'delve1', dir: 'left' },
    ф: { type: 'pyxis', role: 'f', board: 'delve1', dir: 'right' },
    у: { type: 'pyxis', role: 'c', board: 'delve1' },
    b: { type: 'npc', ghost: true, who: 'narrator', script: 'lf_hammer', hint: 'Молот', bark: ['|Тук.', '|Тук. Сам.'] },
    x: { type: 'npc', ghost: true, who: 'narrator', tile: 'X', script: 'lf_shift_plan', hint: 'Верстак' },
  },
  enemies: {
    1: { g: ['drigryhu', 'zaskam'], lvl: 47 },
  },
  anchors: ['Нижний цех'],
  chests: [{ items: { exp3: 1 } }, { credits: 3200 }],
  decor: [
    // The small forge, cold.
    ['forge', 9, 4, 'out1'],
    // What the shop has left lying, and what has grown over it.
    ['rootknot', 2, 4],
    ['rootmass', 18, 13],
    ['rootknot', 20, 9],
    ['litter', 3, 9, 'iron'],
    ['litter', 18, 10, 'clay'],
    ['litter', 14, 12, 'blade'],
    ['desk', 3, 15],
    ['scrollrack', 5, 4],
  ],
}
