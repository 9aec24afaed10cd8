import { expect, test } from 'vitest'
import '../../rules.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ITEMS } from '../../core/content/items.ts'
import { RELIC_SETS } from '../../core/content/relics.ts'
import { RUMORS } from '../../core/content/rumors.ts'
import { SHOPS } from '../../core/content/shops.ts'
import { tr } from '../../core/language.ts'
import { Game } from '../game.ts'
import { coneRow, heroRow, itemRow, useRows } from '../test-rows.ts'
import { debugChar, debugRelic } from './debug-grants.ts'
import { buyRumor, rumorsFor } from './rumors.ts'

const wares = ['t_kit', 't_kit:40', 't_rare:50:4', 'cone:t_card:2400', 'relic:t_set:head:1600']
useRows(CHARS, { grobrax: heroRow(), t_ann: heroRow() })
useRows(CONES, { t_card: coneRow({ text: 'Burns.' }), trotaihus: coneRow() })
useRows(ITEMS, { t_kit: itemRow({ price: 99, text: 'Лечит.' }), t_rare: itemRow({ text: 'Rare.' }) })
useRows(RELIC_SETS, { t_set: { name: 'Комплект', bonus: { atkP: 0.12 } }, t_orb: { name: 'Сферы', planar: true, bonus: {} } })
useRows(SHOPS, { express: { name: '', items: wares }, mabreska: { name: '', items: ['t_kit'] } })

test('offers carry their price, their text and what is left', () => {
  const game = new Game()
  expect(game.shopList('express').map(({ price, left }) => [price, left])).toEqual([
    [99, null],
    [40, null],
    [50, 4],
    [2400, null],
    [1600, null],
  ])
  const [, , rare, cone, relic] = game.shopList('express')
  expect([rare.text, cone.text].map(tr)).toEqual(['Rare. In stock: 4.', 'Burns. Path: Sasil.'])
  expect([cone.name, relic.name]).toEqual(['Конус «Карточка»', 'Комплект: голова'])
  expect(tr(relic.text)).toMatch(/^A relic of the party's level.* \+12%; 4 pcs/)
  game.state.flags.rumor_discount = true
  expect(game.shopList('express').map(({ price }) => price)).toEqual([79, 32, 40, 1920, 1280])
})

test('a limited offer sells out for good', () => {
  const game = new Game()
  game.state.credits = 10_000
  expect([game.buy('express', 2, 2), game.buy('express', 2, 3), game.buy('express', 2, 2)]).toEqual([true, false, true])
  expect([game.state.inv.items.t_rare, game.state.credits, game.shopList('express').length]).toEqual([4, 9800, 4])
  expect([game.buy('express', 2), game.buy('express', 3), game.buy('express', 9)]).toEqual([true, true, false])
  expect([game.state.inv.cones.length, game.state.inv.relics.length]).toEqual([1, 1])
  game.state.credits = 98
  expect([game.buy('express', 0), game.state.credits]).toEqual([false, 98])
})

test('rumours are bought once and change the shelves', () => {
  const rumor = { id: 'rumor_sword', who: 't_seller', cost: 300, title: '', text: '', effect: '' }
  RUMORS.unshift(rumor)
  const game = new Game()
  expect(rumorsFor(game, 't_seller')).toEqual([rumor])
  expect(game.shopList('mabreska')).toHaveLength(1)
  expect([buyRumor(game, 'rumor_sword'), buyRumor(game, 'rumor_sword'), game.state.credits]).toEqual([true, false, 200])
  expect(game.shopList('mabreska')[1]).toMatchObject({ id: 'trotaihus', price: 3500 })
  RUMORS.splice(RUMORS.indexOf(rumor), 1)
})

test('testers get heroes and relics that could exist', () => {
  const game = new Game()
  expect([debugChar(game, 't_none'), debugChar(game, 't_ann', 80, 9, 2)]).toEqual([null, 'new'])
  expect(game.state.roster.t_ann).toMatchObject({ lvl: 80, eid: 6, asc: 6, eidSeen: 0 })
  expect([debugChar(game, 't_ann', 25, 0), game.state.roster.t_ann.eidSeen]).toEqual(['set', undefined])
  const wish = { set: 't_set', slot: 'body', main: 'atkP', subs: ['atkP', 'spd', 'spd', 'err', 'critR'], lvl: 15 }
  expect(debugRelic(game, wish)?.subs.map(([stat]) => stat)).toEqual(['spd', 'critR'])
  expect([debugRelic(game, { ...wish, set: 't_orb' }), debugRelic(game, { ...wish, main: 'err' })]).toEqual([null, null])
})
