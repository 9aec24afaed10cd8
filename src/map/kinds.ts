// What kind of tile lies where.
import type { MapDef } from '../world/map-def.ts'
import { TILES } from '../world/tables.ts'
import type { TileMap } from './layer.ts'

/** Something that may hold for each of the four neighbours of a tile. */
export interface Sides {
  readonly u: boolean
  readonly d: boolean
  readonly l: boolean
  readonly r: boolean
}

export const isInside = (map: TileMap, x: number, y: number): boolean => x >= 0 && y >= 0 && x < map.w && y < map.h

/** The kind of a tile: all around the map are walls. */
export function tileKindAt(map: TileMap, x: number, y: number): string {
  if (!isInside(map, x, y)) return 'wall'
  return TILES[map.tiles[y][x]]?.kind ?? 'floor'
}

/** The kind of the floor that a map has where nothing else is said. */
export const baseFloor = (def: MapDef): string => TILES[def.floor ?? '']?.kind ?? 'floor'
