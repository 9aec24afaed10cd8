import { expect, test } from 'vitest'
import '../../../rules.ts'
import { setCurrentLang } from '../../../core/language.ts'
import { Game } from '../../game.ts'
import type { ScriptStep } from '../../script.ts'
import { rateLines } from './rating.ts'

const saidOf = (steps: readonly ScriptStep[]): unknown[] => steps.filter((step) => typeof step === 'string')

test('the Rating Gun speaks both languages, and not of everybody', () => {
  const game = new Game()
  const rated = (key: string) => saidOf(rateLines(game, key))
  expect(rated('kaiskyn')).toEqual(['|Оценивающий пистолет взглянул на Кайскин и объявил: «4 очка!»'])
  expect(rated('vaiho')[0]).toContain('«101 очко!»')
  expect(rated('beplar')[0]).toContain('«11 очков!»')
  expect(rated('kusaith')[0]).toContain('«88 очков?»')
  expect(rated('grobrax')[0]).toContain('взглянул на тебя')
  expect(rated('bigroth')).toHaveLength(2)
  // Nobody whom it doesn't know is worth nothing, and one can't be rated at all.
  expect(rated('t_nobody')[0]).toContain('на цель и объявил: «50 очков!»')
  expect(rateLines(game, 'dashas')).toHaveLength(1)
  expect(game.state.flags).toMatchObject({ rated_dashas: true, rated_kaiskyn: true })

  setCurrentLang('en')
  try {
    expect(rated('quadyk')[0]).toMatch(/^\|The Rating Gun looked at .* and announced: "1 point!"$/)
    expect(rated('kusaith')[0]).toContain('"88 points?"')
  } finally {
    setCurrentLang('ru')
  }
})
