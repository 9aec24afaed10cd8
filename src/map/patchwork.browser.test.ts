import { expect, it } from 'vitest'
import '../load.ts'
import { context2d, mkCanvas } from '../art/canvas.ts'
import { mapLayout } from '../world/field/layout.ts'
import { drawPart } from './layer.ts'
import { mapLayer } from './painted-maps.ts'
import { patchwork } from './patchwork.ts'

const pixels = (cv: HTMLCanvasElement): Uint8ClampedArray => context2d(cv).getImageData(0, 0, cv.width, cv.height).data

it('paints what a wandering view shows before it is drawn, nothing twice, and nothing far away', () => {
  const picture = patchwork(1000, 700, (g) => {
    g.fillStyle = 'rgba(255, 0, 0, 0.2)'
    g.fillRect(0, 0, 1000, 700)
  })
  for (const [cx, cy] of [
    [601, 401],
    [731, 531],
    [385, 257],
    [1700, 1200],
  ]) {
    const view = mkCanvas(300, 200)
    drawPart(context2d(view), picture, cx, cy, 300, 200)
    expect(new Set(pixels(view).filter((_, i) => i % 4 === 3))).toEqual(new Set([51]))
  }
  expect(context2d(picture.cv).getImageData(0, 0, 1, 1).data[3]).toBe(0)
})

it.each(['j_plains', 'j_backwater', 'vo_office', 'lf_haven', 'ax_meadow', 'ax_town'])(
  'leaves no seam in %s, from whichever side it is discovered',
  (id) => {
    const [whole, walked] = [0, 1].map(() => mapLayer({ ...mapLayout(id)! }))
    whole.finish?.()
    for (let y = walked.cv.height - 1; y >= 0; y -= 16) {
      for (let x = walked.cv.width - 1; x >= 0; x -= 16) walked.finish?.([x, y, x + 1, y + 1])
    }
    const expected = pixels(whole.cv)
    // What no eye can tell apart is no seam.
    expect(pixels(walked.cv).findIndex((channel, i) => Math.abs(channel - expected[i]) > 3)).toBe(-1)
  },
)
