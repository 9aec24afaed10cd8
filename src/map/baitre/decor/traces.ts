// What shows who lives, or has lived, in the rooms around Baitre: horses behind their half-doors, four sleepers' hollows in
// the straw, forgotten toys, and the torches by which they are seen.
import { mix } from '../../../art/colours.ts'
import type { TilePen } from '../../../art/tile-pen.ts'
import type { Overlay, Variant } from '../../decor.ts'
import { MEADOW, type TownPalette } from '../lands.ts'

/**
 * Paints the overlays that lie on the floors, walls, fields and water around Baitre, and exports
 * them as one table keyed by name. The longer pictures have functions of their own, with the horse
 * painted inside its box and the beds placed by one shared helper; the others are painted within
 * their entries. Coordinates are pixels, 16 to a tile, and later shapes cover earlier ones. Most
 * colours are fixed or come from the meadow, while the two cabbage fields take theirs from the
 * land they lie in. No state survives a call.
 */
const { round } = Math

const [WOOD, WOOD_LIT, WOOD_DARK] = MEADOW.wood
const [DEEP, NIGHT, IRON] = ['#3c2414', '#1e1410', '#5a5a66']

interface Coat {
  readonly hide: string
  readonly lit: string
  readonly dark: string
  readonly mane: string
}
/**
 * The order counts: loosebox takes the second coat for 'grey' and the first for anything else.
 */
const COATS: readonly Coat[] = [
  { hide: '#8a5230', lit: '#b0744a', dark: '#5c3420', mane: '#2c1a14' },
  { hide: '#b8b0a8', lit: '#dcd6cc', dark: '#827a74', mane: '#f4f0e6' },
]

/** It looks over the door with its ears up. */
function horse(P: TilePen, { hide, lit, dark, mane }: Coat): void {
  P.tri([18, 26, 19, 8, 31, 8, 34, 26], dark)
  P(28, 6, 5, 16, mane)
  // The tips of the ears reach row -1, above the overlay's own top, which is why its entry has an
  // up.
  for (const x of [19, 28]) {
    P.tri([x, 6, x + 1, -1, x + 4, 6], dark)
    P(x + 1, 2, 1, 4, lit)
  }
  P(19, 5, 12, 9, hide)
  P(20, 13, 10, 8, hide)
  P(19, 20, 12, 6, lit)
  P(19, 25, 12, 1, dark)
  P(23, 6, 4, 13, '#f6ecd8')
  // The forelock goes over the pale blaze, and so must follow it.
  P(22, 2, 6, 6, mane)
  P(23, 7, 2, 2, mane)
  for (const x of [20, 28]) {
    P(x, 9, 2, 3, '#140c0c')
    P(x, 9, 1, 1, '#ffffff')
  }
  for (const x of [21, 27]) P(x, 22, 2, 1, dark)
  // The halter.
  P(19, 17, 12, 1, '#a03c34')
  P(18, 8, 1, 10, '#a03c34')
}

function loosebox(P: TilePen, v: Variant): void {
  P(1, 1, 46, 30, DEEP)
  P(4, 4, 40, 27, NIGHT)
  for (const x of [1, 44]) {
    P(x, 1, 3, 30, WOOD)
    P(x, 1, 1, 30, WOOD_LIT)
  }
  P(0, 0, 48, 4, WOOD)
  P(0, 0, 48, 1, WOOD_LIT)
  P(0, 3, 48, 1, DEEP)
  // The horse stands between the frame and the door in the order of painting: its ears overlap the
  // lintel, and the boards below cover its neck.
  horse(P, COATS[v === 'grey' ? 1 : 0])
  // The two upper boards leave columns 19 to 30 free, exactly the width of the muzzle, so the head
  // seems to hang over the door.
  P(4, 23, 15, 8, WOOD_DARK)
  P(31, 23, 13, 8, WOOD_DARK)
  P(4, 25, 40, 6, WOOD)
  P(4, 25, 40, 1, WOOD_LIT)
  P.line(5, 30, 22, 26, WOOD_LIT)
  P.line(42, 30, 25, 26, WOOD_LIT)
  P(4, 30, 40, 1, DEEP)
  P(22, 26, 3, 3, IRON)
}

/** A heap of straw with a pillow and a blanket that was thrown back; without one, somebody slept on it in armour. */
function bedding(P: TilePen, x: number, y: number, blanket: string): void {
  // The straw is the meadow's in every land, so a bed doesn't change with the palette.
  const [straw, lit, dark] = MEADOW.straw
  P.oval(x + 18, y + 12, 21, 9, 'rgba(60, 30, 10, 0.5)')
  P.oval(x + 17, y + 9, 20, 9, dark)
  P.oval(x + 17, y + 8, 19, 8, mix(straw, lit, 0.5))
  // Sixteen stalks stick out around the rim, 22.5 degrees apart. The remainders vary them without
  // chance, so the heap looks the same at each painting: stalk 0 starts at x + 36, y + 9 and ends
  // one pixel to the right and two higher, in the dark colour.
  for (let i = 0; i < 16; i++) {
    const angle = (2 * Math.PI * i) / 16
    const [sx, sy] = [round(x + 17 + 19 * Math.cos(angle)), round(y + 9 + 8 * Math.sin(angle))]
    P.line(sx, sy, sx + (i % 3) + 1, sy + (i % 2 ? 2 : -2), i % 2 ? lit : dark)
  }
  // The pillow, with a hollow where the head lay.
  P.oval(x + 6, y + 7, 6, 5, '#b8a898')
  P.oval(x + 6, y + 6, 6, 4, '#ffffff')
  P.oval(x + 6, y + 6, 3, 1, '#d8ccc4')
  if (!blanket) {
    P.oval(x + 21, y + 8, 11, 4, '#96702a')
    P.oval(x + 21, y + 9, 9, 3, '#7c5a20')
    // A helmet and a gauntlet were left behind.
    P.oval(x + 17, y + 5, 5, 5, '#4a5260')
    P.oval(x + 16, y + 4, 4, 4, '#a4b0c0')
    P(x + 14, y + 1, 3, 2, '#f0f6ff')
    P(x + 13, y + 5, 8, 1, '#222834')
    P(x + 17, y - 3, 2, 4, '#c8453a')
    P(x + 26, y + 6, 6, 4, '#8a94a4')
    P(x + 26, y + 6, 6, 1, '#dce4ee')
    P(x + 31, y + 4, 2, 5, '#6a7484')
    // Leaving here matters, since the shades below are mixed from a blanket that this bed doesn't
    // have.
    return
  }
  const [cloth, shine, deep] = [blanket, mix(blanket, '#ffffff', 0.4), mix(blanket, '#180c10', 0.4)]
  for (let column = 13; column < 35; column++) {
    // The blanket is painted column by column, and two parabolas round it off. The upper edge is
    // highest around column 22 and sinks by 2 at column 13 and by 3 at column 34.
    const top = y + round(((column - 22) / 7) ** 2)
    // The length is 15 at column 24 and shrinks to 12 at both ends.
    const h = 15 - round(((column - 24) / 6) ** 2)
    // Columns 17, 24 and 31 leave the remainder 3 and become dark folds.
    P(x + column, top, 1, h, column % 7 === 3 ? deep : cloth)
    P(x + column, top, 1, 2, shine)
    P(x + column, top + h - 1, 1, 1, deep)
  }
  // The turned-back sheet covers the first three columns of the blanket, with its own shaded edge
  // on the last of them.
  P(x + 12, y + 2, 4, 11, '#fff6e8')
  P(x + 15, y + 2, 1, 11, '#c4b8ae')
}

/** Four beds in the straw around a lantern. */
function sleepers(P: TilePen): void {
  bedding(P, 3, 3, '#a03c48')
  bedding(P, 44, 1, '#3f7ac0')
  bedding(P, 85, 3, '#5c9a3c')
  // The bed without a blanket lies below the first one, 24 rows further down.
  bedding(P, 3, 27, '')
  // The lantern stands on a stool.
  P.oval(46, 31, 6, 2, 'rgba(60, 30, 10, 0.5)')
  for (const x of [42, 49]) P(x, 25, 2, 6, DEEP)
  P.oval(46, 25, 6, 2, WOOD_DARK)
  P.oval(46, 24, 6, 2, WOOD_LIT)
  P(42, 13, 9, 11, IRON)
  P(43, 15, 7, 8, '#ffd070')
  P(45, 16, 3, 6, '#fffbe0')
  P(43, 11, 7, 2, IRON)
  P.ring(46, 9, 3, 2, IRON)
}

function torch(P: TilePen): void {
  P(6, 6, 4, 2, IRON)
  P(7, 3, 2, 9, WOOD_DARK)
  P(7, 3, 1, 9, WOOD)
  P(5, 1, 6, 3, IRON)
  // Both flames stand on row 2, but the outer one rises to -7 and the inner one to -4, which
  // leaves an orange border. The up of 8 in the entry makes room for them.
  P.tri([4, 2, 8, -7, 12, 2], '#ff8a30')
  P.tri([6, 2, 8, -4, 10, 2], '#ffe070')
  P(8, -1, 1, 2, '#ffffff')
}

export const TRACES: Readonly<Record<string, Overlay<TownPalette>>> = {
  /** On a wall. */
  loosebox: { w: 3, h: 2, up: 2, draw: loosebox, lights: () => [[24, 16, 46, '#c88a48', 0.3]] },
  torch: {
    w: 1,
    h: 1,
    up: 8,
    draw: torch,
    lights: () => [
      [8, -2, 18, '#ffc070', 0.5, true],
      [8, 18, 58, '#ff9a50', 0.34, true],
    ],
  },
  /** A red cloth with what there is for lunch. */
  picnic: {
    w: 3,
    h: 2,
    draw(P) {
      P(1, 2, 48, 21, 'rgba(20, 50, 20, 0.4)')
      for (let y = 0; y < 5; y++) {
        // A woven check: squares with an odd sum are white. With an even sum both numbers are odd
        // or both even, so 1, 1 is pale red and 0, 0 deep red.
        for (let x = 0; x < 12; x++) P(4 * x, 4 * y, 4, 4, (x + y) % 2 ? '#f8f0e2' : y % 2 || x % 2 ? '#e8a098' : '#d0564a')
      }
      P(0, 20, 48, 1, '#a03c34')
      // Four plates, bread, a jug, cheese, apples.
      for (const [x, y] of [
        [6, 5],
        [41, 5],
        [7, 15],
        [41, 15],
      ]) {
        P.oval(x, y, 4, 2, '#c8d4e0')
        P.oval(x, y - 1, 4, 2, '#ffffff')
        P.oval(x, y - 1, 2, 1, '#e8a860')
      }
      P.oval(21, 7, 8, 4, '#8a5426')
      P.oval(21, 6, 8, 4, '#d89448')
      for (const x of [16, 20, 24]) P.line(x, 4, x + 1, 8, '#f4cc88')
      P.tri([15, 16, 25, 11, 28, 16], '#ffd850')
      P(15, 16, 13, 3, '#e0a830')
      for (const x of [18, 23]) P(x, 17, 2, 1, '#a87818')
      P(32, 0, 6, 9, '#4a7ab0')
      P(32, 0, 1, 9, '#8ab8e8')
      P(31, -1, 8, 2, '#8ab8e8')
      for (const [x, y] of [
        [31, 14],
        [34, 16],
        [33, 12],
      ]) {
        P.oval(x, y, 2, 2, '#c83a30')
        P(x - 1, y - 1, 1, 1, '#ffb0a0')
      }
    },
    lights: () => [[24, 0, 60, '#c8a050', 0.34]],
  },
  /** Earth from which cabbages were taken. */
  picked: {
    w: 3,
    h: 1,
    draw(P, _v, { field: [base, lit, dark] }) {
      P(0, 0, 48, 16, base)
      for (const y of [0, 8]) {
        P(0, y, 48, 2, dark)
        P(0, y + 2, 48, 1, lit)
        for (let x = 4; x < 46; x += 9) {
          // Five holes to a furrow, those of the second shifted by two pixels so that they don't
          // line up.
          P.oval(x + (y ? 2 : 0), y + 5, 3, 1, dark)
          P(x + (y ? 2 : 0) - 2, y + 4, 5, 1, lit)
        }
      }
    },
  },
  /** He has eaten half a row, and nobody is looking. */
  hare: {
    w: 4,
    h: 2,
    up: 8,
    draw(P, _v, { field: [base, lit, dark] }) {
      P(0, 0, 62, 16, base)
      for (const y of [0, 8]) {
        P(0, y, 62, 2, dark)
        P(0, y + 2, 62, 1, lit)
      }
      // Stalks and leaves are left.
      for (const x of [4, 13, 52, 58]) {
        P(x, 4, 2, 3, '#9ad86a')
        P(x - 2, 12, 5, 1, '#52a035')
      }
      const [fur, shine, shade] = ['#b08a62', '#dcbc94', '#76563a']
      P.oval(30, 17, 13, 3, 'rgba(30, 20, 10, 0.45)')
      P.oval(25, 10, 9, 7, shade)
      P.oval(25, 9, 8, 6, fur)
      P.oval(23, 7, 5, 3, shine)
      P.oval(15, 12, 3, 3, '#ffffff')
      P.oval(36, 5, 6, 5, fur)
      P.oval(38, 7, 4, 2, shine)
      for (const x of [31, 36]) {
        // The ears begin at row -8, the whole of the entry's up. The fur is a column narrower than
        // the shade and leaves a dark edge on the right.
        P(x, -8, 4, 10, shade)
        P(x, -8, 3, 10, fur)
        P(x + 1, -6, 1, 7, '#f0a8a0')
      }
      P(38, 3, 2, 2, '#1a1014')
      P(38, 3, 1, 1, '#ffffff')
      P(42, 6, 1, 1, '#c86a60')
      P(34, 10, 3, 7, fur)
      P(21, 15, 9, 2, shine)
      // His dinner.
      P.oval(46, 11, 6, 5, '#35762c')
      P.oval(46, 10, 5, 4, '#72bf42')
      P.oval(45, 9, 3, 2, '#c8f09a')
      // The bite is painted in the colour of the field, over the cabbage, so that the earth seems
      // to show through.
      P.oval(41, 8, 3, 2, base)
    },
  },
  /** A hand of cards on a low table, between two cushions. */
  cardgame: {
    w: 3,
    h: 2,
    draw(P) {
      for (const [x, colour, shine] of [
        [7, '#2c7a7a', '#5ab0a8'],
        [41, '#c88a30', '#f0c060'],
      ] as const) {
        P.oval(x, 12, 7, 4, 'rgba(40, 10, 10, 0.4)')
        P.oval(x, 10, 7, 4, colour)
        P.oval(x - 1, 9, 4, 2, shine)
      }
      P.oval(24, 17, 12, 6, 'rgba(40, 10, 10, 0.45)')
      // The same oval again two rows higher gives the table its thickness; this darker one remains
      // as the edge.
      P.oval(24, 15, 11, 6, '#5a3218')
      P.oval(24, 13, 11, 6, '#9a6232')
      P.oval(24, 12, 9, 4, '#b87a42')
      for (const [x, y, mark] of [
        [16, 11, '#c8382e'],
        [20, 12, '#1a1a2a'],
        [24, 13, '#c8382e'],
        [27, 9, '#1a1a2a'],
      ] as const) {
        P(x, y, 3, 4, '#ffffff')
        P(x + 1, y + 1, 1, 1, mark)
      }
      P(30, 12, 3, 3, '#f4f0e6')
      P(30, 12, 3, 1, '#8a5426')
    },
  },
  /** Where a ray has struck: burnt grass that still glows. */
  scorch: {
    w: 4,
    h: 2,
    up: 10,
    draw(P) {
      for (const [x, y, rx, ry, colour] of [
        [30, 17, 29, 11, 'rgba(40, 26, 14, 0.45)'],
        [30, 17, 24, 8, '#3a2a1c'],
        [27, 16, 17, 5, '#1c1410'],
        [48, 12, 10, 4, '#2a1c14'],
      ] as const)
        P.oval(x, y, rx, ry, colour)
      // Embers are scattered by remainders instead of chance, so they stay where they are when
      // painted again. Ember 3 lies at 10 + 51 % 42 = 19 and 12 + 21 % 11 = 22. Columns stay
      // within 10 to 51 and rows within 12 to 22.
      for (let i = 0; i < 16; i++) P(10 + ((i * 17) % 42), 12 + ((i * 7) % 11), 2, 1, i % 3 ? '#ff7a2a' : '#ffd060')
      for (const [x, y, h] of [
        [16, 16, 9],
        [31, 20, 13],
        [47, 14, 10],
      ]) {
        P.tri([x - 4, y, x, y - h, x + 4, y], '#ff6a2a')
        P.tri([x - 2, y, x, y - h + 4, x + 2, y], '#ffd060')
      }
    },
    lights: () => [[30, 12, 46, '#ff7a30', 0.42, true]],
  },
  /** Cabbages that have been counted. */
  baskets: {
    w: 2,
    h: 2,
    draw(P) {
      for (const [x, y] of [
        [8, 8],
        [23, 12],
        [10, 23],
      ]) {
        P.oval(x, y + 5, 8, 3, 'rgba(20, 50, 20, 0.4)')
        P(x - 7, y, 14, 7, '#8a5a2c')
        for (let i = -6; i < 7; i += 3) P(x + i, y + 1, 1, 6, '#c89050')
        P(x - 7, y + 3, 14, 1, '#5e3a1a')
        // The head on top comes last because it rests on the other two.
        for (const [dx, dy] of [
          [-4, -2],
          [3, -2],
          [0, -4],
        ]) {
          P.oval(x + dx, y + dy, 4, 3, '#3f8a3c')
          P.oval(x + dx, y + dy - 1, 3, 2, '#9ad86a')
          P(x + dx, y + dy - 2, 1, 3, '#dcf4b8')
        }
        // The rim follows the cabbages, so that they seem to lie inside the basket.
        P(x - 8, y, 16, 1, '#e0b070')
      }
    },
  },
  /** The leaf of a gate that stands open, to the right or 'left' of its post. */
  fieldgate: {
    w: 2,
    h: 1,
    up: 6,
    draw(P, v) {
      // Mirrors a left edge within the 32 pixels of two tiles. The width is needed because the far
      // edge becomes the near one: the post at 0, four wide, moves to 28. Single points pass a
      // width of 1.
      const at = (x: number, w: number): number => (v === 'left' ? 32 - x - w : x)
      P(at(3, 27), 14, 27, 2, 'rgba(20, 50, 20, 0.4)')
      for (const y of [-1, 5, 11]) {
        P(at(2, 27), y, 27, 3, WOOD)
        P(at(2, 27), y, 27, 1, WOOD_LIT)
      }
      P.line(at(4, 1), 12, at(27, 1), 0, WOOD_DARK, 2)
      for (const x of [4, 26]) {
        P(at(x, 3), -3, 3, 18, WOOD)
        P(at(x, 1), -3, 1, 18, WOOD_LIT)
      }
      P(at(0, 4), -6, 4, 22, WOOD_DARK)
      P(at(0, 4), -6, 4, 2, WOOD_LIT)
    },
  },
  /** Wet stones, as wide as a street. */
  puddle: {
    w: 5,
    h: 2,
    draw(P) {
      for (const [x, y, rx, ry] of [
        [38, 18, 36, 11],
        [18, 11, 15, 6],
        [62, 23, 14, 6],
      ]) {
        P.ell(x, y, rx, ry, 'rgba(70, 140, 190, 0.5)')
        // The lighter oval is smaller and shifted up and to the left, which leaves a darker rim,
        // broadest at the lower right.
        P.ell(x - 1, y - 1, rx - 4, ry - 3, 'rgba(130, 200, 240, 0.5)')
      }
      for (const [x, y, w] of [
        [14, 12, 9],
        [44, 10, 12],
        [56, 22, 9],
      ])
        P(x, y, w, 1, '#ffffff')
    },
  },
  /** What is awake in dark water: eyes, and the ridge behind them. */
  gators: {
    w: 5,
    h: 4,
    draw(P) {
      // The third number is the direction of the snout, 1 to the right and -1 to the left. Offsets
      // along the body are multiplied by it, so one drawing serves both.
      for (const [x, y, side] of [
        [10, 12, 1],
        [58, 8, -1],
        [44, 44, -1],
      ]) {
        P.ring(x + 6 * side, y + 4, 15, 4, 'rgba(220, 240, 210, 0.45)')
        // The ridge trails away behind the eyes and sinks a row after every second scale: the
        // animal at 44 has them at 51, 55, 59, 63 and 67.
        for (let i = 0; i < 5; i++) P(x - side * (7 + 4 * i), y + 1 + (i >> 1), 3, 2, '#2e4a2a')
        P.oval(x, y + 2, 6, 2, '#3e6234')
        P.oval(x + 9 * side, y + 4, 6, 1, '#3e6234')
        P(x + 13 * side, y + 2, 2, 1, '#1e3220')
        for (const dx of [-2, 3]) {
          P(x + dx * side - 1, y - 2, 4, 4, '#55803f')
          P(x + dx * side, y - 1, 2, 2, '#ffe040')
          P(x + dx * side, y - 1, 1, 2, '#1a1410')
        }
      }
    },
  },
  /** Somebody fishes here, and is at lunch. */
  rod: {
    w: 4,
    h: 2,
    draw(P) {
      P.line(44, 26, 18, 4, '#5e3a1a', 2)
      P.line(44, 25, 18, 3, '#c89050')
      P.line(18, 4, 8, 18, 'rgba(255, 255, 255, 0.8)')
      P.ring(8, 21, 6, 2, 'rgba(255, 255, 255, 0.8)')
      P(7, 17, 3, 2, '#ffffff')
      P(7, 19, 3, 2, '#d8402e')
      // The forked stick comes after the rod, whose line passes between its two arms.
      P.line(40, 18, 38, 28, '#5e3a1a')
      P.line(36, 18, 38, 24, '#5e3a1a')
      P.oval(53, 29, 7, 2, 'rgba(20, 50, 20, 0.4)')
      P(48, 19, 11, 10, '#6a7484')
      P(48, 19, 2, 10, '#a4b0c0')
      P.oval(53, 19, 6, 2, '#dce4ee')
      P.oval(53, 19, 4, 1, '#3690cc')
      P(53, 14, 3, 5, '#8aa8b8')
      P(52, 13, 5, 2, '#c8dce4')
    },
  },
  /** Steam of an engine that waits. */
  steam: {
    w: 5,
    h: 3,
    draw(P) {
      // The grey pass goes first, two rows lower and a pixel larger, and stays visible as the
      // shaded underside of the white one.
      for (const [colour, dy, less] of [
        ['#c4d2d6', 2, 0],
        ['#f6faf8', 0, 1],
      ] as const) {
        for (let i = 0; i < 9; i++) {
          // Puffs swell as they drift up and to the left, but every third one swells faster, which
          // keeps the plume ragged: before less is taken off, puff 4 and puff 5 both get 6, and
          // puff 7 gets 9, more than the 8 of puff 8.
          const r = 2 + (i % 3 === 1 ? i : round(0.8 * i)) - less
          P.oval(74 - 8 * i, 42 - round(4.2 * i) + dy + (i % 2), r + 2, r, colour)
        }
      }
    },
  },
  /** On a floor. */
  sleepers: {
    w: 8,
    h: 3,
    draw: sleepers,
    // Both lights share the lantern's column, 46; the first lies within its glass and the second
    // at its foot.
    lights: () => [
      [46, 20, 16, '#ffe0a0', 0.6, true],
      [46, 26, 64, '#ffb058', 0.42, true],
    ],
  },
}
