// A blessing run as a whole: how it begins, who takes part in it, and how it is picked up again from a save.
import { clamp } from '../../core/math.ts'
import type { AllySpec, StatBlock } from '../../world/battle-options.ts'
import { allySpec } from '../../world/battles/party.ts'
import type { Game } from '../../world/game.ts'
import { PARTY } from '../../world/levels.ts'
import type { QuovRun } from '../../world/state.ts'
import { MAPS, QUOV_SCRIPTS } from '../../world/tables.ts'
import { forgetCrates } from './leftovers.ts'
import { pathsOf } from './stored.ts'
import { blessingOf, isRunPath, PATHS, TUN, val, worldOf } from './tables.ts'
import type { RunPathDef, RunPathId } from './types.ts'
import { quovWorldOpen } from './worlds-open.ts'

const OFFICE = 'vo_office'

/** A full bar is kept as nothing, so that it stays full when its hero grows. */
const byHero = <T>(team: readonly string[], value: T): Record<string, T> => Object.fromEntries(team.map((key) => [key, value]))

/** A hero's stats with the maximum HP that blessings add. */
function quovSpecStats(game: Game, key: string): StatBlock {
  const stats = game.charStats(key)
  let more = 0
  for (const { id, lvl } of game.state.quov?.bless ?? []) {
    for (const { on, s, v = 0 } of blessingOf(id)?.fx ?? []) if (on === 'spec' && s === 'hpP') more += val(v, lvl)
  }
  return more ? { ...stats, hp: Math.round(stats.hp * (1 + more)) } : stats
}

/** A stored run that can't go on costs only itself: its hero stands in the office, and the first test can begin anew. */
export function fixQuov(game: Game): void {
  const { state } = game
  if (state.quov && (state.quov.dom.layout !== state.map || !quovTeam(game).length)) state.quov = null
  if (state.quov) return
  if (state.quests.quov_beta === 'run') state.quests.quov_beta = 'enter'
  state.scenes = state.scenes?.filter((name) => !QUOV_SCRIPTS[name])
  if (MAPS[state.map]?.quov) Object.assign(state, { map: OFFICE, x: null, y: null })
}

/** A loaded run goes on where it was left: with a summary, a choice, or a defeat that was not yet admitted. */
export function quovGoOn(game: Game): void {
  const { quov } = game.state
  if (!quov || game.busy()) return
  if (!quov.result && quovDowned(game).length === quovTeam(game).length) {
    if (!quov.tut) {
      game.quovFail()
      return
    }
    quov.hp = byHero(quov.team, null)
  }
  game.quovFlush()
}

/** The Paths that a run can follow, in the order in which they opened. */
export function quovPaths(game: Game): RunPathId[] {
  return pathsOf(game.state)
}

/** Begins a run and enters its first domain. False when it can't begin; nothing has changed then. */
export function quovStart(
  game: Game,
  world: number,
  path: string,
  keys?: readonly string[],
  { tut = false }: { tut?: boolean } = {},
): boolean {
  const { state } = game
  const def = worldOf(world)
  if (!def || state.quov || !isRunPath(path)) return false
  if (!tut && !(quovWorldOpen(game, def) && quovPaths(game).includes(path))) return false
  const team = [...new Set(keys ?? state.party)].filter((key) => state.roster[key]).slice(0, PARTY)
  if (!team.length) return false
  forgetCrates(state)
  // The first domain is entered at once.
  const dom = { type: 'combat', layout: '', lvl: def.lvl, groups: {}, done: {}, used: {}, cleared: false, next: [] } as const
  state.quov = {
    world,
    path,
    team,
    hp: byHero(team, null),
    en: byHero(team, 0),
    d: -1,
    dom: { ...dom, next: [] },
    bless: [],
    curios: [],
    frag: TUN.fragStart,
    seen: [],
    tut,
    bank: 0,
    wins: 0,
    elites: 0,
    log: [],
  }
  if (tut) game.setQuest('quov_beta', 'run')
  game.sfx('warp')
  game.quovEnter(def.plan[0][0])
  return true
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

export function quovRun(game: Game): QuovRun | null {
  return game.state.quov
}
