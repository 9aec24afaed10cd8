// The spirits' painter loses no part of a figure, and leaves the context alone.
import { expect, test } from 'vitest'
import { context2d, memoryCanvas } from '../../art/canvas.ts'
import type { SpiritOpts } from './pen.ts'
import { Ragefleth } from './ragefleth.ts'

const SIZE = 440

/** The left, top, right and bottom of what is painted. */
function bounds(id: string, o: SpiritOpts, h = 200): number[] {
  const g = context2d(memoryCanvas(SIZE, SIZE))
  Ragefleth.draw(g, id, SIZE / 2, 340, h, o)
  expect([g.globalAlpha, g.getTransform().isIdentity]).toEqual([1, true])
  const box = [SIZE, SIZE, 0, 0]
  new Uint32Array(g.getImageData(0, 0, SIZE, SIZE).data.buffer).forEach((pixel, i) => {
    if (pixel >>> 24 < 128) return
    const [x, y] = [i % SIZE, Math.floor(i / SIZE)]
    box.splice(0, 4, Math.min(box[0], x), Math.min(box[1], y), Math.max(box[2], x), Math.max(box[3], y))
  })
  return box
}

test.each(Object.keys(Ragefleth.ART))('the silhouette of %s, awake or not, holds the whole figure at any swing', (id) => {
  const awake = Ragefleth.awakeOf(Ragefleth.ART[id].owner)!
  for (const swing of [-2.8, -1.2, 0, 0.4, 1.8]) {
    const whole = bounds(id, { swing })
    for (const form of [id, awake]) {
      bounds(form, { swing, tint: '#102030' }).forEach((edge, i) => {
        expect(Math.abs(edge - whole[i])).toBeLessThanOrEqual(2)
      })
    }
  }
})

test('nothing is painted of an unknown spirit, one without height, or one without opacity', () => {
  for (const box of [bounds('constructor', {}), bounds('lanux', {}, -50), bounds('lanux', { a: -1 })])
    expect(box).toEqual([SIZE, SIZE, 0, 0])
})
