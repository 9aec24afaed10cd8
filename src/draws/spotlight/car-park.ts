// The car park before the convention's hall, and the bus that brings its guests.
import { dark, light } from '../../art/colours.ts'
import * as R3 from '../../art/raster/r3.ts'
import { Cache } from '../../core/cache.ts'

const ASPHALT = '#7c8088'
const PAINT = '#eef0f0'
const STONE = '#b8b4b0'
const GLASS = '#2c3446'
const TYRE = '#16161a'

/** Box sides that catch different light: front, back, right, left, top, bottom. */
const shades = (col: string): string[] => [col, dark(col, 0.12), dark(col, 0.1), dark(col, 0.2), light(col, 0.3), dark(col, 0.5)]

const steps = (from: number, above: number, by: number): number[] =>
  Array.from({ length: Math.ceil((from - above) / by) }, (_, i) => from - by * i)

function buildPalm(m: R3.Mesh, x: number, z: number): void {
  R3.cyl(m, x, 0, z, 0.18, 0.12, 4.2, 6, '#8a6240')
  for (let i = 0; i < 5; i++) {
    const leaf = R3.built((own) => R3.box(own, 0.9, 0, 0, 1.8, 0.14, 0.5, '#3e9a4c', { cols: shades('#3e9a4c') }))
    R3.merge(m, leaf, R3.M.of(R3.M.t(x, 4.2, z), R3.M.ry((i * 2 * Math.PI) / 5)))
  }
}

function buildHall(m: R3.Mesh): void {
  R3.box(m, 0, 5, -24, 28, 10, 5, '#dcc8a0', { cols: shades('#dcc8a0') })
  for (let row = 0; row < 4; row++) {
    for (const column of [0, 1, 2, 3, 5, 6, 7, 8]) {
      R3.box(m, -12 + 3 * column, 2 + 2.2 * row, -21.4, 1.6, 1.1, 0.1, '#ffd070', { emit: 0.8 })
    }
  }
  R3.quad(m, [-1.4, 0, -21.3, 1.4, 0, -21.3, 1.4, 7, -21.3, -1.4, 7, -21.3], '#c8e8ff', { emit: 1 })
  R3.box(m, 0, 0.4, -20.4, 6, 0.8, 1.6, '#8c9cb4', { cols: shades('#8c9cb4') })
  for (const x of [-4.2, 4.2]) {
    R3.box(m, x, 0.5, -17, 1.2, 1, 1.2, STONE, { cols: shades(STONE) })
    R3.box(m, x, 1.4, -17.2, 0.8, 0.9, 0.9, STONE, { cols: shades(STONE) })
    R3.box(m, x, 1.95, -16.8, 0.5, 0.5, 0.5, STONE, { cols: shades(STONE) })
  }
}

function buildLot(m: R3.Mesh): void {
  // In cells, so that the haze deepens with the distance.
  R3.grid(m, -40, -40, 40, 30, 0, 8, 14, ASPHALT)
  for (const z of steps(24, -16, 3.2)) for (const x of [-5.5, 5.5]) R3.box(m, x, 0.01, z, 2.6, 0.02, 0.12, PAINT)
  for (const z of steps(26, -16, 6.4)) R3.box(m, 0, 0.012, z, 0.14, 0.02, 2.2, '#f0c040')
  buildHall(m)
  for (const z of [-6, 2, 10, 18]) for (const x of [-9, 9]) buildPalm(m, x, z)
}

function buildBus(m: R3.Mesh): void {
  const yellow = '#f4bc2c'
  R3.box(m, 0, 1.45, 0, 2.4, 2.1, 7.2, yellow, { cols: shades(yellow) })
  for (const z of [-3.65, 3.65]) R3.box(m, 0, 0.45, z, 2.5, 0.3, 0.2, '#3a3a44')
  for (const side of [-1, 1]) {
    for (let i = 0; i < 5; i++) R3.box(m, 1.21 * side, 1.9, 2.4 - 1.3 * i, 0.04, 0.6, 0.9, GLASS, { emit: 0.15 })
    R3.box(m, 1.21 * side, 1.1, 0, 0.03, 0.12, 6.8, '#4a3a18')
    for (const z of [-2.4, 2.4]) {
      const wheel = R3.built((own) => R3.cyl(own, 0, -0.15, 0, 0.42, 0.42, 0.3, 10, TYRE))
      R3.merge(m, wheel, R3.M.of(R3.M.t(1.1 * side, 0.42, z), R3.M.rz(Math.PI / 2)))
    }
  }
  R3.box(m, 0, 2, -3.61, 2.1, 0.8, 0.04, GLASS, { emit: 0.15 })
}

const meshes = new Cache<R3.Mesh>(2)
const cached = (key: string, build: (m: R3.Mesh) => void): R3.Mesh => meshes.get(key, () => R3.built(build))

/** The bus rolls toward the hall; its far end is at `z` − 3.6. */
export function drawCarPark(R: R3.Raster, z: number): void {
  R.draw(cached('lot', buildLot), R3.M.id())
  R.draw(cached('bus', buildBus), R3.M.t(0, 0, z))
}
