/*
 * Plays whole battles, batches and previews of the training range and checks what they report and
 * what they leave behind. Each test makes its own game, changes the set-up through the row and
 * condition functions, and mostly fights through a helper that lets the battle play itself out and
 * returns the report. Fights of one test share that game's log, newest entry first, so their order
 * decides what each is compared with. The batch tests also feed in invented tallies or a made-up
 * clock, to check the arithmetic without depending on real battles or real time.
 */
import { expect, test } from 'vitest'
import '../../rules.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { decideBattle, flee } from '../../battle/turns/ending.ts'
import { Game } from '../../world/game.ts'
import { newRosterEntry } from '../../world/state.ts'
import { rangeBatchResult, rangeBatchStart, rangeBatchStep } from './batch.ts'
import { rangeCondStep } from './conditions.ts'
import { rangeDossier } from './dossier.ts'
import { rangeEditWave } from './edits.ts'
import { rangePreview, rangeQuip, rangeSpecs } from './fight.ts'
import { rangeOf } from './record.ts'
import {
  rangeAddWave,
  rangeCopy,
  rangeDummy,
  rangeLevel,
  rangePut,
  rangeRemove,
  rangeRows,
  rangeStep,
  rangeType,
} from './rows.ts'
import { rangeLogLoad } from './setup.ts'
import type { RangeBatchJob, RangeReport } from './types.ts'

/** A player whose heroes are worn, with techniques prepared and food eaten. */
function player(): Game {
  const game = new Game({ seed: 1, clock: () => 1e12 })
  const { state } = game
  // The odd values 17 and 3 are easy to recognise when the heroes are later taken as saved.
  for (const key of ['dashas', 'hook']) state.roster[key] = { ...newRosterEntry(40), hp: 17, energy: 3 }
  // The prepared attack bonus and technique are bait: a range fight that used them up would alter
  // the state and fail the first test.
  Object.assign(state, { party: ['grobrax', 'dashas', 'hook'], nextAtk: 0.2, pendingTechs: ['dashas'] })
  game.events = []
  return game
}

/** Fights a battle by itself, or ends it as told. */
function fight(game: Game, end?: (battle: NonNullable<Game['battle']>) => void): RangeReport {
  const battle = game.rangeFight()!
  battle.start()
  // `end` may decide the battle at once, and then the loop below has nothing to do.
  end?.(battle)
  while (!battle.over) autoStep(battle)
  // Ending the battle runs the `ended` hook of the range kind, which writes the log entry and puts
  // the report into `range`.
  return game.endBattle()!.range!
}

test('a fight changes nothing but the log of the range', () => {
  const game = player()
  rangeLevel(game, 0, 60)
  rangeCopy(game, 0)
  // Copied after the line-up was edited, so that differences can only come from the fight, batch,
  // dossier or preview.
  const before = structuredClone(game.state)
  const rolled = game.rng.state()
  const report = fight(game)
  const job = rangeBatchStart(game, 3)!
  rangeBatchStep(game, job)
  rangeDossier(game, 'doomsday', 70)
  rangePreview(game)

  const { range, ...state } = game.state
  const { range: old, ...rest } = before
  expect([state, { ...range, log: [] }, game.rng.state()]).toEqual([rest, old, rolled])
  // The copied row gives the "+1", and a single wave adds no wave count. One entry in the log also
  // shows that the batch wrote none.
  expect(range!.log).toMatchObject([{ label: 'Жнец Вома 60 ур. +1', kind: report.kind, total: report.total, seed: report.seed }])
  expect([game.battle, game.battleCtx, game.events]).toEqual([
    null,
    null,
    [{ t: 'battle', bg: expect.any(String), music: expect.any(String), boss: false }],
  ])
})

test('heroes come as the conditions have them', () => {
  const game = player()
  const { cond } = rangeOf(game)
  const keys = ['dashas', 'trial:vaiho']
  const come = (hp: typeof cond.hp, energy: typeof cond.energy) => {
    Object.assign(cond, { hp, energy })
    return rangeSpecs(game, keys).map((spec) => [spec.hp! / spec.stats.hp, spec.energy])
  }
  // At full energy the two values are each hero's maximum, which the checks below build on.
  const [[, full], [, lent]] = come('full', 1)
  expect(come('full', 0)).toEqual([
    [1, 0],
    [1, 0],
  ])
  const most = rangeSpecs(game, keys)[0].stats.hp
  // The trial hero has no save to read, so it comes with whole hit points and half its energy.
  expect(come('save', 'save')).toEqual([
    [17 / most, 3],
    [1, Math.round((lent as number) / 2)],
  ])
  expect(full).toBeGreaterThan(0)
  // Hit points are still taken from the save here. With the whole party at 0 nobody could fight,
  // so rangeSpecs restores everyone.
  game.state.roster.dashas.hp = 0
  expect(rangeSpecs(game, ['dashas'])[0].hp).toBe(most)
})

test('fights of one set-up are compared, unless something was wrong with one', () => {
  const game = player()
  const lose = (battle: NonNullable<Game['battle']>) => decideBattle(battle, false)
  expect(fight(game).delta).toBeNull()
  rangeCondStep(game, 'bg', 1)
  const fled = fight(game, (battle) => flee(battle))
  const edited = fight(game, (battle) => rangeEditWave(battle))
  expect([fled.kind, fled.delta, edited.kind, edited.delta]).toEqual(['abort', null, 'win', null])
  // New entries go to the front, so the last one is the first fight. The fled and the edited fight
  // lie before it and must be passed over.
  const first = rangeOf(game).log.at(-1)!
  Object.assign(first, { perCycle: 200, cycles: 3 })
  // A lost fight without damage has 0 per cycle against 200, which is -100 percent, and 1 cycle
  // against 3, which is -2.
  expect(fight(game, lose).delta).toEqual({ perCycle: -100, cycles: -2 })
  // After a fight without damage there is no share.
  expect(fight(game, lose).delta).toEqual({ perCycle: null, cycles: 0 })
  rangeLevel(game, 0, 3)
  expect(fight(game, lose).delta).toBeNull()
  // That makes 14 fights, of which the log keeps the newest 10. Index 9 is then the fifth fight,
  // the last one before the level became 3, so loading it brings the old level back.
  for (let i = 0; i < 8; i++) fight(game, lose)
  expect([rangeOf(game).log.length, rangeOf(game).log.includes(first)]).toEqual([10, false])
  expect([rangeLogLoad(game, 10), rangeLogLoad(game, 9), rangeRows(game)[0].lvl]).toEqual([
    false,
    true,
    rangeOf(game).log[9].setup.waves[0][0].lvl,
  ])
})

test('a foe who leaves is a victory of its own kind', () => {
  const game = player()
  rangePut(game, 'dazazar', 0)
  const { kind, name, left } = fight(game, (battle) => {
    const [foe] = battle.enemies
    foe.hp = Math.round(foe.maxHp / 2)
    foe.gone = true
    battle.cleanup()
  })
  expect([kind, name, left]).toEqual(['left', 'Враг ушёл сам', [{ name: expect.any(String), hp: 50 }]])
  // Having dealt no damage outweighs the kind of ending, so the line comes from the `zero` quips
  // and not from those for `left`.
  expect(rangeQuip(game, { total: 0, kind, hacked: false, seed: 1 } as RangeReport)).toContain('пробовал')
})

test('the preview shows each wave as it will come, and is made once', () => {
  const game = player()
  rangeAddWave(game)
  rangeAddWave(game)
  rangePut(game, 'hound', 0)
  rangeStep(game, 0, 'hp', 1)
  // The empty second wave keeps its place in the preview, but a real battle leaves it out, so the
  // hound comes as that battle's second wave.
  const [first, none, third] = rangePreview(game)
  expect([first.length, none, third.length]).toEqual([1, [], 1])
  const battle = game.rangeFight()!
  battle.start()
  expect(first[0].hp).toBe(battle.enemies[0].maxHp)
  rangeEditWave(battle)
  expect(third[0].hp).toBe(battle.enemies[0].maxHp)
  // Being the same object proves that the stored preview was reused. The new starting share below
  // changes the key and forces another.
  expect(rangePreview(game)[0]).toBe(first)
  rangeType(game, 0, 'hpStart', 50)
  expect(rangePreview(game)[2][0].start).toBe(Math.round(third[0].hp / 2))
})

test('a batch counts its battles, one seed after another', () => {
  const game = player()
  rangeLevel(game, 0, 80)
  const { cond } = rangeOf(game)
  const alone = [500, 501, 502].map((seed) => {
    cond.seed = seed
    return fight(game).total
  })
  cond.seed = 500
  const job = rangeBatchStart(game, 3)!
  expect(rangeBatchStep(game, job)).toBe(true)
  // Three different totals rule out that the batch repeated one seed, and the equal sum shows that
  // it counted up from 500.
  expect([new Set(alone).size, job.total]).toEqual([3, alone.reduce((sum, total) => sum + total)])
  const { n, winPct, heroes, total } = rangeBatchResult(game, job)
  // A hero's damage is an average per battle, hence the factor 3 before it is held against the
  // total.
  expect([n, winPct, Math.round(heroes.reduce((sum, { dmg }) => sum + 3 * dmg, 0) / total)]).toEqual([3, 100, 1])
  rangeRemove(game, 0)
  expect([rangeBatchStart(game, 3), game.rangeFight()]).toEqual([null, null])
})

test('a batch is held against the last one of its set-up', () => {
  const game = player()
  const result = (change: Partial<RangeBatchJob>) =>
    rangeBatchResult(game, { ...rangeBatchStart(game, 10)!, done: 10, ...change })
  // A foe that left counts as won: 6 + 1 of 10 battles give 70 percent.
  const kinds = { win: 6, left: 1, lose: 3, limit: 0, abort: 0 }
  const heroes = new Map([['hook', { id: 'hook', name: 'Хук', dmg: 300, down: 2 }]])
  // Sums are divided by the 10 battles: 1000 becomes 100 per cycle and 37 cycles become 3.7. The
  // hero's share is 300 of 400, or 75 percent.
  expect(result({ kinds, heroes, total: 400, perCycle: 1000, cycles: { sum: 37, min: 3, max: 4 } })).toMatchObject({
    ...{ winPct: 70, perCycle: 100, cycles: { min: 3, avg: 3.7, max: 4 }, delta: null },
    heroes: [{ dmg: 30, share: 75, downPct: 20 }],
  })
  // No wins against 70 percent gives -70 points, while 150 per cycle against 100 gives +50
  // percent.
  expect(result({ perCycle: 1500 }).delta).toEqual({ winPct: -70, perCycle: 50 })
  expect([result({ hacked: true }).delta, result({}).delta]).toEqual([null, null])
})

test('a batch gives the screen its time, and gives up battles that nobody wins', () => {
  const game = new Game({ seed: 1 })
  rangeDummy(game, 0)
  const job = rangeBatchStart(game, 3)!
  // Each battle takes 5 ms.
  const step = () => rangeBatchStep(game, job, 8, () => 5 * job.done)
  // With 8 ms to spend, the first call goes on at 5 ms and stops at 10, after two battles. The
  // second call does the third, and 10 + 5 ms add up to 15.
  expect([step(), job.done, step(), job.ms]).toEqual([false, 2, true, 15])
  expect(job.kinds.limit).toBe(3)
})
