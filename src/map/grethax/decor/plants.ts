// What grows aboard: trees in bloom, maples, the mast's roots, and what the sea left on its bed.
import type { TilePen, Tones } from '../../../art/tile-pen.ts'
import { hash } from '../../../core/math.ts'
import type { DecorDef } from '../../decor.ts'
import { landNamed } from '../lands/lands.ts'
import { cushion, needles } from '../tiles/props.ts'
import { paintRoot, type RootStyle, type Stroke, VEINED } from './roots.ts'

const { PI, cos, max, round, sin } = Math

/** Its middle, its radii, and the height by which its leaves are scattered when that is another. */
type Crown = readonly [cx: number, cy: number, rx: number, ry: number, key?: number]

/**
 * What foliage needs besides the crowns. The tones stand in the order middle, lit, dark.
 */
interface Foliage {
  readonly tones: Tones
  /** How far the shaded side lies lower. */
  readonly drop: number
  /** Where leaves are sprinkled, and which of them are dark; without it all are lit. */
  readonly seeds: readonly [angle: number, reach: number, shade?: number]
  /**
   * The share of dark leaves. It counts only when seeds has a third number.
   */
  readonly shaded?: number
  /** Leaves for each pixel of a crown's radius. */
  readonly leaves: number
}

/**
 * Paints crowns and scatters leaves over them. Places come from hash with fixed seeds, so a tree
 * looks the same each time it is drawn; a changed seed or crown position moves the leaves.
 */
function foliage(P: TilePen, crowns: readonly Crown[], { tones, drop, seeds, shaded = 0, leaves }: Foliage): void {
  const [green, lit, dark] = tones
  const crown = ([cx, cy, rx, ry]: Crown): void => {
    // The dark oval lies lower and is a pixel larger, so a shaded rim stays visible beneath the
    // green one.
    P.oval(cx, cy + drop, rx, ry, dark)
    P.oval(cx, cy, rx - 1, max(1, ry - 1), green)
  }
  // A crown gets leaves × rx of them: 2 × 11 = 22 for the smallest crowns of the ink blossom. The
  // key replaces cy in the reach alone, so a crown that is moved up or down can keep its pattern.
  const sprinkle = ([cx, cy, rx, ry, key = cy]: Crown): void => {
    for (let i = 0; i < leaves * rx; i++) {
      const angle = 2 * PI * hash(cx, i, seeds[0])
      const reach = hash(key, i, seeds[1])
      const isLit = seeds[2] === undefined || hash(i, cx + cy, seeds[2]) > shaded
      P(round(cx + rx * reach * cos(angle)), round(cy + ry * reach * sin(angle)), 2, 1, isLit ? lit : dark)
    }
  }
  // Without a shade seed each crown is finished before the next, so later crowns hide leaves of
  // earlier ones. With one, the leaves wait until all crowns are painted and lie on top of the
  // whole tree.
  if (seeds[2] === undefined) {
    for (const one of crowns) {
      crown(one)
      sprinkle(one)
    }
    return
  }
  for (const one of crowns) crown(one)
  for (const one of crowns) sprinkle(one)
}

/**
 * x is the middle of the trunk; ground is the first row below it, so the last painted row is
 * ground - 1.
 */
interface Trunk {
  readonly x: number
  readonly top: number
  readonly ground: number
  readonly w: number
  readonly tones: readonly [string, string]
}

/** A trunk with spread roots; `branches` start at a height and end at a place. */
function trunk(
  P: TilePen,
  { x, top, ground, w, tones: [bark, lit] }: Trunk,
  branches: readonly (readonly [y: number, toX: number, toY: number, thick: number])[],
): void {
  // Branches start at the trunk's middle and are painted first, so that the trunk hides where they
  // join.
  for (const [y, toX, toY, thick] of branches) {
    P.line(x, y, toX, toY, bark, thick)
    P.line(x, y, toX, toY, lit)
  }
  for (let y = top; y < ground; y++) {
    // The foot widens over the last eight rows only: by 0 at ground - 8, 1 at ground - 4 and 2 at
    // ground - 1, on each side.
    const spread = round(3 * max(0, (y - ground + 8) / 8) ** 2)
    P(x - (w >> 1) - spread, y, w + 2 * spread, 1, bark)
    P(x - (w >> 1) - spread, y, max(1, w >> 2), 1, lit)
  }
}

/** A green finger that gropes from (x, y) over the edge and along the planks, with a curl at its tip. */
function finger(P: TilePen, x: number, y: number, dx: number, dy: number, seed: number): void {
  const [green, lit, dark] = ['#4f9a3c', '#a4e070', '#1e4a26']
  // The number of steps grows with the distance, so that a long shoot gets more stamps instead of
  // gaps; the 8 allows for the curves.
  const steps = Math.abs(dx) + Math.abs(dy) + 8
  // The way along the shoot, with t from 0 to 1. The sine term lifts it before t² pulls it down:
  // with dy = 16 it is 3 pixels above its start halfway and 16 below at the end. The seed shifts
  // the sideways sway, so shoots differ.
  const at = (i: number): readonly [number, number] => {
    const t = i / steps
    return [round(x + dx * t + 2 * sin(5 * t + seed)), round(y + dy * t * t - 7 * sin(PI * t))]
  }
  // The whole dark line is laid before the green one. In a single pass each dark stamp would cut
  // into the green before it.
  for (const [colour, size] of [
    [dark, 3],
    [green, 2],
  ] as const)
    for (let i = 0; i <= steps; i++) P(...at(i), size, size, colour)
  // The step of 5 is odd, so i is odd and even in turn and the leaves change sides.
  for (let i = 3; i <= steps; i += 5) {
    const [lx, ly] = at(i)
    const away = i % 2 ? -3 : 2
    P(lx + away, ly - 1, 3, 2, green)
    P(lx + away, ly - 1, 2, 1, lit)
    P(lx, ly, 1, 1, lit)
  }
  const [tx, ty] = at(steps)
  P.ring(tx + 1, ty - 1, 3, 3, green)
  P.dot(tx - 1, ty - 3, lit)
}

function inkBlossom(P: TilePen): void {
  P.shadow(32, 74, 20, 3)
  // Each branch ends inside one of the crowns below, which are painted later and hide the bare
  // tip. The other trees follow the same rule, so crowns and branches must be moved together.
  trunk(P, { x: 32, top: 26, ground: 76, w: 6, tones: ['#1a1a2c', '#42425e'] }, [
    [52, 12, 34, 3],
    [46, 52, 30, 3],
    [38, 26, 12, 2],
  ])
  const crowns: Crown[] = [
    [13, 32, 11, 8],
    [51, 28, 11, 8],
    [22, 18, 13, 9],
    [42, 14, 13, 9],
    [32, 24, 12, 8],
  ]
  foliage(P, crowns, { tones: ['#dfe6f6', '#ffffff', '#8a94bc'], drop: 1, seeds: [361, 363], leaves: 2 })
}

/** Half as high, it is a tree whose top alone is seen. */
function arborTree(P: TilePen, half: boolean): void {
  // Squeezes heights to half and leaves widths alone, so both forms share one set of numbers.
  const at = (y: number): number => (half ? round(y / 2) : y)
  const [bark, lit, core] = ['#20180f', '#4a3a20', '#d8f080']
  P.shadow(80, at(186), 44, at(5))
  for (const [x0, y0, x1, y1, w] of [
    [80, 110, 26, 70, 8],
    [80, 96, 134, 64, 8],
    [78, 84, 50, 36, 6],
    [82, 80, 112, 32, 6],
  ]) {
    P.line(x0 - (w >> 1), at(y0), x1, at(y1), bark, w)
    P.line(x0 - (w >> 1), at(y0), x1, at(y1), lit, 2)
  }
  for (let y = at(56); y < at(188); y++) {
    // The flare is reckoned as a share of the height, so it starts at 78 percent in both forms:
    // near y = 147 in the full tree and y = 73 in the half one.
    const spread = round(22 * max(0, (y / at(188) - 0.78) / 0.22) ** 2.4)
    P(72 - spread, y, 16 + 2 * spread, 1, bark)
    P(72 - spread, y, 4, 1, lit)
    // The vein sways by two pixels and shines brightly in two rows out of seven.
    P(79 + round(2 * sin(y / 7)), y, 2, 1, y % 7 < 5 ? '#a8c050' : core)
  }
  const crowns: Crown[] = [
    [24, 72, 22, 18],
    [136, 66, 22, 18],
    [46, 46, 27, 20],
    [114, 42, 27, 20],
    [80, 66, 26, 18],
    [62, 26, 25, 18],
    [98, 24, 25, 18],
    [80, 40, 24, 17],
  ]
  const { tones, seeds } = { tones: ['#7c9a34', '#d8f080', '#3a4e1c'] as Tones, seeds: [371, 373] as const }
  // For the half tree the old cy goes along as key, so its leaves keep the reach they have in the
  // full one. [62, 26, 25, 18] becomes [62, 13, 25, 9, 26]. The limits 6 and 5 would keep a crown
  // near the top from being cut off or squashed flat.
  const shown = crowns.map(([cx, cy, rx, ry]): Crown => (half ? [cx, max(6, at(cy)), rx, max(5, at(ry)), cy] : [cx, cy, rx, ry]))
  foliage(P, shown, { tones, drop: 2, seeds, leaves: 2 })
}

function maple(P: TilePen, red: boolean): void {
  const tones: Tones = red ? ['#e0562e', '#ff9a5a', '#8a2e1c'] : ['#f0882e', '#ffc05a', '#a8541c']
  P.shadow(40, 96, 26, 3)
  trunk(P, { x: 40, top: 40, ground: 98, w: 7, tones: ['#4a2c22', '#7a4e38'] }, [
    [68, 18, 46, 3],
    [62, 62, 42, 3],
    [52, 34, 22, 3],
  ])
  const crowns: Crown[] = [
    [17, 44, 16, 12],
    [63, 42, 16, 12],
    [28, 24, 19, 14],
    [53, 22, 19, 14],
    [40, 38, 19, 13],
  ]
  // The third seed brings in dark leaves, and 0.5 makes them about half of all. A crown with rx =
  // 16 gets 48 leaves.
  foliage(P, crowns, { tones, drop: 2, seeds: [381, 383, 385], shaded: 0.5, leaves: 3 })
}

function blossom(P: TilePen): void {
  P.shadow(40, 102, 26, 3)
  trunk(P, { x: 40, top: 46, ground: 104, w: 7, tones: ['#1e2a40', '#46608a'] }, [
    [74, 16, 52, 3],
    [68, 64, 46, 3],
    [56, 46, 24, 3],
  ])
  const crowns: Crown[] = [
    [17, 50, 16, 12],
    [63, 46, 16, 12],
    [27, 28, 19, 14],
    [54, 25, 19, 14],
    [40, 42, 19, 13],
  ]
  foliage(P, crowns, { tones: ['#9af0e0', '#e8fff8', '#3e9a9a'], drop: 1, seeds: [331, 333, 335], shaded: 0.55, leaves: 3 })
}

const pine: DecorDef['draw'] = (P, v) => {
  const Z = landNamed(v)
  const [bark, barkLit] = Z.post
  P.shadow(16, 55, 13, 2)
  // The trunk bends by up to three pixels along a sine. Its last row lies behind the pot, which is
  // painted afterwards.
  for (let y = 14; y < 44; y++) {
    const x = 15 + round(3 * sin(y / 8))
    P(x, y, 3, 1, bark)
    P(x, y, 1, 1, barkLit)
  }
  P.line(15, 32, 5, 26, bark, 2)
  P.line(18, 26, 27, 20, bark, 2)
  const tones = needles(Z)
  // The first two cushions sit on the ends of the two branches, the others on the trunk, so they
  // come after all the wood.
  cushion(P, 7, 26, 7, 4, tones)
  cushion(P, 25, 21, 6, 4, tones)
  cushion(P, 12, 15, 9, 5, tones)
  cushion(P, 18, 7, 8, 5, tones)
  const [plaster, , shade] = Z.face
  for (let y = 43; y < 55; y++) {
    // The shift drops the remainder, so the pot narrows by a pixel on each side every four rows:
    // half is 10, then 9, then 8.
    const half = 10 - ((y - 43) >> 2)
    P(16 - half, y, 2 * half, 1, plaster)
    P(16 + half - 4, y, 4, 1, shade)
  }
  P(5, 42, 22, 3, '#ffffff')
  P(5, 44, 22, 1, shade)
  P(7, 48, 18, 2, Z.trim[0])
  P(9, 55, 14, 1, shade)
}

/**
 * Paints in the order of the list: where roots cross, the later one lies on top.
 */
const strokes = (P: TilePen, style: RootStyle, all: readonly Stroke[]): void => {
  for (const stroke of all) paintRoot(P, stroke, style)
}

const DRAGON: RootStyle = {
  samples: 31,
  outline: '#2a2e24',
  body: '#55583e',
  lit: '#7e8050',
  vein: '#d8e870',
  flat: 0.9,
  core: [0.2, 0.66, 0.5],
  back: [3, 3, 0.5],
  marks: [3, 1],
}

const BLACK: RootStyle = {
  samples: 25,
  outline: '#141a14',
  body: '#2a3e28',
  lit: '#5a7a3a',
  vein: '#5a7a3a',
  flat: 0.85,
  core: [0.25, 0.62, 0.42],
  back: [2, 3, 0.55],
  marks: [3, 1],
}

/**
 * Laid out for the 128 by 80 pixels of blackroot: two thick roots rise from the lower corners and
 * almost meet at the top, and thinner ones lean against them or branch off. The fifth starts where
 * the first ends, at [60, 12].
 */
const BLACK_ROOTS: readonly Stroke[] = [
  { from: [0, 72], via: [4, 14], to: [60, 12], r: [9, 4] },
  { from: [128, 72], via: [124, 20], to: [66, 12], r: [9, 4] },
  { from: [34, 76], via: [30, 44], to: [56, 32], r: [6, 2] },
  { from: [96, 76], via: [104, 46], to: [74, 30], r: [6, 2] },
  { from: [60, 12], via: [76, 2], to: [92, 8], r: [3, 1] },
  { from: [22, 36], via: [10, 24], to: [6, 10], r: [3, 1] },
  { from: [108, 36], via: [120, 28], to: [122, 14], r: [3, 1] },
]

function stump(P: TilePen): void {
  const [bark, lit, dark, vein] = ['#2c2a1a', '#5a563a', '#14140c', '#c8e870']
  P.shadow(40, 76, 38, 4)
  // The side roots come first, since the three stems cover where they begin. The spread must stand
  // before the colours, or VEINED would override them.
  strokes(P, { ...VEINED, outline: dark, body: bark, lit, vein }, [
    { from: [30, 66], via: [14, 66], to: [4, 76], r: [6, 2], vein: true },
    { from: [50, 66], via: [66, 66], to: [76, 76], r: [6, 2], vein: true },
    { from: [34, 70], via: [28, 76], to: [20, 79], r: [5, 1] },
    { from: [46, 70], via: [54, 76], to: [60, 79], r: [5, 1] },
    { from: [24, 44], via: [12, 40], to: [6, 28], r: [4, 1] },
    { from: [56, 42], via: [68, 36], to: [72, 26], r: [4, 1] },
  ])
  // The middle stem is listed last and so stands in front of the other two.
  for (const [x, top, half] of [
    [26, 18, 9],
    [54, 12, 9],
    [40, 2, 12],
  ]) {
    for (let y = top; y < 74; y++) {
      // A stem starts as a point, reaches its full width after 26 rows and spreads again below y =
      // 62. For the middle one w is 0 at y = 2, 12 at y = 28 and 16 at y = 73.
      const w = round(half * Math.min(1, ((y - top) / 26) ** 0.8) + max(0, (y - 62) / 3))
      P(x - w, y, 2 * w + 1, 1, dark)
      // The tip stays plain dark: it is too thin for bark inside an outline, and at w = 0 the
      // inner width would be -1.
      if (w < 2) continue
      P(x - w + 1, y, 2 * w - 1, 1, bark)
      P(x - w + 1, y, max(1, w >> 2), 1, lit)
      if ((y + x) % 9 < 5) P(x + round(w * 0.3), y, 1, 1, lit)
    }
    // The glowing vein starts 18 rows down, where the stem is wide enough for its sway, and skips
    // two rows in six.
    for (let y = top + 18; y < 70; y++) if (y % 6 < 4) P(x - 2 + round(2 * sin(y / 5)), y, 1, 1, vein)
  }
}

function coral(P: TilePen, blue: boolean): void {
  const [base, lit, dark, tip] = blue
    ? ['#3a7ad0', '#7ab4f4', '#1c3c7c', '#ffe070']
    : ['#e8703a', '#ffa870', '#8a3418', '#fff0d0']
  P.shadow(16, 45, 12, 2)
  const branches = [
    [16, 41, 16, 24, 4],
    [16, 34, 7, 22, 3],
    [16, 30, 25, 18, 3],
    [7, 23, 4, 11, 2],
    [8, 22, 12, 9, 2],
    [25, 19, 28, 8, 2],
    [16, 25, 18, 4, 3],
  ]
  // All outlines are laid before any branch is filled; done branch by branch, the outline of one
  // would cut across another at the forks. They are two pixels wider and start one to the left,
  // which leaves an even rim.
  for (const [x0, y0, x1, y1, w] of branches) P.line(x0 - (w >> 1) - 1, y0, x1 - (w >> 1) - 1, y1, dark, w + 2)
  for (const [x0, y0, x1, y1, w] of branches) {
    P.line(x0 - (w >> 1), y0, x1 - (w >> 1), y1, base, w)
    P.line(x0 - (w >> 1), y0, x1 - (w >> 1), y1, lit)
  }
  for (const [x, y] of [
    [3, 9],
    [11, 7],
    [27, 6],
    [17, 2],
  ]) {
    P(x - 1, y, 4, 3, tip)
    P(x, y - 1, 2, 1, '#ffffff')
  }
}

function seaFan(P: TilePen): void {
  P.shadow(40, 45, 22, 2)
  P(38, 34, 5, 12, '#3a1c5c')
  P(38, 34, 2, 12, '#7a4cb0')
  for (const [y, rx, ry, base, lit, dark] of [
    [26, 38, 10, '#6a3a9c', '#a06ad0', '#32184e'],
    [17, 29, 9, '#8450b8', '#bc88e8', '#4a2470'],
    [9, 19, 8, '#a06ad0', '#dcb0ff', '#5c3088'],
  ] as const) {
    // The tiers go from the widest at the bottom to the smallest at the top, each lapping over the
    // one behind.
    P.oval(40, y + 1, rx, ry, dark)
    P.oval(40, y, rx - 1, ry - 1, base)
    // Thirteen ribs fan out over the upper half: the angle runs from π to 2π, where the sine is
    // negative and so points up the picture. The seventh stands upright.
    for (let i = 0; i <= 12; i++) {
      const angle = PI * (1 + i / 12)
      P.line(40, y + ry - 3, round(40 + (rx - 3) * cos(angle)), round(y + (ry - 2) * sin(angle)), dark)
    }
    // Bright dashes follow the upper rim of the ellipse. x stays inside -rx and rx, so the root is
    // never taken of a negative number.
    for (let x = -rx + 4; x < rx - 3; x += 4) P(40 + x, round(y - (ry - 2) * Math.sqrt(1 - (x / rx) ** 2)), 2, 1, lit)
  }
}

/**
 * True for 1 and '1' alike; a missing variant gives NaN and so false.
 */
const isOne = (v: unknown): boolean => Number(v) === 1

const arbortree: DecorDef = {
  w: 10,
  h: 12,
  up: 0,
  // Must agree with arborTree, which paints 96 rows for variant 1 and 192 otherwise: 6 and 12
  // times 16.
  size: (v) => (isOne(v) ? [10, 6] : [10, 12]),
  draw: (P, v) => arborTree(P, isOne(v)),
  lights: () => [[80, 50, 90, '#d8f080', 0.22, true]],
}

export const PLANTS: Readonly<Record<string, DecorDef>> = {
  /** The gardener's bench, and what she left on it. */
  gardenseat: {
    w: 2,
    h: 1,
    up: 8,
    draw(P) {
      P.shadow(16, 23, 15, 2)
      for (const x of [3, 26]) {
        P(x, 6, 3, 17, '#5a3a24')
        P(x, 6, 1, 17, '#9a6c44')
      }
      for (const y of [5, 9]) {
        P(2, y, 28, 3, '#8a5e3a')
        P(2, y, 28, 1, '#c8945c')
      }
      P(1, 14, 30, 4, '#9a6c44')
      P(1, 14, 30, 1, '#e0b07c')
      P(13, 8, 7, 7, '#5aa8b8')
      P(13, 8, 2, 7, '#a8e4ec')
      P(12, 7, 9, 1, '#d8f4f8')
      P.line(20, 12, 25, 7, '#3e7e90', 2)
      P(24, 5, 3, 2, '#a8e4ec')
      // The angles run from about π/2 to 3π/2, so only the left half of the ring is drawn: a
      // handle on the can's left edge.
      P.arc(13, 10, 3, 4, 1.6, 4.7, '#3e7e90')
    },
  },
  /** What reaches out of a container whose planks have heard the mast; some have a boot. */
  shoots: {
    w: 2,
    h: 2,
    up: 14,
    side: 18,
    z: 0.2,
    draw(P, v) {
      P(6, 24, 20, 3, '#142416')
      // Each shoot has its start, its width and its fall; the index serves as seed, so each sways
      // in its own way. The last has a negative dy and climbs. The first reaches left of x = 0,
      // into the room that side allows.
      for (const [i, [x, dx, dy]] of [
        [4, -13, 16],
        [10, -4, 10],
        [17, 5, 17],
        [24, 15, 15],
        [20, 10, -8],
      ].entries())
        finger(P, x, 24, dx, dy, i)
      if (v !== 'boot') return
      P(-13, 33, 5, 9, '#5a3a2c')
      P(-13, 33, 1, 9, '#a8745a')
      P(-13, 39, 10, 4, '#5a3a2c')
      P(-13, 43, 10, 1, '#1e1410')
      P(-14, 35, 7, 2, '#4f9a3c')
      P(-14, 35, 5, 1, '#a4e070')
    },
  },
  inkblossom: { w: 4, h: 4, up: 14, draw: inkBlossom, lights: () => [[32, 20, 34, '#c8d8ff', 0.16, true]] },
  arbortree,
  maple: { w: 5, h: 5, up: 20, draw: (P, v) => maple(P, isOne(v)) },
  blossom: { w: 5, h: 5, up: 26, draw: blossom, lights: () => [[40, 26, 56, '#8affe8', 0.26, true]] },
  pine: { w: 2, h: 2, up: 26, draw: pine },
  rootknot: {
    w: 2,
    h: 3,
    up: 6,
    draw(P) {
      P.shadow(16, 51, 14, 2)
      strokes(P, VEINED, [
        { from: [5, 48], via: [4, 38], to: [14, 34], r: [4, 3] },
        { from: [26, 48], via: [28, 38], to: [18, 34], r: [4, 3] },
        { from: [16, 46], via: [0, 30], to: [12, 14], r: [5, 3], vein: true },
        { from: [18, 46], via: [32, 26], to: [16, 16], r: [5, 3], vein: true },
        { from: [14, 18], via: [16, 8], to: [24, 4], r: [3, 1] },
        { from: [13, 20], via: [6, 12], to: [6, 4], r: [3, 1] },
      ])
      // The glow is painted over the finished roots, at the same point that the light below names.
      P.oval(15, 36, 5, 6, '#14120c')
      P.oval(15, 36, 3, 4, '#ffd060')
      P.oval(15, 36, 1, 2, '#fffbe0')
    },
    lights: () => [[15, 36, 16, '#ffd060', 0.2, true]],
  },
  rootmass: {
    w: 4,
    h: 3,
    up: 0,
    draw(P) {
      P.shadow(32, 44, 30, 2)
      strokes(P, VEINED, [
        { from: [8, 40], via: [10, 14], to: [36, 14], r: [6, 3], vein: true },
        { from: [56, 40], via: [58, 10], to: [28, 16], r: [6, 3], vein: true },
        { from: [18, 41], via: [22, 22], to: [46, 28], r: [5, 2], vein: true },
        { from: [46, 41], via: [40, 24], to: [14, 30], r: [5, 2] },
        { from: [32, 20], via: [34, 6], to: [46, 4], r: [3, 1] },
      ])
      P.oval(30, 27, 3, 2, '#ffd060')
      P.dot(30, 26, '#fffbe0')
    },
    lights: () => [[30, 26, 22, '#ffd060', 0.16, true]],
  },
  blackroot: {
    w: 8,
    h: 5,
    up: 0,
    side: 11,
    draw(P, v) {
      // Variant 1 is the mirror image: x = 22 becomes 106. The 128 is the width, 8 × 16, and must
      // change with w. The radii stay, as they belong to the ends and not to the sides.
      const turned = ([x, y]: readonly [number, number]): readonly [number, number] => (isOne(v) ? [128 - x, y] : [x, y])
      strokes(
        P,
        BLACK,
        BLACK_ROOTS.map(({ from, via, to, r }) => ({ from: turned(from), via: turned(via), to: turned(to), r })),
      )
    },
  },
  dragonroot: {
    w: 10,
    h: 6,
    up: 0,
    draw(P) {
      // The first three roots form one winding body: each starts at the point and with the radius
      // where the last one ended, 7 at [70, 44] and 4 at [76, 14]. Change both sides of a joint or
      // it will show.
      strokes(P, DRAGON, [
        { from: [44, 92], via: [26, 62], to: [70, 44], r: [11, 7], vein: true },
        { from: [70, 44], via: [104, 30], to: [76, 14], r: [7, 4], vein: true },
        { from: [76, 14], via: [52, 2], to: [34, 12], r: [4, 1] },
        { from: [82, 38], via: [118, 66], to: [150, 52], r: [6, 1], vein: true },
        { from: [84, 18], via: [112, 8], to: [142, 28], r: [4, 1] },
        { from: [44, 70], via: [26, 72], to: [10, 58], r: [4, 1] },
      ])
    },
    lights: () => [[72, 40, 60, '#d8e870', 0.16, true]],
  },
  stump: { w: 5, h: 4, up: 18, draw: stump, lights: () => [[42, 40, 34, '#c8e870', 0.2, true]] },
  coral: { w: 2, h: 3, up: 0, draw: (P, v) => coral(P, isOne(v)) },
  seafan: { w: 5, h: 3, up: 0, draw: seaFan },
  bluegrass: {
    w: 1,
    h: 1,
    up: 4,
    draw(P) {
      const blues = ['#3e70c0', '#5a94e0', '#7ab4f0']
      for (const [i, [x, h]] of [
        [2, 12],
        [5, 16],
        [8, 13],
        [11, 17],
        [13, 10],
      ].entries()) {
        // The remainder of x sets the lean: the first four blades tip one pixel to the right, the
        // last stands straight.
        P.line(x, 19, x + (x % 3) - 1, 20 - h, blues[i % 3])
      }
    },
  },
}
