// Chests with their necks, and what is worn on them.
import { tube } from '../kit.ts'
import { type Builder, M4, rgb } from '../p3d/index.ts'
import { loft, ring } from '../rig/index.ts'
import type { CastId, Colour, Vec3 } from '../types.ts'
import { CHARS } from './chars.ts'
import { boxAt, ellAt } from './shapes.ts'

const SIDES = [1, -1]

/** Half the width of the shoulders. */
const SHOULDERS: Record<CastId, number> = { zibek: 0.12, grorax: 0.12, rageplo: 0.13, pugrigre: 0.15 }

function torsoRings(who: CastId): [y: number, rx: number, rz: number][] {
  const wide = SHOULDERS[who]
  const [hem, waist, ribs, breast] = 'male' in CHARS[who] ? [0.118, 0.11, 0.118, 0.13] : [0.112, 0.092, 0.096, 0.108]
  return [
    [-0.105, hem, 0.08],
    [-0.04, waist, 0.07],
    [0.04, ribs, 0.074],
    [0.12, breast, 0.08],
    [0.19, wide, 0.074],
    [0.225, 0.72 * wide, 0.06],
    [0.25, 0.045, 0.042],
  ]
}

/** The colour of the trunk at a height. */
const CLOTH: Record<CastId, (y: number) => Colour> = {
  zibek: (y) => (y > 0.24 ? CHARS.zibek.skin : y > 0.2 ? CHARS.zibek.trim : CHARS.zibek.top),
  grorax: (y) => (y > 0.21 ? CHARS.grorax.skin : y > 0.17 ? CHARS.grorax.trim : CHARS.grorax.top),
  rageplo: () => CHARS.rageplo.top,
  pugrigre: (y) => (y > 0.235 ? CHARS.pugrigre.skin : CHARS.pugrigre.top),
}

/** It pauses between the body and what is on it. */
export function* torsoMesh(b: Builder, who: CastId): Generator<void> {
  const rings = torsoRings(who).map(([y, rx, rz]) => ring(y, rx, rz, 0, CLOTH[who](y)))
  loft(b, rings, 14, { hard: true, capBottom: true, capTop: true })
  tube(b, [[0, 0.22, 0.004], [0, 0.31, 0.012]], [0.034, 0.032], 8, CHARS[who].skin) // biome-ignore format: a line
  yield
  WORN[who](b)
}

const WORN: Record<CastId, (b: Builder) => void> = {
  zibek(b) {
    const { gold, top, trim } = CHARS.zibek
    const green = 0x5cd090
    boxAt(b, [0, 0.04, 0.075], [0.016, 0.18, 0.012], trim)
    const collar: Vec3[] = [
      [-0.06, 0.205, 0.06],
      [0, 0.18, 0.082],
      [0.06, 0.205, 0.06],
    ]
    tube(b, collar, [0.012, 0.012, 0.012], 6, trim)
    band(b, [0, 0.255, 0], [0, 0.29, 0.005], [0.042, 0.04], 0x2c2c5a)
    for (const s of SIDES) {
      ellAt(b, [0.046 * s, 0.115, 0.05], [0.054, 0.05, 0.045], [10, 8], top)
      // The bow.
      ellAt(b, [0.036 * s, 0.205, 0.082], [0.034, 0.022, 0.012], [8, 6], rgb(green, 0.12), M4.rotZ(0.25 * s))
      const end: Vec3[] = [
        [0.012 * s, 0.198, 0.085],
        [0.03 * s, 0.16, 0.085],
        [0.04 * s, 0.14, 0.08],
      ]
      tube(b, end, [0.008, 0.007, 0.004], 5, green)
    }
    ellAt(b, [0, 0.202, 0.094], [0.014, 0.014, 0.01], [8, 6], rgb(0x3a7ae0, 0.3))
    boxAt(b, [0, -0.095, 0], [0.2, 0.02, 0.15], gold)
  },

  grorax(b) {
    const { top, trim } = CHARS.grorax
    for (const s of SIDES) ellAt(b, [0.04 * s, 0.11, 0.046], [0.044, 0.04, 0.036], [9, 7], top)
    const collar: Vec3[] = [
      [-0.13, 0.19, -0.01],
      [-0.08, 0.172, 0.068],
      [0, 0.15, 0.085],
      [0.08, 0.172, 0.068],
      [0.13, 0.19, -0.01],
    ]
    tube(b, collar, [0.016, 0.016, 0.016, 0.016, 0.016], 6, trim)
    band(b, [0, 0.26, 0], [0, 0.285, 0.003], [0.038, 0.037], 0x221c20)
    boxAt(b, [0, 0.27, 0.038], [0.02, 0.016, 0.008], 0xc8ccd2)
    lacing(b, [0.13, 0.09, 0.05], 0.03, 0x2a1c1e)
  },

  rageplo(b) {
    const { armor, orange, ribbon, top } = CHARS.rageplo
    for (const s of SIDES) {
      ellAt(b, [0.05 * s, 0.11, 0.058], [0.068, 0.062, 0.056], [12, 9], orange)
      ellAt(b, [0.052 * s, 0.112, 0.064], [0.062, 0.058, 0.054], [12, 9], armor)
    }
    boxAt(b, [0, 0.08, 0.1], [0.026, 0.04, 0.012], orange, M4.rotZ(Math.PI / 4))
    band(b, [0, 0.24, 0], [0, 0.3, 0.004], [0.044, 0.04], top)
    // The bow.
    for (const s of SIDES) ellAt(b, [0.022 * s, 0.235, 0.05], [0.024, 0.014, 0.01], [8, 5], rgb(ribbon, 0.15), M4.rotZ(0.3 * s))
    tube(b, [[-0.006, 0.23, 0.055], [-0.014, 0.19, 0.06]], [0.006, 0.004], 5, ribbon) // biome-ignore format: a line
    tube(b, [[0.006, 0.23, 0.055], [0.016, 0.19, 0.06]], [0.006, 0.004], 5, ribbon) // biome-ignore format: a line
    const waist = [
      ring(-0.105, 0.116, 0.084, 0, orange),
      ring(-0.03, 0.098, 0.074, 0, orange),
      ring(-0.02, 0.1, 0.076, 0, armor),
      ring(0.02, 0.1, 0.075, 0, armor),
    ]
    loft(b, waist, 14, { hard: true })
    boxAt(b, [0, -0.1, 0], [0.24, 0.026, 0.18], 0x2a2226)
  },

  pugrigre(b) {
    const { belt, gold } = CHARS.pugrigre
    lacing(b, [0.17, 0.13, 0.09], 0.032, 0x2a2420)
    boxAt(b, [0, -0.085, 0], [0.25, 0.026, 0.17], belt)
    boxAt(b, [0, -0.085, 0.084], [0.04, 0.032, 0.008], gold)
    boxAt(b, [0, -0.085, 0.088], [0.024, 0.018, 0.006], belt)
  },
}

/** What goes around the neck. */
const band = (b: Builder, from: Vec3, to: Vec3, radii: readonly number[], colour: Colour) =>
  tube(b, [from, to], radii, 10, colour)

function lacing(b: Builder, heights: readonly number[], width: number, colour: Colour): void {
  for (const y of heights) for (const tilt of [0.6, -0.6]) boxAt(b, [0, y, 0.083], [width, 0.005, 0.004], colour, M4.rotZ(tilt))
}
