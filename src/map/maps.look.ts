import { Gfx } from '../art/gfx.ts'
import { lookOf } from '../art/people/look-of.ts'
import type { Looks, Painting } from '../look.ts'
import { Game } from '../world/game.ts'
import { MAPS } from '../world/tables.ts'
import { richGame } from '../world/test-rich-save.ts'
import { drawDecor, drawMap, drawPerson } from './draw.ts'
import { drawFx } from './lights.ts'
import { mapLayer } from './painted-maps.ts'

/** A whole map with everything on it, without the interface. */
function wholeMap(id: string, game: Game): Painting {
  game.loadMap(id, null, { silent: true })
  const { map } = game
  const size = [32 * map.w, 32 * map.h] as const
  const holds = (cond: string): boolean => game.cond(cond)
  return {
    size,
    paint(g, t) {
      const layer = mapLayer(map)
      drawMap(g, map, 0, 0, t, ...size)
      const depth = layer.sprites
        .filter((sprite) => !sprite.if || holds(sprite.if))
        .map((sprite) => ({ y: sprite.sort, draw: () => drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y) }))
      for (const ent of map.ents) {
        if (!game.visible(ent)) continue
        const [x, y] = [32 * ent.x, 32 * ent.y]
        const draw = (): void => {
          if (ent.kind === 'npc') {
            const look = ent.def.ghost ? undefined : lookOf(ent.def.who ?? '', game)
            if (look) drawPerson(g, look, ent.def, ent.dir, 0, x, y)
          } else if (ent.kind === 'prop') Gfx.drawObject(g, ent.def.obj ?? '', x, y, { art: ent.def.art }, t)
          else if (ent.kind === 'enemy') Gfx.drawObject(g, 'rift', x, y, {}, t)
          else Gfx.drawObject(g, ent.kind, x, y, {}, t)
        }
        depth.push({ y: ent.y, draw })
      }
      for (const { draw } of depth.toSorted((a, b) => a.y - b.y)) draw()
      drawFx(g, layer, 0, 0, t, ...size, holds)
    },
  }
}

/** All maps whose id begins with `prefix`, as this game shows them. */
const sheet =
  (start: () => Game, prefix = '') =>
  () => {
    const game = start()
    return Object.keys(MAPS)
      .filter((id) => id.startsWith(prefix))
      .map((id) => ({ label: id, ...wholeMap(id, game) }))
  }

const newGame = (...flags: string[]): Game => {
  const game = new Game({ seed: 1 })
  for (const flag of flags) game.state.flags[flag] = true
  return game
}

/** When every story is over. No scene opens the sea: that comes of two errands together. */
const lateGame = (): Game => {
  const game = richGame()
  game.state.flags.grethax_sea_open = true
  return game
}

export default {
  maps: sheet(newGame),
  'maps-later': sheet(lateGame),
  'maps-baitre': sheet(() => newGame('ks_land', 'ks_met', 'ks_town'), 'ax_'),
} satisfies Looks
