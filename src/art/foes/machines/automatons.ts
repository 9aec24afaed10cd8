// Machines that patrol: a walking signal box, a hound on wheels and a walking battery.
import { type Brush, bez, curve, plate, ringBand, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'
import { AUTO, autoBulb, autoDome, autoLeg, type Claw } from './automaton-parts.ts'

/**
 * Paints three machines from the shared legs, dome and lamp plus bodies of their own. The two
 * walkers follow one order: right leg, dome, left leg, body, front leg, lamp, so that the body
 * hides the top of the dome and the front leg stands before it. The hound has no such legs and is
 * built from wheels, bars and plates. None of the painters takes the frame, so they give the same
 * picture for each one. The colours unpacked here are the defaults, and some functions below
 * shadow part of them.
 */
const { K, Kh, Kl, Kd, B, Bh, Bs, Bd } = AUTO
const { PI } = Math

/**
 * Shared by the front legs of both walkers. An angle of about 1.57 points straight down, so 1.5 is
 * nearly upright, 1.95 leans left and 1.08 leans right.
 */
const FRONT_CLAWS: readonly Claw[] = [
  [1.5, 13, 3.4, true],
  [1.95, 9.4, 2.4, false],
  [1.08, 9, 2.2, false],
]

/** A lamp in its black panel from y0 to y1. */
function signal(p: Brush, y0: number, y1: number, y: number, glass: string, gleam: string, rim: string): void {
  // The width of the panel is fixed and only its height varies. `y` sets the lamp separately, as
  // it sits a little below the middle: 27.6 in a panel from 18 to 36.
  p.poly(Kd, [29, y0 - 0.6, 58.4, y0 - 0.6, 58.4, y1 + 0.6, 32, y1 + 0.6, 29, y1 - 4])
  p.poly(K, [30, y0, 57.6, y0, 57.6, y1, 33, y1, 30, y1 - 4])
  p.rect(Kl, 30, y0, 27.6, 1)
  seg(p, Kl, 30.4, y0, 30.4, y1 - 4, 0.9)
  p.rect(Kh, 52, y0 + 1, 5.6, y1 - y0 - 1)
  p.ell(Kd, 42.6, y, 7.6, 7.6)
  p.ell('#d0d2d8', 42.6, y, 6.6, 6.6)
  p.ell(rim, 42.6, y, 5.4, 5.4)
  p.ell(glass, 42, y - 0.6, 4.4, 4.4)
  p.ell(gleam, 40.6, y - 2, 1.8, 1.6)
  // The hood is painted after the lamp because it overlaps it: with y0 = 18 it reaches down to
  // 21.4, while the lamp's ring begins at 20.
  p.poly(Kd, [34, y0 + 1, 52, y0 + 1, 50, y0 + 3.4, 36, y0 + 3.4])
}

/** A signal box that has learned to walk. */
export const beetle: FoePainter = (p) => {
  // Comes before the dome, whose edge then covers part of the first joint. The left leg comes
  // after the dome and stays whole.
  autoLeg(
    p,
    [
      [68, 63],
      [76, 61.6],
      [84, 62],
    ],
    [
      [1.15, 11, 3, true],
      [0.55, 8, 2.2, false],
    ],
  )
  autoDome(p, 53, 66)
  autoLeg(
    p,
    [
      [39, 64],
      [30.6, 66.4],
      [22, 67],
    ],
    [
      [1.95, 13, 3, true],
      [2.45, 9.6, 2.4, false],
    ],
  )

  // The box ends at y = 60 and the dome at 78.4, so just the lower part of the dome remains in
  // sight, with the front leg and the lamp on it.
  p.poly(B, [34, 15, 74, 15, 74, 56, 70, 60, 38, 60, 34, 56])
  p.poly(Bs, [67, 15, 74, 15, 74, 56, 70, 60, 67, 60])
  p.rect(Bh, 58, 17, 2, 41)
  p.poly('#c4cbef', [64, 47, 67, 44, 74, 44, 74, 56, 71, 59, 64, 59])
  p.poly('#e2e6fa', [65, 47, 67, 44, 69, 44, 66, 50])
  seg(p, Bd, 67, 16, 67, 58, 0.8)
  p.rect(Bd, 61, 26, 1.2, 1.2)
  p.rect(Bd, 71, 36, 1.2, 1.2)

  p.poly(K, [24, 8, 31, 3, 73, 3, 77, 7, 77, 18, 24, 18])
  p.poly(Kh, [30, 4, 72, 3, 77, 8, 30, 9])
  for (const x of [38, 47, 56, 65]) p.rect(Kd, x, 4.6, 5.6, 1.2)
  p.poly(Kd, [24, 9, 31, 8, 31, 18, 24, 18])
  p.rect(Kl, 31, 9, 46, 1)
  p.ell(Kl, 72, 22, 2.6, 2.6)
  p.ell('#aeb2bc', 71, 22, 1.6, 1.6)
  p.rect(Kd, 64, 21, 4, 1.4)

  signal(p, 18, 36, 27.6, '#ff5a3a', '#ffb898', '#c8281a')
  // Starts where the upper panel ends. Painted second, it covers the lower rim of that panel and
  // lays its own dark edge from 35.4, which leaves a single seam between them.
  signal(p, 36, 55.6, 46.4, '#b8ff3a', '#f2ffc0', '#6ab01a')

  autoLeg(
    p,
    [
      [60, 72],
      [62.4, 80.4],
    ],
    FRONT_CLAWS,
  )
  autoBulb(p, 42.6, 76)
}

/** A hound on wheels with a blade for a tail. */
export const hound: FoePainter = (p) => {
  // These names hide the ones from `AUTO` within this painter. Changing the shared colours
  // therefore does not recolour the hound.
  const [B, Bh, Bs, Bd] = ['#5a74c8', '#8ca4e8', '#3e54a0', '#26346e'] as const
  const [K, Kh, Gr, Gl, Y, Yh] = ['#1c1e24', '#3e424c', '#9a9ea8', '#d4d8e0', '#ffe23a', '#fffbd0'] as const
  const disc = (colour: string, x: number, y: number, r: number): void => p.ell(colour, x, y, r, r)

  disc(K, 14, 63, 7.4)
  disc(Gl, 14, 63, 4.6)
  disc(Gr, 14, 63, 3.4)
  disc(K, 14, 63, 1.6)
  // One curve drawn three times, each time 1 higher and narrower, so that the dark one shows below
  // as shade and the pale one becomes a streak of light. All three need the same change if the
  // tail is moved.
  curve(p, Bd, bez(5, 61, 13, 46, 36, 49, 10), 5.6, 4.6)
  curve(p, B, bez(5, 60, 13, 45, 36, 48, 10), 4.2, 3.4)
  curve(p, Bh, bez(5, 59, 13, 44, 36, 47, 10), 1.2, 1)
  shard(p, K, undefined, 6, 60, 6, 2.5, 2.2)
  p.poly(K, [13, 65, 15, 55, 23, 58])
  p.rect(Gr, 17, 58, 1.2, 1.2)
  p.rect(Gr, 20, 58, 1.2, 1.2)
  seg(p, K, 22, 58, 40, 61, 4.8)
  seg(p, Kh, 22, 56, 40, 60, 1.2)
  seg(p, Gl, 29, 57, 28.6, 61.4, 1.3)
  seg(p, Gl, 32, 57.4, 31.6, 61.8, 1.3)

  disc(K, 71, 53, 11.4)
  disc('#2c2e36', 71, 53, 9.4)
  p.ell(Bd, 62, 51, 13.6, 12.6)
  p.ell(B, 61, 50, 12.6, 11.6)
  p.ell(Bh, 57, 44, 6, 3.6)
  seg(p, Bd, 36, 51, 41, 59, 6, 5)
  seg(p, B, 36, 51, 41, 59, 4.6, 3.8)
  disc(B, 41, 60, 3)

  disc('#5c6068', 64, 50, 8.4)
  disc(Gr, 64, 50, 7)
  disc('#7a7e88', 64, 50, 5.2)
  // Five spokes, a fifth of a turn apart. They begin at radius 2.4, under the hub of 2.6 that is
  // painted next, and end at 6.6, inside the grey disc of 7.
  for (let k = 0; k < 5; k++) {
    const a = 0.3 + k * 0.4 * PI
    const [dx, dy] = [Math.cos(a), Math.sin(a)]
    seg(p, Gl, 64 + 2.4 * dx, 50 + 2.4 * dy, 64 + 6.6 * dx, 50 + 6.6 * dy, 1.3, 0.9)
  }
  disc('#4a4e58', 64, 50, 2.6)
  disc(Gr, 64, 50, 1.4)

  p.ell(Bd, 66, 38, 9, 6.6)
  p.ell(B, 66, 38, 8.2, 5.8)
  p.ell(Bh, 63, 36, 4, 2.2)
  seg(p, K, 67, 35, 71, 28, 5.4, 5)
  p.ell('#7a7e88', 71, 28, 2.6, 1.4)
  shard(p, K, undefined, 71, 27, 4.6, -1.1, 1.8)

  seg(p, K, 78, 55, 94, 30, 7.2, 6.6)
  seg(p, Kh, 76, 54, 93, 29, 2, 1.8)
  seg(p, Gl, 77, 52, 83, 55, 1.6)
  // The holes lie on the line of the barrel, from (78, 55) to (94, 30), hence 16 and 25. For t =
  // 0.42 the centre is (84.72, 44.5); taking off 0.7 puts the middle of the 1.4 wide square there.
  for (const t of [0.42, 0.56, 0.7]) p.rect('#0a0b0e', 78 + 16 * t - 0.7, 55 - 25 * t - 0.7, 1.4, 1.4)
  shard(p, K, undefined, 94, 30, 5, -0.98, 2.6)

  plate(p, Bd, B, [40, 43, 48, 40, 58, 41, 62, 48, 60, 66, 53, 82, 43, 96, 42, 70])
  p.poly(Bh, [42, 44, 47, 42, 48, 46, 45, 70, 43, 93, 43, 68])
  p.poly(Bs, [57, 43, 61, 48, 59, 66, 52, 82, 48, 90, 55, 66])
  p.rect(Bd, 51, 64, 1.4, 1.4)
  p.ell(K, 50, 76, 4.8, 4)
  p.ell(Y, 50, 76, 3.6, 2.8)
  p.ell(Yh, 50, 76, 1.6, 1.2)
  p.poly(K, [45, 39, 51, 36, 59, 39, 58, 45, 50, 46, 45, 44])
  p.poly(Kh, [46, 39, 51, 37, 57, 39, 51, 40])
  p.snap(Y, 53, 49, 2, 1.6)
  p.snap(Yh, 53, 49, 0.8, 0.8)
}

/** One of the three batteries in their frame. */
function canister(p: Brush, x0: number, y0: number, x1: number, y1: number): void {
  const [B, Bh, Bs, Bd] = ['#6276cc', '#98a8ec', '#4456a8', '#28346e'] as const
  const x = (x0 + x1) / 2
  // The corners are cut by fixed amounts, 2.6 above and 3.4 below, so the width must exceed 6.8 or
  // the bottom edge would cross itself. The calls below use 17 by 32.
  plate(p, Bd, B, [x0, y0 + 3, x0 + 2.6, y0, x1 - 2.6, y0, x1, y0 + 3, x1, y1 - 4, x1 - 3.4, y1, x0 + 3.4, y1, x0, y1 - 4], 0.8)
  p.poly(Bh, [x0 + 1, y0 + 3.2, x0 + 3, y0 + 0.8, x1 - 3, y0 + 0.8, x1 - 1, y0 + 3.2, x1 - 1, y0 + 6.8, x0 + 1, y0 + 6.8])
  // The streak is 12 shorter than the battery: with a height of 32 it is 20 long. A battery less
  // than 12 high would give it a negative height.
  p.rect(Bh, x0 + 0.8, y0 + 3, 4, y1 - y0 - 12)
  p.rect(Bs, x1 - 3.8, y0 + 6.8, 3, y1 - y0 - 11)
  seg(p, Bd, x0, (y0 + y1) / 2, x1, (y0 + y1) / 2, 0.8)
  // Angles from PI to 2 PI give the upper half of the ring, as y grows downward. The dark band is
  // wider and 0.4 lower than the pale one, and so borders it.
  ringBand(p, Kd, x, y0 + 1.6, 5, 6.4, 2.4, PI, 2 * PI)
  ringBand(p, '#c8ccd4', x, y0 + 1.2, 4.6, 6, 1.6, PI, 2 * PI)
  // Here `nx` and `ny` are the centre of the round cap, not a normal as in the kit.
  const [nx, ny] = [x - 1, y1 - 4.6]
  p.ell(Kd, nx, ny, 5.2, 5.2)
  p.ell(K, nx, ny, 4.6, 4.6)
  p.ell('#4e525c', nx, ny, 3.2, 3.2)
  p.ell(Kd, nx, ny, 1.6, 1.6)
  p.ell(Kl, nx - 1.8, ny - 2, 1, 0.8)
}

/** Three batteries on legs, aiming through an amber lens. */
export const spider: FoePainter = (p) => {
  autoLeg(
    p,
    [
      [58, 54],
      [72, 51.6],
      [84.6, 56.6],
    ],
    [
      [1.1, 10, 3, true],
      [0.5, 7.6, 2.2, false],
    ],
  )
  autoDome(p, 46.6, 62)
  autoLeg(
    p,
    [
      [35, 54],
      [24, 51.6],
      [15.6, 56.4],
    ],
    [
      [2.05, 10, 3, true],
      [2.6, 7.6, 2.2, false],
    ],
  )
  p.poly(K, [17, 13, 22, 6, 32, 3, 60, 3, 68, 8, 70, 26, 17, 26])
  p.poly(Kh, [25, 8, 33, 4, 59, 4, 66, 7, 68, 11, 26, 11])
  // Painted from right to left: neighbours overlap by 3 or 4, and each battery covers the left
  // edge of the one before it.
  canister(p, 46, 10, 63, 42)
  canister(p, 32, 11, 49, 43)
  canister(p, 19, 13, 36, 45)
  // The bar sags below the batteries: at its middle it is at (43, 50.25), while they end between
  // 42 and 45.
  curve(p, K, bez(19, 45, 43, 55, 67, 46, 10), 3.6, 3.6)
  curve(p, Kh, bez(19, 44, 43, 54, 67, 45, 10), 0.9, 0.9)

  // The housing begins at x = 62 and the nearest battery ends at 63, so it has to come later to
  // sit in front.
  p.poly(K, [62, 27, 66, 23, 75, 24, 79, 29, 78, 44, 73, 49, 64, 48])
  p.poly(Kh, [64, 27, 67, 24, 74, 25, 78, 30, 66, 29])
  p.rect(Kd, 74, 33, 1.6, 1.6)
  p.rect(Kd, 75, 38, 1.6, 1.6)
  p.ell('#c8820e', 68, 36, 4.4, 6.4)
  p.ell('#ffc23a', 68, 36, 3.6, 5.6)
  p.ell('#ffeaa0', 67, 33, 1.3, 2.2)

  autoLeg(
    p,
    [
      [53, 64],
      [56.4, 72.4],
    ],
    FRONT_CLAWS,
  )
  autoBulb(p, 38.4, 70.6)
}
