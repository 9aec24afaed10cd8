// How the pet stands, turns and steps, on the hero's heels and on its own strolls.
import { entAt } from '../../../world/field/obstacles.ts'
import { beginStep, distance } from '../../../world/field/steps.ts'
import type { Game } from '../../../world/game.ts'
import type { Dir, Tile } from '../../../world/map-def.ts'
import type { PetFollower } from './table.ts'

/** A longer step is a jump. */
const LONGEST_STEP = 3

/** Along the larger difference; sideways when they are equal, as a cat looks best in profile. */
function facing(from: Tile, to: Tile): Dir {
  const [dx, dy] = [to.x - from.x, to.y - from.y]
  if (Math.abs(dx) >= Math.abs(dy)) return dx > 0 ? 'right' : 'left'
  return dy > 0 ? 'down' : 'up'
}

export const restingOn = ({ x, y }: Tile) => ({ x, y, ox: x, oy: y, fx: x, fy: y, prog: 1 })

export function petLeader(game: Game): string {
  return game.kitOf(game.state.party[0])
}

/** A tile on which the pet doesn't settle of its own will. */
export function petBlocked(game: Game, x: number, y: number): boolean {
  return game.blocked(x, y) || !!entAt(game, x, y, ({ kind }) => kind === 'exit' || kind === 'trigger')
}

export function petFace(game: Game, pet: PetFollower): void {
  if (distance(pet, game.player)) pet.dir = facing(pet, game.player)
}

/** `follow` marks a step that counts as walked together. */
export function petStep(pet: PetFollower, x: number, y: number, follow: boolean): void {
  const to = { x, y }
  if (distance(pet, to) > LONGEST_STEP) {
    Object.assign(pet, restingOn(to))
    return
  }
  pet.dir = facing(pet, to)
  pet.walked = follow
  beginStep(pet, to)
}
