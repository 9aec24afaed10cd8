// The train's models from near by.
import type { Looks, Painting } from '../../look.ts'
import * as R3 from '../raster/r3.ts'
import { trainModels } from './train-models.ts'

const view = (eye: R3.Vec3, at: R3.Vec3): Painting['paint'] => {
  const R = new R3.Raster(320, 240)
  return (g, _time, w, h) => {
    const { loco, car } = trainModels()
    R.light({ amb: [0.34, 0.34, 0.4], dir: [0.35, 0.9, 0.8], sun: [0.62, 0.58, 0.52] })
    R.look(eye, at, 40)
    R.clear('#040816', '#0e1c40', '#0a1430')
    R.draw(loco, R3.M.id())
    R.draw(car, R3.M.t(0, 0, -5.95))
    R.draw(car, R3.M.t(0, 0, -12.5))
    R.finish(g, 0, 0, w, h)
  }
}

export default {
  train: () => [
    { label: 'front', size: [640, 480], paint: view([-5, 3, 8], [0, 1, 0]) },
    { label: 'nose', size: [640, 480], paint: view([0.8, 1.6, 8], [0, 1.1, 0]) },
    { label: 'side', size: [640, 480], paint: view([9, 2, -4], [0, 1, -4]) },
    { label: 'above', size: [640, 480], paint: view([-6, 7, 5], [0, 0, -3]) },
  ],
} satisfies Looks
