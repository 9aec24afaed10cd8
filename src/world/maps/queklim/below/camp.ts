// The vagrants' shelter in the east drift: a fire, tents, a stage for auctions, and everybody's own pit.
import type { MapDef } from '../../../map-def.ts'

/** From the sixth lot to the seventh, those who bid sit before the stage. */
const AUCTION = ['bid', 'staff2', 'miner', 'return'].map((step) => `?hook_gift=${step}`)
const SEATED = AUCTION.join('|')
const AT_WORK = AUCTION.map((step) => `!${step}`).join('&')

export const camp: MapDef = {
  name: 'Квеклим-VI: Гламбрук',
  land: 'cavern',
  theme: 'mine',
  floor: '_',
  music: 'heat',
  rows: [
    '##############################################',
    '##############################################',
    '##############################################',
    '##############################################',
    '##############################################',
    '#####################__#######################',
    '#################__j__c__X####################',
    '###############_____________XX###_____########',
    '##############_XX_B__________###_BB_____######',
    '#############_B___________________L_XX____####',
    '#######____#________,,,,,_____l_________d__###',
    '#####_XX__________,XX,,,XX________c________###',
    '###______XX_d___b_,,,,X,,,,_w__XX________L_###',
    '###_*____________,,,,,,,,,,___________________',
    'v_________________,X,,,,XЖX_a____o_________s__', // no English: a mark
    'v_____a____________,,,,,k,,_______XX___ЮЮЮ____', // no English: marks
    'v_________z_______n__h,,,,_L__________t___X_##',
    '###__L________________________*_____________##',
    '###______2______#####_______#X#_XX____XX_*__##',
    '####__c_____XX#######_____######_______BB__###',
    '##################d###______i####_________####',
    '################________________#d#_____######',
    '##############___XX____p_______L__#####3######',
    '##############______XXXXXXXr_______#______####',
    '##############_L___.........._x_____X_1__L_###',
    '##############____q......e....X_____________##',
    '###############__Б_Б.К.Л......___##____c___*##', // no English: marks
    '#################____Щ_..._BB___####_______###', // no English: a mark
    '######################_______d################',
    '##############################################',
    '##############################################',
    '##############################################',
  ],
  marks: {
    v: { type: 'exit', to: 'u_mine', at: 'p' },
    // Those who are questioned, and who buy and sell.
    k: { type: 'npc', who: 'cookbot', name: 'Повар', script: 'u_cook', if: AT_WORK },
    l: { type: 'npc', who: 'vagrant', name: 'Портной', script: 'u_tailor', if: AT_WORK },
    n: { type: 'npc', who: 'vagrant', name: 'Помощник', script: 'u_helper', if: AT_WORK },
    К: { type: 'npc', who: 'cookbot', name: 'Повар', script: 'u_cook', if: SEATED, dir: 'up' },
    Л: { type: 'npc', who: 'vagrant', name: 'Портной', script: 'u_tailor', if: SEATED, dir: 'up' },
    Щ: { type: 'npc', who: 'vagrant', name: 'Помощник', script: 'u_helper', if: SEATED, dir: 'up' },
    // The thief's friends, behind whoever asks after him.
    Б: { type: 'npc', who: 'vagrant', if: '?hook_gift=miner', dir: 'up' },
    o: { type: 'npc', who: 'vagrant', name: 'Торговец', script: 'u_merchant' },
    p: { type: 'npc', who: 'auctioneer', script: 'u_auction' },
    r: { type: 'npc', who: 'auctioneer', name: 'Помощник распорядителя', script: 'u_auctioneer' },
    q: { type: 'npc', who: 'miner', script: 'u_miner' },
    t: { type: 'prop', obj: 'tent', script: 'u_tent', hint: 'Палатка Блосакай' },
    // What the shelter watches in the evening, what it is built of, and what comes under the hammer next.
    w: { type: 'prop', obj: 'crt', script: 'u_old_set', hint: 'Телевизор' },
    j: { type: 'prop', obj: 'junk', script: 'u_heap' },
    x: { type: 'prop', obj: 'stash', script: 'u_lots' },
    // The children, when they follow a trail.
    z: { type: 'npc', who: 'hook', script: 'u_hook', if: '?hook_foreman=mine' },
    h: {
      type: 'npc',
      who: 'hook',
      script: 'u_hook',
      if: '?hook_foreman=shelter|?hook_foreman=ask&!hf_on_stove|?hook_foreman=clues|?hook_foreman=crates|?hook_foreman=chase',
    },
    // She takes the cook's evidence sitting on his stove, and doesn't burn herself.
    Ж: { type: 'npc', who: 'hook', tile: 'X', seat: 16, if: 'hf_on_stove' },
    Ю: { type: 'prop', obj: 'crate', script: 'u_tent', if: '?hook_foreman=clues|?hook_foreman=crates', hint: 'Ящик' },
    s: { type: 'npc', who: 'kid', script: 'u_thief', if: '?hook_foreman=chase' },
    e: { type: 'npc', who: 'rasaiflel', script: 'u_rasaiflel', if: '?hook_gift&!?hook_gift=advice&!?hook_gift=party', dir: 'up' },
    b: {
      type: 'npc',
      who: 'vagrant',
      script: 'u_pit',
      bark: ['|Тише, спят.', 'i|Кто спит?', '|Теперь никто.'],
    },
    i: { type: 'npc', who: 'miner', script: 'u_stroller', wander: 1 },
  },
  enemies: {
    1: { g: ['vagrant', 'vagrant'], lvl: 29 },
    2: { g: ['hound', 'spider'], lvl: 30 },
    3: { g: ['direwolf', 'hound'], lvl: 31 },
  },
  anchors: ['Восточная штольня', 'Гламбрук'],
  chests: [{ items: { rcp_sbiten: 1 } }, { credits: 1600 }, { items: { exp2: 1 } }, { items: { rcp_spark: 1 } }],
  decor: [
    // The fire in the middle, and whoever sits round it.
    ['brazier', 22, 12],
    ['bench', 19, 11, 'dry'],
    ['bench', 24, 11, 'dry'],
    ['barrel', 19, 14, 'dry'],
    ['barrel', 26, 14, 'dry'],
    ['glow', 22, 12, '#ff9a4a'],
    // The cook lets it go out on the morning of the theft.
    ['cookstove', 24, 14, null, '!?hook_foreman'],
    ['cookstove', 24, 14, 'cold', '?hook_foreman'],
    // Tents and pits.
    ['tent', 15, 8, 'dry'],
    ['tent', 28, 7, 'dry'],
    ['tent', 31, 12, 'dry'],
    ['tent', 12, 19, 'dry'],
    ['tent', 36, 9, 'dry'],
    ['tent', 38, 18, 'dry'],
    ['tent', 6, 11, 'dry'],
    ['tent', 17, 22, 'dry'],
    // The stage of the auction.
    ['counter', 21, 23, 5],
    ['lamp', 20, 23],
    ['lamp', 26, 23],
    ['rug', 21, 24, '5x2'],
    ['barrel', 30, 25, 'dry'],
    ['dinner', 34, 15],
    ['orecart', 9, 12, 'empty'],
    ['sofa', 32, 18, 'red'],
    ['grandclock', 29, 18],
    ['stalagmite', 25, 6, 2],
    ['stalagmite', 42, 16, 0],
    ['stalagmite', 36, 24, 3],
  ],
}
