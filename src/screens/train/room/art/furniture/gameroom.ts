// The machines and seats of the game room.
import { OUT, type TilePen } from '../../../../../art/tile-pen.ts'
import * as c from './parts.ts'
import { byVariant, type Extra, type Furniture, legs, slab, tones } from './parts.ts'

/**
 * Paints the game room's machines and seats from plain shapes and offers them as one table, which
 * is merged into the train's decor. Each entry gives its size in tiles, the rows `up` that it may
 * rise above them, and a `draw` that works from back to front, so later paint covers earlier. Row
 * 0 is the top of the tile and negative rows lie above it; nothing here is painted higher than row
 * -`up`. A variant picks colours or a whole painter, and one that a table lacks gets the usual
 * look.
 */
const beige = '#d8ccb0'

/**
 * Fills columns `x` to `x` + 13 and rows -16 to 14, so two cabinets fit side by side on 32
 * columns.
 */
function cabinet(P: TilePen, x: number, paint: string, picture: string): void {
  const [body, , side] = tones(paint)
  P.box(x, -16, 14, 1, 30, tones(paint)[1], body)
  P(x + 13, -15, 1, 29, side)
  P(x + 1, -14, 12, 3, c.yellow)
  P.dither(x + 3, -13, 8, 1, c.coralDk)
  P(x + 1, -10, 12, 10, c.ink)
  P(x + 2, -9, 10, 8, picture)
  P(x + 2, -3, 10, 2, tones(picture)[2])
  P(x + 4, -5, 2, 2, c.white)
  P(x + 8, -8, 2, 2, c.ink)
  // The panel covers rows 1 to 4. The stick begins at row 0 and has to come after it, or its lower
  // part would vanish.
  slab(P, x, 1, 14, 4, c.gold)
  P(x + 3, 0, 1, 3, c.ink)
  P(x + 7, 2, 2, 1, c.red)
  P(x + 10, 2, 2, 1, c.leaf)
  P(x + 5, 7, 4, 5, side)
  P(x + 6, 8, 2, 1, c.goldHi)
}

function beanbag(P: TilePen, cx: number, colour: string): void {
  const [cloth, lit, shaded] = tones(colour)
  P.shadow(cx, 13, 7, 2)
  // This shaded oval reaches row 14, but the seat laid over it ends at row 12, which leaves a dark
  // rim at the foot.
  P.oval(cx, 9, 7, 5, shaded)
  P.oval(cx, 3, 5, 5, cloth)
  P.oval(cx, 8, 7, 4, cloth)
  P.arc(cx, 3, 4, 4, -2.8, -1.4, lit)
  P.oval(cx, 7, 4, 1, shaded)
  P.arc(cx, 7, 5, 3, 0.5, 2.6, lit)
}

/**
 * With a half-width of 7 the bags span columns 0 to 14 and 17 to 31, just inside two tiles.
 */
const BAG_COLUMNS = [7, 24]

const BEANBAGS: Readonly<Record<string, Extra>> = {
  berry(P) {
    beanbag(P, BAG_COLUMNS[0], '#e0609a')
    beanbag(P, BAG_COLUMNS[1], '#68d0a8')
  },
  night(P) {
    for (const cx of BAG_COLUMNS) {
      beanbag(P, cx, '#4c5cc8')
      for (const [dx, y] of [
        [-2, 3],
        [2, 1],
        [-5, 9],
        [5, 8],
        [1, 11],
      ])
        P.dot(cx + dx, y, c.yellow)
    }
  },
  piggy(P) {
    for (const cx of BAG_COLUMNS) {
      // The ears come before the bag, whose round top then overlaps them; the face has to come
      // after it, or the cloth would cover it.
      for (const dx of [-5, 3]) P(cx + dx, -3, 3, 3, c.orange)
      beanbag(P, cx, '#f0b848')
      for (const dx of [-3, 3]) P.dot(cx + dx, 1, c.ink)
      P(cx - 2, 2, 5, 3, c.pink)
      for (const dx of [-1, 1]) P.dot(cx + dx, 3, c.pinkDk)
    }
  },
}

const SIGNS: Readonly<Record<string, Extra>> = {
  orbit(P) {
    P.ring(16, -7, 9, 3, c.cyan)
    P.oval(16, -7, 1, 1, c.yellow)
    P.oval(23, -9, 1, 1, c.hotPink)
  },
  star(P) {
    P.oval(16, -7, 5, 3, c.yellow)
    P.oval(16, -7, 2, 1, c.white)
    P.line(5, -4, 27, -10, c.cyan)
  },
  skofyblak(P) {
    // Each row starts one column later and is two narrower: 15 wide from column 9 at the top, 3
    // wide from column 15 at the bottom, so the middle stays at 16.
    for (let row = 0; row < 7; row++) P(9 + row, -9 + row, 15 - 2 * row, 1, c.hotPink)
    for (const x of [9, 21]) P(x, -11, 3, 2, c.hotPink)
    for (const x of [13, 18]) P(x, -8, 2, 2, c.cyan)
  },
}

const wallpaper = { aether: '#3a2068', skofyblak: '#ff40a0' }

export const GAMEROOM: Furniture = {
  rm_pcdesk: {
    w: 2,
    h: 1,
    up: 10,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      legs(P, 2, 28, 9, c.ink)
      P.box(1, 0, 30, 7, 3, '#3c3a50', c.ink)
      P(1, 7, 30, 1, c.cyan)
      // The monitor.
      P(9, 1, 7, 2, c.creamDk)
      // The case reaches down to row 1 and hides the upper row of the stand, of which just row 2
      // shows.
      slab(P, 4, -10, 17, 12, beige)
      P(6, -8, 13, 8, byVariant(v, wallpaper, '#008080'))
      P(11, -6, 6, 4, c.white)
      P(11, -7, 6, 1, c.navyHi)
      for (const y of [-7, -4]) P.dot(7, y, c.yellow)
      // The tower and the keyboard.
      slab(P, 23, -7, 7, 12, beige)
      for (const y of [-5, -3]) P(24, y, 4, 1, c.chromeDk)
      P.dot(27, 1, '#40e860')
      P(6, 4, 13, 2, beige)
      P.dither(7, 4, 11, 1, c.chromeDk)
    },
    // Column 12 is the middle of the screen. The keys are those of `wallpaper`, so a new wallpaper
    // needs its glow here as well.
    lights: (v) => [[12, -2, 22, byVariant(v, { aether: c.violet, skofyblak: c.hotPink }, c.teal), 0.24]],
  },
  rm_arcade: {
    w: 2,
    h: 1,
    up: 16,
    draw(P, v) {
      const paint = byVariant(v, { fight: '#c83040', race: '#e89020' }, '#3a2a7a')
      P.shadow(16, 14, 15, 1)
      cabinet(P, 1, paint, '#38b8e0')
      cabinet(P, 17, paint, '#e85898')
    },
    lights: () => [
      [8, 2, 22, c.cyan, 0.18, true],
      [24, 2, 22, c.hotPink, 0.18, true],
    ],
  },
  rm_bgshelf: {
    w: 2,
    h: 1,
    up: 14,
    draw(P, v) {
      const boxes = byVariant(v, { chess: '#d8b46a', cards: '#e04868' }, '#48d8a8')
      P.shadow(16, 14, 15, 1)
      P.box(1, -14, 30, 2, 27, c.woodHi, c.wood)
      P(3, -11, 26, 23, '#2a1c1c')
      P(3, 0, 26, 1, c.gold)
      for (let i = 0; i < 5; i++) {
        const x = 4 + 5 * i
        // Uneven heights from the index: the upper boxes are 7, 9, 8, 7, 9 high and the lower ones
        // 9, 8, 7, 9, 8. Subtracting the height from 0 or 12 keeps each row standing on its shelf.
        const [upper, lower] = [7 + ((i * 2) % 3), 9 - (i % 3)]
        slab(P, x, -upper, 4, upper, boxes)
        P(x + 1, -5, 2, 2, c.white)
        slab(P, x, 12 - lower, 4, lower, c.cream)
        P(x, 8, 3, 1, [c.red, c.blue, c.gold][i % 3])
      }
      P(1, 14, 30, 1, OUT)
    },
  },
  rm_beans: { w: 2, h: 1, up: 3, draw: (P, v) => byVariant(v, BEANBAGS, BEANBAGS.berry)(P) },
  rm_neon: {
    w: 2,
    h: 1,
    up: 13,
    draw(P, v) {
      P(2, -13, 28, 12, '#18142a')
      P(2, -13, 28, 1, c.cyan)
      P(2, -2, 28, 1, c.hotPink)
      byVariant(v, SIGNS, SIGNS.orbit)(P)
    },
    // The glow follows the sign's main colour; `orbit` has no key because cyan is already the
    // usual one.
    lights: (v) => [[16, -6, 34, byVariant(v, { star: c.yellow, skofyblak: c.hotPink }, c.cyan), 0.2, true]],
  },
}
