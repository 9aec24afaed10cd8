// A pale stone with a heart of amber, among lightning.
import { hash } from '../../../core/math.ts'
import type { Points } from '../../pen.ts'
import type { ConeBrush, ConeScene } from '../brush.ts'
import { type Bow, each, moved, scaled } from '../curves.ts'
import { polar, tapered } from '../pens.ts'

/**
 * Pairs of x and y, clockwise from the left end. `stone` walks this list and FACETS in step, so a
 * corner added or moved here needs its partner there.
 */
const OUTLINE = [14, 62, 22, 50, 38, 44, 60, 43, 80, 48, 90, 60, 88, 72, 76, 82, 52, 85, 30, 81, 18, 73]
/** Where the edge of a facet ends that starts at the same corner of the outline. */
const FACETS = [22, 62, 30, 56, 42, 52, 60, 49, 74, 54, 82, 62, 80, 70, 70, 76, 52, 79, 36, 76, 26, 70]

/**
 * Painted from back to front. The lightning comes before the stone, which therefore covers the
 * lower end of the first bolt.
 */
export const amber: ConeScene = (b) => {
  ground(b)

  b.front()
  for (const strand of [
    [40, -2, 34, 8, 42, 12, 36, 22, 46, 26, 44, 36],
    [60, -2, 66, 8, 58, 14, 66, 22, 58, 30, 60, 38],
    [80, -2, 88, 8, 80, 12, 86, 20, 74, 28, 70, 34],
    [22, -2, 18, 8, 26, 12, 22, 20, 30, 24],
  ]) {
    // The same path three times, widest first: 5.6 under 4.2 leaves an edge of 0.7 on each side,
    // and the narrow light is moved left.
    b.line('#4a4a56', strand, 5.6)
    b.line('#c8c8d2', strand, 4.2)
    b.line('#f4f4f8', moved(strand, -0.8, 0), 1.8)
  }
  bolt(b, [36, 18, 32, 26, 38, 30, 34, 38, 42, 44, 40, 50], 1.2)
  bolt(b, [22, 92, 28, 100, 22, 106, 30, 114, 24, 124, 34, 140], 1.4)
  bolt(b, [36, 104, 40, 112, 36, 118, 42, 126], 0.9)
  // Both parts are written for a level stone and share this turn, so their coordinates aren't
  // where things end up on the card.
  b.about(52, 64, { turn: 0.72 }, () => {
    stone(b)
    heart(b)
  })

  const clouds = each([78, 132, 10, 92, 124, 9, 64, 140, 9, 100, 138, 10], 3)
  // All rims are painted before any filling, so that overlapping clouds merge into one bank
  // without edges between them.
  for (const [x, y, r] of clouds) b.ell('#8a7456', x, y, r + 0.7, 0.7 * r + 0.7)
  for (const [x, y, r] of clouds) b.ell('#d8c49a', x, y, r, 0.7 * r)
  for (const [i, [x, y, r]] of clouds.entries()) if (i !== 2) b.ell('#f2e6c4', x - 0.25 * r, y - 0.25 * r, 0.5 * r, 0.3 * r)
}

function ground(b: ConeBrush): void {
  b.sky(['#161a26', '#1c2030', '#181c28'])
  for (let row = 0; row < 7; row++) {
    for (let column = 0; column < 4; column++) {
      // Odd rows start 15 units further left, half the width of a chevron, so the rows interlock
      // like bricks. Four of them still span the card: -15 to 105 in an odd row.
      b.line('#121520', moved([0, 0, 15, -8, 30, 0], 30 * column - 15 * (row % 2), 18 + 18 * row), 4)
    }
  }
  b.specks(160, 51, 0.6, (i) => (i % 4 ? '#2c3244' : '#4a5268'))
  b.poly('#b89c74', [0, 0, 6, 0, 4, 40, 2, 90, 6, 140, 0, 140])
  ribbon(b, [-4, 4, 30, 2, 36, 24], 4, '#3ac0b0')
  ribbon(b, [-2, 14, 24, 40, 16, 78], 4.4, '#4ad8c4')
  ribbon(b, [-2, 60, 8, 86, 32, 134], 4.6, '#3ac0b0')
  ribbon(b, [104, 24, 86, 70, 94, 120], 5, '#4ad8c4')
  ribbon(b, [104, 92, 92, 118, 68, 142], 4, '#3ac0b0')
  b.line('#e8fff8', [8, 30, 12, 50], 0.6)
  b.line('#e8fff8', [94, 70, 92, 90], 0.6)
  b.line('#e8fff8', [14, 96, 20, 112], 0.6)
}

function ribbon(b: ConeBrush, bow: Bow, width: number, colour: string): void {
  // `width` is the reach to each side, not the whole thickness. With 4, a ribbon starts at 1.8,
  // swells to 4 at about t = 0.41 and ends in a point.
  const half = (t: number): number => width * Math.sin(Math.PI * Math.min(1, 0.15 + 0.85 * t))
  b.poly(colour, tapered(bow, 18, half))
}

function bolt(b: ConeBrush, points: Points, width: number): void {
  // The outer tone adds 0.6 on each side whatever the width, while the bright core grows with it.
  b.line('#7a68c8', points, width + 1.2)
  b.line('#c8bcff', points, width)
  b.line('#f4f0ff', points, 0.35 * width)
}

function stone(b: ConeBrush): void {
  // The outline slightly enlarged about the centre of the turn, which leaves a dark rim around the
  // stone.
  b.poly('#2a3a40', scaled(OUTLINE, 52, 64, 1.05, 1.06))
  b.poly('#9ab8b8', OUTLINE)
  b.poly('#d8ecec', [14, 62, 22, 50, 38, 44, 60, 43, 50, 48, 36, 51, 24, 58])
  b.poly('#5a7a80', [90, 60, 88, 72, 76, 82, 52, 85, 66, 79, 80, 71])
  b.poly('#7a9a9e', [18, 73, 30, 81, 52, 85, 34, 78])
  // Each step takes one x and y pair, so the first line joins (14, 62) to (22, 62).
  for (let i = 0; i < OUTLINE.length; i += 2) b.line('#5a7478', [...OUTLINE.slice(i, i + 2), ...FACETS.slice(i, i + 2)], 0.6)
}

function heart(b: ConeBrush): void {
  b.ell('#5a3420', 58, 64, 27, 15)
  b.ell('#8a522a', 58, 63, 24, 13)
  b.ell('#b06a32', 60, 63, 18, 10)

  // Shards of the stone lie over one end.
  b.poly('#7aa8a8', [26, 56, 38, 50, 40, 62, 34, 74, 26, 70])
  b.poly('#a8d0cc', [30, 56, 38, 52, 36, 60, 30, 64])
  b.poly('#5a8a8a', [36, 66, 42, 60, 44, 72, 38, 78])

  b.ell('#e8b448', 59, 64, 11, 6.4)
  b.ell('#b06a32', 62, 62.4, 8.4, 4.6)
  b.ell('#f8d870', 56, 66, 4, 2.2)
  b.line('#d89a48', [40, 54, 50, 50], 0.6)
  b.line('#d89a48', [44, 76, 56, 78], 0.6)
  b.line('#d89a48', [70, 52, 80, 58], 0.6)
  b.poly('#fce890', [44, 56, 52, 54, 48, 60])
  for (let i = 0; i < 24; i++) {
    // Between 6 and 24 units out, so the very middle stays free of grains. Angle and distance use
    // different last arguments of `hash`, which keeps them from being tied together.
    const out = 6 + 18 * hash(i, 53, 2)
    b.rect(i % 2 ? '#e8b048' : '#7a4422', ...polar(52, 64, 2 * Math.PI * hash(i, 53, 1), out, 0.66 * out), 0.7, 0.7)
  }
}
