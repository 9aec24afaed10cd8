// Who may enter a stage of the memory challenge, and with whom.
import { ENEMIES } from '../../core/content/foes.ts'
import { ELEMENT_KEYS, type ElementId } from '../../core/elements.ts'
import type { Game } from '../../world/game.ts'
import { PARTY } from '../../world/levels.ts'
import { vuskOf } from './record.ts'
import { ALL, seriesOf } from './stages.ts'
import type { VuskRecord, VuskSeries, VuskStage, VuskStageRecord } from './types.ts'

const TOLD_ELEMENTS = 3

export function vuskOpen(game: Game): boolean {
  return !!game.state.flags.vusk_met
}

export function vuskSeriesOpen(game: Game, { need }: VuskSeries): boolean {
  return vuskOpen(game) && (!need || !!game.state.flags[need])
}

/** The first stage of a series waits for its flag, every other one for a clear of the stage before. */
export function vuskUnlocked(game: Game, n: number): boolean {
  const stage = vuskStage(n)
  if (!stage) return false
  const { need } = seriesOf(stage)
  return stage.i === 1 ? !need || !!game.state.flags[need] : !!vuskRec(game, n - 1)?.clear
}

/** Who fights in a node. Until the player chose, the party begins and whoever else is there goes on. */
export function vuskTeam(game: Game, n: number, node: number): string[] {
  const { party, roster } = game.state
  const here = (keys: readonly string[]): string[] => keys.filter((key) => roster[key]).slice(0, PARTY)
  const chosen = vusk(game).team[n]
  if (chosen) return here(chosen[node] ?? [])
  if (!node) return here(party.slice(0, PARTY))
  const busy = vuskTeam(game, n, 0)
  return here([...new Set([...party.slice(PARTY), ...Object.keys(roster)])].filter((key) => !busy.includes(key)))
}

/** Chooses a node's team. Whoever is in it leaves the stage's other node. */
export function vuskSetTeam(game: Game, n: number, node: number, keys: readonly string[]): boolean {
  const stage = vuskStage(n)
  if (!stage?.nodes[node]) return false
  const list = [...new Set(keys)].filter((key) => game.state.roster[key]).slice(0, PARTY)
  vusk(game).team[n] = stage.nodes.map((_, i) => (i === node ? list : vuskTeam(game, n, i).filter((key) => !list.includes(key))))
  return true
}

export function vuskReady(game: Game, n: number): boolean {
  const nodes = vuskStage(n)?.nodes
  return !!nodes && vuskUnlocked(game, n) && nodes.every((_, node) => vuskTeam(game, n, node).length)
}

export function vusk(game: Game): VuskRecord {
  return vuskOf(game.state)
}

export function vuskStage(n: number): VuskStage | undefined {
  return ALL[n - 1]
}

/** The elements that the player is told to bring. */
export function vuskWeak({ rec, nodes }: VuskStage, node: number): ElementId[] {
  if (rec) return [...(rec[node] ?? [])]
  const weak = (nodes[node] ?? []).flatMap(({ waves }) => waves.flat().flatMap((id) => ENEMIES[id].weak))
  const count = (e: ElementId): number => weak.filter((other) => other === e).length
  return ELEMENT_KEYS.filter(count)
    .sort((a, b) => count(b) - count(a))
    .slice(0, TOLD_ELEMENTS)
}

export function vuskRec(game: Game, n: number): VuskStageRecord | undefined {
  return vusk(game).st[n]
}
