// How a run ends, what it pays, and what stays of it: open worlds, and rewards that wait for stamina.
import { PLANAR_SETS } from '../../core/content/relics.ts'
import { freeNear, placePlayer } from '../../world/field/loading.ts'
import type { Game } from '../../world/game.ts'
import { profileNote } from '../../world/profile/log.ts'
import { powerSync } from '../../world/rewards/stamina.ts'
import type { QuovRun } from '../../world/state.ts'
import { QUOV_SCRIPTS, SCRIPTS } from '../../world/tables.ts'
import { quovAwardRun } from './bond/rules.ts'
import { dropScene, forgetCrates } from './leftovers.ts'
import { showSummary } from './queue.ts'
import { quovPaths } from './run.ts'
import { claimsOf } from './stored.ts'
import { TUN, worldOf } from './tables.ts'
import type { OrnamentPair, QuovClaim, QuovResult, QuovReward, QuovWorldDef } from './types.ts'

const OFFICE = 'vo_office'
/** Rewards that can wait for stamina. */
export const CLAIMS = 3
/** The best roll of an ornament. */
const BEST_ROLL = 15
/** Its first clear pays tracks from this world on. */
const TRACKS_FROM = 3

const clearFlag = (id: number | string): string => `quov_clear_${id}`

function rollOrnaments({ rng }: Game, { set, orn }: QuovWorldDef, pairs: number): OrnamentPair[] {
  return Array.from({ length: pairs }, () => ({
    set: set ?? rng.pick(PLANAR_SETS),
    rl: Math.min(BEST_ROLL, orn + rng.int(3)),
  }))
}

/** Shows the summary. Whatever scene the run was in is over with it. */
function finish(game: Game, run: QuovRun, result: QuovResult): void {
  run.result = { ...result, ...quovAwardRun(game, run, result.win) }
  run.queue = []
  delete run.shown
  dropScene(game)
  showSummary(game, run.result)
}

const countsOf = ({ world, frag, bless, curios }: QuovRun) => ({ world, frag, bless: bless.length, curios: curios.length })

/** The first clear is still ahead. */
export function quovFirst(game: Game, { id }: Pick<QuovWorldDef, 'id'>): boolean {
  return !game.state.flags[clearFlag(id)]
}

/** The rewards that wait for stamina, oldest first. */
export function quovClaims(game: Game): QuovClaim[] {
  return claimsOf(game.state)
}

/** Pays a waiting reward and tells it. Nothing while the stamina is short. */
export function quovClaim(game: Game, index: number): string[] | undefined {
  const claims = quovClaims(game)
  const claim = claims[index]
  if (!claim || powerSync(game).power < TUN.power) return undefined
  game.state.power -= TUN.power
  claims.splice(index, 1)
  return game.give({ jade: TUN.jade, credits: TUN.credits, ornament: claim.sets })
}

/** The run is won. `scripted`: a scene says so. */
export function quovComplete(game: Game, scripted = false): void {
  const { state } = game
  const run = state.quov
  if (!run || run.result) return
  if (run.tut && !scripted && QUOV_SCRIPTS.quov_aeon_vagren && !quovPaths(game).includes('vagren')) {
    game.runScript('quov_aeon_vagren', { again: true })
    return
  }
  const world = worldOf(run.world)!
  const first = quovFirst(game, world)
  const { jade, credits, power, sets: pairs } = quovReward(world, first)
  const sets = rollOrnaments(game, world, pairs)
  const result: QuovResult = { ...countsOf(run), first, win: true, jade, credits, power, pending: false, sets }
  state.flags[clearFlag(world.id)] = true
  if (first) profileNote(game, 'quov', String(world.id))
  if (run.tut) {
    state.flags.quov_beta_run = true
    game.setQuest('quov_beta', 'report')
  }
  if (powerSync(game).power < power) {
    result.pending = true
    if (quovClaims(game).length < CLAIMS) quovClaims(game).push({ world: world.id, sets })
    else result.full = true
  } else {
    state.power -= power
    if (first && world.id >= TRACKS_FROM) result.tracks = 1
    game.give({ jade, credits, ornament: sets, items: result.tracks ? { tracks: 1 } : null })
  }
  finish(game, run, result)
}

/** The player gives the run up. */
export function quovAbort(game: Game): boolean {
  return quovFail(game)
}

export function quovReward(_world: Pick<QuovWorldDef, 'id'>, first: boolean): QuovReward {
  const { jade, credits, power, firstMult, firstSets } = TUN
  return first
    ? { jade: jade * firstMult, credits: credits * firstMult, sets: firstSets, power: 0 }
    : { jade, credits, sets: 1, power }
}

/** The run is lost. */
export function quovFail(game: Game): boolean {
  const run = game.state.quov
  if (!run || run.result) return false
  // The first test can be taken again.
  if (run.tut) game.setQuest('quov_beta', 'enter')
  game.battleCtx = null
  finish(game, run, { ...countsOf(run), first: false, win: false, jade: 0, credits: 0, sets: [] })
  return true
}

/** Back to the office, in front of the machine. */
export function quovExit(game: Game): void {
  const { state } = game
  const run = state.quov
  if (!run) return
  const passed = run.tut && run.result?.win
  state.quov = null
  game.pending = null
  dropScene(game)
  forgetCrates(state)
  game.loadMap(OFFICE, 'u', { silent: true })
  const machine = game.map.ents.find((ent) => ent.kind === 'prop' && ent.def.obj === 'quov_machine')
  if (machine) {
    placePlayer(game, ...freeNear(game, machine.x, machine.y + 1))
    game.player.dir = 'up'
    state.dir = 'up'
  }
  const { id, def } = game.map
  game.emit({ t: 'map', id, name: def.name, music: game.mapMusic(def) })
  if (passed && SCRIPTS.quov_beta_report) game.runScript('quov_beta_report')
  game.emit({ t: 'autosave' })
}
