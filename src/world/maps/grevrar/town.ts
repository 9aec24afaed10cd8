// Baitre, whose people are saved so often that they hide the crockery.
import type { MapDef } from '../../map-def.ts'

export const town: MapDef = {
  name: 'Греврар: Байтре',
  land: 'btrtown',
  theme: 'meadow',
  music: 'city',
  floor: '.',
  rows: [
    '#################################нн#################', // no English: marks
    '#################################__#################',
    '##...............................__...............##',
    '##.......T..............____.....__.......T.......##',
    '##.T............T.......____________T...........T.##',
    '##......................____________..............##',
    '##..HHHHHHHHHH.........L____.........HHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH..LHHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHHHHHHHHH..T.HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHHHHHHHHH....HHHHHHHHHHHHHHHH...HHHHHHHHHHH..##',
    '##..HHWHHQHWHHB...HHHHHHHHHHHHHHHH..BHHHHHHHHHHH..##',
    '##................HHHHHHHHHHHHHHHH...HHWHHQHHWHH..##',
    '##..,,,,,,,,,,,,..HHHHHHHHHHHHHHHH..........А.....##', // no English: marks
    '##..,,,,,,,,,,,,..HHHHHHHHHHHHHHHH................##',
    '##................HHHHHHHGGHHHHHHH..............T.##',
    '##..............L.HHWHHWHGGHWHHWHH.L..............##',
    '##..............;;;;;;;;;rr;;;;;;;;;_____________.##',
    '##..HHHHHHHHH...;;;;;;;;;;;;;ИX;;;a;_____________.##', // no English: marks
    '##..HHHHHHHHH...;;;;;;;к;;;;;;;;;;;;..HHHHHHHHH...##', // no English: marks
    '##..HHHHHHHHH...;;;;;;;;XXX;;;;;;;;;..HHHHHHHHH...##',
    '##..HHHHHHHHH.T.;;;;;;;;XXX;;;;;;;;;..HHHHHHHHH...##',
    '##..HHHHHHHHH...;XXТ;;;;;;;;;;;;XX;;..HHHHHHHHH...##', // no English: marks
    '##.BHHHHHHHHH...;;;;;;;;;;;;;;;;;Ж;;..HHHHHHHHH...##', // no English: marks
    '##..HHHHHHHHH...;;;;;;;;;;;;;;;;;;;;..HHHHHHHHHB..##',
    '##..HHWHQHWHH...;XX;;;;;;;;;;;;;;;;;..HWHQHHWHH...##',
    '##......с.....L.;;;;;;;;;;;;;;;;;;;;.L...w........##', // no English: marks
    '##._____________________________________Б________.##', // no English: marks
    '##.________Г________________________________XX___.##', // no English: marks
    '##..:::::::::...........____......................##',
    '##..:::::::::..........L____L.....................##',
    '##..HHHHHHHHH..HHHHHHH..____...HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHH..____.T.HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHH..____...HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHH..____...HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHHT.____...HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHH..____...HHHHHHHHH.HHHHHHHH.##',
    '##..HHHHHHHHH..HHHHHHH..____..BHHHHHHHHH.HHHHHHHH.##',
    '##..HHWHQHWHHB.HWHQHWH.Ш___a...HHWHQHWHH.HHWHQHWH.##', // no English: marks
    '##......................_v__.............::::::::.##',
    '##......................____......................##',
    '#########################__#########################',
    '#########################xx#########################',
  ],
  marks: {
    v: { type: 'spawn' },
    x: { type: 'exit', to: 'ax_meadow', at: 'x', alt: { if: '?ks_q6=boss|?ks_q6=done', to: 'ax_gate', at: 'x' } },
    r: { type: 'exit', to: 'ax_guild', at: 'x' },
    w: { type: 'exit', to: 'ax_wiz', at: 'x' },
    с: { type: 'exit', to: 'ax_stable', at: 'x' },
    н: {
      type: 'exit',
      to: 'ax_estate',
      at: 'x',
      need: 'ks_swap',
      lockText: 'Северные ворота заперты. За ними дорога к особняку на холме.',
    },
    И: { type: 'prop', tile: 'X', script: 'ax_board_town', hint: 'Доска объявлений' },
    к: { type: 'npc', who: 'pugrigre', script: 'ax_pugrigre_square', dir: 'up', if: 'ks_town&!ks_cards' },
    Б: { type: 'npc', who: 'tuglol', script: 'ax_tuglol', dir: 'down' },
    Ш: { type: 'npc', who: 'axguard', script: 'ax_guard', dir: 'right' },
    А: { type: 'npc', who: 'axisnun', script: 'ax_axis', dir: 'down' },
    Т: { type: 'npc', who: 'axwoman', name: 'Торговка', script: 'ax_cabbage', dir: 'down' },
    Ж: { type: 'npc', who: 'axwoman', name: 'Гончарша', script: 'ax_pots', dir: 'up' },
    Г: { type: 'npc', who: 'axman', script: 'ax_townsman', dir: 'right' },
  },
  anchors: ['Гильдия', 'Ворота Байтре'],
  roofs: [3, 2, 1, 3, 2, 0, 1, 3, 0],
  onEnter: [{ if: 'ks_met&!ks_town', script: 'ks_town_enter' }],
  decor: [
    ['rosette', 20, 20],
    ['fountain', 24, 23],
    // What the bath and the magic shop let out.
    ['bubbles', 8, 15],
    ['chalk', 36, 32],
    ['cart', 44, 31],
    ['stall', 17, 25, 'fruit:red'],
    ['stall', 17, 28, 'cabbage:green'],
    ['stall', 32, 25, 'pots:blue'],
    ['noticeboard', 29, 21, 'guild'],
    ['sign', 24, 17, 'guild'],
    ['sign', 40, 26, 'wiz'],
    ['sign', 41, 13, 'axis'],
    ['sign', 8, 12, 'bath'],
    ['sign', 6, 26, 'stable'],
    ['sign', 6, 39, 'cafe'],
    ['banner', 22, 17, 'guild'],
    ['banner', 29, 17, 'guild'],
    ['banner', 39, 13, 'axis'],
  ],
}
