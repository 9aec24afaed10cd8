// Fur, spikes, capes and plates on the shoulders of the bust, and the small pieces that lie over them.
import { dark, light } from '../../colours.ts'
import { inset } from '../../outline.ts'
import type { Piece } from '../piece.ts'
import { both, lozenge, petals } from '../shapes.ts'

const PALE = '#d8dce4'

/**
 * The order of entries is the order of painting, and chest.ts puts this list before NECKWEAR, so
 * neckwear covers it. That file also drops 'sidecape' by its name for some looks; a renamed entry
 * would slip through the filter without an error.
 */
export const SHOULDERS: readonly Piece[] = [
  [
    'furtuft',
    '#f4f0ec',
    (p, colour) => {
      p.poly(colour, [4, 53, 7, 49.6, 9, 52.4])
      p.poly(colour, [4, 54.6, 1, 56.8, 3.6, 58])
      // These overlapping clumps hide the bases of the pointed tufts above, which should stick out
      // from under them.
      p.ell(colour, 10, 52, 6.4, 4.2, -0.5)
      p.ell(colour, 5.6, 56, 5.4, 3.4, -0.2)
      p.ell(colour, 12.6, 57.4, 5, 3.2, 0.3)
      p.ell(colour, 7, 61.4, 5.4, 3, 0.1)
      p.ell(dark(colour, 0.12), 11.4, 59.6, 3, 1.6, 0.2)
    },
  ],
  [
    'spikepad',
    '#5a4a7a',
    (p, colour) => {
      const pad = [0, 64, 0, 52, 6, 46.6, 16, 46, 21, 50, 20, 64]
      p.poly(dark(colour, 0.4), pad)
      // Painting the same outline again, drawn in by 1, leaves the dark layer as an even rim. The
      // cape and the lock further down do likewise.
      p.poly(colour, inset(pad, 1))
      for (const [y, from] of [
        [55, 4],
        [59, 6],
      ]) {
        // The second row starts 2 further right, half the step of 4, so its studs fall between
        // those of the first: 4, 8, 12, 16 against 6, 10, 14, 18.
        for (let i = 0; i < 4; i++) p.poly(light(colour, 0.3), lozenge(from! + 4 * i, y!, 1.4, 1.6))
      }
      p.poly(PALE, [6, 50.4, 15, 50.4, 14, 52.6, 7, 52.6])
      p.ell('#3ad8c8', 10.6, 51.4, 1.4, 1)
      p.poly(PALE, [15.4, 49, 19, 40, 19.4, 50])
      p.poly(PALE, [2, 52, 1, 43.4, 6, 49])
    },
  ],
  [
    'shcape',
    '#3a4a8a',
    (p, colour) => {
      const cape = [21, 48.6, 13, 47.6, 5, 50.6, 0, 56, 0, 64, 10.6, 64, 13.4, 56.6, 18.4, 52]
      p.poly(dark(colour, 0.3), cape)
      p.poly(colour, inset(cape, 1))
      p.poly(light(colour, 0.25), [5, 52.6, 13, 49.4, 11.6, 52, 6.4, 55])
    },
  ],
  [
    'sidecape',
    '#f0f2f8',
    (p, colour) => {
      // This is the outline of 'shcape' mirrored by hand, each x being 64 less the other: 21
      // becomes 43, 13 becomes 51. A change to one cut has to be repeated in the other if they are
      // to match.
      p.poly(colour, [43, 48.6, 51, 47.6, 59, 50.6, 64, 56, 64, 64, 53.4, 64, 50.6, 56.6, 45.6, 52])
      p.poly(dark(colour, 0.22), [50.6, 56.6, 53, 56, 58, 64, 53.4, 64])
      p.poly(light(colour, 0.25), [45, 49.4, 51, 48.4, 56.6, 50.6, 51, 51.6])
      p.poly('#c83040', [48.4, 50, 50.6, 49, 61.6, 61.6, 59.6, 62.6])
      p.poly('#f2f4f8', [51, 54.4, 57.6, 53, 55.4, 57.4])
    },
  ],
  [
    'brooch',
    '#e2e6ee',
    (p) => {
      // The painter takes no colour, so a colour chosen for this piece has no effect on it.
      p.ell('#8a909c', 44.6, 55, 4.4, 1.8)
      p.ell('#e2e6ee', 44.4, 54.6, 4, 1.4)
      p.ell('#e2e6ee', 42.6, 53.4, 1.8, 1.4)
      p.ell('#e2e6ee', 46.2, 53, 2, 1.6)
      p.snap('#c8384a', 44, 56.4, 1, 3)
    },
  ],
  [
    'rzdress',
    '#5a7ae8',
    (p, colour, _look, { top }) => {
      // The yoke takes the garment's own top colour from the tones, not the piece's colour, so it
      // blends with what is worn below. Band and shield then lie on it.
      p.poly(top, [27, 47, 37, 47, 44, 52, 20, 52])
      p.rect('#34323e', 27.2, 45.4, 9.6, 2)
      const shield = [27, 49.4, 37, 49.4, 37, 55, 32, 61, 27, 55]
      p.poly(dark(colour, 0.2), shield)
      p.poly(colour, [27.8, 50.2, 36.2, 50.2, 36.2, 54.7, 32, 59.4, 27.8, 54.7])
      petals(p, '#f8f4ec', 48, 53, 1.9, 1.5, -0.3)
      p.ell('#5a7ae8', 48, 53, 0.9, 0.9)
    },
  ],
  [
    'locorset',
    '#5a3a8a',
    (p, colour) => {
      p.rect(colour, 24.6, 50, 14.8, 0.9)
      both([27.4, 51, 28.6, 51, 32, 57.2, 32, 58.6], (edge) => p.poly(colour, edge))
      // The stone covers the point where the two slanting edges meet, at 58.6.
      p.ell('#8a5ae8', 32, 59, 1.7, 1.7)
      p.ell('#d8c0ff', 31.5, 58.5, 0.7, 0.7)
    },
  ],
  [
    'keychoker',
    '#1e1c24',
    (p, colour) => {
      p.rect(colour, 27.8, 45.4, 8.4, 1.8)
      p.ell('#c8ccd4', 32, 48.6, 1.3, 1.3)
      p.snap('#c8ccd4', 31.6, 49.6, 0.9, 3)
      p.snap('#c8ccd4', 32.4, 51.4, 1.2, 0.8)
    },
  ],
  [
    'chains',
    '#c8ccd4',
    (p, colour) => {
      for (let i = 0; i < 5; i++) {
        // Links go out in pairs, 4 from the middle at first and 14.4 at last, rising by 0.4 each
        // time.
        for (const side of [-1, 1]) p.snap(colour, 32 + side * (4 + 2.6 * i), 61 - 0.4 * i, 1.2, 0.8)
      }
    },
  ],
  [
    'padlock',
    '#d8b050',
    (p, colour) => {
      const lock = [26, 57.4, 38, 57.4, 38, 61, 32, 64.6, 26, 61]
      p.poly(dark(colour, 0.3), lock)
      p.poly(colour, inset(lock, 0.6))
      p.poly(light(colour, 0.4), [27.6, 58.4, 31.4, 58.4, 28.6, 61])
      p.snap('#5a4020', 31.6, 59.6, 0.8, 1.6)
    },
  ],
  ['hoodline', '#f2f0ec', (p, colour) => both([25.2, 42.4, 26.4, 43, 21.6, 49.6, 19.6, 48.6], (edge) => p.poly(colour, edge))],
  [
    'pauldronr',
    '#8a8e9a',
    (p, colour) => {
      p.ell(dark(colour, 0.35), 56.4, 55.4, 8.6, 6.4, 0.2)
      // The upper ellipse is smaller and higher than the dark one. Their tops nearly coincide, and
      // the shade shows mostly along the lower edge.
      p.ell(colour, 56, 54.6, 7.8, 5.6, 0.2)
      p.ell(light(colour, 0.45), 54, 52.8, 4, 2, 0.2)
      p.poly(dark(colour, 0.25), [50, 57.6, 63, 59.6, 63, 61, 50, 59])
    },
  ],
  [
    'gear',
    '#c8a050',
    (p, colour) => {
      // The discs share one centre and shrink from 4.6 to 0.8, so they must be painted largest
      // first.
      p.ell('#26262c', 15.4, 58.6, 4.6, 4.6)
      p.ell(colour, 15.4, 58.6, 3.6, 3.6)
      p.ell('#f4f4f8', 15.4, 58.6, 2.4, 2.4)
      p.ell('#c050a0', 15.4, 58.6, 0.8, 0.8)
      p.snap('#26262c', 15, 56.6, 0.8, 1.6)
    },
  ],
]
