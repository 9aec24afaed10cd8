// How a blessing run begins, and how it is picked up again from a save.
import type { Game } from '../../world/game.ts'
import { PARTY } from '../../world/levels.ts'
import { MAPS, QUOV_SCRIPTS } from '../../world/tables.ts'
import { quovEnter } from './domains.ts'
import { quovFail } from './end.ts'
import { forgetCrates } from './leftovers.ts'
import { quovFlush } from './queue.ts'
import { quovDowned, quovPaths, quovTeam } from './run.ts'
import { isRunPath, TUN, worldOf } from './tables.ts'
import { quovWorldOpen } from './worlds-open.ts'

const OFFICE = 'vo_office'

/** A full bar is kept as nothing, so that it stays full when its hero grows. */
const byHero = <T>(team: readonly string[], value: T): Record<string, T> => Object.fromEntries(team.map((key) => [key, value]))

/** A stored run that can't go on costs only itself: its hero stands in the office, and the first test can begin anew. */
export function fixQuov(game: Game): void {
  const { state } = game
  if (state.quov && (state.quov.dom.layout !== state.map || !quovTeam(game).length)) state.quov = null
  if (state.quov) return
  if (state.quests.quov_beta === 'run') state.quests.quov_beta = 'enter'
  state.scenes = state.scenes?.filter((name) => !QUOV_SCRIPTS[name])
  if (MAPS[state.map]?.quov) Object.assign(state, { map: OFFICE, x: null, y: null })
}

/** A loaded run goes on where it was left: with a summary, a choice, or a defeat that was not yet admitted. */
export function quovGoOn(game: Game): void {
  const { quov } = game.state
  if (!quov || game.busy()) return
  if (!quov.result && quovDowned(game).length === quovTeam(game).length) {
    if (!quov.tut) {
      quovFail(game)
      return
    }
    quov.hp = byHero(quov.team, null)
  }
  quovFlush(game)
}

/** Begins a run and enters its first domain. False when it can't begin; nothing has changed then. */
export function quovStart(
  game: Game,
  world: number,
  path: string,
  keys?: readonly string[],
  { tut = false }: { tut?: boolean } = {},
): boolean {
  const { state } = game
  const def = worldOf(world)
  if (!def || state.quov || !isRunPath(path)) return false
  if (!tut && !(quovWorldOpen(game, def) && quovPaths(game).includes(path))) return false
  const team = [...new Set(keys ?? state.party)].filter((key) => state.roster[key]).slice(0, PARTY)
  if (!team.length) return false
  forgetCrates(state)
  // The first domain is entered at once.
  const dom = { type: 'combat', layout: '', lvl: def.lvl, groups: {}, done: {}, used: {}, cleared: false, next: [] } as const
  state.quov = {
    world,
    path,
    team,
    hp: byHero(team, null),
    en: byHero(team, 0),
    d: -1,
    dom: { ...dom, next: [] },
    bless: [],
    curios: [],
    frag: TUN.fragStart,
    seen: [],
    tut,
    bank: 0,
    wins: 0,
    elites: 0,
    log: [],
  }
  if (tut) game.setQuest('quov_beta', 'run')
  game.sfx('warp')
  quovEnter(game, def.plan[0][0])
  return true
}
