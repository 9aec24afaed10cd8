// How rules that come later join the engine: kits, cones, packs.
import { expect, test } from 'vitest'
import '../rules.ts'
import { passives } from './cones/passives.ts'
import { effects, kit, techniques } from './kit.ts'
import { joins } from './moments.ts'
import { fight, hero, strike, useDummies } from './test-fights.ts'

useDummies()

// Each name holds the kind of rule and the taken id, and toThrow looks for that text inside the
// error, so a refusal has to say both, as in "kit fogor".
test.each([
  ['kit fogor', () => kit('fogor', {})],
  ['effect dmg', () => effects({ dmg() {} })],
  ['technique healAll', () => techniques({ healAll() {} })],
  ['passive kovrox', () => passives({ kovrox: {} })],
])('a second %s is refused', (name, again) => {
  expect(again).toThrow(name)
})

test('a feature answers only for a party that brings it: it locks a skill and hears of a wound once an action', () => {
  const hurt: string[] = []
  joins(({ allies }) => allies.some(({ key }) => key === 'guest'))({
    locked: (_battle, { key }, command) => key === 'locked' && command === 'skill',
    hurt(_battle, { key }) {
      hurt.push(key)
    },
  })
  // Two fights with the same rules: the party with 'guest' meets the condition, so its skill is
  // locked and act gives false; the party with 'stranger' does not, and act gives true.
  const skills = ['guest', 'stranger'].map((key) => {
    const { battle, ally, post } = fight([hero('hook', { key: 'locked' }), hero('fogor', { key })])
    // The same ally is struck twice in one action, yet the list below holds a single 'guest'.
    strike(battle, post, ally, ally)
    return battle.act('skill')
  })
  expect(skills).toEqual([false, true])
  expect(hurt).toEqual(['guest'])
})
