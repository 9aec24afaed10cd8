// The player's goals: what was counted, what is done, and what it pays.
import type { Game } from '../../../world/game.ts'
import {
  allIn,
  amount,
  between,
  listOf,
  MOST,
  mapOf,
  oneOf,
  recordLike,
  rowOf,
  strict,
  text,
  whole,
  yesNo,
} from '../../../world/saves/checks.ts'
import { yurmMeta } from '../meta/record.ts'
import { yurmPerks } from '../perks/shop.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { savedFields, unitId } from '../run/stored.ts'
import { BOND_KEYS } from '../tables/bonds.ts'
import type { BondId, UnitId, YurmRun, YurmSummary } from '../types.ts'
import { GUIDE, GUIDE_POINTS, guideReward, LINEUPS, profitMet, profitReward } from './table.ts'
import type { GoalEvent, GoalFlag, YurmGoals, YurmProgress, YurmTracked } from './types.ts'

const fresh = (): YurmGoals => ({ cnt: {}, done: [], got: [], chap: [], profit: [], pgot: [] })
const count = between(0, MOST)
const texts = listOf(text)

savedFields('record', {
  goals: recordLike(fresh(), {
    ...{ cnt: mapOf(count), done: texts, got: texts, chap: listOf(whole), profit: texts, pgot: texts },
    applied: oneOf(...LINEUPS.map(({ id }) => id)),
  }),
})
savedFields('run', {
  prog: strict({}, { forms: allIn(oneOf(1)), echoes: count, encIV: yesNo, streakMax: count, days: count, finalEnc: amount }),
  tracked: strict({ heroes: rowOf(unitId), bonds: rowOf(oneOf(...BOND_KEYS)) }),
})
savedFields('summary', { profit: texts })

const taskId = (chapter: number, task: number): string => `${chapter}:${task}`

/** Something that is counted has happened. */
export function yurmEv(game: Game, key: GoalEvent, n = 1): void {
  const { cnt } = yurmGoals(game)
  cnt[key] = (cnt[key] ?? 0) + n
  yurmGuideCheck(game)
}

/** Something has been reached that is asked for once. */
export function yurmFlag(game: Game, key: GoalFlag): void {
  const { cnt } = yurmGoals(game)
  if (cnt[key]) return
  cnt[key] = 1
  yurmGuideCheck(game)
}

/** Notes the tasks of the expected income that a closed run has fulfilled, and tells which are new. */
export function yurmProfitCheck(game: Game, run: YurmRun, sum: YurmSummary): string[] {
  const { profit, cnt } = yurmGoals(game)
  const met = profitMet({ run, sum, prog: run.prog ?? {}, a8: cnt.a8streak ?? 0 }).filter((id) => !profit.includes(id))
  profit.push(...met)
  return met
}

/** What the run notes for the goals. */
export function yurmProgressOf(run: YurmRun): YurmProgress {
  run.prog ??= {}
  return run.prog
}

/** Notes every task of the guide that has been done. */
export function yurmGuideCheck(game: Game): void {
  const { cnt, done } = yurmGoals(game)
  const links = yurmPerks(game).links.done.length
  GUIDE.forEach(({ tasks }, chapter) => {
    tasks.forEach(([key, need], task) => {
      const id = taskId(chapter, task)
      const n = key === 'links' ? links : (cnt[key] ?? 0)
      if (n >= need && !done.includes(id)) done.push(id)
    })
  })
}

/** The reward of a task, as lines; nothing when it can't be had. */
export function yurmGuideClaim(game: Game, chapter: number, task: number): string[] | undefined {
  const { done, got } = yurmGoals(game)
  const id = taskId(chapter, task)
  if (!GUIDE[chapter]?.tasks[task] || !done.includes(id) || got.includes(id)) return undefined
  got.push(id)
  yurmMeta(game).asc.pts += GUIDE_POINTS
  return [...game.give(guideReward(task)), `${GUIDE_POINTS} очков продвижения`]
}

/** The reward of a chapter, once all of its tasks were claimed. */
export function yurmChapterClaim(game: Game, chapter: number): string[] | undefined {
  const { got, chap } = yurmGoals(game)
  const { tasks, rew } = GUIDE[chapter] ?? {}
  if (!tasks || chap.includes(chapter) || tasks.some((_, task) => !got.includes(taskId(chapter, task)))) return undefined
  chap.push(chapter)
  return game.give(rew)
}

export function yurmProfitClaim(game: Game, id: string): string[] | undefined {
  const { profit, pgot } = yurmGoals(game)
  const reward = profitReward(id)
  if (!reward || !profit.includes(id) || pgot.includes(id)) return undefined
  pgot.push(id)
  return game.give(reward)
}

/** Highlights a line-up in place of the one before, or no longer. Tells whether it is highlighted now. */
export function yurmApplyGuide(game: Game, id: string): boolean {
  const kept = yurmGoals(game)
  if (!LINEUPS.some((lineup) => lineup.id === id)) return false
  if (kept.applied === id) delete kept.applied
  else kept.applied = id
  return kept.applied === id
}

export function yurmGuideHeroes(game: Game): UnitId[] {
  const { applied } = yurmGoals(game)
  const lineup = LINEUPS.find(({ id }) => id === applied)
  return lineup ? [...lineup.on, ...lineup.off] : []
}

export function yurmTracked(run: YurmRun): YurmTracked {
  run.tracked ??= { heroes: [], bonds: [] }
  return run.tracked
}

/** Begins or ends to track a hero or a bond. */
export function yurmTrack(game: Game, what: keyof YurmTracked, id: UnitId | BondId): 'on' | 'off' {
  const run = yurmRun(game)
  if (!run) return 'off'
  const tracked = yurmTracked(run)
  const on = !tracked[what].includes(id)
  tracked[what] = on ? [...tracked[what], id] : tracked[what].filter((other) => other !== id)
  return on ? 'on' : 'off'
}

export function yurmGoals(game: Game): YurmGoals {
  const record = yurm(game)
  record.goals ??= fresh()
  return record.goals
}
