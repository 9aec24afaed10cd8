// The magic shop: potions against everything, potions included.
import type { MapDef } from '../../map-def.ts'

export const wizard: MapDef = {
  name: 'Байтре: Лавка Ормеда',
  land: 'vroskelshop',
  theme: 'meadow',
  music: 'city',
  floor: '.',
  safe: true,
  indoor: true,
  rows: [
    '################',
    '#HHHHHHHHHHHHHH#',
    '#HHWHHHHHHHHWHH#',
    '#Kп.KKK..KKK.KK#', // no English: marks
    '#..............#',
    '#.....в........#', // no English: marks
    '#....XXXX...о..#', // no English: marks
    '#..............#',
    '#.....""""....B#',
    '#B....""""....B#',
    '#......v.......#',
    '#######xx#######',
  ],
  marks: {
    v: { type: 'spawn' },
    x: { type: 'exit', to: 'ax_town', at: 'w' },
    п: { type: 'prop', tile: 'K', script: 'ax_wiz_shelf', hint: 'Полка с зельями' },
    о: { type: 'prop', tile: 'X', script: 'ax_wiz_pot', hint: 'Котёл' },
    в: { type: 'npc', who: 'wiz', script: 'ax_wiz', dir: 'down' },
  },
  decor: [
    ['counter', 5, 6, 4],
    ['cauldron', 12, 6],
    ['emblem', 7, 1, 'wiz'],
    ['chandelier', 8, 8],
  ],
}
