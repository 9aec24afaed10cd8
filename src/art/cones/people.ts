// Who is seen on the cards.
import { dark, INK, mix } from '../colours.ts'
import type { Points } from '../pen.ts'
import type { Look } from '../people/look.ts'
import { lookOf } from '../people/look-of.ts'
import { paletteOf } from '../people/palette.ts'
import type { ConeBrush, Pose } from './brush.ts'
import { band, each, moved, rounded, scaled } from './curves.ts'
import { spindle, tapered } from './pens.ts'

/** A look, or that of a character by id in everyday clothes, with `extra` laid over it. */
export const look = (base: Look | string, extra: Look = {}): Look => ({
  ...(typeof base === 'string' ? lookOf(base) : base),
  ...extra,
})

export const SKIN = '#f8e0d4'

/** What the nameless young women start from: a scene adds hair and clothes. */
export const GIRL: Look = {
  skin: SKIN,
  eye: '#6a8ad0',
  bangs: 'messy',
  sides: 'long',
  back: 'long',
  crown: 'smooth',
  body: 'f',
  coat: 'jacket',
  collar: 'v',
  low: 'skirt',
  acc: [],
}

/** The edge that a bust has around a colour. */
const edgeOf = (colour: string): string => mix(colour, INK, 0.74)

/**
 * A bust with the body that belongs under it, down to the hips or, seated, with the skirt spread on the ground.
 * `arms` go from the shoulders through an elbow to a wrist, in units of the card; the hands are up to the scene.
 */
export function halfLength(
  b: ConeBrush,
  who: Look,
  [x, y, size]: readonly [x: number, y: number, size: number],
  { arms = [], sleeve, seated }: { arms?: readonly Points[]; sleeve?: string; seated?: boolean } = {},
): void {
  const tones = paletteOf(who)
  const unit = size / 64
  b.at(x, y + size / 2, { scale: unit }, () => {
    if (who.back === 'long') {
      b.shape(tones.hairSh, edgeOf(tones.hairSh), rounded([-20, -16, 20, -16, 25, 8, 21, 30, -21, 30, -25, 8]))
    }
    const skirt = seated
      ? [-12, 20, 12, 20, 30, 32, 42, 50, 0, 56, -42, 50, -30, 32]
      : [-13, 24, 13, 24, 22, 44, 30, 96, -30, 96, -22, 44]
    const cloth = who.coat === 'dress' ? tones.top : tones.lower
    b.shape(cloth, edgeOf(cloth), rounded(skirt))
    for (const side of [-1, -0.35, 0.35, 1]) {
      b.poly(dark(cloth, 0.18), spindle([8 * side, 27, 16 * side, 34, (seated ? 30 : 19) * side, seated ? 50 : 70], 1.3))
    }
    const flank = rounded([18, -6, 18, 8, 13, 19, 14, 28], false)
    b.shape(tones.top, edgeOf(tones.top), band(flank, scaled(flank, 0, 0, -1, 1)))
    b.poly(tones.topSh, [17.4, -6, 17, 6, 13, 20, 13.4, 27, 8, 27, 9, 16, 13, 8])
    b.line(tones.topSh, rounded([-14, 8, -8, 12, -3, 10], false), 0.9)
    if (who.collar === 'v' || who.collar === 'high') b.line(tones.trim, [0, -4, 0, 25], 1.8)
    b.rect(tones.trim, -13.4, 23, 26.8, 4)
  })
  const cloth = sleeve ?? tones.top
  for (const joints of arms) {
    const side = Math.sign(joints[0]! - x)
    const path = [x + 23.6 * side * unit, y + size / 2 - 2 * unit, ...joints]
    const widths = [11.8 * unit, 8.2 * unit, 5.4 * unit]
    tube(b, edgeOf(cloth), path, widths, 1.2)
    tube(b, dark(cloth, 0.22), path, widths, 0)
    tube(b, cloth, moved(path, -0.8 * unit, -0.8 * unit), widths, -2.4 * unit)
  }
  b.bust(who, x, y, size)
}

/** A stroke whose width changes from joint to joint, `more` wider all along. */
function tube(b: ConeBrush, colour: string, path: Points, widths: readonly number[], more: number): void {
  const joints = each(path, 2)
  for (const [i, [x, y]] of joints.entries()) {
    const half = (widths[i]! + more) / 2
    b.ell(colour, x, y, half, half)
    if (!i) continue
    const [fromX, fromY] = joints[i - 1]!
    const before = (widths[i - 1]! + more) / 2
    b.poly(
      colour,
      tapered([fromX, fromY, (fromX + x) / 2, (fromY + y) / 2, x, y], 1, (t) => before + (half - before) * t),
    )
  }
}

const OPEN_HAND = [
  [1.6, -1.6, 3.4, -3.8, 5, -4.4],
  [4, -1.4, 6.6, -1.9, 8.4, -1.7],
  [4, -0.2, 7, -0.3, 9, 0.1],
  [4, 0.9, 6.8, 1.2, 8.4, 1.8],
  [3.4, 1.7, 5.4, 2.6, 6.8, 3.3],
]
const CLOSED_HAND = [
  [4.6, -1.9, 6, -1.7],
  [4.6, -0.6, 6.4, -0.4],
  [4.6, 0.7, 6.2, 0.9],
  [4.2, 1.9, 5.6, 2.1],
  [1.6, -1.6, 3.2, -2.8, 5, -2.9],
]

/** A hand with its wrist at (x, y). It points to the right with the thumb up, and is 9 units long until it is posed. */
export function hand(b: ConeBrush, skin: string, x: number, y: number, pose: Pose & { closed?: boolean }): void {
  const fingers = pose.closed ? CLOSED_HAND : OPEN_HAND
  const crease = mix(skin, '#7a3a3a', 0.6)
  b.at(x, y, pose, () => {
    b.ell(crease, 2.6, 0, 3.5, 2.9)
    for (const finger of fingers) b.line(crease, finger, 2.1)
    for (const finger of fingers) b.line(skin, finger, 1.05)
    b.ell(skin, 2.5, 0, 3, 2.4)
  })
}
