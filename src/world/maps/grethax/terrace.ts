// The apothecaries' terrace: herbs, the water court's altar, and a physician who is never lifted.
import type { MapDef } from '../../map-def.ts'

export const terrace: MapDef = {
  name: 'Гретакс Рупагар: Аптечная терраса',
  land: 'grx_alch',
  theme: 'grx_alch',
  floor: '.',
  music: 'haven',
  giftWalk: true,
  rows: [
    '~HHHHHHH~~~~~~~~~~~~HHHHHHH~',
    '~HHHHHHH~~~~~~~~~~~~HHHHHHH~',
    '~HHHHHHH~~~~~~~~~~~~HHHHHHH~',
    '~HHHHHHH~~~~~~~~~~~~HHHHHHH~',
    '.HWHQHWH..XXXXXX....HWHQHWH.',
    '.cXX....Ld,,,,,,,,L.....XXc.',
    '..XX....,,,XXXXX,,,.....XX..',
    'h_______,,,XXXXX,,,________e',
    'hv______,,,XXXXX,g,________e',
    '.....k..,a,XXxXX,,,...n.....',
    'd..XXXXXX,,,,,,,,,..XX......',
    '.T.......X.,,b,,.Xd.XX.d..T.',
    'FFFFFFFFFFTFFFFFTFFFFFFFFFFF',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
    '~~~~~~~~~~~~~~~~~~~~~~~~~~~~',
  ],
  marks: {
    v: { type: 'spawn' },
    h: { type: 'exit', to: 'lf_haven', at: 't' },
    e: {
      type: 'exit',
      to: 'lf_scale',
      at: 'v',
      need: 'lf_q8_done',
      lockText: 'Лестница к закрытому морю заперта. Жираган не выписывает моря без показаний.',
    },
    k: { type: 'npc', who: 'zhiragan', script: 'lf_zhiragan', bark: ['|Кто без шапки, к врачу.', '|Кто в шапке, тоже.'] },
    n: { type: 'npc', who: 'xz_woman', name: 'Травница', script: 'lf_herbalist', wander: 1 },
    x: { type: 'npc', ghost: true, who: 'narrator', tile: 'X', script: 'lf_water_altar', hint: 'Алтарь водного двора' },
    // Those who meet at the altar.
    b: { type: 'spawn' },
    g: { type: 'spawn' },
  },
  anchors: ['Аптечная терраса'],
  chests: [{ items: { medkit: 1 } }, { credits: 3200 }],
  decor: [
    // The altar of the water court.
    ['roundaltar', 11, 6],
    ['waterfall', 9, 0],
    ['waterfall', 16, 0],
    ['pool', 10, 3],
    // Herbs, and the cloud that the physician sits on.
    ['pine', 2, 5, 'grx_alch'],
    ['pine', 24, 5, 'grx_alch'],
    ['desk', 3, 10],
    ['scrollrack', 20, 10],
    ['vase', 9, 11],
    ['vase', 17, 11],
  ],
}
