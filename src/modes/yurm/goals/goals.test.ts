/*
 * Checks the goals on real games: what the tables pay, what can be claimed, what gets counted and
 * what a closed run brings. The claim test fills the counters by hand, while the later ones work
 * through the inventory, fights and closings and then read the counters these have raised. Each
 * test builds its own game, but the steps inside a test share that game's record, so their order
 * matters: a reward claimed, a line-up applied or a task noted earlier changes what the next call
 * returns.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import { fmt } from '../../../core/format.ts'
import { Game } from '../../../world/game.ts'
import { yurmEquip, yurmInvCombine, yurmItem, yurmItemOptions, yurmRec, yurmUseOnUnit } from '../items/inventory.ts'
import { yurmClaimable } from '../meta/claims.ts'
import { yurmMeta } from '../meta/record.ts'
import { yurmGo } from '../run/choices.ts'
import { yurmFight } from '../run/fight.ts'
import { yurmClose, yurmNew } from '../run/lifecycle.ts'
import { STRATS } from '../strats/table.ts'
import { UNITS } from '../tables/units.ts'
import { endFight, goTo, stand, testRun } from '../test-run.ts'
import {
  yurmApplyGuide,
  yurmChapterClaim,
  yurmGoals,
  yurmGuideCheck,
  yurmGuideClaim,
  yurmGuideHeroes,
  yurmProfitClaim,
  yurmTrack,
} from './goals.ts'
import { GUIDE, guideReward, LINEUPS, PROFIT, profitReward } from './table.ts'

const count = (game: Game, key: string): number => yurmGoals(game).cnt[key] ?? 0

test('what is claimed is what the screens promise, and once', () => {
  expect([guideReward(0), guideReward(1)]).toEqual([{ items: { exp3: 4 } }, { items: { exp2: 6 } }])
  // The expected rewards are worked out anew from the group and the position of a task, so a
  // change to `profitReward` or to the order of tasks shows up here.
  const promised = PROFIT.flatMap(({ id, tasks }) =>
    tasks.map(([task], i) => {
      if (id === 'normal') return [task, { jade: 20, items: { exp3: 3 } }]
      if (i === tasks.length - 1) return [task, { jade: 20 }]
      return [
        task,
        id === 'bonds' || id === 'master' ? { credits: 5000, items: { remains: 20 } } : { items: { remains: 20, exp2: 3 } },
      ]
    }),
  )
  const tasks = PROFIT.flatMap((group) => group.tasks.map(([task]) => task))
  // Ids have to be unique across the groups, because `profitReward` takes the first group that has
  // the task and the record keeps the bare id.
  expect([new Set(tasks).size, tasks.map((task) => [task, profitReward(task)])]).toEqual([tasks.length, promised])

  const game = new Game({ seed: 1 })
  const goals = yurmGoals(game)
  expect([yurmProfitClaim(game, 'clear'), yurmGuideClaim(game, 0, 0), yurmChapterClaim(game, 0)]).toEqual([
    undefined,
    undefined,
    undefined,
  ])
  goals.profit.push('clear')
  // Writing the counters directly skips the check that `yurmEv` makes, so `yurmGuideCheck` has to
  // be called before anything counts as done.
  for (const [key, need] of GUIDE[0].tasks) goals.cnt[key] = need
  yurmGuideCheck(game)
  // Five guide tasks are done, not six: 10 coins of interest meet the first chapter's task but not
  // the fourth's, which needs 200.
  expect(yurmClaimable(game)).toMatchObject({ profit: 1, guide: 5 })
  expect([yurmProfitClaim(game, 'clear'), yurmProfitClaim(game, 'clear')]).toEqual([['20 нефрита', 'Путеводитель ×3'], undefined])
  // The chapter is tried before each task, when at least one task is still unclaimed, so it must
  // refuse five times.
  const claimed = GUIDE[0].tasks.map((_, task) => [
    yurmChapterClaim(game, 0),
    yurmGuideClaim(game, 0, task),
    yurmGuideClaim(game, 0, task),
  ])
  expect(claimed[1]).toEqual([undefined, ['Журнал приключений ×6', '200 очков продвижения'], undefined])
  // A round trip through JSON shows that claims are part of the save: what was taken before can't
  // be taken again after loading.
  const next = new Game({ state: JSON.parse(JSON.stringify(game.serialize())) })
  expect([yurmGuideClaim(next, 0, 0), yurmProfitClaim(next, 'clear')]).toEqual([undefined, undefined])
  expect([yurmChapterClaim(next, 0), yurmChapterClaim(next, 0)]).toEqual([['60 нефрита', `${fmt(20000)} кредитов`], undefined])
  // Five claimed tasks at 200 points make 1000. Chapter 7 doesn't exist and gives undefined
  // instead of throwing.
  expect([yurmMeta(next).asc.pts, yurmChapterClaim(next, 7)]).toEqual([1000, undefined])
})

test('line-ups can be built, and one at a time is highlighted', () => {
  for (const { id, on, off } of LINEUPS) {
    const team = [...on, ...off]
    expect([on.length <= 4, off.length <= 9, new Set(team).size], id).toEqual([true, true, team.length])
    expect(
      on.filter((unit) => UNITS[unit].pos === 'off'),
      id,
    ).toEqual([])
  }
  const game = new Game({ seed: 1 })
  expect(yurmGuideHeroes(game)).toEqual([])
  // 'train' takes the place of 'mine', and the unknown id is refused without touching the line-up
  // that is applied.
  expect(['mine', 'train', 'nothing'].map((id) => yurmApplyGuide(game, id))).toEqual([true, true, false])
  expect(yurmGuideHeroes(game)).toContain('lablun')
  // Applying the same line-up a second time takes the highlight away, hence false and no heroes.
  expect([yurmApplyGuide(game, 'train'), yurmGuideHeroes(game)]).toEqual([false, []])
})

test('making and using things counts when it succeeds', () => {
  const { game, run } = testRun()
  const combine = (a: string, b: string): void => {
    run.inv = [yurmItem(run, a), yurmItem(run, b)]
    yurmInvCombine(game, 0, 1)
  }
  combine('red', 'red')
  combine('trash', 'trash')
  expect(count(game, 'diaCraft')).toBe(1)
  const [hook] = stand(run, 'on', 'hook')
  run.inv = ['keyP', 'furnace', 'projector'].map((id) => yurmItem(run, id))
  // The hero wears nothing yet, so neither tool has anything to work on and neither may count.
  for (const i of [0, 1]) yurmUseOnUnit(game, i, 'on', 0)
  expect([count(game, 'keyP'), count(game, 'furnace')]).toEqual([0, 0])
  hook.items = [yurmItem(run, 'sail')]
  // The tools go from the last slot to the first, so a tool that leaves the inventory doesn't
  // shift those still to be used. The key comes last because it strips the hero, and the furnace
  // needs something worn.
  yurmUseOnUnit(game, 2, 'on', 0)
  yurmUseOnUnit(game, 1, 'on', 0)
  yurmEquip(game, 0, 'on', 0)
  expect(['keyP', 'furnace', 'projector'].map((key) => count(game, key))).toEqual([1, 1, 1])
})

test('an item counts for whoever is tracked', () => {
  const { game, run } = testRun()
  const { recipe } = makeable()
  const craft = (): number => {
    run.inv = recipe.parts.map((id) => yurmItem(run, id))
    yurmInvCombine(game, 0, 1)
    return count(game, 'trackAdv')
  }
  // The array is evaluated from left to right, so the three crafts happen before, during and after
  // tracking; only the middle one raises the counter.
  expect([craft(), yurmTrack(game, 'heroes', recipe.hero), craft(), yurmTrack(game, 'heroes', recipe.hero), craft()]).toEqual([
    0,
    'on',
    1,
    'off',
    1,
  ])
})

/** Two basic items that make something for some hero. */
function makeable(): { recipe: { hero: string; parts: string[] } } {
  const { run } = testRun()
  const basics = ['boxBasic'].flatMap(() => yurmItemOptions(run, 'basic').map(({ id }) => id))
  for (const parts of basics.flatMap((a) => basics.map((b) => [a, b]))) {
    const trial = testRun()
    trial.run.inv = parts.map((id) => yurmItem(trial.run, id))
    yurmInvCombine(trial.game, 0, 1)
    const made = trial.run.inv[0].id
    const hero = Object.keys(UNITS).find((id) => yurmRec(id).includes(made))
    // A pair that doesn't combine leaves two items behind, so a length of 1 proves that the first
    // item is the product.
    if (trial.run.inv.length === 1 && hero) return { recipe: { hero, parts } }
  }
  throw new Error('Nothing can be made')
}

test('fights are noted, rewards are not', () => {
  const { game, run } = testRun({ tier: 5 }, { gold: 30, streak: 4 })
  stand(run, 'on', ['blipefor', 2], 'shozhim')
  goTo(game, run, 'reward')
  yurmGo(game)
  endFight(game, true)
  // A reward fight leaves `paid` before it touches the counters or the streak, although 30 gold
  // would have brought interest.
  expect([count(game, 'interest'), run.prog?.streakMax]).toEqual([0, undefined])
  const prisms = Object.keys(STRATS).filter((id) => STRATS[id].q === 'p' && !STRATS[id].after)
  goTo(game, run, 'enc')
  Object.assign(run, { gold: 30, strats: prisms.map((id) => ({ id, q: 'p', plane: 0, at: 0 })) })
  yurmFight(game, 3)
  endFight(game, true, {})
  // The streak goes from 4 to 5 with this win, and 30 gold bring 3 coins of interest. No bond has
  // reached its third step, so `goldWins` stays 0.
  expect(['deploy2', 'encHard', 'interest', 'streak5', 'goldWins'].map((key) => count(game, key))).toEqual([1, 1, 3, 1, 0])
  expect(run.prog).toMatchObject({ encIV: true, streakMax: 5 })
})

test('a closed run brings what it has earned, and from A5 on more of it', () => {
  const game = new Game({ seed: 1 })
  const close = (tier: number, cleared: boolean): string[] => {
    const run = yurmNew(game, { tier })
    Object.assign(run, { hp: 80, losses: 0, prog: { streakMax: 12 } })
    return yurmClose(game, run, cleared).profit!
  }
  expect(close(0, false)).toEqual(['row8'])
  // 'row8' is met again but was noted by the run before, so it isn't new. Rank 4 is still too low
  // for 'row12' and 'clean'.
  expect(close(4, true)).toEqual(['clear', 'healthy', 'a2', 'a4'])
  expect(close(7, true)).toEqual(expect.arrayContaining(['a6', 'a7', 'row12', 'clean']))
  expect([close(8, true), close(8, true), count(game, 'a8streak')]).toEqual([['a8'], [], 2])
  // A loss below the last rank leaves the row at 2, so the next cleared run at rank 8 makes it 3.
  close(7, false)
  expect(close(8, true)).toEqual(['a8row'])
  close(8, false)
  // The five cleared runs are one at rank 4, one at rank 7 and three at rank 8.
  expect([count(game, 'a8streak'), count(game, 'winStd')]).toEqual([0, 5])
})
