// Pictures of the advanced items that strike: blades, guns, fires and bombs.
import { ball, disc, fine, slab, solid, star4, thick } from '../../../art/icons/kit.ts'
import type { IconPainter } from '../../../art/icons/raster.ts'
import type { Pen } from '../../../art/pen.ts'
import { blade, bolt, corners, curve, GOLD, NIGHT, rod, STEEL, STEEL_LOW, starPoints } from './shapes.ts'

/** A hilt at the lower left end of a blade that rises to the right. */
function hilt(p: Pen, grip: string, guard: string, x: number, y: number): void {
  // The grip runs down to the left at 45 degrees and the guard crosses it at a right angle, so
  // this fits only blades that rise at about that slope. Call it after `blade`, whose foot the
  // guard is to cover.
  rod(p, grip, [x - 5.4, y + 5.4, x, y], 2.6)
  rod(p, guard, [x - 3.4, y - 3.4, x + 3.4, y + 3.4], 2.4)
  disc(p, guard, x - 6, y + 6, 1.8)
}

/** A barrel with its lit upper side, from one end to the other. */
function barrel(p: Pen, col: string, shine: string, at: readonly [number, number, number, number], half: number): void {
  solid(p, col, slab(...at, half))
  const [x0, y0, x1, y1] = at
  // The shine is moved straight up, whatever the slope of the barrel, and scales with it: for a
  // `half` of 2.5 it lies 1.5 units higher and is 1.25 wide.
  thick(p, shine, [x0, y0 - half * 0.6, x1, y1 - half * 0.6], half * 0.5)
}

/**
 * As the painters overlap their shapes on purpose, moving a call within one can uncover an end or
 * a seam that a later shape hides.
 */
export const WEAPONS = {
  firestorm: (p) => {
    // A whirl of fire, wide at the top.
    solid(p, '#d83818', curve('M2 6 C4 1 28 1 30 6 C30 12 24 14 22 18 C20 22 21 26 15 30.6 C16 26 11 24 10 19 C9 14 3 12 2 6 Z'))
    // From here on the fire goes from dark to bright, each paler shape smaller than the red one
    // beneath it.
    p.poly('#ff7c24', curve('M4.6 5.6 C8 2.4 24 2.4 27.4 5.6 C26 9 12 11 8 9.6 C6 8.6 5 7.4 4.6 5.6 Z'))
    p.poly('#ff7c24', curve('M9.6 12.6 C14 14.6 21 13 24.4 11 C22.6 15 17 18 12 17.4 Z'))
    p.poly('#ffb838', curve('M11.8 20 C15 21 18.4 19.8 20.4 18.6 C19.4 22 16.8 24 13.4 23.6 Z'))
    p.poly('#ffe878', curve('M8 5.4 C11 3.8 20 3.8 23 5.2 C20 7 11 7.4 8 5.4 Z'))
    p.poly('#ffe878', curve('M13 13.8 C16 14.4 19 13.6 21 12.8 C19 15.2 16 16 13 13.8 Z'))
  },
  catapult: (p) => {
    // A fork with a charge between its arms.
    rod(p, '#8c6cd8', [16, 30, 16, 20], 4.4)
    // The arms mirror each other about x 16, as 6.4 and 25.6 or 5 and 27 do. Both start at the top
    // of the handle and cover its end.
    rod(p, '#8c6cd8', [16, 20, 6.4, 13, 5, 4.4], 4)
    rod(p, '#b89cff', [16, 20, 25.6, 13, 27, 4.4], 4)
    thick(p, '#5ad8ff', [5, 5.4, 11, 9.6], 1.8)
    thick(p, '#5ad8ff', [27, 5.4, 21, 9.6], 1.8)
    // The ball spans x 10.6 to 21.4, which hides the inner ends of the two strings at 11 and 21.
    ball(p, '#48c8ff', 16, 9.6, 5.4)
    for (const x of [5, 27]) p.ell('#ffffff', x, 4, 1.6, 1.6)
  },
  starChase: (p) => {
    // All three trails end at (20, 12), close to the middle of the star, which is painted later
    // and hides where they meet.
    for (const [x, y, w, col] of [
      [3, 19, 3, '#3c9cf0'],
      [4, 27, 4, '#7cd8ff'],
      [12, 29, 3, '#3c9cf0'],
    ] as const)
      thick(p, col, [x, y, 20, 12], w)
    solid(p, GOLD, starPoints(20.4, 11.6, 5, 11, 5.2, 0.5))
    // The pale star sits 0.6 units up and to the left of the golden one, so more gold shows at the
    // lower right, like a shadow.
    p.poly('#fff4b8', starPoints(19.8, 11, 5, 6, 2.8, 0.5))
  },
  starBlade: (p) => {
    solid(p, '#ffcf4a', starPoints(21, 11, 5, 10.6, 5, 0.1))
    p.poly('#fff4b8', starPoints(21, 11, 5, 6, 3, 0.1))
    // Runs 18.8 units to the right and 18.8 up, the slope that `hilt` is made for. With a `half`
    // of 3 the blade starts to narrow 4.8 units before its point.
    blade(p, ['#f4f8ff', '#94a4c8'], [9.6, 22.4], [28.4, 3.6], 3)
    hilt(p, '#8c3c24', '#f0603c', 9, 23)
  },
  weaponMaster: (p) => {
    // The gun comes first, so that the sword crosses in front of it.
    barrel(p, '#a88cf0', '#e4d8ff', [6, 6.6, 22, 22.6], 3)
    solid(p, '#6c4cb8', [21, 18, 27.6, 24.6, 24.4, 30, 17, 23])
    p.ell(NIGHT, 5, 5.6, 1.7, 1.7)
    blade(p, [STEEL, STEEL_LOW], [11, 21], [28.6, 3.4], 2.7)
    hilt(p, '#8c3c24', GOLD, 10, 22)
  },
  chainsaw: (p) => {
    // Teeth first, so that the bar lies on them.
    for (let i = 0; i < 5; i++) {
      // Teeth start at x 15, 18.2, 21.4, 24.6 and 27.8. Their roots at y 12 and 20 lie inside the
      // bar, which reaches from 11 to 21, so the tips stand out by 3.4 units on both sides.
      const x = 15 + i * 3.2
      p.poly('#ffffff', [x, 12, x + 1.4, 7.6, x + 3, 12])
      p.poly('#ffffff', [x, 20, x + 1.6, 24.4, x + 3, 20])
    }
    solid(p, STEEL, curve('M12 11 L27 11 C31.6 11 31.6 21 27 21 L12 21 Z'))
    p.rect(STEEL_LOW, 13, 15, 14, 2.4)
    // The housing reaches to x 15.4 and so covers the left end of the bar, which begins at 12.
    solid(p, '#f0642c', curve('M2 12 C2 9 5 8 8 8 L15.4 8 L15.4 25 L4 25 C2.6 25 2 23 2 21 Z'))
    p.rect('#ffb07c', 4, 9.6, 10, 2.4)
    thick(p, NIGHT, [4.6, 7, 6.6, 3.4, 13.6, 3.4, 14.6, 7], 2.4)
    disc(p, '#ffe060', 8.8, 17.6, 3)
  },
  bloodlust: (p) => {
    // A grin that is mostly teeth.
    solid(p, '#d81c38', curve('M1.8 11 C8 5 12 9.6 16 9.6 C20 9.6 24 5 30.2 11 C29 22 24 27.6 16 27.6 C8 27.6 3 22 1.8 11 Z'))
    p.poly('#ff7484', curve('M4 11 C8 7.4 12 11.6 16 11.4 C20 11.6 24 7.4 28 11 C24 10.6 20 13 16 13 C12 13 8 10.6 4 11 Z'))
    p.poly('#3c0818', curve('M5 13 C10 13 12 14.4 16 14.4 C20 14.4 22 13 27 13 C25.4 20 22 23.6 16 23.6 C10 23.6 6.6 20 5 13 Z'))
    // The fangs cover x 6.6 to 12 and 20 to 25.4, mirrored about the middle; the small teeth of
    // the next line fill the space between them.
    for (const x of [6.6, 20]) p.poly('#ffffff', [x, 13.2, x + 5.4, 14, x + 2.9, 21.6])
    for (const x of [12.6, 16.4]) p.poly('#ffffff', [x, 14.2, x + 3, 14.2, x + 1.5, 17])
  },
  kinetic: (p) => {
    // Each streak rises by a tenth of its length: the first goes from (3, 15) to (10, 14.3). They
    // come before the blade, so that it passes over them.
    for (const [x, y, length] of [
      [3, 15, 7],
      [5, 9, 9],
      [11, 4.6, 8],
    ] as const)
      thick(p, '#ffffff', [x, y, x + length, y - length * 0.1], 1.6)
    blade(p, ['#5cf0e0', '#1ca0b4'], [12, 20], [29, 3], 3.4)
    // The middle line of the blade has x + y = 32 and this one 31.4, so it lies a little towards
    // the lit side. It also stops short of the point.
    thick(p, '#ffffff', [13, 18.4, 25.6, 5.8], 1.6)
    hilt(p, '#3c3c5c', '#c8d0e4', 10.6, 21.4)
  },
  railgun: (p) => {
    barrel(p, '#7c5cd0', '#cdbcff', [4, 20, 25, 5], 2.5)
    // The second barrel is the first one moved by (5, 7). That is square to its direction (21,
    // -15), since 21 × 5 - 15 × 7 = 0, so the two lie side by side with the beam between them.
    barrel(p, '#7c5cd0', '#cdbcff', [9, 27, 30, 12], 2.5)
    thick(p, '#48c8ff', [9, 21.4, 29, 7.2], 3)
    thick(p, '#ffffff', [10, 20.8, 29, 7.2], 1.2)
    // The stock covers the rear ends of both barrels, hence its place after them.
    solid(p, '#3c2c74', curve('M2 20 L8 16 L14.6 25.4 L8.6 29.8 Z'))
    p.ell('#ff6a8c', 8, 22.8, 1.7, 1.7)
  },
  antiSat: (p) => {
    // A satellite in the sights.
    thick(p, '#ff4c5c', [16, 1.4, 16, 7], 2.6)
    // The four marks leave the middle free for the satellite.
    thick(p, '#ff4c5c', [16, 25, 16, 30.6], 2.6)
    thick(p, '#ff4c5c', [1.4, 16, 5, 16], 2.6)
    thick(p, '#ff4c5c', [27, 16, 30.6, 16], 2.6)
    solid(p, '#3c7cf0', slab(7, 22.4, 12.4, 18.2, 3.6))
    solid(p, '#3c7cf0', slab(19.6, 13.8, 25, 9.6, 3.6))
    for (const [x, y] of [
      [9.8, 20.4],
      [22.4, 11.6],
    ] as const)
      thick(p, '#bcdcff', [x - 1.4, y - 1.8, x + 1.4, y + 1.8], 1)
    // The body comes after both panels and laps over their inner ends, so that no gap shows at the
    // joints.
    solid(p, '#f0ecff', slab(12.4, 18.8, 19.6, 13.2, 3.8))
    disc(p, GOLD, 16, 16, 2.2)
  },
  disarm: (p) => {
    // The weapon stays, its point goes.
    blade(p, [STEEL, STEEL_LOW], [23, 15], [27.4, 1.6], 3)
    // The stump keeps a jagged end on the right, where the blade has snapped.
    solid(p, STEEL, [9.4, 17.4, 14.6, 22.6, 19.6, 17.6, 16.6, 16.6, 17, 13.4, 14, 12.8])
    hilt(p, '#6c4cb8', '#a88cf0', 10.4, 21.6)
    // The burst comes after the stump and the flying point, since it has to cover the break
    // between them.
    solid(p, '#ffd040', starPoints(19, 13.4, 7, 6.6, 2.8), '#8c3c14')
    p.poly('#ffffff', starPoints(19, 13.4, 7, 3.4, 1.7))
  },
  grenade: (p) => {
    solid(p, '#508c3c', curve('M16 9 C25 9 27.4 15 26.4 21 C25 27.4 21 30 16 30 C11 30 7 27.4 5.6 21 C4.6 15 7 9 16 9 Z'))
    p.poly('#8ccc5c', curve('M8 18 C7.6 13 11 11 15 11 L15 14 C12 14 10.6 15 10.4 18 Z'))
    for (const y of [16.4, 22.6]) thick(p, '#28502c', [6.6, y, 25.4, y], 1.4)
    for (const x of [12.4, 19.6]) thick(p, '#28502c', [x, 11, x, 28.6], 1.4)
    solid(p, '#a8b0c0', [12, 4.6, 20, 4.6, 20.4, 9.6, 11.6, 9.6])
    thick(p, '#dce4f0', [18, 4, 24.6, 5, 28, 12], 2.4)
    p.ell(GOLD, 8.4, 6, 4.2, 4.2)
    // The hole of the ring is painted in the dark colour and not cut out, so the background
    // doesn't show through it.
    p.ell(NIGHT, 8.4, 6, 2.1, 2.1)
  },
  warhead: (p) => {
    // Both fins begin at the middle line, x 16. The hull, from 10 to 22, is painted over them and
    // leaves only their outer parts in sight.
    for (const x of [5.6, 26.4]) solid(p, '#f06030', [16, 17, x, 25, x, 30, 16, 26.4])
    solid(p, '#eceef8', curve('M10 27.4 L10 14 C10 8 13 4 16 1.4 C19 4 22 8 22 14 L22 27.4 Z'))
    p.poly('#a4acc8', curve('M18.4 4.4 C21 8 22 10 22 14 L22 27.4 L18 27.4 Z'))
    p.poly('#e83c48', curve('M10.4 11 C11 7 13.6 3.6 16 1.4 C18.4 3.6 21 7 21.6 11 Z'))
    disc(p, '#ffd040', 16, 17.6, 4)
    for (const turn of [0, 1, 2]) {
      // Six corners lie 60 degrees apart, and only the first two are used, so each wedge is 60
      // degrees wide. A step of 2.094 radians is about 120 degrees, which leaves gaps as wide as
      // the wedges. The first one begins straight up, at (16, 13.8).
      const [x1, y1, x2, y2] = corners(16, 17.6, 6, 3.8, -Math.PI / 2 + turn * 2.094) as [number, number, number, number]
      p.poly(NIGHT, [16, 17.6, x1, y1, x2, y2])
    }
    p.poly('#ffb030', [12.4, 28, 19.6, 28, 16, 31.6])
  },
  furyFist: (p) => {
    for (const [x, y] of [
      [5, 5],
      [16, 2],
      [27, 5],
    ] as const)
      thick(p, '#ff9c2c', [x, y, 16 + (x - 16) * 0.6, 9], 2.6)
    solid(
      p,
      '#e8443c',
      curve(
        'M4.6 12 C4.6 8 8 7.4 10 8.4 C11 6.4 15 6.4 16 8 C17.4 6.4 21 6.6 22 8.6 C25 7.6 27.6 9 27.6 13 L27 20 C26 24 24 25 23 25.6 L23 30 L9.6 30 L9.6 25 C6 22.6 4.6 18 4.6 12 Z',
      ),
    )
    p.poly('#ff9c8c', curve('M6.4 12.4 C6.6 10 8.6 9.8 9.6 10.4 L9.6 15 L6.4 15 Z'))
    for (const x of [10.4, 16, 21.8]) thick(p, '#7c1424', [x, 9.4, x, 15.6], 1.3)
    thick(p, '#7c1424', [6.6, 17, 21, 17, 21.6, 20.6, 13, 21.4], 1.5)
    p.rect('#ffd471', 9, 26.4, 14.6, 3.4)
  },
  matter: (p) => {
    // One core becomes two.
    for (const [x, y, dx, dy] of [
      [9.4, 20, -6, 7],
      [22.6, 12, 6, -7],
    ] as const) {
      // The trail starts at the centre of its core, so the ball has to follow it. The two cores
      // are each other's mirror image through (16, 16).
      thick(p, '#8cf0a0', [x, y, x + dx, y + dy], 2)
      ball(p, '#f04c8c', x, y, 6)
    }
    thick(p, '#ffffff', [5, 4.6, 13, 13.6, 19, 18.4, 27, 27.4], 2.2)
    star4(p, '#fff4a0', 16, 16, 7.6, 2)
    for (const [x, y] of [
      [6, 8],
      [26, 24],
    ] as const)
      disc(p, '#5ad8ff', x, y, 2)
  },
  wormhole: (p) => {
    disc(p, '#5c2ca8', 16, 16, 14.2)
    for (const [r, w, col, turn] of [
      [11.4, 3.6, '#a868ff', 0.2],
      [7.6, 3, '#e0b8ff', 2.4],
    ] as const)
      for (let arm = 0; arm < 2; arm++) {
        const points: number[] = []
        for (let i = 0; i <= 10; i++) {
          // Ten steps of 0.24 sweep an arm through 2.4 radians, while its reach falls to 0.6 of
          // `r`: from 11.4 to 6.84 for the outer pair, from 7.6 to 4.56 for the inner one.
          const angle = turn + arm * Math.PI + i * 0.24
          const reach = r * (1 - i * 0.04)
          points.push(16 + Math.cos(angle) * reach, 16 + Math.sin(angle) * reach)
        }
        thick(p, col, points, w)
      }
    // With a radius of 4.6 the hole covers the tips of the inner arms.
    p.ell('#140824', 16, 16, 4.6, 4.6)
    star4(p, '#ffffff', 16, 16, 3.4, 1)
  },
  tooth: (p) => {
    solid(
      p,
      '#fbf8f0',
      curve(
        'M5 11 C4 3 11 2 16 5 C21 2 28 3 27 11 C26.6 17 25 18 24.4 23 C23.8 30 19.6 31.4 18.6 24 C18 20 14 20 13.4 24 C12.4 31.4 8.2 30 7.6 23 C7 18 5.4 17 5 11 Z',
      ),
    )
    // The shade follows the right edge of the tooth with nearly the same curve; change the outline
    // and this has to change too.
    p.poly('#c0bcd4', curve('M27 10 C26.6 17 25 18 24.4 23 C23.8 29 20.6 30 19.4 25.4 C23 22 23 14 27 10 Z'))
    thick(p, '#ffffff', [8.4, 8.4, 10.6, 6.2], 2.2)
    // An old grudge.
    thick(p, '#e84c5c', [12.4, 9, 15.4, 12, 13.4, 14.6, 17, 17.4], 1.7)
  },
  anyDie: (p) => {
    // This dark hexagon is a little larger than the three faces together and shows around them and
    // in the seams. The faces meet at (16, 17).
    p.poly('#8a6420', [16, 3, 28, 10, 28, 23, 16, 30, 4, 23, 4, 10])
    p.poly('#ffd471', [16, 4, 27, 10.5, 16, 17, 5, 10.5])
    p.poly('#e8b840', [5, 11, 16, 17, 16, 29, 5, 22.5])
    p.poly('#c8962c', [27, 11, 16, 17, 16, 29, 27, 22.5])
    p.ell('#ffffff', 16, 10, 1.6, 1.2)
    for (const x of [10, 22]) p.ell('#5a3a10', x, 18, 1.4, 1.4)
  },
  perpetual: (p) => {
    // An endless loop with a spark that never stops.
    for (const [col, w] of [
      [NIGHT, 6.8],
      ['#2c9ce8', 4.6],
      ['#8ce8ff', 1.5],
    ] as const) {
      // One full turn in 32 steps, whose last point falls on the first and closes the loop. The
      // curve starts at (28.6, 16) and goes through the centre at a quarter and at three quarters
      // of the turn, which makes a figure eight.
      const points: number[] = []
      for (let i = 0; i <= 32; i++) {
        const angle = (i * Math.PI) / 16
        const bend = 1 + Math.sin(angle) ** 2
        points.push(16 + (12.6 * Math.cos(angle)) / bend, 16 + (17 * Math.sin(angle) * Math.cos(angle)) / bend)
      }
      // Each pass lays the whole loop over the wider one before it, so the dark rim doesn't cut
      // through the crossing.
      thick(p, col, points, w)
    }
    disc(p, '#fff0a0', 26, 12.6, 2.8)
    fine(p, () => star4(p, '#ffffff', 26, 12.6, 4.6, 1))
    // With a rim colour the bolt gets an outline, which keeps the white apart from the pale loop
    // at the crossing.
    bolt(p, '#ffffff', 16, 16, 9, '#14508c')
  },
} satisfies Record<string, IconPainter>
