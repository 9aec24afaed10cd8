import { describe, expect, it } from 'vitest'
import { Builder, FLOATS_PER_VERTEX } from '../p3d/builder.ts'
import { M4, type Renderer, V3 } from '../p3d/index.ts'
import { CUTS, DURATION, stage } from '../script/index.ts'
import type { CastId, CastPose, Matrix, MeshHandle, Vec3 } from '../types.ts'
import { CHARS } from './chars.ts'
import { build, drawChar } from './models.ts'
import { solve, standLegs, standY } from './pose.ts'

const IDS = Object.keys(CHARS) as CastId[]

/** Builds the meshes without a graphics device, and writes down what is drawn. */
function studio() {
  const data = new Map<MeshHandle, number[]>()
  const drawn: { mesh: MeshHandle; at: Matrix }[] = []
  const renderer = {
    mesh(make: (b: Builder) => void | Generator<void>): MeshHandle {
      const builder = new Builder()
      for (const _ of make(builder) ?? []);
      const mesh = { vbo: null, count: builder.count }
      data.set(mesh, builder.data)
      return mesh
    },
    texture: () => ({ image: null }),
    draw: (mesh: MeshHandle | undefined, at: Matrix) => mesh && drawn.push({ mesh, at }),
  } as unknown as Renderer
  const models = build(renderer)
  const draw = (who: CastId, pose: CastPose) => {
    drawn.length = 0
    drawChar(renderer, models, who, solve(who, pose), pose)
    return [...drawn]
  }
  return { models, data, draw }
}

const { models, data, draw } = studio()

const near = (a: Vec3, b: Vec3, far = 1e-4) => expect(V3.len(V3.sub(a, b)), `${a} and ${b}`).toBeLessThan(far)

describe('poses', () => {
  it.each(IDS)('%s stands on both feet, knees ahead and hands at their targets', (who) => {
    const yaw = 0.6
    const { pts, chest } = solve(who, { yaw, ...standLegs(who), hL: [0.2, 0.1, 0.2], hR: [-0.25, -0.1, 0.1] })
    expect(pts.pelvis).toEqual([0, standY(who), 0])
    const ahead = (from: Vec3, to: Vec3) => V3.dot(V3.sub(to, from), [Math.sin(yaw), 0, Math.cos(yaw)])
    const toLeft = (point: Vec3) => V3.dot(point, [Math.cos(yaw), 0, -Math.sin(yaw)])
    expect(pts.ankleL[1]).toBeCloseTo(0.07)
    expect(pts.ankleR[1]).toBeCloseTo(0.07)
    expect(ahead(pts.hipL, pts.kneeL)).toBeGreaterThan(0)
    expect(toLeft(pts.ankleL)).toBeGreaterThan(0.05)
    expect(toLeft(pts.ankleR)).toBeLessThan(-0.05)
    near(pts.wristL, M4.point(chest, [0.2, 0.1, 0.2]))
    near(pts.wristR, M4.point(chest, [-0.25, -0.1, 0.1]))
  })

  it('leans the way of the yaw, unless it is told where up is', () => {
    const axis = (pose: CastPose) => Array.from(solve('zibek', pose).pelvis.slice(4, 7)) as unknown as Vec3
    near(axis({ lean: 0.5, yaw: Math.PI / 2 }), V3.norm([0.5, 1, 0]))
    near(axis({ lean: 0.5, fwd: [1, 0, 0] }), V3.norm([0, 1, 0.5]))
    near(axis({ lean: 0.5, up: [0, 1, 0] }), [0, 1, 0])
    // Toward the own left.
    expect(axis({ roll: 0.3 })[0]).toBeGreaterThan(0.2)
  })
})

describe('meshes', () => {
  it('have no broken corner', () => {
    for (const numbers of data.values()) {
      expect(numbers.every(Number.isFinite)).toBe(true)
      for (let i = 0; i < numbers.length; i += FLOATS_PER_VERTEX) {
        expect(Math.hypot(numbers[i + 3], numbers[i + 4], numbers[i + 5])).toBeCloseTo(1)
      }
    }
  })

  it('dress everybody as the pose says', () => {
    const worn = (who: CastId, pose: CastPose, mesh?: MeshHandle) => draw(who, pose).filter((one) => one.mesh === mesh).length
    const { grorax, pugrigre } = models.chars
    expect([worn('grorax', {}, grorax.mCape), worn('grorax', {}, grorax.mHat)]).toEqual([0, 0])
    expect([worn('grorax', { cloak: true }, grorax.mCape), worn('grorax', { hat: true }, grorax.mHat)]).toEqual([1, 1])
    expect(worn('pugrigre', { cloak: false }, pugrigre.mCape)).toBe(1)
  })

  it('mirror the right hand: both thumbs point ahead and inward', () => {
    const [left, right] = draw('zibek', {}).filter(({ mesh }) => mesh === models.chars.zibek.limbs.hand)
    const [a, b] = [left, right].map(({ at }) => M4.point(at, [0.03, -0.03, 0.014]))
    near([-a[0], a[1], a[2]], b)
  })

  it('keep their parts where they belong in every cut', () => {
    for (const [i, start] of CUTS.entries()) {
      const { cast } = stage((start + (CUTS[i + 1] ?? DURATION)) / 2)
      for (const { who, pose } of cast) {
        const { pts } = solve(who, pose)
        for (const { at } of draw(who, pose)) {
          expect(at.every(Number.isFinite)).toBe(true)
          expect(V3.len(V3.sub([at[12], at[13], at[14]], pts.pelvis)), `${who} in cut ${i}`).toBeLessThan(1.3)
        }
      }
    }
  })
})

it('a face is painted once, and glances close to each other share it', () => {
  const { eyeTex } = models.chars.rageplo
  expect(eyeTex('open', [0.1, -0.1])).toBe(eyeTex('open'))
  expect(eyeTex('open', [0.125, 0])).toBe(eyeTex('open', [0.25, 0]))
  expect(eyeTex('open', [0, 0], true)).not.toBe(eyeTex('open'))
})
