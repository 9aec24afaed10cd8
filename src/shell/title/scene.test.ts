import { afterEach, expect, test, vi } from 'vitest'
import { Raster } from '../../art/raster/r3.ts'
import * as TitleScene from './scene.ts'

afterEach(() => vi.unstubAllGlobals())

const picture = (t: number): Buffer => {
  const R = new Raster(427, 240)
  TitleScene.render(R, t)
  return Buffer.from(R.px)
}

test('the planet is painted wherever it shows, and a moment always looks the same', () => {
  const times = [0, 40, 200, 333]
  const first = times.map(picture)
  const { surface, clouds } = TitleScene.scene()
  surface.reveal(() => true)
  clouds.reveal(() => true)
  times.forEach((t, i) => {
    expect([t, picture(t).equals(first[i])]).toEqual([t, true])
  })
  expect(first[0].equals(first[1])).toBe(false)
})

test('once it runs, a frame makes no new buffer', () => {
  const R = new Raster(320, 240)
  TitleScene.render(R, 0)
  const sizes: number[] = []
  for (const name of ['Float32Array', 'Float64Array', 'Uint8ClampedArray', 'Uint32Array'] as const) {
    const Buffers = globalThis[name]
    const counted = class extends Buffers {
      constructor(length: number) {
        super(length)
        sizes.push(length)
      }
    }
    vi.stubGlobal(name, counted)
  }
  expect(new Float32Array(9)).toHaveLength(9)
  for (let i = 1; i < 20; i++) TitleScene.render(R, i / 20)
  expect(Math.max(...sizes)).toBe(9)
})
