// The battle of each node in a run of the score attack.
import type { Battle } from '../../battle/battle.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { wrap } from '../../core/extend.ts'
import { makeRandom } from '../../core/random.ts'
import type { BattleOptions } from '../../world/battle-options.ts'
import { battleKind } from '../../world/battles/kinds.ts'
import { restedSpecs } from '../../world/battles/party.ts'
import { Game } from '../../world/game.ts'
import { drelmFinish, drelmRunTotal } from './run.ts'
import { drelm, drelmPeriod, drelmSeason, drelmStage } from './season.ts'
import { drelmCaco, drelmHeroes } from './teams.ts'
import { TUN } from './tuning.ts'
import { drelmRefresh, drelmSync } from './turn.ts'
import type { DrelmEffectId, DrelmReport } from './types.ts'
import { poolSize, recOf } from './waves.ts'

const SEEDS = 1_000_000_000

/** A battle of a node. Without a cacophony it has the one of the plan. */
function drelmOpts(game: Game, n: number, node: number, keys: readonly string[], seed: number, cacoId?: string): BattleOptions {
  const { id: season, whim } = drelmSeason(game)
  const { lvl, hp, atk, cycles, nodes } = drelmStage(game, n)!
  const { waves } = nodes[node]
  const party = restedSpecs(game, keys)
  return {
    party,
    seed,
    techs: party.map(({ charId }) => ({ charId, fx: CHARS[charId].tech.fx })),
    // The battle fills each line as its wave begins.
    waves: waves.map(() => []),
    lvl,
    foeHp: hp,
    foeAtk: atk,
    noFlee: true,
    noContact: true,
    boss: false,
    drelm: {
      season,
      n,
      node,
      lvl,
      cycles,
      waves,
      rec: recOf(nodes[node]),
      whim: whim.id,
      caco: (cacoId || drelmCaco(game, n, node).id) as DrelmEffectId,
    },
  }
}

export function drelmReport({ opts, allies, wave, drelm, result }: Battle): DrelmReport {
  const { season, n, node, caco, cycles: maxCycles, waves } = opts.drelm!
  const { score, end, cyc, byWave, kills } = drelm!
  return {
    season,
    n,
    node,
    seed: opts.seed ?? 0,
    caco,
    score: Math.round(score),
    end: end ?? (result?.win ? 'clear' : 'wiped'),
    cycles: Math.min(cyc, maxCycles),
    maxCycles,
    wave,
    byWave: byWave.map(Math.round),
    values: [...TUN.waveValue],
    kills: kills.reduce((a, b) => a + b, 0),
    total: waves.reduce((sum, pool) => sum + poolSize(pool), 0),
    down: allies.filter(({ dead }) => dead).length,
  }
}

/** Begins the battle of the current node; its earlier points are lost. Null when there is no run, or nobody for it. */
export function drelmFight(game: Game, seed?: number): Battle | null {
  const { run: now } = drelm(game)
  if (!now || game.fighting()) return null
  const { n, node } = now
  const heroes = drelmHeroes(game)
  const keys = now.team[node].filter((key) => heroes.includes(key))
  if (!keys.length) return null
  now.scores[node] = 0
  now.seed = seed ?? 1 + makeRandom(game.now()).int(SEEDS)
  const opts = drelmOpts(game, n, node, keys, now.seed, now.caco[node])
  return game.startBattle({ kind: 'drelm', ...opts, bg: 'drelm' })
}

// Its points count, and nothing is paid or written back.
battleKind('drelm', {
  wounds: false,
  meals: false,
  pays: null,
  counts: [],
  left() {},
  ended(game, { battle, out }) {
    const report = drelmReport(battle)
    const { run: now, period } = drelm(game)
    if (now) now.scores[report.node] = report.score
    report.sum = drelmRunTotal(game)
    report.expired = !!now && drelmPeriod(game) !== period
    if (report.expired) {
      drelmFinish(game)
      drelmSync(game)
    }
    out.drelm = report
  },
  defeat: null,
})

// A season may turn while others fight.
wrap(
  Game,
  'afterBattle',
  (previous) =>
    function () {
      previous.call(this)
      drelmRefresh(this)
    },
)

declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight of the score attack. */
    drelm: true
  }
}
