// The ingredients in crates.
import { TUNING } from '../../core/tuning.ts'
import type { Game } from '../game.ts'
import type { Ingredient } from './recipes.ts'

export type Pool = readonly Ingredient[]

const CRATES = { station: ['metal', 'basic', 'phlog'], queklim: ['seed', 'water', 'gas'] } satisfies Record<string, Pool>
/** The guest town has the crates of the snow planet. */
const QUEKLIM_MAP = /^(j|u|ax)_/

export function givePicks(game: Game, picks: Pool): string[] {
  const items: Record<string, number> = {}
  for (const id of picks) items[id] = (items[id] ?? 0) + 1
  return game.give({ items })
}

/** Gives what a broken object holds, if anything, and tells it. */
export function synDestr(game: Game): string {
  const { rng } = game
  if (rng() >= TUNING.synDestr) return ''
  const pool = CRATES[QUEKLIM_MAP.test(game.map?.id ?? '') ? 'queklim' : 'station']
  const picks = [rng.pick(pool)]
  if (rng() < TUNING.synDestr2) picks.push(rng.pick(pool))
  return givePicks(game, picks).join(', ')
}
