// Scarves, ties, necklaces and small fastenings of the bust, over everything else that it wears.
import { dark, light } from '../../colours.ts'
import type { Pen } from '../../pen.ts'
import type { Colour } from '../look.ts'
import type { Piece } from '../piece.ts'
import { both, bow, edged, line, lozenge, star } from '../shapes.ts'

/**
 * Besides being the colour of several entries, this is the default setting in gem and the fixed
 * metal of fittings such as the stud under the feathers, which ignore the colour passed to their
 * piece.
 */
const GOLD = '#d8b050'
const SILVER = '#c8ccd4'

/** A gem in its setting. */
function gem(p: Pen, colour: Colour, x: number, y: number, r: number, setting = GOLD): void {
  // The dark disc is 0.3 larger than the setting and sits 0.3 lower, so the two meet at the top
  // and a rim of 0.6 shows below. Each later disc must be smaller, or it would hide the one
  // before.
  p.ell(dark(setting, 0.35), x, y + 0.3, r + 0.9, r + 0.9)
  p.ell(setting, x, y, r + 0.6, r + 0.6)
  p.ell(colour, x, y, r, r)
  // The glint is offset by 0.35 r both ways, about 0.5 r along the diagonal. With its own radius
  // of at most 0.34 r it stays inside the stone at any size.
  p.ell(light(colour, 0.6), x - r * 0.35, y - r * 0.35, r * 0.34, r * 0.3)
}

/** In painting order. */
export const NECKWEAR: readonly Piece[] = [
  ['rivet', '#d82c2c', (p, colour) => p.ell(colour, 8.6, 52.6, 2.2, 1.8)],
  [
    'coins',
    GOLD,
    (p, colour) => {
      for (let i = -2; i <= 2; i++) {
        // Squaring i makes the row hang evenly: the middle coin lies at 58.6, its neighbours at
        // 57.8 and the outer two at 55.4, with x running from 24 to 40.
        const y = 58.6 - 0.8 * i * i
        p.ell(dark(colour, 0.35), 32 + 4 * i, y + 0.4, 2, 2)
        p.ell(colour, 32 + 4 * i, y, 1.6, 1.6)
      }
    },
  ],
  [
    'zip',
    SILVER,
    (p, colour) => {
      p.rect(dark(colour, 0.45), 31.2, 50.6, 1.8, 13.4)
      // Eight teeth fit, from 51 to 62.9. The last ends at 63.8, just inside the dark track, which
      // ends at 64.
      for (let y = 51; y < 64; y += 1.7) p.rect(colour, 31.5, y, 1.2, 0.9)
    },
  ],
  [
    'buttons',
    GOLD,
    (p, colour) => {
      for (const y of [54.6, 59, 63]) {
        // The columns lie 5.4 to either side of the middle line, x = 32, about which the bust is
        // mirrored.
        for (const x of [26.6, 37.4]) {
          p.ell(dark(colour, 0.35), x, y + 0.3, 1.3, 1.3)
          p.ell(colour, x, y, 1, 1)
        }
      }
    },
  ],
  [
    'frogknot',
    GOLD,
    (p, colour) => {
      for (const y of [54, 59.4]) {
        // Each loop stops 0.2 short of the middle, so a narrow gap stays between a loop and its
        // mirror image. The knot on the next line is painted later to close it.
        both([31.8, y, 27.4, y - 1.4, 25, y, 27.4, y + 1.4], (loop) => p.poly(colour, loop))
        p.ell(dark(colour, 0.3), 32, y, 1.3, 1.1)
      }
    },
  ],
  [
    'vestclasp',
    SILVER,
    (p, colour) => {
      p.rect(dark(colour, 0.4), 28, 58.2, 8, 3)
      p.rect(colour, 28.6, 58.7, 6.8, 1.8)
      // The bar repeats the y and height of the plate below it, so it parts the plate into two
      // halves without cutting the dark frame.
      p.rect(dark(colour, 0.4), 31.5, 58.7, 1, 1.8)
    },
  ],
  [
    'vestclips',
    SILVER,
    (p, colour) => {
      for (const y of [54.4, 58.6, 62.4]) p.rect(colour, 29.6, y, 4.8, 1.3)
    },
  ],
  ['neckbtn', SILVER, (p, colour) => gem(p, colour, 32, 50.6, 0.9, dark(colour, 0.3))],
  [
    'shbuckle',
    GOLD,
    (p, colour) => {
      p.rect(dark(colour, 0.4), 46.4, 51.6, 4.6, 4)
      p.rect(colour, 46.9, 52, 3.6, 3)
      p.rect(dark(colour, 0.5), 47.9, 52.9, 1.6, 1.2)
    },
  ],
  [
    'neckstraps',
    '#1e1c24',
    (p, colour) => {
      // The factor d spreads the three straps like a fan: they start at x 28.6, 32 and 35.4 and
      // end at 26.4, 32 and 37.6.
      for (const d of [-1, 0, 1]) line(p, colour, [32 + 3.4 * d, 46.4, 32 + 5.6 * d, 53], 0.9)
    },
  ],
  ['halter', '#1e1c24', (p, colour) => both([28.4, 45.6, 29.8, 46, 25.6, 56, 23.8, 56], (strap) => p.poly(colour, strap))],
  [
    'choker',
    '#1e1c24',
    (p, colour) => {
      p.poly(colour, [27.2, 45.6, 32, 47, 36.8, 45.6, 36.8, 47.8, 32, 49.2, 27.2, 47.8])
      p.ell(light(colour, 0.4), 32, 48.2, 0.9, 0.9)
    },
  ],
  [
    'furcollar',
    '#f0e8dc',
    (p, colour) => {
      for (let i = 0; i < 11; i++) {
        // Eleven tufts run from 0.04 to 0.96 of a half turn. The cosine carries x from about 17 to
        // 47, and the sine lowers the middle tuft, i = 5, to 53.8 while the ends stay near 50.
        const angle = Math.PI * (0.04 + 0.092 * i)
        const x = 32 - 15 * Math.cos(angle)
        const y = 49.4 + 4.4 * Math.sin(angle)
        p.ell(dark(colour, 0.16), x, y + 0.6, 3.4, 3)
        // Light and plain tufts alternate. With an odd number of them both ends come out light, so
        // another even count would make the collar lopsided.
        p.ell(i % 2 ? colour : light(colour, 0.3), x, y, 3, 2.6)
      }
    },
  ],
  [
    'xcollar',
    '#f4f4f8',
    (p, colour) => {
      // Side is negative for the shape as written and positive for its mirror image, so the right
      // wing gets the darker tone.
      both([25, 45.6, 31.6, 50.4, 29, 54.4, 22, 49.4], (wing, side) => p.poly(side < 0 ? colour : dark(colour, 0.12), wing))
      line(p, '#c8303a', [29.4, 49.6, 34.6, 53.4], 1)
      line(p, '#c8303a', [34.6, 49.6, 29.4, 53.4], 1)
    },
  ],
  [
    'lolace',
    '#f4f0fa',
    (p, colour) => {
      // Dividing by 6, one less than the count, puts both ends at y 49 and the middle dot at 51.
      // Change it together with the loop's limit.
      for (let i = 0; i < 7; i++) p.ell(colour, 23.6 + 2.8 * i, 49 + 2 * Math.sin((i / 6) * Math.PI), 1.8, 1.5)
    },
  ],
  [
    'cravat',
    '#f4f0ec',
    (p, colour) => {
      edged(p, colour, dark(colour, 0.24), [29.4, 50, 34.6, 50, 36.4, 57.6, 34, 61.4, 32, 58.6, 30, 61.4, 27.6, 57.6], 0.7)
      line(p, dark(colour, 0.18), [32, 51.4, 32, 57.6], 0.7)
      // The knot comes last to cover the top of the hanging part, which starts at 50 while the
      // knot reaches down to 51.4, where the fold line begins.
      edged(p, colour, dark(colour, 0.28), [27.8, 48, 36.2, 48, 36.8, 51.4, 27.2, 51.4], 0.7)
    },
  ],
  [
    'tie',
    '#a82a34',
    (p, colour) => {
      p.poly(dark(colour, 0.25), [30.6, 52, 33.4, 52, 35, 61.4, 32, 64, 29, 61.4])
      p.poly(colour, [31, 52, 32.8, 52, 34, 61, 32, 62.8, 29.8, 61])
      // The knot is painted over both layers of the blade and overlaps them by 0.4, so no gap
      // shows at y 52.
      p.poly(light(colour, 0.12), [29.6, 49.2, 34.4, 49.2, 33.4, 52.4, 30.6, 52.4])
    },
  ],
  [
    'magia',
    '#c8303a',
    (p, colour) => {
      both([32, 52.6, 25.4, 49.8, 25.4, 55.4], (wing) => p.poly('#1e1c26', wing))
      // The tip follows the slope of the wing beneath: at x 27.2 the wing spans about 50.6 to
      // 54.6, the same heights as here. Moving a wing corner means moving these points too.
      both([27.2, 50.6, 25.4, 49.8, 25.4, 55.4, 27.2, 54.6], (tip) => p.poly(colour, tip))
      p.ell(light('#1e1c26', 0.2), 32, 52.6, 1.5, 1.5)
    },
  ],
  ['bow', '#c8303a', (p, colour) => bow(p, colour, 32, 52, 6, 3.4)],
  ['shoulderbow', '#c8303a', (p, colour) => bow(p, colour, 13, 52.6, 5.4, 3.4)],
  ['gemcollar', '#4a90e0', (p, colour) => gem(p, colour, 32, 50.4, 1.9)],
  ['icebrooch', '#8ad4f8', (p, colour) => edged(p, colour, dark(colour, 0.4), star(32, 52.4, 4, 0.5), 0.6)],
  [
    'crystal',
    '#4ab8f0',
    (p, colour) => {
      line(p, SILVER, [27.4, 49.4, 32, 54.4, 36.6, 49.4], 0.7)
      edged(p, colour, dark(colour, 0.4), lozenge(32, 57.6, 2.3, 3.7), 0.6)
      p.poly(light(colour, 0.6), [32, 55, 32, 58, 30.8, 57.4])
    },
  ],
  [
    'dropgem',
    '#4ab8f0',
    (p, colour) => {
      p.rect(GOLD, 31.6, 49, 0.8, 3)
      // The stone starts at 50.8, above the lower end of the gold bar at 52, and so hides where
      // the bar ends. The lighter shape that follows leaves a dark rim.
      p.poly(dark(colour, 0.35), [32, 50.8, 34.4, 55, 32, 57.4, 29.6, 55])
      p.poly(colour, [32, 51.8, 33.7, 55, 32, 56.6, 30.3, 55])
      p.snap(light(colour, 0.6), 31.2, 54, 0.9, 0.9)
    },
  ],
  [
    'jade',
    '#4ab88a',
    (p, colour) => {
      line(p, '#a82a34', [27.6, 49.4, 32, 55, 36.4, 49.4], 0.7)
      // The disc reaches up to 54.6 and covers the point of the cord at 55, so the cord has to be
      // painted first.
      p.ell(dark(colour, 0.3), 32, 57.2, 2.6, 2.6)
      p.ell(colour, 32, 57, 2.2, 2.2)
      p.ell(dark(colour, 0.45), 32, 57, 0.8, 0.8)
    },
  ],
  [
    'lanyard',
    '#3a8ad8',
    (p, colour) => {
      // The cord runs slightly past the middle, to 32.4, so that it and its mirror image overlap.
      // The card starts at 59.6 and hides their ends at 60.4.
      both([26.6, 49, 28, 49, 32.4, 60.4, 31, 60.4], (cord) => p.poly(colour, cord))
      p.rect(dark('#f2f2f4', 0.3), 28.6, 59.6, 6.8, 4.4)
      p.rect('#f2f2f4', 29.2, 60.2, 5.6, 3.8)
      p.snap(colour, 30, 61, 2, 1.6)
    },
  ],
  [
    'camera',
    '#5ac2d6',
    (p, colour) => {
      // Hangs from the neck.
      both([24.6, 49.4, 26, 49, 27.4, 57.4, 25.8, 57.4], (strap) => p.poly('#2a2c38', strap))
      const body = [23.6, 57, 27.8, 57, 29, 55.6, 35, 55.6, 36.2, 57, 40.4, 57, 40.4, 64, 23.6, 64]
      p.poly('#1c1e28', body)
      p.poly('#34384a', [24.6, 58, 28.2, 58, 29.4, 56.5, 34.6, 56.5, 35.8, 58, 39.4, 58, 39.4, 63.2, 24.6, 63.2])
      p.ell('#11131a', 32, 60.9, 3.3, 3.1)
      // Of the whole camera, this ring alone takes the piece's colour; strap, body and button are
      // fixed.
      p.ell(colour, 32, 60.8, 2.2, 2.1)
      p.ell('#ecfaff', 31.2, 60, 0.8, 0.7)
      p.rect('#f2a0c0', 36.6, 55.9, 2.2, 1.2)
    },
  ],
  [
    'medals',
    GOLD,
    (p, colour) => {
      for (const [i, ribbon] of ['#c8303a', '#3a6ad8', '#3a9a5a'].entries()) {
        p.rect(ribbon, 40.4 + 3.2 * i, 54.4, 2.4, 3)
        // The disc's x is the ribbon's left edge plus 1.2, half the ribbon's width. Both need the
        // same step of 3.2 to stay aligned.
        p.ell(dark(colour, 0.35), 41.6 + 3.2 * i, 58.8, 1.4, 1.4)
        p.ell(colour, 41.6 + 3.2 * i, 58.6, 1.1, 1.1)
      }
    },
  ],
  [
    'feathers',
    '#f4f2ec',
    (p, colour) => {
      for (const [x, y, turn] of [
        [6.6, 53.6, -1.3],
        [9.6, 50.6, -0.95],
        [13.6, 48.6, -0.5],
      ]) {
        // The rows are typed as plain number arrays, so the exclamation marks assert that x and y
        // exist. A new row must give all three numbers.
        p.ell(dark(colour, 0.3), x!, y!, 6, 2.2, turn)
        p.ell(colour, x! - 0.3, y! - 0.3, 5.2, 1.5, turn)
      }
      // The stud is painted after the feathers to cover the place where they come together.
      p.ell(dark(GOLD, 0.3), 12, 54.2, 1.8, 1.8)
      p.ell(GOLD, 11.8, 53.9, 1.4, 1.4)
    },
  ],
  [
    'chestpouch',
    '#8a5a3a',
    (p, colour) => {
      line(p, dark(colour, 0.2), [20, 50.4, 46, 64], 1.9)
      // The pouch is laid over the strap, which passes its upper right corner: at x 31.4 the strap
      // is at about 56.4 and the corner at 56.
      edged(p, colour, dark(colour, 0.35), [22, 54.4, 31.4, 56, 30.4, 63.4, 21.4, 62], 0.7)
      line(p, light(colour, 0.25), [22.6, 57, 30.6, 58.4], 0.9)
      p.ell(GOLD, 26.4, 58.8, 1, 1)
    },
  ],
  [
    'vial',
    '#5ac8a0',
    (p, colour) => {
      line(p, '#5a4030', [28, 49.4, 30.4, 52.4], 0.6)
      p.rect(GOLD, 29.6, 52, 2.2, 1.3)
      edged(p, colour, dark(colour, 0.4), [29.2, 53.2, 32.2, 53.2, 32.6, 57.6, 28.8, 57.6], 0.5)
      p.snap(light(colour, 0.6), 29.8, 54.2, 0.8, 1.6)
    },
  ],
  [
    'clover',
    '#4aa85a',
    (p, colour) => {
      for (const [x, y] of [
        [39.6, 55.4],
        [42.4, 55.4],
        [39.6, 58],
        [42.4, 58],
      ]) {
        p.ell(dark(colour, 0.25), x!, y! + 0.3, 1.6, 1.5)
        p.ell(colour, x!, y!, 1.4, 1.3)
      }
      // The dot sits at the mean of the four leaf centres, 41 by 56.7, and hides the spot where
      // they meet.
      p.ell('#6ab8ec', 41, 56.7, 0.9, 0.9)
    },
  ],
  [
    'leafclasp',
    '#7ac88a',
    (p, colour) => {
      for (const y of [55.6, 61]) both(lozenge(26.6, y, 1.9, 1.9), (leaf) => edged(p, colour, dark(colour, 0.35), leaf, 0.5))
    },
  ],
  ['stars', GOLD, (p, colour) => p.poly(colour, star(41.4, 56.4, 2.6))],
  [
    'tassel',
    '#c8303a',
    (p, colour) => {
      p.ell(GOLD, 44, 53.4, 1.4, 1.2)
      p.poly(colour, [43.2, 54.4, 44.8, 54.4, 45.8, 62, 42.2, 62])
      p.rect(dark(colour, 0.3), 43.6, 56.4, 0.7, 5.6)
    },
  ],
  [
    'goldtassel',
    GOLD,
    (p, colour) => {
      // The six places form mirrored pairs that add up to 64, such as 5.4 and 58.6.
      for (const x of [5.4, 8.4, 11.4, 52.6, 55.6, 58.6]) {
        p.rect(dark(colour, 0.3), x - 0.9, 54.2, 1.8, 5)
        p.rect(colour, x - 0.9, 54.2, 1.1, 5)
      }
      // These pads reach down to 55.4 and so cover the tops of the fringe, which start at 54.2.
      for (const x of [8.4, 55.6]) p.ell(colour, x, 53.4, 5.6, 2)
    },
  ],
  [
    'lokeys',
    GOLD,
    (p, colour) => {
      line(p, colour, [22, 57, 32, 61.4, 42, 57], 0.7)
      for (const x of [27, 32, 37]) {
        // The heights follow the chain: halfway down its slope, at x 27 or 37, it is at 59.2, and
        // near its lowest point the middle key hangs at 61.
        const y = x === 32 ? 61 : 59.2
        p.ell(colour, x, y, 1.2, 1.2)
        p.snap(colour, x - 0.4, y + 1, 0.8, 2.6)
      }
    },
  ],
  ['tattoo', '#3a4a8a', (p, colour) => line(p, colour, [49, 54, 52.4, 52.6, 51.6, 55.6, 55, 55, 53.6, 58.4], 0.8)],
  [
    'scarf',
    '#c8303a',
    (p, colour) => {
      p.poly(dark(colour, 0.3), [34, 53, 39.6, 51.6, 42.4, 64, 35.4, 64])
      p.poly(colour, [34.8, 53, 38.8, 52.2, 41.2, 64, 36.4, 64])
      const wrapShape = [21.4, 49.4, 24, 45.4, 32, 47.4, 40, 45.4, 42.6, 49.4, 40.4, 53.4, 32, 55.4, 23.6, 53.4]
      // The wrap goes over the loose end, whose top edge between 51.6 and 53 would otherwise show.
      edged(p, colour, dark(colour, 0.3), wrapShape, 0.8)
      line(p, dark(colour, 0.2), [24, 50, 32, 52.4, 40, 49.8], 0.9)
      line(p, light(colour, 0.25), [24.4, 47.6, 31, 49.4], 0.9)
    },
  ],
]
