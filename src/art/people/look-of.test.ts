/*
 * Checks how an id is resolved to a look, with and without a game. The shared tables are
 * overwritten with small fixtures before each test and restored after it, and most checks compare
 * identity, as callers rely on getting the same record.
 */
import { afterEach, beforeEach, expect, it } from 'vitest'
import '../../rules.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import { Game } from '../../world/game.ts'
import type { Look } from './look.ts'
import { grobraxLook, lookOf } from './look-of.ts'

const base: Look = { sex: 'm', body: 'm', legs: '#102030', top: '#2a3a64' }
/**
 * Shallow copies, taken before the first fixture goes in.
 */
const rows = { chars: { ...CHARS }, speakers: { ...SPEAKERS } }

beforeEach(() => {
  Object.assign(CHARS, { grobrax: { look: base }, dashas: { look: { hair: '#f0b8d8' } } })
  Object.assign(SPEAKERS, {
    townsman: { name: '', look: { top: '#5a3a24' } },
    shadow: { name: '', char: 'dashas' },
    own: { name: '', char: 'dashas', look: { top: '#000000' } },
    ring: { name: '', char: 'ring' },
  })
})
afterEach(() => {
  for (const [table, kept] of [
    [CHARS, rows.chars],
    [SPEAKERS, rows.speakers],
  ] as const) {
    // Emptied first, since `Object.assign` alone would leave added ids such as `own` behind.
    for (const id of Object.keys(table)) delete table[id]
    Object.assign(table, kept)
  }
})

it('finds everybody’s look, and shows a townsman for nobody', () => {
  expect(lookOf('shadow')).toBe(CHARS.dashas.look)
  expect(lookOf('own')).toBe(SPEAKERS.own.look)
  // `ring` names itself as its hero; it ends at the townsman instead of recursing.
  for (const id of ['ring', 'nobody']) expect(lookOf(id)).toBe(SPEAKERS.townsman.look)
})

it('shows the hero as the saved one, a woman with bare legs', () => {
  expect(lookOf('@')).toBe(base)
  const game = new Game({ seed: 1 })
  game.state.gender = 'f'
  const look = lookOf('@', game)
  // The explicit `undefined` overrides the base's `#102030`.
  expect(look).toMatchObject({ top: '#2a3a64', body: 'f', legs: undefined })
  expect(lookOf('grobrax_p', game)).toBe(look)
  expect(grobraxLook('x')).toBe(base)
})
