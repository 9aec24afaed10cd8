/*
 * Checks the cycle clock and the turbulence, first on small battles where the test itself sends
 * the moments, then on whole stages that are fought out. The small battles get their options from
 * one shared record, and time passes in them only as far as a test ticks. Events are drained
 * between steps, so each check sees just what is new.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { Battle } from '../../battle/battle.ts'
import { sv } from '../../battle/stats.ts'
import { heroSpec } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { ALL } from './stages.ts'
import { fightStage, playerBefore } from './test-stages.ts'
import type { VuskTurbFx } from './types.ts'

const about = { n: 1, node: 0, bi: 0, budget: 20, used: 0, turb: null }

/** Two heroes and two foes at the first moment of a battle with this turbulence. */
function memory(fx: readonly VuskTurbFx[] = [], used = 0): Battle {
  const party = [heroSpec('dashas', 30), heroSpec('hook', 30)]
  const vusk = { ...about, used, turb: { text: '', fx } }
  const battle = new Battle({ party, seed: 1, lvl: 30, enemies: ['soldier', 'gunner'], vusk })
  // This alone builds the clock and begins the first cycle, so turbulence has already struck once
  // before a test changes any hero.
  battle.tell('start')
  return battle
}

const cycles = (battle: Battle) => battle.drain().flatMap((event) => (event.t === 'cycle' ? [[event.n, event.left]] : []))

test('the first cycle lasts 150, the others 100, and the last one ends the battle', () => {
  const battle = memory([], 17)
  expect(cycles(battle)).toEqual([[18, 2]])
  battle.tell('tick', 149.9)
  expect(cycles(battle)).toEqual([])
  // 149.9 + 100.1 makes 250, which crosses the borders at 150 and 250 in a single tick, so two
  // cycles begin at once.
  battle.tell('tick', 100.1)
  expect([cycles(battle), battle.over]).toEqual([
    [
      [19, 1],
      [20, 0],
    ],
    false,
  ])
  // Cycle 4 of this battle would be 17 + 4 = 21 of 20, so the battle is lost there and the rest of
  // the 500 begins nothing more.
  battle.tell('tick', 500)
  expect([cycles(battle), battle.over, battle.result?.win, battle.vusk!.out, battle.vusk!.cyc]).toEqual([
    [],
    true,
    false,
    true,
    4,
  ])
})

test('turbulence comes with every cycle', () => {
  const fx = (given: VuskTurbFx, ticks = 1) => {
    const battle = memory([given])
    // Set after the start, so only the cycles that the ticks below begin show in energy, health
    // and skill points.
    for (const u of battle.allies) Object.assign(u, { hp: u.maxHp / 2, energy: 0 })
    battle.allies[1].hp = 1
    battle.sp = 4
    // Each tick reaches exactly one border, so the battle has begun `ticks` + 1 cycles in the end.
    for (let i = 0; i < ticks; i++) battle.tell('tick', i ? 100 : 150)
    return battle
  }
  const allies = (battle: Battle, read: (u: Battle['allies'][0]) => number) => battle.allies.map((u) => Math.round(100 * read(u)))
  // 4 + 2 would be 6, but the most that the battle holds is 5.
  expect(fx({ k: 'sp', v: 2 }).sp).toBe(5)
  expect(allies(fx({ k: 'energy', v: 10 }), ({ energy }) => energy)).toEqual([1000, 1000])
  // Only one hero gets it; sorting spares the test from knowing which.
  expect(allies(fx({ k: 'topAtk', v: 0.5 }, 2), (u) => sv(u, 'dmgP')).sort()).toEqual([0, 50])
  expect(allies(fx({ k: 'dmg', v: 0.3 }, 3), (u) => sv(u, 'dmgP'))).toEqual([30, 30])
  expect(allies(fx({ k: 'crit', v: 0.1, max: 0.3 }, 1), (u) => sv(u, 'critR') - (u.base.critR ?? 0))).toEqual([20, 20])
  expect(allies(fx({ k: 'crit', v: 0.1, max: 0.3 }, 5), (u) => sv(u, 'critR') - (u.base.critR ?? 0))).toEqual([30, 30])
  expect(allies(fx({ k: 'stat', s: 'imagP', v: 0.5 }, 4), (u) => sv(u, 'imagP'))).toEqual([50, 50])
  expect(allies(fx({ k: 'shield', v: 0.15 }), ({ shield, maxHp }) => shield / maxHp)).toEqual([15, 15])
  expect(allies(fx({ k: 'healLow', v: 0.3 }), ({ hp, maxHp }) => hp / maxHp)).toEqual([50, 30])
  expect(fx({ k: 'vuln', v: 0.25 }, 2).enemies.map((u) => sv(u, 'vuln'))).toEqual([0.25, 0.25])
})

test('an ordinary battle has no cycles', () => {
  const battle = new Battle({ party: [heroSpec('dashas', 30)], seed: 1, lvl: 30, enemies: ['soldier', 'soldier'] })
  const events = battle.start()
  for (let n = 0; n < 20 && !battle.over; n++) autoStep(battle)
  expect([battle.vusk, [...events, ...battle.drain()].some(({ t }) => t === 'cycle')]).toEqual([null, false])
})

const TRIES = [1, 2, 3, 4]
/**
 * One seed of the four with all stars is enough. A fight that yields no result counts as a
 * failure.
 */
const full = (n: number, build: 'story' | 'built') =>
  TRIES.some((seed) => fightStage(playerBefore(n, build, seed), n)?.stars.every(Boolean))

test('all stars of every stage can be won, and the last ones only by who prepares', () => {
  expect(ALL.filter(({ n }) => !full(n, 'built')).map(({ n }) => n)).toEqual([])
  expect([1, 2, 15, 25].map((n) => full(n, 'story'))).toEqual([true, true, false, false])
})
