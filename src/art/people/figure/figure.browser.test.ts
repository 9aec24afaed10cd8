import { expect, it } from 'vitest'
import { context2d, mkCanvas } from '../../canvas.ts'
import { Gfx } from '../../gfx.ts'
import '../index.ts'
import type { Look } from '../look.ts'

const look: Look = { sex: 'm', body: 'm', hair: '#c83030', top: '#336699', low: 'pants', lower: '#222244', acc: ['sword'] }

/** The columns and rows that a figure fills when its feet stand at (100, 190). */
function extent(...how: [scale?: number, options?: { alpha?: number; flip?: boolean }]): number[] | null {
  const g = context2d(mkCanvas(200, 200))
  Gfx.drawFigure(g, look, 100, 190, ...how)
  const { data } = g.getImageData(0, 0, 200, 200)
  const filled = Array.from({ length: 40000 }, (_, i) => i).filter((i) => data[4 * i + 3])
  if (!filled.length) return null
  const columns = filled.map((i) => i % 200)
  return [Math.min(...columns), Math.max(...columns), Math.floor(filled[0]! / 200), Math.floor(filled.at(-1)! / 200)]
}

it('stands on its feet, and is mirrored about them', () => {
  const [left, right, top, feet] = extent()!
  expect(feet).toBeGreaterThanOrEqual(189)
  expect(feet).toBeLessThan(194)
  expect(top).toBeLessThan(20)
  expect(extent(2, { flip: true })).toEqual([199 - right!, 199 - left!, top, feet])
})

it('stands at its usual size without one, and is unseen without opacity', () => {
  expect(extent(0)).toEqual(extent(2))
  expect(extent(2, { alpha: 0 })).toBeNull()
})

it('gives a build that nobody knows the ordinary one', () => {
  const strange = { ...look, body: 'giant' } as unknown as Look
  expect(Gfx.figEye(strange, -1)).toEqual(Gfx.figEye(look, -1))
  expect(Gfx.staffOrb(strange)).toEqual(Gfx.staffOrb(look))
  expect(Gfx.figureCanvas(strange).width).toBe(48)
})

it('paints equal looks once', () => {
  expect(Gfx.figureCanvas({ ...look })).toBe(Gfx.figureCanvas(look, 1))
})
