import { expect, it } from 'vitest'
import '../index.ts'
import { context2d } from '../../art/canvas.ts'
import { rgb } from '../../art/colours.ts'
import type { MapDef } from '../../world/map-def.ts'
import { buildLayer as buildLand } from '../lands/layer.ts'
import type { MapLayer, TileMap } from '../layer.ts'
import { mapLayer } from '../painted-maps.ts'
import { cutDecor } from '../test-decor.ts'
import { DECOR, KIT } from './kit.ts'
import { LANDS, ROOFS } from './lands.ts'
import { roofComponents } from './roofs.ts'

let maps = 0
const mapOf = (rows: string[], def: Partial<MapDef>): TileMap => ({
  id: `town ${maps++}`,
  def: { name: '', rows, ...def },
  w: rows[0].length,
  h: rows.length,
  tiles: rows,
})

function pixel({ cv, finish }: MapLayer, x: number, y: number): string {
  finish?.()
  return [...context2d(cv).getImageData(x, y, 1, 1).data.slice(0, 3)].join()
}

it('gives every house the roof that the map names, also when another town was opened since', () => {
  const rows = ['.........', '.HH.HH.H.', '.HH..H.H.', '.HH..HHH.', '.HH.HHHH.', '.HH.HHHH.', '.........']
  const map = mapOf(rows, { land: 'btrtown', storeys: 1, roofs: [3, 2] })
  const roof = roofComponents(map)
  // The two on the right meet further down.
  expect([roof(1, 1), roof(4, 1), roof(7, 1)]).toEqual([ROOFS[3], ROOFS[2], ROOFS[2]])

  const layer = mapLayer(map)
  mapLayer(mapOf(rows, { land: 'btrtown', storeys: 1, roofs: [0, 1] })).finish?.()
  // The upper left corner of a tile of clay lies between its courses.
  expect(pixel(layer, 16 * 1 + 5, 16 * 2 + 3)).toBe(rgb(ROOFS[3][2]).join())
  expect(pixel(layer, 16 * 5 + 5, 16 * 2 + 3)).toBe(rgb(ROOFS[2][2]).join())
})

it('lights the panes of all windows that shine into the night, and of some more', () => {
  const night = { ...LANDS.btrtown, night: 0.6 }
  const rows = [...Array(3).fill('W'.repeat(24)), '.'.repeat(24)]
  const layer = buildLand(mapOf(rows, { land: 'btrtown' }), { ...KIT, LANDS: { btrtown: night } })
  const seen: string[] = []
  for (const y of [0, 1, 2]) {
    for (let x = 0; x < 24; x++) {
      if (pixel(layer, 16 * x + 5, 16 * y + (y < 2 ? 12 : 6)) === rgb(night.lit).join()) seen.push(`${16 * x + 8},${16 * y + 8}`)
    }
  }
  expect(layer.lights.length).toBeGreaterThan(20)
  expect(seen).toEqual(expect.arrayContaining(layer.lights.map(({ x, y }) => `${x},${y}`)))
  expect(seen.length).toBeGreaterThan(layer.lights.length)
  expect(seen.length).toBeLessThan(72)
})

it('joins fences, and puts haystacks into the country where the town has barrels', () => {
  const rows = ['.....', '.FFF.', '.....', '.F.B.', '.....']
  const [country, town] = ['meadow', 'btrtown'].map((land) => mapLayer(mapOf(rows, { land })).sprites)
  const at = (x: number, y: number) => country.find((sprite) => Math.ceil(sprite.x) === x && sprite.y === y)!.cv
  const railAt = (cv: HTMLCanvasElement, x: number): boolean => context2d(cv).getImageData(x, 10, 1, 1).data[3] > 0
  expect([railAt(at(1, 1), 0), railAt(at(2, 1), 0), railAt(at(2, 1), 15), railAt(at(3, 1), 15)]).toEqual([
    false,
    true,
    true,
    false,
  ])
  expect([railAt(at(1, 3), 0), railAt(at(1, 3), 15)]).toEqual([false, false])
  expect(country.at(-1)!.up).not.toBe(town.at(-1)!.up)
})

it('cuts off no piece of decor', () => {
  expect(cutDecor(DECOR)).toEqual([])
})
