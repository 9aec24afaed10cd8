import type { Benches } from '../../../bench.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { bustCanvas } from './bust-canvas.ts'

const paintings = (size: number) => () =>
  Object.values(CHARS).map(
    ({ look }) =>
      () =>
        bustCanvas(look, size),
  )

export default {
  'portrait of 64 pixels, first painting': paintings(64),
  'portrait of 128 pixels, first painting': paintings(128),
  'portrait of 200 pixels, first painting': paintings(200),
} satisfies Benches
