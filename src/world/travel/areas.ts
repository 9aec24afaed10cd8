// Worlds and their areas: where the hero is, where the train stands, and what has been explored.
import { EXPRESS_RUNS, WORLDS, type WorldArea, type WorldDef } from '../../core/content/worlds.ts'
import { extend, wrap } from '../../core/extend.ts'
import { mapLayout } from '../field/layout.ts'
import { Game } from '../game.ts'
import { mapOf, mark } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

const visitedOf = ownRecord('visited', () => ({}), mapOf(mark))

export function worldOpen(game: Game, { open }: WorldDef): boolean {
  return open !== null && game.cond(open)
}

/** Chests opened and present on a map. */
export function chestCount(game: Game, map: string): { got: number; total: number } {
  const chests = mapLayout(map)?.chests ?? []
  return { got: chests.filter(({ key }) => game.state.opened[key]).length, total: chests.length }
}

/** Anchors activated and present on a map. */
export function anchorCount(game: Game, map: string): { got: number; total: number } {
  const anchors = mapLayout(map)?.anchors ?? []
  return { got: anchors.filter(({ key }) => game.state.anchors.includes(key)).length, total: anchors.length }
}

const areas = extend(Game, {
  /** The area that holds a map, with its world. */
  areaOf(map: string): { world: WorldDef; area: WorldArea } | null {
    for (const world of WORLDS) {
      for (const { areas } of world.groups) {
        const area = areas.find((area) => area.map === map)
        if (area) return { world, area }
      }
    }
    return null
  },

  /** Whether the player has been there. */
  areaOpen({ map }: Pick<WorldArea, 'map'>): boolean {
    const { anchors } = this.state
    return !!visitedOf(this.state)[map] || anchors.some((key) => key.startsWith(`${map}:`))
  },

  /** The world at which the train stands: the last one that has it. */
  expressWorld(): WorldDef {
    return WORLDS.findLast(({ express }) => express && this.cond(express)) ?? WORLDS[0]
  },

  /** Between two worlds the train stands nowhere. */
  expressRuns(): boolean {
    return this.cond(EXPRESS_RUNS)
  },

  /** The world in which the hero, or another place, is; on the train, the one outside. */
  currentWorld(map?: string): WorldDef {
    return this.areaOf(map ?? this.state.map)?.world ?? this.expressWorld()
  },
})

wrap(
  Game,
  'loadMap',
  (previous) =>
    function (id, at, options) {
      previous.call(this, id, at, options)
      visitedOf(this.state)[this.state.map] = true
    },
)

type Areas = typeof areas
declare module '../game.ts' {
  interface Game extends Areas {}
}
declare module '../state.ts' {
  interface GameState {
    /** Maps that the hero has been on. */
    visited?: Marks
  }
}
