// Shots, areas on the ground, and the grid of the field.
import type { ElementId } from '../../../core/elements.ts'
import type { Arena } from '../arena/arena.ts'
import type { HdHit } from './effects.ts'
import type { HdMap } from './tables.ts'
import type { HdFoe, HdUnit } from './units.ts'
import type { HdPoint, HdSide } from './words.ts'

export interface HdShot extends HdPoint {
  /** Uids. */
  tgt: number
  src: number
  /** Known after its death too. */
  srcU: HdUnit
  o: HdHit
  elem: ElementId
  spd: number
  kind: HdUnit['kind']
  /** Credit key at the launch. */
  from: string
  ang: number
}

/** Other shapes than a cone and a line count as a circle. */
export interface HdShape extends HdPoint {
  shape: 'circle' | 'cone' | 'line'
  /** Radius of a circle or cone. */
  r?: number
  /** Direction of a cone or line, opening angle of a cone. */
  ang?: number
  arc?: number
  /** Of a line. */
  len?: number
  w?: number
}

export interface HdArea extends HdShape {
  /** Whose units it affects. */
  side: HdSide
  /** Seconds of life after the delay. */
  t: number
  delay: number
  /** Period of the ticks, 0.25 s when absent, and seconds to the next one. */
  every?: number
  tickT: number
  age: number
  hitDone: boolean
  /** Credit key at its creation. */
  from: string
  /** Uid of the unit it moves with; with `followOnly` it ends with that unit. */
  follow?: number
  followOnly?: boolean
  /** When the delay ends: for each unit inside, then once. */
  onHit?(A: Arena, u: HdUnit, area: HdArea): void
  onFire?(A: Arena, area: HdArea): void
  onTick?(A: Arena, area: HdArea): void
  /** A foe's warning. */
  warn?: boolean
  /** The foe whose warning it is. */
  src?: HdFoe
  // For the painters
  kind?: string
  elem?: ElementId | 'heal'
  mark?: boolean
  big?: boolean
}

/** What `addArea` needs; the rest has defaults. */
export type HdAreaFields = HdShape & Pick<HdArea, 'side'> & Partial<HdArea>

export interface HdGrid {
  M: HdMap
  w: number
  h: number
  /** 1 for a solid cell, row by row. */
  solid: Uint8Array
  /** Walking distance to the base; infinite where it can't be reached. */
  flow: Float32Array
  free(x: number, y: number): boolean
  /** The move to the neighbour is allowed: no corners are cut. */
  step(x: number, y: number, dx: number, dy: number): boolean
}
