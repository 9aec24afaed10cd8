// How a scene begins, and how a line of it is said.
import type { Game } from '../game.ts'
import type { ScriptRun, StepKinds } from '../script.ts'
import { say } from './reporting.ts'

export function beginScript(game: Game, run: ScriptRun, again: boolean): void {
  game.script = run
  game.skipping = false
  game.scene = { name: run.name, again, before: null }
}

export function sayLine(game: Game, step: string | StepKinds['one']): void {
  const line = typeof step === 'string' ? step : game.rng.pick(step.one)
  const bar = line.indexOf('|')
  say(game, line.slice(0, Math.max(0, bar)), line.slice(bar + 1))
}
