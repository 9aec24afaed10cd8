// Togas, collars, capes and pads of the bust.
import { dark, light, mix } from '../../colours.ts'
import type { Piece } from '../piece.ts'
import { both, lozenge } from '../shapes.ts'

const GOLD = '#d8b048'
const BRASS = '#d8b050'

export const DRAPES: readonly Piece[] = [
  ['ratoga', '#f2f2f4', toga],
  [
    'jadecollar',
    '#3a9a7a',
    (p, colour, _look, { skin }) => {
      p.poly(mix(skin, '#2a1e20', 0.62), [25, 46.6, 39, 46.6, 42.4, 50.4, 32, 57.6, 21.6, 50.4])
      const band = [26.2, 45.4, 37.8, 45.4, 36.8, 49.6, 27.2, 49.6]
      p.poly(colour, band)
      p.clipPoly(band, () => p.rect(dark(colour, 0.3), 26, 47.2, 12, 1))
      p.ell(dark(colour, 0.35), 32, 47.4, 1.6, 1.2)
      p.ell(colour, 32, 52, 2.4, 2.2)
      p.ell('#5ac8c0', 32, 52, 1.6, 1.4)
      p.snap('#d8f4f0', 31, 51, 0.9, 0.9)
      for (const y of [54.4, 56, 57.6]) p.snap(colour, 31.5, y, 1, 1)
    },
  ],
  [
    'knotbar',
    BRASS,
    (p, colour, _look, { top }) => {
      p.poly(top, [25.2, 57, 30.6, 55.6, 30.6, 64, 25.2, 64])
      p.rect(mix('#3a2a2a', top, 0.3), 29.8, 57.6, 4.4, 6.4)
      p.poly(BRASS, [30.2, 64, 32, 62.4, 33.8, 64, 33, 64, 32, 63.2, 31, 64])
      p.rect(colour, 22, 60.4, 20, 1.6)
      p.rect(dark(colour, 0.3), 22, 61.5, 20, 0.5)
      for (const x of [26.4, 37.6]) {
        p.ell(BRASS, x, 61.2, 1.6, 1.5)
        p.snap(dark(BRASS, 0.3), x - 0.9, 60.3, 0.8, 0.8)
      }
    },
  ],
  [
    'cloudbust',
    '#d8b050',
    (p, colour, _look, { top }) => {
      both([29, 48, 30.3, 48, 25.7, 55.6, 24.4, 55.6], (cord) => p.poly('#1c1a20', cord))
      const bodice = [19.6, 64, 20, 58, 22.4, 56.2, 32, 58.4, 41.6, 56.2, 44, 58, 44.4, 64]
      p.poly(top, bodice)
      p.clipPoly(bodice, () => {
        p.rect(dark(top, 0.2), 38, 55, 8, 10)
        const hem = dark(top, 0.34)
        for (let i = 0; i < 6; i++) p.ell(hem, 23.6 + 3.4 * i, 64, 2.1, 2.2)
      })
      both([19.4, 58.6, 22, 55.4, 26.6, 57, 25, 58.4, 22.8, 57.6, 22.6, 60.6], (curl) => p.poly('#2a7a74', curl))
      p.poly(dark(top, 0.32), [23, 56, 32, 58.2, 41, 56, 32, 59.8])
      p.poly(colour, [29, 57.4, 35, 57.4, 37.4, 60.5, 35, 63.6, 29, 63.6, 26.6, 60.5])
      p.poly(dark(colour, 0.3), [30.4, 60, 33.6, 60, 32, 62])
      p.poly(light(colour, 0.35), [29.2, 58, 31.4, 58, 28.4, 60.2])
      for (const x of [25.4, 38.6]) {
        p.ell(colour, x, 58.4, 1.2, 1)
        p.snap(dark(colour, 0.3), x - 0.4, 58.1, 0.8, 0.6)
      }
    },
  ],
]

/** Over one bare shoulder, with a blue sleeve and a crest on the other. */
function toga(...[p, , , { skin, skinSh }]: Parameters<Piece[2]>): void {
  const blue = '#3a48c0'
  const white = '#f2f2f4'
  const sleeve = [0, 64, 0.4, 55, 7.6, 51.6, 14, 53, 15.4, 64]
  p.poly(blue, sleeve)
  p.clipPoly(sleeve, () => p.rect(dark(blue, 0.3), 0, 50, 4, 14))
  p.poly(skin, [44.6, 50.4, 52.4, 49.8, 60, 53, 64, 58, 64, 64, 44.6, 64])
  p.poly(skinSh, [59.4, 52.8, 64, 58, 64, 64, 60.6, 64])
  p.poly(white, [40.6, 48.8, 46, 49.4, 50.6, 64, 42.6, 64])
  p.poly(dark(white, 0.14), [44.4, 49.2, 46, 49.4, 50.6, 64, 48.6, 64])
  p.ell(dark(GOLD, 0.35), 54, 55.4, 2.8, 2.8)
  p.ell(GOLD, 54, 55.2, 2.2, 2.2)
  p.ell(dark(GOLD, 0.3), 54, 55.2, 0.9, 0.9)
  p.rect('#c83a3a', 56.4, 59, 3, 0.6)
  p.rect('#3ab0a8', 57, 60.2, 2.2, 0.6)

  p.poly(dark(blue, 0.2), [16.4, 50.2, 23.6, 49.4, 28.6, 64, 19.4, 64])
  p.poly(blue, [17.6, 50.8, 23, 50.2, 27.4, 64, 20.6, 64])
  p.poly(GOLD, [17.2, 50.2, 18.2, 50.1, 21.6, 64, 20.4, 64])
  for (const [x, y, r, inner] of [
    [23, 56.4, 1.8, 1],
    [24.4, 61.4, 1.4, 0.7],
  ]) {
    p.ell(GOLD, x!, y!, r!, r!)
    p.ell(blue, x! + 0.2, y! + 0.2, inner!, inner!)
  }

  p.poly(skin, [27, 46, 37, 46, 32, 61])
  p.poly(skinSh, [27, 46, 37, 46, 36.2, 48.4, 27.8, 48.4])
  both([24.6, 41.6, 29, 43.4, 30.6, 49.2, 23.8, 51.4], (lapel) => p.poly('#34323c', lapel))
  p.rect(GOLD, 31.7, 48, 0.6, 9)
  p.poly(GOLD, lozenge(32, 58.1, 1, 1.7))
  p.poly(GOLD, [26.4, 43.6, 32, 45.8, 37.6, 43.6, 37.2, 45.8, 32, 48.8, 26.8, 45.8])
  p.poly('#8a3ae0', lozenge(32, 46.6, 1.4, 2))
  p.snap('#d8b4f8', 31.4, 45.6, 0.8, 0.8)

  for (const [x, y] of [
    [3.6, 55],
    [6.4, 52.4],
    [9.6, 50.6],
    [12.6, 50],
  ]) {
    p.poly(dark(GOLD, 0.35), [x! - 2.5, y! + 3, x!, y! - 5, x! + 2.5, y! + 3])
    p.poly(GOLD, [x! - 1.5, y! + 2.2, x!, y! - 3, x! + 1.5, y! + 2.2])
  }
  p.ell('#f4f4f6', 8.2, 56.6, 2.2, 1.6)
  p.ell('#3a7ad8', 8.6, 56.6, 0.9, 0.9)
}
