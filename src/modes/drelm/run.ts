// A run through one stage of the score attack: a battle for each node, and what their points come to.
import type { Battle } from '../../battle/battle.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { extend, wrap } from '../../core/extend.ts'
import { makeRandom } from '../../core/random.ts'
import type { AllySpec, BattleOptions } from '../../world/battle-options.ts'
import { battleKind } from '../../world/battles/kinds.ts'
import { restedSpecs } from '../../world/battles/party.ts'
import { Game } from '../../world/game.ts'
import { statsAt } from '../../world/growth/hero-levels.ts'
import { noStars, perNode } from './record.ts'
import { drelm, drelmOpen, drelmPeriod, drelmRefresh, drelmSeason, drelmStage, drelmSync } from './season.ts'
import { drelmCaco, drelmHeroes, drelmTeams } from './teams.ts'
import { TUN, toldLevel } from './tuning.ts'
import type { DrelmEffectId, DrelmReport, DrelmRun, DrelmStageResult, Stars } from './types.ts'
import { poolSize, recOf } from './waves.ts'

const SEEDS = 1_000_000_000

/** Somebody as the storyteller has them. */
function told(game: Game, n: number, spec: AllySpec): AllySpec {
  const lvl = toldLevel(n, spec.lvl)
  if (lvl === spec.lvl) return spec
  const stats = statsAt(game, spec.key, lvl)
  return { ...spec, lvl, stats, hp: stats.hp, tr: game.traceSpec(spec.key, lvl) }
}

/** A battle of a node. Without a cacophony it has the one of the plan. */
function drelmOpts(game: Game, n: number, node: number, keys: readonly string[], seed: number, cacoId?: string): BattleOptions {
  const { id: season, whim } = drelmSeason(game)
  const { lvl, hp, atk, cycles, nodes } = drelmStage(game, n)!
  const { waves } = nodes[node]
  const party = restedSpecs(game, keys).map((spec) => told(game, n, spec))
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

function drelmReport({ opts, allies, wave, drelm, result }: Battle): DrelmReport {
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

/** Drops the run. */
export function drelmLeave(game: Game): void {
  drelm(game).run = null
}

/** Begins a stage in place of the one that was begun before. Null when it is closed or a node has nobody. */
export function drelmBegin(game: Game, n: number): DrelmRun | null {
  if (!drelmOpen(game, n)) return null
  const teams = drelmTeams(game, n)
  if (teams.some((team) => !team.length)) return null
  const record = drelm(game)
  record.run = {
    period: record.period,
    season: drelmSeason(game).id,
    n,
    node: 0,
    scores: perNode(() => 0),
    team: teams.map((team) => [...team]),
    caco: teams.map((_, node) => drelmCaco(game, n, node).id),
    seed: 0,
  }
  return record.run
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

export function drelmRunTotal(game: Game): number {
  return drelm(game).run?.scores.reduce((a, b) => a + b, 0) ?? 0
}

const run = extend(Game, {
  /** Whether both nodes of the run were fought. It stands like this when the page is closed over its last result. */
  drelmTold(): boolean {
    return !!drelm(this).run?.scores.every((score) => score > 0)
  },

  /** Ends the run and keeps it when it is the best one. Stars and clears are never lost. */
  drelmFinish(): DrelmStageResult {
    const record = drelm(this)
    const now = record.run!
    const { n, scores, team, caco } = now
    const total = drelmRunTotal(this)
    const before = record.st[n]
    const oldBest = before?.best ?? 0
    const oldStars = before?.stars ?? noStars()
    const wasOpen = drelmOpen(this, n + 1)
    const beat = total > oldBest
    if (beat) {
      record.st[n] = {
        best: total,
        nodes: [...scores],
        stars: TUN.stars.map((least, i) => total >= least || oldStars[i]) as Stars,
        clear: total >= TUN.clear || !!before?.clear,
        quick: false,
        team,
        caco,
      }
    }
    record.run = null
    this.emit({ t: 'autosave' })
    const { stars = oldStars, clear = false } = record.st[n] ?? {}
    return {
      n,
      scores: [...scores],
      total,
      oldBest,
      best: Math.max(total, oldBest),
      beat,
      stars: [...stars],
      fresh: stars.map((star, i) => star && !oldStars[i]) as Stars,
      clear,
      opened: !wasOpen && drelmOpen(this, n + 1),
    }
  },
})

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
    report.expired = !!now && drelmPeriod(game) > period
    if (report.expired) {
      game.drelmFinish()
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

type Run = typeof run
declare module '../../world/game.ts' {
  interface Game extends Run {}
}
declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight of the score attack. */
    drelm: true
  }
}
