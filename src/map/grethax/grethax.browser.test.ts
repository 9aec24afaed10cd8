import { expect, it } from 'vitest'
import '../index.ts'
import { context2d } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import type { MapDef } from '../../world/map-def.ts'
import type { TileMap } from '../layer.ts'
import { mapLayer } from '../painted-maps.ts'
import { cutDecor } from '../test-decor.ts'
import { DECOR } from './kit.ts'
import { LANDS } from './lands/lands.ts'

let maps = 0
function painted(rows: string[], def: Partial<MapDef>) {
  const map: TileMap = { id: `ship ${maps++}`, def: { name: '', rows, ...def }, w: rows[0].length, h: rows.length, tiles: rows }
  const layer = mapLayer(map)
  layer.finish?.()
  return layer
}

const pixels = (cv: HTMLCanvasElement, x: number, y: number, w: number, h: number): number[] => [
  ...context2d(cv).getImageData(x, y, w, h).data,
]

it('paints a lit pane wherever a window shines, and nowhere else', () => {
  const rows = [...Array(3).fill('W'.repeat(24)), '.'.repeat(24)]
  const { cv, lights } = painted(rows, { land: 'grx_night' })
  const shining = new Set(lights.map(({ x, y }) => `${x},${y}`))
  const lit = rgb(LANDS.grx_night.lit).join()
  const seen = new Set<string>()
  for (const y of [1, 2]) {
    for (let x = 0; x < 24; x++) {
      // The first pixels of the pane lie left of its lattice.
      const pane = [4, 5, 6].some(
        (row) =>
          pixels(cv, 16 * x + 5, 16 * y + row, 1, 1)
            .slice(0, 3)
            .join() === lit,
      )
      if (pane) seen.add(`${16 * x + 8},${16 * y + 8}`)
    }
  }
  expect(seen.size).toBeGreaterThan(10)
  expect(seen).toEqual(shining)
})

it('dresses what stands in a land by its name, and by day where nobody knows it', () => {
  const rows = Array(6).fill('.....')
  const stall = (v: string | null) => {
    const [{ cv }] = painted(rows, { land: 'grx_night', decor: [['stall', 1, 2, v]] }).sprites
    return pixels(cv, 0, 0, cv.width, cv.height).join()
  }
  expect(stall('grx_night')).not.toBe(stall('grx_haven'))
  expect(stall('atlantis')).toBe(stall('grx_haven'))
  expect(stall(null)).toBe(stall('grx_haven'))
})

it('cuts off no piece of decor', () => {
  // Sea and fog go on past their edges, and roots go on under the ground.
  const { seacover: _sea, seawall: _wall, fogwall: _fog, blackroot: _black, dragonroot: _dragon, ...whole } = DECOR
  expect(cutDecor(whole)).toEqual([])
})
