// A blessing run under way: its Paths, and the health of those who take part in it.
import { clamp } from '../../core/math.ts'
import type { AllySpec, StatBlock } from '../../world/battle-options.ts'
import { allySpec } from '../../world/battles/party.ts'
import type { Game } from '../../world/game.ts'
import type { QuovRun } from '../../world/state.ts'
import { pathsOf } from './stored.ts'
import { blessingOf, PATHS, val } from './tables.ts'
import type { RunPathDef, RunPathId } from './types.ts'

/** A hero's stats with the maximum HP that blessings add. */
function quovSpecStats(game: Game, key: string): StatBlock {
  const stats = game.charStats(key)
  let more = 0
  for (const { id, lvl } of game.state.quov?.bless ?? []) {
    for (const { on, s, v = 0 } of blessingOf(id)?.fx ?? []) if (on === 'spec' && s === 'hpP') more += val(v, lvl)
  }
  return more ? { ...stats, hp: Math.round(stats.hp * (1 + more)) } : stats
}

/** The Paths that a run can follow, in the order in which they opened. */
export function quovPaths(game: Game): RunPathId[] {
  return pathsOf(game.state)
}

/** Who takes part and is still there: the party first, in its order. */
export function quovTeam(game: Game): string[] {
  const { quov, party, roster } = game.state
  const team = quov?.team.filter((key) => roster[key]) ?? []
  return [...party.filter((key) => team.includes(key)), ...team.filter((key) => !party.includes(key))]
}

export function quovHpOf(game: Game, key: string): { cur: number; max: number } {
  const max = quovSpecStats(game, key).hp
  return { cur: Math.min(game.state.quov?.hp[key] ?? max, max), max }
}

/** Heals whoever stands by a share of the maximum HP. */
export function quovHealTeam(game: Game, share: number): void {
  const { quov } = game.state
  if (!quov) return
  for (const key of quovTeam(game)) {
    const { cur, max } = quovHpOf(game, key)
    if (cur > 0) quov.hp[key] = clamp(Math.round(cur + max * share), 1, max)
  }
}

/** Whether healing would do anything for whoever stands. */
export function quovHurt(game: Game): boolean {
  return quovTeam(game).some((key) => {
    const { cur, max } = quovHpOf(game, key)
    return cur > 0 && cur < max
  })
}

/** Raises the fallen, to full health or to half of it, and counts them. */
export function quovReviveAll(game: Game, full = false): number {
  const { quov } = game.state
  const fallen = quovDowned(game)
  for (const key of fallen) {
    const { max } = quovHpOf(game, key)
    quov!.hp[key] = full ? max : Math.round(max / 2)
  }
  return fallen.length
}

export function quovDowned(game: Game): string[] {
  return game.state.quov ? quovTeam(game).filter((key) => quovHpOf(game, key).cur <= 0) : []
}

/** The team as a battle of the run receives it. Nobody gets up for it. */
export function quovPartySpecs(game: Game): AllySpec[] {
  return quovTeam(game).map((key) => {
    const stats = quovSpecStats(game, key)
    return { ...allySpec(game, key), stats, hp: quovHpOf(game, key).cur, energy: game.state.quov?.en[key] ?? 0 }
  })
}

/** The Path that the run follows. */
export function quovPath(game: Game): RunPathDef | undefined {
  const { quov } = game.state
  return quov ? PATHS[quov.path] : undefined
}

/** @public */
export function quovRun(game: Game): QuovRun | null {
  return game.state.quov
}
