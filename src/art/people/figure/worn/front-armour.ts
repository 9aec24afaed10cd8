// The two grandest pieces of the figures: the gardener's silver armour and the scholar's toga.
import { dark, light } from '../../../colours.ts'
import type { Colour } from '../../look.ts'
import { lozenge } from '../../shapes.ts'
import { CX, type Fig, onSide, SIDES, type Side, whole } from '../fig.ts'
import { legMiddle } from './front-panels.ts'
import type { FigPiece } from './piece.ts'

const GOLD = '#d8b048'
const BLACK = '#1e1c24'
const DARK = '#26222a'

export const ARMOUR: readonly FigPiece[] = [
  ['nfarmor', '#c8ccd8', silverArmour],
  ['ratoga', '#f2f2f4', toga],
]

function silverArmour(f: Fig, colour: Colour): void {
  const { p, b } = f
  const red = '#a8202c'
  const shade = dark(colour, 0.22)
  const lit = light(colour, 0.4)
  p.poly('#3a2e28', whole([b.hiW - 1, b.hip - 2, b.hiW - 1.4, b.hip + 3, 1, b.hip + 5.4, 0, b.hip + 4.4]))
  p.poly(dark(red, 0.2), whole([b.waW + 0.2, b.chest, b.waW + 0.2, b.hip - 1, 0, b.hip + 0.6]))
  p.poly(red, whole([b.waW - 0.4, b.chest, b.waW - 0.4, b.hip - 1.6, 0, b.hip - 0.2]))
  for (const x of [20.8, 24, 27.2]) p.rect(dark(red, 0.3), x - 0.2, b.chest + 5, 0.5, b.hip - 7 - b.chest)
  for (const y of [b.waist - 2, b.waist + 1.4]) p.rect(dark(red, 0.3), CX - b.waW + 1, y, 2 * b.waW - 2, 0.5)
  p.poly(shade, whole([b.waW + 1, b.sh - 0.4, b.waW + 0.4, b.chest + 2.4, 0, b.chest + 5]))
  p.poly(colour, whole([b.waW + 0.2, b.sh + 0.2, b.waW - 0.4, b.chest + 1.8, 0, b.chest + 4.2]))
  p.poly(lit, [CX - b.waW + 0.6, b.sh + 0.6, 22, b.sh + 0.6, CX - b.waW + 0.8, b.chest])
  p.poly(GOLD, [24, b.sh + 0.6, 26, b.sh + 3.4, 24, b.chest + 3.4, 22, b.sh + 3.4])
  for (const side of SIDES) p.poly(GOLD, onSide(side, [1, b.sh + 3.4, 5, b.sh + 2, 3.4, b.sh + 5, 1, b.sh + 4.6]))
  p.rect(red, 27.6, b.sh + 3.4, 0.7, 4.4)
  for (const y of [b.chest + 3.6, b.chest + 5.6])
    p.poly(DARK, [CX - b.waW, y, CX + b.waW, y - 1.6, CX + b.waW, y - 0.6, CX - b.waW, y + 1])
  p.snap(GOLD, 20.6, b.chest + 2.8, 1, 0.9)
  p.snap(GOLD, 25.8, b.chest + 4.8, 1, 0.9)
  p.poly('#e8e4dc', whole([b.waW - 1, b.hip - 2, 0, b.hip + 0.2]).concat([CX, b.hip - 0.6]))
  p.ell(dark(red, 0.3), 21.4, b.hip - 2, 1.7, 1.6)
  p.ell('#d8283a', 21.4, b.hip - 2.2, 1.3, 1.2)
  p.snap('#f06070', 21, b.hip - 2.6, 0.6, 0.6)
  for (const side of SIDES) armourSide(f, side, colour, shade, lit)
}

function armourSide(f: Fig, side: Side, colour: Colour, shade: Colour, lit: Colour): void {
  const { p, b } = f
  const d = b.shW - 0.6
  const x = CX + side * d
  const elbow = b.sh + 0.45 * (b.wrist - b.sh)
  p.ell(shade, x, b.sh + 1.4, 4.2, 3.6)
  p.ell(colour, x, b.sh + 1.1, 3.6, 3)
  p.ell(lit, x - side, b.sh + 0.2, 1.6, 1.1)
  p.poly(GOLD, onSide(side, [d - 0.6, b.sh - 1.6, d + 1.6, b.sh - 1.2, d + 2.6, b.sh - 5.4]))
  p.rect(GOLD, x - 3.6, b.sh + 3.8, 7.2, 0.6)
  p.poly(GOLD, onSide(side, [d + 1.4, elbow - 1, d + 4, elbow - 2.8, d + 1.6, elbow + 1.2]))
  p.poly('#a8202c', onSide(side, [d - 2.6, elbow - 2.4, d + 1.6, elbow - 2.4, d + 1.6, elbow - 1, d - 2.6, elbow - 1]))
  const k = legMiddle(f, side)
  p.poly(GOLD, [k - 1.8, b.knee - 2, k, b.knee - 0.6, k + 1.8, b.knee - 2, k, b.knee + 3.6])
  p.poly(DARK, [k - 0.8, b.knee + 0.4, k + 0.8, b.knee + 0.4, k, b.knee + 2.4])
  p.poly('#3a2e28', [k - 1.4, b.hip + 9, k + 1.4, b.hip + 9, k + 0.8, b.hip + 13, k - 0.8, b.hip + 13])
  const w = b.hiW + 2.4
  const y = f.coatEnd - 7
  p.poly(GOLD, onSide(side, [w, y, w + 0.6, y, w + 1.4, y + 5, w + 0.8, y + 5]))
  p.poly(GOLD, onSide(side, [w - 1.6, y + 1, w - 1, y + 1, w - 0.2, y + 6, w - 0.8, y + 6]))
}

function toga(f: Fig): void {
  const { p, b, tones } = f
  const { skin, skinSh } = tones
  const blue = '#3a48c0'
  const white = '#f2f2f4'
  const w = b.wrist
  const arm = [b.shW - b.armW, b.sh + 1.4, b.shW - 0.2, b.sh + 0.4, b.shW + 1.3, w, b.shW - b.armW + 0.6, w]
  const cap = [
    b.shW - 2.6,
    b.sh - 0.6,
    b.shW + 0.6,
    b.sh + 0.4,
    b.shW + 1.8,
    b.sh + 3.4,
    b.shW + 1,
    b.sh + 6,
    b.shW - 2.6,
    b.sh + 5,
  ]
  p.band(b.sh - 1, w - 4.4, () => {
    p.poly(blue, onSide(-1, arm))
    p.poly(skin, onSide(1, arm))
  })
  if (b.male) {
    p.poly(blue, onSide(-1, cap))
    p.poly(skin, onSide(1, cap))
  }
  p.band(b.sh - 1, w - 4.4, () =>
    p.poly(skinSh, onSide(1, [b.shW + 0.6, b.sh + 2, b.shW + 1.8, b.sh + 3.4, b.shW + 1.8, w, b.shW + 0.6, w])),
  )
  p.rect(BLACK, CX - b.shW - 1.6, b.sh + 6.4, b.armW + 1.8, 0.8)
  for (const side of SIDES) {
    const bracer = (from: number, to: number): readonly number[] =>
      onSide(side, [b.shW - b.armW + 0.4, from, b.shW + 1.5, from, b.shW + 1.5, to, b.shW - b.armW + 0.4, to])
    p.poly(dark(GOLD, 0.3), bracer(w - 4.8, w - 0.6))
    p.poly(GOLD, bracer(w - 4.6, w - 1.6))
    p.poly(light(GOLD, 0.35), bracer(w - 4.4, w - 3.8))
  }
  p.poly(skin, [22.2, b.sh - 0.2, 25.8, b.sh - 0.2, 24, b.chest + 1])
  for (const side of SIDES) p.poly('#34323c', onSide(side, [1.4, b.sh - 2, 2.6, b.sh - 1.6, 3.4, b.sh + 2.4, 2, b.sh + 1.6]))
  p.poly(GOLD, [21.6, b.sh, 24, b.sh + 0.8, 26.4, b.sh, 26.4, b.sh + 0.9, 24, b.sh + 1.8, 21.6, b.sh + 0.9])
  p.snap('#8a3ae0', 23.5, b.sh + 0.4, 1, 1.4)
  p.rect(GOLD, 23.8, b.sh + 1.8, 0.4, b.chest - 1 - b.sh)
  for (const y of [2, 4.4, 6.8]) p.snap('#e8e8ee', 23.6, b.chest + y, 0.8, 0.8)
  whiteDrape(f, white)
  bluePanel(f, blue)
  const sash = [
    CX - b.waW - 1,
    b.waist - 2,
    CX + b.waW + 1.2,
    b.waist - 2.6,
    CX + b.waW + 1.6,
    b.waist + 1.4,
    CX - b.waW - 1,
    b.waist + 2,
  ]
  p.poly(white, sash)
  p.clipPoly(sash, () => p.poly(dark(white, 0.14), [0, b.waist + 0.8, 48, b.waist + 0.2, 48, b.waist + 3, 0, b.waist + 3]))
  p.rect(BLACK, CX - b.waW - 0.6, b.waist - 3.2, 2 * b.waW + 1.2, 1.2)
  p.poly(GOLD, [22.4, b.waist - 3.6, 26.2, b.waist - 3.6, 25.6, b.waist - 1.6, 23, b.waist - 1.6])
  p.rect(BLACK, 25, b.hip + 7, b.legW, 0.8)
  p.poly(GOLD, lozenge(legMiddle(f, 1), b.hip + 7.7, 0.9, 1.7))
}

function whiteDrape({ p, b }: Fig, white: Colour): void {
  const x = CX + b.shW
  const fold = dark(white, 0.14)
  p.poly(white, [x - 3, b.sh - 0.8, x + 0.6, b.sh - 0.2, 28.6, b.waist - 2, 26.4, b.waist - 2.4])
  p.poly(fold, [x - 0.4, b.sh - 0.4, x + 0.6, b.sh - 0.2, 28.6, b.waist - 2, 27.8, b.waist - 2.1])
  p.ell(dark(GOLD, 0.3), x - 1.2, b.sh + 1.4, 1.4, 1.4)
  p.ell(GOLD, x - 1.2, b.sh + 1.2, 1.1, 1.1)
  p.rect('#c83a3a', x - 0.4, b.sh + 4, 1.6, 0.4)
  p.rect('#3ab0a8', x - 0.2, b.sh + 4.8, 1.2, 0.4)
  p.poly(white, [
    CX + b.waW - 1.6,
    b.waist + 0.6,
    CX + b.hiW + 2,
    b.waist + 0.6,
    CX + b.hiW + 3,
    b.knee + 4,
    CX + b.hiW + 0.6,
    b.knee + 6,
  ])
  p.poly(dark(white, 0.16), [
    CX + b.hiW + 1,
    b.waist + 0.6,
    CX + b.hiW + 2,
    b.waist + 0.6,
    CX + b.hiW + 3,
    b.knee + 4,
    CX + b.hiW + 2,
    b.knee + 4.8,
  ])
}

function bluePanel({ p, b }: Fig, blue: Colour): void {
  p.poly(dark(blue, 0.25), [
    19,
    b.sh - 0.6,
    21.6,
    b.sh - 0.6,
    23,
    b.waist,
    23.2,
    b.hip + 9,
    21.8,
    b.hip + 12,
    20.4,
    b.hip + 9,
    20.2,
    b.waist,
  ])
  p.poly(blue, [
    19.4,
    b.sh - 0.2,
    21.2,
    b.sh - 0.2,
    22.6,
    b.waist,
    22.8,
    b.hip + 8.8,
    21.8,
    b.hip + 11,
    20.8,
    b.hip + 8.8,
    20.6,
    b.waist,
  ])
  p.poly(GOLD, [19.4, b.sh - 0.6, 20, b.sh - 0.6, 21, b.waist, 20.6, b.waist])
  for (const y of [b.sh + 4, b.chest + 4, b.hip + 3]) {
    p.ell(GOLD, 21.4, y, 0.9, 0.9)
    p.snap(blue, 21.1, y - 0.3, 0.6, 0.6)
  }
}
