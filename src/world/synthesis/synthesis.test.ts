/*
 * Checks cooking, resin, crafted relics and ingredient drops through the game's own methods, with
 * the rules loaded by import. Most tests start from playerWith, which stocks the inventory, and
 * then compare what is left with what was made. Exact leftovers matter here, because they show
 * both that the price was paid and that a refusal cost nothing.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CALYX } from '../../core/content/calyx.ts'
import { ITEMS } from '../../core/content/items.ts'
import { SHOPS } from '../../core/content/shops.ts'
import { playerWith } from '../growth/test-growth.ts'
import { relicMain } from '../roster/relic-rolls.ts'
import { recipeKnown } from './cooking.ts'
import { resinFromRemains } from './crafting.ts'
import { synDestr } from './crates.ts'
import { RECIPE_SHOP, SYN_MATS } from './recipes.ts'

test('the shops sell the recipes that they are named for, and every ingredient is an item', () => {
  const sold = Object.entries(SHOPS).flatMap(([shop, { items }]) =>
    items.flatMap((id) => (ITEMS[id]?.dish ? `${shop} ${ITEMS[id].dish}` : [])),
  )
  expect(sold).toEqual(Object.entries(RECIPE_SHOP).flatMap(([shop, dishes]) => dishes.map((dish) => `${shop} ${dish}`)))
  expect(Object.keys(ITEMS).filter((id) => ITEMS[id].kind === 'synmat')).toEqual(SYN_MATS)
})

test('a recipe is learned when it is given, and spare copies are paid back', () => {
  const game = playerWith()
  game.give({ items: { rcp_pie: 3, rcp_medkit: 1 } })
  // Two spare pie recipes and the one for medkit, a base dish, are paid back: 3 * 300 = 900
  // credits on top of 100,000.
  expect([recipeKnown(game, 'pie'), game.state.inv.items, game.state.credits]).toEqual([true, {}, 100_900])
})

test('buying a dish teaches it and takes its recipe off the shelf', () => {
  const game = playerWith()
  const shelf = () => game.shopList('gumbrel').map(({ id }) => id)
  expect(shelf()).toContain('rcp_pie')
  // This buys the dish and not its recipe; having the dish is enough to learn it.
  game.buy('gumbrel', shelf().indexOf('pie'))
  expect(shelf()).not.toContain('rcp_pie')
  const hotpot = shelf().indexOf('rcp_hotpot')
  // Two copies of the recipe are refused and a single one is sold. It is used up at once, so the
  // inventory below holds just the pie.
  expect([game.buy('gumbrel', hotpot, 2), game.buy('gumbrel', hotpot)]).toEqual([false, true])
  expect([recipeKnown(game, 'hotpot'), game.state.inv.items]).toEqual([true, { pie: 1 }])
})

test('cooking takes all or nothing', () => {
  const stock = { mech: 4, phlog: 9, metal: 7 }
  const game = playerWith(stock)
  expect(game.cook('spark')).toBe(false)
  game.give({ items: { rcp_spark: 1 } })
  // The stock is enough for two sparks, so asking for three must leave it whole. An ingredient has
  // no recipe and cannot be cooked either.
  expect([game.cook('spark', 3), game.cook('mech'), game.state.inv.items]).toEqual([false, false, stock])
  // Two sparks take 4 mech, 6 phlog and 4 metal. The mech entry disappears when it reaches zero.
  expect([game.cook('spark', 2), game.state.inv.items]).toEqual([true, { phlog: 3, metal: 3, spark: 2 }])
})

test('about six crates of ten hold what their world has; a golden domain gives gas', () => {
  const game = playerWith()
  // A crate without ingredients returns an empty string, which the filter drops.
  const found = Array.from({ length: 1000 }, () => synDestr(game)).filter(Boolean)
  expect(Math.abs(found.length - 600)).toBeLessThan(60)
  expect(Object.keys(game.state.inv.items).sort()).toEqual(['basic', 'metal', 'phlog'])
  for (const calyx of CALYX) game.traceCalyx(calyx, 3)
  // Three golden calyxes at tier 3 give 4 gas each, and the others give none.
  expect(game.state.inv.items.gas).toBe(3 * 4)
})

test.each([
  ['crafting is closed', false, { remains: 100 }, 'head', undefined],
  ['remains are short', true, { remains: 99 }, 'head', undefined],
  ['the slot is of the other kind', true, { remains: 100 }, 'rope', undefined],
  ['there is no resin', true, { remains: 100 }, 'feet', 'spd'],
  ['the slot has no such stat', true, { remains: 100, resin: 1 }, 'feet', 'critR'],
] as const)('a craft changes nothing when %s', (_why, open, items, slot, main) => {
  const game = playerWith(items)
  if (open) game.state.flags.vusk_met = true
  // A deep copy is needed, since game.state is changed in place and would otherwise be compared
  // with itself.
  const before = structuredClone(game.state)
  expect([game.craftRelic('musketeer', slot, main), game.state]).toEqual([null, before])
})

test('resin fixes the main stat and never costs a sub-stat', () => {
  // Exactly enough for 200 crafts at 100 remains and one resin each, so the inventory must end
  // empty.
  const game = playerWith({ remains: 20_000, resin: 200 })
  game.state.flags.vusk_met = true
  for (let i = 0; i < 200; i++) {
    const { main, mv, lvl, subs } = game.craftRelic('musketeer', 'body', 'critR')!
    expect([main, mv]).toEqual(['critR', relicMain('critR', lvl)])
    expect(subs.length).toBeGreaterThanOrEqual(2)
    // The set is as large as the list only if no sub-stat repeats another or the main stat.
    expect(new Set([main, ...subs.map(([stat]) => stat)]).size).toBe(subs.length + 1)
  }
  expect(game.state.inv.items).toEqual({})
})

test('two resins are made in a clock hour', () => {
  const game = playerWith({ remains: 3100 })
  const thrice = () => [1, 2, 3].map(() => resinFromRemains(game))
  expect(thrice()).toEqual([true, true, false])
  // The next clock hour begins and the count starts again. The 700 remains left after three resins
  // at 800 each cannot pay for a fourth, so this time the stock sets the limit.
  game.now = () => 3_600_000
  expect([thrice(), game.state.inv.items]).toEqual([[true, false, false], { remains: 700, resin: 3 }])
})

test.each([
  ['u_settle1', 'mech'],
  ['j_pregulast', 'phlog'],
  ['vo_storage2', 'particle'],
])('the foes of %s leave %s, but not in a domain', (map, id) => {
  const game = playerWith()
  game.loadMap(map)
  const battle = game.startBattle({ kind: 'scene', encId: 'doomsday', seed: 1 })
  // The domain battles come first, because drops from the ordinary ones would stay in the
  // inventory and spoil the check for none.
  for (let i = 0; i < 40; i++) game.traceBattleLoot(battle, { ...game.battleCtx!, kind: 'domain' })
  expect(game.state.inv.items[id]).toBeUndefined()
  for (let i = 0; i < 40; i++) game.traceBattleLoot(battle, game.battleCtx!)
  expect(game.state.inv.items[id]).toBeGreaterThan(0)
})
