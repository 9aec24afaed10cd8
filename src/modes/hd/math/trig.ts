// Distances and angles of the arena. Everybody at a table computes the same bits: there are only the basic operations and
// square roots, in a fixed order, and none of the platform's own trigonometry.

export const PI = Math.PI
export const TWO_PI = 6.283185307179586
export const HALF_PI = 1.5707963267948966

/** Sine of an angle within a quarter turn. */
function sineSeries(r: number): number {
  const q = r * r
  let s = 1 - q / 272
  s = 1 - (q / 210) * s
  s = 1 - (q / 156) * s
  s = 1 - (q / 110) * s
  s = 1 - (q / 72) * s
  s = 1 - (q / 42) * s
  s = 1 - (q / 20) * s
  s = 1 - (q / 6) * s
  return r * s
}

function cosineSeries(r: number): number {
  const q = r * r
  let s = 1 - q / 240
  s = 1 - (q / 182) * s
  s = 1 - (q / 132) * s
  s = 1 - (q / 90) * s
  s = 1 - (q / 56) * s
  s = 1 - (q / 30) * s
  s = 1 - (q / 12) * s
  return 1 - (q / 2) * s
}

/** Within half a turn; `Math.round` takes a tie upwards. */
const turn = (x: number): number => x - Math.round(x / TWO_PI) * TWO_PI

function arcTangent(t: number): number {
  if (t < 0) return -arcTangent(-t)
  if (t > 1) return HALF_PI - arcTangent(1 / t)
  const u = t / (1 + Math.sqrt(1 + t * t))
  const v = u / (1 + Math.sqrt(1 + u * u))
  const q = v * v
  let sum = 0
  for (let k = 10; k >= 0; k--) sum = 1 / (2 * k + 1) - q * sum
  return 4 * v * sum
}

export const N = {
  hypot: (x: number, y: number): number => Math.sqrt(x * x + y * y),

  sin(x: number): number {
    const r = turn(x)
    return sineSeries(r > HALF_PI ? PI - r : r < -HALF_PI ? -PI - r : r)
  },

  cos(x: number): number {
    const r = turn(x)
    if (r > HALF_PI) return -cosineSeries(PI - r)
    if (r < -HALF_PI) return -cosineSeries(-PI - r)
    return cosineSeries(r)
  },

  /** The angle of the point (x, y). */
  atan2(y: number, x: number): number {
    if (x > 0) return arcTangent(y / x)
    if (x < 0) return arcTangent(y / x) + (y >= 0 ? PI : -PI)
    return y > 0 ? HALF_PI : y < 0 ? -HALF_PI : 0
  },

  asin: (x: number): number => N.atan2(x, Math.sqrt(1 - x * x)),
}
