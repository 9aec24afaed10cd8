// For tests: games that have come some way through the story.
import { QUESTS } from '../../../core/content/quests.ts'
import { Game } from '../../../world/game.ts'
import { GROBRAX_MISSIONS } from '../../../world/missions/main-line.ts'
import { noteRecap } from '../../../world/scenes/recaps.ts'
import { atlasState } from './model.ts'
import { nodeBeats, spanFlags } from './story.ts'
import { ATLAS } from './table/atlas.ts'

export const ALL_NODES = Object.keys({ ...ATLAS.NODES, ...ATLAS.MEETS })

/** As if the beats of these nodes were played. */
export function pass(game: Game, ...nodes: string[]): Game {
  for (const beat of nodes.flatMap(nodeBeats)) {
    noteRecap(game, beat)
    for (const flag of spanFlags(beat)) game.state.flags[flag] = true
  }
  for (const id of nodes) if (QUESTS[id]) game.state.quests[id] = 'done'
  game.fixMissions(true)
  return game
}

/** A game on the train whose current main mission is this one; without one, all there is has been played. */
export function gameAt(mission?: string): Game {
  const mains = GROBRAX_MISSIONS.map(({ id }) => id)
  const game = new Game({ seed: 1, clock: () => 1e12 })
  game.loadMap('express', null, { silent: true })
  game.state.flags.events_note = true
  game.state.flags.ks_note = true
  atlasState(game).noted = true
  return pass(game, ...(mission ? mains.slice(0, mains.indexOf(mission)) : ALL_NODES))
}
