// Where the ship-city cooks: cauldrons of green brew, the furnace, the forge that burns the mast's sap, and their fog.
import type { TilePen } from '../../../art/tile-pen.ts'
import type { DecorDef, Variant } from '../../decor.ts'
import { paintRoot, type Stroke, VEINED } from './roots.ts'

const { cos, max, round, sin } = Math

const [BRONZE, BRONZE_LIT, BRONZE_DARK] = ['#a87838', '#e8bc68', '#5a3c1c']
const [BREW, BREW_LIT, BREW_DARK] = ['#7affa0', '#e8fff0', '#1e6a48']

/** A strip of paper that keeps something in. */
function talisman(P: TilePen, x: number, y: number, w: number, h: number, cold = false): void {
  P(x, y, w, h, cold ? '#8a8880' : '#f4ecd0')
  P(x, y, 1, h, cold ? '#a8a69c' : '#ffffff')
  const ink = cold ? '#5a4a48' : '#c8362c'
  const middle = x + (w >> 1)
  // Half the width less 2, but at least 1, so that the narrowest strips still get a bar of three.
  // A strip 14 wide has a reach of 5 and a bar of 11, from x + 2 to x + 12.
  const reach = max(1, (w >> 1) - 2)
  P(middle - reach, y + 2, 2 * reach + 1, max(1, h >> 3), ink)
  // The sign runs down like a written wave.
  for (let row = 2 + (h >> 3); row < h - 2; row++) P(middle - 1 + round(reach * sin(0.7 * row)), y + row, 2, 1, ink)
  // Only a strip over 20 high has room for this block at its foot: those of 30 and 28 get it, the
  // crucible's of 14 do not.
  if (h > 20) P(middle - 2, y + h - 7, 5, 4, ink)
}

/** A round belly of metal, lit from the left. */
function belly(P: TilePen, cx: number, cy: number, rx: number, ry: number, [base, lit, dark]: readonly string[]): void {
  // Each oval lies on the last, so the order matters. The second is 2 smaller and moved left and
  // up, which leaves the dark one as a rim on the shaded side. With radii 20 and 14 the rim is 4
  // wide at the right and nothing at the left, 3 below and 1 above.
  P.oval(cx, cy, rx, ry, dark)
  P.oval(cx - round(rx * 0.08), cy - 1, rx - 2, ry - 2, base)
  P.oval(cx - round(rx * 0.42), cy - round(ry * 0.2), round(rx * 0.2), round(ry * 0.5), lit)
}

function crucible(P: TilePen, v: Variant): void {
  // Only 1 is cold; null becomes 0 and counts as hot. `lights` in the table below makes the same
  // test, so change both together or a dead crucible will glow.
  const cold = Number(v) === 1
  const metal = cold ? ['#6a5c4c', '#8a7c68', '#3a322a'] : [BRONZE, BRONZE_LIT, BRONZE_DARK]
  const [base, lit, dark] = metal
  P.shadow(24, 52, 21, 3)
  // The legs start at x - lean and end at x, so [8, -3] runs outward from 11 to 8. They come
  // before the belly, which reaches down to y 46 and hides their upper ends at y 40.
  for (const [x, lean] of [
    [8, -3],
    [38, 3],
    [23, 0],
  ]) {
    P.line(x - lean, 40, x, 52, dark, 3)
    P(x - 1, 52, 5, 2, base)
  }
  belly(P, 24, 32, 20, 14, metal)
  // Ears and mouth.
  for (const x of [2, 41]) {
    P(x, 12, 5, 10, dark)
    P(x + 1, 13, 3, 8, base)
    P(x + 2, 15, 1, 4, dark)
  }
  P.oval(24, 21, 19, 6, dark)
  P.oval(24, 20, 19, 6, base)
  P.oval(24, 19, 18, 5, lit)
  P.oval(24, 20, 16, 4, cold ? '#1a1816' : BREW_DARK)
  if (!cold) {
    P.oval(24, 20, 14, 3, BREW)
    P.oval(22, 20, 7, 1, BREW_LIT)
    for (const [x, y, r] of [
      [16, 13, 1],
      [28, 9, 2],
      [33, 14, 1],
      [21, 5, 1],
    ]) {
      P.oval(x, y, r, r, BREW)
      P.dot(x, y - r, BREW_LIT)
    }
  }
  P(6, 29, 36, 1, lit)
  for (const x of [10, 21, 32]) talisman(P, x, 26, 6, 14, cold)
}

function bigCrucible(P: TilePen): void {
  P.shadow(64, 107, 56, 5)
  for (const x of [20, 92]) {
    P(x, 78, 16, 30, BRONZE_DARK)
    P(x, 78, 11, 28, BRONZE)
    P(x, 78, 3, 28, BRONZE_LIT)
    P(x - 3, 104, 22, 6, BRONZE_DARK)
    P(x - 3, 104, 22, 2, BRONZE)
  }
  belly(P, 64, 66, 54, 34, [BRONZE, BRONZE_LIT, BRONZE_DARK])
  // A frieze of waves.
  for (let x = 14; x < 112; x += 8) {
    // A parabola that makes the frieze follow the round of the belly: it hangs lowest in the
    // middle, at y 88 for x 62, and has risen by 6 to y 82 at x 14 and at x 110.
    const y = 88 - round(((x - 63) / 20) ** 2)
    P(x, y, 5, 2, BRONZE_DARK)
    P(x + 1, y - 1, 2, 1, BRONZE_LIT)
  }
  for (const x of [0, 118]) {
    P(x, 24, 10, 22, BRONZE_DARK)
    P(x + 2, 26, 6, 18, BRONZE)
    P(x + 4, 29, 2, 11, BRONZE_DARK)
  }
  P.oval(64, 42, 54, 15, BRONZE_DARK)
  P.oval(64, 40, 54, 14, BRONZE)
  P.oval(64, 38, 53, 14, BRONZE_LIT)
  P.oval(64, 40, 48, 11, BREW_DARK)
  P.oval(64, 41, 44, 9, '#3ec878')
  P.oval(62, 41, 36, 7, BREW)
  P.oval(58, 40, 20, 3, BREW_LIT)
  for (const [x, y, r] of [
    [38, 30, 3],
    [52, 16, 2],
    [72, 24, 4],
    [88, 12, 3],
    [94, 30, 2],
    [62, 5, 1],
  ]) {
    P.oval(x, y, r, r, '#3ec878')
    P.oval(x, y, r - 1, r - 1, BREW)
    P.dot(x - 1, y - 1, '#ffffff')
  }
  for (const [x, y] of [
    [28, 58],
    [57, 62],
    [86, 58],
  ])
    talisman(P, x, y, 14, 30)
}

/** A tongue of fire from `y` up, `h` high. */
function tongue(P: TilePen, x: number, y: number, half: number, h: number, colour: string, sway: number): void {
  for (let i = 0; i < h; i++) {
    // `rise` goes from 0 at the foot to just under 1 at the tip. The root narrows the flame, the
    // cosine gives it a waist, and the sway grows with the square, so the foot stays put. With
    // half 9, h 44 and sway 1, row 0 is 19 wide and unmoved; row 22 is 7 wide and lies 2 to the
    // right.
    const rise = i / h
    const w = round(half * Math.sqrt(1 - rise) * (0.75 + 0.25 * cos(rise * 5)))
    P(x - w + round(sway * rise * rise * 6), y - i, 2 * w + 1, 1, colour)
  }
}

function elixirFurnace(P: TilePen, v: Variant): void {
  const cold = Number(v) === 1
  P.shadow(56, 163, 52, 4)
  // Colour is the outer loop: the outer red of every tongue is down before the first orange, so no
  // tongue's edge cuts through its neighbour's hot core. The share shrinks width and height alike:
  // 15 by 76 becomes 12 by 61 at 0.8. The feet stand at y 80 and vanish behind the rim, which is
  // painted later.
  for (const [colour, share] of cold
    ? []
    : ([
        ['#d84a1c', 1],
        ['#ff8a30', 0.8],
        ['#ffc850', 0.56],
        ['#fff6c8', 0.3],
      ] as const)) {
    for (const [x, half, h, sway] of [
      [26, 9, 42, -1],
      [86, 9, 44, 1],
      [42, 12, 62, 0.6],
      [70, 12, 58, -0.7],
      [56, 15, 76, 0.3],
    ])
      tongue(P, x, 80, round(half * share), round(h * share), colour, sway)
  }
  // Of its eight plates five are seen; each lies otherwise in the light.
  const plates = [
    [4, 12, '#c8964c', '#f0cc80'],
    [16, 20, '#b88442', '#e8bc68'],
    [36, 40, BRONZE, '#d0a050'],
    [76, 20, '#86602c', BRONZE],
    [96, 12, BRONZE_DARK, '#86602c'],
  ] as const
  // The plates must join without a gap: each x is the last x plus its width, from 4 up to 108.
  for (const [x, w, tone, lit] of plates) {
    P(x, 84, w, 76, tone)
    P(x, 84, 1, 76, lit)
    P(x + w - 1, 84, 1, 76, '#3a2410')
    // The widest plate gets no inset panel, since the mouth, from x 36 to 76, takes up its whole
    // width.
    if (w === 40) continue
    P(x + 3, 92, w - 6, 1, lit)
    P(x + 3, 92, 1, 8, lit)
    P(x + 3, 150, w - 6, 1, '#3a2410')
  }
  // The rim is as cornered as the body.
  P.tri([0, 82, 14, 74, 98, 74, 112, 82, 98, 92, 14, 92], BRONZE_DARK)
  P.tri([2, 81, 15, 74, 97, 74, 110, 81, 97, 88, 15, 88], BRONZE_LIT)
  P.tri([9, 81, 20, 76, 92, 76, 103, 81, 92, 86, 20, 86], cold ? '#1a1816' : '#ff9a40')
  if (!cold) P.tri([22, 81, 32, 78, 80, 78, 90, 81, 80, 84, 32, 84], '#fff0a8')
  for (const [x, w] of [
    [2, 13],
    [97, 13],
  ])
    P(x, 89, w, 3, BRONZE_DARK)
  // These smaller flames come after the rim and stand in its opening, in front of the tall ones
  // that rose behind it.
  for (const [x, half, h, sway] of cold
    ? []
    : [
        [34, 6, 20, -1],
        [78, 6, 22, 1],
        [56, 8, 26, 0.5],
      ]) {
    tongue(P, x, 82, half, h, '#ffc850', sway)
    tongue(P, x, 82, half >> 1, h >> 1, '#fff6c8', sway)
  }
  for (const y of [102, 146]) {
    P(3, y, 106, 4, '#3a2410')
    P(3, y, 106, 1, '#e8bc5c')
    for (let x = 7; x < 106; x += 9) P(x, y + 2, 3, 1, '#e8bc5c')
  }
  // The mouth.
  P.oval(56, 126, 20, 17, '#3a2410')
  P.oval(56, 126, 18, 15, '#e8bc5c')
  P.oval(56, 126, 16, 13, '#2a0e08')
  // Three cases: ash when cold, the lesson for 'class', and a fire for whatever else, null
  // included.
  if (cold) P.oval(56, 134, 11, 4, '#4a4038')
  else if (v === 'class') {
    // Eighty years of the same lesson; one of them has his hand up.
    P.oval(56, 126, 16, 13, BREW_DARK)
    for (const [x, y, hair] of [
      [45, 122, '#2a1a14'],
      [53, 119, '#6a3a22'],
      [61, 121, '#1a1a24'],
      [67, 124, '#4a3020'],
    ] as const) {
      P(x - 2, y, 5, 6, '#e8c0a0')
      P(x - 2, y - 2, 5, 3, hair)
      P(x - 1, y + 2, 1, 1, '#2a1810')
      P(x + 1, y + 2, 1, 1, '#2a1810')
    }
    P(57, 114, 2, 8, '#e8c0a0')
    P.oval(56, 133, 14, 6, BREW)
    P(46, 129, 12, 1, BREW_LIT)
  } else {
    P.oval(56, 129, 14, 10, '#e8562a')
    P.oval(56, 131, 11, 7, '#ffa040')
    P.oval(56, 133, 7, 4, '#fff0a8')
  }
  // The bars cross the cold mouth and the burning one, but would run over the faces of the class.
  if (v !== 'class') for (const x of [46, 52, 58, 64]) P(x, 114, 2, 25, '#2a1810')
  talisman(P, 20, 110, 11, 28)
  talisman(P, 81, 110, 11, 28)
  P(1, 156, 110, 8, '#5a3c1c')
  P(1, 156, 110, 2, BRONZE_LIT)
  for (const x of [8, 90]) P(x, 162, 14, 5, '#3a2410')
}

/** How large it is; after "out" its fire is. */
const sizeOfForge = (v: Variant): number => (Number(v) === 1 || v === 'out1' ? 0.55 : 1)
/**
 * Here 1 means small, not cold as with the crucible and the furnace. Cold is said in words: 'out'
 * is the large one, 'out1' the small one.
 */
const isCold = (v: Variant): boolean => v === 'out' || v === 'out1'

const FORGE = { x: 72, y: 78 }

/** Roots from all sides: the first lie behind the core, the others hold it. */
const FORGE_ROOTS: readonly (readonly Stroke[])[] = [
  [
    { from: [8, 10], via: [30, 40], to: [92, 44], r: [1, 9] },
    { from: [136, 14], via: [112, 34], to: [48, 48], r: [1, 9] },
    { from: [80, 5], via: [86, 28], to: [60, 50], r: [1, 8] },
    { from: [7, 100], via: [12, 66], to: [44, 96], r: [1, 8] },
    { from: [137, 96], via: [130, 62], to: [98, 98], r: [1, 8] },
    { from: [66, 154], via: [60, 132], to: [78, 108], r: [3, 8] },
  ],
  [
    { from: [20, 153], via: [12, 76], to: [66, 48], r: [5, 7], vein: true },
    { from: [126, 153], via: [134, 72], to: [74, 46], r: [5, 6], vein: true },
    { from: [46, 153], via: [44, 120], to: [108, 98], r: [4, 6], vein: true },
    { from: [100, 153], via: [100, 122], to: [34, 92], r: [4, 6], vein: true },
    { from: [30, 30], via: [22, 62], to: [50, 74], r: [2, 4] },
    { from: [114, 28], via: [124, 60], to: [95, 72], r: [2, 4] },
  ],
]

function forge(P: TilePen, v: Variant): void {
  const k = sizeOfForge(v)
  // Every measure is written for the full size and goes through this one scale, so roots and core
  // stay together. At 0.55 the core's middle (72, 78) becomes (40, 43), which is also where
  // `lights` puts the glow.
  const at = (n: number): number => round(n * k)
  const spot = ([x, y]: Stroke['from']) => [at(x), at(y)] as const
  const style = isCold(v) ? { ...VEINED, vein: '#5a3428' } : VEINED
  const knot = (roots: readonly Stroke[]): void => {
    for (const { from, via, to, r, vein } of roots)
      paintRoot(P, { from: spot(from), via: spot(via), to: spot(to), r: [r[0] * k, r[1] * k], vein }, { ...style, samples: 41 })
  }
  const [behind, before] = FORGE_ROOTS
  // The order makes the depth: these roots first, then the discs of the core over their inner
  // ends, then the roots that grip it from the front.
  knot(behind)
  for (const [r, hot, cold] of [
    [32, VEINED.outline, VEINED.outline],
    [29, '#c87a20', '#2a201c'],
    [26, '#ffcc50', '#3a2c28'],
    [16, '#fff0a8', '#5a3428'],
  ] as const)
    P.oval(at(FORGE.x), at(FORGE.y), at(r), at(r), isCold(v) ? cold : hot)
  knot(before)
}

const PUFFS = [
  [14, 38, 16, 14],
  [40, 34, 22, 18],
  [66, 38, 16, 14],
  [26, 24, 16, 12],
  [54, 22, 16, 12],
  [40, 44, 34, 11],
] as const

export const ALCHEMY: Readonly<Record<string, DecorDef>> = {
  crucible: {
    w: 3,
    h: 3,
    up: 8,
    draw: crucible,
    lights: (v) => (Number(v) === 1 ? [] : [[24, 14, 44, BREW, 0.34, true]]),
  },
  bigcrucible: { w: 8, h: 6, up: 16, draw: bigCrucible, lights: () => [[64, 38, 90, BREW, 0.36, true]] },
  elixirfurnace: {
    w: 7,
    h: 8,
    up: 40,
    draw: elixirFurnace,
    lights: (v) =>
      Number(v) === 1
        ? []
        : [
            [56, 40, 130, '#ff9a40', 0.42, true],
            [56, 128, 60, '#ffd060', 0.3, true],
          ],
  },
  forge: {
    w: 9,
    h: 10,
    up: 0,
    // The small forge needs its own size: 144 by 160 pixels at 0.55 come to about 79 by 88, which
    // fits into 5 by 6 tiles.
    size: (v) => (sizeOfForge(v) < 1 ? [5, 6] : [9, 10]),
    draw: forge,
    lights(v) {
      const k = sizeOfForge(v)
      if (isCold(v)) return [[round(FORGE.x * k), round(FORGE.y * k), round(30 * k), '#c85a30', 0.3, true]]
      return [[round(FORGE.x * k), round(FORGE.y * k), round(80 * k), '#ffd060', 0.32, true]]
    },
  },
  fogwall: {
    w: 5,
    h: 3,
    up: 10,
    draw(P) {
      // Both colours are translucent, so the fog grows thicker where puffs overlap. Each puff is
      // finished before the next, and a later one tints the pale middle of an earlier one.
      for (const [cx, cy, rx, ry] of PUFFS) {
        P.oval(cx, cy, rx, ry, 'rgba(70, 170, 110, 0.62)')
        P.oval(cx, cy - 2, rx - 4, ry - 4, 'rgba(150, 240, 180, 0.34)')
      }
    },
  },
}
