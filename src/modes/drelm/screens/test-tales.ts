// Players of the score attack, for the scenes and tests of its screens. No English: no player reads this.
import type { UI } from '../../../shell/ui.ts'
import { drelmSeason } from '../season.ts'
import { drelmTeams } from '../teams.ts'
import { toSeason } from '../test-stages.ts'
import { TUN } from '../tuning.ts'
import type { Stars } from '../types.ts'

export interface TestSeason {
  /** Index of the season. */
  season?: number
  /** So many stages were passed. */
  passed?: number
  /** So many of these came over from the last season. */
  carried?: number
  /** The season and the tutorial were seen. */
  known?: boolean
}

/** The mode is open, and the season is under way. */
export function openTales(ui: UI, { season = 0, passed = 0, carried = 0, known = true }: TestSeason = {}): void {
  const game = ui.game!
  game.state.flags.drelm_open = true
  const record = toSeason(game, season)
  if (known) Object.assign(record, { tut: true, seen: { [drelmSeason(game).id]: true } })
  for (let n = 1; n <= passed; n++) {
    const quick = n <= carried
    const nodes = quick ? [0, 0] : [24_300 + 900 * n, 33_800 - 4100 * n]
    const best = nodes[0] + nodes[1]
    const stars = TUN.stars.map((least) => quick || best >= least) as Stars
    const team = quick ? [[], []] : drelmTeams(game, n).map((keys) => [...keys].reverse())
    record.st[n] = {
      best,
      nodes,
      stars,
      clear: true,
      quick,
      team,
      caco: drelmSeason(game)
        .caco.map(({ id }) => id)
        .slice(0, 2),
    }
    if (quick) record.free[n] = true
  }
}
