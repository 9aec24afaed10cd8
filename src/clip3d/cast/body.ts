// Arms, legs, hands and shoes. A limb hangs from its joint; what it wears are bands of colour along it.
import { mesh } from '../kit.ts'
import { type Builder, M4, type Renderer } from '../p3d/index.ts'
import { loft, ring } from '../rig/index.ts'
import type { CastId, Colour, LimbSet, MeshHandle } from '../types.ts'
import { CHARS, DIMS } from './chars.ts'
import { ellAt } from './shapes.ts'

/** The thickness at a part of the length, 0 at the joint and 1 at the end. */
type Radius = (f: number) => number
/** From where on a colour is worn. */
type Bands = readonly (readonly [from: number, colour: Colour])[]

interface Limb {
  radius: Radius
  bands: Bands
}

const upperArm: Radius = (f) => 0.037 - 0.006 * f
/** With a cuff. */
const forearm: Radius = (f) => 0.031 - 0.006 * f + (f > 0.85 ? 0.004 : 0)
const thigh: Radius = (f) => 0.066 - 0.02 * f
/** With a calf. */
const shin: Radius = (f) => 0.046 - 0.012 * f + (f < 0.6 ? 0.008 * Math.sin(Math.PI * Math.min(1, 1.6 * f)) : 0)

const wider =
  (radius: Radius, more: number, moreBelow = 0): Radius =>
  (f) =>
    radius(f) + more + moreBelow * f

interface Limbs {
  upper: Limb
  fore: Limb
  thigh: Limb
  shin: Limb
  /** Where the right leg is dressed apart. */
  right?: { thigh: Limb; shin: Limb }
  shoe: readonly [colour: Colour, sole: Colour, length: number]
  hand: Colour
}

const { zibek, grorax, rageplo, pugrigre } = CHARS

const LIMBS: Record<CastId, Limbs> = {
  zibek: {
    upper: {
      radius: upperArm,
      bands: [
        [0, zibek.skin],
        [0.34, zibek.sleeve],
      ],
    },
    fore: {
      radius: wider(forearm, 0, 0.008),
      bands: [
        [0, zibek.sleeve],
        [0.18, zibek.band],
        [0.26, zibek.sleeve],
        [0.82, zibek.band],
        [0.92, zibek.gold],
      ],
    },
    thigh: {
      radius: thigh,
      bands: [
        [0, zibek.skin],
        [0.42, zibek.trim],
        [0.52, zibek.boot],
      ],
    },
    shin: { radius: shin, bands: [[0, zibek.boot]] },
    shoe: [zibek.boot, zibek.sole, 0.14],
    hand: zibek.skin,
  },
  grorax: {
    upper: {
      radius: upperArm,
      bands: [
        [0, grorax.skin],
        [0.22, grorax.sleeve],
      ],
    },
    fore: {
      radius: wider(forearm, 0, 0.006),
      bands: [
        [0, grorax.sleeve],
        [0.86, grorax.trim],
      ],
    },
    thigh: {
      radius: thigh,
      bands: [
        [0, grorax.skin],
        [0.32, grorax.stocking],
      ],
    },
    shin: {
      radius: shin,
      bands: [
        [0, grorax.stocking],
        [0.48, grorax.cuff],
        [0.56, grorax.boot],
      ],
    },
    right: {
      thigh: {
        radius: thigh,
        bands: [
          [0, grorax.skin],
          [0.3, grorax.bandage],
          [0.4, grorax.skin],
          [0.46, grorax.bandage],
          [0.6, grorax.skin],
          [0.66, grorax.bandage],
        ],
      },
      shin: {
        radius: shin,
        bands: [
          [0, grorax.bandage],
          [0.48, grorax.cuff],
          [0.56, grorax.boot],
        ],
      },
    },
    shoe: [grorax.boot, grorax.sole, 0.13],
    hand: grorax.skin,
  },
  rageplo: {
    upper: { radius: upperArm, bands: [[0, rageplo.sleeve]] },
    fore: {
      radius: wider(forearm, 0.008),
      bands: [
        [0, rageplo.sleeve],
        [0.12, rageplo.orange],
        [0.3, rageplo.armor],
        [0.38, rageplo.orange],
        [0.62, rageplo.armor],
        [0.7, rageplo.orange],
      ],
    },
    thigh: { radius: thigh, bands: [[0, rageplo.leg]] },
    shin: {
      radius: wider(shin, 0.004),
      bands: [
        [0, rageplo.leg],
        [0.25, rageplo.greave],
      ],
    },
    shoe: [rageplo.greave, rageplo.sole, 0.15],
    hand: rageplo.glove,
  },
  pugrigre: {
    upper: { radius: wider(upperArm, 0.004), bands: [[0, pugrigre.sleeve]] },
    fore: {
      radius: wider(forearm, 0.003),
      bands: [
        [0, pugrigre.sleeve],
        [0.88, pugrigre.topDark],
      ],
    },
    thigh: { radius: wider(thigh, 0.004), bands: [[0, pugrigre.pants]] },
    shin: {
      radius: wider(shin, 0.004),
      bands: [
        [0, pugrigre.pants],
        [0.4, pugrigre.cuff],
        [0.48, pugrigre.boot],
      ],
    },
    shoe: [pugrigre.boot, pugrigre.sole, 0.16],
    hand: pugrigre.skin,
  },
}

/** Rings along a limb, the lowest first, with an edge wherever the colour changes. */
function bandRings(length: number, { radius, bands }: Limb) {
  const at = (f: number, colour: Colour, sampled = f) => ring(-length * f, radius(sampled), 0.96 * radius(sampled), 0, colour)
  const rings = bands.flatMap(([from, colour], i) => {
    const next = bands[i + 1]?.[0]
    return next === undefined ? [at(from, colour), at(1, colour)] : [at(from, colour), at(next - 0.0001, colour, next)]
  })
  return rings.reverse()
}

/** A ball rounds the joint from which arms and legs hang. */
export function limbMesh(renderer: Renderer, length: number, limb: Limb, ball: boolean): MeshHandle {
  return mesh(renderer, (b) => {
    loft(b, bandRings(length, limb), 9, { capBottom: true, capTop: true })
    if (!ball) return
    const r = 1.05 * limb.radius(0)
    ellAt(b, [0, 0, 0], [r, r, r], [9, 6], limb.bands[0][1])
  })
}

/** The left hand; the right one is its mirror image. */
export function handMesh(b: Builder, colour: Colour): void {
  ellAt(b, [0, -0.03, 0.002], [0.03, 0.036, 0.016], [9, 6], colour)
  ellAt(b, [0, -0.064, 0.004], [0.028, 0.026, 0.013], [8, 5], colour)
  ellAt(b, [0.026, -0.03, 0.014], [0.011, 0.024, 0.011], [6, 4], colour, M4.rotZ(-0.5))
}

export function footMesh(b: Builder, colour: Colour, sole: Colour, length = 0.15): void {
  const rings = [
    ring(-0.072, 0.03, 0.36 * length, 0.32 * length, sole),
    ring(-0.064, 0.032, 0.38 * length, 0.32 * length, colour),
    ring(-0.03, 0.036, 0.2 * length, 0.12 * length, colour),
    ring(0, 0.034, 0.034, 0, colour),
  ]
  loft(b, rings, 10, { hard: true, capBottom: true, capTop: true })
}

export function limbSet(renderer: Renderer, who: CastId): LimbSet {
  const dims = DIMS[who]
  const { upper, fore, thigh, shin, right, shoe, hand } = LIMBS[who]
  const make = (part: 'upper' | 'fore' | 'thigh' | 'shin', limb: Limb) =>
    limbMesh(renderer, dims[part], limb, part === 'upper' || part === 'thigh')
  const [upperL, foreL, thighL, shinL] = [make('upper', upper), make('fore', fore), make('thigh', thigh), make('shin', shin)]
  return {
    upperL,
    upperR: upperL,
    foreL,
    foreR: foreL,
    thighL,
    thighR: right ? make('thigh', right.thigh) : thighL,
    shinL,
    shinR: right ? make('shin', right.shin) : shinL,
    foot: mesh(renderer, (b) => footMesh(b, ...shoe)),
    hand: mesh(renderer, (b) => handMesh(b, hand)),
  }
}
