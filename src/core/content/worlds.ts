// Worlds, the areas in them, where the train can set one down, and rumours on sale.
import type { Condition } from './conditions.ts'

export interface WorldArea {
  map: string
  name: string
  text: string
  hidden?: boolean
}

export interface WorldDef {
  id: string
  name: string
  /** Opens the world; null never does. */
  open: Condition | null
  /** The train stands here while it holds. */
  express?: Condition
  /** Music of ordinary fights; `battle` when absent. */
  battle?: string
  groups: { name: string; areas: WorldArea[] }[]
}

export const WORLDS: WorldDef[] = []

export interface DestinationDef {
  map: string
  /** Mark to land on. */
  at: string
  name: string
  need: Condition
}

export const DESTINATIONS: DestinationDef[] = []

export interface RumorDef {
  /** Also the flag that buying it sets. */
  id: string
  /** Who sells it. */
  who: string
  cost: number
  title: string
  text: string
  effect: string
}

export const RUMORS: RumorDef[] = []
