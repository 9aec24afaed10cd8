import { expect, test } from 'vitest'
import '../src/rules.ts'
import { setLang } from '../src/core/english/switch.ts'
import { hasCyrillic, tr } from '../src/core/english/translate.ts'
import { written } from './battle-text.ts'
import { randomBattle, tablesNow } from './random-battle.ts'

test('random battles end, keep every number in its bounds and leave the tables alone', () => {
  const before = tablesNow()
  for (let seed = 1; seed <= 600; seed++) randomBattle(seed)
  expect(tablesNow()).toBe(before)
})

/** A random battle, event by event. */
const told = (seed: number, texts = true): string => written(randomBattle(seed), texts)

test('the same seed and commands give the same battle, event by event', () => {
  for (const seed of [3, 14, 159, 2653]) expect(told(seed)).toBe(told(seed))
})

test('a battle goes the same way in both languages', () => {
  const inLang = (lang: 'ru' | 'en') => {
    setLang(lang)
    return Array.from({ length: 130 }, (_, i) => told(i + 1, false))
  }
  const english = inLang('en')
  const different = inLang('ru').flatMap((battle, i) => (battle === english[i] ? [] : i + 1))
  expect(different).toEqual([])
})

test('whatever a battle says has its English', () => {
  setLang('en')
  const untold = new Set<string>()
  for (let seed = 1; seed <= 300; seed++) {
    for (const event of randomBattle(seed)) {
      // The screen words a break itself.
      if (event.t === 'break') continue
      for (const said of Object.values(event)) if (typeof said === 'string' && hasCyrillic(tr(said))) untold.add(said)
    }
  }
  setLang('ru')
  expect([...untold]).toEqual([])
})
