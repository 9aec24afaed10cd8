// Many battles of one set-up, fought by themselves and only counted.
import { Battle } from '../../battle/battle.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { decideBattle } from '../../battle/turns/ending.ts'
import type { Game } from '../../world/game.ts'
import { rangeAttach, rangeFreshSeed, rangeOpts, rangeReportOf } from './fight.ts'
import { rangeOf, rangeReady } from './record.ts'
import { rangeSetupKey } from './setup.ts'
import { TUN } from './tables.ts'
import type { RangeBatchHero, RangeBatchJob, RangeBatchMemory, RangeBatchResult, RangeReport } from './types.ts'

/** So many decisions in a row that come to nothing end a battle. */
const STALLS = 4

const percent = (part: number, whole: number): number => (whole ? Math.round((100 * part) / whole) : 0)

/** Lets the party fight by itself to the end, or until it gets nowhere. */
function fightOut(battle: Battle): void {
  battle.start()
  for (let steps = 0, stalls = 0; !battle.over && steps < TUN.batchSteps && stalls < STALLS; steps++) {
    stalls = autoStep(battle) ? 0 : stalls + 1
    battle.drain()
  }
  if (battle.over) return
  battle.rangeStop = true
  decideBattle(battle, false)
  battle.drain()
}

function count(job: RangeBatchJob, { kind, cycles, perCycle, total, heroes }: RangeReport): void {
  job.kinds[kind]++
  job.cycles.sum += cycles
  job.cycles.min = Math.min(job.cycles.min, cycles)
  job.cycles.max = Math.max(job.cycles.max, cycles)
  job.perCycle += perCycle
  job.total += total
  for (const { id, name, dmg, down } of heroes) {
    const hero: RangeBatchHero = job.heroes.get(id) ?? { id, name, dmg: 0, down: 0 }
    hero.dmg += dmg
    if (down) hero.down++
    job.heroes.set(id, hero)
  }
}

/** Fights on for about so many milliseconds of a clock, or to the end of the batch. True once it is done. */
export function rangeBatchStep(game: Game, job: RangeBatchJob, budget = 0, clock = () => game.now()): boolean {
  const from = clock()
  let spent = 0
  while (job.done < job.n && !(budget && spent >= budget)) {
    rangeBatchOne(game, job)
    spent = clock() - from
  }
  job.ms += spent
  return job.done >= job.n
}

/** What a batch came to, held against the last one of the same set-up. */
export function rangeBatchResult(game: Game, job: RangeBatchJob): RangeBatchResult {
  const { done, seed0, ms, hacked, kinds, cycles, total, key } = job
  const each = Math.max(1, done)
  const winPct = percent(kinds.win + kinds.left, each)
  const perCycle = Math.round(job.perCycle / each)
  game.rangeBatches ??= new Map()
  const before = game.rangeBatches.get(key)
  game.rangeBatches.set(key, { winPct, perCycle, hacked })
  return {
    ...{ n: done, seed0, ms, hacked, kinds, winPct, perCycle, total },
    cycles: { min: done ? cycles.min : 0, avg: Math.round((10 * cycles.sum) / each) / 10, max: cycles.max },
    heroes: [...job.heroes.values()]
      .sort((a, b) => b.dmg - a.dmg)
      .map(({ id, name, dmg, down }) => ({
        ...{ id, name, dmg: Math.round(dmg / each), share: percent(dmg, total), downPct: percent(down, each) },
      })),
    delta:
      before && !before.hacked && !hacked
        ? {
            winPct: winPct - before.winPct,
            perCycle: before.perCycle ? Math.round((100 * (perCycle - before.perCycle)) / before.perCycle) : null,
          }
        : null,
  }
}

/** Prepares so many battles. Null when there is nobody to fight. */
export function rangeBatchStart(game: Game, n: number, seed?: number): RangeBatchJob | null {
  if (!rangeReady(game)) return null
  const { cond, hack } = rangeOf(game)
  const seed0 = seed ?? (cond.seed || rangeFreshSeed(game))
  return {
    n,
    seed0,
    done: 0,
    ms: 0,
    base: rangeOpts(game, seed0),
    key: rangeSetupKey(game),
    hacked: Object.values(hack).some(Boolean),
    kinds: { win: 0, left: 0, lose: 0, limit: 0, abort: 0 },
    cycles: { sum: 0, min: Number.POSITIVE_INFINITY, max: 0 },
    perCycle: 0,
    total: 0,
    heroes: new Map(),
  }
}

/** Fights the next battle of a batch. */
export function rangeBatchOne(game: Game, job: RangeBatchJob): void {
  const battle = new Battle({ ...job.base, seed: job.seed0 + job.done })
  rangeAttach(game, battle, true)
  fightOut(battle)
  count(job, rangeReportOf(battle))
  job.done++
}

declare module '../../world/game.ts' {
  interface Game {
    /** The last batch of each set-up. */
    rangeBatches?: Map<string, RangeBatchMemory>
  }
}
