// What the trace tree and the eidolons of a hero are, by kit, and who leaves their materials.
import type { PathId } from '../elements.ts'
import type { TracedAbility } from '../trace-levels.ts'
import type { AbilityEffect, EffectKinds } from './abilities.ts'
import type { BuildId } from './relics.ts'
import type { StatKey } from './stats.ts'

/** Not at all, as blows do, as help does, or through these shares from level 1 on. */
export type NumberGrowth = 'fixed' | 'blows' | 'help' | readonly number[]

/** Lines of the materials that foes leave. */
export type FoeLine = 'legion' | 'core' | 'ancient' | 'silver' | 'scion' | 'artifex'

/** `own` is the damage of the hero's element. */
export type TreeStat = StatKey | 'own'

/** What a hero grows with, and into. */
export interface HeroGrowth {
  /** What foes near their home leave. The first companions differ, so that one walk feeds them all. */
  foes: FoeLine
  /** What an ascension takes beside it (items/ascension.ts). */
  shadow: `asc_${string}`
  /** What the last levels of traces take, where it isn't the line's usual echo. */
  echo?: `echo_${string}`
  /** The three stats of the tree, the chief one first; with a number where a small node is not worth the usual one. */
  stats: readonly (TreeStat | readonly [stat: TreeStat, worth: number])[]
  /** The relics that the guide recommends. */
  relics: BuildId
}

export interface TraceDef {
  growth: HeroGrowth
  /** The eidolons change how the kit fights and give no flat stats. */
  eidFx?: boolean
  /** The bonus abilities `a2`, `a4` and `a6`: title, text and the node that comes before. */
  bonus?: [title: string, text: string, before?: string][]
  /** The six eidolons. */
  eid?: [title: string, text: string][]
  /** Levels that a count of eidolons adds to abilities, when they are not those of `EID_UP` (core/trace-levels.ts). */
  up?: Readonly<Record<number, Partial<Record<TracedAbility, number>>>>
  /** Growth of an ability by level, when it is not the usual one. */
  curves?: Partial<Record<TracedAbility, readonly number[]>>
  /** Numbers of an ability's text that follow the kit's own rules, by the number as it is written: `'7.5%'`, `'10'`. */
  numbers?: Partial<Record<TracedAbility | 'enhanced', Readonly<Record<string, NumberGrowth>>>>
  /** The item that opens an eidolon of the player's hero on this Path. */
  shadow?: string
  /** The numbers of the kit's own kinds of effect that grow with the level. */
  scaled?: { [K in keyof EffectKinds]?: readonly (keyof AbilityEffect)[] }
}

export const TRACES: Record<string, TraceDef> = {}

/** What an aether domain pays at each tier. */
export const AETHER_CALYX: Record<string, number>[] = [
  { aether1: 3 },
  { aether1: 3, aether2: 1 },
  { aether2: 3, aether1: 2 },
  { aether3: 1, aether2: 2 },
]

/** Lines of Path materials: the Path, and its name behind the word "Path". The items are the line with 1, 2 and 3. */
export const TRACE_PATH_LINES: Readonly<Record<string, readonly [path: PathId, name: string]>> = {
  shyhax: ['shyhax', 'Шихакс'],
  sasil: ['sasil', 'Сасил'],
  nyden: ['nyden', 'Ниден'],
  bive: ['bive', 'Биве'],
  zebrath: ['zebrath', 'Зебрат'],
  glaiqua: ['glaiqua', 'Глайква'],
  gadrates: ['gadrates', 'Гадратес'],
  vagren: ['vagren', 'Вагрен'],
  glaiklor: ['glaiklor', 'Глайклор'],
}

/** The line of materials that foes of a family leave. Some leave none. */
export const TRACE_FOE_OF_FAMILY: Readonly<Record<string, string | undefined>> = {
  tydem: 'legion',
  swarm: 'legion',
  spawn: 'core',
  shade: 'core',
  ethereal: 'core',
  automaton: 'ancient',
  thyplazhu: 'silver',
  vagrant: 'silver',
  gadrigru: 'silver',
  ingenium: 'artifex',
  patrol: 'artifex',
  abomination: 'scion',
}
