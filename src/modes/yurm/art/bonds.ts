// The sign of every bond, in its colour or in any other one. They are read at 12 pixels, so each is one bold shape.
import { dark } from '../../../art/colours.ts'
import { CanvasEmblemPen, type EmblemPen } from '../../../art/icons/emblems/pen.ts'
import { type Pen, SS } from '../../../art/pen.ts'
import type { BondKey } from '../tables/bonds.ts'

/** `c` is the sign, `lo` what is carved into it; a `small` one has room for the essential alone. */
type SignPainter = (p: EmblemPen, c: string, lo: string, small: boolean) => void

/**
 * Outlines in the 32 by 32 grid of the signs, kept apart from the table because of their length.
 */
const DROP = 'M16 0.6 C21 9 27.4 14 27.4 20.6 C27.4 27.6 22 31.4 16 31.4 C10 31.4 4.6 27.6 4.6 20.6 C4.6 14 11 9 16 0.6 Z'
const SHIELD = 'M3 4 Q10 4 16 1 Q22 4 29 4 Q30 23 16 31.4 Q2 23 3 4 Z'

/**
 * The type asks for a painter for every `BondKey`, so a new bond does not compile until it has a
 * sign here. Painters that ignore `lo` or `small` simply leave the parameter out.
 */
export const BOND: Readonly<Record<BondKey, SignPainter>> = {
  express(p, c, lo) {
    // A locomotive from the front.
    p.mirror(() => p.line(c, 'M10 24 L6 30', 3.4))
    p.fill(c, 'M6 7 Q7 1 16 1 Q25 1 26 7 L28 24 L4 24 Z')
    p.mirror(() => p.rect(lo, 8.4, 6.4, 6, 6.4))
    p.ell(lo, 16, 18.6, 2.8, 2.8)
  },
  scholars(p, c, lo) {
    p.fill(c, 'M2.6 1.6 L12 8 L20 8 L29.4 1.6 L29.4 19 Q28 30.4 16 30.4 Q4 30.4 2.6 19 Z')
    p.mirror(() => p.ell(lo, 10.4, 17, 2.4, 3.2))
    p.poly(lo, [13.4, 22, 18.6, 22, 16, 25])
  },
  mabreska(p, c, lo) {
    // The teeth start at y 0.6 and the disc of 11.6 reaches up to 4.4, so 3.8 of a tooth shows
    // while its root merges with the disc.
    p.spin(8, () => p.rect(c, 12.8, 0.6, 6.4, 8))
    p.ell(c, 16, 16, 11.6, 11.6)
    p.ell(lo, 16, 16, 5.2, 5.2)
  },
  brigevro(p, c, lo) {
    // A wider dark line under the shaft, 6.4 against 4, leaves an edge of 1.2 on both sides.
    p.line(lo, 'M5 28 L18 14', 6.4)
    p.line(c, 'M5 28 L20 12', 4)
    p.ribbon(c, 'M8 3 Q27 4 29.4 24', 2, 8, 2)
  },
  shozham(p, c, lo) {
    // Whoever is wanted wears a mask.
    p.fill(c, 'M1 9 Q9 4.6 16 9 Q23 4.6 31 9 Q31.6 24.6 22 24.6 Q17.6 24.6 16 20 Q14.4 24.6 10 24.6 Q0.4 24.6 1 9 Z')
    p.mirror(() => p.ell(lo, 9.4, 15, 3.8, 2.9, 0.25))
  },
  rupagar(p, c) {
    for (const [x, y, r] of [
      [7, 9.6, 5.8],
      [16, 7.4, 7.2],
      [25.4, 10, 5.6],
    ] as const)
      p.ell(c, x, y, r, r)
    // Joins the three circles into one cloud: it runs from the middle of the left one to the
    // middle of the right one and fills the dents along the bottom.
    p.rect(c, 7, 8, 18.4, 7.4)
    p.poly(c, [16, 14, 22.4, 14, 19, 20.4, 24.4, 20.4, 11.4, 33, 14.4, 25, 9, 25])
  },
  glusy(p, c, lo) {
    p.fill(c, 'M4.6 30.6 L4.6 14 Q4.6 1.4 16 1.4 Q27.4 1.4 27.4 14 L27.4 30.6 L21.6 26 L16 30.6 L10.4 26 Z')
    p.mirror(() => p.ell(lo, 11.6, 13.4, 2.5, 3.6))
  },
  saihy(p, c) {
    // What everybody loses: an umbrella.
    p.fill(c, 'M1 17 Q2 3.4 16 3.4 Q30 3.4 31 17 Q26 13.4 21.4 17 Q16 13.4 10.6 17 Q6 13.4 1 17 Z')
    p.line(c, 'M16 1.8 L16 26 Q16 29.6 19.6 29.6 Q22.6 29.6 22.6 26.4', 3)
  },
  vrofetha(p, c) {
    p.arc(c, 13, 13, 9, 4.6, 0, 360)
    p.line(c, 'M20.4 20.4 L28 28', 6)
  },
  maiskaizo(p, c, _lo, small) {
    // Small signs lose the twigs, which would clot at that size, and get thicker arms instead, 3.8
    // rather than 3.
    p.spin(6, () => {
      p.bar(c, 16, 16, 16, 0.4, small ? 3.8 : 3)
      if (!small) p.line(c, 'M11.4 2.8 L16 7.4 L20.6 2.8', 2.2)
    })
  },
  pugrigre(p, c, lo) {
    p.line(c, 'M8 4.4 C1.6 15 4 28 16 28 C28 28 30.4 15 24 4.4', 6.8)
    for (const [x, y] of [
      [5.6, 13],
      [9.4, 25],
      [22.6, 25],
      [26.4, 13],
    ] as const)
      p.ell(lo, x, y, 1.5, 1.5)
  },
  tromito(p, c, lo) {
    p.line(c, 'M16 7.4 L16 13.4', 11.4)
    p.line(c, 'M5.6 13 C5.6 27 26.4 27 26.4 13', 3)
    p.line(c, 'M16 24 L16 29.6', 3)
    p.line(c, 'M10 29.8 L22 29.8', 3)
    p.rect(lo, 12, 9, 8, 2)
  },
  travelers(p, c, lo) {
    p.line(c, 'M11 10 L11 4.4 L21 4.4 L21 10', 3.4)
    p.fill(c, 'M1.6 12 Q1.6 9 4.6 9 L27.4 9 Q30.4 9 30.4 12 L30.4 26 Q30.4 29 27.4 29 L4.6 29 Q1.6 29 1.6 26 Z')
    // The straps go from y 9 to 29, the full height of the case, and so cut it into three parts.
    p.mirror(() => p.rect(lo, 7, 9, 2.8, 20))
  },
  sp(p, c) {
    for (const [x, y] of [
      [16, 8.6],
      [8.4, 22.6],
      [23.6, 22.6],
    ] as const)
      p.poly(c, [x, y - 7.4, x + 6.6, y, x, y + 7.4, x - 6.6, y])
  },
  hpburn(p, c, lo) {
    p.fill(c, DROP)
    p.fill(
      lo,
      'M16 12 C19 17 22.4 19 22.4 23 C22.4 27 19.6 28.4 16 28.4 C12.4 28.4 9.6 27 9.6 23 C9.6 21 10.6 19.6 12 18.4 C12.4 20 13.4 20.6 14.4 20.6 C15.4 18 15.4 15 16 12 Z',
    )
  },
  aoe(p, c) {
    p.ell(c, 16, 16, 5.4, 5.4)
    // The arrowheads have their base at y 8 and the disc ends at 10.6; the gap of 2.6 keeps them
    // apart.
    p.spin(4, () => p.poly(c, [16, 0, 24, 8, 8, 8]))
  },
  break(p, c) {
    // Half a shield here, half a shield there.
    p.fill(c, 'M1.4 3 Q8 3 14 0.4 L10.6 8.4 L15.4 14 L11 20.4 L13 28.4 Q0.6 20 1.4 3 Z')
    p.fill(c, 'M19 3.4 Q24 6 30.8 6 Q31.4 23 18.4 31.6 L16.4 22 L21 15 L16 9.4 Z')
  },
  quantum(p, c, lo, small) {
    // Three orbits would fill up a small sign, so it gets two that cross at right angles.
    for (const turn of small ? [-45, 45] : [-35, 35, 90]) {
      p.turn(turn, () => p.line(c, 'M1.6 16 C1.6 9 30.4 9 30.4 16 C30.4 23 1.6 23 1.6 16 Z', 2.3))
    }
    // A dark disc of 5 under the core of 3.6 leaves a ring of 1.4 that parts the core from the
    // orbits.
    p.ell(lo, 16, 16, 5, 5)
    p.ell(c, 16, 16, 3.6, 3.6)
  },
  shield(p, c, lo) {
    p.fill(c, SHIELD)
    p.fill(lo, 'M16 6 L16 25.6 Q24.6 19 25 8 Q20 8 16 6 Z')
  },
  energy(p, c) {
    p.poly(c, [19, 0.4, 4.4, 18.4, 14, 18.4, 10.6, 31.6, 27.6, 12, 17.6, 12, 23.6, 0.4])
  },
  follow(p, c) {
    p.line(c, 'M5.4 5 L15 16 L5.4 27', 4.6)
    p.line(c, 'M17.4 5 L27 16 L17.4 27', 4.6)
  },
  dot(p, c, lo) {
    // Sand that runs out grain by grain.
    p.mirror(() => p.bar(c, 4, 3, 16.5, 3, 5))
    p.mirror(() => p.bar(c, 4, 29, 16.5, 29, 5))
    p.fill(c, 'M6.6 4 L25.4 4 Q25.4 12 18.6 16 Q25.4 20 25.4 28 L6.6 28 Q6.6 20 13.4 16 Q6.6 12 6.6 4 Z')
    p.poly(lo, [10.8, 8, 21.2, 8, 16, 13.6])
    p.poly(lo, [16, 20, 19.4, 25.4, 12.6, 25.4])
  },
  debuff(p, c, lo) {
    p.poly(c, [10.4, 1, 21.6, 1, 21.6, 14.6, 30, 14.6, 16, 31, 2, 14.6, 10.4, 14.6])
    // Exactly as wide as the shaft, x 10.4 to 21.6, so it cuts the arrow in two.
    p.rect(lo, 10.4, 6, 11.2, 3)
  },
  heal(p, c) {
    p.rect(c, 11, 2, 10, 28)
    p.rect(c, 2, 11, 28, 10)
  },
  glaiklor(p, c, lo) {
    p.fill(c, 'M2.4 3 Q16 8 29.6 3 Q31.4 19 24 26 Q20 30.4 16 31 Q12 30.4 8 26 Q0.6 19 2.4 3 Z')
    p.mirror(() => p.line(lo, 'M7.4 13.4 Q10 9.6 12.8 13.4', 2.6))
    p.fill(lo, 'M7 17.4 Q16 21 25 17.4 Q23 26.4 16 26.4 Q9 26.4 7 17.4 Z')
  },
  mentor(p, c, lo) {
    p.fill(c, 'M7.6 14 L24.4 14 L24.4 24 Q16 30 7.6 24 Z')
    // A larger board in the dark colour, slightly lower, keeps the edge of the cap visible against
    // the head of the same colour. It runs past the grid on both sides, from -1 to 33.
    p.poly(lo, [16, 3.4, 33, 12.4, 16, 22.4, -1, 12.4])
    p.poly(c, [16, 3, 31.4, 11.4, 16, 19.8, 0.6, 11.4])
    p.line(c, 'M28.4 13 L28.4 25', 2.6)
  },
}

/**
 * Looks at own keys alone, so a name such as `toString` is not taken for a bond. It also narrows
 * the string to `BondKey` for the lookup.
 */
export const hasSign = (bond: string): bond is BondKey => Object.hasOwn(BOND, bond)

/** Paints a bond's sign on the pen's grid, `share` as large, around its middle. */
export function paintBond(p: Pen, bond: string, col: string, share = 1): void {
  // Leaves before the context is touched, so an unknown bond paints nothing and changes no state.
  if (!hasSign(bond)) return
  const { g, u } = p
  g.save()
  // Moves the origin to the middle of the grid, scales there and moves back by 16, so the painter
  // can use 0 to 32 while the middle stays put. With a share of 0.62 the sign covers 6.08 to 25.92
  // of the pen's grid. In another order the sign would drift off the middle.
  g.translate(p.X(16) * SS, p.Y(16) * SS)
  g.scale(u * SS * share, u * SS * share)
  g.translate(-16, -16)
  // With `u` at size / 32 and a full share, 12 and 14 pixels count as small and 16 does not, being
  // exactly 0.5. On an emblem, at 0.62, sizes up to 25 are small.
  BOND[bond](new CanvasEmblemPen(g), col, dark(col, 0.72), u * share < 0.5)
  g.restore()
}
