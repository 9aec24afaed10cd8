// For the look scenes and tests of the arena's screens: a player who has just come, and one with a past.
import type { Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import { newRun } from '../run/new-run.ts'
import { hdClaimAsc, hdClaimTrial, hdClaimWeek } from '../run/progress.ts'
import { hd } from '../run/record.ts'
import { hdKeepResult } from '../run/results.ts'
import { starsOf, summaryOf } from '../run/summary.ts'
import type { HdSummary } from '../run/types.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdDiffId } from '../types.ts'

const DAY = 24 * 3_600_000
const ITEMS = [
  { id: 'relic', set: 'knight', slot: 'head', up: 5, n: 0 },
  { id: 'relic', set: 'knight', slot: 'hands', up: 3, n: 0 },
  { id: 'relic', set: 'knight', slot: 'body', up: 0, n: 0 },
  { id: 'medkit', up: 0, n: 2 },
  { id: 'quyples', up: 0, n: 0 },
  null,
]

/** A finished game; `n` makes it differ from others. */
export function pastGame(n: number, more: Partial<HdSummary> = {}): HdSummary {
  const ids = Object.keys(HEROES)
  const hero = ids[(n * 5) % ids.length]
  const diff = (['normal', 'easy', 'hard'] as const satisfies readonly HdDiffId[])[n % 3]
  const run = newRun({ seed: 100 + n, diff, hero })
  const win = n % 4 !== 1
  run.wave = win ? 20 : 5 + ((n * 3) % 15)
  run.base.hp = win ? 3000 - 170 * (n % 9) : 0
  Object.assign(run.stats, {
    kills: 412 + n,
    dmg: 1_234_567 + 9973 * n,
    heal: 54_321,
    gold: 23_456,
    spent: 21_000,
    raid: 1840,
    time: 1500 + 17 * n,
  })
  Object.assign(run.players[0], { lvl: win ? 20 : 11, deaths: n % 4, picks: { 10: 0, 20: 1 } })
  const sum = { ...summaryOf(run, run.players[0], win, Date.UTC(2026, 11, 20) - n * DAY), ...more }
  sum.stars = starsOf(sum)
  sum.build = { ...sum.build, items: ITEMS, cone: { id: 'collapsing', sup: 3 }, ...more.build }
  return sum
}

export const BUILD = {
  mode: 'custom',
  build: {
    kit: { q: 'flyhusi.e', e: 'lablun.q', t: 'flyhusi.t', r: 'skofyblak.r' },
    gifts: ['flyhusi.ei1', 'lablun.tr1'],
    items: ITEMS,
    cone: null,
  },
  byFrom: {
    'flyhusi.e': 412_000,
    'flyhusi.t': 120_000,
    'lablun.q': 380_500,
    'skofyblak.r': 210_000,
    'hero.hit': 90_400,
    'eq.collapsing': 21_000,
    'spare.seam': 900,
  },
} as const satisfies Partial<HdSummary>

/** Twenty-four games of every kind, most rewards claimed. */
export function veteran(game: Game): void {
  for (let n = 23; n >= 0; n--) {
    const crew = n % 6 === 3 ? { crew: ['Anna', 'Гробракс', 'Kurz von Langname'], crewStay: true } : {}
    hdKeepResult(game, pastGame(n, { ...(n % 5 === 2 ? BUILD : {}), ...crew }))
  }
  const record = hd(game)
  record.asc.pts = 14_650
  for (let level = 1; level < 16; level++) hdClaimAsc(game, level)
  hdClaimWeek(game, 0)
  hdClaimWeek(game, 1)
  for (const id of record.trials.done.slice(0, 9)) hdClaimTrial(game, id)
}

/** A scene with an empty record. */
export const fresh = (open: (ui: UI) => unknown, play = '0.6'): Scene => ({
  show(ui) {
    ui.newGame()
    ui.screens.length = 0
    open(ui)
  },
  play,
})
