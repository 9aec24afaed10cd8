// What a save keeps of the score attack.
import { isRecord } from '../../core/outside-data.ts'
import { between, type Check, id, listOf, mapOf, recordLike, whole, yesNo } from '../../world/saves/checks.ts'
import { ownRecord } from '../../world/state.ts'
import { TUN } from './tuning.ts'
import type { DrelmRecord, DrelmSeasonRecord, Stars } from './types.ts'

export const NODES = 2
export const perNode = <T>(make: () => T): T[] => Array.from({ length: NODES }, make)
export const noStars = (): Stars => [false, false, false]

export const newSeason = (period: number): DrelmSeasonRecord => ({
  st: {},
  run: null,
  seen: {},
  free: {},
  got: [],
  fiction: [],
  hist: [],
  top3: 0,
  period,
})
const first = (): DrelmRecord => ({ ...newSeason(-1), plan: {}, tut: false, tale: 0 })

/** A list with an entry for each node. */
const nodesOf =
  (check: Check, instead: () => unknown): Check =>
  (value) => {
    const list = Array.isArray(value) ? value : []
    return perNode(() => 0).map((_, node) => check(list[node]) ?? instead())
  }

const points = between(0, TUN.waveValue.reduce<number>((a, b) => a + b, 0) * NODES)
const teams = nodesOf(listOf(id), () => [])
const effects = nodesOf(id, () => '')
const scores = nodesOf(points, () => 0)
const stars: Check = (value) => noStars().map((_, i) => Array.isArray(value) && value[i] === true)
const stageNumber: Check = (value) => (Number(value) in { 1: 0, 2: 0, 3: 0, 4: 0 } ? Number(value) : undefined)

const plan = recordLike({ team: [], caco: [] }, { team: teams, caco: nodesOf(between(0, 2), () => 0) })
const stage = recordLike(
  { best: 0, nodes: [], stars: [], clear: false, quick: false, team: [], caco: [] },
  { best: points, nodes: scores, stars, team: teams, caco: effects },
)
const run = recordLike(
  { period: 0, season: '', n: 1, node: 0, scores: [], team: [], caco: [], seed: 0 },
  { period: whole, season: id, n: stageNumber, node: between(0, NODES - 1), scores, team: teams, caco: effects, seed: whole },
  ['period', 'season', 'n', 'node'],
)
const ended = recordLike(
  { period: 0, season: '', stars: 0, best: [] },
  { period: whole, season: id, stars: between(0, 12), best: listOf(points) },
)

const season = {
  st: mapOf(stage),
  run: (value: unknown) => run(value) ?? null,
  got: listOf(between(1, 12)),
  fiction: listOf(stageNumber),
  hist: listOf(ended),
  top3: between(0, TUN.quickMax),
  period: whole,
}
const kept = recordLike(first(), {
  ...season,
  plan: mapOf(plan),
  tut: yesNo,
  tale: between(0, 99),
  was: listOf(recordLike(newSeason(-1), season, ['period'])),
})

/** Older records knew no periods and no results of stages; what they hold counts for the season in which they are read. */
export const drelmOf = ownRecord('drelm', first, (value) => {
  if (!isRecord(value)) return undefined
  const { proto: _, ...stored } = value
  return kept(isRecord(stored.st) ? stored : { ...stored, run: null })
})
