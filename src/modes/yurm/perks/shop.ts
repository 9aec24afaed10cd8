// Buying perks, the data bank, and the tasks of the bonds.
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { listOf, oneOf, recordLike, text, yesNo } from '../../../world/saves/checks.ts'
import { ENVS } from '../envs/table.ts'
import { ITEMS } from '../items/table.ts'
import type { YurmMeta } from '../meta/record.ts'
import { savedFields } from '../run/stored.ts'
import { STRATS } from '../strats/table.ts'
import { BONDS } from '../tables/bonds.ts'
import { OPPONENTS } from '../tables/rivals.ts'
import { POOL } from '../tables/units.ts'
import type { YurmRun, YurmSummary } from '../types.ts'
import { BANK_STEPS, type BankKind, LINK_BONDS, linkTasks, PERK, PERKS, type PerkStat, TASK_REWARD } from './table.ts'

const HARD_FROM = 5

interface Kept {
  /** In the order in which they were bought. */
  perks: { on: string[] }
  links: { done: string[]; got: string[] }
  bank: { got: string[] }
}

const texts = listOf(text)
savedFields('record', {
  perks: recordLike({ on: [] }, { on: listOf(oneOf(...PERKS.map(({ id }) => id))) }),
  links: recordLike({ done: [], got: [] }, { done: texts, got: texts }),
  bank: recordLike({ got: [] }, { got: texts }),
  lastPlane1: yesNo,
})
savedFields('summary', { links: texts })

/** How many there are of everything that can be met. */
const SIZES = {
  strats: Object.keys(STRATS).length,
  envs: Object.keys(ENVS).length,
  items: Object.keys(ITEMS).length,
  kits: POOL.length,
  bonds: Object.keys(BONDS).length,
  opps: Object.keys(OPPONENTS).length,
}
export type SeenKind = keyof typeof SIZES
const KINDS = Object.keys(SIZES) as SeenKind[]

const bankKey = (kind: BankKind, at: number): string => `${kind}${at}`

/** What the perks add to the stats of every unit. */
export function yurmPerkPow(game: Game): Partial<Record<PerkStat, number>> {
  const sum: Partial<Record<PerkStat, number>> = {}
  for (const id of game.yurm().perks?.on ?? []) {
    const { stat, v = 0 } = PERK[id] ?? {}
    if (stat) sum[stat] = (sum[stat] ?? 0) + v
  }
  return sum
}

function yurmBankReached(game: Game, kind: BankKind, at: number): boolean {
  const step = BANK_STEPS[kind]?.[at]
  return step !== undefined && Object.keys(game.yurm().seen[kind] ?? {}).length >= step
}

/** Notes the tasks that the bonds of a cleared run have done, and tells which are new. */
export function yurmLinkCheck(game: Game, run: YurmRun, { cleared, bonds }: YurmSummary): string[] {
  const { done } = game.yurmPerks().links
  const strict = run.mode === 'standard' && run.tier >= HARD_FROM
  const fresh = (cleared ? LINK_BONDS : []).flatMap((bond) => {
    const reached = bonds.find(({ k }) => k === bond)?.tier ?? -1
    const tasks = linkTasks(bond).filter(({ tier, hard }) => reached >= tier && (strict || !hard))
    return tasks.map(({ i }) => `${bond}:${i}`).filter((key) => !done.includes(key))
  })
  done.push(...fresh)
  return fresh
}

function yurmTaskPaid(game: Game): string[] {
  const { jade, pts } = TASK_REWARD
  game.yurmMeta().asc.pts += pts
  return [`${pts} очков продвижения`, ...game.give({ jade })]
}

const shop = extend(Game, {
  yurmPerks(): YurmMeta & Kept {
    const record = this.yurmMeta()
    record.perks ??= { on: [] }
    record.links ??= { done: [], got: [] }
    record.bank ??= { got: [] }
    return record as YurmMeta & Kept
  },

  /** Whether the player has a perk. */
  yurmPerkOn(id: string): boolean {
    return !!this.yurm().perks?.on.includes(id)
  },

  /** Why a perk can't be bought. */
  yurmPerkCan(id: string): 'target' | 'have' | 'locked' | 'notes' | undefined {
    const perk = PERK[id]
    if (!perk) return 'target'
    const { perks, notes } = this.yurmPerks()
    if (perks.on.includes(id)) return 'have'
    if (perk.tab === 's' && PERKS.some((other) => other.tab === 'p' && !perks.on.includes(other.id))) return 'locked'
    return notes < perk.cost ? 'notes' : undefined
  },

  yurmPerkBuy(id: string): ReturnType<Game['yurmPerkCan']> {
    const refusal = this.yurmPerkCan(id)
    if (refusal) return refusal
    const record = this.yurmPerks()
    record.notes -= PERK[id]!.cost
    record.perks.on.push(id)
  },

  /** Gives all perks back for what they have cost. */
  yurmPerkReset(): void {
    const record = this.yurmPerks()
    for (const id of new Set(record.perks.on)) record.notes += PERK[id]?.cost ?? 0
    record.perks.on = []
  },

  /** Something was met for the first time. */
  yurmSeenAdd(kind: SeenKind, id: string): void {
    const { seen } = this.yurm()
    seen[kind] ??= {}
    seen[kind][id] ??= 1
  },

  yurmBankState(): { parts: Record<SeenKind, [met: number, all: number]>; pct: number } {
    const { seen } = this.yurm()
    const parts = Object.fromEntries(KINDS.map((kind) => [kind, [Object.keys(seen[kind] ?? {}).length, SIZES[kind]]])) as Record<
      SeenKind,
      [number, number]
    >
    const all = Object.values(parts)
    const met = all.reduce((sum, [n, size]) => sum + Math.min(n, size), 0)
    return { parts, pct: Math.round((100 * met) / all.reduce((sum, [, size]) => sum + size, 0)) }
  },

  yurmBankClaim(kind: BankKind, at: number): string[] | undefined {
    const { got } = this.yurmPerks().bank
    const key = bankKey(kind, at)
    if (got.includes(key) || !yurmBankReached(this, kind, at)) return undefined
    got.push(key)
    return yurmTaskPaid(this)
  },

  yurmLinkClaim(key: string): string[] | undefined {
    const { done, got } = this.yurmPerks().links
    if (!done.includes(key) || got.includes(key)) return undefined
    got.push(key)
    return yurmTaskPaid(this)
  },

  /** Tasks and steps of the bank whose reward waits. */
  yurmClaimMore(): { links: number; bank: number } {
    const { links, bank } = this.yurmPerks()
    const steps = (Object.keys(BANK_STEPS) as BankKind[]).flatMap((kind) =>
      BANK_STEPS[kind].filter((_, at) => yurmBankReached(this, kind, at) && !bank.got.includes(bankKey(kind, at))),
    )
    return { links: links.done.filter((key) => !links.got.includes(key)).length, bank: steps.length }
  },
})

type Shop = typeof shop
declare module '../../../world/game.ts' {
  interface Game extends Shop {}
}
declare module '../types.ts' {
  interface YurmRecord extends Partial<Kept> {
    /** The last run came to its second plane. */
    lastPlane1?: boolean
  }
  interface YurmSummary {
    /** Tasks of the bonds that the run has done. */
    links?: string[]
  }
}
