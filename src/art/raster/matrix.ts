// Affine transforms of the 3-D scenes: three rows of four numbers, row by row.

export type Matrix = readonly number[]

/** A point or direction: x to the right, y up, z toward the viewer. */
export type Vec3 = readonly [number, number, number]

const t = (x: number, y: number, z: number): Matrix => [1, 0, 0, x, 0, 1, 0, y, 0, 0, 1, z]

function product(a: Matrix, b: Matrix): Matrix {
  const out: number[] = []
  for (let row = 0; row < 12; row += 4) {
    for (let col = 0; col < 4; col++) {
      out.push(a[row] * b[col] + a[row + 1] * b[col + 4] + a[row + 2] * b[col + 8] + (col === 3 ? a[row + 3] : 0))
    }
  }
  return out
}

export const M = {
  /** The identity. */
  id: (): Matrix => t(0, 0, 0),

  /** A translation. */
  t,

  /** The right-handed turn about the x axis: a quarter turn brings up to the front. */
  rx(a: number): Matrix {
    const c = Math.cos(a)
    const s = Math.sin(a)
    return [1, 0, 0, 0, 0, c, -s, 0, 0, s, c, 0]
  },

  ry(a: number): Matrix {
    const c = Math.cos(a)
    const s = Math.sin(a)
    return [c, 0, s, 0, 0, 1, 0, 0, -s, 0, c, 0]
  },

  rz(a: number): Matrix {
    const c = Math.cos(a)
    const s = Math.sin(a)
    return [c, -s, 0, 0, s, c, 0, 0, 0, 0, 1, 0]
  },

  /** A scale: one factor for all axes, or one for each. */
  s: (x: number, y = x, z = x): Matrix => [x, 0, 0, 0, 0, y, 0, 0, 0, 0, z, 0],

  /** The product: the last matrix acts on a point first. */
  of: (...all: Matrix[]): Matrix => (all.length ? all.reduce(product) : t(0, 0, 0)),

  /** The transformed point. */
  pt: (m: Matrix, x: number, y: number, z: number): [number, number, number] => [
    m[0] * x + m[1] * y + m[2] * z + m[3],
    m[4] * x + m[5] * y + m[6] * z + m[7],
    m[8] * x + m[9] * y + m[10] * z + m[11],
  ],
}
