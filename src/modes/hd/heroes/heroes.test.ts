import { expect, test } from 'vitest'
import '../../../rules.ts'
import { Arena } from '../arena/arena.ts'
import { arenaOf, runOf } from '../arena/test-arena.ts'
import { GIFTS, KITS, PIECES } from '../registry.ts'
import { DIFFS } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdDiffId, HdPart } from '../types.ts'
import { bounce, burst, P } from './frame.ts'
import { needsMet } from './pieces.ts'
import { dummy, learned } from './test-duel.ts'
import { playHeroes, playOut } from './test-player.ts'

const IDS = Object.keys(HEROES)

test('every hero has a kit, and every piece and gift a title of its own', () => {
  expect(Object.keys(KITS).sort()).toEqual([...IDS].sort())
  expect(Object.keys(PIECES)).toHaveLength(84)
  expect(new Set(Object.values(GIFTS).map(({ name }) => name)).size).toBe(84)
  expect([Object.keys(PIECES)[4], Object.keys(GIFTS)[6]]).toEqual(['skazhegy.q', 'skazhegy.ei0'])
})

test.each<[string, string, boolean]>([
  ['*', '', false],
  ['*', 't', true],
  ['q+t', 'q', false],
  ['q+t', 'qt', true],
  ['qe', 'e', true],
  ['qe', 'tr', false],
])('a gift that needs %s with the parts "%s": %s', (need, owned, met) => {
  expect(needsMet(need, [...owned] as HdPart[])).toBe(met)
})

test('a share is shown as whole percent, halves upwards as they are computed', () => {
  expect([0.075, 0.145, 1.25].map(P)).toEqual(['8%', '14%', '125%'])
})

test('a leap goes on from where a foe fell and never returns', () => {
  const [A, u] = learned('fogor')
  const [first, second, third] = [dummy(A, 0), dummy(A, 100, { hp: 1 }), dummy(A, 200)]
  const met: number[] = []
  const count = bounce(A, first, 5, 100, (foe) => {
    met.push(foe.uid)
    A.hit(u, foe, { amt: 10 })
  })
  expect([count, met]).toEqual([3, [first.uid, second.uid, third.uid]])
})

test('the middle of a burst takes it in full, the earlier of two in the same place', () => {
  const [A, u] = learned('grobrax')
  const foes = [dummy(A, 40, { tough: 100 }), dummy(A, 40, { tough: 100 })]
  burst(A, u, { x: u.x + 40, y: u.y, r: 50 }, 2, 1, { tough: 20, forceTough: true, noCrit: true })
  expect(foes.map(({ tough }) => tough)).toEqual([80, 90])
  expect((1e6 - foes[0].hp) / (1e6 - foes[1].hp)).toBeCloseTo(2, 1)
})

/** All heroes, four to a table. */
const CREWS = [0, 4, 8, 12, 16, 17].map((from) => IDS.slice(from, from + 4))

test.each(Object.keys(DIFFS) as HdDiffId[])('crews of all heroes play three waves (%s), alike each time', (diff) => {
  for (const crew of CREWS) {
    const hashes = [0, 1].map(() => {
      const A = playOut(new Arena({ run: runOf(crew, { diff, wave: 8 }) }), 120, { hasty: true })
      for (const u of A.units) expect(Number.isFinite(u.hp + u.en + u.x + u.y), u.key).toBe(true)
      for (const h of A.heroes) expect(h.st.dmg, h.key).toBeGreaterThan(0)
      return A.stateHash()
    })
    expect(hashes[0]).toBe(hashes[1])
  }
})

test('the test player learns, casts and holds the first waves alone', () => {
  const A = arenaOf(['quainyk'])
  let casts = 0
  while (A.wave < 4 && !A.over) {
    playHeroes(A, { hasty: true })
    A.step()
    casts += A.events.filter(({ t }) => t === 'cast').length
    A.events.length = 0
  }
  expect(A.over).toBeUndefined()
  expect(A.hero.pts).toBe(0)
  expect(casts).toBeGreaterThan(5)
})

test.each(['greplek', 'gabesku', 'dashas'])('%s can hold the line alone to the end', (hero) => {
  expect(playOut(arenaOf([hero])).over).toBe('win')
})
