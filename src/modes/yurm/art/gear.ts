// Pictures of the advanced items that carry, guard and feed: boots, armour, shields, machines.
import { ball, disc, fine, solid, star4, thick } from '../../../art/icons/kit.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import { blossom, bolt, boot, corners, curve, GOLD, rod, STEEL, STEEL_LOW, starPoints } from './shapes.ts'

/**
 * Flips a flat list of x, y pairs about x 16: even places hold x and become 32 - x, odd places
 * hold y and stay. The point 2.4, 14 becomes 29.6, 14. The result is a new list, so the given one
 * can still be drawn.
 */
const mirrored = (points: readonly number[]): number[] => points.map((v, i) => (i % 2 ? v : 32 - v))

/**
 * Spread after the weapons in `ADV_PIC`, so an id found in both tables gets its picture from here.
 */
export const GEAR = {
  agBoots: (p) => {
    boot(p, '#a06cf0', '#e4d0ff', '#50e0f0')
    // Nothing holds it up.
    for (const [y, half, col] of [
      [26.6, 8, '#50e0f0'],
      [30, 5, '#2c8cc0'],
    ] as const)
      thick(p, col, [18 - half, y, 18 + half, y], 1.6)
    // The head ends at y 15.4 and the stem begins at 15; the overlap keeps the arrow in one piece.
    p.poly('#ffffff', [9.4, 15.4, 12.4, 11.4, 15.4, 15.4])
    p.rect('#ffffff', 11.5, 15, 1.9, 3.4)
  },
  lightBoots: (p) => {
    boot(p, '#2c64c0', '#9ad8ff', '#ffe060')
    bolt(p, '#ffe860', 21, 12, 21, '#7c4408')
  },
  bloomStep: (p) => {
    // Where it treads something grows.
    boot(p, '#4cb468', '#d4ffdc', '#8c5c34')
    for (const x of [7.4, 13, 25.6]) solid(p, '#8ce470', [x - 2.4, 30.6, x, 25.4, x + 2.4, 30.6])
    blossom(p, '#ffa8d4', '#ffe060', 21.4, 15.4, 4.7)
  },
  meteor: (p) => {
    // Only the left wing is drawn by hand; `mirrored` supplies the right one. Both go before the
    // rock, which hides their inner ends.
    const wing = curve(
      'M14 14 C10 4 5 3 1.4 4 C1.6 8 2.4 10 4 12 C3 12.6 2.6 13 2.4 14 C4 17 6 18 8 18.4 C7.6 19 7.6 20 8 21 C10.6 22.6 13 22 15 20 Z',
    )
    for (const points of [wing, mirrored(wing)]) solid(p, '#c8d4ec', points)
    const vane = curve('M13 15 C10 9 6 6.4 3 5.6 C4 9 8 12 12 16 Z')
    for (const points of [vane, mirrored(vane)]) p.poly('#ffffff', points)
    solid(p, '#8c5444', corners(16, 18.6, 7, 7.6, 0.2))
    // The lighter face has its middle one unit to the left and 1.2 higher than the rock, so the
    // dark rim is widest at the lower right.
    p.poly('#c88464', corners(15, 17.4, 6, 5, 0.4))
    p.poly('#ff8c2c', curve('M10 23 C12 28 14 28 16 31.4 C18 28 20 28 22 23 C19 26 13 26 10 23 Z'))
    p.ell('#5c2c28', 17.4, 19.6, 1.7, 1.4)
  },
  propeller: (p) => {
    // One vane with its root at 16, 16, the point about which it is turned below.
    const vane = curve('M16 16 C10 13 9.4 5 13 1.8 C18.4 2 20 8 16 16 Z')
    for (const turn of [0, 1, 2]) {
      const [c, s] = [Math.cos(turn * 2.0944), Math.sin(turn * 2.0944)]
      const at = vane.map((v, i) => {
        // Finds the pair that a number belongs to, measured from the middle: at an even place the
        // y comes next, at an odd one the x came before. Reading from `vane` and not from the new
        // list matters, since both halves of the pair must still be unturned. A third of a turn
        // (2.0944) takes the point 13, 1.8 to about 29.8, 20.5.
        const [x, y] = i % 2 ? [vane[i - 1]! - 16, v - 16] : [v - 16, vane[i + 1]! - 16]
        return 16 + (i % 2 ? x * s + y * c : x * c - y * s)
      })
      solid(p, ['#f4f6ff', '#9ae4ff', '#c0ccec'][turn]!, at)
    }
    // Covers the spot where the three roots meet, so it has to follow the loop.
    disc(p, '#f0603c', 16, 16, 3.8)
    p.ell('#ffc8a0', 15, 15, 1.4, 1.4)
  },
  injector: (p) => {
    // The parts lie along the diagonal on which x and y add up to about 32, from the needle at the
    // lower left to the plunger at the upper right. Moving one of them means moving it along that
    // line.
    rod(p, STEEL, [2.4, 29.6, 9, 23], 1.4)
    solid(p, '#f4f8ff', [8, 20, 19.4, 8.6, 24, 13.2, 12.6, 24.6])
    p.poly('#58e07c', [9.2, 20.2, 15.6, 13.8, 19.6, 17.8, 13, 24])
    p.poly('#c0ffd0', [9.2, 20.2, 15.6, 13.8, 16.8, 15, 10.4, 21.4])
    rod(p, STEEL_LOW, [21.4, 11, 26.4, 6], 2.4)
    rod(p, '#f0603c', [23, 2.8, 29.6, 9.4], 2.8)
    thick(p, '#ffffff', [17.6, 6.6, 26, 15], 1.8)
  },
  codexEvo: (p) => {
    solid(p, '#2c5cb8', curve('M4.6 5 C4.6 2.6 6.6 2.4 8.6 2.4 L27.4 2.4 L27.4 25.4 L8.6 25.4 C5.6 25.4 4.6 27 4.6 28 Z'))
    solid(p, '#f4f0e4', [7, 25.6, 27.4, 25.6, 27.4, 29.4, 7, 29.4], '#142c64')
    p.rect('#183c84', 4.6, 3, 3.4, 25)
    // Fish, lizard, hero: upwards.
    solid(p, '#ffb04a', [17.6, 4.8, 24.4, 12, 20, 12, 20, 22.6, 15.2, 22.6, 15.2, 12, 10.8, 12], '#6c2c10')
    p.poly('#fff0a8', [17.6, 6.8, 21.4, 11, 16.6, 11, 16.6, 21, 15.2, 21, 15.2, 12, 12.6, 11.6])
  },
  bunker: (p) => {
    solid(p, '#a8acb0', curve('M2.4 23 C3 9 10 6 16 6 C22 6 29 9 29.6 23 Z'))
    p.poly('#d8dcdc', curve('M5 19 C6 11 11 8 17 8 L17 10.6 C12 10.6 9 13 8.4 19 Z'))
    solid(p, '#201828', [8.4, 14.4, 23.6, 14.4, 24.6, 18.6, 7.4, 18.6], '#5c6068')
    fine(p, () => rod(p, '#5c606c', [16, 16.6, 24, 12.4], 2))
    // Spaced about 7 apart with a radius of 3.6, so that the row closes without gaps.
    for (const x of [5.4, 12.4, 19.6, 26.6]) disc(p, '#c89c5c', x, 26.4, 3.6, 3)
    fine(p, () => thick(p, '#58b04c', [5, 11.4, 8, 8, 11, 7], 2))
  },
  exo: (p) => {
    // A head with broad shoulders of its own make.
    solid(p, '#545878', curve('M9 30 L10 17 L22 17 L23 30 Z'))
    // The two x values add up to 32, which keeps the shoulders even about the middle.
    for (const x of [5.6, 26.4]) {
      disc(p, '#f08c2c', x, 17.4, 4.6, 5)
      rod(p, '#a8b0c8', [x, 23.6, x, 28], 3)
    }
    solid(p, '#f0a040', curve('M9.4 12 C9.4 0.6 22.6 0.6 22.6 12 L20.6 16 L11.4 16 Z'))
    p.poly('#fff0c0', curve('M11 9 C11.6 4.6 14 3.6 16.4 3.6 L16.4 5 C14 5 13 6.4 12.6 9 Z'))
    solid(p, '#50e8ff', [10.8, 8.8, 21.2, 8.8, 20.4, 12.4, 11.6, 12.4], '#1c2c50')
    disc(p, '#50e8ff', 16, 22.6, 3)
  },
  sail: (p) => {
    // The mast reaches down to y 25 and the hull, painted later, begins at 24, so its foot is
    // hidden.
    rod(p, '#8c5c34', [16, 3, 16, 25], 1.8)
    solid(p, '#48c4f8', curve('M18 2.6 C25 8 29 14 29.6 21.6 L18 21.6 Z'))
    solid(p, '#b4ecff', curve('M14 6 C10 11 6 16 3 21.6 L14 21.6 Z'))
    bolt(p, '#ffffff', 22.4, 14.4, 13, '#146ca0')
    solid(p, '#a06c3c', curve('M2.4 24 L29.6 24 C28 29.6 24 30.4 16 30.4 C8 30.4 4 29.6 2.4 24 Z'))
    p.rect('#e0b078', 4, 24, 24, 2)
  },
  banner: (p) => {
    rod(p, '#e0b078', [5.6, 3, 5.6, 30], 2)
    disc(p, GOLD, 5.6, 3, 2.2)
    solid(p, '#e83848', curve('M8 4.6 C14 1.6 18 8 29.6 4.6 L26.4 12.6 L29.6 20.4 C18 24 14 17.6 8 20.6 Z'))
    // The shade ends in the same curve as the lower edge of the flag. Change both together, or the
    // shade will stick out or fall short.
    p.poly('#a41c34', curve('M8 17 C14 14 18 20.6 28.2 17.2 L29.6 20.4 C18 24 14 17.6 8 20.6 Z'))
    p.poly(GOLD, starPoints(17, 11.8, 5, 6, 2.8))
  },
  jokeEngine: (p) => {
    // A gear with a sense of humour.
    for (let i = 0; i < 8; i++) {
      // Takes the i-th x, y pair out of the flat list. The turn of 0.3927 is half the step between
      // eight corners, so no tooth points straight up or sideways.
      const [x, y] = corners(16, 16, 8, 12.6, 0.3927).slice(2 * i, 2 * i + 2) as [number, number]
      disc(p, '#f0a828', x, y, 2.6)
    }
    // The teeth reach from 10 to 15.2 from the middle; this disc of 11.4 covers their inner part
    // and joins them.
    disc(p, '#ffc83c', 16, 16, 11.4)
    p.ell('#ffe88c', 13, 12, 6.4, 5.4)
    for (const x of [11.6, 20.4]) {
      p.ell('#5c2414', x, 12.8, 1.7, 2.6)
    }
    p.poly('#5c2414', curve('M8.4 18 C12 20 20 20 23.6 18 C22.6 24.4 19 25.6 16 25.6 C13 25.6 9.4 24.4 8.4 18 Z'))
    p.poly('#ffffff', curve('M10 19.4 C13 20.6 19 20.6 22 19.4 L21.4 21.4 L10.6 21.4 Z'))
    disc(p, '#f03848', 16, 16.4, 2.7)
  },
  lifeRing: (p) => {
    disc(p, '#f4fff4', 16, 16, 14)
    for (const turn of [0, 1, 2, 3]) {
      const middle = turn * 1.5708 + 0.7854
      // Four points on the outer edge of a band 0.8 radians wide. With the two ends alone the
      // straight edge would pass 13.1 from the middle and cut into the ring of 14; with the two
      // between, it stays just outside.
      const points = [-0.4, -0.14, 0.14, 0.4].flatMap((d) => [16 + Math.cos(middle + d) * 14.2, 16 + Math.sin(middle + d) * 14.2])
      p.poly('#40b868', [...points, 16, 16])
    }
    // Covers the tips of the four wedges, which meet in the middle, so that they remain as bands
    // on a ring.
    p.ell('#1c5c3c', 16, 16, 7.2, 7.2)
    p.ell('#141a34', 16, 16, 6, 6)
    p.poly(
      '#ff6a8c',
      curve('M16 20.6 C9.6 16.6 10.8 12 13.6 12 C15 12 15.8 13 16 14 C16.2 13 17 12 18.4 12 C21.2 12 22.4 16.6 16 20.6 Z'),
    )
  },
  painChip: (p) => {
    // The pins are rods right across the picture. The chip is laid over them and leaves 3 units
    // showing at either end.
    for (const at of [9, 16, 23]) {
      rod(p, GOLD, [at, 2.6, at, 29.4], 1.6)
      rod(p, GOLD, [2.6, at, 29.4, at], 1.6)
    }
    solid(p, '#1c7c5c', [5.6, 5.6, 26.4, 5.6, 26.4, 26.4, 5.6, 26.4])
    p.rect('#34b084', 5.6, 5.6, 20.8, 2.4)
    p.rect('#ffffff', 13.2, 9.4, 5.6, 13.2)
    p.rect('#ffffff', 9.4, 13.2, 13.2, 5.6)
  },
  pureCal: (p) => {
    solid(p, '#e89c40', curve('M2.8 13 C3 5 10 3 16 3 C22 3 29 5 29.2 13 Z'))
    p.poly('#ffd08c', curve('M5 11 C6 6.4 11 5 16 5 C18 5 19 5 20 5.4 C14 6 10 7 8 11 Z'))
    for (const [x, y] of [
      [11, 7.6],
      [16.6, 6],
      [21.6, 8.4],
    ] as const)
      p.ell('#fff4d8', x, y, 1.2, 0.9)
    solid(p, '#5cc44c', curve('M2 14 L30 14 L28 18 L24 16.6 L20 18.4 L16 16.6 L12 18.4 L8 16.6 L4 18 Z'))
    solid(p, '#7c3c20', [3, 18.6, 29, 18.6, 28.4, 22.6, 3.6, 22.6])
    // Follows the patty because the corner of the cheese hangs over it, down to 22.4, just short
    // of its lower edge at 22.6.
    p.poly('#ffd83c', [8, 18, 24, 18, 18, 22.4])
    solid(p, '#e89c40', curve('M3.4 24 L28.6 24 C28.4 28.6 25 29.4 16 29.4 C7 29.4 3.6 28.6 3.4 24 Z'))
  },
  sturdy: (p) => {
    solid(p, '#8894b4', curve('M3.4 5 L16 1.8 L28.6 5 C29 18 25 26 16 30.4 C7 26 3 18 3.4 5 Z'))
    // The light half stops at x 16 and the right one keeps the base colour, which makes the ridge
    // down the middle.
    p.poly('#c8d4ec', curve('M5.6 6.6 L16 4 L16 28 C9 24 5.4 17 5.6 6.6 Z'))
    p.poly('#5c6890', curve('M12.6 4.8 L19.4 4.8 L19.4 26 L16 28 L12.6 26 Z'))
    p.poly('#5c6890', [5.8, 12, 26.2, 12, 25.6, 17, 6.4, 17])
    for (const [x, y] of [
      [9, 8.6],
      [23, 8.6],
      [10.4, 20.6],
      [21.6, 20.6],
    ] as const)
      p.ell('#ffffff', x, y, 1.4, 1.4)
    disc(p, GOLD, 16, 14.6, 3.4)
  },
  photon: (p) => {
    // Three hexagons with the same middle and turn, 14.4, 11.2 and 8.4 to the corner, so the
    // larger ones remain as rims. They have to go from large to small.
    solid(p, '#2c8cd8', corners(16, 16, 6, 14.4, -Math.PI / 2))
    p.poly('#8ce8ff', corners(16, 16, 6, 11.2, -Math.PI / 2))
    p.poly('#48b8f0', corners(16, 16, 6, 8.4, -Math.PI / 2))
    ball(p, '#ffe888', 16, 16, 4.6)
    star4(p, '#ffffff', 16, 16, 8, 1.3)
  },
} satisfies Record<string, IconPainter>
