import type { Benches } from '../../../bench.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import type { Dir } from '../../../world/map-def.ts'
import { Gfx } from '../../gfx.ts'
import '../index.ts'

const DIRS: readonly Dir[] = ['down', 'left', 'up', 'right']

const paintings = (k: number) => () =>
  Object.values(CHARS).map(
    ({ look }) =>
      () =>
        Gfx.figureCanvas(look, k),
  )

export default {
  'figure of 48 × 96 pixels, first painting': paintings(1),
  'figure of 96 × 192 pixels, first painting': paintings(2),
  'figure of 144 × 288 pixels, first painting': paintings(3),
  'a person’s 16 walking sprites': () =>
    Object.values(CHARS).map(({ look }) => () => {
      for (const dir of DIRS) for (let frame = 0; frame < 4; frame++) Gfx.spriteCanvas(look, dir, frame)
    }),
} satisfies Benches
