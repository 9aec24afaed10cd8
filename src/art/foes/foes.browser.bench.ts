import type { Benches } from '../../bench.ts'
import { Gfx } from '../gfx.ts'
import { FOE_META } from './table.ts'

const paintings = (size: number) => () => Object.keys(FOE_META).map((id) => () => Gfx.foeCanvas(id, size, 0))

export default {
  'foe of 52 pixels, first painting': paintings(52),
  'foe of 100 pixels, first painting': paintings(100),
} satisfies Benches
