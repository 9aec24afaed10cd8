// What both films of Rageplo show.
import * as Kit from '../../../cine/cut-ins/kit.ts'

const { ell, eOut, lerp, poly, rect } = Kit

export const fistAt = (k: number): Kit.Point => ({ x: lerp(-30, -44, eOut(k)), y: lerp(-26, 20, eOut(k)) })

/** One of those who have eyes for her alone, with a fist that throws as `k` runs from 0 to 1. */
export const fiend = Kit.prop((g, { k }: { k: number }) => {
  const [skin, belly, horn, claw] = ['#7c1c2c', '#b8443c', '#e8d0a0', '#3a0c18']
  Kit.path(g, skin, 4, [14, 66, 32, 64, 38, 48, 33, 42])
  poly(g, claw, [28, 44, 33, 32, 38, 44])
  for (const side of [-1, 1]) {
    // Wings, legs and hooves.
    poly(g, claw, [8 * side, 24, 40 * side, 2, 36 * side, 18, 42 * side, 30, 30 * side, 32, 26 * side, 44, 8 * side, 40])
    Kit.path(g, skin, 1.6, [8 * side, 26, 39 * side, 4])
    Kit.path(g, skin, 8, [7 * side, 52, 13 * side, 70, 11 * side, 86])
    poly(g, claw, [7 * side, 84, 16 * side, 84, 17 * side, 92, 5 * side, 92])
  }
  Kit.path(g, skin, 8, [13, 26, 23, 38, 17, 48])
  poly(g, skin, [-17, 20, 17, 20, 13, 58, -13, 58])
  poly(g, belly, [-9, 26, 9, 26, 7, 54, -7, 54])
  for (const rib of [33, 40, 47]) rect(g, skin, -8, rib, 16, 1.4)
  poly(g, claw, [-14, 54, 14, 54, 9, 64, 0, 60, -9, 64])
  ell(g, skin, 0, 4, 16, 15)
  for (const side of [-1, 1]) {
    poly(g, horn, [6 * side, -8, 14 * side, -5, 19 * side, -24, 12 * side, -16])
    poly(g, skin, [14 * side, 0, 25 * side, -6, 16 * side, 8])
    poly(g, '#ffe070', [3 * side, 3, 12 * side, -3, 11 * side, 5])
    rect(g, claw, 7 * side - 1, 0, 2, 4)
  }
  poly(g, claw, [-9, 9, 9, 9, 6, 15, -6, 15])
  for (const tooth of [-7, -3, 1, 5]) poly(g, '#fff4d8', [tooth, 9, tooth + 3, 9, tooth + 1.5, 12])
  const fist = fistAt(k)
  Kit.path(g, skin, 8, [-14, 27, lerp(-34, -30, k), lerp(6, 26, k), fist.x, fist.y])
  ell(g, belly, fist.x, fist.y, 6.4, 6)
})
