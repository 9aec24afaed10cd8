// What fills the ship-city's courts and streets: signs, banners, lanterns, food, games, scrolls.
import type { TilePen } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { landNamed } from '../lands/lands.ts'
import { silkLantern } from './building.ts'
import { gem } from './machines.ts'

/**
 * Paints furniture, food, signs and lamps for streets and courts and offers them through a table
 * of definitions. Larger drawings have a function of their own, smaller ones are written inside
 * the table. As paint covers paint, each drawing runs from back to front, and steam or highlights
 * come last where they must stay visible. Shapes that vary get their form from a seed, a hash or a
 * variant, and two lamps take some colours from the land that their variant names. The one thing
 * that changes while painting is the local count of scrolls.
 */
const { PI, floor, round, sin } = Math
const [GOLD, GOLD_LIT, GOLD_DARK] = ['#e0b458', '#ffe8a0', '#8a6430']
const [RED, RED_LIT, RED_DARK] = ['#b82c28', '#e85a44', '#6a1418']

function jadeTable(P: TilePen): void {
  P.shadow(16, 33, 15, 2)
  for (const x of [3, 26]) {
    P(x, 20, 3, 14, '#4c1c14')
    P(x, 20, 1, 14, '#8a3a2a')
  }
  P(1, 3, 30, 20, '#7c2e20')
  P(1, 3, 30, 1, '#c05a40')
  P(1, 22, 30, 3, '#4c1c14')
  P(4, 6, 24, 14, '#1e6a4c')
  P(4, 6, 24, 1, '#123e2e')
  P(5, 7, 22, 12, '#2a8260')
  // Tiles: four walls and an open hand.
  const tile = (x: number, y: number, w: number, h: number): void => {
    // The darker last row gives the tile its thickness. Tiles two wide are set three apart, which
    // leaves a line of cloth between them.
    P(x, y, w, h, '#f4f8f0')
    P(x, y + h - 1, w, 1, '#9ac8b0')
  }
  for (const x of [9, 12, 15, 18]) {
    tile(x, 7, 2, 3)
    tile(x, 16, 2, 3)
  }
  for (const y of [10, 13]) {
    tile(6, y, 3, 2)
    tile(23, y, 3, 2)
  }
  tile(15, 12, 2, 3)
  // The red mark belongs on the tile laid just before, so it follows it.
  P.dot(15, 12, RED)
}

const SCROLLS = ['#f0e6cc', '#e0ece4', '#b8e8d4']

function scrollRack(P: TilePen): void {
  const [wood, lit, dark] = ['#6e4430', '#9c6848', '#3a2018']
  P.shadow(16, 38, 15, 1)
  P(1, 2, 30, 37, dark)
  P(3, 5, 26, 31, '#1e1210')
  // Runs on across both shelves, so the three colours keep rotating instead of starting again with
  // each row.
  let scroll = 0
  for (const [top, rows] of [
    [7, [4, 3]],
    [22, [3, 3]],
  ] as const) {
    for (const [level, n] of rows.entries()) {
      for (let i = 0; i < n; i++) {
        // Rows of three are pushed in by half a step. Over a row of four on columns 5, 11, 17 and
        // 23 they start at 8, 14 and 20 and so rest in the gaps. `level` counts upward, five
        // pixels each.
        const [x, y] = [5 + 6 * i + (n === 3 ? 3 : 0), top + 8 - 5 * level]
        P.oval(x + 2, y, 2, 2, SCROLLS[scroll++ % 3])
        P.dot(x + 2, y, '#8a7a5c')
        P(x, y + 1, 5, 1, '#a89a7c')
        P.dot(x + 4, y, RED)
      }
    }
    // The board lies right under its scrolls: for `top` 7 the lowest ones are centred on row 15,
    // reach row 17, and the board starts on 18.
    P(3, top + 11, 26, 3, wood)
    P(3, top + 11, 26, 1, lit)
  }
  for (const x of [1, 28]) {
    P(x, 2, 3, 37, wood)
    P(x, 2, 1, 37, lit)
  }
  P(0, 0, 32, 3, wood)
  P(0, 0, 32, 1, lit)
  P(0, 36, 32, 3, wood)
}

/**
 * `y` is the lowest row and the flame grows upward from it. Three tones are laid over one another,
 * the inner ones shorter and narrower: a height of 6 gives 6, 4 and 2 rows.
 */
function flame(P: TilePen, x: number, y: number, h: number): void {
  for (const [share, half, colour] of [
    [1, 3, '#e8562a'],
    [0.7, 2, '#ffa040'],
    [0.4, 1, '#fff0a0'],
  ] as const) {
    const high = round(h * share)
    for (let i = 0; i < high; i++) {
      // Narrows toward the tip, and the two lowest rows are drawn in by a fifth to give the flame
      // a belly. At a height of 6 the outer tone is 5, 5, 7, 5, 5 and 3 pixels wide from the
      // bottom up.
      const w = round(half * Math.min(1, (high - i) / high + 0.2) * (i < 2 ? 0.8 : 1))
      // The sine shifts the rows sideways by a pixel at most: at that height the third to fifth
      // rows move right and the tip comes back.
      P(x - w + round(sin(i / 2) * 0.6), y - i, 2 * w + 1, 1, colour)
    }
  }
}

function wokStand(P: TilePen): void {
  P.shadow(16, 41, 14, 2)
  for (const [x, y, r] of [
    [11, 8, 4],
    [19, 4, 4],
    [23, 11, 3],
  ])
    P.oval(x, y, r, r - 1, 'rgba(240, 244, 255, 0.28)')
  P(4, 27, 24, 14, '#5a4a44')
  P(4, 27, 24, 1, '#8a766c')
  P(24, 27, 4, 14, '#3a2e2a')
  P(9, 32, 14, 7, '#1c1210')
  // The middle flame is the tallest. Its six rows, 33 to 38, still fit the opening, which starts
  // on row 32.
  for (const x of [11, 16, 21]) flame(P, x, 38, x === 16 ? 6 : 4)
  // The wok is a stack of ovals: underside, rim, inside, food. Each must cover the middle of the
  // one before and leave its edge.
  P.oval(16, 21, 13, 5, '#1a1c22')
  P.oval(16, 20, 13, 4, '#7a828e')
  P.oval(16, 20, 11, 3, '#23252c')
  P.oval(15, 20, 8, 2, '#c87a34')
  for (const [x, colour] of [
    [10, '#6ac84a'],
    [14, '#ffd070'],
    [18, '#e85a3a'],
    [21, '#6ac84a'],
  ] as const)
    P(x, 19, 2, 1, colour)
  P(28, 17, 4, 2, '#6a3a26')
  P(0, 17, 4, 2, '#6a3a26')
}

function diners(P: TilePen): void {
  P.shadow(16, 39, 15, 2)
  // `side` is 1 for a guest who faces right and -1 for one who faces left. It moves the arm, hand
  // and eyes toward the other guest, while the light on the robe stays on the left for both.
  const guest = (x: number, robe: string, robeLit: string, robeDark: string, hair: string, side: number): void => {
    P(x - 5, 34, 10, 5, '#5a3a26')
    P(x - 5, 34, 10, 1, '#8a5c3c')
    P.oval(x, 27, 5, 8, robeDark)
    P.oval(x - 1, 26, 4, 8, robe)
    P(x - 3, 20, 2, 10, robeLit)
    P(x + side * 4 - 1, 25, 4, 2, robe)
    P(x + side * 6 - 1, 25, 2, 2, '#f0c8a0')
    P.oval(x, 14, 4, 4, '#f0c8a0')
    P.oval(x, 12, 4, 3, hair)
    P(x - 4, 12, 2, 5, hair)
    P(x + 3, 12, 2, 4, hair)
    P(x - 1, 7, 3, 3, hair)
    P.dot(x + side * 2, 15, '#2a1a1a')
    P.dot(x + side * 2 - 2, 15, '#2a1a1a')
  }
  guest(7, '#2e9a94', '#7ae0d4', '#1a5c5e', '#2a2030', 1)
  guest(25, '#c43e34', '#f0846c', '#7a2020', '#3a2418', -1)
  // Table and bowl come after the guests, so the bowl covers the inner edge of their hands.
  P(11, 30, 10, 10, '#4a2c1e')
  P(10, 28, 12, 3, '#8a5c3c')
  P(10, 28, 12, 1, '#b88458')
  P(13, 24, 7, 3, '#ffffff')
  P(14, 27, 5, 1, '#c0ccd8')
  P(14, 24, 5, 1, '#f0c060')
  for (const [x, y] of [
    [15, 20],
    [17, 17],
    [15, 14],
  ])
    P(x, y, 1, 2, 'rgba(255, 255, 255, 0.55)')
}

/** A written sign of `h` pixels: two bars, a stem and a stroke of its own. */
function glyph(P: TilePen, x: number, y: number, w: number, h: number, seed: number, colour: string): void {
  P(x, y, w, 1, colour)
  P(x + (w >> 1), y, 1, h, colour)
  // The remainders of `seed` by 2, 3 and 4 choose the variations, so the signs repeat after twelve
  // seeds. Seed 1 shortens the lower bar at both ends, starts the middle stroke one pixel in and
  // adds a short upright at the upper left.
  P(x + (seed % 2), y + h - 1, w - 2 * (seed % 2), 1, colour)
  P(x + (seed % 3), y + (h >> 1), w - (seed % 3), 1, colour)
  if (seed % 4 === 1) P(x, y, 1, h >> 1, colour)
  if (seed % 4 === 2) P(x + w - 1, y + (h >> 1), 1, h - (h >> 1), colour)
}

function stringLights(P: TilePen): void {
  // The row of the cord at column `x`: 8 at the posts and 22 in the middle, at column 80. Cord and
  // lights both use it, so a change to the sag moves them together.
  const hang = (x: number): number => 8 + round(14 * sin((PI * x) / 160))
  for (const x of [0, 157]) {
    P(x, 3, 3, 54, '#2a2030')
    P(x, 3, 1, 54, '#544660')
    P(x - 1, 55, 5, 3, '#1a1420')
    P(x, 1, 3, 2, GOLD)
  }
  for (let x = 3; x < 157; x++) P(x, hang(x), 1, 1, '#2a2030')
  for (let x = 6; x < 156; x += 12) {
    // A light is three pixels wide, so it takes the height of its middle column and hangs one row
    // below the cord.
    const y = hang(x + 1) + 1
    // The lights are 12 apart, so this picks every second one, beginning with the first.
    P(x, y, 3, 3, x % 24 === 6 ? '#fff0c0' : '#ffc060')
  }
}

function banner(P: TilePen): void {
  P(0, 1, 32, 1, GOLD)
  P(1, 2, 30, 12, RED)
  P(1, 2, 30, 2, RED_LIT)
  P(1, 12, 30, 2, RED_DARK)
  gem(P, 16, 8, 5, 4, '#ffffff')
  gem(P, 16, 8, 2, 2, RED)
  for (const x of [4, 24]) {
    P(x, 6, 4, 1, '#ffd8c0')
    P(x, 9, 4, 1, '#ffd8c0')
  }
  for (let x = 2; x < 31; x += 4) P(x, 14, 2, 2, GOLD)
}

function tallBanner(P: TilePen): void {
  P(0, 0, 16, 2, GOLD_DARK)
  P(0, 0, 16, 1, GOLD)
  for (let y = 2; y < 62; y++) {
    // From row 55 on the cloth loses one more pixel on each side per row, which forms the point.
    const cut = Math.max(0, y - 54)
    P(2 + cut, y, 12 - 2 * cut, 1, RED)
    // At a cut of 4 the two edge strips already fill the four pixels left between them; further
    // down they would cover each other.
    if (cut < 5) {
      P(2 + cut, y, 2, 1, RED_LIT)
      P(12 - cut, y, 2, 1, RED_DARK)
    }
  }
  for (const y of [5, 48]) {
    P(2, y, 12, 2, GOLD)
    P(2, y, 12, 1, GOLD_LIT)
  }
  P.oval(8, 17, 4, 4, GOLD)
  P.oval(8, 17, 2, 2, RED_DARK)
  P.dot(8, 17, GOLD_LIT)
  // The marks lie on rows 26, 31, 36 and 41. Those on odd rows start one pixel further left and
  // are one longer, so all of them end on the same column.
  for (let y = 26; y < 45; y += 5) P(6 - (y % 2), y, 5 + (y % 2), 1, '#ffd8c0')
  P(7, 61, 2, 3, GOLD)
}

function emblem(P: TilePen): void {
  const [night, wood] = ['#2e2474', '#1a1034']
  P(0, 0, 128, 64, wood)
  P(3, 2, 122, 54, night)
  // The stars go down first; beams, moon and the strip at the foot then cover those that lie
  // beneath them.
  for (let i = 0; i < 40; i++) P.dot(12 + floor(104 * hash(i, 3, 351)), 3 + floor(56 * hash(i, 5, 353)), '#ffffff')
  for (const x of [22, 44, 82, 104]) P(x, 2, 2, 54, wood)
  P(3, 28, 20, 1, wood)
  P(105, 28, 20, 1, wood)
  // The moon in its ring.
  P.oval(64, 29, 25, 25, wood)
  P.oval(64, 29, 24, 24, '#2e9a94')
  P.oval(64, 29, 22, 22, GOLD)
  P.oval(64, 29, 20, 20, '#180e44')
  P.oval(64, 29, 16, 16, '#b8b0e8')
  // Smaller than the disc under it and moved two pixels up and left, so the darker tone remains as
  // a shadow at the lower right.
  P.oval(62, 27, 13, 13, '#e8e4ff')
  for (const [x, y, r] of [
    [58, 24, 3],
    [69, 34, 4],
    [66, 21, 2],
  ])
    P.oval(x, y, r, r, '#c8c0f0')
  for (let i = 0; i < 8; i++) {
    const angle = (i * PI) / 4
    // Eight studs, an eighth of a turn apart, on a circle of radius 23 in the ring. Taking one off
    // both coordinates centres the three-pixel square on its point.
    P(round(64 + 23 * Math.cos(angle)) - 1, round(29 + 23 * sin(angle)) - 1, 3, 3, '#8affe8')
  }
  P(0, 56, 128, 8, '#3a2a5c')
  P(0, 56, 128, 2, GOLD)
  P(0, 62, 128, 2, wood)
}

function glyphs(P: TilePen, n: number): void {
  const [bright, dim] = ['#ffe0a0', '#c8a050']
  for (let i = 0; i < 12; i++) {
    // One sign per nine rows, so the twelfth starts on row 103. `n` goes into the hash together
    // with `i`, for the place of a sign as well as for its form.
    const [x, y] = [4 + floor(5 * hash(n, i, 341)), 4 + 9 * i]
    P(x, y, 6, 1, bright)
    if (hash(n, i, 343) > 0.5) {
      P(x + 2, y + 1, 1, 5, bright)
      P(x, y + 6, 6, 1, dim)
    } else {
      P(x + 3, y + 1, 1, 6, dim)
      P(x + 4, y + 3, 2, 1, dim)
    }
  }
}

/** White porcelain. Whoever puts something into it paints it first. */
export function vase(P: TilePen): void {
  P.shadow(8, 28, 6, 1)
  // The outline as half widths, one per row from row 9 down. The entry 6 at index 7 paints columns
  // 2 to 13 of row 16. Adding an entry makes the body longer, and the foot below has a fixed row
  // of its own.
  const half = [3, 2, 2, 2, 3, 4, 5, 6, 6, 6, 6, 6, 6, 5, 5, 4, 4, 3, 3, 4]
  for (const [i, w] of half.entries()) {
    P(8 - w, 9 + i, 2 * w, 1, '#f4f6f4')
    P(8 - w, 9 + i, 1, 1, '#ffffff')
    P(8 + w - 2, 9 + i, 2, 1, '#b8c4cc')
  }
  P(4, 8, 8, 2, '#d0d8dc')
  P(4, 8, 8, 1, '#ffffff')
  P(4, 27, 8, 2, '#a8b4bc')
  // A blue branch, and its buds.
  const blue = '#3a6ac0'
  // The second and third twigs both start where the first one ends, at 8, 19, so moving the fork
  // means changing all three.
  for (const [x0, y0, x1, y1] of [
    [5, 25, 8, 19],
    [8, 19, 7, 13],
    [8, 19, 11, 15],
  ])
    P.line(x0, y0, x1, y1, blue)
  for (const [x, y] of [
    [5, 20],
    [10, 21],
    [6, 15],
    [10, 14],
    [7, 12],
  ])
    P(x, y, 2, 2, blue)
}

export const STREETS: Readonly<Record<string, DecorDef>> = {
  jadetable: { w: 2, h: 2, up: 4, draw: jadeTable, lights: () => [[16, 16, 22, '#8affd8', 0.12, true]] },
  scrollrack: { w: 2, h: 2, up: 8, draw: scrollRack },
  wokstand: { w: 2, h: 2, up: 12, draw: wokStand, lights: () => [[16, 18, 30, '#ff9a40', 0.36, true]] },
  diners: { w: 2, h: 2, up: 10, draw: diners },
  spicesign: {
    w: 5,
    h: 1,
    up: 12,
    draw(P) {
      P(2, 0, 76, 24, '#3a1014')
      P(4, 2, 72, 18, RED)
      P(4, 2, 72, 2, RED_LIT)
      P(4, 18, 72, 2, RED_DARK)
      for (let i = 0; i < 4; i++) {
        // The same sign twice: first dark, one pixel right and down, then bright on top of it.
        // Both calls need the same seed, or the shadow would not match.
        glyph(P, 11 + 16 * i, 6, 10, 11, i + 1, '#6a1418')
        glyph(P, 10 + 16 * i, 5, 10, 11, i + 1, '#ffd870')
      }
      P(2, 21, 76, 3, GOLD_DARK)
      P(2, 21, 76, 1, GOLD)
      for (const x of [8, 70]) P(x, 24, 2, 4, '#3a1014')
    },
    lights: () => [[40, 14, 34, '#ff9a60', 0.26, true]],
  },
  stringlights: { w: 10, h: 2, up: 26, draw: stringLights, lights: () => [[80, 20, 80, '#ffc060', 0.14, true]] },
  banner: { w: 2, h: 1, up: 0, draw: banner, lights: () => [[16, 8, 22, '#ff5a40', 0.14, true]] },
  tallbanner: { w: 1, h: 4, up: 0, draw: tallBanner },
  emblem: { w: 8, h: 4, up: 0, draw: emblem, lights: () => [[64, 28, 44, '#8a7aff', 0.3, true]] },
  glyphs: {
    w: 1,
    h: 7,
    up: 0,
    // A variant that gives zero or no number falls back to 1.
    draw: (P, v) => glyphs(P, Number(v) || 1),
    lights: () => [[8, 56, 26, '#ffd890', 0.16, true]],
  },
  adboard: {
    w: 1,
    h: 2,
    up: 4,
    draw(P) {
      for (const x of [3, 11]) P(x, 26, 2, 10, '#141220')
      P(1, 2, 14, 24, '#141220')
      P(2, 4, 12, 20, '#3e8a6a')
      P(4, 6, 8, 1, '#e8b050')
      P(4, 9, 8, 7, '#f4efe2')
      for (const y of [18, 20]) P(4, y, 8, 1, '#e8b050')
    },
  },
  parasol: {
    w: 1,
    h: 2,
    up: 0,
    draw(P) {
      // The pole is painted first so that the canopy hides its upper end.
      P(7, 8, 2, 24, '#3a4658')
      for (let y = 1; y < 12; y++) {
        // The square root makes a dome that widens fast and then slowly: 2 on row 1, 5 on row 4
        // and 8 on row 11, which fills the 16 columns.
        const half = round(8 * Math.sqrt(y / 11))
        P(8 - half, y, 2 * half, 1, '#3eb8ac')
      }
      P(4, 3, 5, 2, '#7ae8d8')
      P(0, 12, 16, 2, '#2a8a80')
    },
  },
  /** A lantern on a stone in the water, beside a causeway. */
  waylight: {
    w: 1,
    h: 1,
    up: 28,
    draw(P, v) {
      const { post, gold, ground } = landNamed(v)
      P.oval(8, 40, 9, 4, 'rgba(255, 196, 120, 0.35)')
      // The stone's rim, larger and one row lower than the top laid over it, so that an edge shows
      // below. The warm oval before it is larger still and stays visible around both.
      P.oval(8, 40, 6, 3, ground[2])
      P.oval(8, 39, 5, 2, ground[0])
      P(7, 14, 3, 25, post[0])
      P(7, 14, 1, 25, post[1])
      P(4, 12, 9, 2, gold)
      silkLantern(P, 8, 2, 5)
    },
    lights: () => [
      [8, -20, 34, '#ffb060', 0.5, true],
      [8, 10, 30, '#ffb060', 0.24],
    ],
  },
  lantern: {
    w: 1,
    h: 1,
    up: 28,
    draw(P, v) {
      // Post and fittings follow the land, while the red of the lantern and the colour of its
      // light are the same everywhere.
      const { post, gold } = landNamed(v)
      P.shadow(5, 42, 4, 1)
      P(3, 3, 2, 40, post[0])
      P(3, 3, 1, 40, post[1])
      P(3, 3, 9, 2, post[0])
      P(9, 5, 5, 2, gold)
      P.oval(11, 10, 4, 4, '#e0442e')
      P(9, 8, 2, 4, '#ffb080')
      P(11, 15, 1, 4, gold)
    },
    lights: () => [[13, -14, 20, '#ff9a60', 0.32, true]],
  },
  vase: { w: 1, h: 1, up: 14, draw: vase },
  /** A cabinet that is older than the room around it. */
  zaskamwhite: {
    w: 2,
    h: 3,
    up: 0,
    draw(P) {
      P.shadow(16, 45, 15, 2)
      P(1, 1, 30, 45, '#3a4048')
      for (const [x, tone, lit] of [
        [3, '#e4e8ea', '#ffffff'],
        [17, '#b8c0c6', '#dce2e6'],
      ] as const) {
        P(x, 3, 12, 40, tone)
        P(x, 3, 1, 40, lit)
        P(x + 2, 6, 8, 12, '#8a949c')
        // Covers the grey panel again, all but its first row and column; these two lines make the
        // panel look sunk into the door.
        P(x + 3, 7, 7, 11, tone)
        P(x + 2, 26, 8, 14, '#8a949c')
        P(x + 3, 27, 7, 13, tone)
      }
      P(15, 3, 2, 40, '#22282e')
      P.oval(16, 22, 5, 5, '#22282e')
      P.oval(15, 21, 3, 3, '#5a646c')
      P(14, 20, 2, 1, '#c8d0d6')
      P(2, 43, 5, 4, '#22282e')
      P(25, 43, 5, 4, '#22282e')
    },
  },
  /** Drawers for cards, up to the last letter. */
  catalogue: {
    w: 1,
    h: 1,
    up: 18,
    draw(P) {
      P.shadow(8, 32, 7, 2)
      P(0, 4, 16, 28, '#4a2a20')
      P(0, 2, 16, 3, '#8a5a3a')
      P(0, 2, 16, 1, '#c08a58')
      // Six rows of two drawers, three pixels high in a step of four, so that the dark case shows
      // between them.
      for (let y = 6; y < 30; y += 4) {
        for (const x of [1, 8]) {
          P(x, y, 7, 3, '#6e4430')
          P(x, y, 7, 1, '#94623f')
          P(x + 2, y + 1, 3, 1, '#f0e4c8')
        }
      }
      // The last one is never quite shut.
      P(7, 26, 9, 5, '#7e5038')
      // The cards stand one row above the front of the open drawer, which has to be painted before
      // them.
      P(8, 25, 7, 2, '#f8f0dc')
      P(10, 29, 3, 1, '#e0b458')
    },
  },
  coffin: {
    w: 2,
    h: 3,
    up: 8,
    draw(P) {
      P.shadow(17, 52, 14, 3)
      P(6, 1, 20, 54, '#2a1e18')
      // The lid is smaller than the box on all sides and leaves a dark rim; the metal bands and
      // the cross go on top of it.
      P(8, 2, 16, 51, '#4a3428')
      for (const y of [9, 42]) P(8, y, 16, 2, '#c8a050')
      P(15, 16, 3, 20, '#c8a050')
      P(11, 21, 11, 3, '#c8a050')
    },
  },
}
