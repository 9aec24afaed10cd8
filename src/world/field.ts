// The loaded map and everything that stands or moves on it. Nothing here is saved.
import type { ChestDef, Dir, FieldEnemyGroup, MapDef, MapLook, MarkKind, MarkOf, Tile } from './map-def.ts'

/** Something that walks from tile to tile: `fx`, `fy` is where it is drawn. */
export interface Walking {
  fx: number
  fy: number
  /** The tile that the current step started from. */
  ox: number
  oy: number
  /** The current step, 0 to 1. */
  prog: number
}

export interface EnemyEnt extends Tile, Walking {
  kind: 'enemy'
  ch: string
  def: FieldEnemyGroup
  /** The home tile. */
  hx: number
  hy: number
  /** Seconds to the next decision. */
  t: number
  dir: Dir
  chase: boolean
  dead: boolean
}

/** Scripted walkers and wanderers get the fields of a walker when they first move, wanderers a home and a timer. */
export interface NpcEnt extends Tile, Partial<Walking> {
  kind: 'npc'
  ch: string
  def: MarkOf<'npc'> & { readonly visit?: boolean }
  dir: Dir
  hx?: number
  hy?: number
  t?: number
}

export interface AnchorEnt extends Tile {
  kind: 'anchor'
  idx: number
  name: string
  key: string
}

export interface ChestEnt extends Tile {
  kind: 'chest'
  idx: number
  def: ChestDef
  key: string
}

/** A crate or the like that the hero can break. */
export interface DestrEnt extends Tile {
  kind: 'destr'
  key: string
}

type PlainMark = Exclude<MarkKind, 'spawn' | 'npc' | 'anchor' | 'chest'>

/** An entity that a mark places as it is. */
export type MarkEnt<K extends PlainMark = PlainMark> = {
  [T in K]: Tile & { kind: T; ch: string; def: MarkOf<T>; dir: Dir }
}[K]

/** What is more than a mark in its place, by kind. A feature adds its own by merging into this interface. */
export interface EntKinds {
  enemy: EnemyEnt
  npc: NpcEnt
  anchor: AnchorEnt
  chest: ChestEnt
  destr: DestrEnt
}

export type FieldEnt = EntKinds[keyof EntKinds] | MarkEnt
export type EntKind = FieldEnt['kind']
export type EntOf<K extends EntKind> = Extract<FieldEnt, { kind: K }>

/** The map that the hero is on. */
export interface FieldMap {
  id: string
  /** As it looks now. */
  def: MapDef
  look?: MapLook
  /** The longest row. */
  w: number
  h: number
  /** Rows of tile characters; marks are replaced by the floor under them. */
  tiles: string[]
  /** Where each mark character stands, in reading order. */
  marks: Record<string, Tile[]>
  ents: FieldEnt[]
}

/** A map as the charts read it: without entities, one for the whole run. */
export interface MapLayout {
  readonly id: string
  readonly def: MapDef
  readonly w: number
  readonly h: number
  readonly tiles: readonly string[]
  readonly marks: Readonly<Record<string, readonly Tile[]>>
  readonly chests: readonly (Tile & { readonly key: string; readonly def: ChestDef })[]
  readonly anchors: readonly (Tile & { readonly key: string; readonly name: string })[]
}

/** The hero on the field. During a step `x`, `y` is already the tile ahead. */
export interface FieldPlayer extends Tile, Walking {
  dir: Dir
  moving: boolean
  /** Steps begun. */
  step: number
}

/** What the player holds down. */
export interface FieldInput {
  dir?: Dir | null
  /** The walk modifier. */
  walk?: boolean
  /** Something lies over the field: no enemy moves until the player can see it coming. */
  hidden?: boolean
}

export interface TramState {
  map: string
  /** The top row, in fractions of a tile. */
  y: number
  dir: 1 | -1
  /** Seconds of rest left. */
  wait: number
}

export interface BarkLine extends Tile {
  text: string
}

/** What an NPC says in passing. */
export interface BarkState {
  map: string
  src: NpcEnt
  lines: BarkLine[]
  i: number
  t: number
}
