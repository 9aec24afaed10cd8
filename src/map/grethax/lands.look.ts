import type { Looks, Painting } from '../../look.ts'
import { drawDecor, drawMap } from '../draw.ts'
import '../index.ts'
import type { TileMap } from '../layer.ts'
import { drawFx } from '../lights.ts'
import { mapLayer } from '../painted-maps.ts'
import { LANDS } from './lands/lands.ts'

/** A corner of the city with every kind of ground. */
const ROWS = [
  'HHHHHHHHHHHH~~~~HHHHHHHHHHHH',
  'HHHHHHHHHHHH~~~~HHHHHHHHHHHH',
  'HHHHHHHHHHHH~~~~HHHHHHHHHHHH',
  'HHWHWHHWHWHH~~~~HHWHHGGHHWHH',
  'HHWHWQHWHWHH~~~~HHWHHGGHHWHH',
  'T..L......L.||||.L..__..L..T',
  '.,,,,,,,,...||||....__......',
  '.,,,,,,,,...~~~~.;;;__:::::.',
  '.,,,,,,,,...~~~~.;;;__:::::.',
  '.,,,,,,,,.S.~~~~.;;;__:::::.',
  '..........C.~~~~....__......',
  'FFFF^^^FFFFFF~~~__________..',
  '~~~~^^^~~~~~~~~~__________..',
  '~~~~:::~~~~~~~~~""""""..RRRR',
  '~~~~:::~~~~~~~~~""""""..RRRR',
  '~~~~:::~~~~~~~~~""""""..RRRR',
  '::::::::::::~~~~BB..Y..D....',
  '::::::::::::~~~~B...X.......',
]

const corner = (land: string): TileMap => ({
  id: `look ${land}`,
  def: { name: land, land, theme: land === 'grx_delve' ? 'grx_art' : land, rows: ROWS },
  w: ROWS[0].length,
  h: ROWS.length,
  tiles: ROWS,
})

function scene(map: TileMap): Painting {
  const size = [32 * map.w, 32 * map.h] as const
  return {
    size,
    paint(g, t) {
      const layer = mapLayer(map)
      drawMap(g, map, 0, 0, t, ...size)
      for (const sprite of layer.sprites.toSorted((a, b) => a.sort - b.sort)) drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y)
      drawFx(g, layer, 0, 0, t, ...size)
    },
  }
}

export default {
  'ship-lands': () => Object.keys(LANDS).map((land) => ({ label: land, ...scene(corner(land)) })),
} satisfies Looks
