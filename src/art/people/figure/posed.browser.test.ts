import { expect, test } from 'vitest'
import '../../../load.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { context2d } from '../../canvas.ts'
import type { Look } from '../look.ts'
import { buildOf } from './bodies.ts'
import { between, POSES, type PoseName, skeletonOf } from './pose.ts'
import { posedFigure } from './posed.ts'

/** Long hair and two swords, a ball gown, a cape, a staff, a child, and somebody who is no human. */
const CAST: readonly (readonly [string, Look])[] = [
  ...['veklaith', 'tregegli', 'ratio', 'nefeth', 'hook'].map((id) => [id, CHARS[id].look] as const),
  ['gulvet', { style: 'gulvet' }],
]

test.each(Object.keys(POSES) as PoseName[])('whoever is shown as "%s" stands on the ground and fits into the picture', (pose) => {
  for (const [id, look] of CAST) {
    const { canvas, x, y } = posedFigure(look, 1, POSES[pose])
    const { width, height } = canvas
    const { data } = context2d(canvas).getImageData(0, 0, width, height)
    const rows: number[] = []
    let cropped = 0
    for (let at = 0; at < width * height; at++) {
      if (!data[4 * at + 3]) continue
      const [column, row] = [at % width, Math.floor(at / width)]
      if (!rows.includes(row)) rows.push(row)
      if (column === 0 || column === width - 1 || row === 0) cropped++
    }
    expect([id, cropped, x > 0 && x < width]).toEqual([id, 0, true])
    // A hand may reach over an edge; nobody floats.
    expect(Math.max(...rows)).toBeGreaterThanOrEqual(y - 2)
    if (pose !== 'haul') expect(Math.max(...rows)).toBeLessThanOrEqual(y + 3)
  }
})

test('a move begins and ends with its poses, and asks for few pictures in between', () => {
  const seen = new Set(Array.from({ length: 200 }, (_, i) => between('stand', 'sink', i / 199).key))
  expect([between('stand', 'sink', -1).key, between('stand', 'sink', 2).key, seen.size < 9]).toEqual(['stand', 'sink', true])
})

test.each(['hairbow', 'braid', 'sidebraid', 'bun', 'foxears', 'flower', 'kerchief'] as const)(
  'who turns away still wears "%s"',
  (worn) => {
    const fromBehind = (acc: Look['acc']): readonly number[] => {
      const { canvas } = posedFigure({ ...CHARS.dashas.look, acc }, 2, POSES.stand, true)
      return [...context2d(canvas).getImageData(0, 0, canvas.width, 110).data]
    }
    const bare = fromBehind([])
    expect(fromBehind([worn]).filter((value, i) => value !== bare[i]).length).toBeGreaterThan(100)
  },
)

test.each(['raise', 'lift', 'cheer', 'thrust'] as const)('a polearm is straight in the pose "%s"', (pose) => {
  const { look } = CHARS.veklaith
  const { shW, head, wrist, hand, ankle } = buildOf(look)
  const bones = skeletonOf(look, POSES[pose])
  const grip = [24 + shW + 0.5, wrist + 0.6 * hand] as const
  const [end, fist, tip] = [bones.shaft(24 - shW - 9, head - 2.2), bones.held(1, ...grip), bones.held(1, grip[0] + 8.4, ankle)]
  const along = (from: readonly number[], to: readonly number[]): number => Math.atan2(to[1]! - from[1]!, to[0]! - from[0]!)
  expect(Math.abs(Math.sin(along(end, fist) - along(fist, tip)))).toBeLessThan(0.02)
})
