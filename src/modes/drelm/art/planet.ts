// The planet of the stage map and the dashed orbits around it, painted straight into the pixels of a 3-D scene.
import type { Raster, Rgb } from '../../../art/raster/r3.ts'
import { clamp, hash } from '../../../core/math.ts'

export interface Globe {
  readonly x: number
  readonly y: number
  readonly r: number
}

/** Soft noise between 0 and 1. */
export function valueNoise(x: number, y: number, seed: number): number {
  const x0 = Math.floor(x)
  const y0 = Math.floor(y)
  const fx = x - x0
  const fy = y - y0
  const u = fx * fx * (3 - 2 * fx)
  const v = fy * fy * (3 - 2 * fy)
  const a = hash(x0, y0, seed)
  const b = hash(x0 + 1, y0, seed)
  const c = hash(x0, y0 + 1, seed)
  const d = hash(x0 + 1, y0 + 1, seed)
  return a + (b - a) * u + (c - a) * v + (a - b - c + d) * u * v
}

/** How far its halo reaches, in radii. */
const HALO = 1.14

const length = Math.hypot(0.55, -0.5, 0.67)
const [lightX, lightY, lightZ] = [0.55 / length, -0.5 / length, 0.67 / length]

/** The rows from `from` up to, and without, `to` of a night-blue globe with pale bands and a bright limb. */
export function paintPlanet({ px, w, h }: Raster, { x: cx, y: cy, r }: Globe, from = 0, to = h): void {
  const reach = HALO * r
  const lastY = Math.min(to, h, Math.ceil(cy + reach))
  const firstX = Math.max(0, Math.floor(cx - reach))
  const lastX = Math.min(w, Math.ceil(cx + reach))
  for (let y = Math.max(from, 0, Math.floor(cy - reach)); y < lastY; y++) {
    const dy = (y + 0.5 - cy) / r
    for (let x = firstX; x < lastX; x++) {
      const dx = (x + 0.5 - cx) / r
      const d2 = dx * dx + dy * dy
      const at = 4 * (y * w + x)
      if (d2 >= 1) {
        const glow = 90 * Math.max(0, (HALO - Math.sqrt(d2)) / (HALO - 1)) ** 2
        px[at] += 0.3 * glow
        px[at + 1] += glow
        px[at + 2] += 0.95 * glow
        continue
      }
      const nz = Math.sqrt(1 - d2)
      const east = Math.atan2(dx, nz)
      const bands = 0.65 * valueNoise(3.2 * east + 1.4 * dy, 7.5 * dy, 91) + 0.35 * valueNoise(9 * east, 18 * dy, 92)
      const lit = 0.95 * Math.max(0, dx * lightX + dy * lightY + nz * lightZ) + 0.1
      const rim = (1 - nz) ** 3
      px[at] = clamp((12 + 42 * bands) * lit + 70 * rim, 0, 255)
      px[at + 1] = clamp((24 + 78 * bands) * lit + 225 * rim, 0, 255)
      px[at + 2] = clamp((70 + 120 * bands) * lit + 215 * rim, 0, 255)
    }
  }
}

/** A dashed ellipse around the globe, which hides its far half. */
export function paintOrbit(
  { px, w, h }: Raster,
  globe: Globe,
  rx: number,
  ry: number,
  turn: number,
  colour: Rgb,
  strength: number,
): void {
  const steps = Math.round((rx + ry) * 7)
  for (let i = 0; i < steps; i++) {
    if (i % 9 > 6) continue
    const angle = (2 * Math.PI * i) / steps
    const ex = rx * Math.cos(angle)
    const ey = ry * Math.sin(angle)
    const dx = ex * Math.cos(turn) - ey * Math.sin(turn)
    const dy = ex * Math.sin(turn) + ey * Math.cos(turn)
    const x = Math.floor(globe.x + dx)
    const y = Math.floor(globe.y + dy)
    if (x < 0 || y < 0 || x >= w || y >= h) continue
    if (Math.sin(angle) < 0 && Math.hypot(dx, dy) < globe.r) continue
    const at = 4 * (y * w + x)
    for (let k = 0; k < 3; k++) px[at + k] += colour[k] * strength
  }
}
