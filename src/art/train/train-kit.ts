// The 3-D train in its scenes: what films draw of it beside the models.
import * as R3 from '../raster/r3.ts'
import { trainModels } from './train-models.ts'

/** The train on its track along the z axis: the locomotive with its tip at `z`, and three cars behind it, `y` above the ground. */
export function trainAt(R: R3.Raster, z: number, y = 0): void {
  const { loco, car } = trainModels()
  R.draw(loco, R3.M.t(0, y, z - 3))
  for (let i = 0; i < 3; i++) R.draw(car, R3.M.t(0, y, z - 8.95 - 6.55 * i))
}
