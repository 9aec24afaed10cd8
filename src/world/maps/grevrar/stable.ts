// The stable, where the squad slept before it had a house.
import type { MapDef } from '../../map-def.ts'

export const stable: MapDef = {
  name: 'Байтре: Конюшня',
  land: 'stable',
  theme: 'meadow',
  music: 'city',
  floor: ':',
  safe: true,
  indoor: true,
  rows: [
    '##############',
    '#HHHHHHHHHHHH#',
    '#HHHHHWHHHHHH#',
    '#:::::::::::B#',
    '#:сс:::::XX::#', // no English: marks
    '#::::::::::::#',
    '#::::::::::::#',
    '#::::XX::::::#',
    '#B::::v::::::#',
    '######xx######',
  ],
  marks: {
    v: { type: 'spawn' },
    x: { type: 'exit', to: 'ax_town', at: 'с' }, // no English: a mark
    с: { type: 'prop', tile: 'X', script: 'ax_stable_hay', hint: 'Сено' },
  },
  decor: [
    ['hay', 2, 4],
    ['hay', 9, 4],
    ['trough', 5, 7],
  ],
}
