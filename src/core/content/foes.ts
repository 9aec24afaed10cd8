// The foes. Rows stand by family in foes/, as plain records that leave out what is usual; `foes` fills that in.
import type { ElementId } from '../elements.ts'
import type { DotType } from './abilities.ts'
import { abomination } from './foes/abomination.ts'
import { automaton } from './foes/automaton.ts'
import { baitre } from './foes/baitre.ts'
import { bosses } from './foes/bosses.ts'
import { dazazar } from './foes/dazazar.ts'
import { ethereal } from './foes/ethereal.ts'
import { gadrigru } from './foes/gadrigru.ts'
import { ingenium } from './foes/ingenium.ts'
import { patrol } from './foes/patrol.ts'
import { shade } from './foes/shade.ts'
import { skyBosses } from './foes/sky-bosses.ts'
import { spawn } from './foes/spawn.ts'
import { swarm } from './foes/swarm.ts'
import { thyplazhu } from './foes/thyplazhu.ts'
import { tydem } from './foes/tydem.ts'
import { vagrant } from './foes/vagrant.ts'
import { weekly } from './foes/weekly.ts'
import type { Stat } from './stats.ts'

/** What a move does besides its hits, to every ally hit (to the foe itself for a `self` move). */
export interface EnemyEffect {
  /** `freeze`, `dot`, `debuff`, `delay`, `swallow`, `shieldSelf`, or one that `foeEffects` adds. */
  k: string
  chance?: number
  type?: DotType
  m?: number
  turns?: number
  s?: Stat
  v?: number
  name?: string
  /** Offered to the foe's own rules first. */
  self?: boolean
}

export interface EnemySkill {
  /** Name of the move. */
  n: string
  /** Weight in the random choice; without one the move is only reached through `pat`, `next` or special rules. */
  w?: number
  /** `single`, `blast`, `all`, `summon`, `charge`, `lock`, `rally`, `self`, or one that `foeMoves` adds, such as `havoc`. */
  t: string
  /** Multiplier of the foe's attack; for `havoc` a share of the target's max hit points. */
  m?: number
  /** Physical when absent. */
  e?: ElementId
  /** `single`: the share that the target's neighbours take. */
  splash?: number
  /** `all`: multiplier on the target that an earlier `lock` marked. */
  lockBonus?: number
  /** `summon`: the foes called while fewer than `max` + 1 (`max` is 3 by default) stand. */
  summon?: string[]
  max?: number
  /** `charge` and `lock`: the move of the next turn. */
  next?: number
  /** Warning line of a `charge` or `lock`. */
  text?: string
  /** Used when the foe's core timer runs out. */
  core?: boolean
  /** The foe dies after the move and pays its reward. */
  self?: 'die'
  /** Each fruiting branch on the field makes the move stronger. */
  countsFruit?: boolean
  fx?: EnemyEffect[]
}

export interface EnemyDef {
  /** The record's own key. */
  id: string
  name: string
  /** Family: contact profile, palette, databank group and trace materials. */
  fam: string
  /** The painter's shape for a foe without art of its own. */
  shape: string
  /** The two main colours. */
  col: [string, string]
  boss: boolean
  elite: boolean
  /** Multipliers of the level's hit points and attack. */
  hp: number
  atk: number
  spd: number
  tough: number
  weak: ElementId[]
  resist: ElementId[]
  /** Multipliers of the level's rewards. */
  exp: number
  credits: number
  drops: string[]
  /** The first one is the fallback. */
  skills: EnemySkill[]
  /** Fixed cycle of skill indexes in place of the weighted choice. */
  pat?: number[]
  /** Item given when a contact ends in eagerness. */
  gift: string
  noContact: boolean
  /** Leaves on its turn after so many turns. */
  flee?: number
  /** After so many turns every foe leaves, with `lifeText`. */
  lifespan?: number
  lifeText?: string
  /** Databank text. */
  desc?: string
  /** What its death gives the team. */
  deathSp?: number
  deathEnergy?: number
  /** It comes back once, with this share of its hit points. */
  rebirth?: { hp: number; text: string }
  /** After each turn it heals by this share, while a foe stands that has not been reborn yet. */
  drain?: { pct: number; text: string }
  /** Its fall takes down every foe that has `rebirth`. */
  lord?: boolean
  /** Its fall advances the other foes by this share. */
  dyingHowl?: number
  /** It answers every blow of a hero with one of its own, as a multiplier of its attack. */
  counterBlow?: { m: number }
  /** One of the swords that shield their owner's toughness. */
  ownedSword?: boolean
  /** A branch whose fruit strengthens the deer. */
  fruitTwig?: boolean
  /** Its fall strikes a hero for a share of the foe's hit points. */
  deathBlast?: { pct: number; name: string; e: ElementId }
  /** Fights in real time: it has no turns and stands in no battle. */
  arena?: boolean
  /** Switches of special foes' mechanics. */
  havoc?: number | boolean
  proto?: boolean
  phase2?: number | boolean | string
}

/** A foe as it is written down. */
export type FoeRow = Partial<EnemyDef> & Pick<EnemyDef, 'name' | 'fam' | 'shape' | 'col' | 'skills'>

/** Completes written rows. Later files add theirs with `Object.assign(ENEMIES, foes({ … }))`. */
export function foes(rows: Record<string, FoeRow>): Record<string, EnemyDef> {
  const usual = {
    boss: false,
    elite: false,
    hp: 1,
    atk: 1,
    spd: 95,
    tough: 20,
    exp: 1,
    credits: 1,
    gift: 'medkit',
    noContact: false,
  }
  return Object.fromEntries(
    Object.entries(rows).map(([id, row]) => [id, { ...usual, weak: [], resist: [], drops: [], ...row, id }]),
  )
}

export const ENEMIES: Record<string, EnemyDef> = foes({
  ...tydem,
  ...spawn,
  ...shade,
  ...automaton,
  ...thyplazhu,
  ...vagrant,
  ...gadrigru,
  ...swarm,
  ...ethereal,
  ...dazazar,
  ...ingenium,
  ...abomination,
  ...patrol,
  ...bosses,
  ...skyBosses,
  ...weekly,
  ...baitre,
})

/** Jade for a won boss battle, by the first foe of its last wave. */
export const BOSS_JADE: Record<string, number> = {
  doomsday: 60,
  mimic: 40,
  direwolf: 40,
  trikeshal_b: 60,
  gabesku_b: 60,
  tresodrun_b: 60,
  stormbringer: 40,
  trirasom1: 80,
  trirasom2: 120,
  gadrigru_leader: 60,
  taizeth: 120,
  flyhusi_b: 60,
  ebon_r: 40,
  ebon: 80,
  glaho: 60,
  lf_undying1: 60,
  bigar_b: 80,
  lf_undying3: 160,
  ks_proto: 60,
}

/** Foes that count as unholy. */
export const UNHOLY: string[] = ['ethereal', 'laikly', 'mimic', 'mask', 'trirasom_echo', 'ks_doll']
