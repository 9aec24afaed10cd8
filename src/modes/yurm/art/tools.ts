// Pictures of what is used up: keys, projectors, boxes and contracts.
import { dark, light } from '../../../art/colours.ts'
import { disc, fine, hole, solid, sparkle, star4, thick } from '../../../art/icons/kit.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import { corners, curve, GOLD, NIGHT, rod } from './shapes.ts'

/** A spanner, since it is gear that it opens. */
function spanner(p: Pen, col: string): void {
  // Both shades come from the one colour passed in, so the steel key and the golden one keep the
  // same light and shadow.
  const [low, high] = [dark(col, 0.4), light(col, 0.6)]
  rod(p, col, [10, 22, 21, 11], 5)
  // The two heads go over the ends of the handle and hide them. The marks of light and shadow come
  // later, so that they run on from the handle into the heads.
  disc(p, col, 22.8, 9.2, 7)
  disc(p, col, 7.8, 24.2, 5.4)
  thick(p, high, [10.4, 20, 19, 11.4], 1.4)
  p.ell(high, 19, 7, 1.8, 1.8)
  thick(p, low, [12, 23.4, 22.4, 13], 1.2)
  // The jaws.
  const before = p.g.globalCompositeOperation
  // In this mode a shape takes away what is already painted, so the head has to be there first.
  // The colour given to the cut doesn't show. Two of its corners, (33, 3) and (29, -1), lie
  // outside the grid, which leaves the jaws open at the outer edge.
  p.g.globalCompositeOperation = 'destination-out'
  p.poly(NIGHT, [21.6, 7, 25, 10.4, 33, 3, 29, -1])
  // Without this, whatever is painted next, such as the star of `keyP`, would erase as well.
  p.g.globalCompositeOperation = before
  hole(p, 7.6, 24.4, 2.4, 2.4)
}

/** A disc on the floor, and whoever it shows above it. */
function projector(p: Pen, base: string, ghost: string): void {
  disc(p, base, 16, 26, 12.6, 4)
  p.ell(light(base, 0.5), 16, 24.8, 9.6, 2.2)
  p.ell('#ffffff', 16, 24.8, 5, 1.1)
  disc(p, ghost, 16, 6.8, 4.6)
  solid(p, ghost, curve('M6.4 21 C6.4 9.8 25.6 9.8 25.6 21 Z'))
  // The head is painted a second time, without a rim, to cover what the rim of the shoulders may
  // have laid over it.
  p.ell(ghost, 16, 6.8, 4.6, 4.6)
  p.ell('#ffffff', 14.4, 5.4, 1.6, 1.6)
  for (const y of [15, 18.4]) p.rect(dark(ghost, 0.3), 8, y, 16, 1.2)
}

/** A chest with its lid, bands and lock. */
function chest(p: Pen, col: string, band: string, lock: string): void {
  solid(p, dark(col, 0.2), [3, 14, 29, 14, 28, 29.4, 4, 29.4])
  solid(p, col, curve('M3 14.4 C3 4 8 4 16 4 C24 4 29 4 29 14.4 Z'))
  p.poly(light(col, 0.5), curve('M5.4 11 C6 6 9 5.6 16 5.6 L16 8 C10 8 8.4 8.4 7.6 11 Z'))
  // The bands cover 6.4 to 9.8 and 22.2 to 25.6, mirrored about x 16, and run from the lid down to
  // the floor of the chest.
  for (const x of [6.4, 22.2]) p.rect(band, x, x > 16 ? 5.4 : 5.4, 3.4, 24)
  // The seam comes after the bands, so that it parts them where the lid opens; the lock then lies
  // over the seam.
  p.rect(dark(col, 0.6), 3, 13.6, 26, 2)
  disc(p, lock, 16, 16.4, 3.6)
  p.rect(NIGHT, 15, 15.6, 2, 3.4)
}

/**
 * Each list is the middle line of a digit, as x and y in turn, which `contract` draws as one
 * stroke. A contract of another cost needs its digit here first, since the lookup there is not
 * checked.
 */
const DIGITS: Readonly<Record<number, readonly number[]>> = {
  3: [12, 10.6, 19, 10.6, 15.4, 15.4, 19.4, 18, 18, 22, 12, 22],
  4: [18.4, 22.6, 18.4, 10.4, 12, 18.4, 21, 18.4],
  5: [19.4, 10.6, 13, 10.6, 12.6, 15.4, 18, 15.6, 19.2, 19, 17.4, 22, 12, 22],
}

/** A rolled paper with the cost and a seal. */
function contract(p: Pen, cost: number, col: string): void {
  solid(p, '#fff4dc', [6, 4, 26, 4, 26, 28, 6, 28])
  p.rect('#e0c8a0', 6, 25, 20, 3)
  // Both rolls move 0.6 units inwards from the edges of the paper, to y 4.6 and 27.4.
  for (const y of [4, 28]) rod(p, col, [6, y - (y > 20 ? 0.6 : -0.6), 26, y - (y > 20 ? 0.6 : -0.6)], 3, dark(col, 0.7))
  thick(p, dark(col, 0.62), DIGITS[cost]!, 3)
}

/**
 * Every painter works from back to front, so the order of its calls decides what hides what.
 * `satisfies` checks the entries and still keeps their exact keys.
 */
export const USE = {
  key: (p) => spanner(p, '#c8ccdc'),
  keyP: (p) => {
    spanner(p, GOLD)
    star4(p, '#ffffff', 7, 7, 5, 1.4)
  },
  furnace: (p) => {
    solid(p, '#5c5468', [21, 2, 27, 2, 27, 10, 21, 10])
    solid(p, '#84788c', curve('M3 29.6 L3 16 C3 4.4 29 4.4 29 16 L29 29.6 Z'))
    p.poly('#b4a8b8', curve('M5 17 C5 8.6 13 7.6 17 7.8 L17 10 C12 10 8 11 7.6 17 Z'))
    // The mouth and both flames end at y 27.6, so the fire stands on the floor of the furnace.
    p.poly('#2c1420', curve('M8 27.6 L8 20 C8 12.6 24 12.6 24 20 L24 27.6 Z'))
    p.poly(
      '#ff6a24',
      curve('M9.4 27.6 C8.4 21 12.4 21 12.6 16.6 C16 18 16.4 19.6 16.6 21 C18 20 18.4 18.6 18.6 17.4 C22 20 23.4 24 22.6 27.6 Z'),
    )
    p.poly('#ffe060', curve('M12.6 27.6 C12 24 15 24 15.4 21 C18.4 23 19.6 25 19 27.6 Z'))
  },
  privCard: (p) => {
    solid(p, '#ff90cc', curve('M2.4 10 L25.6 4.4 L29.6 21.4 L6.4 27 Z'))
    // Both stripes rise by about 0.24 units for each unit to the right, as the upper edge of the
    // card does, and so tilt with it.
    p.poly('#b43c80', [3.2, 13.4, 26.4, 7.8, 27.4, 12, 4.2, 17.6])
    p.poly('#ffd4ec', [3, 11, 25.4, 5.6, 25.7, 7, 3.3, 12.4])
    // A crown for whoever needn't queue.
    solid(p, GOLD, [10.6, 25, 8.8, 15.4, 13.2, 18.6, 16, 13, 18.8, 18.6, 23.2, 15.4, 21.4, 25], '#6c3408')
    p.ell('#ffffff', 16, 21.6, 1.5, 1.5)
  },
  projector: (p) => projector(p, '#5c7ca8', '#7cdcff'),
  pprojector: (p) => {
    projector(p, '#c87c20', '#ffe07c')
    sparkle(p)
  },
  charm: (p) => {
    thick(p, '#14542c', [17, 18, 20, 25, 24.6, 29.4], 3.6)
    thick(p, '#4cc46c', [17, 18, 20, 25, 24.6, 29.4], 1.7)
    const leaf = 'M16 16 C9 15 7 11 8.6 8 C10.4 4.6 14 5.4 16 8.4 C18 5.4 21.6 4.6 23.4 8 C25 11 23 15 16 16 Z'
    // The leaf begins and ends at (16, 16). With that tip moved to the origin, turning the leaf
    // swings it about its tip.
    const points = curve(leaf).map((v, i) => v - (i % 2 ? 16 : 16))
    // Takes 0 to 3 only: the table holds the cosine and sine of each quarter turn, and the cast
    // hides a missing row.
    const turned = (quarter: number): number[] => {
      const [c, s] = [
        [1, 0],
        [0, 1],
        [-1, 0],
        [0, -1],
      ][quarter] as [number, number]
      // An even index is an x and finds its y behind it; an odd one is a y and finds its x before
      // it. With quarter 1 the point (-7.4, -8) lands on (23, 7.6).
      return points.map((v, i) => 15 + (i % 2 ? points[i - 1]! * s + v * c : v * c - points[i + 1]! * s))
    }
    for (const quarter of [0, 1, 2, 3]) solid(p, '#58dc7c', turned(quarter), '#14542c')
    // A second pass without rims, once all four leaves are down, so that no rim crosses a
    // neighbouring leaf.
    for (const quarter of [0, 1, 2, 3]) p.poly(quarter % 2 ? '#58dc7c' : '#9affb0', turned(quarter))
    p.ell('#1c7c40', 15, 15, 1.6, 1.6)
  },
  boxBasic: (p) => {
    solid(p, '#b48c5c', [3, 6, 29, 6, 29, 28.6, 3, 28.6])
    p.rect('#6c4824', 6.4, 9.4, 19.2, 15.8)
    p.rect('#a47c4c', 7.4, 10.2, 17.2, 14.2)
    thick(p, '#d8b07c', [8.6, 23.4, 23.4, 11.2], 3)
    p.rect('#e4c490', 3, 6, 26, 2.2)
    // One nail for each pair of x and y, four in all.
    for (const x of [4.8, 27.2]) for (const y of [8.6, 26]) p.ell('#4c3018', x, y, 0.9, 0.9)
  },
  boxAdv: (p) => chest(p, '#5a84f0', '#28408c', '#d8e4ff'),
  boxSpecial: (p) => {
    chest(p, '#f8b830', '#a04c10', '#ffffff')
    sparkle(p)
  },
  codex: (p) => {
    solid(p, '#c84c28', curve('M5 5 C5 2.6 7 2.4 9 2.4 L27 2.4 L27 25.4 L9 25.4 C6 25.4 5 27 5 28 Z'))
    solid(p, '#fff0d4', [7.4, 25.6, 27, 25.6, 27, 29.4, 7.4, 29.4], '#7c2410')
    p.rect('#8c2c14', 5, 3, 3.4, 25)
    p.poly('#ffd471', corners(17.6, 13.6, 6, 7.6))
    // The smaller hexagon has the same centre and turn, so a golden ring stays around it, 2.4
    // units wide at the corners.
    p.poly('#6c1c10', corners(17.6, 13.6, 6, 5.2))
    star4(p, '#ffffff', 17.6, 13.6, 4.4, 1.4)
    fine(p, () => p.rect('#ff8c5c', 9, 3.2, 17, 1))
  },
  contract3: (p) => contract(p, 3, '#5a84f0'),
  contract4: (p) => contract(p, 4, '#927fe7'),
  contract5: (p) => contract(p, 5, '#f0a828'),
} satisfies Record<string, IconPainter>
