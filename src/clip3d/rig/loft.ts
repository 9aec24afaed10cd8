// Skins of bodies and limbs: surfaces through elliptic rings.
import { C, PI, S } from '../kit.ts'
import { type Builder, rgb, V3 } from '../p3d/index.ts'
import type { Colour, Vec3 } from '../types.ts'

/**
 * An ellipse lying flat at height `y`. Both radii must differ from 0 wherever a wall meets the
 * ring, because the normals divide by them.
 */
export interface LoftRing {
  y: number
  rx: number
  rz: number
  /** Its centre. */
  cx?: number
  cz?: number
  col: Colour
}

export interface LoftOptions {
  phase?: number
  /** Colours change at the rings, not between them. */
  hard?: boolean
  /**
   * `u` goes once around the ring, while `v` counts rings, not height: with three rings the middle
   * one has 0.5, wherever it lies.
   */
  uv?: boolean
  capBottom?: boolean
  capTop?: boolean
}

export const ring = (y: number, rx: number, rz: number, cz: number | undefined, col: Colour): LoftRing => ({
  y,
  rx,
  rz,
  col,
  cz: cz ?? 0,
})

/**
 * Rings go from bottom to top: `capBottom` closes the first one facing down, `capTop` the last one
 * facing up.
 */
export function loft(b: Builder, rings: readonly LoftRing[], sides: number, options: LoftOptions = {}): Builder {
  const { phase = 0, hard, uv, capBottom, capTop } = options
  const angle = (i: number): number => (i / sides) * 2 * PI + phase
  const corner = ({ y, rx, rz, cx = 0, cz = 0 }: LoftRing, i: number): Vec3 => [cx + S(angle(i)) * rx, y, cz + C(angle(i)) * rz]
  for (let j = 0; j < rings.length - 1; j++) {
    const [low, high] = [rings[j], rings[j + 1]]
    // Two rings of one height get no wall, as the slope below would divide by zero. Such a pair
    // makes a sudden step in width or colour.
    if (Math.abs(high.y - low.y) < 1e-6) continue
    // How much the mean radius shrinks per unit of height. From radii of 1 to 0.5 over a height of
    // 1 it is 0.5, so the normal leans upward; a widening wall gives a negative value.
    const slope = (low.rx + low.rz - (high.rx + high.rz)) / 2 / (high.y - low.y)
    const normal = ({ rx, rz }: LoftRing, i: number): Vec3 => V3.norm([S(angle(i)) / rx, slope, C(angle(i)) / rz])
    const [lowCol, highCol] = [rgb(low.col), rgb(hard ? low.col : high.col)]
    const [v0, v1] = [j / (rings.length - 1), (j + 1) / (rings.length - 1)]
    for (let i = 0; i < sides; i++) {
      const [u0, u1] = [i / sides, (i + 1) / sides]
      b.quad(
        corner(low, i),
        corner(low, i + 1),
        corner(high, i + 1),
        corner(high, i),
        [lowCol, lowCol, highCol, highCol],
        uv ? [[u0, v0], [u1, v0], [u1, v1], [u0, v1]] : undefined, // biome-ignore format: four corners
        [normal(low, i), normal(low, i + 1), normal(high, i + 1), normal(high, i)],
      )
    }
  }
  const cap = (rim: LoftRing, up: number): void => {
    const n: Vec3 = [0, up, 0]
    for (let i = 0; i < sides; i++) {
      b.tri([rim.cx ?? 0, rim.y, rim.cz ?? 0], corner(rim, i), corner(rim, i + 1), rim.col, undefined, [n, n, n])
    }
  }
  if (capBottom) cap(rings[0], -1)
  if (capTop) cap(rings[rings.length - 1], 1)
  return b
}
