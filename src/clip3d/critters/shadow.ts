// The shadow under a creature.
import { M4, type Renderer } from '../p3d/index.ts'
import type { CritterMeshes } from '../types.ts'

/** A dark ellipse on the floor at height `y`. */
export function drawShadow(
  renderer: Renderer,
  meshes: CritterMeshes,
  x: number,
  y: number,
  z: number,
  rx: number,
  rz: number,
  alpha = 0.32,
): void {
  renderer.draw(meshes.shadow, M4.mul(M4.translate(x, y + 0.004, z), M4.scale(rx, 1, rz)), { blend: true, alpha })
}
