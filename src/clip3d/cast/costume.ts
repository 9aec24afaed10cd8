// What is worn over the body: skirts, plate and trousers, the capes, the witch's hat, the knight's shoulder pieces.
import { tube } from '../kit.ts'
import { type Builder, M4, rgb, V3 } from '../p3d/index.ts'
import { loft, ring } from '../rig/index.ts'
import type { CastId, Colour, Vec3 } from '../types.ts'
import { CHARS } from './chars.ts'
import { boxAt, ellAt } from './shapes.ts'

const SIDES = [1, -1]
const TURN = 2 * Math.PI

/** A point around the vertical axis; angle 0 is in front. */
const around = (a: number, rx: number, y: number, rz: number): Vec3 => [Math.sin(a) * rx, y, Math.cos(a) * rz]

/** What hangs from the hips. */
export const HIPS: Record<CastId, (b: Builder) => void> = {
  zibek(b) {
    const { petticoat, gold, skirt } = CHARS.zibek
    const rings = [
      ring(-0.2, 0.2, 0.17, 0, petticoat),
      ring(-0.185, 0.2, 0.17, 0, gold),
      ring(-0.168, 0.196, 0.166, 0, skirt),
      ring(-0.06, 0.15, 0.12, 0, skirt),
      ring(0.03, 0.112, 0.082, 0, skirt),
    ]
    loft(b, rings, 16, { hard: true, capTop: true })
    loft(b, [ring(-0.215, 0.185, 0.155, 0, petticoat), ring(-0.19, 0.185, 0.155, 0, petticoat)], 16)
  },

  grorax(b) {
    const { skirt, trim } = CHARS.grorax
    const rings = [ring(-0.18, 0.17, 0.145, 0, skirt), ring(-0.05, 0.13, 0.11, 0, skirt), ring(0.02, 0.1, 0.078, 0, skirt)]
    loft(b, rings, 16, { hard: true, capTop: true })
    const teeth = 14
    for (let i = 0; i < teeth; i++) {
      const corner = (k: number, y: number, out: number) => around((k / teeth) * TURN, 0.172 * out, y, 0.147 * out)
      b.tri(corner(i, -0.178, 1.01), corner(i + 1, -0.178, 1.01), corner(i + 0.5, -0.13, 0.975), trim)
    }
    loft(b, [ring(-0.18, 0.172, 0.147, 0, trim), ring(-0.168, 0.168, 0.143, 0, trim)], 16)
    boxAt(b, [0, 0, 0], [0.21, 0.03, 0.17], 0x262022)
    boxAt(b, [0, 0, 0.086], [0.042, 0.036, 0.006], 0xc8ccd4)
    boxAt(b, [0, 0, 0.09], [0.028, 0.022, 0.004], 0x262022)
  },

  rageplo(b) {
    const { armor, armorShade, orange } = CHARS.rageplo
    loft(b, [ring(-0.13, 0.15, 0.12, 0, 0x2a282e), ring(0.03, 0.115, 0.088, 0, 0x2a282e)], 14, { capBottom: true, capTop: true })
    // The long plates in front and behind.
    for (const turn of [0, Math.PI]) {
      b.push(M4.rotY(turn), M4.translate(0, -0.02, 0.1), M4.rotX(0.06))
      boxAt(b, [0, -0.33, 0], [0.2, 0.68, 0.012], armor)
      boxAt(b, [0, -0.33, 0.008], [0.08, 0.66, 0.008], orange)
      boxAt(b, [0, -0.67, 0.006], [0.2, 0.022, 0.014], orange)
      b.pop()
    }
    for (const s of SIDES) {
      b.push(M4.translate(0.13 * s, -0.02, 0), M4.rotZ(0.06 * s))
      boxAt(b, [0, -0.3, 0], [0.012, 0.6, 0.14], armorShade)
      b.pop()
    }
  },

  pugrigre(b) {
    const { pants, top } = CHARS.pugrigre
    const shirt = [ring(-0.13, 0.145, 0.115, 0, top), ring(-0.11, 0.143, 0.113, 0, top), ring(0.03, 0.12, 0.088, 0, top)]
    loft(b, shirt, 14, { hard: true, capTop: true })
    loft(b, [ring(-0.1, 0.11, 0.08, 0, pants), ring(0, 0.11, 0.08, 0, pants)], 12, { capBottom: true })
  },
}

interface Cape {
  outside: Colour
  lining: Colour
  edge: Colour
  /** Half the angle that is left free in front. */
  open: number
  /** From the neck over the shoulders down to the hem. */
  rows: readonly (readonly [y: number, rx: number, rz: number])[]
}

const CAPES: Record<'pugrigre' | 'grorax', Cape> = {
  pugrigre: {
    outside: CHARS.pugrigre.cape,
    lining: CHARS.pugrigre.capeDark,
    edge: CHARS.pugrigre.gold,
    open: 0.55,
    rows: [
      [0.235, 0.13, 0.075],
      [0.18, 0.19, 0.1],
      [0.05, 0.2, 0.115],
      [-0.2, 0.21, 0.13],
      [-0.4, 0.23, 0.15],
    ],
  },
  grorax: {
    outside: 0x262024,
    lining: 0x5a1e24,
    edge: 0xf2a42c,
    open: 0.75,
    rows: [
      [0.235, 0.11, 0.075],
      [0.18, 0.16, 0.1],
      [0.05, 0.17, 0.115],
      [-0.31, 0.19, 0.13],
      [-0.62, 0.22, 0.15],
    ],
  },
}

const CAPE_COLUMNS = 16

export function capeMesh(b: Builder, who: keyof typeof CAPES): void {
  const { outside, lining, edge, open, rows } = CAPES[who]
  const angle = (i: number): number => open + (i / CAPE_COLUMNS) * (TURN - 2 * open)
  const point = (row: number, i: number, k = 1): Vec3 => {
    const [y, rx, rz] = rows[row]
    return V3.add(around(angle(i), rx * k, y, rz * k), [0, 0, -0.01])
  }
  const normal = (i: number): Vec3 => V3.norm([Math.sin(angle(i)), 0.15, Math.cos(angle(i))])
  for (let row = 0; row < rows.length - 1; row++) {
    for (let i = 0; i < CAPE_COLUMNS; i++) {
      const corners = [[row + 1, i], [row + 1, i + 1], [row, i + 1], [row, i]] // biome-ignore format: four corners
      const [p0, p1, p2, p3] = corners.map(([r, k]) => point(r, k))
      const normals = corners.map(([, k]) => normal(k))
      b.quad(p0, p1, p2, p3, outside, undefined, normals)
      const [q0, q1, q2, q3] = corners.map(([r, k]) => point(r, k, 0.97))
      const [n0, n1, n2, n3] = normals.map((n) => V3.mul(n, -1))
      b.quad(q0, q3, q2, q1, lining, undefined, [n0, n3, n2, n1])
    }
  }
  const piping = (points: Vec3[], r: number) => tube(b, points, Array(points.length).fill(r), 4, edge)
  for (const i of [0, CAPE_COLUMNS]) {
    const side = [...rows.keys()].map((row) => point(row, i))
    piping(side, 0.008)
  }
  const hem = Array.from({ length: CAPE_COLUMNS + 1 }, (_, i) => point(rows.length - 1, i))
  piping(hem, 0.009)
  if (who === 'pugrigre') collar(b)
}

/** What his cape has at the neck. */
function collar(b: Builder): void {
  const { cape, capeIn, gold } = CHARS.pugrigre
  const angle = (i: number): number => 0.9 + (i / 10) * (TURN - 1.8)
  const at = (i: number, y: number, out: number): Vec3 => around(angle(i), 0.07 * out, y, 0.062 * out)
  for (let i = 0; i < 10; i++) b.quad(at(i, 0.235, 1.3), at(i + 1, 0.235, 1.3), at(i + 1, 0.33, 1.25), at(i, 0.33, 1.25), capeIn)
  for (const s of SIDES) {
    b.push(M4.translate(0.07 * s, 0.2, 0.075), M4.rotY(0.4 * s))
    boxAt(b, [0, 0, 0], [0.05, 0.11, 0.008], cape)
    boxAt(b, [0, -0.04, 0.005], [0.054, 0.012, 0.006], gold)
    b.pop()
  }
  boxAt(b, [0, 0.215, 0.09], [0.024, 0.024, 0.01], rgb(0x2a8a6a, 0.2), M4.rotZ(Math.PI / 4))
}

export function hatMesh(b: Builder): void {
  const [felt, gold, red] = [0x3e2620, 0xf2a42c, 0xc8322c]
  b.push(M4.translate(0, 0.075, -0.005), M4.rotX(-0.12))
  b.prism(22, 0.29, 0.29, 0, 0.13, 0.125, 0.025, felt, { capBottom: true })
  loft(b, [ring(-0.004, 0.295, 0.295, 0, gold), ring(0.004, 0.295, 0.295, 0, gold)], 22)
  const band = [
    ring(0.02, 0.135, 0.13, 0, red),
    ring(0.1, 0.12, 0.115, 0, red),
    ring(0.1, 0.12, 0.115, 0, gold),
    ring(0.112, 0.116, 0.112, 0, gold),
  ]
  loft(b, band, 16, { hard: true })
  for (const a of [-0.6, 0, 0.6]) {
    b.push(M4.rotY(a))
    ellAt(b, [0, 0.062, 0.128], [0.024, 0.024, 0.006], [10, 6], rgb(gold, 0.2))
    for (const tilt of [0.78, -0.78]) boxAt(b, [0, 0.062, 0.133], [0.03, 0.006, 0.004], 0x8a2222, M4.rotZ(tilt))
    b.pop()
  }
  const crown: Vec3[] = [
    [0, 0.11, 0],
    [0, 0.2, -0.01],
    [0.01, 0.28, -0.04],
    [0.05, 0.33, -0.1],
    [0.11, 0.33, -0.15],
  ]
  tube(b, crown, [0.116, 0.08, 0.05, 0.026, 0.006], 14, felt)
  // The charm on its string.
  const string: Vec3[] = [
    [0.12, 0.05, 0.02],
    [0.17, 0, 0.02],
    [0.2, -0.06, 0.03],
  ]
  tube(b, string, [0.004, 0.004, 0.004], 4, 0x3a2a20)
  ellAt(b, [0.2, -0.085, 0.03], [0.018, 0.03, 0.01], [8, 6], rgb(0xf6c03a, 0.35))
  ellAt(b, [0.2, -0.09, 0.035], [0.01, 0.018, 0.008], [6, 5], rgb(0xf27a2a, 0.35))
  b.pop()
}

export function pauldron(b: Builder): void {
  const { armor, armorShade } = CHARS.rageplo
  ellAt(b, [0, 0, 0], [0.07, 0.05, 0.065], [10, 7], armor)
  ellAt(b, [0, -0.04, 0], [0.074, 0.03, 0.068], [10, 5], armorShade)
}

/** Three white feathers. */
export function wing(b: Builder): void {
  for (const [d, length, tilt] of [
    [0, 0.11, 0],
    [0.02, 0.085, 0.4],
    [0.04, 0.06, 0.8],
  ]) {
    b.push(M4.translate(0, 0.02, -0.02 - d), M4.rotZ(-0.2 - tilt), M4.rotY(-0.3))
    ellAt(b, [0.5 * length, 0, 0], [0.55 * length, 0.022, 0.008], [8, 5], rgb(0xfaf6f4, 0.2))
    b.pop()
  }
}
