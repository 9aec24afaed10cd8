// Battles that scripts start.
import type { ElementId } from '../elements.ts'
import { baitre } from './encounters/baitre.ts'
import { skyCity } from './encounters/sky-city.ts'
import type { Stat } from './stats.ts'

export interface EncounterBuff {
  s: Stat
  v: number
  turns: number
  name: string
}

/** Something on the field that strikes every ally. */
export interface FieldHazard {
  name: string
  /** Name, multiplier and element (physical when absent) of the attack. */
  n: string
  m: number
  e?: ElementId
  /** Field turns on which it strikes, counted from 1. */
  at: number[]
  /** Said one by one as it strikes. */
  lines?: string[]
}

export interface EncounterDef {
  /** Foes as `id:level`. */
  enemies?: string[]
  /** Several waves, in place of `enemies`. */
  waves?: string[][]
  boss?: boolean
  noFlee?: boolean
  /** Backdrop. */
  bg?: string
  music?: string
  /** Story heroes who join this fight. */
  trials?: string[]
  /** In the last wave the fight is won when the leader's health falls to this share. */
  endAt?: number
  /** How many times as much these foes bear and deal as their kind does elsewhere. */
  might?: number
  /** How many times as much they bear besides: a long fight, which needs care more than strength. */
  bulk?: number
  /** The first foe starts with this share of its health. */
  hpStart?: number
  allyBuff?: EncounterBuff[]
  field?: FieldHazard
  /** An ally who sits in a cage meanwhile. */
  ward?: { name: string; hp: number; turns: number; keeper: string }
  /** The form of the hero that the fight is meant for. */
  forcePath?: string
  script?: ScriptedFight
  /** The whole party is lent: these heroes, `grobrax` in the form of now, at the level of the player's own but not below `min`. */
  lent?: { min: number; heroes: string[] }
}

/** When a beat of a scripted fight comes. Most moments carry a value: a wave, a move, a count. */
export type BeatMoment =
  'start' | 'wave' | 'skill' | 'bossTurn' | 'roar' | 'phase' | 'low' | 'rebirth' | 'swords' | 'formBreak' | 'mustUlt'

/** `assistFull` fills the help, `snare` takes a turn from the hero who must live, `energyFull` fills that hero's energy. */
export type BeatEffect = 'assistFull' | 'snare' | 'energyFull'

/** Something that happens once in a fight. */
export interface FightBeat {
  on: BeatMoment
  /** The value that the moment has to carry. */
  n?: number | string
  fx?: BeatEffect[]
  /** Lines, one after another. */
  say?: string[]
}

/** A fight with a script of its own. */
export interface ScriptedFight {
  beats?: FightBeat[]
  /** Help against all foes: its gauge, what an action and a fallen lotus add, and a blow by the boss's health. */
  assist?: { name: string; max: number; act: number; kill: number; pct: number; e: ElementId; tough: number }
  /** The fight is lost when this hero falls. */
  must?: string
  /** The ally who acts by itself. */
  autoAlly?: string
  /** At the share `at` of its health plants cover the boss for so many of its turns, and `adds` rise; `low` is a later share. */
  deerPhase?: { at: number; cover: number; adds: string[]; low: number }
  /** The boss does not fall: it rises `n` times and goes. */
  deerRebirth?: { n: number; text: string }
  /** The fight is won as soon as an ally falls. */
  allyFloor?: boolean
  /** By the wave that it comes with, counted from 0. */
  waveMusic?: Record<number, string>
}

const KALVOSS = 'Подкрепление Калвосс'

/** None of these can be fled from. */
const STORY: Record<string, EncounterDef> = {
  // The station
  tut: { enemies: ['derizo:1', 'reaver:1', 'reaver:1'], bg: 'station' },
  k_check: { enemies: ['reaver:1', 'derizo:1'], bg: 'station2' },
  k_lone: { enemies: ['trampler:3'], bg: 'station' },
  k_route: { enemies: ['derizo:2', 'reaver:2'], bg: 'station' },
  k_ambush: { enemies: ['reaver:3', 'reaver:3', 'eliminator:3'], bg: 'station2' },
  s_drones: {
    waves: [
      ['reaver:4', 'reaver:4'],
      ['eliminator:5', 'derizo:4', 'reaver:4'],
    ],
    bg: 'station',
  },
  doomsday: {
    waves: [['reaver:6', 'eliminator:6'], ['doomsday:8']],
    boss: true,
    bg: 'station',
    music: 'doomsday',
    trials: ['quainyk'],
  },

  // Mabreska, its fields and back streets
  calyx_first: { enemies: ['votroth:10', 'blyhynir:10', 'reaver:10'], might: 0.75, bg: 'sim' },
  plains_guards: { enemies: ['soldier:11', 'soldier:11', 'gunner:11'], bg: 'snow' },
  trikeshal: { enemies: ['trikeshal_b:15', 'soldier:13'], boss: true, bg: 'snow', music: 'trikeshal', endAt: 0.3 },

  // Brigevro and the mines
  mine_lift: { enemies: ['hound:17', 'spider:17'], might: 2.25, bg: 'mine' },
  mine_stand: {
    waves: [
      ['vagrant:18', 'vagrant:18'],
      ['incinerator:19', 'vagrant:18'],
      ['quaine:20', 'quaine:20'],
    ],
    might: 2,
    bg: 'mine',
    trials: ['vegyx'],
  },
  mine_direwolf: { enemies: ['direwolf:18', 'hound:17'], bg: 'mine' },
  club_ring: { enemies: ['vagrant:16', 'incinerator:16'], might: 2.5, bg: 'under' },
  bt_magic: { enemies: ['blyhynir:15', 'votroth:15'], might: 2.5, bg: 'under' },
  bp_spawn: { enemies: ['quaine:14', 'quaine:14', 'votroth:14'], might: 1.4, bg: 'city' },
  bp_gabesku: {
    waves: [['soldier:14', 'soldier:14', 'gunner:14'], ['gabesku_b:15']],
    boss: true,
    bg: 'city',
    music: 'order',
    endAt: 0.01,
  },
  vegyx: { enemies: ['direwolf:19', 'spider:18', 'spider:18'], boss: true, might: 1.15, bg: 'under' },
  mine: { enemies: ['prowler:21', 'quaine:20', 'quaine:20'], might: 1.4, bg: 'mine', trials: ['vegyx'] },
  tresodrun: { enemies: ['tresodrun_b:23'], boss: true, might: 1.2, bg: 'rivet', music: 'tresodrun', endAt: 0.5 },

  // A rift on the station
  maiskaizo_rift: { enemies: ['ethereal:8', 'ethereal:8', 'laikly:9'], bg: 'station', trials: ['zyzeth', 'gladryn'] },
  maiskaizo_mimic: { enemies: ['mimic:10', 'ethereal:9'], boss: true, might: 1.5, bg: 'station2', trials: ['zyzeth', 'gladryn'] },

  // Todrem's detective work
  hf_vagrants: { enemies: ['vagrant:30', 'vagrant:30', 'incinerator:29'], bg: 'mine' },
  hf_cook: { enemies: ['vagrant:31', 'kyful:30'], bg: 'mine' },

  // After the feast
  cert1: { enemies: ['soldier:33', 'lieutenant:33'], might: 2.4, bg: 'city' },
  cert2: { enemies: ['gunner:33', 'gunner:33', 'cannoneer:34'], might: 1.8, bg: 'city' },
  cert3: { enemies: ['lieutenant:35', 'soldier:34', 'soldier:34'], might: 1.95, bg: 'city' },
  temper_blaze: { enemies: ['blyhynir:32', 'blyhynir:32', 'blyhynir:32'], might: 3.24, bg: 'under' },

  // The upper door
  tresodrun1: { enemies: ['tresodrun_b:25', 'hound:23'], boss: true, bg: 'rivet', music: 'tresodrun', endAt: 0.7 },
  tresodrun2: {
    enemies: ['tresodrun_b:25', 'hound:23'],
    boss: true,
    bg: 'rivet',
    music: 'tresodrun',
    hpStart: 0.8,
    allyBuff: [
      { s: 'atkP', v: 0.3, turns: 999, name: KALVOSS },
      { s: 'dr', v: 0.15, turns: 999, name: KALVOSS },
    ],
  },

  // Beyond the wall
  rz_trovald: { enemies: ['direwolf:27', 'hound:27', 'hound:27'], bg: 'ice' },
  rz_grizzly: { enemies: ['grizzly:28'], bg: 'ice' },
  rz_waves: {
    waves: [
      ['kyful:28', 'decaying:28'],
      ['prowler:28', 'quaine:28'],
      ['guardian:29', 'kyful:28'],
    ],
    bg: 'ice',
    trials: ['trikeshal'],
  },
  cor_hub1: { enemies: ['kyful:28', 'quaine:28'], might: 2.25, bg: 'ice' },
  cor_hub2: { enemies: ['weaver:28', 'votroth:28'], might: 2.5, bg: 'ice' },
  cor_hub3: { enemies: ['decaying:29', 'quaine:28', 'quaine:28'], bg: 'ice' },
  cor_guardian: { enemies: ['stormbringer:30', 'kyful:29'], boss: true, might: 1.4, bg: 'ice', trials: ['gabesku'] },
  cor_echo: { enemies: ['trirasom_echo:29'], might: 0.9, bg: 'ice' },

  // The orphanage, its treasure and the auction
  orphan_ice: { enemies: ['quaine:22', 'quaine:22', 'kyful:22'], might: 1.75, bg: 'rivet', trials: ['hook'] },
  ht_orphan: { enemies: ['direwolf:32', 'spider:31', 'beetle:31'], bg: 'rivet' },
  hg_thugs: { enemies: ['vagrant:31', 'incinerator:30'], bg: 'mine' },
  hg_thief: { enemies: ['vagrant:32', 'kyful:31'], bg: 'under' },

  // Bloreho hill
  trikeshal2: {
    enemies: ['trikeshal_b:28', 'soldier:27', 'gunner:27'],
    boss: true,
    might: 1.55,
    bg: 'ice',
    music: 'trikeshal',
    endAt: 0.4,
  },
  dawn_waves: {
    waves: [
      ['decaying:30', 'kyful:30'],
      ['guardian:30', 'kyful:30', 'kyful:30'],
      ['prowler:31', 'searing:31'],
    ],
    bg: 'hill',
    music: 'boss',
    trials: ['vegyx'],
    field: {
      name: 'Истопник',
      n: 'Тяжёлый шаг',
      m: 0.6,
      e: 'phys',
      at: [1, 2],
      lines: ['Трирасом: Мы просили вас уехать вчера.', 'Трирасом: Мы просим ещё раз.'],
    },
  },

  // Tomorrows for sale
  fm_gate: { enemies: ['gadrigru_security:36', 'gadrigru_security:36', 'gadrigru_field:36'], might: 2.6, bg: 'city' },
  fm_mine1: { enemies: ['gadrigru_field:37', 'gadrigru_field:37', 'hound:37'], might: 1.95, bg: 'mine' },
  fm_mine2: { enemies: ['gadrigru_leader:39', 'gadrigru_field:38', 'gadrigru_security:38'], might: 1.6, bg: 'mine' },
  fm_greplek: {
    enemies: ['gadrigru_leader:44', 'gadrigru_field:42', 'gadrigru_security:42'],
    boss: true,
    might: 1.6,
    bg: 'hill',
    trials: ['gabesku'],
  },

  // The keeper of the calendar
  trirasom1: {
    enemies: ['trirasom1:29', 'drazushan:27'],
    boss: true,
    bg: 'hill',
    music: 'trirasom',
    trials: ['gabesku'],
    endAt: 0.5,
  },
  trirasom2: {
    enemies: ['trirasom2:31', 'drazushan:29', 'drazushan:29'],
    boss: true,
    bg: 'bamos',
    music: 'trirasom',
    trials: ['gabesku'],
    forcePath: 'grobrax_p',
  },

  // Rotodram's experiment
  sec_boss: { enemies: ['taizeth:38', 'shobail:36'], boss: true, bg: 'station2', music: 'boss' },

  ...skyCity,
  ...baitre,
}

export const ENCOUNTERS: Record<string, EncounterDef> = Object.fromEntries(
  Object.entries(STORY).map(([id, row]) => [id, { noFlee: true, ...row }]),
)
