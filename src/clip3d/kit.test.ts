import { expect, test } from 'vitest'
import { envelope, keys, tube } from './kit.ts'
import { Builder, V3 } from './p3d/index.ts'

test('a curve of digits runs between its samples and is silent around them', () => {
  const curve = envelope('0Z?Z', 2)
  expect([-1, 0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 9].map(curve)).toEqual([0, 0, 0.5, 1, 0.5, 0, 0.5, 0, 0])
})

test('keys are held before the first and after the last, and eased between', () => {
  const one = keys([[1, 10], [2, 20], [2, 30], [4, 50]]) // biome-ignore format: a track
  expect([0, 1, 1.25, 1.5, 2, 3, 4, 9].map(one)).toEqual([10, 10, 11.5625, 15, 30, 40, 50, 50])
  const place = keys([[0, [0, 2, 4]], [1, [2, 0, 4]]]) // biome-ignore format: a track
  expect(place(0.5)).toEqual([1, 1, 4])
})

test('a pipe keeps its width, straight up too', () => {
  const { data, count } = tube(new Builder(), [[0, 0, 0], [0, 2, 0], [2, 2, 0]], [0.5, 0.5, 0.5], 6, 0xffffff) // biome-ignore format: a bend
  expect(count).toBe(2 * 6 * 6)
  for (let i = 0; i < count / 2; i++) {
    const [x, , z] = data.slice(i * 12)
    expect(V3.len([x, 0, z])).toBeCloseTo(0.5)
  }
})
