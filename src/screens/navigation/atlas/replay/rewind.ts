// A replay runs in a copy of the game that is wound back to the node and thrown away afterwards.
import { ENCOUNTERS } from '../../../../core/content/encounters.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { Game } from '../../../../world/game.ts'
import { missionsState } from '../../../../world/missions/missions.ts'
import { atlasMissionIds, nodeBeats, spanFlags } from '../story.ts'
import { ATLAS, ATLAS_WORLDS } from '../table/atlas.ts'

/** The same answers bring the same lines. */
const SEED = 98

/** The seen beats from the asked one on. An untaken branch starts where its choice is made. */
export function replayQueue(home: Game, node: string, beat?: string | null): string[] {
  const { recaps } = home.state
  const start = beat && !recaps.includes(beat) ? (ATLAS.BRANCH[beat] ?? beat) : beat
  const beats = nodeBeats(node)
  return beats.slice(Math.max(0, beats.indexOf(start ?? ''))).filter((id) => id === start || recaps.includes(id))
}

/** Takes back what a mission and all later ones have done, or what a meeting has. */
function rewind(game: Game, node: string): void {
  const story = ATLAS_WORLDS.flatMap(({ id }) => atlasMissionIds(id))
  const { flags, quests } = game.state
  for (const id of story.includes(node) ? story.slice(story.indexOf(node)) : [node]) {
    for (const beat of nodeBeats(id)) for (const flag of spanFlags(beat)) delete flags[flag]
    delete missionsState(game).done[id]
    if (id !== node) delete quests[id]
  }
}

/** Whoever enters a node in the middle finds what its earlier beats have done. */
function keepEarlier(game: Game, home: Game, node: string, first: string): void {
  const beats = nodeBeats(node)
  for (const flag of beats.slice(0, beats.indexOf(first)).flatMap((beat) => [...spanFlags(beat)])) {
    if (home.state.flags[flag]) game.state.flags[flag] = home.state.flags[flag]
  }
}

/** Null when there is nothing to play. `home` is only read. */
export function replayGame(home: Game, node: string, beat?: string | null): Game | null {
  const queue = replayQueue(home, node, beat)
  if (!queue.length) return null
  const game = new Game({ state: home.serialize(), seed: SEED, clock: home.clock ?? undefined })
  rewind(game, node)
  keepEarlier(game, home, node, queue[0])
  game.state.recaps = game.state.recaps.filter((id) => !queue.includes(id))
  game.scriptQueue = []
  game.events = []
  const known = new Set(home.state.recaps)
  game.passing = true
  game.replay = { node, beats: nodeBeats(node), queue, total: queue.length, n: 0, cur: null, fresh: [], known, done: false }
  return game
}

/** Up to three of the foes of a fight that is passed over. */
export function replayEncounterName(id: string): string {
  const { enemies = [], waves = [] } = ENCOUNTERS[id] ?? {}
  const names = [...enemies, ...waves.flat()].flatMap((foe) => ENEMIES[foe.split(':')[0]]?.name ?? [])
  return [...new Set(names)].slice(0, 3).join(', ')
}
