// The spheres and ropes of planar sets.
import { dark, light } from '../../../colours.ts'
import type { Points } from '../../../pen.ts'
import { disc, fine, hole, slab, solid, star4, thick } from '../../kit.ts'
import type { IconPen } from '../../raster.ts'
import type { Pieces } from './piece.ts'

const C = {
  st: '#353164',
  stM: '#5a4c94',
  stL: '#9a8cd0',
  stP: '#c8b0ec',
  shoal: '#2e8a8a',
  shoalL: '#78d4cc',
  isl: '#4e8a52',
  islL: '#8ab478',
  sea: '#1e5c6c',
  gloam: '#3d365c',
  gloamL: '#8697c2',
  sun: '#f4a060',
  sunL: '#fde0c0',
  gold: '#e8c07a',
  pink: '#f0a8b8',
  silver: '#d6d8e8',
  silD: '#8c8ea8',
  lav: '#a89cc0',
  sandD: '#a88a62',
  blue: '#3a5a9c',
  shell: '#f6f2ea',
} as const

const CORD_SAMPLES = 6

/** A smooth path through control points. */
export function curve(points: Points, n = CORD_SAMPLES): number[] {
  const last = points.length / 2 - 1
  const at = (i: number): [number, number] => [points[2 * i]!, points[2 * i + 1]!]
  const half = (i: number, j: number): [number, number] => [(at(i)[0] + at(j)[0]) / 2, (at(i)[1] + at(j)[1]) / 2]
  const out: number[] = []
  for (let i = 0; i < last; i++) {
    const start = i ? half(i - 1, i) : at(0)
    const control = i ? at(i) : half(0, 1)
    const end = i === last - 1 ? at(last) : half(i, i + 1)
    for (let k = 0; k < n; k++) {
      const t = k / n
      for (const axis of [0, 1] as const)
        out.push((1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * control[axis] + t * t * end[axis])
    }
  }
  return [...out, ...at(last)]
}

/** A glass globe; what `inner` draws is seen in it. */
function orb(p: IconPen, cx: number, cy: number, r: number, base: string, rim: string, inner: () => void): void {
  p.ell(rim, cx + 0.6, cy + 0.8, r + 0.8, r + 0.8)
  p.ell(base, cx, cy, r, r)
  const round: number[] = []
  for (let i = 0; i < 24; i++) round.push(cx + Math.cos((i * Math.PI) / 12) * r, cy + Math.sin((i * Math.PI) / 12) * r)
  p.clipPoly(round, () => {
    inner()
    p.ell('#ffffff', cx - 0.42 * r, cy - 0.5 * r, 0.36 * r, 0.16 * r, -0.7)
    fine(p, () => p.ell('#ffffff', cx + 0.5 * r, cy + 0.56 * r, 0.18 * r, 0.08 * r, -0.7))
  })
}

const every = (path: Points, from: number, step: number, paint: (x: number, y: number) => void): void => {
  for (let i = from - 1; i < path.length / 2 - 1; i += step) paint(path[2 * i]!, path[2 * i + 1]!)
}

export const station: Pieces = {
  sphere: (p) => {
    const globe: number[] = []
    for (let i = 0; i < 10; i++)
      globe.push(16 + Math.cos(0.3 + (i * Math.PI) / 5) * 13.4, 16.6 + Math.sin(0.3 + (i * Math.PI) / 5) * 13.4)
    solid(p, C.st, globe, '#141030')
    p.clipPoly(globe, () => {
      p.poly(C.stM, [16, 16.6, 0, 22, 0, 0, 24, 0])
      p.poly(C.stL, [16, 16.6, 0, 20, 0, 8])
      p.poly(dark(C.stM, 0.2), [16, 16.6, 32, 12, 32, 32, 18, 32])
      p.poly(C.stM, [16, 16.6, 0, 24, 4, 32, 14, 32])
      fine(p, () => {
        for (const i of [0, 2, 4, 6, 8]) p.poly(C.stP, slab(16, 16.6, globe[2 * i]!, globe[2 * i + 1]!, 0.22))
      })
      thick(p, C.silver, [16, 8, 16, 3], 1.1)
      solid(p, C.silver, [15, 8, 17, 8, 18, 18, 21, 22, 21, 24, 11, 24, 11, 22, 14, 18], '#20204c')
      p.poly(C.silD, [16, 8, 17, 8, 18, 18, 21, 22, 21, 24, 16, 24])
      solid(p, C.silver, [17, 13, 24, 13, 24, 15.4, 17.4, 15.4], '#20204c')
      disc(p, '#ff6a8a', 23, 19, 2.1, 2.1, 0, '#5c1430')
      p.ell('#ffd0dc', 23, 19, 0.9, 0.9)
    })
    p.poly('#ffffff', [6, 10, 11, 5.4, 9, 11])
    star4(p, '#ffffff', 26.4, 5, 4.4, 1)
    star4(p, C.stP, 5, 27.4, 2.6, 0.7)
  },
  rope: (p) => {
    const path = curve([5, 25, 13, 28, 25, 26, 28, 17, 21, 11, 12, 13, 5.6, 6])
    const strand = (sign: number): number[] =>
      path.map((v, i) => v + sign * 0.9 * (i % 2 ? Math.sin(0.9 * i) : Math.cos(0.9 * i)))
    thick(p, C.gold, strand(1), 1.1)
    thick(p, C.pink, strand(-1), 1)
    fine(p, () => thick(p, '#fff4e0', path, 0.4))
    disc(p, dark(C.blue, 0.3), 5.4, 25, 4.4, 4.4, 0, '#101c3c')
    p.ell('#6a8ae8', 5.4, 25, 3.5, 3.5)
    p.ell('#b0c8ff', 4.4, 23.6, 1.8, 1, -0.7)
    p.ell('#ffffff', 5.4, 25.2, 1.2, 1.2)
    thick(p, C.silver, [21, 21.4, 31, 16], 1.1)
    disc(p, '#e8904a', 26.6, 18.6, 3.7)
    p.ell('#ffd0a0', 25.4, 17.4, 1.2, 0.9, -0.7)
    disc(p, '#ffe070', 16, 27.4, 1.8)
    disc(p, C.pink, 15, 12, 1.8)
    thick(p, '#ffffff', [1, 1, 5.4, 5.6], 1.2)
    disc(p, C.silver, 6.2, 6.6, 2.9, 2.9, 0, '#3c3e58')
    p.ell(C.silD, 6.2, 6.6, 1.3, 1.3)
    star4(p, '#ffffff', 28, 28, 2.8, 0.8)
  },
}

export const zequex: Pieces = {
  sphere: (p) => {
    orb(p, 16, 15, 12.4, C.shoalL, dark(C.shoal, 0.4), () => {
      p.rect(C.shoal, 0, 0, 32, 11)
      p.rect(C.shoalL, 0, 11, 32, 5)
      p.rect(C.sea, 0, 16, 32, 16)
      solid(p, C.isl, [7, 17, 10, 12, 14, 9, 18, 10.6, 21, 13, 25, 17], dark(C.isl, 0.5))
      p.poly(C.islL, [7, 17, 10, 12, 14, 9, 14.4, 17])
      for (const [x, y] of [
        [11, 11],
        [14, 8.8],
        [18, 10.2],
        [21.4, 13],
      ] as const)
        p.ell(dark(C.isl, 0.25), x, y, 1.7, 1.4)
    })
    const stand = [4, 25, 7, 22, 10, 25, 13, 22, 16, 25, 19, 22, 22, 25, 25, 22, 28, 25, 25, 30.4, 7, 30.4]
    solid(p, C.silver, stand, C.silD)
    p.clipPoly(stand, () => p.rect('#ffffff', 4, 25.4, 24, 1.2))
    fine(p, () => {
      for (const x of [7, 13, 19, 25]) {
        p.ell(C.silD, x, 27.4, 1.1, 1.1)
        p.ell(C.silver, x, 27.4, 0.5, 0.5)
      }
    })
  },
  rope: (p) => {
    const path = curve([6.4, 3, 5, 14, 10, 21, 20, 19, 27, 13, 29, 20, 23, 26])
    thick(
      p,
      C.sandD,
      path.map((v, i) => v + (i % 2 ? 0.5 : 0.2)),
      3.8,
    )
    thick(p, '#e8c486', path, 3.4)
    thick(p, C.blue, path, 1.2)
    fine(p, () => every(path, 3, 5, (x, y) => p.ell('#ffffff', x, y, 0.6, 0.6)))
    disc(p, C.shell, 8.6, 19.4, 2.1, 2.1, 0, C.sandD)
    disc(p, C.shell, 20, 19, 2.1, 2.1, 0, C.sandD)
    const scallop = [22, 22.6, 27, 25, 26.4, 29, 22.6, 31, 18, 30.6, 15.4, 27, 17, 23.4]
    solid(p, C.shell, scallop, '#7c5c40')
    p.poly(dark(C.shell, 0.18), [22, 22.6, 27, 25, 26.4, 29, 22.6, 31])
    fine(p, () => {
      for (const [x, y] of [
        [25, 29],
        [21, 30.4],
        [17, 28],
      ] as const)
        thick(p, '#c0a888', [21.6, 23.4, x, y], 0.6)
    })
    solid(p, C.shell, [3, 1, 10, 1, 9.6, 7.6, 3.2, 7.6], '#7c5c40')
    p.rect('#e87a5a', 3.1, 3.6, 6.8, 1.9)
  },
}

export const boklil: Pieces = {
  sphere: (p) => {
    orb(p, 16, 15.4, 12.4, C.gloam, dark(C.gloam, 0.4), () => {
      p.poly(C.sun, [0, 0, 18, 0, 10, 32, 0, 32])
      p.poly(C.sunL, slab(0, 16, 20, -2, 2))
      p.poly('#ffffff', slab(0, 19.4, 20, 1.4, 0.4))
      p.poly(C.gloamL, [18, 0, 21, 0, 13, 32, 10, 32])
      fine(p, () => {
        for (const [x, y] of [
          [21, 7],
          [24, 10],
          [20, 22.6],
          [25, 20],
        ] as const)
          p.rect('#ffffff', x, y, 1, 1)
      })
    })
    const band = [0, 18.4, 32, 13, 32, 16.4, 0, 21.6]
    p.poly('#2a2440', band)
    p.poly(C.silD, [0, 18.4, 32, 13, 32, 13.8, 0, 19.2])
    for (let i = 0; i < 8; i++) {
      const x = 2 + i * 3.8
      const y = 19.9 - (x * 5.2) / 32
      p.rect('#ffd070', x, y - 0.7, 1.9, 1.5)
    }
    solid(p, C.silD, [14.6, 28, 17.4, 28, 16, 31.4])
  },
  rope: (p) => {
    const path = curve([6, 7, 6, 16, 13, 17, 24, 12, 29, 18, 23, 23, 14, 21, 14, 27])
    thick(
      p,
      dark(C.lav, 0.4),
      path.map((v) => v + 0.5),
      2.6,
    )
    thick(p, C.lav, path, 2.4)
    thick(
      p,
      C.silver,
      path.map((v) => v - 0.5),
      0.8,
    )
    fine(p, () => every(path, 4, 6, (x, y) => thick(p, dark(C.lav, 0.3), [x - 0.8, y - 0.8, x + 0.8, y + 0.8], 0.5)))
    solid(p, C.silver, [13, 13.4, 17, 13.4, 17, 18.4, 13, 18.4], '#3c3e58')
    p.rect(C.silD, 14, 14.6, 2, 2.6)
    disc(p, C.gold, 14, 27.4, 3.4, 3.4, 0, '#5c4420')
    p.ell(light(C.gold, 0.3), 12.8, 26.2, 1.4, 1.1, -0.7)
    for (const a of [-155, -95, -35]) {
      const r = (a * Math.PI) / 180
      disc(p, C.shell, 7.4 + Math.cos(r) * 4.6, 7.4 + Math.sin(r) * 4.4, 3.9, 2.3, r, '#6c6480')
    }
    disc(p, C.silver, 7.4, 8.6, 4, 4, 0, C.silD)
    hole(p, 7.4, 8.6, 2.2, 2.2)
    p.ell(C.gold, 10.2, 6, 1.1, 1.1)
  },
}
