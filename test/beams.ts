// Solves the beam boards by turning their mirrors.
import type { EntOf } from '../src/world/field.ts'
import type { Game } from '../src/world/game.ts'
import { pyxisCoils, pyxisTrace, usePyxis } from '../src/world/other-worlds/grethax/beams.ts'

type Pyxis = EntOf<'pyxis'>

export const mirrorsOf = (game: Game, { def }: Pyxis): Pyxis[] =>
  game.map.ents.filter((ent): ent is Pyxis => ent.kind === 'pyxis' && ent.def.board === def.board && ent.def.role === 'r')

/** A shot would hit every node. */
export function beamHits(game: Game, emitter: Pyxis): boolean {
  const nodes = pyxisCoils(game, emitter.def.board)
  const { hits } = pyxisTrace(game, emitter)
  return nodes.length > 0 && nodes.every((node) => hits.has(node))
}

/** Turns the mirrors through all their positions until a shot would hit every node. */
export function aimBeam(game: Game, emitter: Pyxis, [mirror, ...others] = mirrorsOf(game, emitter)): boolean {
  if (!mirror) return beamHits(game, emitter)
  for (let turn = 0; turn < 4; turn++) {
    if (aimBeam(game, emitter, others)) return true
    usePyxis(game, mirror)
  }
  return false
}
