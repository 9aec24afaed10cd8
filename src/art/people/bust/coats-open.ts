// Garments of the bust that hang open or off the shoulders: capes, vests, jackets.
import { dark, light } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Look } from '../look.ts'
import { type PaletteTones, wornColour } from '../palette.ts'
import { both, line, lozenge, mirror, ribbon } from '../shapes.ts'
import { BARE_SHADE, bandOf, GOLD, NECK_BASE, partOf, standing } from './coat-parts.ts'

/**
 * A look with a sleeve colour gets the cape over a sleeved garment, the others get it over a
 * strapped dress. The colour is handed on as an argument, so the callee receives a string that is
 * known to be set.
 */
export function bustCape(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  if (look.sleeve) sleevedCape(p, tones, look, shoulders, look.sleeve)
  else dressCape(p, tones, look, shoulders)
}

function dressCape(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, trim } = tones
  const lining = look.lining || trim
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  p.poly(skinSh, [49, 50.5, 59, 55, 62, 64, 50, 64])
  p.poly(innerSh, [15, 64, 17, 57, 23, 55, 32, 59.4, 41, 55, 47, 57, 49, 64])
  // The same outline as the line above, drawn in by about one unit, so the darker colour remains
  // as a rim along the top.
  p.poly(inner, [16, 64, 18, 57.8, 23, 56.1, 32, 60.5, 41, 56.1, 46, 57.8, 48, 64])
  for (const x of [22, 27, 37, 42]) p.rect(innerSh, x - 0.4, 58.6, 0.8, 5.4)
  both([26.4, 45.6, 29, 45.6, 44.2, 58.4, 41.4, 58.4], (strap) => {
    p.poly(innerSh, strap)
    // The straps cross the middle, so only the first point tells them apart: it is 26.4 for the
    // one that starts at the left and 37.6 for its mirror image. A test on a later point such as
    // 44.2 would pick the wrong highlight.
    line(p, inner, strap[0]! < 32 ? [27.7, 45.6, 42.8, 58.4] : [36.3, 45.6, 21.2, 58.4], 1.3)
  })
  // Has to follow the straps: they start at y = 45.6 and the band reaches down to 46, which hides
  // their upper ends.
  const band = [26.2, 42.4, 37.8, 42.4, 37.8, 46, 26.2, 46]
  p.poly(inner, band)
  partOf(p, innerSh, band, 34, 38)
  p.ell(dark(GOLD, 0.3), 32, 50.4, 2.2, 1.6)
  p.ell(skin, 32, 50.1, 1.4, 0.9)
  // The lining goes down before the cape's outer colour, which is narrower and leaves the lining
  // visible towards the middle.
  capeSides(p, lining)
  both([2, 64, 5, 55, 12, 51.4, 12.4, 52.8, 7.6, 56.4, 5.6, 64], (face) => p.poly(top, face))
  // Drawn once and not mirrored, so the raised collar stands at the viewer's left only.
  p.poly(top, [19.6, 50.6, 20.4, 44, 25, 40.4, 24.6, 49])
  p.poly(light(top, 0.2), [21.8, 42.9, 25, 40.4, 24.9, 43])
}

/**
 * Shared by both capes. Each of them paints its outer faces after this call; the other order would
 * let the lining cover them.
 */
function capeSides(p: Pen, lining: string): void {
  both([2, 64, 5, 55, 12.6, 51.4, 15, 56.6, 16.4, 64], (side) => p.poly(lining, side))
  both(lozenge(10, 57.5, 1.2, 1.6), (mark) => p.poly(dark(lining, 0.2), mark))
  both(lozenge(8, 61.5, 1.2, 1.6), (mark) => p.poly(dark(lining, 0.2), mark))
}

/**
 * The sleeve colour takes the place of bare skin on the shoulders, so skin has to be painted again
 * at the neck. The collar flaps follow and overlap the foot of that block.
 */
function sleevedCape(p: Pen, tones: PaletteTones, look: Look, shoulders: Points, sleeve: string): void {
  const { skin, skinSh, top, trim } = tones
  p.poly(sleeve, shoulders)
  p.poly(dark(sleeve, 0.14), BARE_SHADE)
  const seam = dark(sleeve, 0.12)
  for (const x of [26, 38]) p.rect(seam, x - 0.4, 54, 0.8, 10)
  p.rect(seam, 31.6, 53, 0.8, 11)
  p.rect(skin, 27, 40, 10, 8.6)
  p.rect(skinSh, 27, 40, 10, 4)
  both([23.4, 48, 27.6, 48, 32, 52, 27, 55], (flap) => {
    p.poly(sleeve, flap)
    bandOf(p, dark(sleeve, 0.16), flap, 52.4, 55)
  })
  const harness = wornColour(look, 'chestharness', '#5a3a24')
  if (harness) {
    p.rect(harness, 18, 56.6, 28, 1.4)
    // Each upright ends where the chest strap begins, at 49 + 7.6 = 56.6.
    for (const x of [25.6, 37.6]) p.rect(harness, x, 49, 1, 7.6)
  }
  capeSides(p, look.lining || trim)
  both([2, 64, 5, 55, 12, 52.6, 13, 54, 8.6, 57.4, 6.6, 64], (face) => p.poly(top, face))
  // The second x allows for the width as well: 64 - 10 - 1.2 = 52.8.
  for (const x of [10, 52.8]) p.snap(trim, x, 55.4, 1.2, 1.4)
}

export function bustVyrnvest(p: Pen, { skin, skinSh, inner, top, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const neck = look.neck && look.neck !== 'none' ? look.neck : inner
  const lining = look.lining || trim
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const suit = [23, 48.4, 41, 48.4, 43, 55, 44, 64, 20, 64, 21, 55]
  p.poly(inner, suit)
  partOf(p, dark(inner, 0.25), suit, 38, 45)
  p.poly(light(inner, 0.18), [23, 58.6, 24, 54.6, 28, 53.8, 27, 57.6])
  const collar = [25.4, 38.6, 38.6, 38.6, 40.6, 49.6, 32, 52.6, 23.4, 49.6]
  p.poly(neck, collar)
  partOf(p, light(neck, 0.15), collar, 23, 28.6)
  both([10.6, 64, 12, 53, 18, 49, 21.6, 49, 23.4, 64], (panel, side) => {
    p.poly(top, panel)
    // Lets the details be written once, for the left half, and reflected for the right one. The
    // panel itself arrives already mirrored and must not go through this again.
    const own = (points: Points): Points => (side < 0 ? points : mirror(points))
    // Shares the panel's inner edge, from (21.6, 49) to (23.4, 64), as the shade below shares its
    // outer edge. A change to the panel's points has to be repeated in both.
    p.poly(lining, own([19.6, 49, 21.6, 49, 23.4, 64, 21.2, 64]))
    p.poly(dark(top, 0.16), own([10.6, 64, 12, 53, 14.4, 51.4, 13.2, 64]))
  })
  p.poly(lining, [29.4, 56, 34.6, 56, 32, 64])
  // Covers just the left half of the triangle, up to x = 32, so that side looks lit.
  p.poly(light(lining, 0.4), [29.4, 56, 32, 56, 32, 64])
}

export function bustOpenvest(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, topSh, trim } = tones
  const lining = look.lining || trim
  p.poly(skin, shoulders)
  p.poly(skinSh, [50, 50.5, 58, 53, 63, 57, 64, 64, 54, 64, 51, 56])
  const shirt = [22, 48.8, 27, 48.8, 32, 53.6, 37, 48.8, 42, 48.8, 46, 56, 47, 64, 17, 64, 18, 56]
  p.poly(inner, shirt)
  partOf(p, innerSh, shirt, 40, 48)
  both([9.8, 64, 11.4, 53, 18, 49, 23.4, 49, 26.4, 64], (panel, side) => {
    // Chosen once per side, so the panel and the raised collar below keep the same tone.
    const colour = side < 0 ? topSh : top
    const own = (points: Points): Points => (side < 0 ? points : mirror(points))
    p.poly(colour, panel)
    p.poly(lining, own([21.4, 49, 23.4, 49, 26.4, 64, 24, 64]))
    p.poly(colour, own([18.8, 50, 19.6, 42, 22.6, 38.6, 24.4, 41.4, 24, 50]))
    // Ends in the same two points as the collar piece before it but starts further in, which
    // leaves the outer colour as a border on the outer side.
    p.poly(lining, own([21.8, 50, 22.2, 43, 23.2, 40.4, 24.4, 41.4, 24, 50]))
  })
}

/**
 * The shoulders stay bare: the coat only begins at about y = 57, low on the arms. The dress is
 * painted twice, the second time slightly smaller, to keep a darker rim.
 */
export function bustOffcoat(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, trim } = tones
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const dress = [23, 48.6, 41, 48.6, 45, 55, 47.4, 64, 16.6, 64, 19, 55]
  p.poly(innerSh, dress)
  const face = [23.6, 49.4, 40.4, 49.4, 44.2, 55.4, 46.6, 64, 17.4, 64, 19.8, 55.4]
  p.poly(inner, face)
  partOf(p, innerSh, face, 41, 48)
  const collar = standing(p, inner, [26, 38, 40.4], [25.2, 38.8, 49.4])
  partOf(p, innerSh, collar, 34.4, 39)
  both([1.6, 64, 3, 57.8, 10.4, 56.6, 12.6, 64], (lining) => p.poly(look.lining || trim, lining))
  // Its upper edge lies one unit below the lining's, 57.6 against 56.6, so the lining shows as a
  // thin band above it. Swapping the two calls would cover part of the coat instead.
  both([1.6, 64, 2.6, 59, 11, 57.6, 13.4, 64], (coat) => p.poly(top, coat))
  both([6, 64, 7.2, 59, 8.6, 64], (fold) => p.poly(innerSh, fold))
}

export function bustCrop(p: Pen, { top, topSh, skin, inner, trim }: PaletteTones, look: Look, shoulders: Points): void {
  p.poly(top, shoulders)
  p.poly(topSh, [62, 64, 59, 55, 53, 52, 51.5, 64])
  for (const at of [(x: number) => x, (x: number) => 64 - x]) {
    p.ell(light(top, 0.12), at(8), 59, 5.6, 4.6)
    // Smaller and set inwards and down from the lighter ellipse, which leaves a light rim at the
    // outer and upper side. Because `at` reflects both centres, the rim faces outwards on either
    // side.
    p.ell(top, at(8.6), 60, 5, 4)
  }
  p.rect(skin, 22, 49, 20, 9)
  const shirt = [22.6, 50.6, 27, 50.6, 32, 54, 37, 50.6, 41.4, 50.6, 43, 57, 43, 64, 21, 64, 21, 57]
  p.poly(inner, shirt)
  partOf(p, dark(inner, 0.12), shirt, 38, 44)
  p.poly('#1e1c24', [27, 49, 29, 49, 30.4, 52, 28.4, 52])
  p.rect('#b8bcd8', 28, 58, 8, 3)
  p.snap('#5a6ae0', 30.6, 58.6, 3, 1)
  // Comes before the fronts, which cover its outer part. At the hem the strip reaches x = 23.4 and
  // the front 20, so 3.4 units of lining remain visible.
  both([17, 50, 20.4, 50, 23.4, 64, 14.6, 64], (strip) => p.poly(look.lining || trim, strip))
  both([4, 64, 6, 54, 12, 51, 17.4, 51, 20, 64], (front) => p.poly(top, front))
  both([13, 51, 17, 47.6, 23, 46, 24.6, 49, 19, 52.6], (fur) => p.poly(trim, fur))
  // Adds tufts along the fur's upper edge, rising towards the neck: from (14, 48.8) to (21.8, 47)
  // at the left, and the same heights at 64 - x.
  for (let i = 0; i < 4; i++) {
    const x = 14 + 2.6 * i
    p.ell(trim, x, 48.8 - 0.6 * i, 2, 1.8)
    p.ell(trim, 64 - x, 48.8 - 0.6 * i, 2, 1.8)
  }
  p.ell('#d8dce4', 51, 58.6, 2.2, 2.2)
  p.ell('#e888c0', 51, 58.6, 1.2, 1.2)
}

export function bustBunnyvest(p: Pen, { skin, skinSh, inner, innerSh, top }: PaletteTones, look: Look, shoulders: Points): void {
  const fur = look.lining || '#f4f2ee'
  const print = look.print || '#f6eef2'
  const chain = look.chain || '#d8a830'
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const shirt = [22, 50, 42, 50, 44.4, 64, 19.6, 64]
  p.poly(inner, shirt)
  partOf(p, innerSh, shirt, 40, 45)
  p.rect(skin, 27.6, 49.6, 8.8, 2)
  for (const [x, y, r] of [
    [33, 58.6, 2.6],
    [36.4, 57.6, 2.4],
    [39.4, 58.8, 2.2],
    [36, 60.4, 2.6],
  ]) {
    p.ell(print, x!, y!, r!, 0.8 * r!)
  }
  // These two dots take the shirt's colour, so they look like holes in the print and have to
  // follow it.
  p.ell(inner, 35, 58.8, 0.7, 0.7)
  p.ell(inner, 37.6, 58.8, 0.7, 0.7)
  both([11.4, 64, 12.4, 55, 18, 50.6, 21.6, 50.6, 23.6, 64], (panel, side) => {
    const colour = side < 0 ? top : dark(top, 0.22)
    p.poly(colour, panel)
    p.clipPoly(panel, () => {
      // The stripes run from x = 8 to 56, across both panels and the shirt between them; the clip
      // limits them to the current panel. Their colour comes from `top` on both sides, so on the
      // darker right panel they are the lighter tone.
      for (let i = 0; i < 5; i++) p.rect(dark(top, 0.12), 8, 53 + 2.6 * i, 48, 0.5)
    })
    const lapel =
      side < 0 ? [20.4, 51.4, 21.4, 48.4, 26.8, 47.8, 25.6, 50.8] : mirror([20.4, 51.4, 21.4, 48.4, 26.8, 47.8, 25.6, 50.8])
    p.poly(colour, lapel)
    bandOf(p, light(colour, 0.25), lapel, 47, 48.9)
    for (let i = 0; i < 5; i++) {
      const x = 12.6 + 1.9 * i
      p.ell(fur, side < 0 ? x : 64 - x, 55.4 - 1.1 * i, 1.9, 1.7)
    }
  })
  // Half a sine wave makes the chain sag: the first and last links sit at y = 50.2, those in the
  // middle at about 51.7. The divisor 5 is the last index, so it must change with the number of
  // links.
  for (let i = 0; i < 6; i++) p.ell(chain, 27.2 + 1.9 * i, 50.2 + 1.6 * Math.sin((i * Math.PI) / 5), 0.8, 0.7)
}

export function bustHaori(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { trim, skin, skinSh, inner, innerSh, top, topSh } = tones
  const lining = look.lining || '#f2f2f4'
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const collar = standing(p, inner, [27.6, 36.4, 41.4], [27.2, 36.8, 50])
  partOf(p, innerSh, collar, 34, 37)
  p.rect(trim, 27.4, 41, 9.2, 1.4)
  const dress = [22, 49.4, 42, 49.4, 44.6, 64, 19.4, 64]
  p.poly(inner, dress)
  partOf(p, innerSh, dress, 40, 45)
  // Runs over the signs themselves, because the side is needed as a factor for the ribbon widths
  // as well as for the choice of half.
  for (const side of [-1, 1]) {
    const own = (points: Points): Points => (side < 0 ? points : mirror(points))
    line(p, trim, own([26.4, 49.6, 31.6, 58.4]), 1.2)
    p.rect(trim, side < 0 ? 20.4 : 42.4, 53.4, 1.2, 10.6)
    for (let i = 0; i < 4; i++) {
      const x = 26.4 + 1.3 * i
      p.ell(lining, side < 0 ? x : 64 - x, 47.6 + 1.6 * i, 1.4, 1)
    }
    // One edge serves three shapes: with (0, 64) put in front it closes into the sleeve, and alone
    // it guides the two ribbons.
    const upper = [0.6, 59.6, 5, 56.4, 11.4, 55.2, 15, 57.4, 16.4, 64]
    p.poly(side < 0 ? top : topSh, own([0, 64, ...upper]))
    // Reflecting the edge swaps its two sides, so the width's sign follows `side`: -1.6 at the
    // left and 1.6 at the right. The trim takes the opposite sign and runs along the other side of
    // the edge.
    ribbon(p, lining, own(upper), side * 1.6)
    ribbon(p, trim, own(upper), -side * 0.9)
  }
  // Sits where the two rows of lining meet near the middle, so it is painted after both halves are
  // done.
  p.poly(trim, lozenge(32, 52.5, 1.4, 1.9))
}

export function bustVolt(p: Pen, { skin, skinSh, inner, top }: PaletteTones, look: Look, shoulders: Points): void {
  const sleeve = look.sleeve || '#1e2024'
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  p.poly(inner, [23.4, 50, 40.6, 50, 42.4, 64, 21.6, 64])
  const vest = [25, 50.4, 39, 50.4, 39.8, 64, 24.2, 64]
  p.poly(top, vest)
  partOf(p, dark(top, 0.18), vest, 36, 40)
  p.rect(inner, 30.2, 55.4, 3.6, 8.6)
  p.rect('#f2f2f4', 30.8, 57.6, 2.4, 3)
  p.poly('#1e2024', [32.4, 57.8, 31.2, 59.3, 31.9, 59.3, 31.6, 60.5, 32.9, 58.9, 32.1, 58.9])
  for (const [x, y] of [
    [27, 54.4],
    [28.6, 57.4],
    [37, 54.4],
    [35.4, 57.4],
  ]) {
    p.ell(dark(top, 0.5), x!, y!, 0.9, 0.9)
  }
  both([1.4, 64, 3.4, 56, 10, 53.4, 15.4, 54.4, 17.6, 64], (arm, side) => {
    const at = (x: number): number => (side < 0 ? x : 64 - x)
    p.ell(dark(top, 0.2), at(24.4), 49.6, 3.6, 2.2)
    p.ell(top, at(24.4), 48.8, 3.2, 1.8)
    p.poly(sleeve, arm)
    // Reflection also swaps the bounds: 12.6 and 18 become 51.4 and 46, written with the smaller
    // one first.
    partOf(p, dark(sleeve, 0.2), arm, side < 0 ? 12.6 : 46, side < 0 ? 18 : 51.4)
    // Follows the arm so that the pad rests on it. The dark ellipse is larger and 0.8 lower than
    // the next, which leaves a shadow under the pad.
    p.ell(dark(top, 0.25), at(9.4), 55.8, 6.2, 3.2)
    p.ell(top, at(9.4), 55, 5.8, 2.8)
    p.ell('#34363e', at(5.4), 60.4, 2.8, 2.8)
    p.ell('#9a9ca6', at(5.4), 60.4, 1.5, 1.5)
    p.snap('#e8402a', at(5.4) - 0.4, 60, 0.8, 0.8)
  })
}

export function bustGyaru(p: Pen, { skin, skinSh, inner, top }: PaletteTones, look: Look, shoulders: Points): void {
  const collar = look.collarCol || '#f4f4f6'
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const shirt = [23.4, 51.4, 28, 53.4, 36, 53.4, 40.6, 51.4, 42, 64, 22, 64]
  p.poly(inner, shirt)
  partOf(p, dark(inner, 0.08), shirt, 38, 43)
  p.rect('#1c1c22', 24, 57, 16, 5.6)
  // Each bar leans to the left as it goes down: for 26.4 the top spans 27.4 to 29.4 and the foot
  // 26.2 to 28.2. The shirt's own colour makes the bars look cut out of the dark block.
  for (const x of [26.4, 30.6, 34.8]) p.poly(inner, [x + 1, 58.2, x + 3, 58.2, x + 1.8, 61.4, x - 0.2, 61.4])
  both([0.6, 64, 2, 56, 7, 52.4, 14.8, 55, 16.4, 64], (jacket, side) => {
    const own = (points: Points): Points => (side < 0 ? points : mirror(points))
    p.poly(top, jacket)
    // The shade reaches x = 17 at the hem and the jacket only 16.4, so it needs the clip. The
    // collar pieces below stay outside it, as the second one lies entirely off the jacket.
    p.clipPoly(jacket, () => p.poly(dark(top, 0.25), own([11.6, 54, 16, 54, 17, 64, 13, 64])))
    p.poly(collar, own([7, 52.4, 14.8, 54.2, 14.8, 55.6, 7, 54]))
    p.poly(collar, own([24.8, 46.6, 28.6, 48.6, 26, 51, 23.6, 49.4]))
  })
  p.snap('#c83040', 52, 57.4, 1.6, 1.6)
}
