// What lies on the ground of the snow planet: light, footprints, drifts, and the depth of a chasm.
import { mix } from '../../../art/colours.ts'
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay, Variant } from '../../decor.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { area, count } from './variants.ts'

const { PI, floor, max, min, round, sin } = Math

const YOUNG_GRASS: Tones = ['#86b058', '#b8dc78', '#669448']

/** A stretch of ground with a wavy edge. */
function patch(P: TilePen, v: Variant, [fill, lit, dark]: Tones): void {
  const [tw, th] = area(v, [8, 6])
  const [w, h] = [16 * tw, 16 * th]
  const wave = (at: number, seed: number): number => round(3 + 2.5 * sin(at / 9 + seed) + 1.5 * sin(at / 4 + 2 * seed))
  for (let y = 0; y < h; y++) {
    const edge = min(y, h - 1 - y)
    const round12 = edge < 12 ? round(12 - Math.sqrt(144 - (12 - edge) ** 2)) : 0
    const left = wave(y, 1) + round12
    const right = w - wave(y, 4) - round12
    if (edge < 3) continue
    P(left, y, right - left, 1, fill)
    P(right - 1, y, 1, 1, dark)
    if (y === h - 4) P(left, y, right - left, 1, dark)
  }
  for (let i = 0; i < tw * th * 2; i++) {
    const [x, y] = [8 + floor((w - 24) * hash(i, 1, 199)), 6 + floor((h - 12) * hash(i, 2, 199))]
    P(x, y, 5 + (i % 5), 1, dark)
    P(x + 1, y - 1, 3, 1, lit)
  }
}

/** Melted snow: a film of water on the stones, deeper in some places, with the sky in it. */
function wet(P: TilePen, v: Variant, [water, sky]: Tones): void {
  const [tw, th] = area(v, [8, 6])
  const [w, h] = [16 * tw, 16 * th]
  for (let i = 0; i < max(2, (tw * th) / 3); i++) {
    const r = (n: number): number => hash(i, n + tw, 201)
    const [rx, ry] = [8 + floor(min(20, w / 4) * r(1)), 3 + floor(min(6, h / 5) * r(2))]
    const [x, y] = [rx + 2 + floor(max(1, w - 2 * rx - 4) * r(3)), ry + 2 + floor(max(1, h - 2 * ry - 4) * r(4))]
    P.g.globalAlpha = 0.22
    P.oval(x, y, rx, ry, water)
    P.g.globalAlpha = 0.34
    P.oval(x + 1, y + 1, round(0.7 * rx), round(0.6 * ry), water)
    P.g.globalAlpha = 0.7
    P(x - round(0.4 * rx), y - round(0.2 * ry), round(0.5 * rx), 1, sky)
    P(x, y + round(0.4 * ry), round(0.4 * rx), 1, sky)
  }
  P.g.globalAlpha = 1
}

/** Where lamps stand on both sides of a way from corner to corner, 20 layer pixels apart. */
function besideWay(v: Variant): (readonly [x: number, y: number])[] {
  const corners = String(v ?? '0,0 4,0')
    .split(' ')
    .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8))
  return corners.slice(1).flatMap(([x1, y1], i) => {
    const [x0, y0] = corners[i]
    const long = Math.hypot(x1 - x0, y1 - y0)
    const away = 15 / long
    return Array.from({ length: floor(long / 20) }, (_, n) => {
      const k = (20 * n) / long
      const side = n % 2 ? away : -away
      return [round(x0 + (x1 - x0) * k - (y1 - y0) * side), round(y0 + (y1 - y0) * k + (x1 - x0) * side)] as const
    })
  })
}

/** A miner's lamp on the ground. */
function smallLamp(P: TilePen, x: number, y: number): void {
  P(x - 2, y + 1, 5, 1, 'rgba(10, 12, 30, 0.4)')
  P(x - 1, y - 5, 3, 1, '#3a3440')
  P(x - 1, y - 4, 3, 4, '#ffc468')
  P(x, y - 4, 1, 3, '#fff4d0')
  P(x - 1, y, 3, 1, '#3a3440')
}

export const GROUND: Readonly<Record<string, Overlay<LandPalette>>> = {
  /** A wave of snow with the light on its left side. */
  dune: {
    w: 6,
    h: 3,
    draw(P, v, Z) {
      const [w, h] = area(v, [6, 3])
      const [cx, cy, rx, ry] = [8 * w, 8 * h, 8 * w - 1, 8 * h - 1]
      const [, lit, dark] = Z.ground
      for (let x = -rx; x <= rx; x++) {
        const top = cy - round(ry * Math.cos((PI * x) / (2 * rx)) ** 1.4 * (0.8 + 0.2 * sin(x / 9)))
        const fade = 1 - (x / rx) ** 2
        P(cx + x, top, 1, 1 + round(2 * fade), lit)
        const depth = round(ry * 0.7 * fade)
        for (let i = 2; i < depth; i++) if ((x + i) % 2 === 0 || i < depth * 0.45) P(cx + x, top + 1 + i, 1, 1, dark)
      }
    },
  },
  /** Footprints: "6,-2" leads six tiles to the right and two up. */
  steps: {
    w: 1,
    h: 1,
    draw(P, v, Z) {
      const [dx, dy] = String(v ?? '4,0')
        .split(',')
        .map(Number)
      const n = round(2 * Math.hypot(dx, dy))
      const [nx, ny] = [-dy / Math.hypot(dx, dy), dx / Math.hypot(dx, dy)]
      for (let i = 0; i <= n; i++) {
        const side = i % 2 ? 2 : -2
        const sway = 2 * sin(i / 2.7)
        const x = round(8 + (16 * dx * i) / n + nx * (side + sway))
        const y = round(8 + (16 * dy * i) / n + ny * (side + sway))
        P(x, y, 2, 2, Z.road[2])
        P(x, y, 2, 1, Z.rock[1])
      }
    },
  },
  /** A painted way to follow, from tile to tile: "0,0 16,0 16,11" shows from its end to its beginning. */
  warmline: {
    w: 18,
    h: 18,
    draw(P, v) {
      const points = String(v ?? '0,0 4,0')
        .split(' ')
        .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8))
      for (const [half, colour] of [
        [6, '#ffd25a'],
        [4, '#b8483c'],
      ] as const) {
        for (const [i, [x1, y1]] of points.slice(1).entries()) {
          const [x0, y0] = points[i]
          P(min(x0, x1) - half, min(y0, y1) - half, Math.abs(x1 - x0) + 2 * half, Math.abs(y1 - y0) + 2 * half, colour)
        }
      }
      for (const [i, [x1, y1]] of points.slice(1).entries()) {
        const [x0, y0] = points[i]
        const long = Math.hypot(x1 - x0, y1 - y0)
        const [dx, dy] = [(x0 - x1) / long, (y0 - y1) / long]
        for (let at = 12; at < long - 6; at += 20) {
          const [x, y] = [x1 + dx * at, y1 + dy * at]
          for (let k = 0; k < 4; k++) {
            for (const side of [-1, 1])
              P(round(x + dx * (3 - k) - dy * side * k) - 1, round(y + dy * (3 - k) + dx * side * k) - 1, 2, 2, '#fff4d0')
          }
        }
        // Many have walked on it.
        for (let at = 0; at < long; at += 3) {
          if (hash(at, i, 223) < 0.72) continue
          const off = floor(11 * hash(at, i, 224)) - 6
          P(round(x1 + dx * at - dy * off), round(y1 + dy * at + dx * off), 2, 1, 'rgba(150, 148, 176, 0.8)')
        }
      }
    },
    lights: (v) =>
      String(v ?? '')
        .split(' ')
        .map((corner) => corner.split(',').map(Number))
        .map(([x, y]) => [16 * x + 8, 16 * y + 8, 30, '#ffb070', 0.26, true]),
  },
  /** Breath of the boilers, where it comes up through a lid. */
  vapour: {
    w: 2,
    h: 1,
    up: 26,
    draw(P) {
      for (let i = 0; i < 16; i++) {
        const [x, y] = [10 + round(9 * hash(i, 1, 231) + 0.4 * i), 8 - 2 * i]
        P.oval(x, y, 3 + (i >> 2), 2 + (i >> 3), 'rgba(244, 246, 250, 0.2)')
      }
    },
  },
  /** Signal fires beside a way. */
  waylights: {
    w: 32,
    h: 26,
    draw(P, v) {
      for (const [x, y] of besideWay(v)) smallLamp(P, x, y)
    },
    lights: (v) => besideWay(v).map(([x, y]) => [x, y - 2, 16, '#ffb050', 0.5, true]),
  },
  /** Lamps that were carried here and put down, as many as a tile holds. */
  lampfield: {
    w: 20,
    h: 8,
    draw(P, v) {
      const [w, h] = area(v, [10, 4])
      for (let i = 0; i < 2 * w * h; i++) {
        smallLamp(P, 6 + floor((16 * w - 12) * hash(i, 1, 230)), 8 + floor(((16 * h - 10) * i) / (2 * w * h)))
      }
    },
    lights: (v) => {
      const [w, h] = area(v, [10, 4])
      return Array.from({ length: Math.ceil(w / 3) }, (_, i) => [24 + 48 * i, 8 * h, 44, '#ffb050', 0.4, true])
    },
  },
  /** Meltwater that stands in a room, and what floats on it. */
  flood: {
    w: 20,
    h: 8,
    draw(P) {
      P(0, 0, 320, 128, 'rgba(74, 124, 168, 0.56)')
      for (let i = 0; i < 90; i++) {
        const [x, y] = [floor(300 * hash(i, 1, 229)), floor(126 * hash(i, 2, 229))]
        P(x, y, 6 + floor(12 * hash(i, 3, 229)), 1, i % 3 ? 'rgba(190, 224, 244, 0.6)' : 'rgba(30, 60, 100, 0.4)')
      }
      // A slipper under a thermometer for a mast.
      P(206, 92, 14, 5, '#8a3a34')
      P(207, 91, 8, 2, '#c8645a')
      P(212, 80, 1, 12, '#f4f8fc')
      P(212, 88, 1, 3, '#e03a34')
      P(203, 98, 20, 1, 'rgba(220, 240, 250, 0.8)')
    },
  },
  /** Gutters in which iron runs from tile to tile, "0,0 6,0 6,3", and into the mould of a wheel. */
  gutter: {
    w: 18,
    h: 18,
    draw(P, v) {
      const points = String(v ?? '0,0 4,0')
        .split(' ')
        .map((corner) => corner.split(',').map((at) => 16 * Number(at) + 8))
      for (const [more, colour] of [
        [5, '#15131f'],
        [4, '#3a3648'],
        [2, '#c8441c'],
        [1, '#ff9a30'],
        [0, '#fff0a0'],
      ] as const) {
        for (const [i, [x1, y1]] of points.slice(1).entries()) {
          const [x0, y0] = points[i]
          P(min(x0, x1) - more, min(y0, y1) - more, Math.abs(x1 - x0) + 2 * more + 1, Math.abs(y1 - y0) + 2 * more + 1, colour)
        }
      }
      // Crusts of slag float on it.
      for (const [i, [x1, y1]] of points.slice(1).entries()) {
        const [x0, y0] = points[i]
        for (let t = 0.08; t < 1; t += 0.17) {
          if (hash(i, round(100 * t), 256) > 0.5) P(round(x0 + (x1 - x0) * t) - 1, round(y0 + (y1 - y0) * t) - 1, 3, 3, '#8a2c14')
        }
      }
      const [x, top] = points[points.length - 1]
      const y = top + 18
      P(x - 20, y - 10, 41, 27, '#15131f')
      P(x - 20, y - 12, 41, 26, '#6a5a58')
      P(x - 20, y - 12, 41, 1, '#a08a80')
      P(x - 17, y - 10, 35, 21, '#2c2430')
      for (let i = 0; i < 10; i++) {
        const turn = (PI * i) / 5
        P(round(x + 13 * Math.cos(turn)) - 2, round(y + 8 * sin(turn)) - 1, 5, 3, '#ff8a2a')
      }
      P.oval(x, y, 12, 7, '#ff8a2a')
      P.oval(x, y, 10, 5, '#ffc850')
      P.oval(x, y, 4, 2, '#2c2430')
      P(x - 2, top - 2, 5, 13, '#ffd860')
      P(x - 1, top - 2, 3, 13, '#fffbe0')
      for (const [dx, dy] of [
        [-9, -14],
        [8, -12],
        [-14, -6],
        [13, -4],
        [5, -19],
        [-5, -20],
      ])
        P(x + dx, y + dy, 2, 2, '#ffe890')
    },
    lights: (v) =>
      String(v ?? '')
        .split(' ')
        .map((corner) => corner.split(',').map(Number))
        .map(([x, y]) => [16 * x + 8, 16 * y + 8, 34, '#ff8030', 0.3, true]),
  },
  /** Swept snow along a wall. */
  snowbank: {
    w: 16,
    h: 1,
    draw(P, v, Z) {
      const w = 16 * count(v, 4)
      const [snow, lit, dark] = Z.cap ?? Z.ground
      for (let x = 0; x < w; x++) {
        const end = min(1, min(x, w - 1 - x) / 7)
        const h = round(end * (5 + 2 * sin(x / 6 + w) + 1.4 * sin(x / 2.3)))
        if (h < 1) continue
        P(x, 0, 1, h, snow)
        if (h > 2) P(x, h - 2, 1, 1, lit)
        P(x, h - 1, 1, 1, dark)
      }
    },
  },
  /** Ground that nobody has swept, and the grass that was under it. */
  snowfield: { w: 8, h: 6, draw: (P, v, Z) => (Z.melt ? wet(P, v, Z.melt) : patch(P, v, Z.cap ?? Z.ground)) },
  lawn: {
    w: 8,
    h: 6,
    draw(P, v) {
      patch(P, v, YOUNG_GRASS)
      // The first flowers stand together.
      const [w, h] = area(v, [8, 6])
      for (let i = 0; i < (w * h) / 2; i++) {
        const r = (n: number): number => hash(i >> 3, n, 257) + 0.12 * hash(i, n, 258)
        const [x, y] = [20 + floor((16 * w - 50) * r(1)), 14 + floor((16 * h - 36) * r(2))]
        P(x + 1, y + 2, 1, 3, '#4c7438')
        P(x, y, 3, 3, ['#a87ae0', '#ffffff', '#ffd850'][(i >> 3) % 3])
        P(x + 1, y, 1, 1, '#fff0a0')
      }
    },
  },
  /** The depth of a chasm: darker downward, with spires of ice, 'few' or many, and a little mist. */
  abyss: {
    w: 8,
    h: 8,
    draw(P, v, Z) {
      const [size, few] = String(v ?? '').split(' ')
      const [tw, th] = area(size, [8, 8])
      const [w, h] = [16 * tw, 16 * th]
      const [base, lit, dark] = Z.drop
      for (let i = 1; i <= 6; i++) P.ell(w / 2, h / 2, (w * i) / 12, (h * i) / 12, 'rgba(10, 30, 64, 0.08)')
      for (let i = 0; i < tw * th * (few ? 0.1 : 0.34); i++) {
        const r = (n: number): number => hash(i, n, 197)
        const [x, foot, half] = [floor(10 + (w - 20) * r(1)), floor(26 + (h - 34) * r(2)), 3 + floor(6 * r(3))]
        const top = foot - 14 - floor(22 * r(4))
        P.tri([x - half, foot, x, top, x + half, foot], dark)
        P.tri([x - half, foot, x, top, x, foot], base)
        P.line(x - 1, top + 4, x - half + 2, foot - 4, lit)
        // The ice has broken round its foot.
        P(x - half - 5, foot - 2, 2 * half + 10, 5, 'rgba(24, 52, 92, 0.7)')
        for (const side of [-1, 1]) {
          const wide = 2 + round(5 * r(4 + side))
          const floe = x + side * (half + 1 + wide)
          const y = foot + round(3 * r(6 + side))
          P.tri([floe - wide, y + 1, floe - 1, y - 2, floe + wide, y - 1, floe + 1, y + 2], mix(lit, '#ffffff', 0.3))
          P(floe - 1, y + 2, wide, 1, dark)
        }
      }
      for (let i = 0; i < tw * th * 0.2; i++) {
        const [x, y] = [floor(w * hash(i, 5, 197)), floor(10 + (h - 20) * hash(i, 6, 197))]
        const rx = min(x, w - x, 12 + floor(22 * hash(i, 7, 197)))
        if (rx > 6) P.oval(x, y, rx, 2, 'rgba(220, 236, 250, 0.16)')
      }
    },
  },
  /** Galleries that wind down a shaft, lamp after lamp; the lowest ones are dark already. A bridge crosses its middle. */
  galleries: {
    w: 25,
    h: 20,
    draw(P, v) {
      const [tw, th] = area(v, [25, 20])
      const [cx, cy] = [8 * tw, 8 * th]
      const seen = (y: number): boolean => y < cy - 18 || y > cy + 30
      for (let ring = 0; ring < 6; ring++) {
        const k = 1 - 0.15 * ring
        const [rx, ry] = [round((cx - 14) * k), round((cy - 14) * k * 0.9)]
        const middle = cy + 6 * ring
        const dim = (colour: string): string => mix(colour, '#060409', 0.18 * ring)
        const [wall, path, lip] = [dim('#3c2f38'), dim('#8a6c5a'), dim('#c8a078')]
        for (let y = -ry; y <= ry; y++) {
          if (!seen(middle + y)) continue
          const half = round(rx * Math.sqrt(1 - (y / (ry + 0.5)) ** 2))
          // The path along the wall, and the wall that goes down from it: on the far side all of it is seen.
          const inner = round((rx - 9) * Math.sqrt(max(0, 1 - ((y + (y < 0 ? -3 : 3)) / (ry - 4)) ** 2)))
          P(cx - half, middle + y, 2 * half + 1, 1, path)
          if (inner <= 0) continue
          P(cx - inner - 1, middle + y, 2 * inner + 3, 1, lip)
          P(cx - inner, middle + y, 2 * inner + 1, 1, wall)
        }
        // Props that hold the next wall.
        for (let i = 0; i < 40 - 4 * ring; i++) {
          const angle = PI + (PI * (i + 0.5)) / (40 - 4 * ring)
          const [x, y] = [round(cx + (rx - 12) * Math.cos(angle)), round(middle + (ry - 3) * sin(angle))]
          if (seen(y) && seen(y + 12)) P(x, y + 3, 1, 9, dim('#241b22'))
        }
        const lamps = 34 - 4 * ring
        for (let i = 0; i < lamps; i++) {
          const angle = (2 * PI * i) / lamps + ring
          if (hash(i, ring, 211) < 0.12 + 0.16 * ring) continue
          const [x, y] = [round(cx + (rx - 4) * Math.cos(angle)), round(middle + (ry - 2) * sin(angle))]
          if (!seen(y) || !seen(y - 4)) continue
          P.oval(x, y, 7, 3, `rgba(255, 170, 80, ${0.34 - 0.05 * ring})`)
          P(
            x,
            y - 3,
            ring < 3 ? 2 : 1,
            ring < 3 ? 3 : 2,
            ['#ffe0a0', '#ffc060', '#f0a040', '#c87a2c', '#8a5220', '#6a4020'][ring],
          )
        }
        // Ladders lead to the next one; on the upper ones miners push their carts.
        for (let i = 0; i < 5 && ring < 5; i++) {
          const angle = PI * (1.12 + 0.19 * i + 0.05 * (ring % 2))
          const [x, y] = [round(cx + (rx - 10) * Math.cos(angle)), round(middle + (ry - 3) * sin(angle))]
          if (!seen(y) || !seen(y + 18)) continue
          for (const side of [0, 4]) P(x + side, y, 1, 19, dim('#d0a070'))
          for (let k = 2; k < 18; k += 3) P(x, y + k, 5, 1, dim('#d0a070'))
        }
        for (let i = 0; i < 12 && ring < 3; i++) {
          const angle = (2 * PI * (i + 0.3 * ring)) / 12 + 0.2
          const [x, y] = [round(cx + (rx - 5) * Math.cos(angle)), round(middle + (ry - 2) * sin(angle))]
          if (!seen(y - 8) || !seen(y + 4)) continue
          P(x - 6, y + 1, 16, 1, 'rgba(10, 6, 12, 0.5)')
          P(x - 5, y - 8, 3, 3, dim('#e0b088'))
          P(x - 5, y - 9, 3, 1, dim('#fff4c0'))
          P(x - 6, y - 5, 5, 6, dim(i % 2 ? '#4a6a9a' : '#a04a3a'))
          P(x, y - 5, 10, 5, dim('#6a6e7c'))
          P(x, y - 5, 10, 1, dim('#a8b0be'))
          P(x + 1, y - 7, 8, 2, dim('#ff9a3a'))
          for (const k of [1, 6]) P(x + k, y, 2, 1, dim('#1c1a22'))
        }
      }
      // The bridge stands on legs that are lost in the dark.
      for (let k = 0; k < 78; k++) {
        const colour = mix('#7a5a40', '#060409', min(1, k / 70))
        for (let x = 28; x < 2 * cx - 20; x += 56) {
          for (const side of [-1, 1]) P(x + side * (8 + (k >> 3)), cy + 16 + k, 3, 1, colour)
          if (k % 24 < 2) P(x - 8 - (k >> 3), cy + 16 + k, 18 + (k >> 2), 1, colour)
        }
      }
    },
    lights: (v) => {
      const [w, h] = area(v, [25, 20])
      return [[8 * w, 8 * h, 5 * w, '#ff9a3a', 0.2, true]]
    },
  },
}
