// What is stored of a game. A scene can't be stored half-way, so a game that is left during one is stored as it was before
// the scene changed anything, and a scene that only comes once begins again when the game is loaded.
import { heroInRussian } from '../../core/english/save.ts'
import { inRussian } from '../../core/english/switch.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import { changesAhead } from '../scenes/flow.ts'
import { forerunner } from '../scenes/reporting.ts'
import type { GameState, SaveSummary } from '../state.ts'
import { MAPS, SCRIPTS } from '../tables.ts'

const two = (n: number): string => String(n).padStart(2, '0')

/** Whether the running scene has something left to do that the story needs. */
function sceneMatters(game: Game): boolean {
  const { script, scriptQueue, pending } = game
  if (!script) return false
  if (scriptQueue.length) return true
  // While it waits, the way on is still open: an answer may lead to any label, and its own fight has to be won.
  const waits = pending || game.fighting()
  return changesAhead(script.steps, script.labels, waits ? script.pc - 1 : script.pc, SCRIPTS)
}

/** The running scene is about to change the story for the first time. */
export function keepSceneStart(game: Game): void {
  if (game.scene && !game.passing) game.scene.before ??= JSON.stringify(game.state)
}

const storing = extend(Game, {
  /** The state to store. */
  serialize(): GameState {
    const { scene, state } = this
    if (!scene || !sceneMatters(this)) return state
    const before: GameState = scene.before ? JSON.parse(scene.before) : state
    const scenes = [...(scene.again ? [scene.name] : []), ...this.scriptQueue]
    return scenes.length ? { ...before, scenes } : before
  },

  /** What the slot lists show: in Russian, and translated there, since the language may be another one by then. */
  summary(): SaveSummary {
    const { name, roster, tl, time, map } = this.serialize()
    const other = forerunner(this.state)
    const minutes = Math.floor(time / 60)
    return {
      name: other ? inRussian(other) : heroInRussian(name),
      lvl: tl?.lvl ?? roster.grobrax?.lvl ?? 1,
      time: `${Math.floor(minutes / 60)}:${two(minutes % 60)}`,
      where: inRussian(MAPS[map]?.name ?? ''),
    }
  },
})

type Storing = typeof storing
declare module '../game.ts' {
  interface Game extends Storing {}
}
