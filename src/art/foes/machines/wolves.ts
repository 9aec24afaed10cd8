// The wolves: robots in a stalking stride, with a blade along the arm.
import { plate, seg, shard } from '../kit.ts'
import type { FoePainter } from '../table.ts'

/**
 * Makes both wolves from one body plan: the function `wolf` takes the colours that differ and
 * returns the painter. Parts are laid from back to front: the rear leg, trunk and front leg, then
 * the arms with the blade, and last the shoulder and the head with its crest. Whether `crystal` is
 * given decides two branches, one for the blade and one for the crest; the rest is the same but
 * for the accent at the shin. The painter ignores the frame, so the pose never changes.
 */
interface Wolf {
  /** The accent at the shin. */
  rust: string
  /** Its blade and crest grow as crystals of these colours. */
  crystal?: readonly [face: string, gleam: string, edge: string]
}

const wolf =
  ({ rust, crystal }: Wolf): FoePainter =>
  (p) => {
    const [B, Bh, Bs, Bd] = ['#6a7cd2', '#9eaced', '#4a5aa8', '#2c3672'] as const
    const [K, Kh, Kl, W] = ['#1c1d22', '#3c3e48', '#62656f', '#e8eaf2'] as const
    // The radii have to run from large to small, as each ellipse covers the one before. The second
    // is light and the others are dark, which gives a dark ring, a pale ring and a dark centre.
    const bolt = (x: number, y: number, ...radii: readonly (readonly [rx: number, ry: number])[]): void =>
      radii.forEach(([rx, ry], i) => {
        p.ell(i === 1 ? Kl : K, x, y, rx, ry)
      })

    plate(p, Bd, B, [47, 52, 53, 56, 51, 64, 43, 69, 37, 63, 38, 56, 43, 52])
    p.poly(Bh, [40, 56, 45, 54, 44, 58, 40, 63, 39, 60])
    bolt(44, 59, [2.6, 2.6], [1.6, 1.6], [0.6, 0.6])
    p.poly(K, [41, 64, 50, 65, 49, 70, 43, 77, 38, 75, 39, 69])
    p.poly(Kh, [46, 65, 50, 65.4, 48, 70, 45, 72])
    p.poly(K, [36, 75, 45, 76, 46, 78, 34, 78])

    plate(p, Bd, B, [47, 32, 56, 30, 65, 32, 66, 40, 61, 53, 50, 53, 45, 41])
    p.poly(Bh, [48, 33, 54, 32, 52, 39, 50, 46, 47, 41])
    p.poly(Bs, [62, 31.6, 65, 33, 65, 40, 60, 52, 58, 52])
    seg(p, Bd, 50, 44, 61, 43, 0.8)
    p.rect(K, 49, 51, 11, 3.4)
    p.poly(K, [51, 53, 61, 53, 64, 57, 60, 60, 52, 59, 50, 56])
    bolt(58, 56, [3.4, 3.2], [1.8, 1.6], [0.7, 0.7])

    plate(p, Bd, B, [55, 59, 62, 58, 66, 64, 65, 74, 60, 91, 55, 76, 53, 66])
    p.poly(Bh, [55.4, 61, 58, 60, 57, 70, 57.4, 80, 54, 68])
    p.poly(Bs, [62, 59.4, 65, 64, 64, 74, 60.4, 88, 61, 72])
    p.poly(rust, [57, 78, 63, 78, 60, 88])
    seg(p, Bd, 55, 68, 65, 67, 0.8)
    p.poly(K, [58, 85, 61, 86, 58, 95, 55, 96])
    p.poly(K, [60, 86, 63, 85, 66, 96, 63, 95])
    seg(p, Kl, 58, 87, 56, 94, 0.8)
    seg(p, Kl, 61, 87, 63.4, 94, 0.8)

    seg(p, K, 72, 40, 74, 48, 4.6, 4)
    seg(p, B, 72, 41, 73, 47, 4, 3.4)
    p.ell(K, 74, 49, 2.6, 2.6)
    p.ell(Kl, 74, 49, 1.4, 1.4)
    seg(p, K, 74, 49, 75, 56, 4, 3.4)
    seg(p, Kh, 73, 50, 74, 56, 1.2)
    // Three fingers from one point: 1.57 points straight down, 1.2 leans to the right and 1.95 to
    // the left.
    for (const angle of [1.2, 1.57, 1.95]) shard(p, K, undefined, 75, 57, 5.4, angle, 1.3)

    p.poly(K, [40, 23, 46, 21, 48, 27, 46, 33, 40, 32, 39, 27])
    p.poly(Kl, [40, 23, 46, 22, 47, 24, 39, 25])
    seg(p, K, 41, 30, 36, 37, 4.4, 4)
    seg(p, B, 40, 31, 37, 35, 3.6, 3.2)
    p.ell(K, 35, 43, 2.4, 2.4)
    p.ell(Kl, 35, 43, 1.3, 1.3)
    seg(p, K, 36, 37, 35, 43, 3.6)
    seg(p, K, 35, 43, 31, 51, 3.8, 3.4)
    seg(p, B, 34, 44, 32, 49, 3, 2.6)

    // `crystal` here is the option with the three colours, not the shape of that name in the kit.
    if (crystal) {
      const [face, gleam, edge] = crystal
      // The dark splinter lies under the bright one and is 2 longer and 1.2 wider on either side,
      // which leaves the edge showing. Both need the same root and angle, or the rim turns
      // lopsided.
      shard(p, edge, undefined, 36, 35, 66, 1.93, 5.4)
      shard(p, face, gleam, 36, 35, 64, 1.93, 4.2)
      for (const [t, angle, length] of [
        [0.16, 2.7, 8],
        [0.3, 1.2, 7],
        [0.42, 2.6, 6],
        [0.24, 2.4, 9],
      ] as const) {
        // The roots follow the blade, whose tip is about 22 to the left and 60 below its root, so
        // `t` is roughly the share of its length: t = 0.42 gives about (27.2, 60.6).
        shard(p, face, gleam, 36.4 - 22 * t, 35.4 + 60 * t, length, angle, 2)
      }
      // The dark clasp covers the blunt root of the blade and so comes after it.
      p.poly(K, [34, 33, 39, 34, 38, 39, 33, 38])
    } else {
      seg(p, K, 36, 35, 19, 85, 5.2, 4)
      seg(p, Kh, 36, 36, 20, 84, 3.8, 2.8)
      shard(p, Kh, undefined, 20, 84, 6, 1.9, 2)
      // Nine teeth with `t` from 0.12 to 0.88, so both ends of the blade stay bare. The first sits
      // at about (32, 41.4) and the last at about (19.6, 78.2); the line is tied to the blade's
      // ends and has to move with them.
      for (let k = 0; k < 9; k++) {
        const t = 0.12 + 0.095 * k
        const [x, y] = [34 - 16.4 * t, 35.6 + 48.4 * t]
        p.poly(W, [x + 0.6, y - 1.6, x - 1.4, y + 0.4, x + 1, y + 1.2])
      }
    }
    // The fist comes after either blade, so that it seems to grip it.
    p.ell(K, 31, 52, 2.8, 2.6)
    p.ell(Kh, 30, 51, 1.2, 1)

    plate(p, Bd, B, [60, 24, 74, 22, 79, 27, 78, 40, 70, 42, 59, 40, 58, 30])
    p.poly(Bh, [60, 25, 73, 23, 79, 28, 72, 28, 59, 29])
    p.poly(Bs, [74, 28, 79, 27, 78, 39, 73, 40])
    p.rect(W, 60, 29, 1.8, 9.4)
    p.rect(K, 67, 31, 1.4, 1.4)
    p.rect(K, 69, 34, 1.4, 1.4)
    p.rect(K, 72, 36, 1.4, 1.4)

    plate(p, Bd, B, [47, 21, 57, 20, 59, 25, 57, 32, 52, 36, 47, 32, 45, 26])
    p.poly(Bh, [47, 21.6, 57, 21, 58, 24, 46, 24])
    seg(p, Bh, 46, 23, 49, 31, 0.9)
    seg(p, Bs, 58, 22, 57, 30, 0.9)
    p.poly(K, [48, 25, 56, 24, 56, 28, 52, 31, 49, 29])
    p.snap('#ffd84a', 53, 25, 1.8, 1.4)

    if (crystal) {
      const [face, gleam, edge] = crystal
      // Again each dark splinter goes under a bright one with the same root. The angles are
      // negative, so they point up: -1.9 leans left and -0.95 leans right.
      shard(p, edge, undefined, 50, 23, 23, -1.9, 4.2)
      shard(p, face, gleam, 50, 23, 22, -1.9, 3.2)
      shard(p, edge, undefined, 54, 23, 19, -0.95, 3.8)
      shard(p, face, gleam, 54, 23, 18, -0.95, 2.8)
      // Covers the roots of both crest crystals on the forehead and ties them together.
      p.poly(face, [49, 24, 51, 24, 52, 30, 50, 35, 48, 30])
    } else {
      p.poly(Kh, [46, 2, 50, 8, 54, 16, 55, 22, 47, 22])
      p.poly(K, [47, 4, 51, 9, 54, 16, 55, 22, 50, 22, 49.4, 12])
      seg(p, Kl, 48, 20, 47, 6, 0.9, 0.5)
    }
  }

/**
 * Without `crystal`, this one gets the toothed metal blade and the plain dark crest.
 */
export const direwolf = wolf({ rust: '#8a3a2e' })

export const searing = wolf({ rust: '#e8384a', crystal: ['#e8384a', '#ffa0a8', '#7a1424'] })
