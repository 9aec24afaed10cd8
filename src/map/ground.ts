// How the rooms of the station and of the train are built: what is wall, what is open, how walls show, which floor lies under furniture.
import { baseFloor, isInside, tileKindAt } from './kinds.ts'
import type { TileMap } from './layer.ts'

/** A wall seen from above, or the upper or lower half of its face. */
export type Role = 'roof' | 'high' | 'low'

const NO_FLOOR = new Set(['block', 'wall', 'window', 'stairs', 'door', 'chasm'])
const AROUND = [
  [-1, 0],
  [1, 0],
  [0, 1],
  [0, -1],
  [0, 2],
  [0, -2],
  [-2, 0],
  [2, 0],
] as const

export class Ground {
  readonly map: TileMap
  constructor(map: TileMap) {
    this.map = map
  }

  kind(x: number, y: number): string {
    return tileKindAt(this.map, x, y)
  }

  inside(x: number, y: number): boolean {
    return isInside(this.map, x, y)
  }

  isWall(x: number, y: number): boolean {
    const kind = this.kind(x, y)
    return kind === 'wall' || kind === 'window'
  }

  isVoid(x: number, y: number): boolean {
    return this.kind(x, y) === 'chasm'
  }

  /** A wall that belongs to the map. */
  private inWall(x: number, y: number): boolean {
    return this.inside(x, y) && this.isWall(x, y)
  }

  /** How a wall tile shows; nothing for an open one. */
  role(x: number, y: number): Role | undefined {
    if (!this.isWall(x, y)) return undefined
    if (y === this.map.h - 1) return 'roof'
    if (!this.isWall(x, y + 1)) return 'low'
    return !this.isWall(x, y + 2) && (this.inWall(x - 1, y) || this.inWall(x + 1, y)) ? 'high' : 'roof'
  }

  /** Under furniture the floor goes on as beside it. */
  floorKind(x: number, y: number): string {
    const kind = this.kind(x, y)
    if (kind !== 'block') return kind
    for (const [dx, dy] of AROUND) {
      const near = this.kind(x + dx, y + dy)
      if (!NO_FLOOR.has(near)) return near
    }
    return baseFloor(this.map.def)
  }

  sameFloor(x: number, y: number, kind: string): boolean {
    return this.inside(x, y) && !this.isWall(x, y) && this.floorKind(x, y) === kind
  }
}
