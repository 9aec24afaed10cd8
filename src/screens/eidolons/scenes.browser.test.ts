// Every picture of the table is painted whole, the same each time, and its texts fit their places.
import { describe, expect, test } from 'vitest'
import '../../load.ts'
import { context2d } from '../../art/canvas.ts'
import { animate, painting, raster } from '../../cine/pictures/layers.ts'
import { SCENES } from '../../cine/pictures/table.ts'

const pixels = (canvas: HTMLCanvasElement): Uint32Array =>
  new Uint32Array(context2d(canvas).getImageData(0, 0, 320, 240).data.buffer)
const differing = (a: Uint32Array, b: Uint32Array): number => a.reduce((n, pixel, i) => n + Number(pixel !== b[i]), 0)

describe.each(Object.getOwnPropertyNames(SCENES))('the picture of %s', (key) => {
  const scene = SCENES[key]

  test('covers its raster and moves with the clock alone', () => {
    const ground = painting(scene, true)
    const at = (t: number): Uint32Array => {
      const g = raster()
      g.drawImage(ground, 0, 0)
      animate(g, scene, t, true, true)
      return pixels(g.canvas)
    }
    expect(pixels(painting(scene, false)).filter((pixel) => pixel >>> 24 < 128).length).toBe(0)
    const first = at(0.7)
    for (const t of [0, 2.1, 4.4, 5000.3]) expect(differing(at(t), first), 'nothing moves: decor or life').toBeGreaterThan(0)
    expect(differing(at(0.7), first)).toBe(0)
  })

  test('has texts that fit', () => {
    const names = [scene.title, ...scene.frags.map(([name]) => name)]
    const lines = scene.frags.map(([, lore]) => lore.replace(/\{[^|]*\|([^}]*)\}/g, '$1'))
    expect([...names.filter((name) => name.length > 25), ...lines.filter((line) => line.length > 77)]).toEqual([])
  })
})
