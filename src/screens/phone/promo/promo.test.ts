/*
 * Checks that a code pays once and expires on time. The first test takes one code through
 * redeeming, claiming, deletion of its letter and a reload; the second moves the clock across
 * midnight.
 */
import { expect, onTestFinished, test } from 'vitest'
import '../../../rules.ts'
import { claimMail, deleteReadMail, readMail } from '../../../world/events/mail.ts'
import { Game } from '../../../world/game.ts'
import { PROMOS } from './codes.ts'
import { promosUsed, redeemPromo } from './rules.ts'

test('a code pays once, also after its letter is deleted and the game is loaded again', () => {
  const game = new Game({ seed: 1 })
  // A blank with a hyphen shrinks to nothing, while "kel-tur 41" becomes KELTUR41.
  expect([' - ', 'constructor', 'kel-tur 41'].map((code) => redeemPromo(game, code).text)).toEqual([
    'Введите код.',
    'Такого кода нет.',
    'Код принят. Подарок в Почте.',
  ])
  claimMail(game, 'promo_KELTUR41')
  readMail(game, 'promo_KELTUR41')
  deleteReadMail(game)
  const loaded = new Game({ state: JSON.parse(JSON.stringify(game.serialize())) })
  expect(redeemPromo(loaded, 'KELTUR41').text).toBe('Этот код уже использован.')
  // Claiming again must add nothing, so the jade stays at the 60 of one gift.
  claimMail(loaded, 'promo_KELTUR41')
  expect(loaded.state.jade).toBe(60)
  redeemPromo(loaded, 'VASKINO27')
  expect(promosUsed(loaded).map(({ code }) => code)).toEqual(['VASKINO27', 'KELTUR41'])
})

test('a code is good to the end of its last day', () => {
  // Added after the letters were built, so just the answer is tested here.
  PROMOS.push({ ...PROMOS[0], code: 'MAY', until: '2024-05-05' })
  onTestFinished(() => void PROMOS.pop())
  // Month 4 is May, and hour 24 rolls over to 00:30 on the 6th.
  const at = (hour: number) => redeemPromo(new Game({ clock: () => new Date(2024, 4, 5, hour, 30).getTime() }), 'MAY').text
  expect([at(23), at(24)]).toEqual(['Код принят. Подарок в Почте.', 'Срок действия кода истёк.'])
})
