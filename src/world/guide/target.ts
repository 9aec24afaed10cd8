// The build target: what one hero still needs to be fully grown, and how good the worn relics are.
import { ITEMS } from '../../core/content/items.ts'
import { expToNext } from '../../core/growth.ts'
import type { Game } from '../game.ts'
import { coneAscCost, coneBooks, coneCredits, coneFix, coneNeed, coneOf } from '../growth/cone-levels.ts'
import { ascCost } from '../growth/hero-ascension.ts'
import { expBooks } from '../growth/hero-levels.ts'
import type { Items } from '../growth/material-lines.ts'
import { ascOf } from '../growth/phases.ts'
import type { ExpBook } from '../growth/plan.ts'
import { type TraceNode, traceCost, traceNodes } from '../growth/trace-tree.ts'
import { traceNode } from '../growth/traces.ts'
import { MAX_LVL } from '../levels.ts'
import { guideBuild } from '../relics/builds.ts'
import { expCredits } from '../rewards/experience.ts'
import { relicsOf } from '../roster/stats.ts'
import { guideOwned, guideTarget } from './chosen.ts'
import { guideState } from './record.ts'
import { type GuideIndexRow, guideIndexRows, type IndexCategory, type NeedSource, needSource, setSource } from './sources.ts'

export interface TargetCost {
  items: Items
  credits: number
  exp: number
  coneExp: number
}

export interface TargetNeed extends NeedSource {
  /** An item, or "credits". */
  id: string
  need: number
  miss: number
}

export interface RelicScore {
  /** Sub-stats that suit the hero. */
  useful: number
  worn: number
  grade: string
}

const MAT_ORDER = ['asc', 'path', 'foe', 'echo', 'tracks']
const SCORE = [
  [18, 'S'],
  [14, 'A'],
  [10, 'B'],
  [5, 'C'],
  [0, 'D'],
] as const
const LAST_ASCENSION = 5

const recommended = ({ kind, id }: TraceNode): boolean => kind === 'bonus' || (kind === 'ability' && id !== 'basic')

const upTo = (from: number, to: number): number[] => Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i)

/** Experience from here to the highest level. */
const expLeft = ({ lvl, exp }: { lvl: number; exp: number }, toLeave: (level: number) => number): number =>
  Math.max(0, upTo(lvl, MAX_LVL - 1).reduce((sum, level) => sum + toLeave(level), 0) - exp)

const rank = (id: string): number => MAT_ORDER.indexOf(ITEMS[id]?.mat ?? '') * 100 + (ITEMS[id]?.tier ?? 0)

const largestOf = (books: readonly ExpBook[]): ExpBook => books.reduce((a, b) => (b.exp > a.exp ? b : a))

/** The experience that is paid for where so much is needed: no book is spent by halves. */
function inWholeBooks(needed: number, books: readonly ExpBook[]): number {
  const { exp } = largestOf(books)
  return exp * Math.ceil(needed / exp)
}

/** Experience that is short, in books of the largest kind. */
function inBooks(needed: number, books: readonly ExpBook[]) {
  const largest = largestOf(books)
  const held = books.reduce((sum, { exp, have }) => sum + exp * have, 0)
  return { id: largest.id, need: Math.ceil(needed / largest.exp), miss: Math.ceil((needed - held) / largest.exp) }
}

/** All that is still to be paid, whatever is held. A hero who isn't owned begins at nothing. */
export function targetCost(game: Game, key: string, recOnly?: boolean): TargetCost {
  const kit = game.kitOf(key)
  const entry = guideOwned(game, key) ? game.state.roster[key] : undefined
  const total: TargetCost = { items: {}, credits: 0, exp: 0, coneExp: 0 }
  const add = (cost: { credits: number; items: Items } | null): void => {
    total.credits += cost?.credits ?? 0
    for (const [id, n] of Object.entries(cost?.items ?? {})) total.items[id] = (total.items[id] ?? 0) + n
  }

  for (const node of traceNodes(kit)) {
    if (node.kind === 'tech' || ((recOnly ?? guideRecOnly(game)) && !recommended(node))) continue
    const level = (entry && traceNode(game, key, node.id)?.cur) ?? Number(node.kind === 'ability')
    for (const next of upTo(level + 1, node.max)) add(traceCost(kit, node.id, next))
  }

  for (const phase of upTo(entry ? ascOf(game, key) : 0, LAST_ASCENSION)) add(ascCost(game, key, phase))
  total.exp = expLeft(entry ?? { lvl: 1, exp: 0 }, expToNext)
  total.credits += expCredits(inWholeBooks(total.exp, expBooks(game)))

  const worn = coneOf(game, entry?.cone)
  if (!worn) return total
  const cone = coneFix(game, worn)
  for (const phase of upTo(cone.asc, LAST_ASCENSION)) add(coneAscCost(game, cone, phase))
  total.coneExp = expLeft(cone, (level) => coneNeed(cone, level))
  total.credits += coneCredits(inWholeBooks(total.coneExp, coneBooks(game)))
  return total
}

/** The rows of the index that serve the target. */
export function guideTargetIds(game: Game): Set<string> {
  const key = guideTarget(game)
  if (!key) return new Set()
  const { set, planar } = guideBuild(game.kitOf(key))
  const rows = [...targetNeeds(game, key).map(({ row }) => row), setSource(game, set), setSource(game, planar)]
  return new Set(rows.flatMap((row) => row?.id ?? []))
}

export function guideIndexList(game: Game, category: IndexCategory): GuideIndexRow[] {
  const wanted = guideTargetIds(game)
  return guideIndexRows(game, category).map((row) => ({ ...row, forTarget: wanted.has(row.id) }))
}

export function guideRecOnly(game: Game): boolean {
  return !!game.state.guide?.recOnly
}

export function setGuideRecOnly(game: Game, on: boolean): void {
  guideState(game).recOnly = on
}

/** Notes that a target lacks nothing; true the first time. */
export function guideTargetReached(game: Game, key: string): boolean {
  const record = guideState(game)
  if (record.done?.[key]) return false
  record.done = { ...record.done, [key]: true }
  return true
}

export function targetScore(game: Game, key: string): RelicScore {
  const worn = guideOwned(game, key) ? relicsOf(game, key) : []
  const { subs } = guideBuild(game.kitOf(key))
  const useful = worn.flatMap((relic) => relic.subs).filter(([stat]) => subs.includes(stat)).length
  return { useful, worn: worn.length, grade: worn.length ? SCORE.find(([least]) => useful >= least)![1] : '—' }
}

/** What is missing: materials by kind and tier, then books, aether and credits. */
export function targetNeeds(game: Game, key: string): TargetNeed[] {
  const { items, credits, exp, coneExp } = targetCost(game, key)
  const { state } = game
  const materials = Object.entries(items)
    .map(([id, need]) => ({ id, need, miss: need - (state.inv.items[id] ?? 0) }))
    .sort((a, b) => rank(a.id) - rank(b.id))
  const money = { id: 'credits', need: credits, miss: credits - state.credits }
  return [...materials, inBooks(exp, expBooks(game)), inBooks(coneExp, coneBooks(game)), money]
    .filter(({ miss }) => miss > 0)
    .map((need) => ({ ...need, ...needSource(game, need.id) }))
}
