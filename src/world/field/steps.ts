// Steps from tile to tile, the same for the hero, for foes and for everybody who strolls.
import { lerp } from '../../core/math.ts'
import type { NpcEnt, Walking } from '../field.ts'
import type { Dir, Tile } from '../map-def.ts'

export type Walker = Tile & Walking

/** Steps between two tiles. */
export const distance = (a: Tile, b: Tile): number => Math.abs(a.x - b.x) + Math.abs(a.y - b.y)

/** The side of `from` on which `to` lies; along the larger difference, up or down when they are equal. */
export function towards(from: Tile, to: Tile): Dir {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  return Math.abs(dx) > Math.abs(dy) ? (dx > 0 ? 'right' : 'left') : dy > 0 ? 'down' : 'up'
}

/** Whoever is spoken to turns to the hero. */
export function face(npc: NpcEnt, hero: Tile): void {
  if (npc.def.dir !== 'fixed') npc.dir = towards(npc, hero)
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
