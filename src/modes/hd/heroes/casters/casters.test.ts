/*
 * Plays short duels of the caster kits against dummies and checks their timing and their side
 * effects. Each test takes an arena and a hero from learned, sets up foes, casts or deals a hit,
 * lets time pass, and then reads hit points, effects or the hero's own bag in u.tals. Rhythm is
 * measured from outside: strokes steps the arena and notes when an fx event of a kind appears, and
 * gaps turns those times into intervals.
 */
import { expect, test } from 'vitest'
import '../../../../rules.ts'
import type { Arena } from '../../arena/arena.ts'
import { DT } from '../../tables/constants.ts'
import { dummy, learned, wait } from '../test-duel.ts'

/** Times of the strokes of that kind in so many seconds. */
function strokes(A: Arena, kind: string, seconds: number): number[] {
  const times: number[] = []
  const from = A.time
  // A second is counted as 30 steps of DT.
  for (let i = Math.round(seconds * 30); i > 0; i--) {
    // Emptied before each step, so no event is counted twice and whatever a cast emitted before
    // the call is left out.
    A.events.length = 0
    wait(A, DT)
    for (const event of A.events) if (event.t === 'fx' && event.kind === kind) times.push(A.time - from)
  }
  return times
}

/**
 * After slice(1) the index i points at the time before t. Rounding to tenths hides the length of a
 * step: 3, 6 and 9 give [3, 3].
 */
const gaps = (times: readonly number[]): number[] => times.slice(1).map((t, i) => Math.round((t - times[i]) * 10) / 10)

test('Dethain comes every 3 seconds, and twice as often in a rising market', () => {
  const [A, u] = learned('greplek')
  dummy(A, 200)
  expect(new Set(gaps(strokes(A, 'dethain', 10)))).toEqual(new Set([3]))
  A.cast(u, 'r', {})
  // After the first 10 s Dethain has 2 s left to wait, which pass in 1 s now. He comes at about 1,
  // 2.5, 4, 5.5 and 7, and slice(1) leaves three of the four gaps.
  expect(gaps(strokes(A, 'dethain', 8)).slice(1)).toEqual([1.5, 1.5, 1.5])
})

test('a new debt frees the old debtor', () => {
  const [A, u] = learned('greplek')
  const [first, second] = [dummy(A, 60), dummy(A, 120)]
  for (const foe of [first, second]) {
    // Clears the cooldown so that the second cast can follow at the same moment.
    u.cd.q = 0
    A.cast(u, 'q', { id: foe.uid })
  }
  expect([first, second].map((foe) => A.has(foe, 'debt'))).toEqual([false, true])
})

test('without the piece of the talent Dethain comes at once and stays for the time of the technique', () => {
  const [A, u] = learned('lablun', { kit: { q: 'lablun.q', e: 'greplek.e' } })
  dummy(A, 200)
  A.cast(u, 'e', {})
  // The advance hires him for 6 s, starting with the first step. The visit due at 6 falls on the
  // end of that time and is left out.
  expect(strokes(A, 'dethain', 9).map((t) => Math.round(t * 10) / 10)).toEqual([0, 1.5, 3, 4.5])
})

test('seven foes under one bomb pour two cups', () => {
  // Seven foes make Math.floor(7 / 3) = 2 charges. That is below the three that set the talent
  // off, so the count can still be read.
  const [A, u] = learned('quainyk', { ei: 0 })
  for (let i = 0; i < 7; i++) dummy(A, 200 + i)
  A.cast(u, 'q', { x: u.x + 200, y: u.y })
  // Outlasts the 0.25 s that the bomb takes to land.
  wait(A, 0.4)
  expect(u.tals.quainyk?.ch).toBe(2)
})

test('a burning foe bursts whoever killed it, also while Quainyk is dead', () => {
  const [A, u] = learned('quainyk', { tr: 1 })
  const [burning, beside] = [dummy(A, 100, { hp: 1 }), dummy(A, 130)]
  // The name and the kind must both be those the kit looks for, or the foe doesn't count as
  // burning.
  A.addFx(burning, { n: 'Горение', k: 'dot', v: 0, t: 9, dps: 1 })
  u.dead = true
  // A turret makes the kill, so the burst can't depend on the hero's own hit.
  A.hit(A.turrets[0], burning, { amt: 5 })
  expect(beside.hp).toBeLessThan(1e6)
})

test('the doll comes when a foe crosses half of its hit points, not when it dies at once', () => {
  const [A, u] = learned('kaiskyn')
  const beside = dummy(A, 100)
  const struck = (amt: number): boolean => {
    const foe = dummy(A, 80, { hp: 1000, hpMax: 1000 })
    const { hp } = beside
    A.hit(A.turrets[0], foe, { amt, noCrit: true })
    // Takes the foe out of the way of the next calls, whatever the hit left of it.
    foe.dead = true
    return beside.hp < hp
  }
  // Half is 500. A hit of 400 leaves 600 and crosses nothing, 5000 kills outright, and 600 leaves
  // 400 and brings the doll. The fourth hit crosses too, but comes within a second of the third.
  expect(struck(400)).toBe(false)
  expect(struck(5000)).toBe(false)
  expect(struck(600)).toBe(true)
  expect(struck(600)).toBe(false)
  wait(A, 1.1)
  expect(struck(600)).toBe(true)
  expect(u.tals.kaiskyn?.dollAt).toBeCloseTo(1.1, 1)
})

// The wait starts only when the salvo is over. Ten strikes take 10 * 0.18 = 1.8 s and shorten the
// wait to 6 - 0.3 * 7 = 3.9 s, 5.7 in all. Three take 0.54 s and leave it at 6.
test.each([
  [10, 5.7],
  [3, 6.54],
])('after a salvo of %i strikes the next one begins %f seconds later', (hits, seconds) => {
  const [A, u] = learned('klehogyth')
  dummy(A, 100)
  u.tals.klehogyth = { lord: { hits, t: 0, busy: 0 } }
  const times = strokes(A, 'bolt', 9)
  // Strikes of one salvo are 0.18 s apart, so the first gap of more than a second marks where the
  // next salvo begins, and its index is the size of the first.
  expect(times.findIndex((t, i) => i > 0 && t - times[i - 1] > 1)).toBe(hits)
  expect(Math.abs(times[hits] - times[0] - seconds)).toBeLessThan(0.08)
})
