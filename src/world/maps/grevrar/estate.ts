// The road to the mansion, between two fields of cabbages.
import type { MapDef } from '../../map-def.ts'
import { sight } from '../sight.ts'

export const estate: MapDef = {
  name: 'Греврар: Дорога к особняку',
  land: 'meadow',
  theme: 'meadow',
  music: 'city',
  floor: '.',
  rows: [
    '########################################',
    '########################################',
    '##.#########..#####мм###########.....###', // no English: marks
    '###...........#####__#####............##',
    '###.........T......__.......T.......####',
    '##...T.........,...__...,..........T..##',
    '##.................__................###',
    '###..FFFFFFFFFFFF..__..FFFFFFFFFFFF..###',
    '###..FB:::::::::F..__..F::::::::::F...##',
    '##...F::::::::у:F..__..F::::::::::d.####', // no English: marks
    '##...F:::::э::::.к.__...::::::::::F...##', // no English: marks
    '###..F::::::::::...__...::::::::::F..###',
    '###..F:::::::::бF..__..F::::::::::F.,###', // no English: marks
    '##...F::::::::::F..__..F:d:::::::BF...##',
    '##...FFFFFFFFFFFF..__..FFFFFFFFFFFF.####',
    '###................__.................##',
    '###........ч.......__.L.....XXd......###', // no English: marks
    '##......d.....,....__.....о.,........###', // no English: marks
    '##....T..........L.__.............T...##',
    '###................__....,.....,....####',
    '###.....,..........__.a..........c....##',
    '##...c......T......__................###',
    '##..............,.._v......T.........###',
    '###.....######.....__.######........####',
    '###################__###################',
    '###################xx###################',
  ],
  marks: {
    v: { type: 'spawn' },
    x: { type: 'exit', to: 'ax_town', at: 'н' }, // no English: a mark
    м: { type: 'exit', to: 'ax_mansion', at: 'x' },
    // The squad from the train guards the cabbages.
    к: { type: 'spawn' },
    у: { type: 'npc', who: 'quainyk', dir: 'right', if: 'ks_job' },
    б: { type: 'npc', who: 'pugrigre', dir: 'right', if: 'ks_job' },
    э: { type: 'npc', who: 'veklaith', dir: 'left', if: 'ks_job' },
    о: {
      type: 'npc',
      who: 'axwoman',
      name: 'Хозяйка капусты',
      script: 'ax_gardener',
      wander: 2,
      bark: ['|Двадцать. Двадцать один... Ты новенький?', '|Не убегать по одному!'],
    },
    ч: sight('ax_scarecrow', 'Пугало'),
  },
  anchors: ['Дорога к особняку'],
  chests: [{ credits: 2400 }, { items: { medkit: 1 } }],
  decor: [
    ['irongate', 19, 3],
    ['cart', 28, 16],
    ['scarecrow', 11, 16],
    ['bush', 17, 5],
    ['bush', 22, 5],
    ['bush', 4, 16, 'berry'],
    ['bush', 35, 15],
    ['flowers', 13, 18, 6],
    ['flowers', 30, 21, 8],
    ['flowers', 23, 22, 5],
  ],
}
