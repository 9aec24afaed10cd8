import { expect, test } from 'vitest'
import '../people/index.ts'
import './index.ts'
import { context2d, memoryCanvas } from '../canvas.ts'
import { Gfx } from '../gfx.ts'
import { FOE_META, type FoeLike } from './table.ts'

const pixels = (canvas: HTMLCanvasElement): string =>
  context2d(canvas).getImageData(0, 0, canvas.width, canvas.height).data.join()

/** How many pixels of a stage are painted, by column and row from the first to the last. */
function painted(draw: (g: CanvasRenderingContext2D) => void): [left: number, top: number, right: number, bottom: number] {
  const g = context2d(memoryCanvas(120, 120))
  g.globalAlpha = 0.5
  draw(g)
  expect([g.globalAlpha, g.globalCompositeOperation, g.imageSmoothingEnabled]).toEqual([0.5, 'source-over', true])
  const { data } = g.getImageData(0, 0, 120, 120)
  const found = Array.from({ length: 120 * 120 }, (_, i) => i).filter((i) => data[4 * i + 3])
  const xs = found.map((i) => i % 120)
  return [Math.min(...xs), Math.floor(found[0]! / 120), Math.max(...xs), Math.floor(found.at(-1)! / 120)]
}

test('what moves has two frames', () => {
  const moving = Object.keys(FOE_META).filter((id) => Gfx.foeMoves(id))
  expect(moving.filter((id) => pixels(Gfx.foeCanvas(id, 60, 0)) === pixels(Gfx.foeCanvas(id, 60, 1)))).toEqual([])
})

test('a foe stands on its point, and a flash shows where it is unseen', () => {
  const reaver: FoeLike = { id: 'reaver' }
  const seen = painted((g) => Gfx.drawEnemy(g, reaver, 60, 100, 45, { alpha: 1 }))
  expect(seen[3]).toBeLessThan(100)
  expect(seen[3]).toBeGreaterThan(94)
  expect(seen[0]).toBeGreaterThanOrEqual(37)
  expect(seen[2]).toBeLessThan(83)
  expect(painted((g) => Gfx.drawEnemy(g, reaver, 60, 100, 45, { alpha: 0, flash: 0.7 }))).toEqual(seen)
})

test('icons stay in their square', () => {
  for (const id of ['laikly', 'spider', 'gabesku_b']) {
    expect(painted((g) => Gfx.foeIcon(g, { id }, 20.4, 30, 40))).toEqual([20, 30, 59, 69])
  }
})
