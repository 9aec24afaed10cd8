// Steps from tile to tile, the same for the hero, for foes and for everybody who strolls.
import { lerp } from '../../core/math.ts'
import type { Walking } from '../field.ts'
import { DIRS, type Dir, type Tile } from '../map-def.ts'
import { tileKey } from './layout.ts'

export type Walker = Tile & Walking

/** Steps between two tiles. */
export const distance = (a: Tile, b: Tile): number => Math.abs(a.x - b.x) + Math.abs(a.y - b.y)

/** The side of `from` on which `to` lies; along the larger difference, up or down when they are equal. */
export function towards(from: Tile, to: Tile): Dir {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  return Math.abs(dx) > Math.abs(dy) ? (dx > 0 ? 'right' : 'left') : dy > 0 ? 'down' : 'up'
}

/** The shortest way past all that is blocked. Where there is none, along the column first, then along the row. */
export function wayTo(from: Tile, to: Tile, blocked: (x: number, y: number) => boolean): Tile[] {
  const before = new Map<string, Tile | null>([[tileKey(from.x, from.y), null]])
  const open: Tile[] = [{ x: from.x, y: from.y }]
  for (const tile of open) {
    if (!distance(tile, to)) {
      const way: Tile[] = []
      for (let at: Tile | null = tile; at; at = before.get(tileKey(at.x, at.y))!) way.unshift(at)
      return way.slice(1)
    }
    for (const [dx, dy] of Object.values(DIRS)) {
      const next = { x: tile.x + dx, y: tile.y + dy }
      const key = tileKey(next.x, next.y)
      if (before.has(key) || (distance(next, to) && blocked(next.x, next.y))) continue
      before.set(key, tile)
      open.push(next)
    }
  }
  const way: Tile[] = []
  for (let { x, y } = from; x !== to.x || y !== to.y; way.push({ x, y })) {
    if (y !== to.y) y += Math.sign(to.y - y)
    else x += Math.sign(to.x - x)
  }
  return way
}

export function beginStep(walker: Walker, to: Tile): void {
  walker.ox = walker.x
  walker.oy = walker.y
  walker.x = to.x
  walker.y = to.y
  walker.prog = 0
}

/** Carries the current step on by a part of a tile; true when it is complete. */
export function carryOn(walker: Walker, part: number): boolean {
  walker.prog = Math.min(1, walker.prog + part)
  const done = walker.prog === 1
  walker.fx = done ? walker.x : lerp(walker.ox, walker.x, walker.prog)
  walker.fy = done ? walker.y : lerp(walker.oy, walker.y, walker.prog)
  return done
}
