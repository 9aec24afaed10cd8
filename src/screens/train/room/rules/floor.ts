// What stands in the room is in the way, and nobody is left standing inside a new piece.
import { wrap } from '../../../../core/extend.ts'
import { placePlayer } from '../../../../world/field/loading.ts'
import { Game } from '../../../../world/game.ts'
import { DIRS, type Tile } from '../../../../world/map-def.ts'
import { TILES } from '../../../../world/tables.ts'
import { FOOTPRINTS, ROOM_MAP } from './map-decor.ts'

function furnished(game: Game, x: number, y: number): boolean {
  return !!game.map.def.decor?.some(([kind, left, top, , shown]) => {
    const size = FOOTPRINTS.get(kind)
    return size && x >= left && x < left + size[0] && y >= top && y < top + size[1] && game.cond(shown)
  })
}

/** The nearest free tile on this side of the walls. */
function nearestFree(game: Game, start: Tile): Tile | undefined {
  const reached = [start]
  for (const tile of reached) {
    if (!game.blocked(tile.x, tile.y)) return tile
    for (const [dx, dy] of Object.values(DIRS)) {
      const [x, y] = [tile.x + dx, tile.y + dy]
      const floor = TILES[game.map.tiles[y]?.[x]]
      if (floor && !floor.solid && !reached.some((seen) => seen.x === x && seen.y === y)) reached.push({ x, y })
    }
  }
}

function stepAside(game: Game): void {
  if (game.map?.id !== ROOM_MAP || !game.blocked(game.player.x, game.player.y)) return
  const free = nearestFree(game, game.player)
  if (free) placePlayer(game, free.x, free.y)
}

wrap(
  Game,
  'blocked',
  (previous) =>
    function (x, y, placing) {
      return previous.call(this, x, y, placing) || (this.map.id === ROOM_MAP && furnished(this, x, y))
    },
)

wrap(
  Game,
  'buildRoomItem',
  (previous) =>
    function (id) {
      const built = previous.call(this, id)
      if (built) stepAside(this)
      return built
    },
)
