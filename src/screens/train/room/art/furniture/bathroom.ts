// The bathroom's fittings.
import { OUT } from '../../../../../art/tile-pen.ts'
import * as c from './parts.ts'
import { bottle, byVariant, conductor, cushion, type Extra, type Furniture, legs, mug, nothing, slab, tones } from './parts.ts'

const enamelDk = '#a8b4c8'

/**
 * Coordinates are the tub's own pixels. These painters run after the tub is finished, so they
 * float on the water. A variant can do without an entry: `salts` just colours the water.
 */
const IN_TUB: Readonly<Record<string, Extra>> = {
  duck(P) {
    // The ring on the water goes first, so the body hides its middle.
    P.ring(26, 16, 6, 2, c.glint)
    P.oval(26, 14, 4, 2, c.yellow)
    P(29, 11, 2, 2, c.yellow)
    P.oval(23, 10, 2, 2, c.yellow)
    P(19, 10, 2, 2, c.orange)
    P.dot(22, 9, c.ink)
    P(25, 14, 3, 1, c.gold)
  },
  hidreskan(P) {
    P.oval(26, 16, 7, 2, c.red)
    for (const x of [21, 30]) P(x, 15, 2, 3, c.white)
    conductor(P, 26, 11)
  },
}

/**
 * Negative rows reach into the space above the tile, which `rm_vanity` opens with its `up` of 14.
 * Nothing here may go higher than row −14.
 */
const ON_VANITY: Readonly<Record<string, Extra>> = {
  mugs(P) {
    P(4, -3, 1, 3, c.white)
    mug(P, 3, 4, c.pink)
    mug(P, 25, 4, c.blue)
  },
  lotions(P) {
    bottle(P, 2, 4, 8, c.teal)
    bottle(P, 6, 4, 6, c.pink)
    bottle(P, 26, 4, 7, c.yellow)
  },
  candle(P) {
    slab(P, 4, -1, 3, 5, '#f0dca8')
    P(5, -4, 1, 3, c.orange)
    P.dot(5, -3, c.yellow)
    slab(P, 25, 0, 4, 4, '#58b878')
    P(25, -1, 4, 1, c.gold)
  },
}

const BATH_MATS: Readonly<Record<string, Extra>> = {
  cloud(P) {
    const puffs = [
      [8, 9, 5, 3],
      [14, 6, 5, 4],
      [21, 7, 5, 4],
      [24, 10, 4, 2],
      [16, 10, 9, 2],
    ]
    // All the shadows are laid before the first white puff. With both in one loop, a later shadow
    // would stain the puff next to it.
    for (const [x, y, rx, ry] of puffs) P.oval(x, y + 1, rx + 1, ry, '#6884b4')
    for (const [x, y, rx, ry] of puffs) P.oval(x, y, rx, ry, c.white)
    P.dither(8, 10, 18, 2, '#c8d8f0')
  },
  fish(P) {
    const [scales, scalesHi, scalesDk] = tones(c.teal)
    // The tail widens by a row at the top and the bottom with each column: rows 7 to 9 at the
    // first and 2 to 14 at the sixth, centred on row 8 like the body.
    for (let i = 0; i < 6; i++) P(23 + i, 7 - i, 1, 3 + 2 * i, scalesDk)
    P.oval(13, 8, 11, 5, scalesDk)
    P.oval(13, 8, 10, 4, scales)
    for (const x of [9, 13, 17]) P.arc(x, 8, 2, 3, -1.2, 1.2, scalesHi)
    P(5, 6, 2, 2, c.white)
    P.dot(5, 7, c.ink)
  },
  paw(P) {
    cushion(P, 3, 1, 26, 14, '#c88858')
    P.oval(16, 10, 5, 2, c.creamHi)
    for (const [x, y] of [
      [8, 7],
      [13, 4],
      [19, 4],
      [24, 7],
    ])
      P.oval(x, y, 2, 1, c.creamHi)
  },
}

export const BATHROOM: Furniture = {
  rm_tub: {
    w: 3,
    h: 2,
    up: 0,
    draw(P, v) {
      const [water, waterHi, waterDk] = tones(v === 'salts' ? '#b490e0' : '#62b8e0')
      P.shadow(24, 28, 21, 3)
      for (const x of [9, 36]) slab(P, x, 24, 4, 6, c.gold)
      // The body, its rim and the water.
      P.oval(24, 19, 21, 9, enamelDk)
      // Ovals stack from the bottom up, and a strip of each lower one stays visible along the
      // front as body, gold band and rim.
      P.oval(24, 17, 22, 8, '#dce2ec')
      P.oval(24, 14, 23, 10, c.gold)
      P.oval(24, 13, 23, 10, c.white)
      // The dark oval starts higher than the water that follows, so a shaded line remains under
      // the far rim.
      P.oval(24, 13, 19, 7, waterDk)
      P.oval(24, 14, 18, 6, water)
      for (const [x, y, w] of [
        [15, 17, 5],
        [31, 11, 4],
        [22, 19, 6],
      ])
        P(x, y, w, 1, waterHi)
      for (const [x, y, r] of [
        [10, 12, 2],
        [14, 10, 1],
        [37, 15, 2],
        [33, 17, 1],
      ]) {
        // The tinted copy one row lower shows as the bubble's shaded underside.
        P.oval(x, y + 1, r, r, waterHi)
        P.oval(x, y, r, r, c.white)
      }
      // The tap.
      for (const x of [19, 27]) P(x, 3, 2, 2, c.gold)
      slab(P, 23, 0, 3, 7, c.gold)
      // `byVariant` yields a painter and the second call runs it. `nothing` stands in when the
      // variant has none.
      byVariant(v, IN_TUB, nothing)(P)
    },
  },
  rm_vanity: {
    w: 2,
    h: 1,
    up: 14,
    draw(P, v) {
      P.shadow(16, 14, 15, 1)
      // The mirror.
      cushion(P, 8, -14, 16, 13, c.gold)
      P(10, -12, 12, 9, '#94c0dc')
      P.line(11, -5, 17, -11, c.white)
      P.line(15, -5, 19, -9, c.glint)
      // The cabinet and its basin.
      P.box(1, -1, 30, 7, 9, c.white, '#767c90')
      for (const x of [3, 17]) slab(P, x, 7, 12, 6, '#8c92a4')
      for (const x of [13, 18]) P(x, 9, 1, 2, c.goldHi)
      P.oval(16, 2, 6, 2, enamelDk)
      P.oval(16, 3, 4, 1, '#d0e8f4')
      P(15, -2, 2, 4, c.gold)
      byVariant(v, ON_VANITY, nothing)(P)
    },
    // The mirror's glow is there for any variant. The candle adds a second light at (5, −3), on
    // the flame that `ON_VANITY.candle` draws, so the two have to move together.
    lights: (v) => [[16, -7, 24, '#ffe8c0', 0.16], ...(v === 'candle' ? [[5, -3, 14, c.LAMPLIGHT, 0.4, true] as const] : [])],
  },
  rm_shower: {
    w: 1,
    h: 1,
    up: 24,
    draw(P) {
      // The tiled back and the tray.
      P(0, -22, 16, 28, '#3c7488')
      for (let y = -18; y < 6; y += 4) P(0, y, 16, 1, '#548ca0')
      P.box(0, 6, 16, 6, 3, c.white, enamelDk)
      P(7, 9, 2, 1, c.chromeDk)
      // The rain.
      P(7, -22, 2, 4, c.goldDk)
      slab(P, 3, -18, 10, 2, c.goldHi)
      // Drops are three rows long with gaps of two. The start shifts by 0, 3, 2, 1 and 0 rows over
      // the five columns, so they don't fall in level lines.
      for (let i = 0; i < 5; i++) for (let y = -15 + ((i * 3) % 4); y < 6; y += 5) P(4 + 2 * i, y, 1, 3, '#bce8fc')
      // The glass.
      P(0, -22, 16, 34, 'rgba(180, 225, 255, 0.16)')
      // The posts come after the translucent pane, which would otherwise tint the gold.
      for (const x of [0, 15]) P(x, -23, 1, 35, c.gold)
      P(0, -24, 16, 2, c.gold)
    },
  },
  rm_towel: {
    w: 1,
    h: 1,
    up: 3,
    draw(P, v) {
      // Cloth and border are chosen as a pair, so a border can't end up with another variant's
      // cloth.
      const [cloth, border] = byVariant(v, { sea: [c.blue, c.white], peach: ['#f8a888', c.red] }, [c.white, c.gold])
      P.shadow(8, 14, 7, 1)
      legs(P, 1, 14, -2, c.goldDk)
      for (const y of [-2, 5]) P(1, y, 14, 1, c.goldHi)
      // The lower towel covers rows 4 to 11 and the upper one −3 to 3, so they meet without
      // overlap. The border starts three rows above the lower edge, at row 9 and row 1.
      for (const [y, h] of [
        [4, 8],
        [-3, 7],
      ]) {
        slab(P, 4, y, 8, h, cloth)
        P(4, y + h - 3, 8, 1, border)
      }
      P(4, 12, 8, 1, OUT)
    },
  },
  rm_bathmat: { w: 2, h: 1, up: 0, z: c.UNDERFOOT, draw: (P, v) => byVariant(v, BATH_MATS, BATH_MATS.cloud)(P) },
}
