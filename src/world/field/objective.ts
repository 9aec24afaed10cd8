// Where the story leads next.
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { Tile } from '../map-def.ts'
import { objAt } from '../scenes/story-index.ts'
import { centreOf, mapLayout } from './layout.ts'
import { placeNow } from './obstacles.ts'

/** A place on a map: the middle of a mark, or the map as a whole. */
export interface Target extends Partial<Tile> {
  map: string
  mark?: string
}

const objective = extend(Game, {
  /** The place of the current objective. */
  objTarget(): Target | null {
    const place = objAt(this.state.obj)
    if (!place) return null
    const [map, mark] = placeNow(this, place).split(':')
    const tiles = mark && mapLayout(map)?.marks[mark]
    return tiles ? { map, mark, ...centreOf(tiles) } : { map }
  },
})

type Objective = typeof objective
declare module '../game.ts' {
  interface Game extends Objective {}
}
