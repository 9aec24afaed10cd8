// Worlds and their areas: where the hero is, where the train stands, and what has been explored.
import { WORLDS, type WorldArea, type WorldDef } from '../../core/content/worlds.ts'
import { mapLayout } from '../field/layout.ts'
import type { Game } from '../game.ts'
import { mapOf, mark } from '../saves/checks.ts'
import { ownRecord } from '../state.ts'

export const visitedOf = ownRecord('visited', () => ({}), mapOf(mark))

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

/** The area that holds a map, with its world. */
export function areaOf(map: string): { world: WorldDef; area: WorldArea } | null {
  for (const world of WORLDS) {
    for (const { areas } of world.groups) {
      const area = areas.find((area) => area.map === map)
      if (area) return { world, area }
    }
  }
  return null
}

/** Whether the player has been there. */
export function areaOpen(game: Game, { map }: Pick<WorldArea, 'map'>): boolean {
  const { anchors } = game.state
  return !!visitedOf(game.state)[map] || anchors.some((key) => key.startsWith(`${map}:`))
}

/** The world at which the train stands: the last one that has it. */
export function expressWorld(game: Game): WorldDef {
  return WORLDS.findLast(({ express }) => express && game.cond(express)) ?? WORLDS[0]
}

/** The world in which the hero, or another place, is; on the train, the one outside. */
export function currentWorld(game: Game, map?: string): WorldDef {
  return areaOf(map ?? game.state.map)?.world ?? expressWorld(game)
}

declare module '../state.ts' {
  interface GameState {
    /** Maps that the hero has been on. */
    visited?: Marks
  }
}
