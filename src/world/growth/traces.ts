// A hero's traces: what is raised, what can be raised next, and how a battle receives them.
import { ITEMS } from '../../core/content/items.ts'
import type { StatKey } from '../../core/content/stats.ts'
import { TRACES } from '../../core/content/traces.ts'
import { extend } from '../../core/extend.ts'
import { type TracedAbility, traceEidUp } from '../../core/trace-levels.ts'
import type { TraceSpec } from '../battle-options.ts'
import { Game } from '../game.ts'
import { addItem } from '../rewards/give.ts'
import { clampHp } from '../roster/health.ts'
import type { TraceRecord } from '../state.ts'
import type { Items } from './material-lines.ts'
import { gateOk, statAsc } from './phases.ts'
import { pay, shortOf } from './plan.ts'
import { ABILITY_IDS, abilityGate, TEARS_RATE } from './trace-tables.ts'
import { freshTraces, presetTraces, type TraceCost, type TraceNode, traceCost, traceNodes } from './trace-tree.ts'

export interface TraceNodeState {
  node: TraceNode
  /** The level; of a node without levels 1 or 0. */
  cur: number
  max: number
  /** The next level, 0 at the maximum, with its gate and its cost. */
  to: number
  gate: number
  /** Gates ask for phases of ascension; a guest, who has none, goes by the level. */
  phased: boolean
  cost: TraceCost | null
  /** Levels that eidolons add. */
  up: number
  /** Tears that stand in for the Path materials that are short. */
  tears: number
  ok: boolean
  why: 'max' | 'lvl' | 'pre' | 'credits' | 'mats' | null
}

const MOST_EIDOLONS = 6
const RANK = { ability: 0, bonus: 1, stat: 2, tech: 3 }

/** What is really taken for a cost: Path materials as far as they are held, and tears for the rest. */
function withTears(cost: Items, held: Items): Items {
  const items = { ...cost }
  for (const id of shortOf(cost, held)) {
    const { mat, tier = 1 } = ITEMS[id]
    if (mat !== 'path') continue
    items[id] = held[id] ?? 0
    items.tears = (items.tears ?? 0) + (cost[id] - items[id]) * TEARS_RATE[tier]
  }
  return items
}

/** The traces that count, without storing anything. A guest has all that its level allows. */
function tracesOf(game: Game, key: string): TraceRecord {
  const { guest, lvl, tr } = game.state.roster[key]
  const kit = game.kitOf(key)
  return guest ? presetTraces(kit, lvl) : (tr?.[kit] ?? freshTraces())
}

function traceKits(key: string): string[] {
  return key === 'grobrax' ? ['grobrax', 'grobrax_p'] : [key]
}

/** The stored record of the hero's current kit. */
export function traceOf(game: Game, key: string): TraceRecord {
  const entry = game.state.roster[key]
  const kit = game.kitOf(key)
  entry.tr ??= {}
  entry.tr[kit] ??= freshTraces()
  return entry.tr[kit]
}

/** Raises all that can be paid: abilities first, the cheaper step first. Tells how many steps that took. @public */
export function autoTraces(game: Game, key: string): number {
  const rank = ({ node, cost }: TraceNodeState): number => RANK[node.kind] * 1e9 + (cost?.credits ?? 0)
  for (let steps = 0; ; steps++) {
    const open = traceNodes(game.kitOf(key)).flatMap(({ id }) => traceNode(game, key, id) ?? [])
    const [next] = open.filter(({ ok }) => ok).sort((a, b) => rank(a) - rank(b))
    if (!next || !game.trace(key, next.node.id)) return steps
  }
}

/** With what eidolons add. */
export function traceLevel(game: Game, key: string, ability: TracedAbility): number {
  return (game.state.roster[key] && traceSpec(game, key)?.[ability]) ?? 1
}

export function traceNode(game: Game, key: string, id: string): TraceNodeState | null {
  const entry = game.state.roster[key]
  const kit = game.kitOf(key)
  const node = entry && traceNodes(kit).find((other) => other.id === id)
  if (!node) return null
  const { lv, on } = tracesOf(game, key)
  const ability = node.kind === 'ability'
  const cur = ability ? lv[node.id] : Number(node.kind === 'tech' || on.includes(id))
  const up = ability ? traceEidUp(kit, entry.eid)[node.id] : 0
  const stands = { node, cur, max: node.max, up, phased: statAsc(game, key) !== undefined }
  if (cur >= node.max) return { ...stands, to: 0, gate: node.gate, cost: null, tears: 0, ok: false, why: 'max' }

  const to = cur + 1
  const gate = ability ? abilityGate(id, to) : node.gate
  const cost = traceCost(kit, id, to)
  const { credits, inv } = game.state
  const taken = withTears(cost?.items ?? {}, inv.items)
  let why: TraceNodeState['why'] = null
  if (!gateOk(game, key, gate)) why = 'lvl'
  else if (node.pre && !on.includes(node.pre)) why = 'pre'
  else if (cost && credits < cost.credits) why = 'credits'
  else if (!cost || shortOf(taken, inv.items).length) why = 'mats'
  return { ...stands, to, gate, cost, tears: taken.tears ?? 0, ok: !why, why }
}

/** A shadow of a Path opens an eidolon of the player's hero on that Path. */
export function useShadow(game: Game, id: string): boolean {
  const { roster, inv, mcPath } = game.state
  const hero = roster.grobrax
  if (ITEMS[id]?.mat !== 'shadow' || !hero || !inv.items[id]) return false
  const kit = TRACES.grobrax.shadow === id ? 'grobrax' : 'grobrax_p'
  const count = kit === mcPath ? hero.eid : (hero.eidBy?.[kit] ?? 0)
  if (count >= MOST_EIDOLONS) return false
  if (kit === mcPath) {
    hero.eidSeen ??= count
    hero.eid++
  } else hero.eidBy = { ...hero.eidBy, [kit]: count + 1 }
  addItem(game, id, -1)
  return true
}

/** Replaces the hero's traces for free: by none, by all, or by those that the level allows. */
export function fillTraces(game: Game, key: string, mode: 'reset' | 'all' | 'cap' = 'cap'): boolean {
  const entry = game.state.roster[key]
  if (!entry) return false
  for (const kit of traceKits(key)) {
    if (!TRACES[kit]) continue
    entry.tr ??= {}
    entry.tr[kit] = mode === 'reset' ? freshTraces() : presetTraces(kit, mode === 'all' ? Infinity : entry.lvl)
  }
  clampHp(game, key)
  return true
}

export function traceStats(game: Game, key: string): [stat: StatKey, value: number][] {
  const { on } = tracesOf(game, key)
  return traceNodes(game.kitOf(key)).flatMap((node) =>
    node.kind === 'stat' && on.includes(node.id) ? [[node.stat, node.value]] : [],
  )
}

/** With `floor`, at least what a hero of that level may have. */
export function traceSpec(game: Game, key: string, floor = 0): TraceSpec | null {
  const kit = game.kitOf(key)
  if (!TRACES[kit]) return null
  const { lvl, eid } = game.state.roster[key]
  const own = tracesOf(game, key)
  const lent = floor > lvl ? presetTraces(kit, floor) : own
  const levels = traceEidUp(kit, eid)
  for (const ability of ABILITY_IDS) levels[ability] += Math.max(own.lv[ability], lent.lv[ability])
  return { on: [...new Set([...own.on, ...lent.on])], ...levels }
}

/** For a hero who is only lent. */
export function traceTrialSpec(kit: string, lvl: number): TraceSpec | null {
  if (!TRACES[kit]) return null
  const { lv, on } = presetTraces(kit, lvl)
  return { on, ...lv }
}

const traces = extend(Game, {
  /** Raises a node by one step. */
  trace(key: string, id: string): boolean {
    const step = traceNode(this, key, id)
    if (!step?.ok || !step.cost) return false
    pay(this.state, step.cost.credits, withTears(step.cost.items, this.state.inv.items))
    const record = traceOf(this, key)
    if (step.node.kind === 'ability') record.lv[step.node.id] = step.to
    else record.on.push(id)
    clampHp(this, key)
    this.emit({ t: 'trace', key, id, lv: step.to })
    return true
  },
})

type Traces = typeof traces
declare module '../game.ts' {
  interface Game extends Traces {}
}
declare module '../script.ts' {
  interface EventKinds {
    /** A node of the traces was raised. */
    trace: { key: string; id: string; lv: number }
  }
}
