/*
 * Checks the trace trees and the texts about their materials against the content tables. The first
 * test takes the layout of each kit, looks at the distances and then walks it by arrow keys. The
 * other two ask `traceSource` where materials come from: one gathers the cost of every node level,
 * the other compares the places named with the tables behind them.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { CALYX } from '../../../core/content/calyx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import { ITEMS } from '../../../core/content/items.ts'
import { TRACE_FOE_OF_FAMILY, TRACES } from '../../../core/content/traces.ts'
import { TRACE_FOE_LINES, traceSource } from '../../../world/growth/material-lines.ts'
import { traceCost, traceNodes } from '../../../world/growth/trace-tree.ts'
import { SUPPLY } from '../../supply/shop/goods.ts'
import { AREA, nodeToward, traceLayout } from './layout.ts'

test('in every tree the nodes stand apart, inside the area, and the arrows reach them all', () => {
  for (const kit of Object.keys(TRACES)) {
    const layout = traceLayout(kit)
    const points = layout.ids.map((id) => layout.pos[id])
    expect(new Set(points.map(({ x, y }) => `${x} ${y}`)).size, kit).toBe(points.length)
    // A node needs 9 pixels around its centre: x may run from 195 to 425 in an area from 186 to
    // 434.
    expect(
      points.filter(({ x, y }) => x - 9 < AREA.x || x + 9 > AREA.x + AREA.w || y + 9 > AREA.y + AREA.h),
      kit,
    ).toEqual([])
    const reached = new Set(['skill'])
    // A Set's loop also visits members added on the way, so this spreads from the skill until
    // nothing new turns up. Where no node lies in a direction, `?? id` adds a member it already
    // has.
    for (const id of reached)
      for (const dir of ['left', 'right', 'up', 'down'] as const) reached.add(nodeToward(layout, id, dir) ?? id)
    expect(reached, kit).toEqual(new Set(layout.ids))
  }
})

test('whatever a trace costs has a source to tell', () => {
  const costs = Object.keys(TRACES).flatMap((kit) =>
    traceNodes(kit).flatMap(({ id, max }) => Array.from({ length: max }, (_, i) => traceCost(kit, id, i + 1))),
  )
  const items = new Set(['tears', 'exp1', 'exp2', 'exp3', ...costs.flatMap((cost) => Object.keys(cost?.items ?? {}))])
  expect([...items].filter((id) => !traceSource(id))).toEqual([])
})

test('a source names the golden domains and the supply shop for just the materials that they give', () => {
  const foes = CALYX.filter(({ reward }) => ['exp', 'credits', 'aether'].includes(reward)).flatMap(({ pool = [] }) => pool)
  const paid = foes.flatMap((foe) => TRACE_FOE_OF_FAMILY[ENEMIES[foe].fam] ?? [])
  const sold = SUPPLY.embers.flatMap(({ ref }) => (ITEMS[ref]?.mat === 'foe' ? ITEMS[ref].line : []))
  // Each line is asked about through its item ending in 1.
  const naming = (place: string) =>
    new Set(Object.keys(TRACE_FOE_LINES).filter((line) => traceSource(`${line}1`).includes(place)))
  expect([naming('Золотые'), naming('Неугасаемый пепел')]).toEqual([new Set(paid), new Set(sold)])
})
