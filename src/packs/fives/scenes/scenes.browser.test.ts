// The banners of the nine paint the whole box and nothing beyond it.
import { expect, test } from 'vitest'
import '../../../load.ts'
import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { BACKDROPS } from '../../../draws/pages/event-looks.ts'
import type { UI } from '../../../shell/ui.ts'
import { heroesOf } from '../../pack.ts'

test.each([600, 814])('a banner %i wide is painted from edge to edge, and no further', (width) => {
  const ui = { options: {}, drawInto: (_: unknown, paint: () => void) => paint() } as unknown as UI
  for (const hero of heroesOf('fives')) {
    const g = context2d(memoryCanvas(width + 40, 330))
    BACKDROPS[hero]!(g, 20, 20, width, 290, 20 + (width > 640 ? 526 : 420), 138, 4.1, ui)
    const opacities = (x: number, y: number, w: number, h: number): number[] => [
      ...new Uint32Array(g.getImageData(x, y, w, h).data.buffer).map((pixel) => pixel >>> 24),
    ]
    expect(opacities(20, 20, width, 290).filter((a) => a < 128).length, hero).toBe(0)
    expect(opacities(0, 0, width + 40, 330).filter((a) => a > 0).length, hero).toBe(width * 290)
  }
})
