/*
 * Checks the bond rules on a bare game, without a screen: what earlier progress pays, how a run
 * turns into bonds, and when a purchase is refused.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Game } from '../../../world/game.ts'
import { newState } from '../../../world/state.ts'
import { kaiskynShopBuy, kaiskynShopList, quovAwardRun, quovUnlockPathBond } from './rules.ts'

/**
 * The merge is shallow: a key given here replaces the whole default under it, which is why rich()
 * spells out all of inv.
 */
const gameWith = (state: object = {}): Game => new Game({ seed: 1, clock: () => 0, state: { ...newState(), ...state } })
const bondsOf = ({ state }: Game): number => state.inv.items.kaiskyn_bond ?? 0
const rich = (bonds: number): Game => gameWith({ inv: { items: { kaiskyn_bond: bonds }, cones: [], relics: [] } })

test('what was reached before there were bonds is paid once', () => {
  const flags = { quov_clear_1: true, quov_clear_2: true }
  const game = gameWith({ flags, quovPaths: ['glaiqua'], kaiskynShop: { score: 'much', worldBonds: [2] } })
  // World 2 is already listed as paid, so only world 1 pays its 2 bonds, and the Path adds 1. The
  // score 'much' is not an amount and falls back to 0.
  expect(bondsOf(game)).toBe(2 + 1)
  expect(game.state.kaiskynShop).toEqual({ bought: {}, score: 0, worldBonds: [2, 1], pathBonds: ['glaiqua'] })
  const again = gameWith(game.state)
  expect([bondsOf(again), quovUnlockPathBond(again, 'glaiqua'), quovUnlockPathBond(again, 'sasil'), bondsOf(again)]).toEqual([
    3, 0, 1, 4,
  ])
})

test('points of a run become bonds, and a world pays its own once', () => {
  const game = gameWith()
  expect(quovAwardRun(game, { world: 2 }, false)).toMatchObject({ scoreGain: 80, scoreNow: 80, bonds: 0, worldBonds: 0 })
  const run = { world: 2, wins: 3, elites: 2, bless: Array(5).fill({ id: '', lvl: 1 }), curios: Array(2).fill({ id: '' }) }
  // 3 × 180 + 2 × 320 + 700 + 2 × 150 + 5 × 40 + 2 × 60
  expect(quovAwardRun(game, run, true)).toEqual({
    scoreGain: 2500,
    scoreNow: 580,
    scoreCap: 2000,
    bonds: 3,
    worldBonds: 2,
    scoreBonds: 1,
  })
  // The 580 points left over make 3080 with the new 2500: one bond, and 1080 carried on. World 2
  // has paid already.
  expect(quovAwardRun(game, run, true)).toMatchObject({ scoreNow: 1080, bonds: 1, worldBonds: 0 })
  expect(bondsOf(game)).toBe(4)
})

test('the shop sells while there is stock and money', () => {
  const game = rich(31)
  expect(kaiskynShopBuy(game, 'k_texture')).toMatchObject({ cost: 8, got: [{ id: 'texture', sup: 1 }] })
  expect(kaiskynShopList(game)[2]).toMatchObject({ bought: 1, left: 0, soldOut: true, ok: false })
  expect(kaiskynShopBuy(game, 'k_sup', 2.7)).toMatchObject({ n: 2, cost: 4 })
  expect(kaiskynShopBuy(game, 'k_pass', 3)).toMatchObject({ cost: 6 })
  // In turn: sold out, 27 wanted with 26 left, none, not a number, 14 bonds needed with 13 held,
  // and an unknown offer.
  const refused = [['k_texture'], ['k_sup', 27], ['k_sup', 0], ['k_sup', Number.NaN], ['k_pass', 7], ['nothing']] as const
  expect(refused.map(([id, n]) => kaiskynShopBuy(game, id, n))).toEqual(refused.map(() => null))
  expect(game.state.inv.items).toEqual({ kaiskyn_bond: 13, kaiskyn_sup: 2, pass: 3 })
})
