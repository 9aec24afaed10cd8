// Lets a scene paint its layers on a raster of 320 × 240.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { LH, LW } from '../../art/numbers.ts'
import { stage } from '../stage.ts'
import type { EidolonScene, SceneKit } from './table.ts'

export function raster(): Context {
  const g = context2d(memoryCanvas(LW, LH))
  g.imageSmoothingEnabled = false
  return g
}

function withKit(g: Context, t: number, paint: (X: SceneKit) => void): void {
  g.save()
  try {
    paint({ g, t, S: stage(g, undefined, t) })
  } finally {
    g.restore()
  }
}

/** The still picture, or with `live` the ground of the living one. */
export function painting(scene: EidolonScene, live: boolean): HTMLCanvasElement {
  const g = raster()
  withKit(g, 0, (X) => scene.paint(g, X, live))
  return g.canvas
}

/** Lays what moves over a painting. */
export function animate(g: Context, scene: EidolonScene, t: number, decor: boolean, life: boolean): void {
  if (decor) withKit(g, t, (X) => scene.decor?.(g, t, X))
  if (life) withKit(g, t, (X) => scene.life?.(g, t, X))
}
