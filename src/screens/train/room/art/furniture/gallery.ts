// The gallery: its stands, the trophies on them, the showcase and the lamps.
import { OUT, type TilePen } from '../../../../../art/tile-pen.ts'
import * as c from './parts.ts'
import { byVariant, type Extra, type Furniture, nothing, orb, slab, tones, trashCan } from './parts.ts'

/** The middles of a stand's three plinths. Whatever stands on them ends above the row `FOOT`. */
const [LEFT, MIDDLE, RIGHT] = [8, 24, 40]
/**
 * The plinths' top begins at this row, so something that stands on them fills rows up to 1.
 */
const FOOT = 2

const block = (P: TilePen, cx: number, w: number, h: number, colour: string): void => {
  // The height is counted upwards from `FOOT`: a block 8 wide and 8 high at 8 takes columns 4 to
  // 11 and rows −6 to 1. Widths should be even, or the left edge falls between pixels.
  slab(P, cx - w / 2, FOOT - h, w, h, colour)
  P(cx - w / 2 + 1, FOOT - h + 2, 1, h - 4, tones(colour)[1])
}

/** A ball on a little gold foot. */
function ball(P: TilePen, cx: number, colour: string): void {
  P(cx - 2, FOOT - 1, 5, 1, c.gold)
  // With its centre at row −3 and a radius of 3, the ball ends at row 0, right on top of its foot
  // in row 1.
  orb(P, cx, FOOT - 5, 3, colour)
}

/** A crystal that tapers to its tip. */
function spike(P: TilePen, cx: number, foot: number, half: number, h: number, colour: string): void {
  for (let row = 0; row < h; row++) {
    // The reach grows by one every second row until `half` stops it. With `half` 4 and a height of
    // 15 the crystal is 1 wide at the tip and 9 wide from its ninth row on.
    const reach = Math.min(half, row >> 1)
    P(cx - reach, foot - h + row, 2 * reach + 1, 1, colour)
    // The columns to the right of the middle are painted again in the darker tone, which makes the
    // shaded face.
    P(cx + 1, foot - h + row, reach, 1, tones(colour)[2])
  }
}

/**
 * A trophy is a separate piece drawn over `rm_stand`, with the same width and the same origin.
 * Each painter fills the three plinths, and its `up` of 16 ends where the stand's cornice begins.
 */
const TROPHIES: Readonly<Record<string, Extra>> = {
  trash_king(P) {
    trashCan(P, LEFT, FOOT)
    slab(P, MIDDLE - 5, -5, 11, 5, c.orange)
    // The points share one base in row −5, and the middle one is two pixels taller than its
    // neighbours.
    for (const [dx, h] of [
      [-5, 3],
      [-1, 5],
      [3, 3],
    ]) {
      P(MIDDLE + dx, -4 - h, 3, h, c.orange)
      P.dot(MIDDLE + dx + 1, -5 - h, c.goldHi)
    }
    P(MIDDLE - 1, -4, 3, 2, c.red)
    slab(P, MIDDLE - 6, -1, 13, 3, c.gold)
    slab(P, RIGHT - 2, -1, 5, 3, c.gold)
    P.oval(RIGHT, -5, 3, 4, c.chrome)
    P.oval(RIGHT - 0.6, -6, 2, 3, '#dce0e8')
    P(RIGHT - 2, -7, 1, 2, c.white)
  },
  express_model(P) {
    // Left and right carry the same carriage in two colours; the middle is left for the engine.
    for (const [cx, paint] of [
      [LEFT, c.red],
      [RIGHT, c.blue],
    ] as const) {
      slab(P, cx - 5, -6, 10, 7, paint)
      for (const dx of [-4, -1, 2]) P(cx + dx, -4, 2, 2, c.goldHi)
      for (const dx of [-4, 2]) P(cx + dx, 0, 2, 2, c.chromeDk)
    }
    slab(P, MIDDLE - 7, -5, 14, 5, c.navy)
    slab(P, MIDDLE + 1, -9, 6, 8, c.navy)
    P(MIDDLE + 3, -7, 2, 2, c.goldHi)
    P(MIDDLE - 5, -8, 2, 3, c.gold)
    P(MIDDLE - 4, -11, 3, 2, c.white)
    P(MIDDLE - 7, -2, 14, 1, c.gold)
    for (const dx of [-6, -2, 3]) P(MIDDLE + dx, -1, 3, 3, c.chrome)
  },
  dazazar_gold(P) {
    block(P, LEFT, 8, 8, '#8892a4')
    P(LEFT, -3, 2, 2, c.goldHi)
    for (const dx of [-4, 2]) P(MIDDLE + dx, 0, 2, 2, c.goldDk)
    for (const dx of [-5, -1]) P(MIDDLE + dx, -11, 2, 3, c.gold)
    orb(P, MIDDLE, -5, 5, '#f4c048')
    // The band has to follow the orb, as it runs down across its front.
    P(MIDDLE + 1, -10, 2, 11, c.red)
    P(MIDDLE - 7, -5, 3, 3, c.coralHi)
    P.dot(MIDDLE - 3, -6, c.ink)
    ball(P, RIGHT, c.blue)
  },
  kaiskyn_curio(P) {
    P(LEFT - 2, FOOT - 1, 5, 1, c.goldDk)
    P.ring(LEFT, -5, 5, 5, c.gold)
    P.arc(LEFT, -5, 5, 5, -3, -1.5, c.goldHi)
    orb(P, LEFT, -5, 2, c.cyan)
    P(MIDDLE - 3, FOOT - 2, 7, 2, c.gold)
    orb(P, MIDDLE, -6, 5, c.violet)
    ball(P, RIGHT, '#58c878')
  },
  durnastel(P) {
    spike(P, LEFT, FOOT, 4, 15, c.orange)
    // The yellow core is narrower, shorter and a row higher than the orange crystal, so orange
    // surrounds it. Swapped, the core would vanish.
    spike(P, LEFT, FOOT - 1, 1, 9, c.yellow)
    // A vertical radius of 0 flattens the oval to a line of light on the plinth, below the orb,
    // which ends at row −4 and so floats.
    P.oval(MIDDLE, 1, 3, 0, 'rgba(96, 224, 248, 0.5)')
    orb(P, MIDDLE, -8, 4, c.cyan)
    P.oval(RIGHT, -1, 5, 2, c.chromeDk)
    P.oval(RIGHT - 1, -3, 3, 2, '#8c92a0')
    P(RIGHT - 3, -4, 2, 1, c.chromeHi)
  },
  tresodrun_hand(P) {
    const steel = '#8c94a8'
    block(P, LEFT, 8, 8, steel)
    // Fingers start at `-6 - h` and are `h` high, so they all end right above the block's top at
    // row −6.
    for (const [dx, h] of [
      [-4, 4],
      [-1, 6],
      [2, 5],
    ])
      slab(P, LEFT + dx, -6 - h, 2, h, c.chrome)
    P(LEFT + 4, -6, 2, 4, c.chrome)
    P(LEFT - 1, -4, 2, 2, c.red)
    slab(P, MIDDLE - 6, -3, 12, 5, '#e8a038')
    P(MIDDLE - 4, -1, 7, 1, c.goldHi)
    ball(P, RIGHT, '#d0d4dc')
  },
  star_skiff(P) {
    ball(P, LEFT, c.gold)
    P(MIDDLE - 1, 0, 3, 2, c.goldDk)
    // The hull loses a column on both sides with each row, from 15 wide to 9, and the top row is
    // lighter as its rail.
    for (let row = 0; row < 4; row++) P(MIDDLE - 7 + row, -4 + row, 15 - 2 * row, 1, row ? c.gold : c.goldHi)
    P(MIDDLE - 7, -6, 1, 2, c.goldHi)
    for (const dx of [-3, 3]) P(MIDDLE + dx, -8, 1, 4, c.coralDk)
    // The rows are 5, 9 and 11 wide and stay centred: the halved row takes one column back from
    // either side of the last.
    for (let row = 0; row < 3; row++) P(MIDDLE - 2 - 2 * row + (row >> 1), -11 + row, 5 + 4 * row - 2 * (row >> 1), 1, c.teal)
    ball(P, RIGHT, c.red)
  },
  yelm_leaf(P) {
    block(P, LEFT, 6, 9, c.red)
    P(LEFT - 3, 0, 6, 2, c.goldDk)
    P.oval(MIDDLE, -7, 4, 5, c.teal)
    // The spike stands on the oval's upper part and carries the leaf to a point at row −15, one
    // row below the limit set by `up`.
    spike(P, MIDDLE, -9, 3, 6, c.teal)
    P(MIDDLE, -12, 1, 14, c.gold)
    for (const y of [-7, -4]) for (const side of [-1, 1]) P.line(MIDDLE, y, MIDDLE + 2 * side, y - 2, c.goldHi)
    ball(P, RIGHT, c.yellow)
  },
  pixel_heart(P) {
    ball(P, LEFT, c.violet)
    slab(P, MIDDLE - 6, -2, 12, 4, c.gold)
    slab(P, MIDDLE - 4, -5, 8, 3, c.goldHi)
    P(RIGHT - 3, -6, 6, 6, c.yellow)
    P(RIGHT - 1, -8, 2, 10, c.yellow)
    P(RIGHT - 3, -4, 6, 1, c.ink)
  },
}

/**
 * Shared by the stand's back and its dividers, so the bays look cut into one case.
 */
const caseBack = '#1e2844'

export const GALLERY: Furniture = {
  rm_stand: {
    w: 3,
    h: 1,
    up: 18,
    draw(P) {
      P.shadow(24, 14, 23, 2)
      P(0, -18, 48, 22, caseBack)
      P(2, -16, 44, 18, '#6890b8')
      P(0, -18, 48, 2, c.gold)
      for (const x of [0, 46]) P(x, -18, 2, 32, c.goldDk)
      // The dividers part the case into three bays, one behind each plinth, and must come after
      // the lighter backing.
      for (const x of [15, 31]) P(x, -16, 2, 20, caseBack)
      P(17, -7, 14, 2, '#ffe898')
      P.box(0, 2, 48, 3, 9, '#5a4636', '#243050', c.gold)
      // The shadow and the gold edge mark the same three middles that the trophies use, so both
      // follow when a constant moves.
      for (const cx of [LEFT, MIDDLE, RIGHT]) {
        P.oval(cx, 2, 5, 2, '#2a2832')
        P(cx - 5, 1, 10, 1, c.goldHi)
      }
    },
  },
  rm_trophy: { w: 3, h: 1, up: 16, draw: (P, v) => byVariant(v, TROPHIES, nothing)(P) },
  rm_vitrines: {
    w: 2,
    h: 1,
    up: 10,
    draw(P, v) {
      // The blue is for the crystals, which are shown when the variant is neither medals nor
      // scrolls.
      const colour = byVariant(v, { medals: c.goldHi, scrolls: '#58d8a8' }, '#70b8ff')
      P.shadow(16, 14, 15, 1)
      P.box(1, 1, 30, 5, 9, c.navyHi, c.navy)
      P(1, 6, 30, 1, c.gold)
      P(13, 9, 6, 2, c.gold)
      // The case shows three of one kind. Among the crystals the middle one is 11 high and the
      // others 8.
      for (const cx of [7, 16, 25]) {
        P(cx - 2, 3, 5, 1, c.gold)
        if (v === 'medals') {
          P(cx - 1, -6, 3, 4, c.red)
          orb(P, cx, 0, 2, colour)
        } else if (v === 'scrolls') {
          slab(P, cx - 1, -6, 4, 9, colour)
          P(cx - 1, -2, 4, 1, c.red)
        } else spike(P, cx, 3, 2, cx === 16 ? 11 : 8, colour)
      }
      // The translucent pane comes after the contents so that they look to be behind it; the gold
      // edges and the glint then lie on the glass.
      P(2, -10, 28, 15, 'rgba(180,225,255,0.32)')
      P(2, -10, 28, 1, c.goldHi)
      for (const x of [2, 29]) P(x, -9, 1, 14, c.gold)
      P.line(4, -4, 8, -8, c.glint)
    },
    lights: () => [[16, 0, 26, '#a8d8ff', 0.14]],
  },
  /** A lamp on the cornice of the stand in the row below. */
  spot: {
    w: 1,
    h: 1,
    up: 4,
    z: 1.005,
    draw(P) {
      // Four corners make a beam that widens from 6 to 14 pixels down to the tile's lower edge. It
      // goes first, so the lamp covers its upper end.
      P.tri([5, 2, 11, 2, 15, 16, 1, 16], 'rgba(255, 236, 180, 0.2)')
      slab(P, 5, -4, 6, 2, c.goldHi)
      slab(P, 2, -2, 12, 3, c.goldHi)
      P(2, 1, 12, 1, OUT)
      P(4, 1, 8, 1, c.creamHi)
    },
    // The light is centred at (8, 16), where the beam ends, and not at the lamp itself.
    lights: () => [[8, 16, 42, '#ffd890', 0.2]],
  },
}
