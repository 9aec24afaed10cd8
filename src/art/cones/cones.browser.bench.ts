// How long the picture of a cone takes that is drawn for the first time.
import type { Benches } from '../../bench.ts'
import { paintScene } from './picture.ts'
import { CONE_SCENES } from './scene-table.ts'

const firstPaintings = (w: number, h: number) => () => Object.values(CONE_SCENES).map((scene) => () => paintScene(scene, w, h))

export default {
  'cone in a list, first painting': firstPaintings(50, 72),
  'cone in full, first painting': firstPaintings(320, 448),
} satisfies Benches
