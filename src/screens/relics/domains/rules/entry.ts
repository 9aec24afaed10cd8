// Whether a domain can be entered, how often, and where the stamina for it comes from.
import { calyxOf, type DomainKind, guideCalyxKind } from '../../../../core/content/calyx.ts'
import type { Game } from '../../../../world/game.ts'
import { echoLeft } from '../../../../world/growth/trace-loot.ts'
import { type DomainPref, guideState } from '../../../../world/guide/record.ts'
import { calyxOpen, tiersOpen } from '../../../../world/quests/domains.ts'
import { powerFromReserve, powerInfo, powerSync } from '../../../../world/rewards/stamina.ts'
import { RUNS } from './limits.ts'

export function domainKind(id: string): DomainKind | null {
  const calyx = calyxOf(id)
  return calyx ? guideCalyxKind(calyx) : null
}

/** Moves what is short of `need` out of the reserve and says how much; null when it stays short. */
export function powerAutoTake(game: Game, need: number): number | null {
  const short = powerShort(game, need)
  if (!short) return 0
  return (powerAuto(game) && powerFromReserve(game, short)) || null
}

export function domainRunCap(id: string): number {
  const kind = domainKind(id)
  return kind ? RUNS[kind] : 0
}

export function domainReady(game: Game, id: string, tier: number): 'closed' | 'tier' | null {
  const calyx = calyxOf(id)
  if (!calyx || !calyxOpen(game, calyx)) return 'closed'
  return tiersOpen(game)[tier] ? null : 'tier'
}

/** An echo whose rewards of this hour are gone is fought for nothing. */
export function domainFree(game: Game, id: string): boolean {
  return domainKind(id) === 'echo' && !echoLeft(game)
}

/** The most runs of one visit that can be paid now. */
export function domainRunMax(game: Game, id: string, tier: number): number {
  if (domainReady(game, id, tier)) return 0
  const cap = domainRunCap(id)
  if (cap === 1) return 1
  const { cur, res } = powerInfo(game)
  return Math.min(cap, Math.floor((cur + (powerAuto(game) ? res : 0)) / calyxOf(id)!.cost))
}

export function domainPref(game: Game, id: string): DomainPref {
  return { ...(guideState(game).runs[id] ?? { n: 1, tier: 0 }) }
}

export function setDomainPref(game: Game, id: string, n: number, tier: number): void {
  guideState(game).runs[id] = { n: Math.max(1, Math.trunc(n) || 1), tier: Math.max(0, Math.trunc(tier) || 0) }
}

export function powerAuto(game: Game): boolean {
  return guideState(game).autoPower !== false
}

export function setPowerAuto(game: Game, on: boolean): void {
  guideState(game).autoPower = on
}

export function powerShort(game: Game, need: number): number {
  return Math.max(0, need - powerSync(game).power)
}
