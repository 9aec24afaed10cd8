// Every house of Baitre has a roof of one colour.
import type { Tones } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import { tileKindAt } from '../kinds.ts'
import { eachTile, type TileMap } from '../layer.ts'
import { ROOFS } from './lands.ts'

/** Kinds of tiles that are houses. */
export const BUILD: ReadonlySet<string> = new Set(['house', 'window', 'housedoor', 'gate'])

/** The roof colour of every tile of a house. The map may say them in the order in which its houses begin, row by row. */
export function roofComponents(map: TileMap): (x: number, y: number) => Tones {
  const colours = new Map<number, number>()
  const key = (x: number, y: number): number => y * map.w + x
  let houses = 0
  eachTile(map, (left, top) => {
    if (colours.has(key(left, top)) || !BUILD.has(tileKindAt(map, left, top))) return
    const n = houses++
    const colour = map.def.roofs?.[n] ?? Math.floor(hash(n, left, 237) * ROOFS.length)
    const ahead = [[left, top]]
    for (const [x, y] of ahead) {
      if (colours.has(key(x, y)) || !BUILD.has(tileKindAt(map, x, y))) continue
      colours.set(key(x, y), colour)
      ahead.push([x - 1, y], [x + 1, y], [x, y - 1], [x, y + 1])
    }
  })
  return (x, y) => ROOFS[colours.get(key(x, y)) ?? 0] ?? ROOFS[0]
}
