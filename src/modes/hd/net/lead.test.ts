/*
 * Checks how the hero is drawn ahead of the simulation while an order is still on its way. Two
 * clocks meet here: `A.time` moves with `A.step`, and the frames carry a page time that the tests
 * choose freely, such as 50. An order is numbered by `nextSeq`, announced by `sent` with its page
 * time and confirmed by `landed`; the difference between the clocks at that moment is the `skew`.
 * Between these calls `frame` moves the drawn place, and the arena's hero must stay untouched by
 * it.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { Arena } from '../arena/arena.ts'
import { arenaOf } from '../arena/test-arena.ts'
import { DT } from '../tables/constants.ts'
import type { HdCommand } from '../types.ts'
import { HeroLead } from './lead.ts'

/** An arena on whose clock a second has passed, and its hero's lead. */
function ahead(rtt?: number): [A: Arena, lead: HeroLead] {
  const A = arenaOf(['vegyx', 'fogor'])
  for (let i = 0; i < 30; i++) A.step()
  return [A, new HeroLead(A, A.hero, () => rtt)]
}

/** Frames of a sixtieth, during which the simulation stands. */
function frames(lead: HeroLead, from: number, n: number, active = true): void {
  // Each call gives its own starting time, so a test can leap over seconds of page time without
  // drawing them.
  for (let i = 0; i < n; i++) lead.frame(from + i / 60, 1 / 60, active, 0)
}

test.each([
  [undefined, 0.19],
  [100, 0.14],
])('with a way of %s ms the first window is %s s', (rtt, window) => {
  const [, lead] = ahead(rtt)
  expect(lead.window(50)).toBeCloseTo(window, 6)
  // Twenty seconds after the first call the window is a full second, whatever the way.
  expect(lead.window(70)).toBe(1)
})

test('a delay that is far from the known one replaces it, and another moves it', () => {
  const [A, lead] = ahead()
  const land = (skew: number): number => {
    const seq = lead.nextSeq()
    lead.sent(seq, { t: 'stop' }, A.time + skew)
    lead.landed(seq)
    return lead.skew!
  }
  expect(land(2)).toBeCloseTo(2)
  // Off by 0.29, the known delay moves a fifth of the way: 2 + 0.058. Below, 0.31 is too far, and
  // the new delay is taken whole.
  expect(land(2.29)).toBeCloseTo(2.058)
  expect(land(2.058 + 0.31)).toBeCloseTo(2.368)
  // Neither a number that has landed before nor one that was never sent may disturb the delay.
  lead.landed(1)
  lead.landed(77)
  expect(lead.skew).toBeCloseTo(2.368)
})

test('the hero walks before its order has come back, and stands where the simulation has it when nothing comes', () => {
  const [A, lead] = ahead()
  const { x, y } = A.hero
  const order: HdCommand = { t: 'move', dx: 1, dy: 0 }
  frames(lead, 50, 5)
  // Frames alone, without an order, leave the hero where it is.
  expect([lead.x, lead.moving]).toEqual([x, false])
  lead.sent(lead.nextSeq(), order, 50.1)
  frames(lead, 50.1, 20)
  expect(lead.moving).toBe(true)
  expect(lead.dir).toBe('right')
  expect(lead.x - x).toBeGreaterThan(20)
  // The lead is for drawing; the simulated hero has not moved.
  expect([A.hero.x, A.hero.y]).toEqual([x, y])

  // The table is paused.
  frames(lead, 50.5, 60, false)
  // A second of frames while paused brings the drawn hero back to within half a unit of the
  // simulated one.
  expect([lead.moving, Math.abs(lead.x - x) < 0.5, lead.skew]).toEqual([false, true, undefined])
  // Its order is long lost.
  frames(lead, 53, 20)
  expect([lead.moving, Math.abs(lead.x - x) < 0.5]).toEqual([false, true])
})

test('the drawn place agrees with the simulation that follows it', () => {
  const [A, lead] = ahead(100)
  const at = 50
  lead.frame(at, DT, true, 0)
  const goal = { x: A.hero.x + 150, y: A.hero.y - 30 }
  const seq = lead.nextSeq()
  lead.sent(seq, { t: 'goto', ...goal }, at)
  const seen: [drawn: number, simulated: number][] = []
  for (let i = 1; i <= 60; i++) {
    // It takes effect 0.14 s later.
    if (i === 4) {
      // The fourth tick is 4/30 s, about 0.13 s after the order. From here the simulation walks
      // too.
      lead.landed(seq)
      A.cmd({ t: 'goto', ...goal })
    }
    A.step()
    lead.frame(at + i * DT, DT, true, 1)
    seen.push([lead.x, A.hero.x])
  }
  // The third frame is the last before the simulation gets the order, so the drawn hero must be
  // clearly ahead there. Afterwards it may not step back while the other catches up, and both end
  // within one unit.
  expect(seen[2][0]).toBeGreaterThan(seen[2][1] + 2)
  expect(seen.every(([x], i) => !i || x >= seen[i - 1][0])).toBe(true)
  expect(Math.abs(lead.x - A.hero.x)).toBeLessThan(1)
})

test('a dead hero is not led, and a long way is jumped', () => {
  const [A, lead] = ahead()
  lead.sent(lead.nextSeq(), { t: 'move', dx: 0, dy: 1 }, 50)
  A.hero.dead = true
  frames(lead, 50, 10)
  expect([lead.y, lead.moving]).toEqual([A.hero.y, false])
  // Too far to glide: a single frame must already show the new place.
  A.place(A.hero, { x: A.hero.x + 97, y: A.hero.y })
  frames(lead, 51, 1)
  expect(lead.x).toBe(A.hero.x)
})
