/*
 * Measures the drawing of the stage map, 120 frames at each of two widths, and the fetching of the
 * night terrace in the same widths.
 */
import { context2d, mkCanvas } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Benches } from '../../../bench.ts'
import { DRELMMap } from './stage-map.ts'
import { STAGES } from './test-map.ts'

/** Frames of the map after its first one. */
function flight(w: number): (() => void)[] {
  const c = context2d(mkCanvas(w, 480))
  DRELMMap.draw(c, w, 480, STAGES, 0)
  return Array.from({ length: 120 }, (_, i) => () => DRELMMap.draw(c, w, 480, STAGES, i / 60))
}

export default {
  'stage map of the score attack, a frame': () => [...flight(640), ...flight(854)],
  'night terrace, painted': () =>
    [640, 854].map((w) => () => {
      // Reading a pixel back makes the canvas finish its pending drawing within the measured time.
      Gfx.bgCanvas('drelm', w, 480).getContext('2d')!.getImageData(0, 0, 1, 1)
    }),
} satisfies Benches
