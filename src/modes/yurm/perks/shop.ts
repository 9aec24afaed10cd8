// Buying perks, the data bank, and the tasks of the bonds.
import type { Game } from '../../../world/game.ts'
import { listOf, oneOf, recordLike, text, yesNo } from '../../../world/saves/checks.ts'
import { ENVS } from '../envs/table.ts'
import { ITEMS } from '../items/table.ts'
import { type YurmMeta, yurmMeta } from '../meta/record.ts'
import { yurm } from '../run/record.ts'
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
  /**
   * Keys such as 'tromito:0'. A key enters done when a run fulfils the task and got when its
   * reward is taken, so the two lists together tell what still waits.
   */
  links: { done: string[]; got: string[] }
  bank: { got: string[] }
}

const texts = listOf(text)
// Perk ids are checked against the table, so renaming a perk makes the id in older saves unknown.
// The keys of tasks and bank steps are checked only as text.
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

/**
 * Gives 'envs0' for the first step of the environments. The keys are saved, so another format
 * would let paid steps be claimed again.
 */
const bankKey = (kind: BankKind, at: number): string => `${kind}${at}`

/** What the perks add to the stats of every unit. */
export function yurmPerkPow(game: Game): Partial<Record<PerkStat, number>> {
  const sum: Partial<Record<PerkStat, number>> = {}
  for (const id of yurm(game).perks?.on ?? []) {
    const { stat, v = 0 } = PERK[id] ?? {}
    // Perks without a stat add nothing. Two perks for one stat are summed: 0.12 and 0.18 give 0.3.
    if (stat) sum[stat] = (sum[stat] ?? 0) + v
  }
  return sum
}

function yurmBankReached(game: Game, kind: BankKind, at: number): boolean {
  const step = BANK_STEPS[kind]?.[at]
  // A position beyond the last step counts as not reached instead of failing.
  return step !== undefined && Object.keys(yurm(game).seen[kind] ?? {}).length >= step
}

/** Notes the tasks that the bonds of a cleared run have done, and tells which are new. */
export function yurmLinkCheck(game: Game, run: YurmRun, { cleared, bonds }: YurmSummary): string[] {
  const { done } = yurmPerks(game).links
  const strict = run.mode === 'standard' && run.tier >= HARD_FROM
  // A run that wasn't cleared checks no bonds at all.
  const fresh = (cleared ? LINK_BONDS : []).flatMap((bond) => {
    // A bond that the run didn't have gets -1, because 0 is already a real tier and would fulfil
    // the easiest task.
    const reached = bonds.find(({ k }) => k === bond)?.tier ?? -1
    const tasks = linkTasks(bond).filter(({ tier, hard }) => reached >= tier && (strict || !hard))
    return tasks.map(({ i }) => `${bond}:${i}`).filter((key) => !done.includes(key))
  })
  // Writes into the record's own list, so the next run that fulfils the same tasks reports nothing
  // new.
  done.push(...fresh)
  return fresh
}

/**
 * Keeps no track of what was paid. Both callers note their key before they call it, and that is
 * what prevents a second payment.
 */
function yurmTaskPaid(game: Game): string[] {
  const { jade, pts } = TASK_REWARD
  yurmMeta(game).asc.pts += pts
  return [`${pts} очков продвижения`, ...game.give({ jade })]
}

/**
 * Fills in the lists that an older or new record lacks, and so changes the record. yurmPerkOn and
 * yurmPerkPow read through yurm instead and cope with a missing list.
 */
export function yurmPerks(game: Game): YurmMeta & Kept {
  const record = yurmMeta(game)
  record.perks ??= { on: [] }
  record.links ??= { done: [], got: [] }
  record.bank ??= { got: [] }
  return record as YurmMeta & Kept
}

/**
 * Undefined means bought. All checks come before the notes are touched, so they can't drop below
 * zero here.
 */
export function yurmPerkBuy(game: Game, id: string): ReturnType<typeof yurmPerkCan> {
  const refusal = yurmPerkCan(game, id)
  if (refusal) return refusal
  const record = yurmPerks(game)
  record.notes -= PERK[id]!.cost
  record.perks.on.push(id)
}

/** Gives all perks back for what they have cost. */
export function yurmPerkReset(game: Game): void {
  const record = yurmPerks(game)
  // The set pays an id back once even if the list holds it twice, and an id that the table no
  // longer has gives 0.
  for (const id of new Set(record.perks.on)) record.notes += PERK[id]?.cost ?? 0
  record.perks.on = []
}

/** Something was met for the first time. */
export function yurmSeenAdd(game: Game, kind: SeenKind, id: string): void {
  const { seen } = yurm(game)
  seen[kind] ??= {}
  // Meeting something again leaves its entry alone, so the number of keys is the number of
  // different things met.
  seen[kind][id] ??= 1
}

export function yurmBankState(game: Game): { parts: Record<SeenKind, [met: number, all: number]>; pct: number } {
  const { seen } = yurm(game)
  const parts = Object.fromEntries(KINDS.map((kind) => [kind, [Object.keys(seen[kind] ?? {}).length, SIZES[kind]]])) as Record<
    SeenKind,
    [number, number]
  >
  const all = Object.values(parts)
  // Each kind is capped at its own size, so a surplus in one can't make up for gaps in another.
  // The percentage weighs single entries, not kinds, so a large table counts for more.
  const met = all.reduce((sum, [n, size]) => sum + Math.min(n, size), 0)
  return { parts, pct: Math.round((100 * met) / all.reduce((sum, [, size]) => sum + size, 0)) }
}

export function yurmBankClaim(game: Game, kind: BankKind, at: number): string[] | undefined {
  const { got } = yurmPerks(game).bank
  const key = bankKey(kind, at)
  // Positions start at zero, and a step can be claimed without the ones before it.
  if (got.includes(key) || !yurmBankReached(game, kind, at)) return undefined
  got.push(key)
  return yurmTaskPaid(game)
}

export function yurmLinkClaim(game: Game, key: string): string[] | undefined {
  const { done, got } = yurmPerks(game).links
  // Only a key that yurmLinkCheck has noted can be paid, so a made-up one is turned down here.
  if (!done.includes(key) || got.includes(key)) return undefined
  got.push(key)
  return yurmTaskPaid(game)
}

/** Tasks and steps of the bank whose reward waits. */
export function yurmClaimMore(game: Game): { links: number; bank: number } {
  const { links, bank } = yurmPerks(game)
  const steps = (Object.keys(BANK_STEPS) as BankKind[]).flatMap((kind) =>
    BANK_STEPS[kind].filter((_, at) => yurmBankReached(game, kind, at) && !bank.got.includes(bankKey(kind, at))),
  )
  return { links: links.done.filter((key) => !links.got.includes(key)).length, bank: steps.length }
}

/** Why a perk can't be bought. */
function yurmPerkCan(game: Game, id: string): 'target' | 'have' | 'locked' | 'notes' | undefined {
  const perk = PERK[id]
  if (!perk) return 'target'
  const { perks, notes } = yurmPerks(game)
  if (perks.on.includes(id)) return 'have'
  // Season perks stay shut until every permanent one is owned. This comes before the price, so a
  // player without notes is told 'locked' first.
  if (perk.tab === 's' && PERKS.some((other) => other.tab === 'p' && !perks.on.includes(other.id))) return 'locked'
  return notes < perk.cost ? 'notes' : undefined
}

/** Whether the player has a perk. */
export function yurmPerkOn(game: Game, id: string): boolean {
  return !!yurm(game).perks?.on.includes(id)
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
