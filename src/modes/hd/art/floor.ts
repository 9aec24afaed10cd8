// The ground of the platform as it is painted: what lies flat on it changes nobody's way.
import type { DecorPlacement } from '../../../world/map-def.ts'
import { perron } from '../tables/map.ts'
import type { HdMap } from '../types.ts'

/** The steel ways from the rifts to the plaza, in tiles: left, top, right, bottom. */
const WAYS = [
  [28, 18, 30, 24],
  [16, 18, 27, 20],
  [31, 18, 42, 20],
] as const
const WAY = ':'

const FLAT: readonly DecorPlacement[] = [
  ['crest', 25, 25],
  ['lane', 29, 7, '1x18 amber'],
  ['lane', 7, 11, '1x8 amber'],
  ['lane', 51, 11, '1x8 amber'],
  ['lane', 7, 19, '22x1 amber'],
  ['lane', 30, 19, '22x1 amber'],
]

function paint(): HdMap {
  const M = perron()
  const tiles = M.tiles.map((row, y) =>
    [...row]
      .map((tile, x) => (tile === '.' && WAYS.some(([x0, y0, x1, y1]) => x >= x0 && x <= x1 && y >= y0 && y <= y1) ? WAY : tile))
      .join(''),
  )
  return { ...M, tiles, def: { ...M.def, zone: 'perron', decor: [...FLAT, ...(M.def.decor ?? [])] } }
}

let floor: HdMap | undefined

/** What the painters of maps get; every call returns the same one. */
export const perronFloor = (): HdMap => (floor ??= paint())
