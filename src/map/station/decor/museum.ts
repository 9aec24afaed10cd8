// What the owner of the station collects: curios, specimens, exhibits, dolls.
import { OUT, type TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef } from '../../decor.ts'
import * as c from './palette.ts'

/** What small pictures use of the pen. */
type Small = Pick<TilePen, 'dot' | 'tri' | 'oval' | 'ring' | 'arc' | 'line'> &
  ((x: number, y: number, w: number, h: number, colour: string) => void)

/** Small things in a square of 16 pixels. One case stands empty. */
export const CURIOS: readonly ((P: Small) => void)[] = [
  (P) => {
    // The four triangles shrink inward, each lying over the one before. In another order the large
    // ones would hide the small ones.
    P.tri([8, 2, 14, 14, 2, 14], '#f4ecd8')
    P.tri([8, 5, 12, 13, 4, 13], '#d8c8a8')
    P.tri([8, 8, 11, 13, 5, 13], '#f4ecd8')
    P.tri([8, 10, 9, 12, 7, 12], '#d8c8a8')
  },
  (P) => {
    P(3, 9, 10, 4, '#d8a830')
    P.tri([3, 9, 4, 4, 7, 9], '#ffd040')
    P.tri([6, 9, 8, 3, 10, 9], '#ffd040')
    P.tri([9, 9, 12, 4, 13, 9], '#ffd040')
    P(7, 10, 2, 2, '#e04060')
  },
  (P) => {
    P(3, 5, 10, 9, '#6ac8e8')
    P(4, 6, 7, 7, '#b8f0ff')
    P(3, 5, 10, 1, '#ffffff')
    P.dot(9, 10, '#ff90b8')
  },
  (P) => {
    P.ring(8, 9, 6, 5, '#c8a050')
    P.oval(8, 9, 4, 4, '#1a1a24')
    P.dot(6, 7, '#b070ff')
  },
  (P) => {
    P.line(3, 12, 11, 4, '#c04a3a', 2)
    P.line(3, 11, 10, 4, '#f08a70')
    P(11, 3, 2, 2, '#ffe8d8')
    P(2, 13, 2, 2, '#3a1a1a')
  },
  (P) => {
    P.tri([2, 4, 8, 8, 2, 12], '#2a2434')
    P.tri([14, 4, 8, 8, 14, 12], '#2a2434')
    P.line(3, 6, 6, 8, '#7a7488')
    P.line(13, 6, 10, 8, '#7a7488')
    P(7, 7, 2, 2, '#4a4458')
  },
  (P) => {
    P(6, 2, 4, 11, '#a8b0c0')
    P(6, 2, 4, 1, '#ffffff')
    P(6, 4, 4, 1, '#e04050')
    P(4, 12, 8, 2, '#6a7284')
  },
  (P) => {
    P(2, 6, 11, 3, '#4a4a58')
    P(2, 6, 11, 1, '#8a8a9c')
    P(9, 9, 3, 5, '#3a3a46')
    P.dot(2, 7, '#ff4a4a')
  },
  () => {},
  (P) => {
    P.oval(8, 9, 4, 5, '#f0d8c8')
    P.arc(8, 9, 3, 4, 0, 1.6, '#c8a090')
    P.dot(6, 6, '#ffffff')
  },
  (P) => {
    P.tri([8, 3, 14, 13, 2, 13], '#3a3a44')
    P.tri([8, 3, 9, 13, 2, 13], '#5a5a68')
    P.dot(7, 10, '#60ff90')
  },
  (P) => {
    P(3, 4, 10, 10, '#3a3048')
    P(4, 5, 8, 8, '#8a6ac0')
    P(5, 6, 2, 2, '#ffffff')
  },
  (P) => {
    P(2, 4, 12, 9, '#8a90a0')
    P(3, 5, 10, 6, '#141a24')
    P(4, 7, 5, 1, '#ffffff')
    P(4, 9, 7, 1, '#a8d8ff')
    P.dot(12, 12, '#ffe040')
  },
]

/** Pictures above the pedestal of an exhibit, by the variant. */
const CURIO_ART: Readonly<Record<string, ((P: TilePen) => void) | undefined>> = {
  shard(P) {
    // The pen's tri takes a flat list of x and y and is not bound to three points: here it gets
    // four. The second call keeps three of them and moves the right one from x 13 to 9, so a strip
    // of the darker blue stays visible on the right.
    P.tri([8, -26, 13, -12, 8, -2, 4, -11], '#8ad8ff')
    P.tri([8, -26, 9, -12, 8, -2, 4, -11], '#e8fbff')
    P.dot(11, -20, '#ffffff')
    // Painted after the crystal, so it crosses in front of it. The last two digits of the colour,
    // 90, are its alpha, about 56 percent.
    P.ring(8, -12, 7, 2, '#7fe4ff90')
  },
  bell(P) {
    P.tri([8, -22, 13, -8, 3, -8], '#d8a840')
    P(3, -8, 11, 2, '#f0c860')
    P(7, -6, 2, 2, '#8a6020')
    P.dot(6, -14, '#fff0b8')
  },
  ticket(P) {
    P(4, -20, 9, 14, '#f4e8c8')
    P(4, -16, 9, 1, '#c04a3a')
    // Gives three lines, at y -13, -11 and -9, well within the paper, which reaches from -20 to
    // -7.
    for (let y = -13; y < -8; y += 2) P(6, y, 5, 1, '#8a7a5a')
    P.dot(8, -8, '#3a3020')
  },
  mask(P) {
    P.oval(8, -13, 4, 6, '#f4f0f8')
    P(6, -15, 2, 1, '#3a2a52')
    P(10, -15, 2, 1, '#3a2a52')
    P.arc(8, -12, 2, 2, 0.4, 2.7, '#c04a6a')
  },
}

const VIOLET = '#b080e8'

/**
 * Draws the foot of an exhibit. The band is a colour and goes on last, so that the box cannot
 * cover it.
 */
function pedestal(P: TilePen, band: string): void {
  P.shadow(8, 14, 7, 1)
  P.box(1, 1, 14, 3, 10, c.white, c.whiteDk, c.whiteHi)
  P(1, 5, 14, 1, band)
}

/**
 * Lays a thin tint and three stronger edges over whatever is already there; the bottom has no
 * edge. A thing painted earlier shows through tinted, a thing painted later keeps its own colours.
 * Both callers paint the contents later for that reason.
 */
function glassCase(P: TilePen, x: number, y: number, w: number, h: number): void {
  P(x, y, w, h, 'rgba(160, 220, 255, 0.18)')
  P(x, y, 1, h, 'rgba(220, 245, 255, 0.6)')
  P(x + w - 1, y, 1, h, 'rgba(120, 180, 220, 0.5)')
  P(x, y, w, 1, 'rgba(220, 245, 255, 0.7)')
}

/**
 * Rows above the tile are negative. No entry here paints higher than its up: the exhibit has up 34
 * and its lid starts at -34. A taller drawing needs a larger up to keep this rule.
 */
export const MUSEUM: Readonly<Record<string, DecorDef>> = {
  curiocase: {
    w: 1,
    h: 1,
    up: 16,
    draw(P, v) {
      P.shadow(8, 14, 6, 2)
      P(3, 6, 10, 8, c.navy)
      P(3, 6, 10, 1, c.steel)
      P(3, 12, 10, 1, c.gold)
      P(4, 13, 8, 1, OUT)
      glassCase(P, 2, -16, 12, 22)
      const lift = -13
      // Wraps the pen so that each y is raised by 13. The curios can be drawn in a plain square
      // with rows 0 to 15 and still land on rows -13 to 2, inside the glass that spans -16 to 5. A
      // method added to what small pictures may use has to be wrapped here too.
      const Q = Object.assign((x: number, y: number, w: number, h: number, colour: string) => P(x, y + lift, w, h, colour), {
        dot: (x: number, y: number, colour: string) => P.dot(x, y + lift, colour),
        // Points alternate x and y, so the odd places hold the y: [8, 2, 14, 14, 2, 14] becomes
        // [8, -11, 14, 1, 2, 1]. The shared list of the curio is not changed, because map makes a
        // new one.
        tri: (points: readonly number[], colour: string) =>
          P.tri(
            points.map((at, i) => (i % 2 ? at + lift : at)),
            colour,
          ),
        oval: (x: number, y: number, rx: number, ry: number, colour: string) => P.oval(x, y + lift, rx, ry, colour),
        ring: (x: number, y: number, rx: number, ry: number, colour: string) => P.ring(x, y + lift, rx, ry, colour),
        arc: (x: number, y: number, rx: number, ry: number, from: number, to: number, colour: string) =>
          P.arc(x, y + lift, rx, ry, from, to, colour),
        line: (x0: number, y0: number, x1: number, y1: number, colour: string, w?: number) =>
          P.line(x0, y0 + lift, x1, y1 + lift, colour, w),
      })
      // The variant picks the curio by number. A missing or unreadable one counts as 0, sign and
      // fraction are dropped, and the count wraps at 13: 21 gives 8, the empty case, and 13 gives
      // 0 again. Adding a curio shifts what the numbers beyond the list show.
      CURIOS[Math.floor(Math.abs(Number(v) || 0)) % CURIOS.length](Q)
      // Goes through P and not Q, since this glint sits on the glass and its y is already final.
      P.dot(4, -14, '#ffffff')
    },
    lights: () => [[8, -4, 20, '#ffe8b0', 0.2]],
  },
  exhibit: {
    w: 1,
    h: 1,
    up: 34,
    draw(P, v) {
      pedestal(P, '#2a3450')
      P(5, 8, 6, 3, c.gold)
      P(5, 10, 6, 1, c.goldDk)
      // The shard stands in the open. Every other variant gets a case on rows -32 to 1, with the
      // lid right above it.
      if (v !== 'shard') {
        glassCase(P, 1, -32, 14, 34)
        P(1, -34, 14, 2, c.white)
      }
      // A variant without a picture, or none at all, finds no entry and is skipped, which leaves
      // an empty case.
      CURIO_ART[String(v)]?.(P)
    },
    // Makes the same distinction as draw and has to stay in step with it: the shard shines in the
    // blue of its ring, the rest in a warm tone.
    lights: (v) => (v === 'shard' ? [[8, -12, 34, '#7fe4ff', 0.5, true]] : [[8, -14, 24, '#ffe8b0', 0.22]]),
  },
  specimen: {
    w: 1,
    h: 1,
    up: 22,
    draw(P, v) {
      // Only 'p' is violet. Any other value, even none, gives the green tank with the plant.
      const violet = v === 'p'
      P.shadow(8, 14, 7, 1)
      P(3, -16, 10, 28, violet ? '#3a1c58' : '#123a34')
      // The same area again, translucent over opaque, so the two colours mix: violet (58, 28, 88)
      // under 35 percent of (200, 120, 255) comes out near (108, 60, 146).
      P(3, -16, 10, 28, violet ? 'rgba(200, 120, 255, 0.35)' : 'rgba(80, 220, 160, 0.32)')
      if (violet) {
        P.oval(8, -3, 3, 4, '#8a4ac8')
        P.oval(8, -4, 2, 3, '#c080ff')
        P.dot(7, -6, '#f4e0ff')
      } else {
        P(8, -7, 1, 14, c.leafDk)
        P.tri([8, -4, 4, -8, 5, -3], c.leafHi)
        P.tri([9, -2, 12, -7, 12, -2], c.leaf)
        P.tri([8, 2, 4, -1, 5, 3], c.leafHi)
      }
      for (const [x, y] of [
        [5, 6],
        [10, 2],
        [5, -9],
        [11, -12],
      ]) {
        P.dot(x, y, '#ffffffb0')
      }
      // A light strip on the left and a dark one on the last column at the right make the flat
      // tank look round.
      P(4, -15, 1, 24, '#ffffff70')
      P(12, -15, 1, 26, '#00000040')
      P(2, -21, 12, 5, c.steel)
      P(2, -21, 12, 1, c.steelHi)
      P(5, -18, 6, 1, violet ? '#d8a0ff' : '#80ffc0')
      // The tank runs down to row 11 and the base starts at 9, so the base comes last to cover the
      // tank's lower end.
      P.box(1, 9, 14, 2, 4, c.steel, c.steelDk, c.steelHi)
    },
    lights: (v) => [[8, -3, 30, v === 'p' ? '#b060ff' : '#50e0a0', 0.3, true]],
  },
  glasscab: {
    w: 1,
    h: 1,
    up: 22,
    draw(P, v) {
      P.shadow(8, 14, 7, 1)
      P(1, -22, 14, 36, c.white)
      P(1, -22, 14, 1, c.whiteHi)
      P(14, -21, 1, 34, c.whiteDk)
      P(3, -19, 10, 24, '#9cbccc')
      // The shelf. The cone's lower edge is at row -7, directly on top of it, so the two have to
      // move together.
      P(3, -6, 10, 1, c.steelHi)
      if (v === 'cone') {
        P.tri([8, -16, 12, -7, 4, -7], '#f0b830')
        P.tri([8, -16, 9, -7, 5, -7], '#ffe070')
        P.dot(7, -10, '#ffffff')
      }
      P(3, -19, 1, 24, '#d8f0ff90')
      P.line(5, 3, 11, -16, '#ffffff30')
      P(1, 8, 14, 5, c.gold)
      P(1, 8, 14, 1, '#fff0b8')
      P(1, 13, 14, 1, OUT)
    },
    lights: (v) => (v === 'cone' ? [[8, -11, 22, '#ffd860', 0.35, true]] : [[8, -8, 18, '#a8d8ff', 0.16]]),
  },
  dollcase: {
    w: 1,
    h: 1,
    up: 22,
    draw(P) {
      P.shadow(8, 14, 7, 1)
      P(1, -20, 14, 28, '#9480bc')
      // The doll: pale hair, a violet dress, hands at its sides.
      P(5, -15, 6, 6, '#e8dcf4')
      // Smaller than the hair beneath it, so two rows of hair remain above the face and one column
      // on either side.
      P(6, -13, 4, 4, '#f8e4dc')
      P.dot(6, -11, '#5a2a8a')
      P.dot(9, -11, '#5a2a8a')
      P(4, -14, 1, 8, '#e8dcf4')
      P(11, -14, 1, 8, '#e8dcf4')
      P.tri([8, -10, 13, 5, 3, 5], '#5a3a8a')
      P(6, -9, 4, 5, '#7a52b0')
      P(4, 3, 8, 1, '#c8a0e8')
      P(7, 5, 1, 2, '#f8e4dc')
      P(9, 5, 1, 2, '#f8e4dc')
      // Repeats the rectangle of the back wall as a thin glaze. It has to follow the doll, or she
      // would seem to stand in front of the glass.
      P(1, -20, 14, 28, 'rgba(200, 170, 255, 0.16)')
      P(2, -19, 1, 25, '#f0e4ff90')
      P(1, -22, 14, 2, '#3a2c58')
      P(1, -22, 14, 1, c.gold)
      P.box(0, 7, 16, 1, 6, VIOLET, '#2a1e40', c.gold)
      P(5, 10, 6, 2, c.gold)
    },
    lights: () => [[8, -8, 20, '#c890ff', 0.22]],
  },
  orbdais: {
    w: 3,
    h: 2,
    up: 54,
    draw(P, v) {
      P.shadow(24, 29, 22, 2)
      for (const [i, w] of [24, 32, 40].entries()) {
        // Each step is 8 pixels wider and 4 lower than the last, and centred on x 24: they start
        // at x 12, 8 and 4, on rows 18, 22 and 26.
        P(24 - w / 2, 18 + 4 * i, w, 4, c.white)
        P(24 - w / 2, 21 + 4 * i, w, 1, c.whiteDk)
      }
      // The housing above, and the light that falls between.
      const empty = v === 'empty'
      if (!empty) {
        // Two translucent shapes, one within the other, add up to a brighter core. They start at
        // row -24, right below the housing.
        P.tri([16, -24, 32, -24, 36, 14, 12, 14], 'rgba(255, 226, 150, 0.16)')
        P.tri([20, -24, 28, -24, 29, 14, 19, 14], 'rgba(255, 240, 190, 0.2)')
      }
      P(20, -54, 8, 9, c.steelDk)
      P(20, -54, 2, 9, c.steel)
      P(6, -46, 36, 22, c.steel)
      P(6, -46, 36, 2, c.steelHi)
      P(6, -46, 2, 21, c.steelHi)
      P(40, -44, 2, 20, c.steelDk)
      P(10, -41, 28, 8, c.navy)
      for (let x = 12; x < 38; x += 6) P(x, -39, 3, 4, empty ? '#4a3a34' : c.orange)
      P(12, -29, 24, 2, c.gold)
      P.tri([10, -24, 38, -24, 32, -19, 16, -19], c.steelDk)
      // Whatever both variants share must be painted before this line; only the orb follows.
      if (empty) return
      // From wide and faint to small and white, so that each oval leaves a rim of the one before.
      // The last is shifted by one pixel up and left, as a gloss.
      P.oval(24, 4, 9, 9, 'rgba(255, 200, 90, 0.35)')
      P.oval(24, 4, 6, 6, '#ffd880')
      P.oval(24, 4, 4, 4, '#fff4d0')
      P.oval(23, 3, 2, 2, '#ffffff')
    },
    lights: (v) =>
      v === 'empty'
        ? [[24, 8, 30, '#8ad4ff', 0.14]]
        : [
            [24, 4, 80, '#ffcf78', 0.62, true],
            [24, -36, 26, '#ff9a40', 0.22],
          ],
  },
}
