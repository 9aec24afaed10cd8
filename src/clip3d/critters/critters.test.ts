import { expect, test } from 'vitest'
import { M4, type Renderer } from '../p3d/index.ts'
import type { DrawOptions, Matrix, MeshHandle, Vec3 } from '../types.ts'
import { build, drawCat, drawFrog, drawTadpole, tadMatrix } from './index.ts'

interface Drawn {
  mesh: MeshHandle
  model: Matrix
  options: DrawOptions
}

/** Notes down what would be drawn. */
function studio() {
  const drawn: Drawn[] = []
  const renderer = {
    mesh: () => ({ vbo: null, count: 0 }),
    draw: (mesh: MeshHandle, model: Matrix, options: DrawOptions = {}) => drawn.push({ mesh, model, options }),
  } as unknown as Renderer
  const meshes = build(renderer)
  return { renderer, meshes, drawn, of: (mesh: MeshHandle) => drawn.filter((one) => one.mesh === mesh) }
}

test('the shadow of a jumping tadpole shrinks and fades; a held one has none', () => {
  const { renderer, meshes, of } = studio()
  drawTadpole(renderer, meshes, { pos: [2, 1.5, 0], ground: 1, scale: 2 }, 0)
  const [{ model, options }] = of(meshes.shadow)
  expect(model[0]).toBeCloseTo(0.17 * 2 * 0.4)
  expect(options.alpha).toBeCloseTo(0.34 * 0.4)
  expect([model[12], model[13]]).toEqual([2, expect.closeTo(1.004)])

  drawTadpole(renderer, meshes, { ground: 0, matrix: M4.ident() }, 0)
  drawCat(renderer, meshes, { ground: 0, matrix: M4.ident() })
  expect(of(meshes.shadow)).toHaveLength(1)
})

test('a squashed tadpole keeps its volume, held or not', () => {
  const free = tadMatrix({ squash: 1.21, scale: 2 })
  const held = tadMatrix({ squash: 1.21, scale: 2, matrix: M4.translate(3, 0, 0) })
  for (const matrix of [free, held]) {
    expect([matrix[0], matrix[5], matrix[10]]).toEqual([2 / 1.1, 2.42, 2 / 1.1].map((size) => expect.closeTo(size)))
  }
  expect(held[12]).toBe(3)
})

test('a swinging tail passes through few meshes', () => {
  const { meshes } = studio()
  expect(meshes.tail(0.31, 0.5)).toBe(meshes.tail(0.34, 0.5))
  expect(meshes.tail(3, 2)).toBe(meshes.tail(1, 1.5))
  expect(meshes.tail(0.31, 0.5, true)).not.toBe(meshes.tail(0.31, 0.5))
  expect(meshes.tail(-0.31, 0.5)).not.toBe(meshes.tail(0.31, 0.5))
})

test('a frog puts its hands and its tongue where they belong, whatever its size and turn', () => {
  const { renderer, meshes, of } = studio()
  const caught: Vec3 = [1, 2, 3]
  const armsW: [Vec3, Vec3] = [
    [1, 0, 2],
    [-1, 0.5, 2],
  ]
  drawFrog(renderer, meshes, { kind: 'green', scale: 2, yaw: 1, pitch: 0.5, armsW, tongueTo: caught })
  const ends = (mesh: MeshHandle): Vec3[] => of(mesh).map(({ model }) => M4.point(model, [0, -1, 0]))
  const near = (point: Vec3) => point.map((at) => expect.closeTo(at, 4))
  expect(ends(meshes.frogs.green.tongue).at(-1)).toEqual(near(caught))
  expect(ends(meshes.frogs.green.seg)).toEqual(expect.arrayContaining(armsW.map(near)))
  expect(of(meshes.frogs.pink.body)).toHaveLength(0)
})
