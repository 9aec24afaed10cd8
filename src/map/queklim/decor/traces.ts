// What people have laid, drawn and left on the ground of the snow planet.
import { mix } from '../../../art/colours.ts'
import { hash } from '../../../core/math.ts'
import type { Overlay, Variant } from '../../decor.ts'
import type { LandPalette } from '../../lands/kit.ts'
import { area } from './variants.ts'

const { PI, floor, round, sin } = Math

/** Where a beam begins and ends, in layer pixels; "0,0 4,2" in tiles. */
function fromTo(v: Variant): readonly (readonly [x: number, y: number])[] {
  // Two ends have to be given, since the callers unpack both. A third word is cut off by the
  // slice, which lets "0,0 4,2 roof" carry the kind of lamp as well. Adding 8 moves from a tile's
  // corner to its middle: "4,2" becomes (72, 40).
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
      // The colours are mixed out of the ground's own stone, so the sun changes with the palette
      // of the land.
      const [gold, clay, pale] = [mix(stone, '#f0a028', 0.6), mix(stone, '#c0502c', 0.5), mix(stone, lit, 0.8)]
      const joint = mix(stone, dark, 0.8)
      const [cx, cy] = [88, 56]
      P.oval(cx, cy, 86, 54, joint)
      P.oval(cx, cy, 84, 53, pale)
      P.oval(cx, cy, 79, 49, joint)
      P.oval(cx, cy, 78, 48, stone)
      for (let ray = 0; ray < 14; ray++) {
        const angle = (2 * PI * ray) / 14
        // A point at a distance from the centre, turned away from the middle of the ray. Heights
        // shrink to 0.62, which makes the circle lie flat on the square.
        const at = (turn: number, r: number): number[] => [cx + r * Math.cos(angle + turn), cy + 0.62 * r * sin(angle + turn)]
        // Long gold rays and short clay ones take turns, and fourteen being even, the pattern
        // closes without two alike side by side. They start at 36, just outside the disc of 34
        // drawn next, and the longest ends at 74, within the stone oval of 78.
        P.tri([...at(-0.2, 36), ...at(0, ray % 2 ? 62 : 74), ...at(0.2, 36)], ray % 2 ? clay : gold)
      }
      P.oval(cx, cy, 34, 21, joint)
      P.oval(cx, cy, 33, 20, gold)
      P.oval(cx, cy, 27, 16, mix(gold, lit, 0.4))
      // It smiles.
      for (const side of [-1, 1]) P(cx + 9 * side - 1, cy - 6, 3, 3, joint)
      // Rows grow downwards, so angles between 0 and PI lie in the lower half; 0.4 off either end
      // keeps the mouth from becoming a full half circle.
      P.arc(cx, cy, 13, 8, 0.4, PI - 0.4, joint)
      // Every slab has a joint.
      for (let i = 0; i < 120; i++) {
        const [x, y] = [floor(170 * hash(i, 1, 255)), floor(108 * hash(i, 2, 255))]
        // The test uses x + 3, the place where the joint really begins. It keeps the starts inside
        // an ellipse of 80 by 50, so that a joint of up to 5 pixels does not run over the rim.
        if (((x - cx + 3) / 80) ** 2 + ((y - cy) / 50) ** 2 < 1) P(x + 3, y, 2 + (i % 4), 1, joint)
      }
    },
  },
  /** Frost that has grown over the paved sun, ray by ray. */
  frostsun: {
    w: 11,
    h: 7,
    draw(P) {
      // Centre and flattening are the same as in `sunstones`, which has the same size in tiles, so
      // that the frost lies squarely over it. Move one and the other has to follow.
      const at = (turn: number, r: number): [number, number] => [round(88 + r * Math.cos(turn)), round(56 + 0.62 * r * sin(turn))]
      P.ell(88, 56, 60, 37, 'rgba(190, 226, 255, 0.16)')
      P.ell(88, 56, 36, 22, 'rgba(210, 238, 255, 0.26)')
      for (let ray = 0; ray < 12; ray++) {
        const turn = (PI * ray) / 6
        const long = ray % 2 ? 58 : 78
        P.line(...at(turn, 12), ...at(turn, long), 'rgba(214, 240, 255, 0.8)', ray % 2 ? 1 : 2)
        for (let r = 24; r < long; r += 11) {
          // Barbs lean 5 / r radians to either side. Dividing by r keeps their spread nearly even
          // along the ray: at r 24 the tip is about 7 pixels off the ray, at r 68 about 6, before
          // the flattening. With a fixed angle the outer ones would gape.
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
      // A land without a snow cap falls back to its plain ground colours. The hollow is mixed from
      // the dark one with some blue.
      const [, lit, dark] = Z.cap ?? Z.ground
      const hollow = mix(dark, '#5a76a4', 0.3)
      P.oval(16, 6, 3, 3, hollow)
      P.oval(16, 16, 4, 7, hollow)
      // One wing and one half of the skirt are written down, and the sign mirrors them about x 16.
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
      // Two pieces fall on each tile, so 10 by 5 tiles get 100. The 4 and the 2 taken off the size
      // hold back the starting points from the right and lower edges.
      for (let i = 0; i < 2 * w * h; i++) {
        const [x, y] = [floor((16 * w - 4) * hash(i, 1, 259)), floor((16 * h - 2) * hash(i, 2, 259))]
        // Width goes by threes and colour by fives; as these share no factor, every colour comes
        // in both widths.
        P(x, y, i % 3 ? 2 : 1, 1, ['#e85a5a', '#ffd040', '#5aa8e8', '#ffffff', '#6ac87a'][i % 5])
      }
    },
  },
  /** A rainbow over two clouds, in chalk. */
  rainbow: {
    w: 6,
    h: 3,
    draw(P) {
      // It lies on the stones, so it is low and wide; chalk skips their joints.
      for (const [i, colour] of ['#ff7a7a', '#ffb060', '#ffec80', '#8ae89a', '#7ab8ff', '#b89aff'].entries()) {
        // The angle runs from PI to 2 PI, the upper half. Six bands 4 pixels apart start at radius
        // 42, so the outermost foot stands at x 6 and the innermost at x 26.
        for (let k = 0; k < 300; k++) {
          const angle = PI + (PI * k) / 300
          const r = 42 - 4 * i
          const [x, y] = [round(48 + r * Math.cos(angle)), round(36 + 0.56 * r * sin(angle))]
          // The chalk's gaps hang on the rounded pixel, not on k. Several steps can land on one
          // pixel, and they have to agree, or a later step would fill a gap that an earlier one
          // left. Every eighth row stays bare for the joints.
          if (hash(x, y, 263) > 0.2 && y % 8) P(x, y, 2, 1, colour)
        }
      }
      // Clouds are one curl after another.
      const white = 'rgba(255, 252, 244, 0.85)'
      // The clouds come after the arch and hide its feet. Each curl runs a little past a half
      // circle at both ends.
      for (const x of [14, 82]) {
        for (const [dx, dy, r] of [
          [-7, 0, 4],
          [0, -2, 6],
          [7, 0, 4],
        ])
          P.arc(x + dx, 38 + dy, r, round(0.7 * r), PI * 0.9, PI * 2.1, white)
        P(x - 11, 39, 22, 1, white)
      }
      // Three pieces are left.
      for (const [x, y, colour] of [
        [40, 43, '#ff7a7a'],
        [47, 45, '#7ab8ff'],
        [54, 42, '#ffec80'],
      ] as const) {
        // A dark row under each piece gives it thickness and sets it apart from the flat chalk.
        P(x, y + 1, 5, 1, 'rgba(10, 8, 40, 0.4)')
        P(x, y, 5, 1, colour)
      }
    },
  },
  /** Light that falls out of an open door onto the ground before it. */
  doorlight: {
    w: 4,
    h: 3,
    up: 16,
    draw(P, v) {
      // Three sheets lie over one another, each narrower and shorter than the last: they end at
      // rows 46, 36 and 28. Their opacities add up to about 0.54 near the door, while the
      // outermost fringe keeps 0.2.
      for (const [grow, a] of [
        [0, 0.2],
        [5, 0.22],
        [9, 0.26],
      ])
        P.tri(
          [24 + grow / 3, 0, 40 - grow / 3, 0, 60 - grow, 46 - 2 * grow, 4 + grow, 46 - 2 * grow],
          `rgba(255, 214, 130, ${a})`,
        )
      // Without a variant there is light alone, for a door that is drawn elsewhere or not at all.
      // With one, the doorway goes into the 16 rows above the tiles, at negative y, which `up`
      // makes room for.
      if (!v) return
      // The door stands open, with those who are in it.
      const [dark, shade] = ['#4a2a20', 'rgba(52, 26, 50, 0.62)']
      P(23, -16, 18, 16, dark)
      P(25, -14, 14, 14, '#ffcf7a')
      P(25, -14, 14, 4, '#fff0c0')
      P(25, -2, 14, 2, '#ffe6a8')
      // 'dance' puts two people in the door, other variants one. The shadows further down make the
      // same choice and have to match this number.
      const people = v === 'dance' ? [28, 35] : [32]
      for (const x of people) {
        P(x - 1, -11, 3, 3, dark)
        P(x - 2, -8, 5, 5, '#8a3a34')
        P(x - 1, -3, 1, 3, dark)
        P(x + 1, -3, 1, 3, dark)
      }
      // Their shadows are large on the stones.
      const shadow = (x: number, y: number, skirt = false): void => {
        // Head, body and legs reach 28 rows below y - a dancer at 17 ends on row 45, just inside
        // the light, which stops at 46. A skirt widens the hem by 5 pixels on either side.
        P.oval(x, y, 4, 4, shade)
        P.tri([x - 4, y + 5, x + 5, y + 5, x + (skirt ? 10 : 5), y + 23, x - (skirt ? 9 : 4), y + 23], shade)
        for (const side of [-3, 2]) P(x + side, y + 23, 2, 5, shade)
      }
      if (v === 'dance') {
        shadow(35, 17, true)
        shadow(56, 17)
        // The raised arms of the two meet at (46, 15), so they hold hands.
        P.line(39, 23, 46, 15, shade, 2)
        P.line(46, 15, 52, 23, shade, 2)
        P.line(31, 23, 24, 27, shade, 2)
      } else {
        shadow(47, 7)
        P.line(51, 13, 57, 4, shade, 2)
      }
    },
    lights: () => [[32, 12, 44, '#ffd080', 0.34]],
  },
  /** A window in a roof, 'dark' or over a lamp, with or without a 'cat'. */
  skylight: {
    w: 3,
    h: 2,
    draw(P, v, Z) {
      const dark = v === 'dark'
      // The frame carries the land's snow where there is a cap, otherwise its trim colour.
      const snow = Z.cap?.[0] ?? Z.trim[0]
      // It stands up from the shingles, and one looks down through it.
      P(5, 7, 39, 23, 'rgba(4, 4, 18, 0.6)')
      P(1, 3, 38, 22, Z.trim[0])
      P(1, 22, 38, 4, Z.trim[1])
      P(3, 5, 34, 16, dark ? '#161a38' : '#9a5c28')
      if (dark) {
        for (let x = 4; x < 32; x += 9) P.line(x, 19, x + 7, 6, '#4a5a8e', 2)
      } else {
        // The floorboards come before the furniture, which then covers them.
        for (let y = 8; y < 20; y += 4) P(3, y, 34, 1, '#8e5420')
        if (v === 'cat') {
          // A bed, as it was left.
          P(5, 7, 18, 12, '#5a3018')
          P(6, 8, 16, 10, '#3c6ca8')
          for (let x = 12; x < 22; x += 4) P(x, 8, 2, 10, '#6a9cd0')
          P(6, 9, 5, 8, '#f8f0e0')
        } else {
          P.oval(17, 13, 13, 6, '#2e6a6c')
          P.ring(17, 13, 12, 5, '#e8c070')
          P.oval(17, 13, 7, 4, '#5a3018')
          P.oval(17, 12, 7, 4, '#f4ead8')
          P.oval(17, 12, 2, 1, '#ffc040')
          for (const x of [12, 21]) P(x, 11, 2, 2, '#c8503c')
          P(30, 8, 6, 6, '#5a3018')
          P(31, 9, 4, 4, '#c8503c')
        }
      }
      // The bars go over the room, because one looks at it through them; the snow follows, and the
      // cat last of all, since it sits outside on the glass.
      for (const x of [13, 25]) P(x, 5, 1, 16, Z.trim[1])
      P(0, 1, 40, 3, snow)
      P.tri([0, 3, 9, 3, 0, 12], snow)
      P.tri([39, 3, 33, 3, 39, 9], snow)
      if (v !== 'cat') return
      // Warm glass is where a cat sits.
      P(27, 12, 7, 9, '#14121e')
      P(27, 6, 7, 6, '#14121e')
      for (const x of [27, 32]) P(x, 4, 2, 2, '#14121e')
      P(28, 8, 1, 1, '#ffe070')
      P(31, 8, 1, 1, '#ffe070')
      P(34, 19, 7, 2, '#14121e')
    },
    // A dark window gives no light. A lit one has two on the same spot, a strong small one and a
    // weak wide one, so that the glow fades slowly.
    lights: (v) =>
      v === 'dark'
        ? []
        : [
            [20, 13, 34, '#ffb860', 0.4],
            [20, 13, 64, '#ff9a50', 0.2],
          ],
  },
  /** The sun of the feast in light tubes, as wide as a house. A third of them still burn. */
  neonsun: {
    w: 7,
    h: 5,
    draw(P, _v, Z) {
      const [cx, cy] = [48, 30]
      // It stands on the roof on legs of its own, and its shadow lies behind them.
      P.tri([8, 60, 94, 60, 108, 78, 22, 78], 'rgba(4, 4, 18, 0.55)')
      for (const x of [12, 46, 80]) {
        P.line(x, 58, x - 5, 74, '#5a5670', 2)
        P.line(x, 58, x + 6, 70, '#3a3650', 2)
        P(x - 7, 74, 6, 2, Z.cap?.[0] ?? '#4a4670')
      }
      P(2, 0, 92, 60, '#2e2a4a')
      P(4, 2, 88, 56, '#14122a')
      P(2, 58, 92, 3, '#4a4670')
      P(2, -1, 92, 3, Z.cap?.[0] ?? '#4a4670')
      // A tube is a line of 3 pixels with a bright core of 1 on top; the order matters, as the
      // wide line would bury the core.
      const tube = (x0: number, y0: number, x1: number, y1: number, [main, lit]: readonly [string, string]): void => {
        P.line(x0, y0, x1, y1, main, 3)
        P.line(x0, y0, x1, y1, lit)
      }
      for (let i = 0; i < 14; i++) {
        const angle = (PI * i) / 7
        // Widths are stretched by 1.35, so the sun fills a board that is wider than high. The
        // rings below use nearly the same factor.
        const at = (r: number): [number, number] => [Math.round(cx + 1.35 * r * Math.cos(angle)), Math.round(cy + r * sin(angle))]
        const colours =
          i % 5 === 3
            ? (['#4a3a5c', '#5e4a70'] as const)
            : i % 2
              ? (['#ff5aa8', '#ffd0e8'] as const)
              : (['#ffb040', '#fff4c8'] as const)
        tube(...at(19), ...at(i % 2 ? 26 : 30), colours)
      }
      // The pale ring lies between two amber ones and reads as the core of a single round tube.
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
    // The second light hangs below the board, which ends at row 61, and colours the roof in front
    // of it.
    lights: () => [
      [48, 30, 70, '#ffb050', 0.4],
      [48, 70, 60, '#ff5aa8', 0.26],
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
        // Boxes 1 and 4 are the upper ones of the two pairs, and those are pink. The list
        // alternates one box and two, each step 10 pixels to the right, so neighbours touch.
        frame(x, y, i % 3 === 1 ? pink : white)
        P(x + 4, y + 3, 2, 4, i % 2 ? blue : white)
      }
      P.ring(66, 10, 5, 5, pink)
      for (let i = 0; i < 8; i++) {
        const [dx, dy] = [Math.cos((PI * i) / 4), sin((PI * i) / 4)]
        P.line(Math.round(66 + 7 * dx), Math.round(10 + 7 * dy), Math.round(66 + 10 * dx), Math.round(10 + 10 * dy), pink)
      }
      // Seven dashes wind along a sine wave: the first, at x 56, is on row 28. They stop at x 80,
      // short of the cross.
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
      // The unit vector across the beam. The two ends must differ, or this divides by zero and the
      // whole beam becomes NaN. From (8, 8) to (72, 40) it is about (0.45, -0.89).
      const [nx, ny] = [(y1 - y0) / long, (x0 - x1) / long]
      for (const [grow, a] of [
        [0, 0.3],
        [6, 0.3],
        [11, 0.34],
      ]) {
        const [rx, ry] = [32 - grow, 20 - grow]
        P.ell(x1, y1, rx, ry, `rgba(255, 236, 170, ${a})`)
        // Half the width of the ellipse as seen along the beam, so the cone is as wide as the pool
        // it ends in, whatever its direction. For 32 by 20 and the default ends that is about
        // 22.9.
        const half = Math.hypot(nx * rx, ny * ry)
        P.tri([x0, y0, x1 + nx * half, y1 + ny * half, x1 - nx * half, y1 - ny * half], `rgba(255, 236, 170, ${a})`)
      }
      // The ending is read from the raw variant, because `fromTo` keeps just the two ends.
      if (!String(v).endsWith('roof')) {
        // In somebody's hand.
        P(x0 - 3, y0 - 4, 7, 9, '#2a2430')
        P(x0 - 2, y0 - 3, 5, 7, '#ffd870')
        P(x0 - 1, y0 - 2, 3, 4, '#ffffff')
        return
      }
      // A lamp on a roof, on legs.
      P.line(x0, y0, x0 - 5, y0 + 10, '#1c1e2a', 2)
      P.line(x0, y0, x0 + 5, y0 + 10, '#1c1e2a', 2)
      P.oval(x0, y0, 7, 7, '#1c1e2a')
      P.oval(x0, y0, 5, 5, '#ffe8a0')
      P.oval(x0, y0, 3, 3, '#ffffff')
    },
    lights(v) {
      // The same parser as in `draw`, so the glow stays on the painted pool and on the lamp when
      // the ends change.
      const [from, to] = fromTo(v)
      return [
        [...to, 52, '#ffe4a0', 0.12, true],
        [...from, 18, '#fff0c0', 0.3],
      ]
    },
  },
  /** What a window throws onto the snow, with the child who stands in it. */
  windowlight: {
    w: 5,
    h: 4,
    draw(P) {
      for (let y = 0; y < 54; y++) {
        // The light widens by about a third of a pixel per row, from 9 to 28 on either side of x
        // 40, while its opacity falls from 0.62 to 0.15.
        const half = 9 + round(0.36 * y)
        const a = (0.62 * (1 - y / 70)).toFixed(2)
        // The two halves leave 4 columns between them, and rows 25 to 27 get no height: that is
        // the shadow of the window's cross. Drawing it as a dark line instead would tint the snow.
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
  /** A bear that somebody had to leave behind, with his scarf on. */
  leftbear: {
    w: 2,
    h: 2,
    draw(P) {
      const [fur, lit, dark] = ['#b07a48', '#dca468', '#6e4628']
      P.oval(16, 26, 12, 3, 'rgba(14, 14, 48, 0.5)')
      // Ears, arms and feet come first, so that the body and the head cover their inner edges.
      for (const side of [-1, 1]) {
        P.oval(16 + 5 * side, 4, 2, 2, dark)
        P.oval(16 + 7 * side, 17, 2, 4, dark)
        P.oval(16 + 6 * side, 25, 4, 3, fur)
        P.oval(16 + 6 * side, 25, 2, 2, lit)
      }
      P.oval(16, 19, 6, 6, fur)
      P.oval(16, 20, 3, 4, lit)
      P.oval(16, 8, 6, 5, fur)
      P.oval(15, 7, 4, 3, lit)
      P.oval(16, 10, 2, 1, '#f0d0a0')
      P(15, 9, 2, 1, '#2a1a1a')
      for (const x of [12, 19]) P(x, 7, 2, 2, '#2a1a1a')
      // The scarf lies on the stones for half its length.
      P(10, 13, 13, 3, '#e0383c')
      P(10, 13, 13, 1, '#ff8070')
      P(21, 15, 3, 8, '#c02a34')
      P(23, 21, 9, 3, '#e0383c')
      for (const y of [20, 22, 24]) P(32, y, 2, 1, '#ff8070')
    },
    lights: () => [[16, 14, 34, '#fff0e0', 0.16]],
  },
  /** A street far below a roof, with its lamps and whoever walks there. */
  streetbelow: {
    w: 14,
    h: 3,
    draw(P, v) {
      const [tw, th] = area(v, [14, 3])
      const [w, h] = [16 * tw, 16 * th]
      // The street follows the longer side; a square area runs downwards.
      const across = w > h
      const [long, wide] = across ? [w, h] : [h, w]
      // From here on, places are given along and across the street, and `put` swaps them for a
      // street that runs down. Length and thickness are swapped too, so nothing drawn through it
      // needs to know the direction.
      const put = (at: number, off: number, l: number, t: number, colour: string): void =>
        across ? P(at, off, l, t, colour) : P(off, at, t, l, colour)
      const [from, to] = [round(wide * 0.34), round(wide * 0.7)]
      // Small roofs on both sides.
      for (let at = 3; at < long - 12; at += 13) {
        const deep = 4 + round(5 * hash(at, 1, 265))
        for (const [off, tall] of [
          [from - deep - 2, deep],
          [to + 3, deep],
        ]) {
          put(at, off, 10, tall, '#2c2338')
          put(at, off, 10, 1, '#54415c')
          if (hash(at, off, 265) > 0.35) put(at + 3, off + tall - 2, 2, 1, '#ffc060')
          if (hash(at, off, 266) > 0.5) put(at + 7, off + tall - 2, 2, 1, '#ffc060')
        }
      }
      put(0, from, long, to - from, '#2e222e')
      put(0, from + 2, long, to - from - 4, '#463234')
      for (let at = 8; at < long; at += 34) {
        const middle = (from + to) / 2
        // The pools of light do not go through `put`: only their centre is swapped, so they stay
        // wider than high in both directions.
        const [x, y] = across ? [at, middle] : [middle, at]
        P.ell(x, y, 9, 5, 'rgba(255, 180, 80, 0.28)')
        P.ell(x, y, 5, 3, 'rgba(255, 200, 110, 0.4)')
        put(at, from + 1, 2, 2, '#fff4c8')
        // One walker goes with each lamp, at least 6 pixels further along, with a shadow beside
        // him.
        const walker = at + 6 + round(8 * hash(at, 3, 265))
        put(walker, round(middle), 1, 1, '#2a1a24')
        put(walker + 1, round(middle), 2, 1, 'rgba(30, 16, 30, 0.6)')
      }
    },
  },
  /** Spring flowers in rings round what stands in the middle. */
  flowerbed: {
    w: 6,
    h: 4,
    draw(P, v) {
      const [tw, th] = area(v, [6, 4])
      const [cx, cy] = [8 * tw, 8 * th]
      // The lower edge of this oval falls on the last row of the area: cy + 2 plus the radius cy -
      // 2 is twice cy.
      P.oval(cx, cy + 2, cx - 1, cy - 2, '#3c5c34')
      P.oval(cx, cy, cx - 1, cy - 3, '#d8c8b0')
      P.oval(cx, cy, cx - 4, cy - 5, '#3f6a3a')
      for (const [k, petal, heart] of [
        [0.92, '#ff6a6a', '#ffd0a0'],
        [0.8, '#ffd848', '#fff8c0'],
        [0.68, '#c08af8', '#f0dcff'],
      ] as const) {
        const [rx, ry] = [k * (cx - 6), k * (cy - 6)]
        // An ellipse is about PI * (rx + ry) long, so dividing by 1.9 leaves some 6 pixels for a
        // flower 4 wide. For 6 by 4 tiles the outer ring has radii 38.6 and 23.9 and gets 33
        // flowers.
        const n = round((rx + ry) / 1.9)
        for (let i = 0; i < n; i++) {
          // The shift is scaled to less than half a step, so the ring looks sown by hand without
          // large holes.
          const turn = (2 * PI * (i + 0.4 * hash(i, 1, 266))) / n
          const [x, y] = [round(cx + rx * Math.cos(turn)), round(cy + ry * sin(turn))]
          P(x - 2, y - 1, 4, 3, petal)
          P(x - 1, y - 1, 1, 1, heart)
          P(x + 1, y + 2, 1, 1, '#7ab050')
        }
      }
      // The paving is 0.58 of the bed against 0.68 for the inner ring, which leaves the flowers
      // their own strip of green.
      P.oval(cx, cy, round(0.58 * (cx - 4)), round(0.58 * (cy - 4)), '#a89888')
      P.oval(cx, cy - 1, round(0.58 * (cx - 4)) - 1, round(0.58 * (cy - 4)) - 1, '#d0c0ac')
    },
  },
  /** Birds after crumbs, each with its shadow. */
  sparrows: {
    w: 4,
    h: 3,
    draw(P, v) {
      const [w, h] = area(v, [4, 3])
      // One bird for every two tiles, so 4 by 3 tiles hold six. The margins in the next line leave
      // room for beak and tail, which reach 5 pixels or so from the middle.
      for (let i = 0; i < (w * h) / 2; i++) {
        const [x, y] = [8 + floor((16 * w - 18) * hash(i, 1, 267)), 6 + floor((16 * h - 12) * hash(i, 2, 267))]
        const side = i % 2 ? 1 : -1
        const eats = i % 3 === 0
        P.oval(x, y + 3, 4, 1, 'rgba(20, 16, 50, 0.4)')
        P.oval(x, y + 1, 3, 2, '#8890aa')
        P(x - 2, y, 4, 1, '#bcc4d8')
        // Tail and head swap ends with `side`. A bird that eats, every third one, has its head 3
        // rows lower and its beak 4.
        P(x + (side < 0 ? 3 : -5), y, 3, 1, '#5c6480')
        P(x + (side < 0 ? -4 : 3), y - (eats ? -1 : 2), 2, 3, '#4e7a80')
        P(x + (side < 0 ? -5 : 5), y - (eats ? -3 : 1), 1, 1, '#ffb040')
      }
    },
  },
  /** A ship that the ice has kept, seen through it: her bow, her deck, and a lamp in the cabin that never went out. */
  keptship: {
    w: 8,
    h: 5,
    draw(P) {
      const [ice, hull, lit, deck] = ['rgba(24, 62, 108, 0.55)', '#1e3858', '#7cb4dc', '#8a7868']
      P.ell(64, 46, 63, 30, ice)
      // The deck that follows is a smaller outline of the same shape, so the hull remains as a rim
      // round it.
      P.tri([4, 44, 26, 26, 98, 24, 116, 34, 116, 56, 98, 66, 26, 63], hull)
      P.tri([10, 44, 29, 30, 96, 28, 111, 36, 111, 53, 96, 61, 29, 59], deck)
      for (let y = 33; y < 60; y += 5) P(24, y, 84, 1, '#6a5a54')
      P.line(4, 44, 26, 26, lit, 2)
      P.line(26, 26, 98, 24, lit, 2)
      P.line(98, 24, 116, 34, lit, 2)
      P.line(4, 44, -8, 43, hull, 2)
      // The cabin.
      P(74, 34, 26, 20, '#3a2c34')
      P(74, 34, 26, 12, '#a84a3c')
      P(74, 34, 26, 2, '#e08068')
      for (const x of [78, 85, 92]) P(x, 48, 4, 4, '#ffd870')
      // Her mast lies across the ice.
      P.line(50, 44, 66, 4, '#4a3a3c', 3)
      P.line(50, 44, 66, 4, '#9a8070')
      P.line(44, 20, 78, 28, '#4a3a3c', 2)
      P.tri([60, 22, 76, 27, 66, 44, 52, 40], 'rgba(220, 236, 250, 0.75)')
      P.oval(50, 45, 3, 2, '#3a2c34')
      // Cracks in the ice: a starting point near the hull and a step away from it.
      for (const [x, y, dx, dy] of [
        [20, 60, -16, 10],
        [70, 66, 6, 12],
        [112, 58, 14, 8],
        [100, 22, 12, -9],
        [30, 24, -10, -10],
      ])
        P.line(x, y, x + dx, y + dy, 'rgba(226, 244, 255, 0.8)')
    },
    // The light sits on the middle one of the three cabin windows.
    lights: () => [[87, 50, 40, '#ffc860', 0.4]],
  },
  /** Leaves of a calendar in the amber underfoot, a bird among them. */
  keptdates: {
    w: 8,
    h: 5,
    draw(P) {
      for (const [x, y, lean] of [
        [4, 12, 3],
        [44, 0, -4],
        [96, 14, 4],
        [26, 38, -3],
        [88, 40, 2],
      ]) {
        // A sheet of 20 by 24, tilted by shifting its corners: a lean of 3 lowers the right side
        // by 3 and moves the foot 3 to the left. A negative `grow` pushes the outline outwards,
        // which gives the dark edge beneath the paper.
        const leaf = (grow: number, colour: string): void =>
          P.tri(
            [
              x + grow,
              y + grow,
              x + 20 - grow,
              y + lean + grow,
              x + 20 - lean - grow,
              y + lean + 24 - grow,
              x - lean + grow,
              y + 24 - grow,
            ],
            colour,
          )
        leaf(-2, 'rgba(90, 44, 6, 0.55)')
        leaf(0, '#f4cc80')
        P.tri([x, y, x + 20, y + lean, x + 19, y + lean + 6, x - 1, y + 6], '#d0582c')
        // The same date on each.
        P(x + 9, y + 10 + (lean >> 1), 2, 10, '#7a3c14')
        P(x + 7, y + 12 + (lean >> 1), 2, 2, '#7a3c14')
        // The amber over it shines.
        P.tri([x + 2, y + 26, x + 6, y + 26, x + 22, y - 1, x + 18, y - 1], 'rgba(255, 196, 90, 0.5)')
      }
      const wing = '#6e3410'
      P.tri([58, 36, 70, 22, 80, 40], wing)
      P.tri([64, 40, 76, 56, 84, 40], wing)
      P.oval(74, 41, 11, 3, '#8e4a18')
      P.oval(62, 40, 4, 3, wing)
      P(56, 40, 3, 1, '#ffc040')
      P(61, 39, 1, 1, '#fff4c0')
      // Bubbles.
      for (let i = 0; i < 16; i++) P(round(120 * hash(i, 1, 268)), round(76 * hash(i, 2, 268)), 2, 2, 'rgba(255, 248, 200, 0.7)')
    },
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
          // Seven is odd, so the rows change between odd and even and the upright joints move by
          // 7, half a brick, from course to course.
          for (let k = y % 2 ? 4 : 11; k < 56; k += 14) P(x + k, y, 1, 7, dark)
        }
        // Five battlements, the last ending at 48 + 8 = 56, flush with the wall.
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
    // One light in the middle of each tower, 28 pixels from its side, and one halfway across the
    // gap between them.
    lights: () => [
      [48, 30, 46, '#ffc878', 0.4],
      [160, 30, 46, '#ffc878', 0.4],
      [104, 24, 60, '#ffd89a', 0.4],
    ],
  },
}
