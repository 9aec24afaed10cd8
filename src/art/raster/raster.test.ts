/*
 * Draws tiny scenes into rasters of a few pixels and compares the stored bytes with values worked
 * out by hand. Most tests build a mesh, draw it under a chosen light or mode and read `px` back;
 * the last one checks matrices and meshes without drawing. A raster used for several drawings is
 * cleared in between, because equal depth loses to what is already there.
 */
import { expect, test } from 'vitest'
import * as R3 from './r3.ts'
import { textureOf } from './texture.ts'

const { M, Raster } = R3

/** A raster whose unit is one pixel: the point (x, −y) shows at the pixel (x, y). */
function pixels(w: number, h: number) {
  const R = new Raster(w, h)
  R.look([w / 2, -h / 2, 10], [w / 2, -h / 2, 0], 50, 0, 1)
  return R
}

/**
 * Takes x, y pairs in pixel coordinates and negates y, since y points up in the scene. Each three
 * pairs make a triangle with corners of its own.
 */
const triangle = (p: readonly number[], col: R3.Colour, z = 0): R3.Mesh => {
  const m = R3.mesh()
  for (let i = 0; i < p.length; i += 2) R3.vert(m, p[i], -p[i + 1], z)
  for (let i = 0; i < p.length / 2; i += 3) R3.face(m, i, i + 1, i + 2, col)
  return m
}

/**
 * Culling is off because some corner lists here run clockwise as the camera sees them.
 */
const plain = { lit: false, cull: false } as const
const rows = (R: R3.Raster, channel = 0): string[] =>
  Array.from({ length: R.h }, (_, y) =>
    Array.from({ length: R.w }, (_, x) => (R.px[(y * R.w + x) * 4 + channel] > 0 ? '#' : '.')).join(''),
  )

test('triangles cover the pixels whose centres they hold, and share their edges without gap or overlap', () => {
  const R = pixels(6, 4)
  R.draw(triangle([1, 0, 5, 0, 1, 4], '#ff0000'), M.id(), plain)
  // In the top row the slanted edge crosses x = 4.5, exactly the centre of pixel 4. It is a right
  // edge, so that pixel stays out and 1 to 3 remain.
  expect(rows(R)).toEqual(['.###..', '.##...', '.#....', '......'])

  const fan = triangle([0, 0, 6, 0, 4, 3, 0, 0, 4, 3, 1, 4, 6, 0, 6, 4, 4, 3, 1, 4, 4, 3, 6, 4, 0, 0, 1, 4, 0, 4], [10, 0, 0])
  R.clear(null)
  R.draw(fan, M.id(), { ...plain, mode: 'add' })
  // Adding makes coverage countable: a gap would leave 0 and a pixel filled twice would hold 20.
  expect([...R.px].filter((_, i) => i % 4 === 0)).toEqual(new Array(24).fill(10))
})

test('what is nearer hides what lies behind, whatever is drawn first, and the first of two equal surfaces stays', () => {
  const R = pixels(2, 2)
  const whole = [0, 0, 2, 0, 0, 2, 2, 0, 2, 2, 0, 2]
  R.draw(triangle(whole, [0, 0, 90], 1), M.id(), plain)
  R.draw(triangle(whole, [90, 0, 0], 0), M.id(), plain)
  // As near as the blue surface, so it fails the strict depth comparison.
  R.draw(triangle(whole, [0, 90, 0], 1), M.id(), plain)
  expect([...R.px.subarray(0, 4)]).toEqual([0, 0, 90, 255])
})

test('a face that runs past the camera is cut at the near plane', () => {
  const R = new Raster(40, 40)
  R.look([0, 1, 0], [0, 1, -1])
  const floor = R3.mesh()
  R3.grid(floor, -50, -50, 50, 50, 0, 1, 1, '#ffffff')
  R.draw(floor, M.id(), { lit: false })
  const shown = rows(R)
  expect(shown.slice(0, 20).join('')).not.toContain('#')
  // Row 20 goes unchecked: the floor ends 50 units ahead, short of the horizon.
  expect(shown.slice(21).join('')).not.toContain('.')
  const behind = R3.mesh()
  R3.box(behind, 0, 1, 3, 1, 1, 1, '#ffffff')
  R.clear(null)
  R.draw(behind, M.id())
  // Alpha counts too, so even a black opaque pixel would fail.
  expect([...R.px].some((byte) => byte > 0)).toBe(false)
})

test('light, fog and the steps of a drawing colour a face as set', () => {
  const R = pixels(2, 2)
  const wall = triangle([0, 0, 0, 2, 2, 0, 2, 0, 0, 2, 2, 2], [200, 200, 200])
  const shown = (light: Parameters<R3.Raster['light']>[0], o = {}): number => {
    R.clear(null)
    R.light(light)
    R.draw(wall, M.id(), o)
    return R.px[0]
  }
  const dark = { amb: [0.5, 0.5, 0.5], sun: null } as const
  expect(shown(dark)).toBe(100)
  // 200 × (0.5 + 0.25) = 150; the direction's length of 9 does not strengthen the sun.
  expect(shown({ ...dark, sun: [0.25, 0, 0], dir: [0, 0, 9] })).toBe(150)
  expect(shown(dark, { emit: 0.5 })).toBe(150)
  expect(shown(dark, { tint: [127.5, 0, 0] })).toBe(50)
  const steps = [
    [0.8, 1],
    [0.4, 0.6],
  ] as const
  // Light of 0.5 misses the step at 0.8 but reaches 0.4, which gives 0.6 × 200.
  expect(shown({ ...dark, toon: steps })).toBe(120)
  const fog = { near: 5, far: 10, col: [0, 0, 0], max: 0.8 } as const
  // The wall is 10 away, where fog is full but held at 0.8, so a fifth of 100 remains.
  expect(shown({ ...dark, fog })).toBe(20)
  expect(shown({ ...dark, fog: { ...fog, near: 10, far: 20 } })).toBe(100)
  // The lamp stands over the centroid of the triangle that covers pixel 0, since a flat face is
  // lit once. At distance 4, its full range, it adds nothing.
  const lamp = (z: number) => shown({ amb: [0, 0, 0], sun: null, pts: [{ p: [2 / 3, -2 / 3, z], c: [1, 1, 1], r: 4 }] })
  expect([lamp(2), lamp(-2), lamp(4)]).toEqual([50, 12, 0])
})

test('textures show the texel under each pixel, wrap in powers of two and leave holes', () => {
  const R = pixels(4, 1)
  const show = (w: number, alpha: number, u: number): number[] => {
    const d = new Uint8ClampedArray(w * 4).map((_, i) => (i % 4 === 3 ? alpha : 10 * (i >> 2)))
    const m = R3.mesh()
    R3.quad(m, [0, -1, 0, 4, -1, 0, 4, 0, 0, 0, 0, 0], '#ffffff', {
      tex: textureOf(w, 1, d),
      uv: [u, 1, u + 4, 1, u + 4, 0, u, 0],
    })
    R.clear(null)
    R.draw(m, M.id(), { lit: false })
    return [0, 4, 8, 12].map((at) => R.px[at])
  }
  expect(show(4, 255, 0)).toEqual([0, 10, 20, 30])
  // Texels 2, 3, 4, 5 wrap to 2, 3, 0, 1.
  expect(show(4, 128, 2)).toEqual([20, 30, 0, 10])
  // Five is no power of two, so coordinates past the end stay on texel 4.
  expect(show(5, 255, 3)).toEqual([30, 40, 40, 40])
  expect(show(4, 127, 0)).toEqual([0, 0, 0, 0])
  // A hole, alpha below 128, must not write depth either, or it would hide what lies behind.
  expect(R.zb[0]).toBe(0)
})

test('matrices act from the right, and every solid faces outward', () => {
  // Adding 0 turns −0 into 0, which `toEqual` tells apart.
  const rounded = (p: number[]): number[] => p.map((n) => Math.round(n * 1000) / 1000 + 0)
  // Scaling gives (0, 0, 2), the turn (2, 0, 0) and the shift (3, 0, 0).
  expect(rounded(M.pt(M.of(M.t(1, 0, 0), M.ry(Math.PI / 2), M.s(2)), 0, 0, 1))).toEqual([3, 0, 0])
  expect(rounded(M.pt(M.rx(Math.PI / 2), 0, 1, 0))).toEqual([0, 0, 1])
  const solids: Record<string, (m: R3.Mesh) => void> = {
    box: (m) => R3.box(m, 0, 0, 0, 1, 2, 3, '#ffffff'),
    cyl: (m) => R3.cyl(m, 0, -1, 0, 1, 0.5, 2, 6, '#ffffff'),
    disc: (m) => R3.disc(m, 0, 0, -0.5, 1, 1, 8, '#ffffff'),
    ell: (m) => R3.ell(m, 0, 0, 0, 1, 2, 3, 6, 4, '#ffffff'),
    loft: (m) =>
      R3.loft(
        m,
        [
          [-1, -1],
          [1, -1],
          [0, 1],
        ],
        -1,
        [
          [-0.5, -0.5],
          [0.5, -0.5],
          [0, 0.5],
        ],
        1,
        '#ffffff',
      ),
  }
  for (const [name, build] of Object.entries(solids)) {
    const m = R3.mesh()
    build(m)
    // The solids lie around the origin, so an outward normal has a positive product with the sum
    // of its face's corners. A triangle without area gives 0 and is counted as well.
    const inward = m.f.filter((f) => {
      const [a, b, c] = [f.a, f.b, f.c].map((i) => m.v.slice(3 * i, 3 * i + 3))
      const [u, v] = [b, c].map((p) => p.map((n, i) => n - a[i]))
      const n = [u[1] * v[2] - u[2] * v[1], u[2] * v[0] - u[0] * v[2], u[0] * v[1] - u[1] * v[0]]
      return n[0] * (a[0] + b[0] + c[0]) + n[1] * (a[1] + b[1] + c[1]) + n[2] * (a[2] + b[2] + c[2]) <= 0
    })
    // The name is compared along with the count so that a failure tells which solid it was.
    expect([name, inward.length]).toEqual([name, 0])
  }
})
