import { expect, test } from 'vitest'
import '../../rules.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { drelmFight } from './fight.ts'
import { drelmAlert, guideDrelm } from './guide.ts'
import { drelmClaimAll, drelmClaimFiction, drelmClaimTier, drelmDue } from './rewards.ts'
import { drelmBegin, drelmFinish, drelmRunTotal, drelmTold } from './run.ts'
import { drelm, drelmDaysLeft, drelmOpen, drelmSeason, drelmStars, drelmStarTotal, drelmTopStage } from './season.ts'
import {
  drelmCaco,
  drelmClearRows,
  drelmLoadRecord,
  drelmLoadSquad,
  drelmSetCaco,
  drelmSwapRows,
  drelmTeams,
  drelmToggle,
} from './teams.ts'
import { drelmRefresh, drelmSync } from './turn.ts'
import type { DrelmStageRecord } from './types.ts'

const DAY = 86_400_000
/** The first morning of a period with the first season. */
const START = new Date(1970, 0, 1 + 42 * 500, 12).getTime()
const HEROES = ['grobrax', 'dashas', 'veklaith', 'vaiho', 'hook', 'queblik', 'lablun', 'kaiskyn', 'bigroth']

const clock = { now: START }
const copyOf = (game: Game): Game => new Game({ seed: 2, state: JSON.parse(JSON.stringify(game.state)), clock: () => clock.now })

function player(heroes = HEROES): Game {
  clock.now = START
  const game = new Game({ seed: 1, clock: () => clock.now })
  heroes.forEach((key, i) => {
    game.state.roster[key] = newRosterEntry(70 - i)
  })
  game.state.party = heroes.slice(0, 2)
  game.state.flags.drelm_open = true
  return game
}

const passed = (best: number, stars = 0): DrelmStageRecord => ({
  best,
  nodes: [best, 0],
  stars: [stars > 0, stars > 1, stars > 2],
  clear: true,
  quick: false,
  team: [['hook'], ['vaiho']],
  caco: ['erupt', 'rupture'],
})

/** Fights the current node, which ends with these points. */
function node(game: Game, score: number, win = false) {
  const battle = drelmFight(game)!
  battle.start()
  battle.drelm!.score = score
  decideBattle(battle, win)
  return game.endBattle()!
}

const toasts = (game: Game) => game.events.flatMap((event) => (event.t === 'toast' ? event.text : []))

test('a season lasts 42 days, pays what was not claimed, and carries three stages over', () => {
  const game = player()
  const record = drelm(game)
  expect([record.period, drelmSeason(game).id, drelmDaysLeft(game), drelmSync(game)]).toEqual([500, 's1', 42, false])
  Object.assign(record.st, { 1: passed(31_000), 4: passed(61_000, 3) })
  expect([1, 2, 3, 4].map((n) => drelmStars(game, n))).toEqual([3, 3, 3, 3])
  drelmClaimTier(game, 12)
  drelmTeams(game, 2)[0] = ['hook']
  const { jade, credits } = game.state
  game.events = []
  clock.now += 3 * 42 * DAY
  expect([drelmRefresh(game), drelmRefresh(game)]).toEqual([true, false])
  // Eleven tiers and two stages.
  expect([game.state.jade - jade, game.state.credits - credits]).toEqual([720, 11 * 5000 + 2 * 7500])
  expect(toasts(game)).toEqual([
    'Гриплут обновлён',
    expect.stringMatching(/^Незабранные награды прошлого сезона: 720 нефрита, 70/),
  ])
  const { hist, st, top3, plan, free } = drelm(game)
  expect(hist).toEqual([{ period: 500, season: 's1', stars: 12, best: [31_000, 0, 0, 61_000] }])
  expect([top3, Object.keys(st), Object.keys(free), plan[2].team[0]]).toEqual([3, ['1', '2', '3'], ['1', '2', '3'], ['hook']])
  expect([drelmSeason(game).id, drelmStarTotal(game), drelmTopStage(game), drelmDue(game)]).toEqual(['s2', 9, 4, 12])
  expect(drelmLoadRecord(game, 1)).toBe(false)
})

test('a season that ends while the page is closed is settled once', () => {
  const game = player()
  drelm(game).st[1] = passed(40_000, 1)
  drelmBegin(game, 1)
  node(game, 9000)
  clock.now += 42 * DAY
  const loaded = copyOf(game)
  expect([loaded.state.jade - game.state.jade, drelm(loaded).run, drelm(loaded).hist.length]).toEqual([60, null, 1])
  expect(toasts(loaded)).toContain('Сезон сменился, незавершённая история закрыта.')
  const again = copyOf(loaded)
  expect([again.state.jade, drelm(again)]).toEqual([loaded.state.jade, drelm(loaded)])
})

test('a run whose nodes were all fought counts, though the page was closed over its result', () => {
  const game = player()
  const run = drelmBegin(game, 1)!
  node(game, 20_000)
  run.node = 1
  node(game, 25_000)
  const back = copyOf(game)
  expect([drelmTold(back), drelmFinish(back).fresh, drelmTold(back)]).toEqual([true, [true, false, false], false])
  clock.now += 42 * DAY
  const { hist, st } = drelm(copyOf(game))
  expect([hist[0].best[0], hist[0].stars, st]).toEqual([45_000, 1, {}])
})

test('a season that ends during a battle takes its result with it', () => {
  const game = player()
  const run = drelmBegin(game, 1)!
  node(game, 30_000)
  run.node = 1
  const battle = drelmFight(game)!
  battle.start()
  clock.now += 42 * DAY
  expect(drelmRefresh(game)).toBe(false)
  battle.drelm!.score = 31_000.4
  decideBattle(battle, false)
  expect(game.endBattle()).toMatchObject({ win: false, drelm: { score: 31_000, sum: 61_000, expired: true, end: 'wiped' } })
  const { run: left, hist, top3 } = drelm(game)
  expect([left, hist[0].best[0], hist[0].stars, top3]).toEqual([null, 61_000, 3, 1])
})

test('the best run stays, and no star is ever lost', () => {
  const game = player()
  const play = (first: number, second: number) => {
    const run = drelmBegin(game, 1)!
    node(game, first)
    run.node = 1
    node(game, second, true)
    return drelmFinish(game)
  }
  const before = structuredClone([game.state.roster, game.state.credits])
  expect([drelmOpen(game, 2), play(20_000, 15_000)]).toMatchObject([
    false,
    { total: 35_000, clear: true, opened: true, beat: true },
  ])
  expect(play(20_000, 30_000)).toMatchObject({ stars: [true, true, false], fresh: [true, true, false], opened: false })
  expect(play(30_000, 20_000)).toMatchObject({ beat: false, oldBest: 50_000, fresh: [false, false, false] })
  expect(drelm(game).st[1].nodes).toEqual([20_000, 30_000])
  expect([game.state.roster, game.state.credits]).toEqual(before)
  // A node that is fought again loses its earlier points.
  drelmBegin(game, 1)
  node(game, 9000)
  expect([drelmRunTotal(game), node(game, 4000).drelm!.sum]).toEqual([9000, 4000])
  // A stage that came over has a first run ahead, and keeps its stars.
  drelm(game).st[1] = { ...passed(0, 3), quick: true }
  expect(play(0, 100)).toMatchObject({ best: 100, stars: [true, true, true], clear: true })
})

test('every hero stands in one node', () => {
  const few = player(HEROES.slice(0, 5))
  expect(drelmTeams(few, 1)).toEqual([HEROES.slice(0, 4), HEROES.slice(4, 5)])
  const game = player()
  expect([drelmToggle(game, 1, 0, 'hook'), drelmToggle(game, 1, 0, 'vaiho'), drelmToggle(game, 1, 0, 'hook')]).toEqual([
    false,
    { moved: null },
    { moved: 1 },
  ])
  game.state.squads[3] = ['dashas', 'nobody', 'queblik']
  expect([drelmLoadSquad(game, 1, 1, 3), drelmLoadSquad(game, 1, 1, 4)]).toEqual([true, false])
  expect(drelmTeams(game, 1)).toEqual([
    ['grobrax', 'veklaith', 'hook'],
    ['dashas', 'queblik'],
  ])
  drelmSetCaco(game, 1, 0, 2)
  drelmSwapRows(game, 1)
  delete game.state.roster.queblik
  game.state.roster.hook.guest = true
  expect([drelmTeams(game, 1), drelmCaco(game, 1, 1).id]).toEqual([[['dashas'], ['grobrax', 'veklaith']], 'rupture'])
  drelm(game).st[1] = { ...passed(1), caco: ['sharp', 'rupture'], team: [['lablun', 'queblik'], ['vaiho']] }
  expect([drelmLoadRecord(game, 1), drelmTeams(game, 1), drelm(game).plan[1].caco]).toEqual([
    true,
    [['lablun'], ['vaiho']],
    [0, 2],
  ])
  drelmClearRows(game, 1)
  expect([drelmBegin(game, 1), drelmBegin(game, 3), drelmFight(game)]).toEqual([null, null, null])
})

test('rewards are paid once', () => {
  const game = player()
  drelm(game).st[2] = passed(50_000, 3)
  expect([drelmDue(game), drelmAlert(game), drelmClaimTier(game, 7), drelmClaimFiction(game, 1)]).toEqual([7, true, null, null])
  expect([drelmClaimTier(game, 1)?.length, drelmClaimTier(game, 1), drelmClaimFiction(game, 2)?.length]).toEqual([2, null, 5])
  expect([drelmClaimAll(game), drelmClaimAll(game), guideDrelm(game)]).toMatchObject([
    ['300 нефрита', '25 000 кредитов'],
    [],
    { due: 0 },
  ])
})

test('an older record counts for the season in which it is read', () => {
  const game = player()
  const stored = { st: { 1: passed(33_000) }, got: [1], proto: { a: 1 }, run: { n: 1 }, plan: { 1: { team: [['hook', 7]] } } }
  const state = { ...JSON.parse(JSON.stringify(game.state)), drelm: stored }
  const record = drelm(new Game({ seed: 2, state, clock: () => clock.now }))
  expect(record).toMatchObject({ period: 500, st: { 1: { best: 33_000 } }, got: [1], run: null, hist: [] })
  expect([record.plan[1], 'proto' in record]).toEqual([{ team: [['hook'], []], caco: [0, 0] }, false])
})

test('the third tale waits for the archivist', () => {
  const game = player()
  const told = () => game.drelmTaleLines().length
  expect([told(), told(), told(), told()]).toEqual([8, 9, 8, 9])
  game.state.flags.lf_greglair = true
  expect([told(), told()]).toEqual([11, 8])
})
