// The goblins that besiege the town, and the doll that wears a mask.
import type { Pen, Point } from '../../pen.ts'
import { curve } from '../kit.ts'
import type { FoePainter } from '../table.ts'

const EDGE = '#141c12'
const BONE = ['#8a7a5c', '#e8dcc0', '#fffaf0'] as const

type Tones = readonly [dark: string, plain: string, light: string]

/** A limb with a dark edge and light on its upper left. */
function limb(p: Pen, [dark, plain, light]: Tones, points: readonly Point[], from: number, to: number, edge = EDGE): void {
  curve(p, edge, points, from + 3, to + 3)
  for (const [x, y] of points.slice(1, -1)) p.ell(edge, x, y, (from + to) / 4 + 1.5, (from + to) / 4 + 1.5)
  curve(p, dark, points, from, to)
  for (const [x, y] of points.slice(1, -1)) p.ell(plain, x, y, (from + to) / 4, (from + to) / 4)
  const moved = (by: number): Point[] => points.map(([x, y]) => [x - by, y - by])
  curve(p, plain, moved(0.12 * from), 0.7 * from, 0.7 * to)
  curve(p, light, moved(0.24 * from), 0.24 * from, 0.24 * to)
}

/** A clawed foot that points to the left. */
function foot(p: Pen, [dark, plain, light]: Tones, x: number, y: number): void {
  p.ell(EDGE, x - 2, y, 9, 4.6)
  p.ell(dark, x - 2, y, 7.6, 3.4)
  p.ell(plain, x - 2.6, y - 0.8, 6.4, 2.4)
  for (const toe of [-8, -4.4, -0.8]) p.ell(light, x + toe, y + 1.2, 1.5, 1.2)
}

function head(p: Pen, [dark, plain, light]: Tones, x: number, y: number): void {
  for (const [side, tip, drop] of [
    [1, 35, -10],
    [-1, 31, -5],
  ] as const) {
    p.poly(EDGE, [x + side * 10, y - 9, x + side * (tip + 3), y + drop - 3, x + side * 20, y + 7, x + side * 11, y + 8])
    p.poly(plain, [x + side * 10, y - 7, x + side * tip, y + drop - 1, x + side * 19, y + 5, x + side * 11, y + 6])
    p.poly('#b86a5a', [x + side * 13, y - 4, x + side * (tip - 6), y + drop + 1, x + side * 18, y + 3])
  }
  p.ell('#e8c040', x + 26, y + 3, 2.2, 2.6)
  p.ell(EDGE, x, y, 17.4, 14.6)
  p.ell(dark, x, y, 15.8, 13)
  p.ell(plain, x - 1.6, y - 1.6, 14, 11)
  p.ell(light, x - 5, y - 7, 7, 3, -0.3)
  // A heavy brow over small eyes, and the nose that goes first.
  for (const dx of [-8, 3]) {
    p.ell(EDGE, x + dx, y - 0.6, 4.6, 3.6)
    p.ell('#ffd820', x + dx, y, 3.6, 2.6)
    p.ell('#fff8c0', x + dx - 1, y - 0.8, 1.2, 0.9)
    p.ell('#2a1408', x + dx - 0.8, y + 0.2, 1, 2)
  }
  p.poly(EDGE, [x - 14, y - 5.4, x - 3, y - 1.4, x + 9, y - 6, x + 8, y - 8, x - 3, y - 4.6, x - 13, y - 8])
  p.poly(dark, [x - 4.4, y - 1, x + 0.4, y, x - 4, y + 7.6, x - 10, y + 8.4])
  p.poly(light, [x - 4, y, x - 1.6, y + 1, x - 5, y + 6, x - 8.6, y + 7])
  p.poly(EDGE, [x - 11, y + 8, x + 9, y + 5.4, x + 6, y + 11, x - 6, y + 11.8])
  p.poly('#a83a3a', [x - 7, y + 9, x + 6, y + 7.4, x + 4, y + 10, x - 5, y + 10.6])
  for (const [dx, up] of [
    [-7, 1],
    [-2, 1],
    [3, 1],
    [-4, 0],
    [5, 0],
  ] as const)
    p.poly(BONE[2], [x + dx - 1.4, y + 8 + (up ? 0 : 3), x + dx + 1.4, y + 7.8 + (up ? 0 : 3), x + dx, y + (up ? 11 : 7.6)])
}

function warrior(p: Pen, skin: Tones, cloth: Tones): void {
  // The club is far back, for the next blow.
  p.poly(EDGE, [78, 40, 84, 42, 99, 12, 94, 1, 84, 3, 83, 14])
  p.poly('#6e4826', [80, 38, 83, 39, 97, 11, 93, 3, 86, 5, 85, 14])
  p.poly('#a87844', [81, 36, 86, 14, 87, 6, 91, 4, 89, 14])
  for (const [x, y] of [
    [95, 8],
    [88, 17],
    [96, 17],
    [86, 5],
  ])
    p.poly('#d8dce4', [x! - 1.4, y! + 1.4, x! + 4, y! - 2.4, x! + 1.4, y! + 2])
  limb(
    p,
    skin,
    [
      [62, 54],
      [79, 53],
      [81, 38],
    ],
    8,
    6,
  )
  p.ell(EDGE, 81, 37, 5.4, 5)
  p.ell(skin[1], 81, 36.6, 4, 3.6)
  limb(
    p,
    skin,
    [
      [58, 72],
      [70, 80],
      [64, 93],
    ],
    10,
    7,
  )
  foot(p, skin, 64, 94)
  limb(
    p,
    skin,
    [
      [44, 72],
      [34, 82],
      [38, 94],
    ],
    11,
    7,
  )
  foot(p, skin, 37, 95)
  p.ell(EDGE, 50, 60, 18, 17)
  p.ell(skin[0], 50, 60, 16.4, 15.4)
  p.ell(skin[1], 47, 59, 13, 13)
  // A patched skin with its fur, and a belt that holds it.
  p.poly(EDGE, [32, 48, 66, 46, 70, 74, 64, 82, 57, 77, 50, 84, 43, 78, 34, 82, 31, 72])
  p.poly(cloth[0], [34, 50, 64, 48, 68, 73, 64, 79, 57, 74, 50, 81, 43, 75, 35, 79, 33, 71])
  p.poly(cloth[1], [34, 50, 54, 49, 55, 74, 50, 80, 43, 75, 35, 79, 33, 71])
  p.poly(cloth[2], [36, 52, 42, 51, 41, 70, 35, 72])
  for (let x = 33; x < 66; x += 5) p.poly(BONE[1], [x, 46, x + 5.6, 45.6, x + 2, 54])
  p.poly('#3a2414', [31, 66, 69, 65, 69, 70, 31, 71])
  p.ell(EDGE, 49, 68.6, 5.6, 5)
  p.ell(BONE[1], 49, 68, 4.2, 3.8)
  for (const x of [47.2, 50.6]) p.ell('#2a1c10', x, 68, 1, 1.2)
  p.poly('#9a5a34', [56, 54, 63, 53, 64, 60, 57, 61])
  head(p, skin, 44, 33)
  // A lid for a shield.
  limb(
    p,
    skin,
    [
      [36, 53],
      [24, 62],
      [17, 60],
    ],
    8,
    6,
  )
  p.ell(EDGE, 16, 63, 13.6, 15.6)
  p.ell('#6e4826', 16, 63, 12, 14)
  p.ell('#a0703c', 14.6, 61.6, 10, 12)
  for (const x of [9.4, 15.6, 21.6]) p.rect('#5a381c', x, 51, 0.9, 24)
  p.ell('#4a5260', 16, 63, 4.6, 5)
  p.ell('#b8c4d4', 15, 61.8, 2.8, 3)
}

function shaman(p: Pen, skin: Tones, cloth: Tones): void {
  const glow = ['#1e8a68', '#5ae8b0', '#e0fff4'] as const
  p.poly(EDGE, [33, 50, 67, 50, 78, 96, 66, 93, 58, 97, 49, 93, 40, 97, 32, 93, 22, 96])
  p.poly(cloth[0], [35, 52, 65, 52, 75, 93, 66, 90, 58, 94, 49, 90, 40, 94, 32, 90, 25, 93])
  p.poly(cloth[1], [35, 52, 55, 52, 56, 92, 49, 90, 40, 94, 32, 90, 25, 93])
  p.poly(cloth[2], [37, 56, 42, 55, 38, 92, 32, 90, 28, 91])
  for (const [x, foot] of [
    [46, 45],
    [58, 62],
    [66, 71],
  ])
    p.poly(EDGE, [x!, 62, x! + 1, 62, foot! + 1, 91, foot! - 0.6, 91])
  for (let x = 28; x < 74; x += 7) p.poly('#e8c040', [x, 82, x + 3.5, 79, x + 7, 82, x + 3.5, 85])
  for (const [x, y] of [
    [38, 53],
    [43, 57],
    [49, 59],
    [55, 57],
    [61, 53],
  ]) {
    p.ell(EDGE, x!, y!, 3, 3.4)
    p.ell(BONE[1], x!, y! - 0.4, 2, 2.4)
  }
  head(p, skin, 47, 36)
  // Somebody else's skull on the own one, with feathers.
  for (const [i, colour] of ['#d83a3a', '#e8a030', '#3a9ad8', '#58b848', '#c84ab0'].entries()) {
    const x = 34 + 6.4 * i
    const tip = 24 + 11.5 * i
    p.poly(EDGE, [x - 1, 24, x + 6, 24, tip + 5, 2 + 3 * Math.abs(i - 2), tip - 1, 3 + 3 * Math.abs(i - 2)])
    p.poly(colour, [x, 23, x + 4.6, 23, tip + 3.4, 4 + 3 * Math.abs(i - 2), tip, 5 + 3 * Math.abs(i - 2)])
  }
  p.ell(EDGE, 47, 23, 13, 7)
  p.ell(BONE[0], 47, 23, 11.6, 5.6)
  p.ell(BONE[1], 45.6, 22, 9.6, 4.2)
  for (const x of [42, 50]) p.ell('#2a1c10', x, 23.6, 2, 1.6)
  // The staff stands on the ground, and a hand holds it.
  curve(
    p,
    EDGE,
    [
      [82, 97],
      [80, 60],
      [83, 26],
    ],
    6,
    5,
  )
  curve(
    p,
    '#7a5430',
    [
      [82, 96],
      [80, 60],
      [83, 26],
    ],
    3.4,
    2.8,
  )
  for (const side of [-1, 1])
    curve(
      p,
      '#7a5430',
      [
        [83, 28],
        [83 + 8 * side, 20],
        [83 + 5 * side, 9],
      ],
      3.4,
      1.4,
    )
  p.ell(glow[0], 83, 15, 7, 8)
  p.poly(glow[1], [83, 5, 88.6, 15, 83, 24, 77.4, 15])
  p.poly(glow[2], [83, 7, 84, 15, 79, 15])
  p.rect('#c84a3a', 78, 32, 8, 3)
  for (const x of [77, 87]) p.poly(BONE[1], [x - 1.4, 36, x + 1.4, 36, x, 44])
  limb(
    p,
    cloth,
    [
      [61, 56],
      [72, 64],
      [79, 56],
    ],
    10,
    8,
  )
  p.ell(EDGE, 81, 54, 5.6, 5)
  p.ell(skin[1], 81, 53.6, 4.2, 3.6)
  // The other one curses.
  limb(
    p,
    cloth,
    [
      [37, 56],
      [24, 62],
      [15, 54],
    ],
    10,
    8,
  )
  p.ell(EDGE, 13, 52, 5.4, 5)
  p.ell(skin[1], 13, 51.6, 4, 3.6)
  for (const [x, y] of [
    [7, 46],
    [12, 43],
    [17, 45],
  ]) {
    curve(
      p,
      EDGE,
      [
        [13, 51],
        [x!, y!],
      ],
      3.6,
      2.4,
    )
    curve(
      p,
      skin[1],
      [
        [13, 51],
        [x!, y!],
      ],
      2.2,
      1.2,
    )
  }
  p.ell(glow[1], 10, 35, 3, 3.6)
  p.ell(glow[2], 9.6, 35.6, 1.4, 1.8)
}

/** A warrior swings a club behind his shield; a shaman has a staff, feathers and a robe. */
export const goblin =
  (skin: Tones, cloth: Tones, magic = false): FoePainter =>
  (p) =>
    (magic ? shaman : warrior)(p, skin, cloth)

/** A wooden doll in evening dress that hangs from threads. */
export const maskedDoll: FoePainter = (p) => {
  const edge = '#0c0a18'
  const suit: Tones = ['#1a1c3c', '#2c3062', '#5058a0']
  const wood: Tones = ['#8a5c3a', '#c89468', '#f0cca0']
  const white: Tones = ['#a8a4b4', '#f0eef4', '#ffffff']
  for (const [x, foot] of [
    [16, 28],
    [88, 54],
    [50, 12],
  ])
    p.rect('rgba(210, 220, 255, 0.5)', x!, 0, 0.9, foot!)
  // Legs that only just touch the ground, with balls for knees.
  for (const [hip, knee, toe] of [
    [43, 36, 40],
    [57, 62, 66],
  ]) {
    limb(
      p,
      suit,
      [
        [hip!, 72],
        [knee!, 82],
      ],
      8,
      6,
      edge,
    )
    p.ell(edge, knee!, 83, 4.4, 4.4)
    p.ell(wood[1], knee! - 0.4, 82.6, 3, 3)
    limb(
      p,
      suit,
      [
        [knee!, 86],
        [toe!, 94],
      ],
      6,
      5,
      edge,
    )
    p.ell(edge, toe! - 2, 96, 7, 3.4)
    p.ell('#3a3848', toe! - 2.4, 95.4, 5.4, 2)
  }
  // The tails of the coat, then the coat.
  for (const side of [-1, 1]) {
    p.poly(edge, [50 + side * 4, 66, 50 + side * 18, 64, 50 + side * 25, 88, 50 + side * 15, 84])
    p.poly(suit[0], [50 + side * 6, 67, 50 + side * 16.6, 66, 50 + side * 22.6, 85, 50 + side * 15.4, 81.6])
  }
  p.poly(edge, [32, 50, 68, 50, 65, 76, 35, 76])
  p.poly(suit[1], [34, 52, 66, 52, 63.4, 74, 36.6, 74])
  p.poly(suit[0], [56, 52, 66, 52, 63.4, 74, 56, 74])
  p.poly(white[1], [43, 52, 57, 52, 50, 69])
  p.poly(suit[2], [38, 52, 43, 52, 50, 70, 47, 70])
  p.poly(suit[2], [62, 52, 57, 52, 50, 70, 53, 70])
  for (const y of [71, 74]) p.ell('#e8c860', 50, y, 1.2, 1)
  p.poly('#c0283c', [43, 53, 50, 56, 57, 53, 57, 59, 50, 56.6, 43, 59])
  // One arm hangs by its thread, the other one points.
  for (const [shoulder, elbow, hand] of [
    [
      [35, 54],
      [22, 50],
      [16, 32],
    ],
    [
      [65, 54],
      [78, 64],
      [88, 56],
    ],
  ] as const) {
    limb(p, suit, [shoulder, elbow], 9, 7, edge)
    limb(p, suit, [elbow, hand], 7, 6, edge)
    p.ell(edge, elbow[0], elbow[1], 4.6, 4.6)
    p.ell(wood[1], elbow[0] - 0.4, elbow[1] - 0.4, 3.2, 3.2)
    p.ell(edge, hand[0], hand[1] - 1, 5.4, 5.4)
    p.ell(white[0], hand[0], hand[1] - 1, 4, 4)
    p.ell(white[1], hand[0] - 0.6, hand[1] - 1.8, 3, 2.8)
  }
  for (const [dx, dy] of [
    [-3, -7],
    [0.6, -8.6],
    [4, -6.6],
  ]) {
    curve(
      p,
      edge,
      [
        [16, 30],
        [16 + dx!, 31 + dy!],
      ],
      3.4,
      3,
    )
    curve(
      p,
      white[1],
      [
        [16, 30],
        [16 + dx!, 31 + dy!],
      ],
      1.8,
      1.4,
    )
  }
  // A china head, cracked, with half a mask.
  p.ell(edge, 50, 32, 19.4, 20)
  p.ell('#c8a898', 50, 32, 17.8, 18.4)
  p.ell('#f8e4d8', 48.6, 31, 16, 16.6)
  p.poly('#1c1a30', [31, 31, 33, 17, 42, 10.4, 54, 10, 65, 16, 69, 30, 63, 22, 54, 19, 46, 22, 37, 22])
  p.poly('#4a4878', [36, 20, 42, 13.6, 52, 12.4, 45, 17])
  p.poly(edge, [30.6, 28, 51, 26, 51, 45, 40, 45, 33, 38])
  p.poly('#28243c', [32, 29, 49.6, 27.6, 49.6, 43, 40.6, 43, 34, 37])
  p.poly('#e8c860', [30.6, 28, 51, 26, 51, 27.6, 30.8, 29.6])
  for (const [x, colour] of [
    [41, '#ff3a4a'],
    [58, '#b02a3c'],
  ] as const) {
    p.ell(edge, x, 35, 4.2, 3.6)
    p.ell(colour, x, 35, 3, 2.4)
    p.ell('#ffd8d8', x - 0.8, 34.2, 1, 0.8)
  }
  for (const y of [41, 44.4]) p.ell('#e89a94', 63, y - 1, 2.6, 1.2)
  // The jaw is a flap.
  for (const x of [44.6, 55]) p.rect('#8a5a4a', x, 43, 0.9, 7)
  p.poly('#8a1c30', [46, 43.6, 54.6, 43.6, 52.4, 47, 48, 47])
  p.poly(edge, [59, 16, 61, 22, 58.6, 25, 62, 30, 60.4, 25.4, 62.6, 22.4, 60.4, 16])
}
