// Arenas for trials: one that begins where it is wanted, and one that is played again from the orders it was given.
import { Arena } from '../../arena/arena.ts'
import { type HdRunOptions, newRun } from '../../run/new-run.ts'
import type { HdCommand } from '../../types.ts'

export interface ArenaOptions extends HdRunOptions {
  wave?: number
  /** Of every hero, with as many points to spend. */
  lvl?: number
  gold?: number
}

/** An order, and the tick before which it was given. */
export type CommandLog = [tick: number, command: HdCommand][]

export function setupArena({ wave, lvl, gold, ...options }: ArenaOptions): Arena {
  const run = newRun(options)
  if (wave) run.wave = wave
  for (const player of run.players) {
    if (lvl) player.lvl = player.pts = lvl
    if (gold) player.gold = gold
  }
  return new Arena({ run })
}

/** Writes down every order that the arena gets from now on. */
export function recordCmds(A: Arena): CommandLog {
  const log: CommandLog = []
  const pass = A.cmd.bind(A)
  A.cmd = (command) => {
    log.push([A.tick, structuredClone(command)])
    pass(command)
  }
  return log
}

/** Plays the arena up to that tick, or to its end, with the recorded orders. */
export function replayLog(A: Arena, log: Readonly<CommandLog>, ticks: number, onTick?: (A: Arena) => void): Arena {
  let next = 0
  while (A.tick < ticks && !A.over) {
    for (; log[next]?.[0] === A.tick; next++) A.cmd(log[next][1])
    A.step()
    A.events.length = 0
    onTick?.(A)
  }
  return A
}
