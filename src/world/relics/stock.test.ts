/*
 * Exercises the relic store from end to end: filters, sorting, marks, saved filter templates,
 * splitting, set recommendations and hero builds. The tests that need owned relics call
 * `stocked()` for a new game with five known relics, so changes made by one do not reach the next.
 * Lists are compared as strings of letters, where each letter is a relic's place in the original
 * array.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { useRows } from '../test-rows.ts'
import { guideBuild } from './builds.ts'
import { type RelicFilter, relicFilterEmpty, relicMakeFilter } from './filter.ts'
import { relicSetRecs } from './recommendations.ts'
import {
  deleteRelicFilterTpl,
  ensureRelics,
  filterRelics,
  relicBatchFilterAction,
  relicFilterTemplates,
  saveRelicFilterTpl,
  sortRelics,
  toggleRelicLock,
  toggleRelicTrash,
} from './stock.ts'

useRows(RELIC_SETS, { t_balm: { name: 'Бальзам', bonus: { healP: 0.1 } }, t_edge: { name: 'Лезвие', bonus: { atkP: 0.1 } } })

/**
 * `sortRelics` ranks sets by their place among the table's keys, so taking the first two keys
 * guarantees that FIRST sorts ahead of SECOND.
 */
const [FIRST, SECOND] = Object.keys(RELIC_SETS)

/** Five relics, a to e, in the order in which they came. */
function stocked() {
  const game = new Game({ seed: 1 })
  const piece = (set: string, slot: string, lvl: number, main: Relic['main'], ...subs: Relic['main'][]): Relic =>
    game.keepRelic({ set, slot, lvl, main, mv: 1, subs: subs.map((stat) => [stat, 1]) })
  const all = [
    piece(SECOND, 'feet', 5, 'spd', 'critR', 'critD'),
    piece(FIRST, 'feet', 15, 'atkP', 'critR', 'hpF'),
    piece(FIRST, 'head', 0, 'hpF'),
    piece(FIRST, 'feet', 5, 'spd', 'critD', 'critR', 'res'),
    piece(FIRST, 'feet', 5, 'hpP', 'res'),
  ]
  all[1].lock = true
  all[4].trash = true
  // Letters are found by object identity. A copied relic would have index -1, which joins as
  // nothing, so its letter would be missing from the string.
  return { game, all, names: (list: Relic[]) => list.map((relic) => 'abcde'[all.indexOf(relic)]).join('') }
}

// Listed main stats are alternatives, while listed substats must all be present: critR with critD
// keeps a and d but not b, which has only critR. An unknown tier matches nothing instead of being
// ignored.
test.each<[Partial<RelicFilter>, string]>([
  [{}, 'abcde'],
  [{ slot: 'head' }, 'c'],
  [{ sets: [SECOND] }, 'a'],
  [{ tiers: ['t0', 't3'] }, 'bc'],
  [{ tiers: ['t9'] }, ''],
  [{ mains: ['spd', 'hpF'] }, 'acd'],
  [{ subs: ['critR', 'critD'] }, 'ad'],
  [{ lock: 'locked' }, 'b'],
  [{ trash: 'trash' }, 'e'],
  [{ enh: 'unenh' }, 'c'],
  [{ lock: 'unlocked', trash: 'notrash', enh: 'enh' }, 'ad'],
])('the filter %j keeps "%s"', (filter, kept) => {
  const { all, names } = stocked()
  expect(names(filterRelics(all, filter))).toBe(kept)
  // A slot alone still counts as an empty filter, and so does no field at all, since `every` is
  // true for an empty list.
  expect(relicFilterEmpty(filter)).toBe(Object.keys(filter).every((field) => field === 'slot'))
})

// The direction turns only the chosen key; ties keep their order. By level, d, e and a all have 5
// and stay "dea" both ways, because set comes next and then the order of arrival.
test.each([
  ['lvl', 1, {}, 'bdeac'],
  ['lvl', -1, {}, 'cdeab'],
  ['set', 1, {}, 'cbdea'],
  ['set', -1, {}, 'adebc'],
  ['got', 1, {}, 'edcba'],
  ['got', -1, {}, 'abcde'],
  ['lvl', 1, { salvage: true }, 'deacb'],
  ['lvl', -1, { salvage: true, trashFirst: true }, 'ecdab'],
])('sorted by %s in direction %i with %j', (key, dir, options, order) => {
  const { game, all, names } = stocked()
  // The input is reversed so that a correct order cannot come from the input by luck.
  expect(names(sortRelics(game, all.toReversed(), key, dir, options))).toBe(order)
  expect(names(game.state.inv.relics)).toBe('abcde')
})

test('a relic is never locked and marked for discard at once', () => {
  const { game, all } = stocked()
  const marks = () => all.map(({ lock, trash }) => (lock ? 'L' : '') + (trash ? 'T' : '') || '-').join('')
  expect([toggleRelicLock(game, all[4].uid), toggleRelicLock(game, -1), marks()]).toEqual([true, false, '-L--L'])
  expect([toggleRelicLock(game, all[4].uid), toggleRelicTrash(game, all[0].uid), marks()]).toEqual([false, true, 'TL---'])
  // Relic a already has the mark, so only b and c are counted, and b loses its lock.
  expect([relicBatchFilterAction(all.slice(0, 3), 'trash'), marks()]).toEqual([2, 'TTT--'])
  // Written directly, past `setMark`, this leaves a with both marks; `ensureRelics` then keeps the
  // lock.
  all[0].lock = true
  ensureRelics(game)
  expect(marks()).toBe('LTT--')
})

test('five templates are kept, without their slot, and a damaged one is mended on loading', () => {
  const { game } = stocked()
  const filter = relicMakeFilter({ slot: 'feet', sets: [FIRST] })
  const saved = Array.from({ length: 6 }, () => saveRelicFilterTpl(game, filter))
  // Changing the filter after saving shows that a template holds its own list of sets.
  filter.sets.push(SECOND)
  expect(saved[5]).toBeUndefined()
  expect(saved[1]).toMatchObject({ name: 'Шаблон 2', filter: { slot: 'all', sets: [FIRST] } })
  expect([deleteRelicFilterTpl(game, saved[0]!.id), deleteRelicFilterTpl(game, saved[0]!.id)]).toEqual([true, false])

  const state = JSON.parse(JSON.stringify(game.state))
  // Template 1 is deleted, so index 0 is template 2. Its bad substat 7 is dropped and 'spd' stays,
  // while template 3 at index 1 goes entirely, because its filter is required and is not a record.
  state.relicFilterTpls[0].filter.subs = ['spd', 7]
  state.relicFilterTpls[1].filter = 'none'
  const loaded = relicFilterTemplates(new Game({ state }))
  expect(loaded.map(({ name, filter }) => [name.at(-1), ...filter.subs])).toEqual([['2', 'spd'], ['4'], ['5']])
})

test('a split relic leaves remains by its level, a refused one nothing', () => {
  const { game, all } = stocked()
  const [free, locked] = all
  expect([game.sellRelic(locked.uid), game.state.inv.items.remains]).toEqual([false, undefined])
  // 650 is the balance after the split, not the gain, so it depends on the starting credits too.
  expect([game.sellRelic(free.uid), game.state.inv.items.remains, game.state.credits]).toEqual([true, 30, 650])
})

test('a set is recommended what its heroes want, or what suits its bonus', () => {
  expect(relicSetRecs('thief').subs.toSorted()).toEqual(['atkP', 'breakE', 'critR', 'hpP', 'res', 'spd'])
  expect(relicSetRecs('firesmith').mains.sphere.filter((stat) => !/^(atk|hp)P$/.test(stat))).toEqual(['fireP'])
  expect(relicSetRecs('t_balm').mains).toMatchObject({ head: ['hpF'], hands: ['atkF'], body: ['healP', 'hpP'] })
  expect(relicSetRecs('t_edge').mains.sphere).toHaveLength(8)
})

test('every build names sets and main stats that exist', () => {
  for (const { set, planar, mains } of Object.keys(CHARS).map(guideBuild)) {
    // Ordinary sets may lack the `planar` flag, hence the negation. An unknown set key throws
    // here, which also fails the test.
    expect([!RELIC_SETS[set].planar, RELIC_SETS[planar].planar]).toEqual([true, true])
    for (const slot of RELIC_SLOTS) expect(slot.mains).toEqual(expect.arrayContaining(mains[slot.key]))
  }
})
