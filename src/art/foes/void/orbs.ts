// The orbs in their whirl of vanes and plates.
import { type Brush, circle, ringBand, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/** A band along an arc that thins out toward both ends; its radius may grow from r to r2. */
export function crescent(
  p: Brush,
  colour: string,
  x: number,
  y: number,
  r: number,
  w: number,
  from: number,
  to: number,
  r2 = r,
): void {
  const points: number[] = []
  const edge = (i: number, thick: number): void => {
    const t = i / 16
    const a = from + (to - from) * t
    const out = r + (r2 - r) * t - thick * Math.max(0, Math.sin(Math.PI * t)) ** 0.6
    points.push(x + Math.cos(a) * out, y + Math.sin(a) * out)
  }
  for (let i = 0; i <= 16; i++) edge(i, 0)
  for (let i = 16; i >= 0; i--) edge(i, w)
  p.poly(colour, points)
}

interface Orb {
  plate: string
  plateL: string
  plateS: string
  vane: string
  vaneL: string
  core: string
  coreL: string
  /** The colour of its eye. */
  eye?: string
  /** Four closer plates and a horn in place of three wide ones. */
  horn?: boolean
}

const orb =
  (c: Orb): FoePainter =>
  (p, frame) => {
    // The rings turn against each other.
    const turn = frame ? 0.14 : 0
    const arc = (colour: string, r: number, w: number, from: number, to: number, r2: number): void =>
      crescent(p, colour, 50, 52, r, w, from, to, r2)
    for (const a of [-2.2, -0.2, 1.75]) {
      arc(c.vane, 26, 11, a + turn, a + 1.5 + turn, 34)
      arc(c.vaneL, 26, 3.6, a + 0.2 + turn, a + 1.2 + turn, 31)
    }
    p.ell(c.core, 50, 52, 19, 19)
    p.ell(c.coreL, 47, 49, 13, 12)
    p.clipPoly(circle(50, 52, 18.6), () => ringBand(p, c.core, 55, 57, 14, 12, 3.4, 0, 2 * Math.PI))
    for (const [x, y, k] of [
      [44, 46, 1.4],
      [55, 49, 1],
      [48, 58, 1],
      [58, 57, 1.4],
      [42, 54, 0.8],
      [52, 42, 0.8],
    ] as const) {
      p.snap('#e8ecff', x, y, k, k)
    }
    if (c.eye) {
      p.ell(c.eye, 41, 56, 4, 6, 0.4)
      p.ell('#fff8d0', 40.6, 56, 1.6, 3, 0.4)
    }
    const plates = c.horn
      ? ([
          [-3.2, 1.35],
          [-1.6, 1.25],
          [-0.1, 1.3],
          [1.45, 1.35],
        ] as const)
      : ([
          [-3.1, 1.55],
          [-1.2, 1.35],
          [0.6, 1.5],
        ] as const)
    for (const [start, span] of plates) {
      const a = start - turn
      arc(c.plateS, 29, 16, a, a + span, c.horn ? 33 : 38)
      arc(c.plate, 28, 14, a, a + span, c.horn ? 32 : 37)
      arc(c.plateL, 28.6, 4.4, a + 0.1 * span, a + 0.8 * span, c.horn ? 32 : 35.6)
    }
    if (c.horn) {
      shard(p, c.plateS, c.plate, 40, 26, 24, -1.95, 5)
      shard(p, c.plate, c.plateL, 41, 25, 21, -1.95, 3)
    }
  }

export const derizo = orb({
  plate: '#e2e2ee',
  plateL: '#ffffff',
  plateS: '#9a9ab8',
  vane: '#24249a',
  vaneL: '#4646d4',
  core: '#141458',
  coreL: '#3030ac',
})

export const vedezedari = orb({
  plate: '#5c5e6e',
  plateL: '#8e90a4',
  plateS: '#2e303c',
  vane: '#1e1e6e',
  vaneL: '#3838ac',
  core: '#12124a',
  coreL: '#3232a4',
  eye: '#ffe060',
  horn: true,
})
