import { expect, test } from 'vitest'
import { underBanner } from './notices.ts'
import type { BattleScreenState } from './state.ts'

test('a message makes way for the name of an action and does not spring back', () => {
  const bt = { msg: 'Осторожно!', banner: null, bannerT: 0 } as unknown as BattleScreenState
  expect(underBanner(bt)).toBe(false)
  Object.assign(bt, { banner: { name: 'Удар' }, bannerT: 1 })
  expect(underBanner(bt)).toBe(true)
  bt.bannerT = 0
  expect(underBanner(bt)).toBe(true)
  bt.msg = 'Ход продолжается'
  expect(underBanner(bt)).toBe(false)
})
