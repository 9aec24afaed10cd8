// Taking an environment, and what it changes in the shop and on the board of its run.
import type { Game } from '../../../world/game.ts'
import { allIn, between, id, number, oneOf, orNull, rowOf, strict, whole, yesNo } from '../../../world/saves/checks.ts'
import { rint, rnd } from '../random.ts'
import { joinRun } from '../run/moments.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { yurmUnits } from '../run/roster.ts'
import { savedFields, unitId } from '../run/stored.ts'
import { TUN } from '../tables/tuning.ts'
import { POOL, UNITS } from '../tables/units.ts'
import type { YurmRun } from '../types.ts'
import { ENVS, yurmEnvOn } from './table.ts'
import type { EnvState } from './types.ts'

/** How many are offered at the start of a run. */
const OFFERED = 3

/**
 * Saved keys are checked against the table, so a key that is renamed or removed there no longer
 * passes for runs that hold it.
 */
const env = oneOf(...Object.keys(ENVS))
savedFields('run', {
  envs: rowOf(env),
  envSt: allIn(allIn(number)),
  envPick: orNull(strict({ opts: rowOf(env) })),
  rotCost: between(1, 5),
  cheapRefresh: yesNo,
  noBuy: whole,
  reserveIds: rowOf(unitId),
  affixOff: rowOf(id),
})
savedFields('unit', { lockN: whole })

type EnvMoment = 'take' | 'node' | 'refresh' | 'paid'

/** Tells the environments of a run what happens. */
function yurmEnvs(game: Game, run: YurmRun, moment: EnvMoment, keys: readonly string[] = run.envs ?? []): void {
  for (const key of keys) {
    const hook = ENVS[key][moment]
    if (!hook) continue
    // A hook changes this object in place. It is stored only if it has entries, so environments
    // that count nothing leave no empty record in the save.
    const state: EnvState = run.envSt?.[key] ?? {}
    hook(game, run, state)
    if (Object.keys(state).length) run.envSt = { ...run.envSt, [key]: state }
  }
}

/** So many environments to choose from: none that the run has, or was just offered. */
export function yurmEnvDeal(game: Game, run: YurmRun, count: number): string[] {
  // The open offer is read here, so a caller must deal before replacing `envPick`, or the same
  // keys could come again.
  const known = [...(run.envs ?? []), ...(run.envPick?.opts ?? [])]
  const left = Object.keys(ENVS).filter((key) => !known.includes(key) && (ENVS[key].fits?.(run) ?? true))
  // Each key drawn leaves `left`, so none is dealt twice. If fewer than `count` remain, the offer
  // is shorter.
  const dealt = Array.from({ length: Math.min(count, left.length) }, () => left.splice(rint(run, left.length), 1)[0])
  const { seen } = yurm(game)
  // Earlier entries are spread last and keep their values; new keys start at 1.
  seen.envs = { ...Object.fromEntries(dealt.map((key) => [key, 1])), ...seen.envs }
  return dealt
}

/** Takes an environment of the open offer. */
export function yurmTakeEnv(game: Game, at: number): { id: string } | 'empty' {
  const run = yurmRun(game)
  const key = run?.envPick?.opts[at]
  if (!run || !key) return 'empty'
  run.envs = [...(run.envs ?? []), key]
  run.envPick = null
  // Only the new key hears 'take'; environments taken before must not get their one-time effects
  // again.
  yurmEnvs(game, run, 'take', [key])
  return { id: key }
}

joinRun({
  begun(game, run) {
    run.envs = []
    run.envPick = { opts: yurmEnvDeal(game, run, OFFERED) }
  },

  node(game, run) {
    // The lock counts down once per node and is deleted at zero, so a lock of 4 is gone after the
    // fourth node.
    for (const { u } of yurmUnits(run)) if (u.lockN && --u.lockN <= 0) delete u.lockN
    yurmEnvs(game, run, 'node')
  },

  cost(_game, run, lvl) {
    const { rotCost } = run
    if (rotCost && yurmEnvOn(run, 'rotation')) {
      const odds = TUN.shopOdds[Math.min(TUN.shopOdds.length - 1, lvl)]
      const share = odds[rotCost - 1] / (odds.reduce((sum, odd) => sum + odd, 0) || 1)
      const there = share > 0 && POOL.some((key) => UNITS[key].cost === rotCost && run.pool[key] > 0)
      // A miss returns nothing and leaves the ordinary roll to decide. With a share of 0.25 the
      // fashion hits at 0.25 / 1.25 = 0.2, and the ordinary roll adds 0.8 × 0.25 = 0.2, so 0.4 in
      // all.
      if (there && rnd(run) < share / (1 + share)) return rotCost
    }
  },

  refreshed(game, run, paid) {
    // Free refreshes stop here; paid ones go on to the 'paid' hooks as well.
    yurmEnvs(game, run, 'refresh')
    if (paid) yurmEnvs(game, run, 'paid')
  },
})
