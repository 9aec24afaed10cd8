import { expect, test } from 'vitest'
import { canvasCache } from './cache.ts'

test('when all pictures together take too much room, those go that were not asked for longest', () => {
  const canvas = { width: 1000, height: 6000 } as HTMLCanvasElement
  const caches = Array.from({ length: 7 }, () => canvasCache(10))
  const filled = (): number[] => caches.map(({ size }) => size)
  for (const cache of caches.slice(0, 5)) cache.set('a', canvas)
  expect(filled()).toEqual([1, 1, 1, 1, 1, 0, 0])
  caches[0].get('a', () => canvas)
  caches[5].set('a', canvas)
  expect(filled()).toEqual([1, 0, 1, 1, 1, 1, 0])
  caches[6].set('a', canvas)
  caches[6].set('b', canvas)
  expect(filled()).toEqual([1, 0, 0, 1, 1, 1, 1])
})
