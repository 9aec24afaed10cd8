// The clinic, where there is always a free bed: the patients run fast.
import type { MapDef } from '../../../map-def.ts'

const SENT_TO_VAIHO = '?hook_foreman=clinic|?hook_treasure=clinic|?hook_gift=bear|?hook_gift=wrap|?hook_gift=advice'

export const clinic: MapDef = {
  name: 'Квеклим-VI: Клиника Вайхо',
  land: 'clinic',
  theme: 'under',
  floor: '.',
  music: 'under',
  safe: true,
  rows: [
    '########################',
    '########################',
    '#######W########W#######',
    '#######W########W#######',
    '##Xb.XX.X.JXX.X..XX.XX##',
    '##XX.XXZ...n....kXX.XX##',
    '##V..@E..""""it...g...##',
    '##..Mp..."""""".h.....##',
    '##.......""""a"...q...##',
    '##XXX....""""""....XXX##',
    '##XX....."""""".XX..XX##',
    '##.....X.""r""".X....c##',
    '###########..###########',
    '###########..###########',
    '###########..###########',
    '###########vv###########',
  ],
  marks: {
    '@': { type: 'spawn' },
    Z: { type: 'npc', who: 'gabesku', script: 'u_gabesku_abed', if: 'brigevro&!moles', dir: 'left' },
    V: { type: 'npc', who: 'townswoman', name: 'Няня', script: 'u_rust', if: 'rivet_intro&!rust_done', dir: 'fixed' },
    M: { type: 'npc', who: 'miner', name: 'Забойщик', script: 'u_rust', if: 'rivet_intro&!rust_done', dir: 'fixed' },
    E: { type: 'npc', who: 'vagrant', name: 'Больной', script: 'u_rust', if: 'rivet_intro&!rust_done', dir: 'fixed' },
    v: { type: 'exit', to: 'u_gumbrel', at: 'V' },
    // Vaiho waits at the cable car while the beds are moved, but comes down for whoever is sent to her.
    n: { type: 'npc', who: 'vaiho', script: 'u_vaiho', if: `!swamp_fire|swamp_done|${SENT_TO_VAIHO}` },
    // Beside whom the hero sits while their sentences end.
    b: { type: 'prop', obj: 'none', tile: 'X', script: 'u_rust', if: 'rivet_intro&!rust_done', hint: 'Больной' },
    g: { type: 'npc', who: 'blosakai', script: 'u_blosakai', if: 'ending' },
    // Visitors in Todrem's quests.
    h: { type: 'npc', who: 'hook', script: 'u_blosakai', if: '?hook_foreman=blosakai', dir: 'right' },
    k: { type: 'npc', who: 'kid', name: 'Мальчик', script: 'u_blosakai', if: '?hook_foreman=blosakai', dir: 'right' },
    i: { type: 'npc', who: 'bigroth', script: 'u_vaiho', if: '?hook_treasure=clinic', dir: 'left' },
    t: { type: 'npc', who: 'tresodrun', tile: '"', script: 'u_vaiho', if: '?hook_treasure=clinic', dir: 'left' },
    r: { type: 'npc', who: 'rasaiflel', if: '?hook_gift=advice&hg_caller', dir: 'up' },
    p: {
      type: 'npc',
      who: 'miner',
      name: 'Больной',
      script: 'u_runner',
      bark: ['|Она взяла шприц.', 'q|Большой?', '|Другого нет.'],
    },
    q: { type: 'npc', who: 'vagrant', name: 'Больной', script: 'u_vitamin' },
    J: { type: 'prop', obj: 'none', tile: 'X', doc: 'u_leaflet', hint: 'Памятка' },
  },
  anchors: ['Клиника Вайхо'],
  chests: [{ items: { medkit: 2 } }],
  decor: [
    // The spring has come down the stairs.
    ['flood', 2, 4, null, 'ending&!swamp_done'],
    // Beds in two rows, screens between them.
    ['bed', 2, 4, 'blue'],
    ['bed', 5, 4],
    ['bed', 17, 4, 'blue'],
    ['bed', 20, 4],
    ['bed', 2, 9],
    ['bed', 20, 9, 'blue'],
    ['desk', 10, 4, 'iron'],
    ['clinicsign', 10, 2],
    ['stove', 14, 4],
    ['flask', 8, 4],
    ['foldscreen', 4, 9],
    ['foldscreen', 19, 9],
    ['plant', 7, 11],
    ['plant', 16, 11],
    ['bench', 16, 10, 'dry'],
    ['glow', 4, 8, '#ffd8a8'],
    ['glow', 20, 8, '#ffd8a8'],
  ],
}
