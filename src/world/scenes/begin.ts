// How a scene begins and goes on, and how a line of it is said.
import type { Game } from '../game.ts'
import type { ScriptRun, StepKinds } from '../script.ts'
import { say } from './reporting.ts'

/** A script that never waits goes on in the next frame. */
const STEPS_A_CALL = 500

export function beginScript(game: Game, run: ScriptRun, again: boolean): void {
  game.script = run
  game.skipping = false
  game.scene = { name: run.name, again, before: null }
}

/** Runs the script until it waits, ends or has had its share of the frame. */
export function advanceScript(game: Game): void {
  for (let left = STEPS_A_CALL; left > 0 && game.script && !game.pending && !game.fighting(); left--) {
    const run = game.script
    if (run.pc >= run.steps.length) {
      game.endScript()
      continue
    }
    const step = run.steps[run.pc++]
    if (game.runStep(step, run)) return
  }
}

export function sayLine(game: Game, step: string | StepKinds['one']): void {
  const line = typeof step === 'string' ? step : game.rng.pick(step.one)
  const bar = line.indexOf('|')
  say(game, line.slice(0, Math.max(0, bar)), line.slice(bar + 1))
}
