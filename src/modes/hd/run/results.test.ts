import { expect, onTestFinished, test } from 'vitest'
import '../../../rules.ts'
import { setLang } from '../../../core/english/switch.ts'
import { tr } from '../../../core/language.ts'
import { Game } from '../../../world/game.ts'
import { Arena } from '../arena/arena.ts'
import { META, SOLO, TRIALS } from '../tables/progress.ts'
import type { HdRun } from '../types.ts'
import { hdCrewRecords, hdCustomRecords, hdRecords } from './boards.ts'
import { newRun } from './new-run.ts'
import { hdAscLvl, hdCanDiff, hdClaimAsc, hdClaimable, hdClaimTrial, hdClaimWeek } from './progress.ts'
import { hd, hdWeekLeft } from './record.ts'
import { hdFinish, hdFinishNet, hdKeepResult } from './results.ts'
import { hdArena, hdNew, hdRollTake, hdTake } from './solo.ts'
import { starsOf, summaryOf, trialDone } from './summary.ts'
import type { HdSummary } from './types.ts'

const NOW = Date.UTC(2027, 0, 1)

function gameAt(now = { t: NOW }, state?: unknown): Game {
  return new Game({ seed: 3, state, clock: () => now.t })
}

/** A game whose last wave is about to be cleared. */
function won(game: Game, options: object = { hero: 'vegyx', diff: 'normal' }): Arena {
  const run = hdNew(game, options)
  run.wave = 20
  const A = hdArena(game)!
  A.stats.time = 1000
  A.startWave()
  A.clearWave()
  return A
}

const result = (more: Partial<HdSummary>, run: Partial<HdRun> = {}): HdSummary => {
  const made = { ...newRun({ seed: 1, hero: 'vegyx' }), ...run }
  return { ...summaryOf(made, made.players[0], false, NOW), ...more }
}

test('a won game is booked once', () => {
  const game = gameAt()
  const A = won(game)
  const summary = hdFinish(game, A)!
  expect(summary).toMatchObject({ win: true, cleared: 20, hero: 'vegyx', stars: 3, towers: 3, time: 1000, date: NOW })
  expect(summary.meta).toMatchObject({ place: 1, asc: 1200, ascLvl: [0, 1], week: 18000 })
  expect(summary.meta!.trials).toEqual(['hero_vegyx', 'diff_normal', 'towers', 'nodeath'])
  expect(game.events).toContainEqual({ t: 'autosave' })

  const after = JSON.stringify(game.state.hd)
  expect(hdFinish(game, A)).toBe(summary)
  expect(JSON.stringify(game.state.hd)).toBe(after)
  const { run, hist, recs, last } = hd(game)
  expect([run, hist.length, hist[0].sum.meta, recs.length, last]).toEqual([undefined, 1, undefined, 1, summary])
  expect([hdCanDiff(game, 'hard'), hdCanDiff(game, 'hard', 'custom'), hdCanDiff(game, 'constructor')]).toEqual([
    true,
    false,
    false,
  ])
  // Loaded, nothing of it is lost.
  expect(gameAt(undefined, JSON.parse(JSON.stringify(game.state))).state.hd).toEqual(JSON.parse(after))
})

test('a game that is given up is lost, and one without a hero never was', () => {
  const game = gameAt()
  hdNew(game)
  expect([hdFinish(game, undefined, true), hd(game).run, hd(game).hist]).toEqual([undefined, undefined, []])

  hdNew(game, { hero: 'nemok' }).wave = 13
  const lost = hdFinish(game, undefined, true)!
  // 1200 × 0.5 × 12 / 20, and 900 for each wave.
  expect([lost.win, lost.stars, lost.meta!.asc, lost.meta!.week]).toEqual([false, 0, 360, 10800])
  expect(hdFinish(game, won(game), true)).toMatchObject({ win: false, meta: { week: 7200 } })
})

test('a build keeps its pieces, and a table its seats', () => {
  const game = gameAt()
  const run = hdNew(game, { mode: 'custom', diff: 'hard' })
  hdTake(game, 0)
  hdRollTake(game, 0)
  hdRollTake(game, 1)
  run.wave = 20
  const A = hdArena(game)!
  A.startWave()
  A.hit(A.hero, A.spawnFoe('quorvex', 'n'), { amt: 10 })
  A.clearWave()
  const summary = hdFinish(game, A)!
  const { q, e } = summary.build.kit!
  expect([hd(game).won, Object.keys(summary.byFrom!).length]).toEqual([[q, e], 1])
  expect([hdCanDiff(game, 'hard', 'custom'), hdCanDiff(game, 'hard')]).toEqual([true, false])
  expect(hdCustomRecords(game, 'hard')[summary.meta!.place - 1]).toBe(summary.meta!.rec)

  const shared = newRun({ seed: 4, heroes: ['vegyx', 'nemok'] })
  shared.wave = 20
  const B = new Arena({ run: shared })
  B.heroes[1].st.kills = 7
  B.stats.kills = 30
  B.startWave()
  B.clearWave()
  const table = { A: B, run: shared, seat: 1, names: ['Ада', 'Боб'], anyAway: false }
  expect(hdFinishNet(game, { ...table, A: undefined })).toBe(undefined)
  const crew = hdFinishNet(game, table)!
  expect(hdFinishNet(game, table)).toBe(crew)
  expect(crew).toMatchObject({ hero: 'nemok', kills: 7, crew: ['Ада', 'Боб'], crewStay: true, meta: { place: 0 } })
  expect(crew.crewRows!.map(({ me, name, hero }) => [me, name, hero])).toEqual([
    [false, 'Ада', 'vegyx'],
    [true, 'Боб', 'nemok'],
  ])
  expect(crew.meta!.trials).toEqual(expect.arrayContaining(['crew2', 'crewstay']))
  expect([hdCrewRecords(game, 'normal').length, hdRecords(game, 'normal').some((row) => row.crew)]).toEqual([1, false])
})

test('stars, boards and trials go by their rules', () => {
  const base = { win: true, baseMax: 3000, tfell: 0 }
  const cases = [[2700, 0], [2850, 1], [1500, 0], [1499, 0], [0, 0]] // biome-ignore format: pairs
  expect(cases.map(([hp, tfell]) => starsOf({ ...base, base: hp, tfell }))).toEqual([3, 2, 2, 1, 0])

  const game = gameAt()
  for (let i = 0; i < 45; i++)
    hdKeepResult(game, result({ cleared: 19, win: false, time: 500 + i, hero: 'dashas', diff: 'hard' }))
  const { recs, hist, last } = hd(game)
  expect([recs.length, recs.at(-1)!.time, hist.length, last!.meta!.place]).toEqual([40, 539, 20, 0])
  const board = hdRecords(game, 'hard')
  expect(board.slice(0, 3).map(({ hero }) => hero)).toEqual(['skofyblak', 'nemok', 'dashas'])
  expect(board).toHaveLength(40 + SOLO.filter(({ diff }) => diff === 'hard').length)

  const kit = (pieces: string): Partial<HdSummary> => {
    const [q, e, t, r] = pieces.split(' ')
    return { win: true, mode: 'custom', build: { items: [], cone: null, kit: { q, e, t, r }, gifts: [] } }
  }
  const met = (more: Partial<HdSummary>): string[] => TRIALS.filter((trial) => trialDone(trial, result(more))).map(({ id }) => id)
  expect(met({ bossMin: 59, raid: 3000 })).toEqual(['fastboss', 'raid'])
  expect(met({ bossMin: 60, raid: 2999 })).toEqual([])
  const always = ['diff_normal', 'towers', 'nodeath', 'cust_win']
  expect(met(kit('nemok.q nemok.e nemok.t nemok.r'))).toEqual([...always, 'cust_full', 'cust_foreign'])
  expect(met(kit('nemok.q fogor.e lablun.t vaiho.r'))).toEqual([...always, 'cust_paths', 'cust_foreign'])
  expect(met(kit('vegyx.q fogor.e lablun.t vaiho.r'))).toEqual(always)
})

test('rewards are given once, and the week ends', () => {
  const now = { t: NOW }
  const game = gameAt(now)
  expect([hdClaimAsc(game, 1), hdClaimWeek(game, 0), hdClaimTrial(game, 'towers')]).toEqual([undefined, undefined, undefined])
  hdFinish(game, won(game))
  expect(hdClaimable(game)).toEqual({ asc: 1, week: 10, trials: 4 })
  const { jade } = game.state
  expect([hdClaimTrial(game, 'towers'), hdClaimTrial(game, 'towers'), game.state.jade - jade]).toEqual([
    ['200 очков продвижения', '20 нефрита'],
    undefined,
    20,
  ])
  expect([hdClaimWeek(game, 1), hdClaimWeek(game, 1), hdClaimWeek(game, 10)]).toEqual([['60 нефрита'], undefined, undefined])
  // The last one asks for just the points that there are.
  expect([hd(game).week.pts, hdClaimWeek(game, 9)]).toEqual([META.week[9][0], ['Переведённая стрелка']])
  expect([hdClaimAsc(game, 1), hdClaimAsc(game, 1), hdClaimAsc(game, 2)]).toEqual([['15 000 кредитов'], undefined, undefined])

  now.t += hdWeekLeft(game)
  expect([hdClaimable(game).week, hdClaimWeek(game, 2), hd(game).week.pts]).toEqual([0, undefined, 0])

  hd(game).asc.pts = 1e6
  setLang('en')
  onTestFinished(() => void setLang('ru'))
  expect([hdAscLvl(game), hdClaimAsc(game, META.ascMax)!.map(tr), hd(game).plate]).toEqual([
    30,
    ['the title plate “Holds the Line”'],
    'Держит рубеж',
  ])
})

test('a damaged game costs the game alone', () => {
  const game = gameAt()
  hdFinish(game, won(game))
  hdNew(game, { hero: 'vegyx' })
  const damages: ((run: HdRun) => void)[] = [
    (run) => void Object.assign(run, { threats: ['voma', 'voma'] }),
    (run) => void Object.assign(run, { phase: 'draft' }),
    (run) => void Object.assign(run, { mode: 'custom' }),
    (run) => void Object.assign(run, { towers: [1, 2] }),
    ({ players }) => void players.pop(),
    ({ players: [seat] }) => void Object.assign(seat, { hero: 'toString' }),
    ({ players: [seat] }) => void Object.assign(seat, { gold: 'much' }),
    ({ players: [seat] }) => void Object.assign(seat, { cone: { id: 'nothing', sup: 1, paid: 0 } }),
    ({ players: [seat] }) => void seat.items.splice(2, 1, { id: 'relic', set: 'station', slot: 'head', up: 0, paid: 0 }),
  ]
  const load = (state: unknown): unknown => gameAt(undefined, state).state.hd
  const { run, ...rest } = JSON.parse(JSON.stringify(game.state.hd))
  for (const damage of [() => {}, ...damages]) {
    const state = structuredClone(game.state)
    damage(state.hd!.run!)
    expect([damage.toString(), load(state)]).toEqual([damage.toString(), damages.includes(damage) ? rest : { ...rest, run }])
  }
  const state = structuredClone(game.state) as unknown as { hd: Record<string, unknown> }
  Object.assign(state.hd, { hist: [7, { sum: 1 }], last: { win: 1 }, opts: { aim: 'odd', diff: 'odd' }, week: 3, trials: null })
  expect(load(state)).toMatchObject({
    run,
    hist: [],
    opts: { aim: 'auto' },
    asc: rest.asc,
    recs: rest.recs,
    trials: { done: [] },
  })
})
