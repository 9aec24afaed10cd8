import { expect, test } from 'vitest'
import '../../../rules.ts'
import { lookOf, outfitLook } from '../../../art/people/look-of.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { OUTFITS } from '../../../core/content/wardrobe.ts'
import { Game } from '../../../world/game.ts'
import { buyOutfit, wearOutfit } from '../../../world/roster/outfits.ts'

const GOWN = 'dashas_snowball'
const BIN = 'grobrax_trashlord'

test('an outfit is bought whole or not at all, and only once', () => {
  const game = new Game()
  const { state } = game
  const { price } = OUTFITS[GOWN]
  state.jade = price - 1
  expect([buyOutfit(game, GOWN), state.jade, state.outfits]).toEqual([false, price - 1, []])
  state.jade = 2 * price + 5
  expect([GOWN, GOWN, 'toString'].map((id) => buyOutfit(game, id))).toEqual([true, false, false])
  expect([state.jade, state.outfits]).toEqual([price + 5, [GOWN]])
})

test('an outfit is laid over the own look, once for each body', () => {
  const [man, woman] = [outfitLook(BIN, 'm'), outfitLook(BIN, 'f')]
  expect([man?.sex, man?.low, woman?.sex, woman?.low]).toEqual(['m', 'pants', 'f', 'shorts'])
  expect(outfitLook(BIN, 'f')).toBe(woman)
  expect(outfitLook(GOWN, 'f')).toBe(outfitLook(GOWN, 'm'))
  expect(outfitLook(GOWN)?.hair).toBe(CHARS.dashas.look.hair)
  expect(CHARS.dashas.look).toHaveProperty('collar')
  expect(outfitLook(GOWN)).not.toHaveProperty('collar')
  expect(outfitLook('constructor')).toBeNull()
})

test("the player's outfit shows on either Path, and one that doesn't fit is not worn", () => {
  const game = new Game()
  game.state.gender = 'f'
  wearOutfit(game, 'grobrax', BIN)
  const worn = outfitLook(BIN, 'f')!
  for (const id of ['@', 'grobrax', 'grobrax_p']) expect(lookOf(id, game)).toBe(worn)
  for (const id of [GOWN, 'gone', null]) {
    wearOutfit(game, 'grobrax', id)
    expect(game.outfitOf('grobrax')).toBeUndefined()
  }
})
