// Garments of the bust that leave the shoulders bare.
import { dark, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Look } from '../look.ts'
import { type PaletteTones, wornColour } from '../palette.ts'
import { both, line, lozenge, mirror, petals, ribbon } from '../shapes.ts'
import { BARE_SHADE, bandOf, GOLD, NECK_BASE, partOf, standing } from './coat-parts.ts'

const LACE = '#f2eef0'

export function bustSleeveless(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top, topSh, topHi, trim } = tones
  // Here 'none' does not remove the collar; it is merely painted in the shaded inner colour.
  // bustBodice, by contrast, leaves its collar out.
  const neck = look.neck && look.neck !== 'none' ? look.neck : innerSh
  // Skin fills the whole shoulder outline first, since the garment covers just part of it. The
  // other garments here start the same way, and their shades and cloth rely on it.
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  p.poly(skinSh, [49, 50.5, 59, 55, 62, 64, 53, 64, 50.4, 56])
  // The helper both paints the collar and returns its outline, which the next line needs as a clip
  // for the lighter foot.
  const collar = standing(p, neck, [27.4, 36.6, 41], [27.4, 36.6, 49.4])
  bandOf(p, light(neck, 0.2), collar, 48.2, 49.4)
  const insert = [26.4, 49.2, 37.6, 49.2, 38.4, 51, 32, 57.4, 25.6, 51]
  p.poly(inner, insert)
  bandOf(p, dark(inner, 0.12), insert, 49, 50.4)
  // The neckline meets the insert's lowest point at 32 by 57.4. The trim below runs along these
  // same points, so the three have to move together.
  const vest = [23, 51, 25.6, 50.2, 32, 57.4, 38.4, 50.2, 41, 51, 45.6, 57, 47.2, 64, 16.8, 64, 18.4, 57]
  p.poly(top, vest)
  p.clipPoly(vest, () => {
    p.poly(topSh, [40, 50, 48, 50, 48, 64, 41.4, 64])
    line(p, topHi, [19.6, 60, 21, 56.4, 24, 53], 1)
    ribbon(p, trim, [25.6, 50.2, 32, 57.4], 1.4)
    // The right edge is the mirror image of the left, hence the negative width that keeps the trim
    // on the vest's side of the line.
    ribbon(p, trim, [38.4, 50.2, 32, 57.4], -1.4)
  })
  both([23.4, 47.6, 22.8, 52, 18.6, 54.6, 15.6, 53.2, 18, 49.4], (flare) => {
    p.poly(trim, flare)
    // A level band looks the same on both sides, so it needs no mirroring, unlike a slanted shade.
    bandOf(p, dark(trim, 0.14), flare, 52.2, 55)
  })
  p.rect(trim, 29.6, 58.4, 2.2, 5.6)
}

export function bustHalf(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top } = tones
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  p.poly(skinSh, BARE_SHADE)
  const sleeve = wornColour(look, 'blacksleeve', '#1e1c24')
  // A falsy colour means no sleeve. It is painted on the right arm alone, as this garment differs
  // from side to side.
  if (sleeve) {
    p.poly(sleeve, [50.4, 64, 52, 57, 59.4, 56, 62.6, 64])
    p.rect('#c8ccd4', 52, 60.4, 9.6, 0.9)
  }
  p.poly(inner, [32, 56.4, 38, 55, 44.4, 56, 46, 64, 32, 64])
  // The dots run from 33.4 to 43 along the top of the right half and break up its straight edge.
  for (let i = 0; i < 5; i++) p.ell(light(inner, 0.12), 33.4 + 2.4 * i, 56, 1.4, 1)
  p.poly(dark(inner, 0.25), [38, 64, 39, 58, 40, 64])
  const half = [17, 64, 18.6, 56, 24.6, 52.2, 29.4, 55, 32.4, 57, 32.4, 64]
  p.poly(innerSh, half)
  // Drawn by hand inside the shape before it, so that the shaded colour remains as a border.
  p.poly(top, [18, 64, 19.6, 56.6, 24.6, 53.4, 29, 56, 31.4, 57.6, 31.4, 64])
  p.rect(innerSh, 31.4, 57, 1, 7)
  const arm = [2, 64, 5, 55.6, 9.6, 55, 13, 64]
  p.poly(top, arm)
  partOf(p, innerSh, arm, 9.4, 14)
}

export function bustDoll(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top } = tones
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  const bodice = [16, 64, 17.6, 55.6, 25, 54.6, 32, 57.6, 39, 54.6, 46.4, 55.6, 48, 64]
  p.poly(inner, bodice)
  // The range ends at 49 although the bodice ends at 48; the clip cuts off the surplus, so such
  // limits need not be exact.
  partOf(p, innerSh, bodice, 41, 49)
  const diamonds = wornColour(look, 'diamonds', top)
  // Without a worn colour the wrapper still offers the top colour as the fallback, and the stones
  // are skipped when the result is falsy.
  if (diamonds) {
    for (const [x, y] of [
      [22, 60],
      [32, 62],
      [42, 60],
    ]) {
      p.poly(diamonds, lozenge(x!, y!, 1.8, 2))
    }
  }
  both([2, 64, 4, 57.4, 10.4, 55, 18, 55.4, 23.4, 64], (sleeve, side) => {
    p.poly(top, sleeve)
    // The strip is given in left-hand coordinates, so it is mirrored for the other sleeve, while
    // the sleeve itself arrives already mirrored.
    const strip = [16, 55.2, 18, 55.4, 23.4, 64, 20.8, 64]
    p.poly(light(top, 0.1), side < 0 ? strip : mirror(strip))
  })
  const frill = wornColour(look, 'shoulderfrill', LACE)
  if (frill) {
    for (let i = 0; i < 5; i++) {
      const y = i % 2 ? 54.8 : 55.4
      p.ell(frill, 4.6 + 3.2 * i, y, 1.8, 1.4)
      // The start 59.4 is 64 less 4.6 and the step is reversed, which makes this row the mirror of
      // the one on the left.
      p.ell(frill, 59.4 - 3.2 * i, y, 1.8, 1.4)
    }
  }
}

export function bustWrap(p: Pen, { skin, skinSh, top, inner, innerSh, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const neck = look.neck && look.neck !== 'none' ? look.neck : inner
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const bodice = [23.4, 49.4, 40.6, 49.4, 43.4, 55, 45, 64, 19, 64, 20.6, 55]
  p.poly(top, bodice)
  partOf(p, innerSh, bodice, 41, 46)
  line(p, innerSh, [26.4, 49.4, 38.8, 64], 2)
  const arm = [3, 64, 5, 57.8, 12.2, 57.2, 14.4, 64]
  p.poly(top, arm)
  // The gold bands reach from 2 to 15, past both edges of the arm, and take their slanted ends
  // from the clip.
  p.clipPoly(arm, () => {
    p.poly(innerSh, [2, 57, 5.4, 57, 5, 64, 2, 64])
    p.rect(GOLD, 2, 59.6, 13, 1)
    p.rect(GOLD, 2, 62.2, 13, 1)
  })
  p.poly(trim, [50, 64, 52, 57.6, 59.2, 58, 61.4, 64])
  const collar = [26.4, 39.6, 37.6, 39.6, 38.6, 48.6, 32, 51.4, 25.4, 48.6]
  p.poly(neck, collar)
  partOf(p, light(neck, 0.14), collar, 25, 28.6)
}

export function bustLeo(p: Pen, { skin, skinSh, top }: PaletteTones, _: Look, shoulders: Points): void {
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  p.poly(top, [19.6, 64, 19.8, 55.6, 24.6, 52.4, 32, 55, 39.4, 52.4, 44.2, 55.6, 44.4, 64])
  p.poly(light(top, 0.14), [21, 60, 21.4, 56.4, 25, 54, 29, 56, 26, 61])
  // This panel and its partner on the next line partly cover the light patch, leaving it visible
  // just above them.
  p.poly(top, [22.6, 64, 23.4, 57.4, 27, 55.4, 32, 57.4, 32, 64])
  p.poly(top, [41.4, 64, 40.6, 57.4, 37, 55.4, 32, 59, 32, 64])
  for (const side of [-1, 1]) line(p, '#1e1c28', [32 + side * 3.7, 47.6, 32 + side * 7.9, 54], 1)
  const sleeve = [2.4, 64, 5, 55.6, 11.6, 54.6, 14, 64]
  p.poly('#1e1c28', sleeve)
  // The stripe starts and ends at or beyond the sleeve's sides, so it needs the clip to stop at
  // the cloth.
  p.clipPoly(sleeve, () => line(p, '#f4f4f8', [2, 59.4, 14, 57.8], 1.4))
}

export function bustBodice(p: Pen, { skin, skinSh, top }: PaletteTones, look: Look, shoulders: Points): void {
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  // Three cases: 'none' skips the collar with its lace, an unset or empty value uses the top
  // colour, and anything else is taken as the colour.
  if (look.neck !== 'none') {
    const neck = look.neck || top
    const collar = [26.4, 40, 37.6, 40, 38.6, 47.6, 32, 50, 25.4, 47.6]
    p.poly(neck, collar)
    bandOf(p, light(neck, 0.18), collar, 40, 41.6)
    for (let i = 0; i < 5; i++) p.ell(LACE, 27 + 2.2 * i, 47.6, 1.1, 0.9)
  }
  const bodice = [19, 64, 20.4, 57.6, 25.6, 55, 32, 57, 38.4, 55, 43.6, 57.6, 45, 64]
  p.poly(top, bodice)
  partOf(p, dark(top, 0.2), bodice, 39, 46)
  p.poly(LACE, [26, 56, 32, 57, 32, 64, 26.4, 64])
  // Both bars come after the lace panel, so that they cross it instead of vanishing beneath it.
  p.rect(dark(top, 0.35), 21, 58.4, 22, 0.9)
  p.rect(dark(top, 0.35), 21, 61.6, 22, 0.9)
  const sleeves = wornColour(look, 'redsleeve', top)
  if (sleeves) {
    both([2, 64, 4.4, 57.4, 10.8, 57, 13, 64], (sleeve) => {
      p.poly(sleeves, sleeve)
      bandOf(p, LACE, sleeve, 57, 59.6)
    })
  }
}

export function bustFrost(p: Pen, { skin, skinSh, top, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const neck = look.neck && look.neck !== 'none' ? look.neck : top
  const bowCol = look.bow || trim
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const sleeves = wornColour(look, 'detsleeves', '#f4f0fc')
  if (sleeves) {
    both([0, 64, 1.6, 58, 12.4, 57.2, 14.4, 64], (sleeve) => {
      p.poly(sleeves, sleeve)
      bandOf(p, look.band || trim, sleeve, 57, 58.6)
    })
    for (const [i, x] of [2.6, 6, 9.4, 12.8].entries()) {
      // The middle two of each four ruffles sit 0.8 higher, which gives the cuff a slight arch.
      // The x values are for the left arm; 64 - x gives the right.
      const y = i === 1 || i === 2 ? 58 : 58.8
      p.ell(look.cuff || top, x, y, 2, 1.4)
      p.ell(look.cuff || top, 64 - x, y, 2, 1.4)
    }
  }
  // The straps end at 57.6, below the bodice's upper edge, and must be painted before it to be
  // tucked in.
  for (const side of [-1, 1]) line(p, trim, [32 + side * 3.3, 49, 32 + side * 7.6, 57.6], 1.2)
  const bodice = [17.2, 64, 18.4, 58.6, 24.6, 56.2, 32, 60.6, 39.4, 56.2, 45.6, 58.6, 46.8, 64]
  p.poly(top, bodice)
  p.clipPoly(bodice, () => {
    // Without a fade the top colour is mixed with itself.
    p.rect(mix(top, look.fade || top, 0.55), 16, 61.4, 32, 2.6)
    p.poly(dark(top, 0.1), [41, 55, 48, 55, 48, 64, 42, 64])
    for (const side of [-1, 1]) line(p, light(trim, 0.25), [32 + side * 0.7, 61.5, 32 + side * 6.4, 64], 0.9)
  })
  const choker = [25.4, 45.4, 38.6, 45.4, 41.6, 49.6, 32, 51.6, 22.4, 49.6]
  p.poly(neck, choker)
  p.clipPoly(choker, () => p.poly(dark(neck, 0.14), [35, 48, 42, 46.6, 42, 52, 31, 52]))
  // The bow goes on after the choker: band, two wings, tail, then the knot that covers where they
  // join.
  p.rect(bowCol, 27.4, 43.6, 9.2, 2)
  p.poly(bowCol, [32, 44.6, 27.4, 42.4, 27.4, 47.6])
  p.poly(bowCol, [32, 44.6, 36.6, 42.4, 36.6, 47.6])
  p.poly(dark(bowCol, 0.25), [31.2, 46, 33, 46, 33.6, 50.2, 31.8, 49.2])
  p.ell(light(bowCol, 0.35), 32, 45.2, 1.4, 1.4)
  // The factor 3.6 is the size of the flower: petals come to about 2.2 by 1.8 and the core to 1.4.
  // Change it in both lines to scale them together.
  petals(p, look.flower || '#f4f0fc', 32, 61, 0.62 * 3.6, 0.5 * 3.6)
  p.ell(look.flowerCore || '#9ad4f4', 32, 61, 0.38 * 3.6, 0.38 * 3.6)
}

export function bustBikini(p: Pen, { skin, skinSh, top, topSh, topHi }: PaletteTones, look: Look, shoulders: Points): void {
  const bead = look.bead || '#e8c050'
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  p.poly(skinSh, [49, 50.5, 59, 55, 62, 64, 53, 64, 50.4, 56])
  both([19.6, 51, 28.4, 51.8, 28.2, 52.3, 19.8, 51.7], (bone) => p.poly(skinSh, bone))
  p.rect(skinSh, 31.4, 57, 1.2, 7)
  // The straps end at y 54, just under the peak of the cup at 53.2, so the cups painted next hide
  // their ends.
  both([28.4, 44.6, 26.4, 49.4, 23.6, 54], (strap, side) => line(p, side < 0 ? top : topSh, strap, 1.6))
  both([15, 64, 23.4, 53.2, 31.6, 64], (cup, side) => {
    p.poly(top, cup)
    p.clipPoly(cup, () => {
      const upper = [17, 62, 23.4, 54, 25.4, 57, 20.4, 62.4]
      p.poly(side < 0 ? topHi : topSh, side < 0 ? upper : mirror(upper))
      // The right-hand edge is written out as the mirror of the left, 23.4 becoming 40.6, and the
      // width is negated to keep the dark seam inside the cup.
      ribbon(p, dark(top, 0.25), side < 0 ? [23.4, 53.2, 31.6, 64] : [40.6, 53.2, 32.4, 64], side < 0 ? 1 : -1)
    })
  })
  p.ell(dark(top, 0.1), 32, 60.2, 2, 1.6)
  p.poly(top, [32, 60.2, 28.4, 58.4, 28.6, 62])
  p.poly(top, [32, 60.2, 35.6, 58.4, 35.4, 62])
  p.ell(light(top, 0.18), 32, 60.2, 1, 0.9)
  for (const side of [-1, 1]) {
    line(p, top, [32 + side * 0.5, 61, 32 + side * 1.6, 63], 0.8)
    // The bead sits 0.4 below the end of its string and covers it.
    p.ell(bead, 32 + side * 1.6, 63.4, 1.2, 1.2)
  }
}

export function bustMaid(p: Pen, { skin, skinSh, top, inner, innerSh, trim }: PaletteTones, _: Look, shoulders: Points): void {
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const collar = standing(p, top, [28, 36, 42.6], [27, 37, 49])
  partOf(p, dark(top, 0.2), collar, 34, 38)
  p.rect(trim, 27, 48.1, 10, 0.9)
  const bib = [14, 64, 16.4, 55.4, 24, 53.6, 40, 53.6, 47.6, 55.4, 50, 64]
  p.poly(inner, bib)
  partOf(p, innerSh, bib, 42, 51)
  // Ten dashes, 1.8 wide with gaps of 1.4, run from 17 to 47.6, about the full width of the bib at
  // that height.
  for (let i = 0; i < 10; i++) p.rect(dark(top, 0.1), 17 + 3.2 * i, 55.2, 1.8, 0.8)
  p.rect(trim, 29.9, 56.4, 1, 7.6)
  p.rect(trim, 33.1, 56.4, 1, 7.6)
  // The two crossbars are 0.5 wider than the upright strips on each side and go over them.
  p.rect(top, 29.4, 57.6, 5.2, 1.2)
  p.rect(top, 29.4, 60.4, 5.2, 1.2)
  both([4, 58, 5.4, 52.6, 10, 49.4, 14, 50.4, 15.6, 55.4, 13, 59.4, 7, 59.4], (sleeve) => {
    p.poly(top, sleeve)
    bandOf(p, dark(top, 0.25), sleeve, 49, 52.4)
  })
  both([32, 47.8, 26.2, 45, 26.8, 51], (wing) => p.poly(trim, wing))
  p.ell(dark(trim, 0.3), 32, 47.8, 1.6, 1.6)
  // Two rounds at 26.4 and 28.4 and a triangle pointing down at 27.4 join into one heart.
  p.ell(trim, 26.4, 52, 1.5, 1.4)
  p.ell(trim, 28.4, 52, 1.5, 1.4)
  p.poly(trim, [25, 52.5, 29.8, 52.5, 27.4, 55.2])
}

export function bustValk(p: Pen, { inner, top, skin, skinSh }: PaletteTones, look: Look, shoulders: Points): void {
  const glow = look.glow || '#ff9a2a'
  const fur = look.fur || '#1e1c22'
  p.poly(skin, shoulders)
  p.poly(skinSh, BARE_SHADE)
  const collar = standing(p, inner, [26.4, 37.6, 41.6], [25.6, 38.4, 51.4])
  partOf(p, dark(inner, 0.3), collar, 34.6, 39)
  p.poly(glow, [29.6, 48.4, 34.4, 48.4, 32, 51.6])
  // This ground is larger than the plates that follow, so it shows round them as a dark outline
  // and between them as a gap from 31 to 33.
  p.poly(inner, [16.6, 64, 18, 56.4, 24, 53.2, 32, 57.6, 40, 53.2, 46, 56.4, 47.4, 64])
  both([18.4, 64, 19.6, 57, 24.6, 54.4, 31, 58.6, 31, 64], (plate, side) => {
    p.poly(top, plate)
    // The plate comes already mirrored, but the details inside are written for the left; this
    // helper turns them over for the right.
    const own = (points: Points): Points => (side < 0 ? points : mirror(points))
    p.clipPoly(plate, () => {
      p.poly(dark(top, 0.3), own([18, 61, 31, 62, 31, 64, 18, 64]))
      p.poly(light(top, 0.3), own([20.6, 57.8, 24.4, 55.6, 24.6, 58]))
      line(p, glow, own([21.4, 58.4, 24.6, 60.6, 28.6, 59.4]), 1.1)
    })
  })
  for (const x of [24.1, 38.9]) p.snap('#ffd870', x, 60, 1, 0.8)
  p.rect(inner, 30.4, 58, 3.2, 6)
  for (let i = 0; i < 7; i++) {
    const angle = -0.3 + 0.36 * i
    // Seven clumps follow an arc round 55 by 53, from the outer side to below the middle. The
    // large ellipse after the loop covers their inner parts and leaves a ragged rim.
    p.ell(i % 2 ? fur : light(fur, 0.12), 55 + 6 * Math.cos(angle), 53 + 4.4 * Math.sin(angle), 3.4, 2.8)
  }
  p.ell(fur, 54, 55, 6.4, 4.4)
  line(p, light(fur, 0.22), [49.6, 54.4, 52.4, 52, 56, 51.8], 0.9)
}

export function bustHeartCorset(p: Pen, { skin, skinSh, top, topSh, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const bowCol = look.bow || '#e26396'
  p.poly(skin, shoulders)
  p.poly(skinSh, [25, 48.6, 39, 48.6, 36, 50.4, 28, 50.4])
  p.poly(skinSh, [49, 50.5, 59, 55, 62, 64, 54, 64, 51, 56])
  // Corset and trim share this edge, so the ribbon cannot drift from the cloth. Its points are
  // symmetrical about 32, as 14.2 and 49.8 show.
  const edge = [14.2, 57.8, 20, 56.2, 26, 57.6, 32, 56.8, 38, 57.6, 44, 56.2, 49.8, 57.8]
  const corset = [13, 64, ...edge, 51, 64]
  p.poly(top, corset)
  partOf(p, topSh, corset, 42, 52)
  ribbon(p, trim, edge, 1.1)
  p.rect(trim, 31.4, 61, 1.2, 3)
  both([32, 59.6, 25.8, 56.6, 26.4, 62.6], (wing) => p.poly(bowCol, wing))
  both([31.6, 60.6, 30.2, 64, 28, 64], (tail) => p.poly(dark(bowCol, 0.22), tail))
  // The knot is painted last because wings and tails all start beneath it.
  p.ell(light(bowCol, 0.25), 32, 59.6, 1.5, 1.5)
  // A rectangle is placed by its left edge, so the mirror of 2.2 is 64 - 2.2 - 4.4 = 57.4. Without
  // a cuff colour the cuffs match the bow.
  for (const x of [2.2, 57.4]) p.rect(look.cuffCol || bowCol, x, 58.6, 4.4, 4)
}
