import { expect, test } from 'vitest'
import '../../rules.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { makeRelic } from '../roster/relics.ts'
import { newRosterEntry } from '../state.ts'
import { useRows } from '../test-rows.ts'
import { relicApplySmartDiscard, relicQuickPick, relicSmartDiscardCandidates, type SmartDiscardOptions } from './discard.ts'
import { relicCanSalvage, relicSalvage, relicSalvageableTotal, relicSalvagePreview } from './salvage.ts'
import { ensureRelics, toggleRelicTrash } from './stock.ts'

useRows(RELIC_SETS, { t_balm: { name: 'Бальзам', bonus: { healP: 0.1 } } })

const uidsOf = (relics: readonly Relic[]): number[] => relics.map(({ uid }) => uid)

/** Relics of every kind, some locked, some marked, and some worn by heroes outside the party. */
function randomStock(seed: number) {
  const game = new Game({ seed })
  const { rng, state } = game
  const sets = Object.keys(RELIC_SETS)
  for (let left = 20 + rng.int(1500); left > 0; left--) {
    const set = rng.pick(sets)
    const slots = RELIC_SLOTS.filter(({ kind }) => (kind === 'planar') === !!RELIC_SETS[set].planar)
    const relic = makeRelic(game, set, rng.pick(slots), rng.int(2) * rng.int(16), 40)
    Object.assign(relic, { lock: !rng.int(4), trash: !rng.int(4) })
  }
  const worn = state.inv.relics.filter(() => !rng.int(12))
  for (const { uid, slot } of worn) state.roster[`t_${uid}`] = { ...newRosterEntry(1), relics: { [slot]: uid } }
  return { game, safe: new Set(uidsOf([...worn, ...state.inv.relics.filter(({ lock }) => lock)])) }
}

const SEEDS = Array.from({ length: 12 }, (_, i) => i + 1)

test.each(SEEDS)('salvage takes what it announced and nothing locked or worn (stock %i)', (seed) => {
  const { game, safe } = randomStock(seed)
  const { state, rng } = game
  const before = [...state.inv.relics]
  const asked = [-1, ...before.map(() => rng.pick(before).uid)]
  const going = [...new Set(asked)].filter((uid) => uid >= 0 && !safe.has(uid)).slice(0, 500)
  const levels = before.filter(({ uid }) => going.includes(uid)).map(({ lvl }) => lvl)
  const pay = [levels.reduce((sum, lvl) => sum + 10 + 4 * lvl, 0), 150 * going.length]
  const { credits } = state

  expect(relicSalvage(game, [...safe])).toBeUndefined()
  const preview = relicSalvagePreview(game, asked)
  expect([uidsOf(preview.list), preview.items.map(({ count }) => count), preview.maxLvl]).toEqual([
    going,
    pay,
    Math.max(...levels),
  ])
  expect(relicSalvage(game, asked)).toEqual(preview)
  expect(uidsOf(state.inv.relics)).toEqual(uidsOf(before).filter((uid) => !going.includes(uid)))
  expect([state.inv.items.remains, state.credits - credits]).toEqual(pay)
})

test.each(SEEDS)('smart discard and quick pick choose only what can be salvaged (stock %i)', (seed) => {
  const { game, safe } = randomStock(seed)
  const relics = ensureRelics(game)
  const options = { unmatchedMain: true, maxUsefulSubs: seed % 3, protect: seed % 4 > 0, includeEnhanced: seed % 2 > 0 }
  const able = uidsOf(relics.filter(({ uid, lvl }) => !safe.has(uid) && (options.includeEnhanced || !lvl)))
  expect(uidsOf(relics.filter((relic) => relicCanSalvage(game, relic, options)))).toEqual(able)
  expect(relicSalvageableTotal(game, options)).toBe(able.length)

  const announced = relicSmartDiscardCandidates(game, options)
  const marked = relics.map(({ uid, lock, trash }) => [lock, trash || announced.includes(uid)])
  expect(relicApplySmartDiscard(game, options)).toEqual(announced)
  expect(relics.map(({ lock, trash }) => [lock, trash])).toEqual(marked)
  const quick = relicQuickPick(game, { ...options, pickTrash: true, tierId: 'q15' })
  expect(quick).toHaveLength(Math.min(500, able.length))
  expect([...announced, ...quick].filter((uid) => !able.includes(uid))).toEqual([])
  expect(uidsOf(relicSalvagePreview(game, announced).list)).toEqual(announced)
})

/** Pieces a to g of a healer's set. */
function healersBag() {
  const game = new Game({ seed: 1 })
  const piece = (slot: string, lvl: number, main: Relic['main'], ...subs: Relic['main'][]): number =>
    game.keepRelic({ set: 't_balm', slot, lvl, main, mv: 1, subs: subs.map((stat) => [stat, 1]) }).uid
  const all = [
    piece('head', 0, 'hpF', 'atkF', 'breakE'),
    piece('body', 0, 'healP', 'spd', 'hpP'),
    piece('body', 0, 'healP', 'spd', 'atkF'),
    piece('body', 0, 'atkP', 'spd', 'critD'),
    piece('body', 0, 'critR', 'spd', 'critD'),
    piece('body', 0, 'atkP', 'critR', 'critD'),
    piece('body', 3, 'atkP', 'spd', 'hpP'),
  ]
  return { game, all, names: (uids: number[]) => uids.map((uid) => 'abcdefg'[all.indexOf(uid)]).join('') }
}

test.each<[SmartDiscardOptions, string]>([
  [{ maxUsefulSubs: 2 }, ''],
  [{ unmatchedMain: true }, 'd'],
  [{ unmatchedMain: true, protect: false }, 'def'],
  [{ unmatchedMain: true, includeEnhanced: true }, 'gd'],
  [{ maxUsefulSubs: 0 }, 'a'],
  [{ maxUsefulSubs: 1 }, 'acd'],
  [{ unmatchedMain: true, maxUsefulSubs: 0 }, 'ad'],
])('smart discard with %j finds "%s"', (options, found) => {
  const { game, names } = healersBag()
  expect(names(relicSmartDiscardCandidates(game, options))).toBe(found)
})

test.each([
  [true, undefined, 'c'],
  [true, 'q0', 'cabdef'],
  [false, 'q5', 'gabdef'],
  [false, 'q7', ''],
])('quick pick with the marked ones %s and tier %s takes "%s"', (pickTrash, tierId, taken) => {
  const { game, all, names } = healersBag()
  toggleRelicTrash(game, all[2])
  expect(names(relicQuickPick(game, { pickTrash, tierId, includeEnhanced: true }))).toBe(taken)
})
