import { Gfx } from '../../art/gfx.ts'
import type { Benches } from '../../bench.ts'

/** Paints a backdrop of the whole stage, and has it really there. */
const painted = (id: string) => (): void => {
  Gfx.bgCanvas(id, 640, 480).getContext('2d')!.getImageData(0, 0, 1, 1)
}

export default {
  'backdrop of a battle, painted': () => ['station', 'city', 'snow', 'ice', 'mine', 'under', 'rivet', 'sim'].map(painted),
} satisfies Benches
