// Badges of the ranks, ores, and the signs of the nodes.
import { dark, light } from '../../../art/colours.ts'
import type { EmblemPen } from '../../../art/icons/emblems/pen.ts'
import { solid, star4 } from '../../../art/icons/kit.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import type { NodeKind, OreId } from '../types.ts'
import { corners } from './shapes.ts'

/** Dark, middle and light, from black iron to the maker of wealth. */
export const RANK_COL: readonly (readonly [string, string, string])[] = [
  ['#20222c', '#565c70', '#b8c0d0'],
  ['#16382c', '#4c9470', '#c8e4a8'],
  ['#0c4444', '#30b49c', '#c0fff0'],
  ['#14285c', '#4474d0', '#d4e4ff'],
  ['#1c4c6c', '#70c4e8', '#f4ffff'],
  ['#401c60', '#a05cd8', '#ffe09c'],
  ['#5c1c14', '#e0643c', '#ffe48c'],
  ['#54300c', '#e4a42c', '#fff4b0'],
  ['#4c1850', '#f070b8', '#ffffff'],
]
/** From here on a badge wears a crown. */
const CROWNED = 6
/**
 * Tier 0 has no dot and tier 3 has three. From tier 5 on the number stays at five, so higher tiers
 * differ by colour and crown alone.
 */
const MOST_DOTS = 5

/**
 * A tier without a row in the table borrows the colours of the first one, while dots and crown
 * still follow the number: tier 12 would be black iron with five dots and a crown.
 */
export const rankArt =
  (tier: number): IconPainter =>
  (p) => {
    const [low, middle, high] = RANK_COL[tier] ?? RANK_COL[0]!
    for (const [r, col] of [
      [15, low],
      [13, middle],
      [9, low],
    ] as const)
      p.poly(col, corners(16, 16, 6, r, Math.PI / 6))
    p.poly(high, [16, 8, 23, 16, 16, 24, 9, 16])
    p.poly(middle, [16, 11, 20, 16, 16, 21, 12, 16])
    const dots = Math.min(tier, MOST_DOTS)
    for (let i = 0; i < dots; i++) {
      // Spreads the dots evenly about the top, 0.42 radians apart: two sit at -0.21 and 0.21 from
      // straight up, three at -0.42, 0 and 0.42.
      const angle = -Math.PI / 2 + (i - (dots - 1) / 2) * 0.42
      p.ell(high, 16 + Math.cos(angle) * 13, 16 + Math.sin(angle) * 13, 1.4, 1.4)
    }
    // Comes last because it overlaps the middle one of five dots, whose centre is at y 3.
    if (tier >= CROWNED) p.poly(high, [10, 3, 12, 0.5, 14, 2.5, 16, 0, 18, 2.5, 20, 0.5, 22, 3])
  }

/** One crystal that stands on its point at the bottom, leaning to one side. */
function crystal(p: Pen, col: string, x: number, lean: number, top: number, half: number): void {
  // The foot stays at y 29 while the tip moves by the whole lean and the shoulders by 0.7 of it.
  // For x 9, lean -4, top 11 and half 4.4 the foot runs from 4.6 to 13.4, the tip is at 5 and the
  // shoulders are at 1.8 and 10.6.
  const tip = x + lean
  solid(p, col, [
    x - half,
    29,
    x - half + lean * 0.7,
    top + half * 1.4,
    tip,
    top,
    x + half + lean * 0.7,
    top + half * 1.4,
    x + half,
    29,
  ])
  p.poly(light(col, 0.6), [x - half, 29, x - half + lean * 0.7, top + half * 1.4, tip, top, x, 29])
  p.poly(dark(col, 0.3), [x + half * 0.5, 29, tip, top, x + half + lean * 0.7, top + half * 1.4, x + half, 29])
}

const ore =
  (left: string, right: string, middle: string, shine: boolean): IconPainter =>
  (p) => {
    crystal(p, left, 9, -4, 11, 4.4)
    crystal(p, right, 23, 4, 13, 4.4)
    // The tall one goes over the other two and hides their inner feet: it covers x 10.4 to 21.6,
    // they reach 13.4 and 18.6.
    crystal(p, middle, 16, 0, 2, 5.6)
    if (shine) star4(p, '#ffffff', 26, 6, 4.6, 1.2)
  }

export const ORE: Readonly<Record<OreId, IconPainter>> = {
  ore1: ore('#5c8cc0', '#5c8cc0', '#8cbce8', false),
  ore2: ore('#e89420', '#e89420', '#ffc83c', false),
  ore3: ore('#ff5c9c', '#48c8ff', '#b87cff', true),
}

type NodePainter = (p: EmblemPen, c: string, lo: string) => void

export const NODE_ART: Readonly<Record<NodeKind, NodePainter>> = {
  fight(p, c) {
    p.mirror(() => {
      p.line(c, 'M3 3 L27 27', 4)
      p.line(c, 'M17 27.4 L27.4 17', 3)
    })
  },
  enc(p, c) {
    // One road becomes two.
    p.line(c, 'M16 30 L16 20 L6.4 10', 4.4)
    p.line(c, 'M16 20 L25.6 10', 4.4)
    p.poly(c, [1.4, 14.4, 1.4, 3, 12.8, 3])
    p.poly(c, [30.6, 14.4, 30.6, 3, 19.2, 3])
  },
  boss(p, c, lo) {
    p.fill(c, 'M16 1 C26 1 30 7 30 14 C30 19 28 21 25 23 L25 30.6 L7 30.6 L7 23 C4 21 2 19 2 14 C2 7 6 1 16 1 Z')
    p.mirror(() => p.ell(lo, 10, 14.6, 3.8, 4.2))
    p.poly(lo, [16, 18, 18.2, 22, 13.8, 22])
    // These gaps between the teeth end at 30.6, exactly the lower edge of the jaw, so they stay
    // open at the bottom.
    p.mirror(() => p.rect(lo, 11.2, 26, 2.4, 4.6))
  },
  reward(p, c, lo) {
    // A piggy bank with its slot.
    p.ell(c, 15, 17, 12.4, 10)
    p.ell(c, 26.6, 18, 4, 4.4)
    p.poly(c, [19, 8, 25.4, 3.4, 25.4, 12])
    // The body is centred on x 15 and not 16, so the second leg starts from 9 instead of 6.6 to
    // stand evenly under it.
    p.mirror((second) => p.rect(c, second ? 9 : 6.6, 23, 5, 7.6))
    p.line(c, 'M3.6 15 Q0.6 13 2.4 9.6', 2.2)
    p.rect(lo, 9.6, 8.6, 7.6, 2.4)
    p.ell(lo, 22.4, 15, 1.6, 1.8)
  },
  supply(p, c, lo) {
    p.rect(c, 2, 4, 28, 7.4)
    p.rect(c, 4, 13, 24, 16.4)
    p.rect(lo, 12.6, 4, 6.8, 7.4)
    p.rect(lo, 12.6, 13, 6.8, 7)
  },
}
