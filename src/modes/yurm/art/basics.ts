// Pictures of the basic items, and of diamonds, gems and bags of trash.
import { disc, fine, solid, sparkle, star4, thick } from '../../../art/icons/kit.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import { blade, blossom, bolt, boot, curve, GOLD, gemShape, NIGHT, STEEL, STEEL_LOW, starPoints } from './shapes.ts'

/**
 * The shape is laid down twice: first in the rim colour at 15, then in its real colours at 12.8
 * and 0.4 higher. What sticks out of the first is the outline, a little heavier below.
 */
function diamond(p: Pen, rim: string, body: string, facet: string, table: string): void {
  gemShape(p, rim, rim, rim, 16, 16.6, 15)
  gemShape(p, body, facet, table, 16, 16.2, 12.8)
  p.poly('#ffffff', [10.6, 8, 13.4, 8, 11.4, 12, 7.6, 12])
}

/**
 * Sack and neck are separate shapes that meet at y 8. The tie covers y 7.2 to 10 and hides that
 * seam, so it has to be painted last.
 */
function bag(p: Pen, body: string, low: string, shine: string, tie: string): void {
  solid(p, body, curve('M12 8 C11 13 3 15 3.4 23 C3.6 29 8 29.6 16 29.6 C24 29.6 28.4 29 28.6 23 C29 15 21 13 20 8 Z'))
  p.poly(low, curve('M28.4 20 C29 29 24 29.6 16 29.6 C9 29.6 5 29 3.8 25 C10 28 24 27 28.4 20 Z'))
  thick(p, shine, [8, 21, 9.4, 17.6, 12, 15], 2)
  solid(p, body, curve('M10.6 2.4 L13.6 4.4 L16 2 L18.6 4.4 L21.6 2.4 L20 8 L12 8 Z'))
  p.rect(tie, 11, 7.2, 10, 2.8)
}

/**
 * The keys are item ids: `itemArt` looks them up after these tables are spread into one. On an
 * equal key the table spread later wins there, and this one is spread first.
 */
export const BASIC = {
  skates: (p) => {
    boot(p, '#58c4f0', '#ffffff', '#26406c')
    // The wheels are 7.2 apart with a radius of 2.7, which leaves a gap of 1.8 between neighbours.
    for (const x of [10.4, 17.6, 24.8]) {
      disc(p, '#ffcf4a', x, 27.2, 2.7)
      p.ell('#a8581c', x, 27.2, 0.9, 0.9)
    }
  },
  knife: (p) => {
    // The blade comes before the handle, which then covers its lower end.
    blade(p, [STEEL, STEEL_LOW], [13, 19], [29, 3], 3.3)
    solid(p, '#f0603c', curve('M13.4 12.6 L19.4 18.6 L10 28 C6 31.4 0.6 26 4 22 Z'))
    p.poly('#ff9a6a', [13.6, 14.2, 15.6, 16.2, 6, 25.8, 4.6, 23.2])
    // Two bars of 4.8 by 1.8 that share the middle 10.6, 21.3 and so make an even cross.
    p.rect('#ffffff', 8.2, 20.4, 4.8, 1.8)
    p.rect('#ffffff', 9.7, 18.9, 1.8, 4.8)
  },
  pistol: (p) => {
    solid(p, '#8c6cd8', [4.6, 14, 12.4, 14, 10.6, 27.4, 3, 27.4])
    solid(p, '#a88cf0', [2.6, 7.6, 21.4, 7.6, 21.4, 15, 2.6, 15])
    p.rect('#dccdff', 3.6, 8.4, 16.6, 2)
    p.rect('#5c3ca4', 3, 12.8, 18.4, 2.2)
    thick(p, '#5c3ca4', [12.4, 19.6, 16.4, 19.2, 17, 15.6], 1.7)
    thick(p, '#3c9c50', [21.4, 11.4, 25, 11.2], 1.6)
    // Sits on the end of the green stalk from the muzzle and hides where it stops.
    blossom(p, '#ff9ac8', '#ffe46a', 25.8, 10.8, 3.6)
  },
  star: (p) => {
    solid(p, GOLD, starPoints(16, 17.2, 5, 15, 7.6))
    p.poly('#fff0a8', [16, 4.4, 12, 12.2, 4.4, 13.4, 10, 18.4, 16, 16])
    p.poly('#f0a02c', [16, 24.6, 24, 28.6, 22.6, 20.4, 28, 14.6, 20, 20])
    for (const x of [12.8, 19.2]) p.ell('#5c2c14', x, 17, 1.3, 1.9)
    fine(p, () => thick(p, '#5c2c14', [13.8, 20.8, 16, 22, 18.2, 20.8], 1.2))
  },
  flower: (p) => {
    // The same line twice, 3.6 wide in dark and 1.8 in light green, leaves an edge of 0.9 on both
    // sides of the stem.
    thick(p, '#1c5c38', [16, 18, 16, 30], 3.6)
    thick(p, '#40b060', [16, 18, 16, 30], 1.8)
    solid(p, '#58cc74', curve('M16 28 C17 22 23 20 28 21.4 C27 27 21 30 16 28 Z'))
    solid(p, '#40b060', curve('M16 29 C15 23.4 9 21.6 4.4 23 C5.4 28 10.6 30.6 16 29 Z'))
    blossom(p, '#d4ffdc', '#ffc83c', 16, 11.4, 6.4)
  },
  armor: (p) => {
    solid(
      p,
      '#b8bccc',
      [9.6, 4, 13, 7, 19, 7, 22.4, 4, 30, 7.6, 30, 14.4, 25, 14.4, 25, 22, 22, 29, 10, 29, 7, 22, 7, 14.4, 2, 14.4, 2, 7.6],
    )
    p.poly('#eceef6', [9.2, 5.4, 12.6, 8.6, 16, 8.6, 16, 13, 8.8, 13, 3.4, 13, 3.4, 8.4])
    p.poly('#7c8098', [25, 14.4, 25, 22, 22, 29, 10, 29, 8.6, 25.6, 20, 25.6, 21.6, 14.4])
    // Straight from the line: the label is still on.
    p.rect('#ffffff', 10.4, 15, 11.2, 8.2)
    // Left edge and width of the bars. They run from x 11.8 to 20 and y 16.6 to 21.6, inside the
    // label; a wider bar must still end before 21.6.
    for (const [x, w] of [
      [11.8, 1.9],
      [15, 1.2],
      [17.6, 2.4],
    ] as const)
      p.rect(NIGHT, x, 16.6, w, 5)
  },
  drill: (p) => {
    solid(p, '#9c8cf8', [8.4, 14.6, 23.6, 14.6, 16, 31])
    for (const y of [17, 21.4, 25.6]) {
      // Half the width of the cone at this height. It narrows from 7.6 at y 14.6 to nothing at y
      // 31, about 0.46 per unit, so the groove at 17 gets 6.44 and the one at 25.6 gets 2.48.
      // Whoever reshapes the cone has to change this factor too.
      const half = (31 - y) * 0.46
      p.poly('#e8e4ff', [16 - half, y, 16 + half, y - 1.8, 16 + half - 0.8, y + 0.4, 16 - half + 1.2, y + 2.4])
    }
    solid(p, '#f4f4f8', curve('M9 5 C9 1.6 23 1.6 23 5 L23 12 L9 12 Z'))
    p.rect('#b4b8cc', 18.6, 4, 4.4, 8)
    p.rect('#5ad8ff', 11.4, 5.6, 4.4, 3.6)
    // The collar spans y 11.6 to 15 and closes the gap between the housing, which ends at 12, and
    // the bit, which starts at 14.6.
    solid(p, '#545878', [7, 11.6, 25, 11.6, 24, 15, 8, 15])
  },
  cell: (p) => {
    solid(p, '#c8d0e0', [12, 1.8, 20, 1.8, 20, 6, 12, 6])
    solid(p, '#1c5c94', curve('M7.4 8 C7.4 5 24.6 5 24.6 8 L24.6 27.4 C24.6 30.6 7.4 30.6 7.4 27.4 Z'))
    p.rect('#5ad8ff', 9.4, 9.4, 13.2, 16.4)
    // Same corner and height as the window below it, but 3 wide: a strip of light along its left
    // side.
    p.rect('#c8f4ff', 9.4, 9.4, 3, 16.4)
    bolt(p, '#ffffff', 16.4, 17.6, 15.4, '#104878')
  },
} satisfies Record<string, IconPainter>

export const OTHER = {
  red: (p) => diamond(p, '#5c1024', '#f04050', '#c02038', '#ffa0a0'),
  blue: (p) => diamond(p, '#14245c', '#4a80f8', '#2850c0', '#a8d0ff'),
  gem: (p) => {
    diamond(p, '#6c3c08', '#ffb424', '#d88410', '#fff0a0')
    sparkle(p)
    fine(p, () => star4(p, '#ffffff', 6, 26, 2.6, 0.8))
  },
  trash: (p) => {
    bag(p, '#7a8a6a', '#54644c', '#b4c4a0', '#e8503c')
    // Somebody had fish.
    thick(p, '#f4f4e8', [13.4, 22.4, 21.6, 22.4], 1.3)
    for (const x of [15.2, 17.6]) thick(p, '#f4f4e8', [x, 20.2, x, 24.6], 1.1)
    p.poly('#f4f4e8', [21, 19.8, 25, 22.4, 21, 25])
  },
  // The same sack as the ordinary trash in other colours, so a change to `bag` alters both.
  goldTrash: (p) => {
    bag(p, '#ffc838', '#d08818', '#fff4b8', '#c83c50')
    star4(p, '#ffffff', 17.6, 21.4, 5, 1.4)
    sparkle(p)
  },
} satisfies Record<string, IconPainter>
