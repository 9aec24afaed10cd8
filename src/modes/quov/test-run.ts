// A run in its first domain, for tests of its rules.
import { playerWith } from '../../battle/test-story-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import type { Game } from '../../world/game.ts'
import type { QuovRun } from '../../world/state.ts'
import { quovStart } from './begin.ts'
import { CURIOS } from './tables.ts'
import type { CurioRules, RunPathId } from './types.ts'

export interface TestRun {
  world?: number
  path?: RunPathId
  /** All the Paths that are open. */
  paths?: RunPathId[]
  seed?: number
  lvl?: number
}

/** The heroes are strong enough for every world. */
export function testRun({ world = 1, path = 'glaiqua', paths = [path], seed = 1, lvl = 80 }: TestRun = {}): {
  game: Game
  run: QuovRun
} {
  const game = playerWith(['grobrax', 'dashas', 'veklaith', 'kaiskyn'], lvl, 0, seed)
  const { state } = game
  const flags = 'quov_open quov_clear_1 first_trikeshal quov_clear_2 first_tresodrun quov_clear_3 ending'.split(' ')
  for (const flag of flags) state.flags[flag] = true
  state.quovPaths = [...paths]
  quovStart(game, world, path)
  game.events = []
  return { game, run: state.quov! }
}

/** Holds the curio that has this rule, without what it does at once. */
export function hold(run: QuovRun, rule: keyof CurioRules): string {
  const { id, uses = null } = CURIOS.find((row) => row.run?.[rule] !== undefined)!
  run.curios.push({ id, uses, broken: false })
  return id
}

/** Wins the battle that is on. */
export function win(game: Game): void {
  const battle = game.battle!
  battle.start()
  for (let i = 0; i < 1500 && !battle.over; i++) autoStep(battle)
  game.endBattle()
}

export const toasts = (game: Game): string[] => game.events.flatMap((event) => (event.t === 'toast' ? event.text : []))
