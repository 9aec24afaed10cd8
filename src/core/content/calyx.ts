// Training domains, which pay materials for stamina.
import type { PathId } from '../elements.ts'
import type { Condition } from './conditions.ts'

export interface CalyxDef {
  id: string
  /** Kind of domain, `: ` and its title. */
  name: string
  /** Stamina a won run. */
  cost: number
  reward: 'exp' | 'credits' | 'aether' | 'path' | 'relic' | 'echo'
  /** Foes without levels: waves, a boss with company, or a pool with elites to draw from. */
  waves?: string[][]
  boss?: string
  adds?: string[]
  pool?: string[]
  elite?: string[]
  music?: string
  need?: Condition
  /** Relic sets of a `relic` domain. */
  sets?: string[]
  /** Item paid beside relics, or the material of an `echo` domain. */
  mat?: string
  /** Whose trace materials a `path` domain pays. */
  path?: PathId
  /** Opens only with a hero of this Path, or with one who needs `mat`. */
  owns?: PathId
  ownsMat?: boolean
  text: string
}

export interface CalyxTier {
  name: string
  lvl: number
  need: Condition | null
}

export const CALYX: CalyxDef[] = []

export const CALYX_TIERS: CalyxTier[] = [
  { name: 'Уровень I', lvl: 10, need: null },
  { name: 'Уровень II', lvl: 20, need: 'fled' },
  { name: 'Уровень III', lvl: 30, need: 'rivet_done' },
  { name: 'Уровень IV', lvl: 40, need: 'ending' },
]
