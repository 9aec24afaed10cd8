import { expect, test } from 'vitest'
import { Assembly, view } from './assembly.ts'
import { edges, outline } from './jigsaw.ts'

function at(from: number, to: number, seconds: number): Assembly {
  const asm = new Assembly(from, to)
  asm.tick(0.35 + seconds)
  return asm
}

test('every step sounds once, in order, also across a long frame', () => {
  const sounds: string[] = []
  const asm = new Assembly(0, 2)
  const tick = (dt: number): void => asm.tick(dt, { sfx: (name) => void sounds.push(name) })
  tick(0.3)
  expect(sounds).toEqual([])
  for (const dt of [0.1, 2, 0.98]) tick(dt)
  expect([sounds, asm.done]).toEqual([['swing', 'glint', 'anchor', 'swing', 'glint'], false])
  tick(0.02)
  expect(asm.done).toBe(true)
})

test.each([
  [0, 6, 0.5, [0, 0, 0, 0]],
  [0, 6, 0.6, [1, 0, 0, 0]],
  [0, 6, 0.87 + 0.525, [1, 0.5, 0, 0]],
  [0, 6, 3.66 + 0.425, [3, 1, 0.5, 0]],
  [5, 6, 0.87 + 0.7, [6, 1, 1, 0.5]],
  [3, 5, 9, [5, 1, 1, 0]],
])('from %i to %i, after %d s the pieces, colour, decor and life are %j', (from, to, seconds, expected) => {
  expect(Object.values(view(to, at(from, to, seconds)))).toEqual(expected.map((value) => expect.closeTo(value)))
})

test('a count of eidolons is kept within the six', () => {
  expect([-1, undefined, 2, 7].map((eid) => Object.values(view(eid)))).toEqual([
    [0, 0, 0, 0],
    [0, 0, 0, 0],
    [2, 1, 0, 0],
    [6, 1, 1, 1],
  ])
})

test('neighbours fit into each other, and the border is straight', () => {
  expect(outline(4, 1).slice(25, 50)).toEqual(outline(5, 1).slice(75).reverse())
  expect(outline(9, 7)).toHaveLength(25 + 2 + 2 + 25)
  expect(edges()).toHaveLength(142)
})
