// The ways out of a room: each passage has a lit sill, and its light falls onto the floor before it.
import type { Area, TilePen } from '../art/tile-pen.ts'
import { readRows } from '../world/field/layout.ts'
import { light } from './decor.ts'
import { eachTile, type LayerLight, TILE_U, type TileMap } from './layer.ts'

interface Ways {
  isWall(x: number, y: number): boolean
  kind(x: number, y: number): string
}

const SIDES = [
  [0, -1],
  [0, 1],
  [-1, 0],
  [1, 0],
] as const

const SILL = ['#fff6d8', '#ffdc94', '#b98a4a']
/** How far the light reaches into the room, and how strong it is at first. */
const [REACH, GLOW] = [12, 0.5]

/** A strip along the side (dx, dy) of a tile, `from` pixels away from it: into the tile, or out of it where `from` is below 0. */
function strip(P: TilePen, [dx, dy]: readonly [number, number], from: number, w: number, colour: string, inset = 0): void {
  const near = dx + dy < 0 ? from : TILE_U - from - w
  if (dy) P(inset, near, TILE_U - 2 * inset, w, colour)
  else P(near, inset, w, TILE_U - 2 * inset, colour)
}

/** Paints the sills of an area over its shaded floor. */
export function paintSills(map: TileMap, ground: Ways): (P: TilePen, tiles: Area) => void {
  const exits = new Set<string>()
  readRows(map.def, (ch, x, y) => {
    if (map.def.marks?.[ch]?.type === 'exit') exits.add(`${x},${y}`)
  })
  const isOut = (x: number, y: number): boolean => x < 0 || y < 0 || x >= map.w || y >= map.h
  const isWay = (x: number, y: number): boolean => !isOut(x, y) && (ground.kind(x, y) === 'door' || exits.has(`${x},${y}`))
  return (P, tiles) =>
    eachTile(
      map,
      (x, y) => {
        if (!isWay(x, y) || ground.isWall(x, y)) return
        P.at(x * TILE_U, y * TILE_U)
        for (const side of SIDES) {
          const [ax, ay] = [x + side[0], y + side[1]]
          if (isOut(ax, ay)) {
            // What lies behind shines in.
            for (let i = 0; i < TILE_U; i++) strip(P, side, i, 1, `rgba(255, 226, 160, ${(0.85 * (1 - i / TILE_U)).toFixed(2)})`)
          } else if (!isWay(ax, ay) && !ground.isWall(ax, ay)) {
            for (const [i, colour] of SILL.entries()) strip(P, side, i, 1, colour)
            for (let i = 0; i < REACH; i++)
              strip(P, side, -1 - i, 1, `rgba(255, 226, 160, ${(GLOW * (1 - i / REACH)).toFixed(2)})`)
          }
        }
      },
      tiles,
    )
}

/** The light in each passage, one for all its tiles. */
export function sillLights(map: TileMap, ground: Ways): LayerLight[] {
  const lights: LayerLight[] = []
  const isDoor = (x: number, y: number): boolean => ground.kind(x, y) === 'door' && !ground.isWall(x, y)
  eachTile(map, (x, y) => {
    if (!isDoor(x, y) || isDoor(x - 1, y) || isDoor(x, y - 1)) return
    let [w, h] = [1, 1]
    while (isDoor(x + w, y)) w++
    while (isDoor(x, y + h)) h++
    lights.push(light(x, y, [8 * w, 8 * h, 14 + 6 * Math.max(w, h), '#ffdc94', 0.24]))
  })
  return lights
}
