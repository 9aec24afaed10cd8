// What walking machines are built of: a dome on jointed legs with a lamp under it.
import { type Brush, seg, shard } from '../kit.ts'

export const AUTO = {
  K: '#1e2026',
  Kh: '#3e424c',
  Kl: '#62666f',
  Kd: '#0e0f12',
  B: '#6a7ad0',
  Bh: '#9ca8ec',
  Bs: '#4a58a8',
  Bd: '#2c3674',
} as const

/** One claw of a foot; the lit one is in front. */
export type Claw = readonly [angle: number, length: number, w: number, lit: boolean]

/** A leg through its joints, with claws at the last one. */
export function autoLeg(p: Brush, joints: readonly (readonly [x: number, y: number])[], claws: readonly Claw[]): void {
  joints.forEach(([x, y], i) => {
    const next = joints[i + 1]
    if (!next) return
    seg(p, AUTO.K, x, y, ...next, 5)
    seg(p, AUTO.Kh, x, y - 1.2, next[0], next[1] - 1.2, 1.2)
  })
  for (const [x, y] of joints) {
    p.ell(AUTO.K, x, y, 3.4, 3.4)
    p.ell(AUTO.Kl, x, y, 1.7, 1.7)
    p.ell(AUTO.K, x, y, 0.7, 0.7)
  }
  const [x, y] = joints.at(-1)!
  for (const [angle, length, w, lit] of claws) {
    shard(p, lit ? AUTO.B : AUTO.Bs, lit ? AUTO.Bh : undefined, x, y + 1, length, angle, w)
  }
  for (const [angle, length] of claws) {
    const reach = 0.92 * length
    p.snap(AUTO.Bd, x + Math.cos(angle) * reach - 0.6, y + 1 + Math.sin(angle) * reach - 0.6, 1.2, 1.2)
  }
}

export function autoDome(p: Brush, x: number, y: number): void {
  p.ell(AUTO.K, x, y, 14.6, 12.4)
  p.ell('#3a3c44', x, y - 1, 13.2, 11)
  p.ell('#5a5e6a', x - 5.4, y - 5.4, 6.6, 4)
  p.poly(AUTO.Kd, [x - 13, y - 4, x + 13, y - 4, x + 11, y, x - 11, y])
}

export function autoBulb(p: Brush, x: number, y: number): void {
  const cage = '#b8bcc8'
  seg(p, cage, x - 4.6, y - 4, x - 4.2, y + 4, 1.3)
  seg(p, cage, x + 4.4, y - 4, x + 4, y + 4, 1.3)
  seg(p, cage, x - 4.2, y + 4, x + 4, y + 4, 1.3)
  p.ell('#9ea2ae', x, y + 0.4, 3.8, 3.4)
  p.ell('#f2f2f6', x, y, 3.2, 2.8)
  p.ell('#ffffff', x - 1, y - 1, 1.2, 1)
}
