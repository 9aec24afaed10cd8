// Whatever a hero, a cone or a trace needs can be got, and from the place that the screens name.
import { expect, test } from 'vitest'
import '../src/rules.ts'
import { CALYX_TIERS } from '../src/core/content/calyx.ts'
import { CONES } from '../src/core/content/cones.ts'
import { CHARS } from '../src/core/content/heroes.ts'
import { ITEMS } from '../src/core/content/items.ts'
import { invDelta, invSnap } from '../src/screens/relics/domains/rules/gains.ts'
import { LAST_PHASE } from '../src/world/growth/asc-table.ts'
import { coneAscCost } from '../src/world/growth/cone-levels.ts'
import { ascCost } from '../src/world/growth/hero-ascension.ts'
import { traceSource } from '../src/world/growth/material-lines.ts'
import { matPlan } from '../src/world/growth/materials.ts'
import { traceCost, traceNodes } from '../src/world/growth/trace-tree.ts'
import { needSource } from '../src/world/guide/sources.ts'
import { calyxOpen } from '../src/world/quests/domains.ts'
import { richGame } from '../src/world/test-rich-save.ts'

const game = richGame()
const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i)
const phases = upTo(LAST_PHASE)
const needed = new Set(
  [
    ...Object.keys(game.state.roster).flatMap((key) => phases.map((phase) => ascCost(game, key, phase))),
    ...Object.keys(CONES).flatMap((id) => phases.map((phase) => coneAscCost(game, { ...game.state.inv.cones[0], id }, phase))),
    ...Object.keys(CHARS).flatMap((kit) =>
      traceNodes(kit).flatMap(({ id }) => upTo(11).map((level) => traceCost(kit, id, level))),
    ),
  ].flatMap((cost) => Object.keys(cost?.items ?? {})),
)

/** Where the few materials come from that no domain pays. */
const ELSEWHERE: readonly (readonly [ids: RegExp, told: RegExp])[] = [
  [/^(asc_ecto|tracks)$/, /проводник|Хидрескан/i],
  [/^(scion|artifex)\d$/, /обмен/i],
]

test.each([...needed, 'exp1', 'aether2', 'credits'])('%s has a source', (id) => {
  const { row } = needSource(game, id)
  if (!row) {
    const [, told] = ELSEWHERE.find(([ids]) => ids.test(id)) ?? []
    expect(traceSource(id)).toMatch(told ?? 'a domain that pays it')
    if (!ITEMS[id].line) return
    game.state.inv.items = { legion1: 100 }
    expect(matPlan(game, { [id]: 1 })).not.toBeNull()
    return
  }
  if (row.c.need) game.state.flags[row.c.need] = true
  expect([calyxOpen(game, row.c), row.place], row.id).toEqual([true, expect.stringMatching(/./)])
  game.state.inv.items = {}
  const before = invSnap(game)
  for (const run of upTo(80)) {
    game.state.echoClaims = 0
    game.calyxReward({ id: row.id, tier: run % CALYX_TIERS.length, cost: 0 })
  }
  const { items, credits } = invDelta(game, before)
  expect(id === 'credits' ? credits : items[id], `${row.id} pays it`).toBeGreaterThan(0)
})
