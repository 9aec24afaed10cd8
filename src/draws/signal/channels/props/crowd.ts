// Who else is on television, and the town behind them.
import type { Context } from '../../../../art/canvas.ts'
import { ell, glow, hx, lighter, poly, prop, rect, thing } from '../../../../cine/kit.ts'
import type { CineStage, FigureOptions, Who } from '../../../../cine/stage.ts'
import { placed } from '../../../intros/kit.ts'
import { caption } from './texts.ts'

/** A full figure with its feet at the point, `s` times 48 × 96 pixels. */
export const person = (
  S: CineStage,
  who: Who,
  x: number,
  y: number,
  s = 1,
  o: Pick<FigureOptions, 'flip' | 'a' | 'rot' | 'pose' | 'v'> = {},
): void => S.fig(who, x, y, { ...o, k: 2, s: s / 2 })

/** Houses on the row `y0`, with lit windows. */
export function skyline(g: Context, y0: number, seed: number, col: string, win: string): void {
  // Houses start about 15 pixels apart, the first near x = -6 and the last at 309 or more, so the
  // row spans the 320-pixel picture. The town depends on `seed` and the counters alone, with no
  // time in it.
  for (let i = 0; i < 22; i++) {
    const w = 12 + Math.floor(14 * hx(i, seed, 1))
    const x = 15 * i - 6 + Math.floor(6 * hx(i, seed, 2))
    const h = 30 + Math.floor(60 * hx(i, seed, 3))
    // Walls go on for 60 pixels below `y0`, so whatever ground hides their feet has to be painted
    // after the skyline.
    rect(g, col, x, y0 - h, w, h + 60)
    g.fillStyle = win
    // Both limits keep the windows within the walls: a house 12 wide gets columns 0 and 1, the
    // second ending at x + 9, and one 30 high gets four rows, the lowest ending 2 pixels above
    // `y0`.
    for (let c = 0; c < w / 5 - 1; c++) {
      // The factor 31 gives each house its own range of keys, since no house has anywhere near 31
      // columns.
      for (let r = 0; r < h / 7 - 1; r++) if (hx(31 * i + c, r, seed) > 0.62) g.fillRect(x + 2 + 5 * c, y0 - h + 4 + 7 * r, 2, 3)
    }
  }
}

/** One of the audience, seen from behind. */
export function fan(g: Context, x: number, y: number, s: number, hair: string, shirt: string, ears = false): void {
  ell(g, shirt, x, y + 16 * s, 15 * s, 12 * s)
  // Ears come before the hair, which then covers their roots. Their points are unscaled because
  // `placed` is given `s`.
  if (ears) {
    for (const side of [-1, 1]) {
      placed(g, x + 4 * s * side, y - 7 * s, 0.14 * side, s, () => {
        poly(g, '#ffffff', [-3, 2, -2, -14, 2, -14, 3, 2])
        poly(g, '#f2a0b8', [-1.4, 0, -0.6, -11, 0.8, -11, 1.4, 0])
      })
    }
  }
  ell(g, hair, x, y, 9 * s, 10 * s)
}

const paintedCosplayer = prop(
  (g, _, t) => {
    rect(g, '#241a28', -9, -12, 7, 12)
    rect(g, '#241a28', 2, -12, 7, 12)
    poly(g, '#2a8a86', [-12, -52, 12, -52, 17, -10, -17, -10])
    poly(g, '#e8e4d8', [-4, -52, 4, -52, 6, -10, -6, -10])
    ell(g, '#f2cdb0', 0, -62, 9, 10)
    ell(g, '#3a2250', 0, -69, 11, 8)
    poly(g, '#3a2250', [-11, -68, -7, -66, -12, -54])
    poly(g, '#3a2250', [11, -68, 7, -66, 12, -54])
    poly(g, '#5a3a78', [-9, -74, -4, -76, -10, -84])
    poly(g, '#5a3a78', [9, -74, 4, -76, 10, -84])
    rect(g, '#241a28', -5, -62, 2, 2)
    rect(g, '#241a28', 3, -62, 2, 2)
    poly(g, '#2a8a86', [11, -50, 16, -50, 26, -36, 22, -33])
    // The staff turns about the hand at the sleeve's end, between 0.12 and 0.28 radians. Its sine
    // repeats after 2π/3 seconds, which is the prop's `loop`; change both together or the swing
    // jumps.
    placed(g, 25, -36, 0.2 + 0.08 * Math.sin(3 * t), 1, () => {
      rect(g, '#8a5a34', -2, -36, 4, 66)
      ell(g, '#e8c040', 0, -38, 6, 6)
      ell(g, '#fff0a8', -1, -40, 2, 2)
    })
  },
  { loop: (2 * Math.PI) / 3 },
)

/** A fan in a mage's costume who has made the staff at home. */
export function cosplayer(g: Context, x: number, y: number, t: number): void {
  paintedCosplayer(g, x, y, { t })
}

const STRIPS = ['#e8c040', '#f2f2f6', '#c8303a']

/** A heavy man in a suit; with `hold` he hugs a video tape. */
export function bruiser(g: Context, x: number, y: number, t: number, i: number, hold = false): void {
  // `i` shifts the phase, so that men side by side don't bob in step. Rounding keeps the bobbing
  // to whole pixels.
  placed(g, x, y + Math.round(1.5 * Math.sin(2 * t + 1.3 * i)), 0, 1, () => {
    rect(g, '#141826', -10, -16, 8, 16)
    rect(g, '#141826', 2, -16, 8, 16)
    poly(g, '#26304e', [-17, -52, 17, -52, 15, -14, -15, -14])
    poly(g, '#ffffff', [-5, -53, 5, -53, 0, -40])
    poly(g, '#8a2a2a', [-1.5, -50, 1.5, -50, 2, -38, 0, -35, -2, -38])
    ell(g, '#e0b48c', 0, -61, 9, 9)
    ell(g, '#181418', 0, -67, 10, 6)
    rect(g, '#f4f4f8', -10, -67, 20, 3)
    rect(g, '#181418', -5, -62, 3, 2)
    rect(g, '#181418', 2, -62, 3, 2)
    // Arms exist only in the hugging pose, painted after the tape so that they lie over it.
    if (!hold) return
    rect(g, '#141418', -16, -46, 32, 20)
    // `i` must be a whole number from 0 up, or no colour is found; 4 takes the second.
    rect(g, STRIPS[i % 3], -12, -43, 24, 5)
    for (const reel of [-6, 6]) ell(g, '#f4f4f8', reel, -33, 3.5, 3.5)
    for (const side of [-1, 1]) {
      poly(g, '#3a4870', [17 * side, -50, 21 * side, -32, 13 * side, -27, 11 * side, -33])
      ell(g, '#e0b48c', 14 * side, -30, 3.5, 3.5)
    }
  })
}

/** A blue spirit flame. */
export function foxfire(g: Context, x: number, y: number, s: number, t: number, a: number): void {
  if (a <= 0) return
  lighter(g, () => glow(g, x, y, 22 * s, '#5ab8ff', 0.6 * a))
  const tip = 2 * s * Math.sin(9 * t)
  g.save()
  // Multiplying keeps a fade the caller has set. With `a` at 1.5 the flame stays at full opacity,
  // while the glow is still asked for 0.9.
  g.globalAlpha *= Math.min(1, a)
  for (const [col, r] of [
    ['#a8e0ff', 1],
    ['#ffffff', 0.5],
  ] as const) {
    const w = 6 * s * r
    // Both flames share the unscaled `tip`, so the half-sized white core leans more steeply than
    // the blue one around it.
    poly(g, col, [
      x - w,
      y,
      x - 0.6 * w,
      y - 7 * s * r,
      x + tip,
      y - 16 * s * r,
      x + 0.6 * w,
      y - 7 * s * r,
      x + w,
      y,
      x,
      y + 5 * s * r,
    ])
  }
  g.restore()
}

/** The newsreader's desk on the left, with whoever sits there and a name. */
export function anchorDesk(S: CineStage, who: Who, label: string): void {
  const { g } = S
  rect(g, '#18264a', 0, 150, 150, 60)
  rect(g, '#3a5488', 0, 150, 150, 4)
  person(S, who, 70, 196, 1.15)
  // Painted after the figure, whose feet stand on this row, so the strip covers anything that
  // reaches below it.
  rect(g, '#0e1730', 0, 196, 150, 20)
  caption(g, label, 8, 198, { size: 13, col: '#c8d8f0', shadow: false })
}

/** A fish that stands on two legs and waits for a bus. */
export const fishman = thing((g) => {
  rect(g, '#2a7a78', -8, -8, 5, 8)
  rect(g, '#2a7a78', 3, -8, 5, 8)
  ell(g, '#2f908c', 0, -30, 16, 24)
  // Fins go before the head, which overlaps their inner ends.
  for (const side of [-1, 1]) poly(g, '#1f6a70', [10 * side, -58, 22 * side, -64, 19 * side, -46])
  ell(g, '#4ab0a6', 0, -52, 12, 11)
  ell(g, '#ffffff', -4, -54, 2.4, 2.4)
  ell(g, '#101418', -4.6, -54, 1.2, 1.2)
  for (let i = 0; i < 3; i++) rect(g, '#1f6a70', 4, -50 + 3 * i, 4, 1)
})
