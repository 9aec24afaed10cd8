// Runs in full swing, for the scenes and tests of the mode's screens. No English: no player reads this.
import type { UI } from '../../../shell/ui.ts'
import { quovStart } from '../begin.ts'
import { quovEnter } from '../domains.ts'
import { quovAddBless } from '../offers.ts'
import { quovHpOf } from '../run.ts'
import { BLESSINGS, CURIOS, PATHS } from '../tables.ts'
import type { RunPathId } from '../types.ts'

/** The mode is open, with so many worlds cleared. */
export function openMode(ui: UI, cleared = 0, paths = Object.keys(PATHS) as RunPathId[]): void {
  const { state } = ui.game!
  for (let id = 1; id <= 4; id++) delete state.flags[`quov_clear_${id}`]
  for (let id = 1; id <= cleared; id++) state.flags[`quov_clear_${id}`] = true
  Object.assign(state.flags, { quov_open: true, first_trikeshal: true, first_tresodrun: true, ending: true })
  state.quovPaths = paths
  state.quovClaims = []
}

export interface TestRun {
  world?: number
  path?: RunPathId
  /** The domain that the team has reached. */
  domain?: number
  blessings?: number
  curios?: number
}

/** A run that has gathered much and been through some battles. */
export function beginRun(ui: UI, { world = 2, path = 'sasil', domain = 0, blessings = 8, curios = 5 }: TestRun = {}): void {
  const game = ui.game!
  openMode(ui, world - 1)
  quovStart(game, world, path, game.state.party)
  const run = game.state.quov!
  while (run.d < domain) quovEnter(game, run.dom.next[0]!)
  // The chosen Path comes first, and every third is enhanced.
  const rows = [...BLESSINGS].sort((a, b) => Number(b.path === path) - Number(a.path === path))
  for (const [i, { id }] of rows.slice(0, blessings).entries()) quovAddBless(game, id, i % 3 ? 1 : 2)
  for (const { id } of CURIOS.slice(0, curios)) run.curios.push({ id, uses: 2, broken: id === CURIOS[1]!.id })
  run.team.forEach((key, i) => {
    const { max } = quovHpOf(game, key)
    run.hp[key] = [null, Math.round(max * 0.6), Math.round(max * 0.2), 0][i]!
    run.en[key] = 30 * i
  })
  run.frag = 180
  game.events = []
  ui.drainGameEvents()
  ui.toasts = []
  ui.banner = undefined
}
