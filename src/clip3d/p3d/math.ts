// Matrices, vectors, colours and repeatable chance for the 3-D clip. Every operation returns a new value.
import type { Colour, Matrix, Rgba, Vec3 } from '../types.ts'

export const V3 = {
  add: (a: Vec3, b: Vec3): Vec3 => [a[0] + b[0], a[1] + b[1], a[2] + b[2]],
  sub: (a: Vec3, b: Vec3): Vec3 => [a[0] - b[0], a[1] - b[1], a[2] - b[2]],
  mul: (a: Vec3, s: number): Vec3 => [a[0] * s, a[1] * s, a[2] * s],
  dot: (a: Vec3, b: Vec3): number => a[0] * b[0] + a[1] * b[1] + a[2] * b[2],
  cross: (a: Vec3, b: Vec3): Vec3 => [a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]],
  len: (a: Vec3): number => Math.sqrt(a[0] * a[0] + a[1] * a[1] + a[2] * a[2]),
  /** Length 1; nothing stays nothing. */
  norm: (a: Vec3): Vec3 => V3.mul(a, 1 / (V3.len(a) || 1)),
  lerp: (a: Vec3, b: Vec3, t: number): Vec3 => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t, a[2] + (b[2] - a[2]) * t],
}

/**
 * A fresh matrix for each call, because the functions below write into it. Columns lie one after
 * another, so a translation sits in 12 to 14.
 */
function ident(): Matrix {
  const m = new Float32Array(16)
  m[0] = m[5] = m[10] = m[15] = 1
  return m
}

function mul(a: Matrix, b: Matrix): Matrix {
  const m = new Float32Array(16)
  for (let c = 0; c < 16; c += 4) {
    for (let r = 0; r < 4; r++) {
      m[c + r] = a[r] * b[c] + a[4 + r] * b[c + 1] + a[8 + r] * b[c + 2] + a[12 + r] * b[c + 3]
    }
  }
  return m
}

/** Turns from the axis `from` toward the axis `to` (0 x, 1 y, 2 z). */
function turn(from: number, to: number, angle: number): Matrix {
  // The column of `from` gets the cosine in its own row and the sine in the row of `to`: with 1, 2
  // and a quarter turn, y lands on z.
  const m = ident()
  m[from * 5] = m[to * 5] = Math.cos(angle)
  m[from * 4 + to] = Math.sin(angle)
  m[to * 4 + from] = -Math.sin(angle)
  return m
}

export const M4 = {
  ident,
  /** What is transformed goes through `b` first. */
  mul,
  // Multiplies from left to right, so the last matrix acts on a point first. Given one matrix
  // alone, it returns that very matrix, not a copy.
  chain: (first: Matrix, ...rest: Matrix[]): Matrix => rest.reduce(mul, first),
  translate(x: number, y: number, z: number): Matrix {
    const m = ident()
    m[12] = x
    m[13] = y
    m[14] = z
    return m
  },
  scale(x: number, y = x, z = x): Matrix {
    const m = ident()
    m[0] = x
    m[5] = y
    m[10] = z
    return m
  },
  rotX: (a: number): Matrix => turn(1, 2, a),
  rotY: (a: number): Matrix => turn(2, 0, a),
  rotZ: (a: number): Matrix => turn(0, 1, a),
  perspective(fovDeg: number, aspect: number, near: number, far: number): Matrix {
    // Dividing by 360 instead of 180 takes half the angle: 90 degrees give the tangent of 45, so
    // `f` is 1.
    const f = 1 / Math.tan((fovDeg * Math.PI) / 360)
    const m = new Float32Array(16)
    m[0] = f / aspect
    m[5] = f
    m[10] = (far + near) / (near - far)
    // Puts -z into w, the later divisor, which makes distant things small. Depth `near` then ends
    // at -1 and `far` at 1.
    m[11] = -1
    m[14] = (2 * far * near) / (near - far)
    return m
  },
  ortho: (half: number, depth: number): Matrix => M4.scale(1 / half, 1 / half, -1 / depth),
  lookAt(eye: Vec3, at: Vec3, up: Vec3 = [0, 1, 0]): Matrix {
    const z = V3.norm(V3.sub(eye, at))
    const side = V3.cross(up, z)
    // Looking straight along `up` leaves no side direction, so the x axis is taken instead.
    const x = V3.len(side) < 1e-5 ? ([1, 0, 0] as const) : V3.norm(side)
    const y = V3.cross(z, x)
    const m = ident()
    for (const [row, axis] of [x, y, z].entries()) {
      // The axes go into rows, not columns: that is the inverse of the camera's own turn. The last
      // column then brings the eye to the origin.
      for (let c = 0; c < 3; c++) m[c * 4 + row] = axis[c]
      m[12 + row] = -V3.dot(axis, eye)
    }
    return m
  },
  // Leaves w out and divides by nothing, so it doesn't suit a perspective matrix.
  point: (m: Matrix, [x, y, z]: Vec3): Vec3 => [
    m[0] * x + m[4] * y + m[8] * z + m[12],
    m[1] * x + m[5] * y + m[9] * z + m[13],
    m[2] * x + m[6] * y + m[10] * z + m[14],
  ],
  dir: (m: Matrix, [x, y, z]: Vec3): Vec3 => [
    m[0] * x + m[4] * y + m[8] * z,
    m[1] * x + m[5] * y + m[9] * z,
    m[2] * x + m[6] * y + m[10] * z,
  ],
  /** Slides every point along the light onto the floor at height `h`. */
  planarShadow([lx, ly, lz]: Vec3, h: number): Matrix {
    // Sideways shift for each unit of height. Light [1, -2, 0] gives -0.5, so a point 2 above the
    // floor moves 1 along x. Level light has no slope to follow, and points drop straight down.
    const kx = ly ? lx / ly : 0
    const kz = ly ? lz / ly : 0
    const m = ident()
    m[4] = -kx
    m[5] = 0
    m[6] = -kz
    m[12] = kx * h
    m[13] = h
    m[14] = kz * h
    return m
  },
}

export function rgb(value: Colour, emissive = 0): Rgba {
  if (typeof value === 'number') {
    return [((value >> 16) & 255) / 255, ((value >> 8) & 255) / 255, (value & 255) / 255, emissive]
  }
  // A fourth number wins over `emissive`, and such a list is returned itself, not copied.
  return value.length > 3 ? (value as unknown as Rgba) : [value[0], value[1], value[2], emissive]
}

/** The colour `k` times as bright. */
export function shade(value: Colour, k: number): Rgba {
  // The colour's own light passes through unchanged; only red, green and blue are multiplied and
  // capped at 1.
  const [r, g, b, e] = rgb(value)
  return [Math.min(1, r * k), Math.min(1, g * k), Math.min(1, b * k), e]
}

/** The same seed always gives the same row of numbers in 0..1. */
export function rand(seed: number): () => number {
  let s = seed >>> 0
  return () => {
    // `Math.imul` keeps the low 32 bits and `>>> 0` makes them positive, so the division below
    // stays under 1. The added number lets seed 0 work too.
    s = (Math.imul(s, 1664525) + 1013904223) >>> 0
    return s / 2 ** 32
  }
}
