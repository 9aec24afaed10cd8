// Making, wearing and using items during a run.

import { beforeEach, describe, expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { yurmNew } from '../run/lifecycle.ts'
import { yurmRun } from '../run/record.ts'
import { POOL } from '../tables/units.ts'
import type { YurmItem, YurmRun, YurmUnit } from '../types.ts'
import {
  yurmCancelChoice,
  yurmChoose,
  yurmEquip,
  yurmGems,
  yurmInvAdd,
  yurmInvCombine,
  yurmItem,
  yurmNodeItems,
  yurmOpenBox,
  yurmRec,
} from './inventory.ts'
import { ADV, BASICS, CRAFTED, combineItems, EMBLEM_IDS, ITEMS, RECIPE } from './table.ts'

/**
 * These are rebuilt before each test. The tests keep `run` and `unit` and read them again after
 * every call, so they rely on the inventory functions changing these very objects and not copies.
 */
let game: Game
let run: YurmRun
let unit: YurmUnit

// Both seeds are fixed, so random draws repeat from run to run. The inventory is emptied so that
// what a test carries starts at index 0, and the only unit stands in slot 0 of `on`, the place the
// `yurmEquip` calls aim at.
beforeEach(() => {
  game = new Game({ seed: 5 })
  run = yurmNew(game, { seed: 11 })
  run.inv = []
  unit = { uid: 900, id: 'hook', star: 1 }
  run.board = { on: [unit, null, null, null], off: Array(9).fill(null), bench: Array(10).fill(null) }
})

/**
 * A trailing star marks the special form: `meteor*` is added as `meteor` with `sp` true. `named`
 * writes items back in the same notation.
 */
const carry = (...ids: string[]): void => {
  for (const id of ids) yurmInvAdd(game, run, id.replace('*', ''), id.endsWith('*'))
}
/**
 * Sets the worn items directly, replacing what was there, so none of the checks in `yurmEquip`
 * apply and a test can start from any state.
 */
const wear = (...ids: string[]): void => {
  unit.items = ids.map((id) => yurmItem(run, id.replace('*', ''), id.endsWith('*')))
}
const offered = () => (run.choice!.options as { id?: string }[]).map(({ id }) => id)
const named = (items: readonly YurmItem[] = []): string[] => items.map(({ id, sp }) => id + (sp ? '*' : ''))

// Eight basic items give 8 * 9 / 2 = 36 unordered pairs, counting an item paired with itself,
// which is the number expected of the advanced items.
test('any two basic items make one advanced item, in either order', () => {
  for (const a of BASICS) for (const b of BASICS) expect(RECIPE[`${a}+${b}`]).toBe(RECIPE[`${b}+${a}`])
  expect(new Set(Object.values(RECIPE))).toEqual(new Set(ADV))
  expect(ADV).toHaveLength(36)
})

// Collecting the ids makes a failure name the units. A unit fails with no recommendation at all as
// well as with one that is not an advanced item.
test('every unit has items that suit it', () => {
  const unsuited = POOL.filter((id) => !yurmRec(id).length || yurmRec(id).some((item) => !ADV.includes(item)))
  expect(unsuited).toEqual([])
})

// A pair that makes nothing puts `undefined` into the set, so the comparison fails for a missing
// recipe too.
test('every basic item makes one emblem with each diamond', () => {
  const made = BASICS.flatMap((id) => ['red', 'blue'].map((dia) => combineItems({ id, sp: false }, { id: dia, sp: false })?.id))
  expect(new Set(made)).toEqual(new Set(CRAFTED))
  expect(CRAFTED).toHaveLength(16)
})

describe('items on items', () => {
  // Each row holds the inventory, the answer to dropping item 0 on item 1, and the inventory
  // afterwards. Order matters: two bags with a third at index 3 leave the knife first, because the
  // new `goldTrash` is added at the end.
  test.each([
    [['knife', 'star'], 'ok', ['chainsaw']],
    [['red', 'blue'], 'ok', ['gem']],
    [['trash', 'red'], 'ok', ['em_glaiklor']],
    [['gem', 'red'], 'nocombine', ['gem', 'red']],
    [['trash', 'trash', 'knife'], 'trash', ['trash', 'trash', 'knife']],
    [['trash', 'trash', 'knife', 'trash'], 'ok', ['knife', 'goldTrash']],
    [['privCard', 'meteor'], 'ok', ['meteor*']],
    [['privCard', 'meteor*'], 'target', ['privCard', 'meteor*']],
    [['privCard', 'trash'], 'ok', ['goldTrash']],
    [['furnace', 'gem'], 'target', ['furnace', 'gem']],
  ])('%j: %s', (given, answer, left) => {
    carry(...given)
    const gold = run.gold
    expect(yurmInvCombine(game, 0, 1) ?? 'ok').toBe(answer)
    expect(named(run.inv)).toEqual(left)
    // Only three bags turned into one pay 15. The card also makes a `goldTrash`, but from two
    // items, so the length of the given list tells the cases apart.
    expect(run.gold - gold).toBe(left.includes('goldTrash') && given.length > 3 ? 15 : 0)
  })
})

describe('items on units', () => {
  // Each row holds the carried item, what the unit wears, the answer, and what it wears
  // afterwards. The `armor` row shows that a full unit can still take an item that joins a worn
  // one. The two `red` rows with a `drill` show that a barred emblem is skipped when a later worn
  // item offers another result.
  test.each([
    ['drill', ['sail', 'gem', 'armor'], 'ok', ['sail', 'gem', 'grenade']],
    ['drill', ['sail', 'gem', 'meteor'], 'slots', ['sail', 'gem', 'meteor']],
    ['drill', ['sail'], 'ok', ['sail', 'drill']],
    ['red', ['sail', 'trash'], 'ok', ['sail', 'em_glaiklor']],
    ['red', ['sail'], 'nocombine', ['sail']],
    ['sail', ['sail'], 'unique', ['sail']],
    ['meteor', ['meteor'], 'ok', ['meteor', 'meteor']],
    ['em_brigevro', [], 'member', []],
    ['em_heal', ['em_heal'], 'member', ['em_heal']],
    ['red', ['gem', 'drill'], 'member', ['gem', 'drill']],
    ['red', ['drill', 'trash'], 'ok', ['drill', 'em_glaiklor']],
    ['blue', ['em_heal', 'flower'], 'member', ['em_heal', 'flower']],
    ['cell', ['sail', 'pistol'], 'ok', ['sail', 'sail']],
    ['keyP', [], 'noitems', []],
    ['furnace', ['gem'], 'target', ['gem']],
  ])('%s on %j: %s', (id, worn, answer, left) => {
    carry(id)
    wear(...worn)
    expect(yurmEquip(game, 0, 'on', 0) ?? 'ok').toBe(answer)
    expect(named(unit.items)).toEqual(left)
    expect(named(run.inv)).toEqual(answer === 'ok' ? [] : [id])
  })

  // The precise key keeps index 0, so the plain one is still at index 1 for the second call. It is
  // gone before the sail is added, which puts the sail last.
  test('a key gives everything back, and only the precise one stays', () => {
    carry('keyP', 'key')
    wear('meteor', 'gem')
    yurmEquip(game, 0, 'on', 0)
    expect(named(run.inv)).toEqual(['keyP', 'key', 'meteor', 'gem'])
    wear('sail')
    yurmEquip(game, 1, 'on', 0)
    expect(named(run.inv)).toEqual(['keyP', 'meteor', 'gem', 'sail'])
    expect(unit.items).toEqual([])
  })

  // A gem cannot be rerolled, so it keeps its id but gets a new `uid`. The other two are drawn at
  // random, so only their kind and form are checked.
  test('the furnace keeps the kind and the form of what a unit wears', () => {
    carry('furnace')
    wear('gem', 'em_heal', 'meteor*')
    const [gem] = unit.items!
    yurmEquip(game, 0, 'on', 0)
    const [first, emblem, adv] = unit.items!
    expect([first.id, first.uid === gem.uid]).toEqual(['gem', false])
    expect(EMBLEM_IDS).toContain(emblem.id)
    expect([ITEMS[adv.id].kind, adv.sp]).toEqual(['adv', true])
    expect(run.inv).toEqual([])
  })

  // The first copy takes the last `hook` from the pool, and the refused second projector stays at
  // index 0. The cost is checked before the pool, so the dearer hero answers `cost`.
  test('a projector copies the hero as long as the pool has one', () => {
    carry('projector', 'projector')
    run.pool.hook = 1
    expect(yurmEquip(game, 0, 'on', 0)).toEqual({ merged: [] })
    expect(run.board.bench[0]).toMatchObject({ id: 'hook', star: 1 })
    expect(yurmEquip(game, 0, 'on', 0)).toBe('pool')
    unit.id = 'grorax'
    expect(yurmEquip(game, 0, 'on', 0)).toBe('cost')
  })
})

describe('a choice', () => {
  // Cancelling leaves the box in place, and opening it again draws new options. The second one is
  // read before choosing, since taking it clears the choice; a further attempt then finds nothing
  // open.
  test('a box offers three different items, and is used up by taking one', () => {
    carry('boxSpecial')
    expect(yurmOpenBox(game, 0)).toBe('choice')
    expect(new Set(offered()).size).toBe(3)
    yurmCancelChoice(game)
    expect(named(run.inv)).toEqual(['boxSpecial'])
    yurmOpenBox(game, 0)
    const [, second] = run.choice!.options
    yurmChoose(game, 1)
    expect(run.inv).toMatchObject([second])
    expect(yurmChoose(game, 1)).toBe('empty')
  })

  // The refusal must leave both the contract and the choice as they were, or the second attempt
  // could not succeed. Slot 4 is the only gap, so the hero has to land there.
  test('a contract waits for room on the bench', () => {
    carry('contract5')
    yurmOpenBox(game, 0)
    run.board.bench = Array.from({ length: 10 }, (_, i) => ({ uid: i, id: 'vegyx', star: 3 }))
    expect(yurmChoose(game, 0)).toBe('bench')
    run.board.bench[4] = null
    const [{ hero }] = run.choice!.options as { hero: string }[]
    expect(yurmChoose(game, 0)).toEqual({ merged: [] })
    expect(run.board.bench[4]).toMatchObject({ id: hero })
    expect(run.inv).toEqual([])
  })

  // This hero has three recommendations, so the fourth option is a random filler and only the
  // first three can be compared by name.
  test('the charm offers what suits the hero first', () => {
    carry('charm')
    expect(yurmEquip(game, 0, 'on', 0)).toBe('choice')
    expect(offered()).toHaveLength(4)
    expect(offered().slice(0, 3)).toEqual(['starBlade', 'bloodlust', 'firestorm'])
  })
})

// Two dice leave one free slot, so only one basic item arrives. Step 0 pays nothing; step 3 pays 1
// for the worn gem, while the carried one counts only in `yurmGems`.
test('at a node the die finds basic items while there is room, and worn gems pay every third time', () => {
  wear('anyDie', 'anyDie')
  run.board.bench[0] = { uid: 901, id: 'vegyx', star: 1, items: [yurmItem(run, 'gem')] }
  carry('gem')
  const gold = run.gold
  run.step = 0
  yurmNodeItems(game, run)
  expect(unit.items).toHaveLength(3)
  expect(ITEMS[unit.items![2].id].kind).toBe('basic')
  run.step = 3
  yurmNodeItems(game, run)
  expect(run.gold - gold).toBe(1)
  expect(yurmGems(game, run)).toBe(2)
})

// The trip through JSON stands for saving and loading: anything in the inventory or the choice
// that is not plain data would be lost here.
test('a run keeps its items and its open choice in the save', () => {
  carry('contract3', 'meteor*')
  yurmOpenBox(game, 0)
  const again = yurmRun(new Game({ state: JSON.parse(JSON.stringify(game.state)) }))
  expect(again?.inv).toEqual(run.inv)
  expect(again?.choice).toEqual(run.choice)
})
