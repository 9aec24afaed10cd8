// A run through one stage of the score attack: how it begins, and what the points of its nodes come to.
import type { Game } from '../../world/game.ts'
import { noStars, perNode } from './record.ts'
import { drelm, drelmAfterDue, drelmOpen, drelmSeason } from './season.ts'
import { drelmCaco, drelmTeams } from './teams.ts'
import { TUN } from './tuning.ts'
import type { DrelmRun, DrelmStageResult, Stars } from './types.ts'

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

export function drelmRunTotal(game: Game): number {
  return drelm(game).run?.scores.reduce((a, b) => a + b, 0) ?? 0
}

/** Whether the run's last node was fought. It stands like this when the page is closed over its result. */
export function drelmTold(game: Game): boolean {
  return !!drelm(game).run?.scores.at(-1)
}

/** Ends the run and keeps it when it is the best one. Stars and clears are never lost. */
export function drelmFinish(game: Game): DrelmStageResult {
  const record = drelm(game)
  const now = record.run!
  const { n, scores, team, caco } = now
  const total = drelmRunTotal(game)
  const before = record.st[n]
  const oldBest = before?.best ?? 0
  const oldStars = before?.stars ?? noStars()
  const wasOpen = drelmOpen(game, n + 1)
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
  // Whoever closes the page over the summary hears what follows from the storyteller.
  if (drelmAfterDue(game, n)) game.state.flags.drelm_heard = true
  game.emit({ t: 'autosave' })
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
    opened: !wasOpen && drelmOpen(game, n + 1),
  }
}
