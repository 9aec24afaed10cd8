// The goblins that besiege the town, and the doll that wears a mask.
import type { FoePainter } from '../table.ts'

const OUTLINE = '#1e2a14'

/** A warrior swings a club; a shaman has a staff, feathers and a robe. */
export const goblin =
  (skin: string, cloth: string, shaman = false): FoePainter =>
  (p) => {
    p.poly(OUTLINE, [40, 64, 36, 92, 44, 92, 48, 70, 52, 70, 56, 92, 64, 92, 60, 64])
    p.poly(skin, [42, 66, 39, 90, 44, 90, 48, 70])
    p.poly(skin, [58, 66, 61, 90, 56, 90, 52, 70])
    p.poly(cloth, [36, 58, 64, 58, 66, 72, 34, 72])
    p.ell(OUTLINE, 50, 50, 15, 13)
    p.ell(skin, 50, 49, 13, 11)
    p.ell(skin, 50, 30, 15, 13)
    p.poly(skin, [35, 28, 18, 18, 36, 34])
    p.poly(skin, [65, 28, 82, 18, 64, 34])
    for (const x of [44, 56]) {
      p.ell('#ffe040', x, 30, 3, 2.4)
      p.ell('#1a1a10', x, 30, 1.2, 1.6)
    }
    p.poly(OUTLINE, [42, 38, 58, 38, 54, 42, 46, 42])
    for (const x of [46, 54]) p.poly('#e8e0c8', [x - 1, 38, x + 1, 38, x, 41])
    p.poly(skin, [34, 46, 22, 60, 26, 64, 38, 52])
    p.poly(skin, [66, 46, 76, 58, 72, 62, 62, 52])
    if (!shaman) {
      p.poly('#8a6a3a', [18, 62, 26, 56, 14, 38, 8, 42])
      p.ell('#6a4a2a', 10, 40, 5, 6)
      return
    }
    p.rect('#6a4a2a', 76, 20, 3, 56)
    p.ell('#5ad8a0', 77, 18, 5, 5)
    p.ell('#c8ffe8', 76, 17, 2, 2)
    const feathers = ['#d83a3a', '#e8c040', '#3a8ad8', '#d83a3a']
    feathers.forEach((colour, i) => {
      const x = 40 + 6 * i
      p.poly(colour, [x, 20, x + 5, 20, x + 3, 6])
    })
    p.poly('#7a5a8a', [36, 58, 64, 58, 68, 86, 32, 86])
  }

export const maskedDoll: FoePainter = (p) => {
  const [suit, white, black, red] = ['#1e2040', '#f4f2ee', '#18161e', '#d83a3a']
  p.poly(suit, [36, 60, 64, 60, 66, 90, 34, 90])
  p.poly(white, [46, 60, 54, 60, 50, 74])
  p.poly('#e0d890', [48, 62, 52, 62, 50, 70])
  for (const x of [38, 54]) p.rect(suit, x, 88, 8, 6)
  for (const x of [42, 58]) p.ell(black, x, 95, 6, 2)
  p.poly(suit, [36, 62, 26, 80, 30, 82, 40, 68])
  p.poly(suit, [64, 62, 74, 80, 70, 82, 60, 68])
  for (const x of [28, 72]) p.ell(white, x, 82, 4, 4)
  p.ell('#f0d6c2', 50, 40, 20, 20)
  p.poly('#262a48', [30, 34, 40, 18, 60, 18, 70, 34, 64, 26, 36, 26])
  p.poly(black, [31, 32, 50, 28, 50, 48, 36, 46])
  p.poly(white, [50, 28, 69, 32, 64, 46, 50, 48])
  for (const x of [42, 58]) p.ell(red, x, 39, 3, 2.4)
  for (const x of [56, 59]) p.rect(black, x, 30, 1.6, 6)
  p.poly('#8a2a2a', [44, 52, 56, 52, 50, 56])
}
