import { expect, test } from 'vitest'
import '../../../rules.ts'
import { fmt } from '../../../core/format.ts'
import { Game } from '../../../world/game.ts'
import { yurmClose, yurmNew } from '../run/lifecycle.ts'
import { yurm } from '../run/record.ts'
import { rankAt, rankIndex } from '../tables/ranks.ts'
import type { YurmMode, YurmSummary } from '../types.ts'
import { yurmClaimAsc, yurmClaimable, yurmClaimRank, yurmClaimWeek } from './claims.ts'
import { yurmGate, yurmMeta, yurmRankBest, yurmWeekLeft } from './record.ts'
import { yurmRunPreview } from './runs.ts'
import { META } from './table.ts'

const HOUR = 3600000

interface Clock {
  game: Game
  /** The game's clock. */
  at: (hours: number) => void
}

function clocked(best: readonly [tier: number, sub: number] = [0, 1]): Clock {
  const game = new Game({ seed: 1 })
  const at = (hours: number) => {
    game.now = () => hours * HOUR
  }
  at(100)
  yurmMeta(game).rank.best = rankIndex(...best)
  return { game, at }
}

interface End {
  mode?: YurmMode
  cleared?: boolean
  hp?: number
  /** Where a lost run has ended. */
  plane?: number
  node?: number
}

/** Plays nothing: begins a run and closes it. */
function closed(game: Game, [tier, sub]: readonly [number, number], end: End = {}): YurmSummary {
  const { mode, cleared = true, ...place } = end
  const run = yurmNew(game, { mode, tier, sub })
  Object.assign(run, { hp: 90 }, place)
  return yurmClose(game, run, cleared)
}

test('a place among all sub-levels and a rank are the same thing', () => {
  const all = Array.from({ length: 62 }, (_, index) => rankAt(index))
  expect(all.map(({ tier, sub }) => rankIndex(tier, sub))).toEqual(all.map((_, index) => index))
  expect(rankAt(99)).toEqual({ tier: 8, sub: 20 })
})

test('points count twice until the week has no more of them', () => {
  const { game } = clocked()
  yurmMeta(game).week.dbl = 2500
  const paid = [1, 2, 3].map(() => closed(game, [5, 1]).meta!)
  expect(paid.map(({ asc, ascBonus }) => [asc, ascBonus])).toEqual([
    [2000, 2000],
    [2000, 500],
    [2000, 0],
  ])
  expect([paid[1].ascLvl, yurmMeta(game).asc.pts]).toEqual([[5, 8], 8500])
})

test('a lost run pays for its way, a quick one less, and one that was left at once next to nothing', () => {
  const { game } = clocked()
  const meta = (end: End) => closed(game, [8, 1], end).meta!
  expect(meta({ cleared: false, plane: 2, node: 4 })).toMatchObject({ asc: 1174, week: 15652, notes: 10 })
  expect(meta({})).toMatchObject({ asc: 2700, week: 18000 - 15652, notes: 60 })
  expect(meta({ mode: 'quick', cleared: false })).toMatchObject({ asc: 0, week: 0, notes: 7 })
})

test('a preview tells what a cleared run brings', () => {
  for (const mode of ['standard', 'quick'] as const) {
    const { game } = clocked()
    // The second one finds its week nearly full.
    for (const share of [100, expect.any(Number)]) {
      const told = yurmRunPreview(game, mode, 4)
      const { asc, ascBonus, week } = closed(game, [4, 1], { mode }).meta!
      expect([told.asc, told.bonus, told.week, told.dblPct]).toEqual([asc, ascBonus, week, share])
    }
  }
})

test.each<[string, readonly [number, number], readonly [number, number], End, readonly [number, number]]>([
  ['rises by its health', [3, 2], [3, 2], { hp: 50 }, [3, 4]],
  ['crosses into A5', [4, 4], [4, 4], {}, [5, 2]],
  ['stops before a match', [5, 6], [5, 6], {}, [5, 7]],
  ['passes a match', [5, 7], [5, 7], {}, [6, 1]],
  ['stays after a lost match', [5, 7], [5, 7], { cleared: false }, [5, 7]],
  ['stays at the very top', [8, 19], [8, 19], {}, [8, 20]],
  ['needs the best rank', [3, 2], [3, 1], {}, [3, 2]],
  ['needs the standard mode', [3, 2], [3, 2], { mode: 'quick' }, [3, 2]],
])('the rank %s', (_, best, chosen, end, after) => {
  const { game } = clocked(best)
  const { rankGain } = closed(game, chosen, end)
  const [tier, sub] = after
  expect(yurmRankBest(game)).toEqual({ tier, sub })
  expect([rankGain, yurm(game).hist[0].rankGain]).toEqual(Array(2).fill(rankIndex(...after) - rankIndex(...best)))
})

test('a match is played higher than it was chosen, and the choice is remembered', () => {
  const { game } = clocked([6, 7])
  expect([yurmGate(game), yurmNew(game, { tier: 6, sub: 7 })]).toMatchObject([
    true,
    { tier: 7, sub: 6, promo: { tier: 6 }, atBest: true },
  ])
  expect(yurm(game).pick).toEqual({ mode: 'standard', tier: 6, sub: 7 })
  expect(yurmNew(game, { tier: 6, sub: 7, mode: 'quick' })).toMatchObject({ tier: 6, sub: 7, atBest: true })
  expect(yurmNew(game, { tier: 6, sub: 6 }).promo).toBeUndefined()
})

test('the week turns every two hours, with its points, its rewards and its pool', () => {
  const { game, at } = clocked()
  at(101.5)
  expect(yurmWeekLeft(game)).toBe(HOUR / 2)
  closed(game, [0, 1])
  expect([yurmClaimWeek(game, 0), yurmClaimWeek(game, 0)]).toEqual([[expect.any(String)], undefined])
  expect(yurmMeta(game).week).toMatchObject({ pts: 18000, dbl: 2400, got: [0] })
  at(101.999)
  expect(yurmMeta(game).week.pts).toBe(18000)
  at(102)
  const { jade } = game.state
  expect([yurmMeta(game).week, yurmClaimWeek(game, 1)]).toMatchObject([{ key: 51, pts: 0, got: [], dbl: 3000 }, undefined])
  expect(yurmWeekLeft(game)).toBe(2 * HOUR)
  // What was not claimed is lost, unless the clock was wrong.
  expect(game.state.jade).toBe(jade)
  at(101)
  expect(yurmClaimWeek(game, 1)).toEqual(['60 нефрита'])
})

test('every reward is given once, also to whoever closes the page in between', () => {
  const { game, at } = clocked([8, 1])
  yurmMeta(game).asc.pts = 1e6
  yurmMeta(game).week.pts = 18000
  expect(yurmClaimable(game)).toMatchObject({ asc: 50, week: 10, rank: 9 })
  const claim = (from: Game, first: boolean) => {
    const levels = Array.from({ length: 52 }, (_, level) => yurmClaimAsc(from, level))
    const weeks = Array.from({ length: 11 }, (_, i) => yurmClaimWeek(from, i))
    const ranks = Array.from({ length: 10 }, (_, tier) => yurmClaimRank(from, tier))
    expect([levels, weeks, ranks].map((lines) => lines.filter(Boolean).length)).toEqual(first ? [50, 10, 9] : [0, 0, 0])
    return { levels, ranks }
  }
  const { levels, ranks } = claim(game, true)
  expect([levels[40], ranks[2]]).toEqual([['плашка «Последний победитель»'], ['1000 очков продвижения', '100 нефрита']])
  const { jade } = game.state
  claim(game, false)
  const next = new Game({ state: JSON.parse(JSON.stringify(game.serialize())) })
  next.now = game.now
  claim(next, false)
  expect([next.state.jade, yurm(next).plate]).toEqual([jade, META.asc[40] && 'Последний победитель'])
  at(102)
  expect(yurmClaimable(game)).toMatchObject({ asc: 0, week: 0, rank: 0 })
})

test('a reward for a rank can open a level', () => {
  const { game } = clocked([2, 1])
  expect([yurmClaimAsc(game, 1), yurmClaimRank(game, 3)]).toEqual([undefined, undefined])
  yurmClaimRank(game, 2)
  expect(yurmClaimAsc(game, 1)).toEqual([`${fmt(15000)} кредитов`])
})
