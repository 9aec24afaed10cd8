// The shot in 3-D: the train comes out of a tunnel of light.
import { WIDE_SHIFT, WIDE_W } from '../../art/numbers.ts'
import * as R3 from '../../art/raster/r3.ts'
import * as TrainKit from '../../art/train/train-kit.ts'
import { cl, hx, LH, LW, lerp } from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'

type SceneIn3d = (R: R3.Raster, train: typeof TrainKit, M: typeof R3.M) => void

/** One raster for each layout, kept. */
const rasters = new Map<number, R3.Raster>()

/** Draws a shot in 3-D over the whole stage. The scene sets its lights and its camera and clears the picture itself. */
export function threeD({ g }: CineStage, scene: SceneIn3d): void {
  const width = g._wide ? WIDE_W : LW
  let R = rasters.get(width)
  // One moment is enough for a rehearsal.
  if (R && g.canvas.width < LW) return
  if (!R) {
    R = new R3.Raster(width, LH)
    rasters.set(width, R)
  }
  scene(R, TrainKit, R3.M)
  R.finish(g, g._wide ? -WIDE_SHIFT : 0, 0, width, LH)
}

const SUNLIGHT = { amb: [0.45, 0.5, 0.7], dir: [0, 0.4, 1], sun: [0.7, 0.8, 1] } as const

export const trackOfLight: ShotPainter = (S) => {
  const { t } = S
  threeD(S, (R, train) => {
    R.light(SUNLIGHT)
    R.look([0, 0.6, 3], [0.15 * Math.sin(1.3 * t), 0.1, -10], 62, 0.06 * Math.sin(0.7 * t))
    R.clear('#040a1c', '#06122c', '#0c2a58')
    R.stars(90, 11, 0.7)
    for (let i = 0; i < 200; i++) {
      const z = -60 + ((60 * hx(i, 3, 3) + 30 * t * (0.8 + 0.5 * hx(i, 4, 3))) % 60)
      if (z > -0.3) continue
      const angle = 2 * Math.PI * hx(i, 1, 3)
      const way = 0.8 + 6.5 * hx(i, 2, 3)
      const [x, y] = [Math.cos(angle) * way, Math.sin(angle) * way]
      const near = cl((z + 60) / 50)
      const light = 0.3 + 0.7 * near
      const front = [200 * light, 240 * light, 255 * light] as const
      R.streak([x, y, z], [x, y, z - 3], 1 + 1.5 * near, front, '#061430', { depth: false })
    }
    const z = lerp(-60, -5, cl(t / 2.8) ** 2.2)
    train.trainAt(R, z)
    R.glow([0, 0.9, z - 0.4], 1.4, '#c8ecff', { a: 0.9, depth: false })
    R.glow([0.2, 0.9, -70], 10, '#ffffff', { shape: 'star', a: 0.9, depth: false })
  })
}
