import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { RELIC_SETS, RELIC_SLOTS } from '../../core/content/relics.ts'
import { Game } from '../game.ts'
import type { Relic } from '../goods.ts'
import { newRosterEntry } from '../state.ts'
import { coneRow, heroRow, useRows } from '../test-rows.ts'
import { equipCone } from './cones.ts'
import { eidNew, seeEid } from './heroes.ts'
import { autoEquip, equipRelic, makeRelic, relicWornBy, rollRelic, unequipRelic } from './relics.ts'
import { setSquad, squadOf, startSquad } from './squads.ts'
import { coneEffect, planarSets, setCondOn } from './stats.ts'

useRows(CHARS, {
  grobrax: heroRow({ path: 'shyhax', rarity: 5 }),
  t_ann: heroRow(),
  t_bob: heroRow({ rarity: 4, path: 'glaiqua' }),
})
useRows(CONES, {
  t_card: coneRow({ bonus: { critR: 1, atkP: 2 }, p: [1, 2, 3, 4, 5].map((s) => [s / 100, s / 10]) }),
  t_old: coneRow({ path: 'shyhax', bonus: { critD: 0.2 }, rarity: 3 }),
})
useRows(RELIC_SETS, {
  t_set: { name: 'Комплект', bonus: { atkP: 0.1 } },
  t_orb: { name: 'Сферы', planar: true, bonus: { spdP: 0.1 }, cond: { s: 'spd', v: 120 } },
})

const crew = () => {
  const game = new Game({ seed: 5 })
  game.state.roster = { grobrax: newRosterEntry(), t_ann: newRosterEntry(), t_bob: newRosterEntry() }
  game.state.party = ['grobrax', 't_ann']
  return game
}
const piece = (game: Game, row: Partial<Relic>) =>
  game.keepRelic({ set: 't_set', slot: 'head', main: 'hpF', mv: 0, subs: [], lvl: 0, ...row })

test('a hero who is drawn again gains eidolons, then only starlight', () => {
  const game = crew()
  expect([game.addChar('t_bob'), game.state.starlight, eidNew(game, 't_bob')]).toEqual(['eid', 8, 1])
  expect(game.addChar('t_bob')).toBe('eid')
  expect(eidNew(game, 't_bob')).toBe(2)
  seeEid(game, 't_bob')
  expect(eidNew(game, 't_bob')).toBe(0)
  game.state.roster.grobrax.eid = 6
  game.state.starlight = 0
  expect([game.addChar('grobrax_p'), game.state.starlight]).toEqual(['max', 100])
  delete game.state.roster.t_ann
  expect(game.addChar('t_ann', 34)).toBe('new')
  expect(game.state.roster.t_ann).toMatchObject({ lvl: 34, asc: 2, eid: 0, hp: null })
})

test('stats add up from level, eidolons, cone, relics and sets', () => {
  const game = crew()
  const ann = game.state.roster.t_ann
  expect(game.charStats('t_ann')).toMatchObject({ hp: 100, atk: 50, spd: 100, critR: 0.05 })
  ann.eid = 2
  expect(game.charStats('t_ann')).toMatchObject({ hp: 108, atk: 54 })
  ann.eid = 0
  const card = game.addCone('t_card')
  card.sup = 3
  equipCone(game, 't_ann', card.uid)
  expect(game.charStats('t_ann')).toMatchObject({ hp: 110, atk: 75 })
  expect(game.charStats('t_ann').critR).toBeCloseTo(0.08)
  expect(coneEffect(game, 't_ann')).toEqual({ id: 't_card', sup: 3 })
  equipCone(game, 't_bob', card.uid)
  expect(ann.cone).toBeNull()
  expect([game.charStats('t_bob').atk, coneEffect(game, 't_bob')]).toEqual([60, null])

  const slots = ['head', 'hands', 'body', 'feet']
  const atk = slots.map((slot) => {
    equipRelic(game, 't_ann', piece(game, { slot }).uid)
    return game.charStats('t_ann').atk
  })
  expect(atk).toEqual([50, 55, 55, 60])
  for (const slot of ['sphere', 'rope']) equipRelic(game, 't_ann', piece(game, { set: 't_orb', slot, main: 'spd', mv: 4 }).uid)
  expect(game.charStats('t_ann').spd).toBe(118)
  expect([planarSets(game, 't_ann'), setCondOn(game, 't_ann', 't_orb')]).toEqual([{ t_orb: 2 }, false])
  // Half a chance, as shares add up to it.
  const sharp = { ...game.charStats('t_ann'), critR: 0.15 + 0.15 + 0.15 + 0.05 }
  expect([sharp.critR < 0.5, setCondOn(game, 't_ann', 'boklil', sharp)]).toEqual([true, true])
})

test('a further copy of a cone merges unless one is complete or the player merges by hand', () => {
  const game = crew()
  const first = game.addCone('t_card')
  expect(game.addCone('t_card')).toBe(first)
  expect(first).toMatchObject({ sup: 2, lock: true })
  game.state.coneSup = 'manual'
  const second = game.addCone('t_card')
  expect(second.sup).toBe(1)
  game.state.coneSup = 'auto'
  first.sup = 5
  expect(game.addCone('t_card')).not.toBe(second)
  expect(second.sup).toBe(1)
  expect(game.addCone('t_old').lock).toBe(false)
})

test('relics roll as their slot and level allow', () => {
  const game = crew()
  const counts = new Set<string>()
  for (let i = 0; i < 200; i++) {
    const level = i % 2 ? 8 : 7
    const slot = RELIC_SLOTS[i % 6]
    const relic = makeRelic(game, 't_set', slot, level, 30)
    expect(slot.mains).toContain(relic.main)
    expect(new Set([relic.main, ...relic.subs.map(([stat]) => stat)]).size).toBe(relic.subs.length + 1)
    expect(relic.subs.every(([, value]) => value > 0) && relic.mv > 0).toBe(true)
    counts.add(`${level}:${relic.subs.length}`)
  }
  expect([...counts].sort()).toEqual(['7:2', '7:3', '8:3', '8:4'])
  expect(rollRelic(game, 44, ['t_set'])).toMatchObject({ set: 't_set', lvl: 14 })
})

test('a relic is worn by one hero, and only a free one is sold', () => {
  const game = crew()
  const { uid } = piece(game, { mv: 30 })
  equipRelic(game, 't_ann', uid)
  equipRelic(game, 't_bob', uid)
  expect([game.state.roster.t_ann.relics, relicWornBy(game, uid)]).toEqual([{}, 't_bob'])
  expect(game.sellRelic(uid)).toBe(false)
  game.state.roster.t_bob.hp = 130
  equipRelic(game, 't_bob', uid)
  expect(game.state.roster.t_bob.hp).toBe(130)
  unequipRelic(game, 't_bob', 'head')
  expect(game.state.roster.t_bob.hp).toBe(100)
  game.state.inv.relics[0].lock = true
  expect(game.sellRelic(uid)).toBe(false)
  game.state.inv.relics[0].lock = false
  expect([game.sellRelic(uid), game.state.credits, game.state.inv.relics]).toEqual([true, 650, []])
})

test('the best free relics for the Path are chosen', () => {
  const game = crew()
  const taken = piece(game, { slot: 'body', main: 'atkP', mv: 0.9 })
  const atk = piece(game, { slot: 'body', main: 'atkP', mv: 0.3 })
  const def = piece(game, { slot: 'body', main: 'defP', mv: 0.3 })
  equipRelic(game, 'grobrax', taken.uid)
  autoEquip(game, 't_ann')
  expect(game.state.roster.t_ann.relics).toEqual({ body: atk.uid })
  unequipRelic(game, 't_ann', 'body')
  autoEquip(game, 't_bob')
  expect(game.state.roster.t_bob.relics).toEqual({ body: def.uid })
})

test('a new piece with a little speed does not push out a finished one', () => {
  const game = crew()
  const finished = piece(game, { slot: 'body', main: 'atkP', mv: 0.37, lvl: 15 })
  piece(game, { slot: 'body', main: 'atkP', mv: 0.07, subs: [['spd', 2.3]] })
  autoEquip(game, 't_ann')
  expect(game.state.roster.t_ann.relics).toEqual({ body: finished.uid })
})

test('teams change places with the party', () => {
  const game = crew()
  expect([setSquad(game, 1), startSquad(game, 12, 't_bob')]).toEqual([false, false])
  expect(startSquad(game, 2, 't_bob')).toBe(true)
  expect([game.state.party, squadOf(game, 0), squadOf(game, 2)]).toEqual([['t_bob'], ['grobrax', 't_ann'], ['t_bob']])
  game.state.guest = { party: [], added: [] }
  expect(setSquad(game, 0)).toBe(false)
  delete game.state.guest
  expect([setSquad(game, 0), game.state.party, squadOf(game, 2)]).toEqual([true, ['grobrax', 't_ann'], ['t_bob']])
})
