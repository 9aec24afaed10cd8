// A portrait's arm, bent up beside the face: its hand holds something.
import { context2d } from '../../canvas.ts'
import { dark, light } from '../../colours.ts'
import { type Pen, type Points, pen } from '../../pen.ts'
import { paintPixels } from '../../pixel-art.ts'
import type { Colour, Look } from '../look.ts'
import type { PaletteTones } from '../palette.ts'
import { line, mirror } from '../shapes.ts'
import { bustBody } from './body.ts'
import { bustBodyAcc } from './chest.ts'

/** The arm at the viewer's left or right. */
export type ArmSide = -1 | 1

/** So many units of the bust's grid of 64 it reaches out. */
export const ARM_REACH = 18

/** The middle of the fist. */
export const FIST = { x: 69, y: 41 } as const

const UPPER: Points = [49, 51.4, 57, 52, 64, 53.8, 70, 55.4, 75, 57, 79, 66, 49, 66]
const FOREARM: Points = [
  65.2, 46.4, 73, 45.8, 75.4, 50, 78, 54.8, 79.4, 59, 79, 62, 77, 64.4, 73, 65, 69, 63.4, 66.6, 59, 65.4, 53,
]
const HAND: Points = [65.4, 48, 65, 44, 63.8, 40.4, 64.4, 36.6, 67, 35.4, 72, 35.8, 74, 38, 74, 43, 72.6, 48]

const onSide = (side: ArmSide, points: Points): Points => (side > 0 ? points : mirror(points))

/** What lies over the thing that the hand at the viewer's right holds. */
export const OVER_THING: readonly Points[] = [UPPER, FOREARM, HAND]

const sleeves = new WeakMap<Look, readonly [Colour, Colour]>()

/** The colours that most of the shoulders have at the portrait's left and right edge: what is worn over them too. */
export function shouldersOf(look: Look, tones: PaletteTones): readonly [Colour, Colour] {
  const known = sleeves.get(look)
  if (known) return known
  const g = context2d(
    paintPixels(64, 64, (at) => {
      const p = pen(at, 1, 0, 0)
      bustBody(p, tones, look)
      bustBodyAcc(p, tones, look)
    }),
  )
  const colourAt = (x: number): Colour => {
    const { data } = g.getImageData(x, 57, 5, 7)
    const counts = new Map<number, number>()
    for (let i = 0; i < data.length; i += 4) {
      const colour = (data[i]! << 16) | (data[i + 1]! << 8) | data[i + 2]!
      counts.set(colour, (counts.get(colour) ?? 0) + 1)
    }
    const [[most]] = [...counts].sort(([, a], [, b]) => b - a) as [[number, number]]
    return `#${most.toString(16).padStart(6, '0')}`
  }
  const both = [colourAt(4), colourAt(55)] as const
  sleeves.set(look, both)
  return both
}

export function raisedArm(p: Pen, tones: PaletteTones, look: Look, side: ArmSide): void {
  const sleeve = shouldersOf(look, tones)[side < 0 ? 0 : 1]
  const skin = tones.gloves ?? tones.skin
  const at = (points: Points): Points => onSide(side, points)
  const bare = sleeve === tones.skin || sleeve === tones.skinSh
  const fold = dark(sleeve, 0.22)
  p.poly(sleeve, at(UPPER))
  // The forearm's shade on the upper arm.
  p.clipPoly(at(UPPER), () => p.poly(fold, at([64, 50, 68, 50, 68, 66, 66, 66, 63.6, 58])))
  hand(p, skin, at)
  p.poly(dark(sleeve, 0.45), at(FOREARM.map((value, i) => value + (i % 2 ? 0 : value < 72 ? -0.6 : 0))))
  p.poly(sleeve, at(FOREARM))
  p.clipPoly(at(FOREARM), () => {
    p.poly(side > 0 ? fold : light(sleeve, 0.1), at([73, 44, 82, 44, 82, 66, 74, 66, 76.6, 61, 76.4, 56, 73.6, 50]))
    if (bare) return
    line(p, fold, at([65, 58, 70, 60, 73, 59.4]), 0.9)
    line(p, fold, at([65, 54.6, 69, 56]), 0.8)
    p.poly(dark(sleeve, 0.3), at([64, 45, 75, 44.6, 76, 47.6, 64, 48.6]))
    p.poly(light(sleeve, 0.12), at([64, 45, 75, 44.6, 74.4, 46, 64, 46.8]))
  })
}

function hand(p: Pen, skin: Colour, at: (points: Points) => Points): void {
  const edge = dark(skin, 0.4)
  p.poly(skin, at(HAND))
  p.clipPoly(at(HAND), () => {
    p.poly(dark(skin, 0.16), at([71.6, 34, 76, 34, 76, 49, 71, 49]))
    // Four fingers closed over the thing, and the thumb beside them.
    for (const y of [38.4, 40.9, 43.3]) line(p, edge, at([66.4, y, 74.4, y - 0.5]), 0.7)
    line(p, edge, at([66.6, 36, 66.2, 40, 67, 44.4]), 0.7)
  })
}
