/*
 * Checks the matrix, colour and chance helpers against results worked out by hand, and the mesh
 * builder by the numbers it collects. No graphics device is needed, since the corners are read
 * straight from the builder's data, 12 numbers each. The shape tests look at direction as well as
 * count: normals and corner order must both point away from the middle.
 */
import { expect, test } from 'vitest'
import type { Vec3 } from '../types.ts'
import { Builder } from './builder.ts'
import { M4, rand, rgb, V3 } from './math.ts'

const close = (found: Vec3, wanted: Vec3) => {
  for (const [i, value] of wanted.entries()) expect(found[i]).toBeCloseTo(value, 5)
}

test('a point goes through the last matrix first, and each turn goes its way', () => {
  // The turn brings +z to +x, and then the move adds 1; the other order would give [1, 0, -1].
  close(M4.point(M4.chain(M4.translate(1, 0, 0), M4.rotY(Math.PI / 2)), [0, 0, 1]), [2, 0, 0])
  close(M4.point(M4.rotX(Math.PI / 2), [0, 1, 0]), [0, 0, 1])
  close(M4.point(M4.rotZ(Math.PI / 2), [1, 0, 0]), [0, 1, 0])
  close(M4.point(M4.scale(2, 3), [1, 1, 1]), [2, 3, 2])
})

test('the camera sees what it looks at in its middle, with the right side right', () => {
  const view = M4.lookAt([3, 0, 5], [3, 0, 0])
  close(M4.point(view, [3, 0, 0]), [0, 0, -5])
  close(M4.point(view, [4, 1, 0]), [1, 1, -5])
  // Here `up` runs along the line of sight, so the spare side axis has to keep x on the right.
  close(M4.point(M4.lookAt([0, 5, 0], [0, 0, 0], [0, 1, 0]), [1, 0, 0]), [1, 0, -5])
})

test('shadows slide along the light onto their floor', () => {
  close(M4.point(M4.planarShadow([1, -2, 0], 0.5), [0, 2.5, 1]), [1, 0.5, 1])
  close(M4.point(M4.planarShadow([1, 0, 1], 0.5), [3, 2.5, 1]), [3, 0.5, 1])
})

test('colours and chance', () => {
  expect(rgb(0x1cbcb0)).toEqual([28 / 255, 188 / 255, 176 / 255, 0])
  expect(rgb([1, 0, 0], 0.5)).toEqual([1, 0, 0, 0.5])
  expect(rgb([1, 0, 0, 0.2], 0.5)).toEqual([1, 0, 0, 0.2])
  const next = rand(0)
  expect(next()).toBe(1013904223 / 2 ** 32)
  expect(next()).toBe(((1013904223 * 1664525 + 1013904223) % 2 ** 32) / 2 ** 32)
})

/** Corners of a mesh with their normals. */
const corners = ({ data }: Builder): { p: Vec3; n: Vec3 }[] =>
  Array.from({ length: data.length / 12 }, (_, i) => {
    const [x, y, z, nx, ny, nz] = data.slice(i * 12)
    return { p: [x, y, z], n: [nx, ny, nz] }
  })

// The counts follow from the parts: 6 faces of 2 triangles make 12, and 8 sides with 2 for the
// wall and 1 for each cap make 32.
test.each<[string, (b: Builder) => Builder, number]>([
  ['a box', (b) => b.box(1, 2, 3, 0xffffff), 12],
  ['a prism', (b) => b.prism(8, 2, 1, 0, 1, 1, 3, 0xffffff, { capBottom: true }), 32],
  ['a flat prism', (b) => b.prism(5, 2, 1, 0, 1, 1, 3, 0xffffff, { flat: true, capBottom: true }), 20],
  ['an ellipsoid', (b) => b.ellipsoid(1, 2, 3, 8, 6, 0xffffff), 96],
])('%s faces outward on every side', (_, build, triangles) => {
  const found = corners(build(new Builder().push(M4.translate(9, 9, 9)).pop()))
  expect(found).toHaveLength(triangles * 3)
  // These shapes bulge nowhere inward, so every outward normal points away from the mean of the
  // corners.
  const middle: Vec3 = V3.mul(
    found.reduce<Vec3>((sum, { p }) => V3.add(sum, p), [0, 0, 0]),
    1 / found.length,
  )
  for (const { p, n } of found) {
    expect(V3.dot(V3.sub(p, middle), n)).toBeGreaterThan(0)
    expect(V3.len(n)).toBeCloseTo(1, 5)
  }
  for (let i = 0; i < found.length; i += 3) {
    const [a, b, c] = found.slice(i, i + 3)
    const face = V3.cross(V3.sub(b.p, a.p), V3.sub(c.p, a.p))
    // Triangles squeezed flat at the ellipsoid's poles have no direction to compare.
    if (V3.len(face) > 1e-6) expect(V3.dot(face, a.n)).toBeGreaterThan(0)
  }
})

test('a face without colour is left out, a black one is drawn', () => {
  // `top` and `left` drop out, which leaves 4 faces of 6 corners.
  expect(new Builder().box(1, 1, 1, 0xffffff, { faces: { top: null, left: 0, back: [0, 0, 0] } }).count).toBe(4 * 6)
})

test('each corner has its own colour where colours are listed', () => {
  const { data } = new Builder().quad(
    [0, 0, 0],
    [1, 0, 0],
    [1, 1, 0],
    [0, 1, 0],
    [
      [1, 0, 0],
      [0, 1, 0],
      [0, 0, 1],
      [0, 0, 0, 1],
    ],
  )
  // Corners come as 0, 1, 2 and 0, 2, 3. The fourth digit is the colour's own light: 0 where three
  // numbers were given.
  expect([0, 1, 2, 3, 4, 5].map((i) => data.slice(i * 12 + 6, i * 12 + 10).join(''))).toEqual(
    ['1000', '0100', '0010', '1000', '0010', '0001'], // biome-ignore format: the corners of both triangles
  )
})
