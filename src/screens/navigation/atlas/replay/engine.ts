// How a replay game runs its beats: it stops at their borders, and passes over fights, puzzles, tips, screens and saving.
import { QUESTS } from '../../../../core/content/quests.ts'
import { wrap } from '../../../../core/extend.ts'
import { canStay, placePlayer } from '../../../../world/field/loading.ts'
import { Game } from '../../../../world/game.ts'
import { DIRS, type Dir } from '../../../../world/map-def.ts'
import { noteRecap } from '../../../../world/scenes/recaps.ts'
import { isLine, kindOf, newRun } from '../../../../world/scenes/run.ts'
import { isRecap, sceneId, sceneIndex } from '../../../../world/scenes/story-index.ts'
import type { GameEvent, ScriptRun, ScriptStep, StepKinds } from '../../../../world/script.ts'
import { MAPS, SCRIPTS } from '../../../../world/tables.ts'
import { beatSpan, scanCast, scriptAfterLines } from '../story.ts'
import { ATLAS } from '../table/atlas.ts'

export interface ReplayState {
  node: string
  /** All beats of the node: those that may be played. */
  beats: readonly string[]
  /** Still to start. */
  queue: string[]
  /** How many were queued at first, and how many have started. */
  total: number
  n: number
  cur: string | null
  /** Seen for the first time in this replay. */
  fresh: string[]
  /** What the player had seen before it. */
  known: ReadonlySet<string>
  done: boolean
}

const QUIET: ReadonlySet<GameEvent['t']> = new Set([
  'toast',
  'quest',
  'mission',
  'obj',
  'join',
  'tl',
  'autosave',
  'chat',
] as const)
const APPROACHES: readonly Dir[] = ['up', 'left', 'right', 'down']

/** The step that a beat ends, or the one that leads to its place. */
function stepBefore(quest: string, beat: string, next?: string): string | undefined {
  const { steps } = QUESTS[quest]
  const ids = Object.keys(steps)
  return next ? ids[[...ids, 'done'].indexOf(next) - 1] : ids.findLast((id) => steps[id].at === ATLAS.PLACE[beat]?.join(':'))
}

/**
 * The people of a quest come and go with its steps: it is taken back to where most of those are there who speak before it
 * moves on. The step at which the beat is played comes first, then all of them in their order.
 */
function gatherCast(game: Game, beat: string): void {
  const { quests } = game.state
  const { node } = game.replay!
  if (!QUESTS[node] || !(node in quests)) return
  const span = beatSpan(beat)
  const move = span.findIndex((step) => typeof step === 'object' && 'quest' in step && step.quest === node && step.step)
  const now = stepBefore(node, beat, (span[move] as StepKinds['quest'] | undefined)?.step)
  const cast = scanCast(now && move >= 0 ? span.slice(0, move) : span)
  const speakers = game.map.ents.flatMap((ent) => (ent.kind === 'npc' && cast.includes(ent.def.who ?? '') ? ent : []))
  let most = -1
  let best = quests[node]
  for (const step of [now ?? best, ...Object.keys(QUESTS[node].steps), 'done']) {
    quests[node] = step
    const here = speakers.filter((ent) => game.visible(ent)).length
    if (here > most) [most, best] = [here, step]
  }
  quests[node] = best
}

/** Puts the hero on the beat's mark, or in front of whoever stands there. */
function takePlace(game: Game, beat: string): void {
  const [map, mark] = ATLAS.PLACE[beat] ?? []
  if (!MAPS[map]) return
  const shown = game.map
  game.loadMap(map, mark, { silent: true })
  // A new record would be painted anew, at every beat that stays in the same place.
  if (shown.id === map) game.map = Object.assign(shown, game.map)
  gatherCast(game, beat)
  const tiles = game.map.marks[mark] ?? []
  const spot = tiles[tiles.length >> 1]
  if (!spot || !game.map.ents.some((ent) => (ent.kind === 'npc' || ent.kind === 'prop') && ent.ch === mark)) return
  const before = (dir: Dir) => ({ x: spot.x - DIRS[dir][0], y: spot.y - DIRS[dir][1] })
  const dir = APPROACHES.find((way) => canStay(game, before(way)))
  if (!dir) return
  placePlayer(game, before(dir).x, before(dir).y)
  game.player.dir = dir
}

/** A node that is entered in the middle has the guests whom its earlier beats brought. */
function seatGuests(game: Game, earlier: readonly string[]): void {
  for (const step of earlier.flatMap(beatSpan)) {
    if (typeof step === 'object' && kindOf(step as StepKinds['guest']) === 'guest') game.runStep(step, newRun('', []))
  }
}

/** A recap step starts its beat, unless that belongs to another node or is playing already: then the beat is over. */
function crossBorder(game: Game, replay: ReplayState, step: StepKinds['recap'], run: ScriptRun): void {
  const id = sceneId(step, run.name)
  game.skipping = false
  if (!replay.beats.includes(id) || id === replay.cur) {
    game.script = null
    return
  }
  const fresh = !replay.known.has(id) && !replay.fresh.includes(id)
  if (fresh) replay.fresh.push(id)
  replay.queue = replay.queue.filter((queued) => queued !== id)
  replay.cur = id
  replay.n++
  run.recap = step
  noteRecap(game, id)
  game.pending = { type: 'replayCard', kind: 'beat', id, n: replay.n, total: replayTotal(game), fresh }
}

/** Asked before every step: pass it over, stop here, or (nothing) run it as usual. */
function replayStep(game: Game, step: ScriptStep, run: ScriptRun): 'next' | 'stop' | undefined {
  if (!game.replay || typeof step === 'string' || isLine(step)) return undefined
  if (isRecap(step)) {
    crossBorder(game, game.replay, step, run)
    return 'stop'
  }
  const kind = kindOf(step)
  switch (kind) {
    case 'battle':
      game.skipping = false
      game.pending = { type: 'replayCard', kind: 'battle', enc: (step as StepKinds['battle']).battle }
      return 'stop'
    case 'save':
    case 'tut':
    case 'quov':
      return 'next'
    case 'ui':
      return (step as StepKinds['ui']).ui === 'doc' ? undefined : 'next'
    case 'magflow':
    case 'carts':
      game.state.flags[(step as Record<typeof kind, string>)[kind]] = true
      return 'next'
    case 'lines': {
      const next = scriptAfterLines(step)
      if (!next) return undefined
      game.script = newRun(next, SCRIPTS[next])
      return 'next'
    }
  }
  return undefined
}

/** Starts the next beat; false when there is none. */
export function replayNext(game: Game): boolean {
  const { replay } = game
  if (!replay || replay.done) return false
  game.script = null
  game.pending = null
  game.scriptQueue = []
  game.cg = null
  for (let beat = replay.queue.shift(); beat; beat = replay.queue.shift()) {
    const scene = sceneIndex().get(beat)
    if (!scene) continue
    if (!replay.n) seatGuests(game, replay.beats.slice(0, replay.beats.indexOf(beat)))
    takePlace(game, beat)
    game.events = []
    game.runScript(scene.script, { at: scene.at })
    return true
  }
  replay.done = true
  return false
}

/** Grows when a scene runs on into a beat that wasn't queued. */
export function replayTotal(game: Game): number {
  const { replay } = game
  return replay ? Math.max(replay.total, replay.n + replay.queue.length) : 0
}

export function replayFresh(game: Game): string[] {
  return [...(game.replay?.fresh ?? [])]
}

export function replayIdle(game: Game): boolean {
  return !!game.replay && !game.busy()
}

wrap(
  Game,
  'runStep',
  (previous) =>
    function (step, run) {
      const replayed = replayStep(this, step, run)
      return replayed ? replayed === 'stop' : previous.call(this, step, run)
    },
)

// No scene waits for the running one: what follows is the next beat.
wrap(
  Game,
  'runScript',
  (previous) =>
    function (name, options) {
      if (!this.replay || !this.script) previous.call(this, name, options)
    },
)

wrap(
  Game,
  'emit',
  (previous) =>
    function (event) {
      if (!this.replay || !QUIET.has(event.t)) previous.call(this, event)
    },
)

declare module '../../../../world/game.ts' {
  interface Game {
    /** Only the throw-away game of a replay has it. */
    replay?: ReplayState
  }
}
