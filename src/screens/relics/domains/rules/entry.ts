// Whether a domain can be entered, how often, and where the stamina for it comes from.
import { calyxOf, type DomainKind, guideCalyxKind } from '../../../../core/content/calyx.ts'
import { extend } from '../../../../core/extend.ts'
import { Game } from '../../../../world/game.ts'
import type { DomainPref } from '../../../../world/guide/record.ts'
import { RUNS } from './limits.ts'

export function domainKind(id: string): DomainKind | null {
  const calyx = calyxOf(id)
  return calyx ? guideCalyxKind(calyx) : null
}

/** Moves what is short of `need` out of the reserve and says how much; null when it stays short. */
export function powerAutoTake(game: Game, need: number): number | null {
  const short = game.powerShort(need)
  if (!short) return 0
  return (game.powerAuto() && game.powerFromReserve(short)) || null
}

const entry = extend(Game, {
  domainRunCap(id: string): number {
    const kind = domainKind(id)
    return kind ? RUNS[kind] : 0
  },

  domainReady(id: string, tier: number): 'closed' | 'tier' | null {
    const calyx = calyxOf(id)
    if (!calyx || !this.calyxOpen(calyx)) return 'closed'
    return this.tiersOpen()[tier] ? null : 'tier'
  },

  /** An echo whose rewards of this hour are gone is fought for nothing. */
  domainFree(id: string): boolean {
    return domainKind(id) === 'echo' && !this.echoLeft()
  },

  /** The most runs of one visit that can be paid now. */
  domainRunMax(id: string, tier: number): number {
    if (this.domainReady(id, tier)) return 0
    const cap = this.domainRunCap(id)
    if (cap === 1) return 1
    const { cur, res } = this.powerInfo()
    return Math.min(cap, Math.floor((cur + (this.powerAuto() ? res : 0)) / calyxOf(id)!.cost))
  },

  domainPref(id: string): DomainPref {
    return { ...(this.guideState().runs[id] ?? { n: 1, tier: 0 }) }
  },

  setDomainPref(id: string, n: number, tier: number): void {
    this.guideState().runs[id] = { n: Math.max(1, Math.trunc(n) || 1), tier: Math.max(0, Math.trunc(tier) || 0) }
  },

  powerAuto(): boolean {
    return this.guideState().autoPower !== false
  },

  setPowerAuto(on: boolean): void {
    this.guideState().autoPower = on
  },

  powerShort(need: number): number {
    return Math.max(0, need - this.powerSync().power)
  },
})

type Entry = typeof entry
declare module '../../../../world/game.ts' {
  interface Game extends Entry {}
}
