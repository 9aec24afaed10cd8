// The tree of a kit's traces, the price of each step, and trees that are filled in without paying.
import type { StatKey } from '../../core/content/stats.ts'
import { TRACES } from '../../core/content/traces.ts'
import { afterLangSwitch } from '../../core/english/tables.ts'
import { inLang } from '../../core/language.ts'
import { type TracedAbility, WRITTEN_FOR } from '../../core/trace-levels.ts'
import { TUNING } from '../../core/tuning.ts'
import type { TraceRecord } from '../state.ts'
import { kitGrowth } from './kit-growth.ts'
import { type Items, tiered } from './material-lines.ts'
import {
  ABILITY_IDS,
  BASIC_ROWS,
  BONUS_GATES,
  STAT_ROWS,
  TRACE_ABILITIES,
  TRACE_COSTS,
  TRACE_STAT_TITLE,
  traceAbilityCap,
} from './trace-tables.ts'

interface NodeBase {
  title: string
  max: number
  gate: number
  /** The node that comes before. */
  pre?: string
}

/**
 * `kind` tells the variants apart. Only an ability has levels, kept in `lv` of the record; a bonus
 * or a stat is kept by its id in `on`, and the technique is not stored at all.
 */
export type TraceNode = NodeBase &
  (
    | { kind: 'ability'; id: TracedAbility }
    | { kind: 'tech'; id: 'tech' }
    | { kind: 'bonus'; id: string; text: string }
    | { kind: 'stat'; id: string; stat: StatKey; value: number }
  )

export interface TraceCost {
  credits: number
  items: Items
}

const trees = new Map<string, readonly TraceNode[]>()
// The titles are put into the nodes when a tree is built, so a kept tree would go on showing the
// former language.
afterLangSwitch(() => trees.clear())

/**
 * The id of a stat node is its place in the kit's list, from `s1` on. Records keep these ids, so a
 * changed order would give a raised node another meaning.
 */
function buildTree(kit: string): TraceNode[] {
  const gates = Object.entries(BONUS_GATES)
  return [
    ...ABILITY_IDS.map((id): TraceNode => ({ id, kind: 'ability', title: TRACE_ABILITIES[id], max: WRITTEN_FOR[id], gate: 1 })),
    { id: 'tech', kind: 'tech', title: inLang('Техника'), max: 1, gate: 1 },
    ...(TRACES[kit].bonus ?? []).map(([title, text, pre], i): TraceNode => {
      // Pairs by position: the first bonus gets `a2` and gate 30, the second `a4` and 50, the
      // third `a6` and 70. There is no gate for a fourth, and unpacking it would throw.
      const [id, gate] = gates[i]
      return { id, kind: 'bonus', title, text, max: 1, gate, pre }
    }),
    ...kitGrowth(kit).stats.map(
      ([stat, value, gate, pre], i): TraceNode => ({
        id: `s${i + 1}`,
        kind: 'stat',
        title: TRACE_STAT_TITLE[stat] ?? stat,
        stat,
        value,
        max: 1,
        gate,
        pre,
      }),
    ),
  ]
}

/** In the chosen language; empty for a kit without traces. */
export function traceNodes(kit: string): readonly TraceNode[] {
  if (!TRACES[kit]) return []
  const tree = trees.get(kit) ?? buildTree(kit)
  trees.set(kit, tree)
  return tree
}

/**
 * Basic attack to level 2 is priced by row `g3`, a skill to level 2 by `g2`, a stat behind gate 30
 * by `g3`, and a bonus by its own id. The technique gives `tech`, which has no row.
 */
function rowName(node: TraceNode, level: number): string {
  if (node.kind === 'ability') return node.id === 'basic' ? BASIC_ROWS[level] : `g${level}`
  return node.kind === 'stat' ? STAT_ROWS[node.gate] : node.id
}

/** The price of bringing a node to a level. `raw` tells the credits before `trCredit`. */
export function traceCost(kit: string, id: string, level: number, raw = false): TraceCost | null {
  const node = traceNodes(kit).find((other) => other.id === id)
  if (!node) return null
  const { cost, mats } = kitGrowth(kit)
  const row = TRACE_COSTS[cost][rowName(node, level)]
  // No row means that the step can't be bought. `traceNode` reports such a step as 'mats' if the
  // node is not yet at its maximum.
  if (!row) return null
  // The order is fixed: Path material, foe material, echo.
  const [path, foe, echo] = mats
  return {
    credits: raw ? row.cr : Math.round(row.cr * TUNING.trCredit),
    items: {
      ...tiered(foe, row.foe),
      ...tiered(path, row.path),
      ...(row.echo && { [echo]: row.echo }),
      ...(row.tracks && { tracks: row.tracks }),
    },
  }
}

/**
 * A function and not a constant, because `Game.trace` changes the record in place and heroes must
 * not share one.
 */
export const freshTraces = (): TraceRecord => ({ lv: { basic: 1, skill: 1, ult: 1, talent: 1 }, on: [] })

/** All that a level allows; with `Infinity`, everything. */
export function presetTraces(kit: string, level: number): TraceRecord {
  const record = freshTraces()
  for (const ability of ABILITY_IDS) record.lv[ability] = traceAbilityCap(ability, level)
  const allowed = traceNodes(kit).filter(({ kind, gate }) => (kind === 'bonus' || kind === 'stat') && gate <= level)
  // Goes over the nodes until a pass adds nothing, since a node may be listed ahead of the one it
  // waits for. Starting at -1 lets the first pass run on an empty list. A node whose `pre` is not
  // allowed stays out.
  for (let before = -1; before < record.on.length; ) {
    before = record.on.length
    for (const { id, pre } of allowed) if (!record.on.includes(id) && (!pre || record.on.includes(pre))) record.on.push(id)
  }
  return record
}
