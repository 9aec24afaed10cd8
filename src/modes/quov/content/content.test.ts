import { afterEach, expect, test } from 'vitest'
import '../../../rules.ts'
import { setLang } from '../../../core/english/switch.ts'
import { hasCyrillic } from '../../../core/english/translate.ts'
import { BLESSINGS, CURIOS, PATHS } from '../tables.ts'
import type { CurioRules, EffectKind, QuovEffect } from '../types.ts'
import { NUMBER, numbersOf } from './cards.ts'

afterEach(() => void setLang('ru'))

/** Numbers of the rules themselves that a card says with an effect. */
const FIXED: Partial<Record<EffectKind, string[]>> = {
  dewCharge: ['200%'],
  advance: ['12', '6%', '12%'],
  critBoost: ['6%', '12%'],
  grit: ['3%', '35'],
}

/** What the numbers of a text and of its effects don't have in common. */
function mismatch(text: string, fx: readonly QuovEffect[], lvl: number): string[] {
  const said: string[] = [...(text.match(NUMBER) ?? [])]
  const acting = fx.flatMap((f) => [...numbersOf(f, lvl), ...((f.do && FIXED[f.do]) ?? [])])
  const missing = acting.filter((number) => {
    const at = said.indexOf(number)
    if (at >= 0) said.splice(at, 1)
    return at < 0 && !(/^[12]$/.test(number) && text.includes('до конца'))
  })
  return [...missing, ...said]
}

test('a card tells the numbers that act, plain and enhanced, and enhancing makes a difference', () => {
  for (const { id, text, fx } of BLESSINGS) {
    expect(
      [1, 2].map((lvl) => mismatch(text[lvl - 1], fx, lvl)),
      id,
    ).toEqual([[], []])
    expect(text[1], id).not.toBe(text[0])
  }
  for (const { id, text, fx, run = {}, uses, instant } of CURIOS) {
    if (instant) continue
    const rules = Object.values(run).flatMap((v) => (typeof v === 'number' && v < 1 ? [`${Math.round(v * 100)}%`] : []))
    const acting = [...rules, ...(uses ? [String(uses)] : []), ...(fx ?? []).flatMap((f) => numbersOf(f, 1))]
    const said = text.replace('3★', '').replace('1★', '').match(NUMBER) ?? []
    expect([...said].sort(), id).toEqual(acting.sort())
  }
})

test('every Path can fill an offer of each rarity, and no two things share an id', () => {
  for (const path of Object.keys(PATHS)) {
    const counts = [1, 2, 3].map((rar) => BLESSINGS.filter((row) => row.path === path && row.rar === rar).length)
    expect(Math.min(...counts), path).toBeGreaterThanOrEqual(3)
  }
  const ids = [...BLESSINGS, ...CURIOS].map(({ id }) => id)
  expect(new Set(ids).size).toBe(ids.length)
})

test('some curio carries each rule of the run, and none that can be had together carry the same', () => {
  const rules = CURIOS.flatMap(({ run = {} }) => Object.keys(run).filter((key) => key !== 'wax'))
  const all: Record<Exclude<keyof CurioRules, 'wax'>, true> = {
    interest: true,
    fragP: true,
    winHeal: true,
    winRevive: true,
    nextThree: true,
    twoPicks: true,
    enhanceOne: true,
    tradeOff: true,
    discount: true,
    tax: true,
  }
  expect(rules.sort()).toEqual(Object.keys(all).sort())
})

test('blessings and curios are English in English', () => {
  setLang('en')
  const russian = [...BLESSINGS, ...CURIOS].filter(({ name, text }) => hasCyrillic(name + text))
  expect(russian.map(({ name, text }) => [name, text])).toEqual([])
})
