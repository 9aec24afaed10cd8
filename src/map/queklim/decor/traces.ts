// What people have laid, drawn and left on the ground of the snow planet.
import { mix } from '../../../art/colours.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay, Variant } from '../../decor.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { area } from './variants.ts'

const { PI, floor, round, sin } = Math

/** Where a beam begins and ends, in layer pixels; "0,0 4,2" in tiles. */
function fromTo(v: Variant): readonly (readonly [x: number, y: number])[] {
  const ends = String(v ?? '0,0 4,2').split(' ')
  return ends.slice(0, 2).map((end) => {
    const [x, y] = end.split(',')
    return [16 * Number(x) + 8, 16 * Number(y) + 8]
  })
}

export const TRACES: Readonly<Record<string, Overlay<LandPalette>>> = {
  /** The sun that the square is laid with, rubbed pale by fourteen years of standing about. */
  sunstones: {
    w: 11,
    h: 7,
    draw(P, _v, Z) {
      const [stone, lit, dark] = Z.ground3
      const [gold, clay, pale] = [mix(stone, '#e0a040', 0.42), mix(stone, '#b8603c', 0.34), mix(stone, lit, 0.8)]
      const joint = mix(stone, dark, 0.8)
      const [cx, cy] = [88, 56]
      P.oval(cx, cy, 86, 54, joint)
      P.oval(cx, cy, 84, 53, pale)
      P.oval(cx, cy, 79, 49, joint)
      P.oval(cx, cy, 78, 48, stone)
      for (let ray = 0; ray < 14; ray++) {
        const angle = (2 * PI * ray) / 14
        const at = (turn: number, r: number): number[] => [cx + r * Math.cos(angle + turn), cy + 0.62 * r * sin(angle + turn)]
        P.tri([...at(-0.2, 36), ...at(0, ray % 2 ? 62 : 74), ...at(0.2, 36)], ray % 2 ? clay : gold)
      }
      P.oval(cx, cy, 34, 21, joint)
      P.oval(cx, cy, 33, 20, gold)
      P.oval(cx, cy, 27, 16, mix(gold, lit, 0.4))
      // It smiles.
      for (const side of [-1, 1]) P(cx + 9 * side - 1, cy - 6, 3, 3, joint)
      P.arc(cx, cy, 13, 8, 0.4, PI - 0.4, joint)
      // Every slab has a joint.
      for (let i = 0; i < 120; i++) {
        const [x, y] = [floor(170 * hash(i, 1, 255)), floor(108 * hash(i, 2, 255))]
        if (((x - cx + 3) / 80) ** 2 + ((y - cy) / 50) ** 2 < 1) P(x + 3, y, 2 + (i % 4), 1, joint)
      }
    },
  },
  /** Frost that has grown over the paved sun, ray by ray. */
  frostsun: {
    w: 11,
    h: 7,
    draw(P) {
      const at = (turn: number, r: number): [number, number] => [round(88 + r * Math.cos(turn)), round(56 + 0.62 * r * sin(turn))]
      P.ell(88, 56, 60, 37, 'rgba(190, 226, 255, 0.16)')
      P.ell(88, 56, 36, 22, 'rgba(210, 238, 255, 0.26)')
      for (let ray = 0; ray < 12; ray++) {
        const turn = (PI * ray) / 6
        const long = ray % 2 ? 58 : 78
        P.line(...at(turn, 12), ...at(turn, long), 'rgba(214, 240, 255, 0.8)', ray % 2 ? 1 : 2)
        for (let r = 24; r < long; r += 11) {
          for (const side of [-1, 1]) P.line(...at(turn, r), ...at(turn + (side * 5) / r, r + 9), 'rgba(236, 250, 255, 0.75)')
        }
      }
    },
    lights: () => [[88, 56, 84, '#a8dcff', 0.28]],
  },
  /** Somebody lay down here and waved. */
  snowangel: {
    w: 2,
    h: 2,
    draw(P, _v, Z) {
      const [, lit, dark] = Z.cap ?? Z.ground
      const hollow = mix(dark, '#5a76a4', 0.3)
      P.oval(16, 6, 3, 3, hollow)
      P.oval(16, 16, 4, 7, hollow)
      for (const side of [-1, 1]) {
        P.tri([16, 10, 16 + 13 * side, 5, 16 + 14 * side, 13, 16, 15], hollow)
        P.tri([16, 19, 16 + 2 * side, 28, 16 + 10 * side, 27, 16 + 3 * side, 17], hollow)
        P.line(16 + 13 * side, 13, 16 + 4 * side, 15, lit)
      }
      P(13, 9, 7, 1, lit)
      P(8, 28, 16, 1, lit)
    },
  },
  /** What a feast leaves on the stones. */
  confetti: {
    w: 18,
    h: 7,
    draw(P, v) {
      const [w, h] = area(v, [16, 7])
      for (let i = 0; i < 2 * w * h; i++) {
        const [x, y] = [floor((16 * w - 4) * hash(i, 1, 259)), floor((16 * h - 2) * hash(i, 2, 259))]
        P(x, y, i % 3 ? 2 : 1, 1, ['#e85a5a', '#ffd040', '#5aa8e8', '#ffffff', '#6ac87a'][i % 5])
      }
    },
  },
  /** A rainbow over two clouds, in chalk. */
  rainbow: {
    w: 5,
    h: 3,
    draw(P) {
      for (const [i, colour] of ['#e86a6a', '#f0a050', '#f0dc6a', '#7ad08a', '#6aa8e8', '#a88ae0'].entries()) {
        for (const k of [0, 1]) P.arc(40, 40, 34 - 3 * i - k, 32 - 3 * i - k, PI, 2 * PI, colour)
      }
      for (const x of [12, 68]) {
        P.oval(x, 41, 10, 4, 'rgba(250, 248, 255, 0.9)')
        P.oval(x - 2, 37, 6, 4, 'rgba(250, 248, 255, 0.9)')
      }
    },
  },
  /** Light that falls out of an open door onto the ground before it. */
  doorlight: {
    w: 4,
    h: 3,
    draw(P) {
      for (const [grow, a] of [
        [0, 0.2],
        [5, 0.22],
        [9, 0.26],
      ])
        P.tri(
          [24 + grow / 3, 0, 40 - grow / 3, 0, 60 - grow, 46 - 2 * grow, 4 + grow, 46 - 2 * grow],
          `rgba(255, 214, 130, ${a})`,
        )
    },
    lights: () => [[32, 12, 44, '#ffd080', 0.34]],
  },
  /** A window in a roof, 'dark' or over a lamp, with or without a 'cat'. */
  skylight: {
    w: 3,
    h: 2,
    draw(P, v, Z) {
      const dark = v === 'dark'
      P(3, 5, 34, 24, Z.edge)
      P(4, 3, 32, 24, Z.trim[1])
      P(4, 3, 32, 1, Z.trim[0])
      for (const x of [6, 16, 26]) {
        P(x, 5, 8, 20, dark ? Z.glass[0] : '#f0b460')
        P(x, 5, 8, 9, dark ? Z.glass[1] : '#ffdc98')
        P(x, 14, 8, 1, Z.trim[1])
        P(x + 1, 6, 2, 5, dark ? '#8a90c0' : '#fff8e0')
      }
      P(3, 27, 34, 2, Z.cap?.[0] ?? Z.trim[0])
      if (v !== 'cat') return
      // Warm glass is where a cat sits.
      P(39, 20, 6, 8, '#14121e')
      P(38, 15, 7, 6, '#14121e')
      for (const x of [38, 43]) P(x, 13, 2, 2, '#14121e')
      P(39, 17, 1, 1, '#ffe070')
      P(42, 17, 1, 1, '#ffe070')
      P(45, 22, 2, 5, '#14121e')
    },
    lights: (v) => (v === 'dark' ? [] : [[20, 14, 46, '#ffb860', 0.4]]),
  },
  /** The sun of the feast in light tubes, as wide as a house. A third of them still burn. */
  neonsun: {
    w: 6,
    h: 4,
    draw(P, _v, Z) {
      const [cx, cy] = [48, 34]
      P(3, 2, 92, 61, '#0c0a18')
      P(2, 0, 92, 60, '#2e2a4a')
      P(4, 2, 88, 56, '#14122a')
      P(2, 0, 92, 1, Z.cap?.[0] ?? '#4a4670')
      const tube = (x0: number, y0: number, x1: number, y1: number, [main, lit]: readonly [string, string]): void => {
        P.line(x0, y0, x1, y1, main, 3)
        P.line(x0, y0, x1, y1, lit)
      }
      for (let i = 0; i < 14; i++) {
        const angle = (PI * i) / 7
        const at = (r: number): [number, number] => [Math.round(cx + 1.35 * r * Math.cos(angle)), Math.round(cy + r * sin(angle))]
        const colours =
          i % 5 === 3
            ? (['#4a3a5c', '#5e4a70'] as const)
            : i % 2
              ? (['#ff5aa8', '#ffd0e8'] as const)
              : (['#ffb040', '#fff4c8'] as const)
        tube(...at(19), ...at(i % 2 ? 26 : 30), colours)
      }
      for (const [r, colour] of [
        [15, '#ffb040'],
        [14, '#fff4c8'],
        [13, '#ffb040'],
      ] as const)
        P.ring(cx, cy, Math.round(1.3 * r), r, colour)
      for (const side of [-1, 1]) P(cx + 7 * side - 1, cy - 5, 3, 4, '#ffe8a0')
      P.arc(cx, cy, 10, 7, 0.4, PI - 0.4, '#ff5aa8')
      P.arc(cx, cy + 1, 10, 7, 0.4, PI - 0.4, '#ffd0e8')
    },
    lights: () => [
      [48, 34, 70, '#ffb050', 0.4],
      [48, 60, 60, '#ff5aa8', 0.22],
    ],
  },
  /** Hopscotch, a sun, and the way to a treasure. */
  chalkings: {
    w: 6,
    h: 3,
    draw(P) {
      const [white, pink, blue] = ['rgba(250, 246, 236, 0.75)', 'rgba(255, 170, 180, 0.8)', 'rgba(160, 210, 255, 0.8)']
      const frame = (x: number, y: number, colour: string): void => {
        P(x, y, 10, 1, colour)
        P(x, y + 9, 10, 1, colour)
        P(x, y, 1, 10, colour)
        P(x + 9, y, 1, 10, colour)
      }
      for (const [i, [x, y]] of [
        [2, 14],
        [12, 9],
        [12, 19],
        [22, 14],
        [32, 9],
        [32, 19],
        [42, 14],
      ].entries()) {
        frame(x, y, i % 3 === 1 ? pink : white)
        P(x + 4, y + 3, 2, 4, i % 2 ? blue : white)
      }
      P.ring(66, 10, 5, 5, pink)
      for (let i = 0; i < 8; i++) {
        const [dx, dy] = [Math.cos((PI * i) / 4), sin((PI * i) / 4)]
        P.line(Math.round(66 + 7 * dx), Math.round(10 + 7 * dy), Math.round(66 + 10 * dx), Math.round(10 + 10 * dy), pink)
      }
      for (let x = 56; x < 84; x += 4) P(x, Math.round(32 + 4 * sin(x / 5)), 2, 1, white)
      P.line(85, 28, 91, 34, pink, 2)
      P.line(91, 28, 85, 34, pink, 2)
    },
  },
  /** Somebody looks for somebody with a lantern. */
  searchlight: {
    w: 14,
    h: 10,
    draw(P, v) {
      const [[x0, y0], [x1, y1]] = fromTo(v)
      const long = Math.hypot(x1 - x0, y1 - y0)
      const [nx, ny] = [(y1 - y0) / long, (x0 - x1) / long]
      for (const [grow, a] of [
        [0, 0.2],
        [6, 0.2],
        [11, 0.24],
      ]) {
        const [rx, ry] = [32 - grow, 20 - grow]
        P.ell(x1, y1, rx, ry, `rgba(255, 236, 170, ${a})`)
        const half = Math.hypot(nx * rx, ny * ry)
        P.tri([x0, y0, x1 + nx * half, y1 + ny * half, x1 - nx * half, y1 - ny * half], `rgba(255, 236, 170, ${0.7 * a})`)
      }
      if (!String(v).endsWith('roof')) return
      // A lamp on a roof, on legs.
      P.line(x0, y0, x0 - 5, y0 + 10, '#1c1e2a', 2)
      P.line(x0, y0, x0 + 5, y0 + 10, '#1c1e2a', 2)
      P.oval(x0, y0, 7, 7, '#1c1e2a')
      P.oval(x0, y0, 5, 5, '#ffe8a0')
      P.oval(x0, y0, 3, 3, '#ffffff')
    },
    lights(v) {
      const [from, to] = fromTo(v)
      return [
        [...to, 60, '#ffe4a0', 0.32, true],
        [...from, 22, '#fff0c0', 0.6],
      ]
    },
  },
  /** What a window throws onto the snow, with the child who stands in it. */
  windowlight: {
    w: 5,
    h: 4,
    draw(P) {
      for (let y = 0; y < 54; y++) {
        const half = 9 + round(0.36 * y)
        const a = (0.62 * (1 - y / 70)).toFixed(2)
        for (const side of [-half, 2]) P(40 + side, y, half - 2, y > 24 && y < 28 ? 0 : 1, `rgba(255, 196, 104, ${a})`)
      }
      const shade = 'rgba(38, 30, 72, 0.62)'
      // A bobble hat, a round head, and both arms in the air.
      P.oval(40, 27, 2, 2, shade)
      P.oval(40, 35, 7, 6, shade)
      P.tri([35, 42, 45, 42, 48, 55, 32, 55], shade)
      for (const side of [-1, 1]) P.line(40 + 5 * side, 44, 40 + 12 * side, 38, shade, 2)
    },
    lights: () => [[40, 24, 58, '#ffb050', 0.4]],
  },
  /** The towers of the city's gate from within, and the lamps that show the way out. */
  gatetowers: {
    w: 13,
    h: 3,
    draw(P, _v, Z) {
      const [stone, lit, dark] = ['#76809a', '#a4aec6', '#4a5268']
      const cap = Z.cap?.[0] ?? lit
      for (const x of [20, 132]) {
        P(x - 3, 8, 62, 40, dark)
        P(x, 7, 56, 41, stone)
        for (let y = 20; y < 48; y += 7) {
          P(x, y, 56, 1, dark)
          for (let k = y % 2 ? 4 : 11; k < 56; k += 14) P(x + k, y, 1, 7, dark)
        }
        for (let k = 0; k < 56; k += 12) {
          P(x + k, 1, 8, 8, stone)
          P(x + k, 1, 2, 8, lit)
          P(x + k, 0, 8, 3, cap)
        }
        P(x, 8, 56, 2, lit)
        P(x, 13, 56, 3, dark)
        for (const k of [12, 36]) {
          P(x + k, 20, 9, 15, dark)
          P(x + k + 1, 21, 7, 13, Z.lit)
          P(x + k + 1, 21, 7, 4, '#fff0c8')
          P(x + k + 4, 21, 1, 13, dark)
        }
      }
    },
    lights: () => [
      [48, 30, 46, '#ffc878', 0.4],
      [160, 30, 46, '#ffc878', 0.4],
      [104, 24, 60, '#ffd89a', 0.4],
    ],
  },
}
