// A thing of several tiles answers from every side: the hero acts on whatever the piece ahead is there for, or speaks to whoever
// stands behind it.
import { wrap } from '../core/extend.ts'
import { tileAhead } from '../world/field/obstacles.ts'
import type { FieldEnt } from '../world/field.ts'
import { Game } from '../world/game.ts'
import type { DecorPlacement, Tile } from '../world/map-def.ts'
import { footprint } from './decor-kits.ts'

/** The piece on a tile. Of several, the smallest: an arch may span the desk under it. */
function pieceAt(game: Game, { x, y }: Tile): DecorPlacement | undefined {
  const { def } = game.map
  let [piece, least]: [DecorPlacement | undefined, number] = [undefined, Number.POSITIVE_INFINITY]
  for (const placed of def.decor ?? []) {
    const [, left, top, , cond] = placed
    const [w, h] = footprint(def, placed)
    const there = x >= Math.floor(left) && x < left + w && y >= Math.floor(top) && y < top + h
    if (there && w * h < least && game.cond(cond)) [piece, least] = [placed, w * h]
  }
  return piece
}

/** One speaks across a desk, not across a stove as large as a house. */
const DEPTH = 2

const isThing = (ent: FieldEnt): boolean => ent.kind === 'prop' || (ent.kind === 'npc' && !!ent.def.ghost)

wrap(
  Game,
  'actable',
  (previous) =>
    function () {
      const ahead = previous.call(this)
      const tile = tileAhead(this)
      if (ahead || !this.blocked(tile.x, tile.y)) return ahead
      const piece = pieceAt(this, tile)
      if (!piece) return null
      const [dx, dy] = [tile.x - this.player.x, tile.y - this.player.y]
      const isBehind = (ent: FieldEnt): boolean => {
        const depth = (ent.x - tile.x) * dx + (ent.y - tile.y) * dy
        return ent.kind === 'npc' && depth > 0 && depth <= DEPTH && pieceAt(this, { x: ent.x - dx, y: ent.y - dy }) === piece
      }
      const things = this.map.ents.filter(
        (ent) => this.visible(ent) && (isThing(ent) ? pieceAt(this, ent) === piece : isBehind(ent)),
      )
      const far = ({ x, y }: Tile): number => Math.abs(x - tile.x) + Math.abs(y - tile.y)
      return things.sort((a, b) => far(a) - far(b))[0] ?? null
    },
)
