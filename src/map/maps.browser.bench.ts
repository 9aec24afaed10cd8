import type { Benches } from '../bench.ts'
import { mapLayout } from '../world/field/layout.ts'
import type { MapDef } from '../world/map-def.ts'
import { MAPS } from '../world/tables.ts'
import { drawMap } from './draw.ts'
import type { TileMap } from './layer.ts'

/** Enters a map: the first view of it is painted and really there. */
function enter(map: TileMap): void {
  const canvas = document.createElement('canvas')
  canvas.width = 854
  canvas.height = 480
  const c = canvas.getContext('2d')!
  drawMap(c, map, 0, 0, 0, 854)
  c.getImageData(0, 0, 1, 1)
}

const plain = (theme: string): TileMap => {
  const tiles = [...Array(50)].map((_, y) => (y % 9 ? '#..,,""..T...B.'.repeat(4) : '###...###......'.repeat(4)))
  return { id: `bench ${theme}`, def: { name: theme, rows: tiles, theme }, w: 60, h: 50, tiles }
}

const entered = (isMeant: (def: MapDef) => unknown): (() => void)[] =>
  Object.keys(MAPS)
    .filter((id) => isMeant(MAPS[id]))
    .map((id) => () => enter(mapLayout(id)!))

export default {
  'map of the station, entered': () => entered(({ zone }) => zone),
  'car of the train, entered': () => entered(({ car }) => car),
  'map of a land, entered': () =>
    Object.keys(MAPS)
      .filter((id) => MAPS[id].land)
      .map((id) => () => enter(mapLayout(id)!)),
  'plain map of 60 × 50 tiles, entered': () => ['station', 'snow', 'mine', 'ice'].map((theme) => () => enter(plain(theme))),
} satisfies Benches
