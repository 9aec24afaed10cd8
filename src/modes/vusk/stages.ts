// The stages of the memory challenge and their two series.
import { addEnTables } from '../../core/english/tables.ts'
import { KINDS, lvlOf, TUN } from './tuning.ts'
import { IMAGINARY, QUANTUM, TURB } from './turbulence.ts'
import type { VuskBattleDef, VuskSeries, VuskStage } from './types.ts'

/** A battle by the ids of its foes, with a slash between the waves. */
const fight = (foes: string, music?: string): VuskBattleDef => ({
  waves: foes.split(' / ').map((wave) => wave.split(' ')),
  music,
})

/**
 * `Required` makes these fields mandatory even where `VuskStage` leaves them optional, so a row
 * that forgets its `rec` fails to compile. A row gives `L` and no `lvl`, because `STAGES` works
 * the level out with `lvlOf`.
 */
type FirstRow = Required<Pick<VuskStage, 'L' | 'kind' | 'nodes' | 'rec'>>
/**
 * These rows state `lvl` directly and bring their own `hp` and `turb`, which the first series has
 * no column for. `atk` is missing on purpose: `GRETHAX` derives it from the row's position.
 */
type SecondRow = Required<Pick<VuskStage, 'lvl' | 'kind' | 'nodes' | 'hp' | 'turb'>>

/**
 * `nodes` nests three deep: nodes, the battles of a node, the waves of a battle. A `one` row has
 * one node with one battle, a `pair` row one node with two battles of a single wave, and a `nodes`
 * row two nodes with one battle each. `rec` runs parallel to the outer list, so a `pair` has one
 * list of elements and a `nodes` row two. `fight` splits on a slash with a space on both sides and
 * then on single spaces: 'spider hound / direwolf' gives [['spider', 'hound'], ['direwolf']],
 * while a doubled space would yield an empty id.
 */
const first: readonly FirstRow[] = [
  {
    L: 32,
    kind: 'one',
    nodes: [[fight('reaver distorter reaver vedezedari / reaver trampler reaver derizo derizo')]],
    rec: [['phys', 'wind', 'imag']],
  },
  {
    L: 36,
    kind: 'one',
    nodes: [[fight('spider hound hound gunner / hound direwolf hound gunner')]],
    rec: [['ice', 'elec', 'imag']],
  },
  {
    L: 39,
    kind: 'one',
    nodes: [[fight('blyhynir kyful kyful quaine / quaine zheklera quaine')]],
    rec: [['fire', 'wind', 'quant']],
  },
  {
    L: 42,
    kind: 'one',
    nodes: [[fight('soldier gunner soldier hound gunner / gabesku_b', 'trikeshal')]],
    rec: [['phys', 'fire', 'imag']],
  },
  {
    L: 44,
    kind: 'one',
    nodes: [[fight('spider beetle beetle spider / grizzly beetle', 'boss')]],
    rec: [['fire', 'ice', 'elec']],
  },
  {
    L: 45,
    kind: 'pair',
    nodes: [[fight('incinerator searing incinerator'), fight('blyhynir quaiblox blyhynir')]],
    rec: [['ice']],
  },
  {
    L: 47,
    kind: 'pair',
    nodes: [[fight('soldier lieutenant gunner'), fight('weaver guardian weaver')]],
    rec: [['phys', 'quant']],
  },
  {
    L: 50,
    kind: 'pair',
    nodes: [[fight('beetle direwolf hound'), fight('beetle grizzly hound', 'boss')]],
    rec: [['ice', 'elec']],
  },
  {
    L: 52,
    kind: 'pair',
    nodes: [[fight('soldier lieutenant cannoneer'), fight('reaver trampler eliminator reaver')]],
    rec: [['phys']],
  },
  {
    L: 54,
    kind: 'pair',
    nodes: [[fight('incinerator guardian kyful'), fight('vedezedari eliminator trampler reaver eliminator')]],
    rec: [['phys', 'wind']],
  },
  {
    L: 55,
    kind: 'nodes',
    nodes: [
      [fight('blyhynir blyhynir blyhynir blyhynir blyhynir / blyhynir quaiblox blyhynir')],
      [fight('kyful spider kyful spider kyful / quaine prowler')],
    ],
    rec: [
      ['phys', 'ice', 'quant'],
      ['fire', 'elec', 'quant'],
    ],
  },
  {
    L: 57,
    kind: 'nodes',
    nodes: [
      [fight('spider hound incinerator spider / incinerator searing incinerator')],
      [fight('soldier cannoneer soldier gunner / soldier lieutenant soldier')],
    ],
    rec: [
      ['ice', 'elec', 'imag'],
      ['phys', 'ice', 'quant'],
    ],
  },
  {
    L: 60,
    kind: 'nodes',
    nodes: [
      [fight('vagrant spider spider hound vagrant / vagrant grizzly', 'boss')],
      [fight('quaine weaver weaver hound / hound zheklera spider')],
    ],
    rec: [
      ['fire', 'ice', 'elec'],
      ['fire', 'wind', 'quant'],
    ],
  },
  {
    L: 63,
    kind: 'nodes',
    nodes: [
      [fight('soldier gunner gunner cannoneer soldier / gabesku_b', 'trikeshal')],
      [fight('beetle beetle beetle / tresodrun_b hound', 'tresodrun')],
    ],
    rec: [
      ['phys', 'fire', 'imag'],
      ['fire', 'elec', 'wind'],
    ],
  },
  {
    L: 65,
    kind: 'nodes',
    nodes: [
      [fight('gunner cannoneer cannoneer soldier / gunner trikeshal_b cannoneer', 'trikeshal')],
      [fight('kyful kyful kyful / trirasom1', 'trirasom')],
    ],
    rec: [
      ['phys', 'elec', 'imag'],
      ['fire', 'elec', 'quant'],
    ],
  },
]

/**
 * Order matters here too, since a row's position sets its number and its `atk`. `turb` is picked
 * by hand, as an index into `TURB` or one of the two named values, so moving a row takes its
 * turbulence along, unlike in `first`. `hp` need not climb with the level: it drops from 3.6 at
 * level 51 to 3.4 at level 52.
 */
const second: readonly SecondRow[] = [
  { lvl: 46, kind: 'one', nodes: [[fight('mara votroth mara rezuteth / mara shifter mara')]], hp: 2.2, turb: IMAGINARY },
  {
    lvl: 47,
    kind: 'one',
    nodes: [[fight('patroller patroller weaver patroller / geskomom dragonfish drigryhu')]],
    hp: 2.4,
    turb: QUANTUM,
  },
  {
    lvl: 48,
    kind: 'one',
    nodes: [[fight('alchemist mara ballista mara / lupus skotrykle lupus', 'boss')]],
    hp: 2.6,
    turb: TURB[0],
  },
  { lvl: 49, kind: 'pair', nodes: [[fight('lupus ape lupus'), fight('dragonfish zaskam dragonfish')]], hp: 3.4, turb: TURB[12] },
  { lvl: 51, kind: 'pair', nodes: [[fight('mara ascended mara'), fight('drigryhu spectral geskomom')]], hp: 3.6, turb: TURB[10] },
  {
    lvl: 52,
    kind: 'pair',
    nodes: [[fight('alchemist shifter ballista'), fight('twig_wind ebon twig_leaf', 'deer')]],
    hp: 3.4,
    turb: TURB[8],
  },
  {
    lvl: 54,
    kind: 'nodes',
    nodes: [
      [fight('skotrykle ballista skotrykle ballista / lupus ape')],
      [fight('patroller patroller patroller / dragonfish zaskam')],
    ],
    hp: 3.4,
    turb: TURB[6],
  },
  {
    lvl: 56,
    kind: 'nodes',
    nodes: [[fight('mara mara mara mara / mara ascended mara')], [fight('geskomom drigryhu dragonfish / spectral zaskam')]],
    hp: 3.6,
    turb: TURB[14],
  },
  {
    lvl: 58,
    kind: 'nodes',
    nodes: [
      [fight('alchemist ballista ballista skotrykle / ballista glaho alchemist', 'boss')],
      [fight('lupus skotrykle lupus / ape shifter')],
    ],
    hp: 3.8,
    turb: TURB[13],
  },
  {
    lvl: 60,
    kind: 'nodes',
    nodes: [
      [fight('mara ascended mara / twig_bloom ebon twig_fruit', 'deer')],
      [fight('ballista alchemist ballista / shifter glaho ascended', 'boss')],
    ],
    hp: 4,
    turb: TURB[5],
  },
]

/**
 * Later spreads win, so a field set by `KINDS` replaces the row's, and the ones written out below
 * replace both. Position decides `n`, `i` and `turb`: the third row becomes stage 3 with
 * `TURB[2]`, which means `TURB` needs an entry for each row. Saved stars are filed under `n`, so
 * inserting or swapping rows would attach old records to different stages. A row added here also
 * shifts the numbers of the whole second series.
 */
export const STAGES: readonly VuskStage[] = first.map((row, at) => ({
  ...row,
  ...KINDS[row.kind],
  n: at + 1,
  i: at + 1,
  ser: 'vestiges',
  lvl: lvlOf(row.L),
  turb: TURB[at],
}))

/**
 * `n` carries on from the first series while `i` starts again at 1: with fifteen stages before it,
 * the first row gets `n` 16 and `i` 1, the tenth `n` 25 and `i` 10. `n` is unique over both series
 * and is what records and lookups use. `atk` grows in a straight line from exactly 1 on the first
 * row to 1 + 9 × `TUN.atkRamp` on the tenth.
 */
export const GRETHAX: readonly VuskStage[] = second.map((row, at) => ({
  ...row,
  ...KINDS[row.kind],
  n: STAGES.length + at + 1,
  i: at + 1,
  ser: 'grethax',
  atk: 1 + at * TUN.atkRamp,
}))

/** By their numbers: stage `n` is the entry before. */
export const ALL: readonly VuskStage[] = [...STAGES, ...GRETHAX]

/**
 * The order is part of the save format: stars.ts takes the first entry as the default series and
 * stores its claimed tiers as bare numbers, such as 2, while the other series stores 'grethax:2'.
 * Putting another series first would make old claims unrecognisable. The number of reward tiers
 * follows from `stages.length`, but the stage counts and level ranges in `text` are typed by hand
 * and have to be kept in step with the rows.
 */
export const SERIES: readonly VuskSeries[] = [
  {
    id: 'vestiges',
    name: 'Наследие Плетрук',
    world: 'Квеклим-VI',
    text: 'Квеклим-VI, каким его запомнили Мабреска, Бригевро и Холм Блорехо: пятнадцать этапов, враги уровней 18–49.',
    stages: STAGES,
    regions: ['Мабреска и окраины', 'Бригевро', 'Холм Блорехо'],
    why: 'после встречи с Посланником',
  },
  {
    id: 'grethax',
    name: 'Эхо Мабробри',
    world: 'Гретакс Рупагар',
    text: 'Гретакс Рупагар, каким его запомнили Переправа, Комиссии и Корни Трокзела: десять этапов, враги уровней 46–60.',
    stages: GRETHAX,
    regions: ['Переправа и Комиссии', 'Корни Трокзела'],
    need: 'lf_thequenes_done',
    why: 'после победы над Теквенес на Гретаксе',
  },
]

/**
 * The `!` holds because the two maps above give stages no `ser` other than the two ids listed in
 * `SERIES`. A new series id needs an entry there first, or this returns undefined despite its
 * type.
 */
export const seriesOf = ({ ser }: VuskStage): VuskSeries => SERIES.find(({ id }) => id === ser)!

// Runs once as the module loads, and has to stand below `SERIES`, since a `const` can't be read
// before its line has run. The array itself is handed over, under a key that doesn't follow a
// renaming of the constant.
addEnTables({ VUSK_SERIES: SERIES })
