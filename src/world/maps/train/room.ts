// The hero's own room above the party car. What the player builds there is added with the rules of the room; here stand
// its walls and floors, and what can be used once it is built.
import type { MapDef, MarkOf } from '../../map-def.ts'

/** A piece of furniture that is there from one build on, with the floor under it. */
const built = (build: string, tile: string, script: string, hint: string): MarkOf<'prop'> => ({
  type: 'prop',
  obj: 'none',
  tile,
  script,
  hint,
  if: `%rm_built_${build}`,
})

export const room: MapDef = {
  name: 'Redezudi zezevira: Комната Гробракс',
  car: 'room',
  theme: 'express',
  music: 'express',
  safe: true,
  floor: '.',
  rows: [
    '######################################',
    '##WWWWWW####WWW#######WWWWW###########',
    '##WWWWWW####WWW#######WWWWW###########',
    '##.bbb..mm.#ttt,,,,#.:f:rrr:::.pp;;;;#',
    '##.bbb.....#ttt,,,,#.:::::::::.;;;;;;#',
    '##.........#,,,,,,,#...........;;;;;;#',
    '##.........#,,,,,,,#...........;;;;;;#',
    '##.........#,,,,,,,#...........;;;;;;#',
    '##.........#####D###.................#',
    '##.........##oo#D###.................#',
    '##.......................""""gg""""""#',
    '##.................v.....""""""""""""#',
    '##...................h...iii"jjj"kkk"#',
    '##.......................""""""""""""#',
    '####WWWWWW##WWWWW#ee######WWWWWWWWWW##',
  ],
  marks: {
    v: { type: 'spawn' },
    e: { type: 'exit', to: 'express_party', at: 'w' },
    h: {
      type: 'npc',
      who: 'hidreskan',
      script: 'room_talk',
      if: '?room_home=talk|?room_home=clean|?room_home=inspect|?room_home=party',
    },
    o: { type: 'prop', obj: 'none', tile: '#', script: 'room_plan', hint: 'План обустройства' },
    b: built('bed_1', '.', 'rm_bed_prop', 'Кровать'),
    m: built('bed_2', '.', 'rm_desk_prop', 'Стол'),
    t: built('bath_1', ',', 'rm_bath_prop', 'Ванна'),
    f: built('liv_1', ':', 'rm_fridge_prop', 'Холодильник'),
    r: built('liv_2', ':', 'rm_bar_prop', 'Бар'),
    p: built('game_1', ';', 'rm_pc_prop', 'Компьютер'),
    g: built('gal_4', '"', 'rm_vitrine_prop', 'Витрина'),
    i: built('gal_1', '"', 'room_stand1', 'Стенд I'),
    j: built('gal_2', '"', 'room_stand2', 'Стенд II'),
    k: built('gal_3', '"', 'room_stand3', 'Стенд III'),
  },
  decor: [
    ['curtain', 2, 1, '6 cream'],
    ['curtain', 22, 1, '5 cream'],
    ['sconce', 10, 1],
    ['sconce', 20, 1],
    ['sconce', 30, 1],
    ['sconce', 12, 8],
    ['plan', 13, 8],
    ['rug', 3, 5, '6x3 navy'],
    ['mat', 18, 13],
  ],
}
