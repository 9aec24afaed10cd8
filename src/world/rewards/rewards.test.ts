/*
 * Checks what players gain and spend: reward packs, experience, usable items and stamina. The
 * tests build a game with `crew()`, put its state into the wanted shape by direct writes, then
 * call the function and compare its return value with the state left behind. The content rows are
 * shared by the tests, and the item tests overwrite the `use` of `t_thing`, so each must set it
 * before using the item.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ITEMS, type ItemUse } from '../../core/content/items.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import type { GiveRecord } from '../../core/content/rewards.ts'
import { OUTFITS } from '../../core/content/wardrobe.ts'
import { tr } from '../../core/language.ts'
import { Game } from '../game.ts'
import { newRosterEntry } from '../state.ts'
import { coneRow, heroRow, itemRow, useRows } from '../test-rows.ts'
import { addExp, addGrobraxExp, setGrobraxLevel } from './experience.ts'
import { takeAway } from './give.ts'
import { powerFromFuel, powerFromJade, powerFromReserve, powerInfo, powerJadeCost, powerSync } from './stamina.ts'

useRows(CHARS, { grobrax: heroRow(), t_ann: heroRow({ energy: 120 }) })
useRows(CONES, { t_card: coneRow() })
useRows(ITEMS, { t_thing: itemRow(), fuel: itemRow({ name: 'Топливо' }) })
useRows(OUTFITS, { t_coat: { ...OUTFITS.dashas_snowball, name: 'Пальто' } })
useRows(RELIC_SETS, { t_set: { name: 'Комплект', bonus: {} }, t_orb: { name: 'Сферы', planar: true, bonus: {} } })

/**
 * The clock stands still by default, so no stamina grows unnoticed. The stamina tests pass a
 * closure over `now` and move time by reassigning it.
 */
const crew = (clock = () => 0) => {
  const game = new Game({ seed: 5, clock })
  game.state.roster = { grobrax: newRosterEntry(), t_ann: newRosterEntry() }
  game.state.party = ['grobrax', 't_ann']
  return game
}

// An unknown outfit is skipped without a line, and null items count as none. Two ornament packs
// make one line with ×2, not a line for each piece.
test.each<[GiveRecord, string[]]>([
  [{}, []],
  [{ items: null }, []],
  [{ jade: 60, credits: 12345 }, ['60 нефрита', '12 345 кредитов']],
  [{ items: { t_thing: 1, fuel: 3 } }, ['Вещь', 'Топливо ×3']],
  [{ cone: 't_card', outfit: ['t_coat', 't_none'] }, ['конус «Карточка»', 'наряд «Пальто»']],
  [{ ornament: { set: 't_orb', rl: 9, n: 2 } }, ['украшения «Сферы» ×2']],
])('a pack %j gives %j', (pack, lines) => {
  const game = crew()
  expect(game.give(pack)).toEqual(lines)
  // Holds only while a new game owns none of these items, as `give` adds to the count.
  for (const [id, n] of Object.entries(pack.items ?? {})) expect(game.state.inv.items[id]).toBe(n)
})

test('packs fill the inventory and can be taken back', () => {
  const game = crew()
  expect(game.give({ relic: 2, sets: ['t_set'], lvl: 30 })[0]).toMatch(/^реликвия «Комплект» \(.+\)$/)
  game.give({ ornament: { set: 't_orb', rl: 9, n: 2 }, outfit: 't_coat' })
  game.give({ outfit: 't_coat', items: { t_thing: 2 } })
  // The first two relics have rolled slots and are cut off. Each ornament pack then yields one
  // piece for each planar slot, in table order.
  expect(game.state.inv.relics.map(({ slot }) => slot).slice(2)).toEqual(['sphere', 'rope', 'sphere', 'rope'])
  expect(game.state.outfits).toEqual(['t_coat'])
  takeAway(game, { credits: 900, items: { t_thing: 2 } })
  // Credits stop at 0 when more is taken than is there, and an item whose count reaches 0 loses
  // its key, which leaves an empty object.
  expect([game.state.credits, game.state.inv.items]).toEqual([0, {}])
})

test('rewards read well in English', () => {
  expect(['1,234 кредитов', '60 нефрита', 'конус «Night»', 'украшения «Orb» ×2'].map(tr)).toEqual([
    '1,234 credits',
    '60 jade',
    'cone "Night"',
    'ornaments "Orb" ×2',
  ])
})

test('experience lifts heroes and the account up to their caps', () => {
  const game = crew()
  // The first level costs 200, so 499 leaves 299 towards the next.
  expect([addExp(game, 't_ann', 499), game.state.roster.t_ann]).toMatchObject([true, { lvl: 2, exp: 299 }])
  expect([addExp(game, 't_ann', 0), addExp(game, 't_none', 9)]).toEqual([false, false])
  game.state.roster.t_ann.lvl = 80
  // At the cap both the new 500 and the 299 left from before are lost.
  expect([addExp(game, 't_ann', 500), game.state.roster.t_ann.exp]).toEqual([false, 0])
  setGrobraxLevel(game, 1)
  // 41.6 is rounded to 42, and 42 + 88 = 130 pays for exactly two levels. Unrounded, the sum would
  // be 129.6 and fall short of level 3.
  expect([addGrobraxExp(game, 41.6), addGrobraxExp(game, 88)]).toEqual([true, true])
  expect([game.state.tl, game.events.at(-1)]).toEqual([
    { lvl: 3, exp: 0 },
    { t: 'tl', from: 2, lvl: 3 },
  ])
  setGrobraxLevel(game, 70)
  expect(addGrobraxExp(game, 1e6)).toBe(false)
})

// Each row holds the item's use, a change to the state beforehand, and whether the item gets used
// up. Healing one unhurt hero is refused, yet healing everybody is accepted with nobody hurt. The
// stamina rows sit on either side of the ceiling: 2940 + 60 = 3000 fits, 2941 + 60 does not.
test.each<[string, ItemUse, (game: Game) => void, boolean]>([
  ['heal at full health', { heal: 0.3 }, () => {}, false],
  ['heal whom a fight has left unhurt', { heal: 0.3 }, ({ state }) => (state.roster.t_ann.hp = 100), false],
  ['heal', { heal: 0.3 }, ({ state }) => (state.roster.t_ann.hp = 50), true],
  ['heal the fallen', { heal: 0.3 }, ({ state }) => (state.roster.t_ann.hp = 0), false],
  ['heal everybody', { healAll: 0.3 }, ({ state }) => (state.roster.t_ann.hp = 50), true],
  ['heal everybody when nobody is hurt', { healAll: 0.3 }, () => {}, true],
  ['a meal for the next battle', { nextAtk: 0.2 }, ({ state }) => (state.nextCrit = 0.12), true],
  ['the same meal twice', { nextCrit: 0.12 }, ({ state }) => (state.nextCrit = 0.12), true],
  ['revive the living', { revive: 0.5 }, () => {}, false],
  ['revive', { revive: 0.5 }, ({ state }) => (state.roster.t_ann.hp = 0), true],
  ['technique points', { tp: 2 }, () => {}, true],
  ['technique points when full', { tp: 1 }, ({ state }) => (state.tp = 5), false],
  ['stamina up to the ceiling', { power: 60 }, ({ state }) => (state.power = 2940), true],
  ['stamina past the ceiling', { power: 60 }, ({ state }) => (state.power = 2941), false],
  ['energy', { energy: 60 }, () => {}, true],
  ['energy when full', { energy: 60 }, ({ state }) => (state.roster.t_ann.energy = 120), false],
  [
    "everybody's energy when full",
    { energyAll: 60 },
    ({ state }) => state.party.forEach((key) => void Object.assign(state.roster[key], { energy: 999 })),
    false,
  ],
  ['experience at the cap', { exp: 100 }, ({ state }) => (state.roster.t_ann.lvl = 80), false],
])('%s', (_, use, prepare, used) => {
  const game = crew()
  game.state.inv.items.t_thing = 1
  ITEMS.t_thing.use = use
  prepare(game)
  expect(game.useItem('t_thing', 't_ann')).toBe(used)
  // A used item leaves the inventory, so its count is undefined, not 0; a refused one stays.
  expect(game.state.inv.items.t_thing).toBe(used ? undefined : 1)
})

test('healing stops at the maximum', () => {
  const game = crew()
  ITEMS.t_thing.use = { heal: 0.3 }
  game.state.inv.items.t_thing = 2
  game.state.roster.t_ann.hp = 50
  game.useItem('t_thing', 't_ann')
  expect(game.state.roster.t_ann.hp).toBe(80)
  game.useItem('t_thing', 't_ann')
  // 80 + 30 would be 110, so the second use stops at 100.
  expect(game.state.roster.t_ann.hp).toBe(100)
})

test('stamina grows with the time that passed and overflows into the reserve', () => {
  let now = 1e12
  const game = crew(() => now)
  const { state } = game
  Object.assign(state, { power: 590, powerAt: now - 59_000 })
  // A point takes 6 seconds, so 59 seconds give 9 points and 5 seconds carry over, leaving 1000 ms
  // to the next. That point also fills the stock of 600, which makes `full` the same.
  expect(powerInfo(game)).toMatchObject({ cur: 599, res: 0, next: 1000, full: 1000, filling: 'cur' })
  // Above the regular maximum nothing is added to the stock. The 600 seconds and the 5 carried
  // over make 100 points, all for the reserve.
  state.power = 700
  now += 600_000
  expect(powerInfo(game)).toMatchObject({ cur: 700, res: 100, filling: 'res' })
  now += 1e9
  expect(powerInfo(game)).toMatchObject({ cur: 700, res: 2400, resFull: 0, filling: null })
  // With the clock set back, the stored time lies in the future; the sync restarts from now and
  // leaves the stamina as it was.
  now -= 2e9
  expect(powerSync(game)).toMatchObject({ power: 700, powerAt: now })
})

test('stamina is refilled up to the ceiling, for jade only so often an hour', () => {
  let now = 1e12
  const game = crew(() => now)
  const { state } = game
  Object.assign(state, { power: 2881, jade: 10_000, powerAt: now, powerRes: 50 })
  state.inv.items.fuel = 2
  // Refills are all or nothing: 2881 + 120 passes 3000, so not even one pack is burned. From 2880
  // both fit exactly.
  expect(powerFromFuel(game, 2)).toBe(0)
  state.power = 2880
  expect([powerFromFuel(game, 2), state.power, state.inv.items.fuel]).toEqual([120, 3000, undefined])
  state.power = 0
  expect([powerFromReserve(game, 51), powerFromReserve(game, 30), state.powerRes]).toEqual([0, 30, 20])
  expect([powerFromJade(game, 3), state.jade]).toEqual([180, 9825])
  powerFromJade(game, 3)
  // Six purchases are made, and the hour allows eight: two more cost 300, while three have no
  // price and buy nothing.
  expect([powerJadeCost(game, 2), powerJadeCost(game, 3), powerFromJade(game, 3)]).toEqual([300, null, 0])
  // A full hour later the hour number has risen by one, so the count restarts and the first price
  // applies again.
  now += 3_600_000
  expect(powerJadeCost(game, 1)).toBe(50)
})
