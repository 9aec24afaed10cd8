// Garments of the bust that cover the shoulders.
import { dark, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Look } from '../look.ts'
import { type PaletteTones, wornColour } from '../palette.ts'
import { both, line, lozenge, mirror, ribbon, star } from '../shapes.ts'
import {
  bandOf,
  GOLD,
  LEFT_LIGHT,
  LONG_SHADE,
  lacing,
  METAL,
  NECK_BASE,
  partOf,
  SHORT_SHADE,
  standing,
  WIDE_SHADE,
} from './coat-parts.ts'

/**
 * Works from back to front, since later shapes cover earlier ones: bare shoulders and throat,
 * sleeves if worn, the collar, then the pointed front with its trim. The sleeves end at x = 14.4
 * and the front starts at 16, so a strip of skin stays visible between them.
 */
export function bustTabard(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, top, topSh, trim } = tones
  p.poly(skin, shoulders)
  p.poly(skinSh, NECK_BASE)
  // The garment's own colour is offered as the fallback; without a resulting colour the arms stay
  // in the skin colour painted above.
  const sleeves = wornColour(look, 'bellsleeves', top)
  if (sleeves) {
    both([2, 64, 4.6, 55.4, 10.4, 55.8, 14.4, 64], (sleeve) => {
      p.poly(sleeves, sleeve)
      p.clipPoly(sleeve, () => {
        // No side is asked for here, so the first x tells the sleeves apart: 2 lies left of the
        // middle at 32, its mirror image 62 right of it. The second list is the first reflected by
        // hand (64 - 9 = 55), so change the two together.
        p.poly(dark(sleeves, 0.14), sleeve[0]! < 32 ? [9, 57, 12, 57, 15, 64, 10.4, 64] : [55, 57, 52, 57, 49, 64, 53.6, 64])
        // Runs across the full width of 64 and relies on the clip to cut it to the sleeve.
        p.rect(light(sleeves, 0.3), 0, 60.6, 64, 1.4)
      })
    })
  }
  standing(p, inner, [26, 38, 40], [25.6, 38.4, 49.4])
  p.rect(dark(inner, 0.3), 25.8, 41.4, 12.4, 1)
  // Backs the notch of the front, whose point drops to y = 59.4 at the middle. The front is
  // painted over this block, which then shows inside the V.
  p.rect(inner, 24, 48.6, 16, 15.4)
  const front = [25, 48.4, 32, 59.4, 39, 48.4, 46.6, 51, 48, 64, 16, 64, 17.4, 51]
  p.poly(top, front)
  partOf(p, topSh, front, 41, 49)
  // Both edges run down to the same point, one the mirror image of the other, so their widths take
  // opposite signs.
  ribbon(p, trim, [25, 48.4, 32, 59.4], 1.6)
  ribbon(p, trim, [39, 48.4, 32, 59.4], -1.6)
  p.ell('#f4f4fa', 32, 61.8, 2.8, 1.5)
  p.ell('#f4f4fa', 29.6, 62.6, 1.4, 1.1)
  p.ell('#f4f4fa', 34.4, 62.6, 1.4, 1.1)
}

/**
 * Colours come from the palette and from fixed values; the look is not read. The collar ends at y
 * = 49.4, where the front panel begins, so moving one means moving the other.
 */
export function bustRobe(p: Pen, { top, topSh, topHi, inner, trim }: PaletteTones, _: Look, shoulders: Points): void {
  p.poly(top, shoulders)
  p.poly(topSh, WIDE_SHADE)
  p.poly(topHi, LEFT_LIGHT)
  // The outline comes back from the call, which lets the shade on the next line follow the same
  // shape.
  const neck = standing(p, inner, [26, 38, 39.4], [25.2, 38.8, 49.4])
  partOf(p, dark(inner, 0.14), neck, 34.6, 40)
  const front = [22.4, 49.4, 41.6, 49.4, 40.4, 64, 23.6, 64]
  p.poly(inner, front)
  partOf(p, dark(inner, 0.12), front, 36.4, 42)
  // Starts at y = 44 on the collar and runs on down the panel, so it has to follow both.
  line(p, dark(inner, 0.22), [31.7, 44, 26.9, 64], 1.4)
  p.rect('#6aa6e2', 33, 49.4, 1.4, 14.6)
  p.rect('#c8384a', 34.4, 49.4, 0.8, 14.6)
  // Each pass lays a light bar and a thin dark one right under it: y = 52 gives 52 to 53.2, then
  // 53.2 to 53.8.
  for (const y of [52, 57]) {
    p.snap('#c4c8d2', 24.4, y, 4.4, 1.2)
    p.snap('#8a8e9a', 24.4, y + 1.2, 4.4, 0.6)
  }
  // Comes after the panel to cover its side edges: at the top the panel begins at x = 22.4 and the
  // lapel reaches 25.4, while at the hem they meet at 23.6.
  both([21, 48.6, 25.4, 49.2, 23.6, 64, 19.4, 64], (lapel) => p.poly(trim, lapel))
}

/**
 * The inner garment fills the whole shoulder shape first. The sleeves then cover its ends, and the
 * wide collar goes over the sleeves' upper inner corners.
 */
export function bustShrug(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, inner, innerSh, top } = tones
  const band = look.shoulder || light(top, 0.3)
  p.poly(inner, shoulders)
  p.poly(innerSh, [44, 50, 50, 52, 50, 64, 45, 64])
  p.rect(innerSh, 29, 60, 1.6, 4)
  both([1.6, 64, 4.6, 55.4, 11, 52.8, 16, 53.4, 18.8, 64], (sleeve, side) => {
    p.poly(top, sleeve)
    p.clipPoly(sleeve, () => {
      p.rect(band, 0, 52, 64, 5)
      // A half-way colour directly below the band, which ends at 52 + 5 = 57, softens the step to
      // the sleeve's own colour.
      p.rect(mix(band, top, 0.5), 0, 57, 64, 1.4)
      // Not a mirrored pair: the shade lies on the viewer's right of both sleeves, so the light
      // seems to come from the left on each.
      p.poly(dark(top, 0.22), side < 0 ? [14.4, 52, 19, 52, 19, 64, 16, 64] : [57.6, 52, 64, 52, 64, 64, 59.4, 64])
      // A mirrored rectangle starts at 64 minus its x minus its width: 64 - 9.4 - 2 = 52.6.
      p.rect(dark(top, 0.3), side < 0 ? 9.4 : 52.6, 60, 2, 4)
    })
    p.snap(GOLD, side < 0 ? 10.6 : 54.6, 58.6, 1.4, 1.4)
  })
  const collar = [20.6, 48.6, 43.4, 48.6, 51.6, 54.4, 46, 59, 39, 56.6, 32, 61, 25, 56.6, 18, 59, 12.4, 54.4]
  p.poly(innerSh, collar)
  // Slightly smaller than the collar beneath it, so a rim of the shade colour stays visible along
  // the lower edge: at the middle the points lie at 60.2 and 61.
  const face = [21, 48.8, 43, 48.8, 50.6, 54.4, 46, 58.2, 39, 55.8, 32, 60.2, 25, 55.8, 18, 58.2, 13.4, 54.4]
  p.poly(inner, face)
  partOf(p, mix(inner, innerSh, 0.5), face, 41, 52)
  p.poly(skin, [26.6, 48.4, 37.4, 48.4, 32, 55.8])
  p.poly(skinSh, [26.6, 48.4, 37.4, 48.4, 35.6, 50.6, 28.4, 50.6])
  p.ell(dark(GOLD, 0.25), 32, 62.4, 1.6, 1.6)
  // Smaller than the dark disc and shifted 0.2 up and left, which leaves the dark rim thicker at
  // the lower right.
  p.ell('#e8c460', 31.8, 62.2, 1.2, 1.2)
}

export function bustSplit(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, top, topSh, topHi, inner, innerSh, trim } = tones
  const lining = look.lining || trim
  // The defaults form a chain: a look without an edge takes its lining, and without a lining the
  // palette's trim. Setting only the lining therefore recolours the edges as well.
  const edge = look.edge || lining
  p.poly(top, shoulders)
  p.poly(topSh, WIDE_SHADE)
  p.poly(topHi, LEFT_LIGHT)
  p.poly(dark(top, 0.12), [9, 64, 12, 56, 14, 64])
  const front = [22.6, 48.4, 41.4, 48.4, 45.4, 64, 18.6, 64]
  p.poly(inner, front)
  partOf(p, light(inner, 0.08), front, 18, 29)
  ribbon(p, edge, [21.6, 48.4, 17.5, 64], -2.5)
  ribbon(p, edge, [42.4, 48.4, 46.5, 64], 2.5)
  ribbon(p, dark(edge, 0.3), [42.4, 48.4, 46.5, 64], -1)

  const swirl = wornColour(look, 'swirl', trim)
  if (swirl) {
    both([4, 60, 5.6, 55.6, 9, 53, 13, 52.6, 12.4, 54, 9.6, 55, 7.6, 57.6, 7.4, 63], (hook) => line(p, swirl, hook, 0.8))
    both([12, 59.6, 13, 57, 15.6, 56, 14.6, 58.8], (leaf) => p.poly(swirl, leaf))
  }

  // Only the value 'hood' takes this branch; another value, or none, gives the standing collar.
  // The hood is layered from the outside in: lining flaps, dark rim, inner colour, then the skin
  // in its opening.
  if (look.collar === 'hood') {
    both([24.6, 47, 19.4, 47.4, 14.6, 51, 17, 52.4, 24, 51], (flap) => p.poly(lining, flap))
    const hood = [24.4, 46.6, 39.6, 46.6, 43.4, 51, 32, 60.6, 20.6, 51]
    p.poly(innerSh, hood)
    p.poly(inner, [25, 47.4, 39, 47.4, 42, 51, 32, 59.4, 22, 51])
    p.poly(skin, [27.4, 47.6, 36.6, 47.6, 32, 53.4])
    p.poly(skinSh, [27.4, 47.6, 36.6, 47.6, 35, 49.6, 29, 49.6])
    p.poly(innerSh, [30.8, 55.4, 33.2, 55.4, 32, 57.6])
  } else {
    // 'none' is a truthy string, so it needs its own test; otherwise the word itself would be
    // passed on as a colour. Other garments here repeat the same rule.
    const neck = look.neck && look.neck !== 'none' ? look.neck : inner
    const collar = standing(p, neck, [25.8, 38.2, 38.6], [25, 39, 50.2])
    partOf(p, light(neck, 0.12), collar, 24, 29)
    p.rect(dark(neck, 0.3), 25, 49.4, 14, 1.2)
  }
}

export function bustCrusader(p: Pen, { inner, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const plate = look.plate || '#f2eef8'
  // Derived from the plate's colour, so a look that sets its own plate gets a matching shade
  // without naming one.
  const shade = mix(plate, '#9a88b8', 0.42)
  const neck = look.neck && look.neck !== 'none' ? look.neck : inner
  p.poly(inner, shoulders)
  p.poly(dark(inner, 0.25), [49, 50.5, 59, 55, 62, 64, 51, 64])
  const guard = standing(p, neck, [27.4, 36.6, 41], [27.4, 36.6, 49.4])
  partOf(p, light(neck, 0.12), guard, 34.4, 37)
  // Shared by the plate's outline and the trim along its top. The points must keep running from
  // left to right, because they are spliced between the outline's left side (18, 57) and its right
  // side (46, 57).
  const upper = [21.4, 52.6, 27, 50.8, 32, 56.4, 37, 50.8, 42.6, 52.6]
  const breast = [16.4, 64, 18, 57, ...upper, 46, 57, 47.6, 64]
  p.poly(plate, breast)
  // The ellipses hang below the hem at y = 64 and the shade runs to 65, so the clip is what keeps
  // them inside the plate.
  p.clipPoly(breast, () => {
    p.poly(shade, [39, 49, 49, 49, 49, 65, 41.4, 65])
    p.ell(shade, 25, 65, 8.8, 4.4)
    p.ell(shade, 39, 65, 8.8, 4.4)
    // Narrower than the shade under it: this one ends at x = 32.2 and the shade at 33.8, which
    // leaves a dark crescent towards the middle.
    p.ell(plate, 24.4, 63.8, 7.8, 3.8)
    p.ell(mix(plate, shade, 0.5), 39.6, 63.8, 7.8, 3.8)
    line(p, light(plate, 0.45), [20, 58.4, 22, 55, 26, 53.4], 1.2)
    ribbon(p, trim, upper, 1.4)
  })
}

export function bustBolero(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { top, topSh, inner, innerSh, trim } = tones
  const neck = look.neck && look.neck !== 'none' ? look.neck : inner
  p.poly(top, shoulders)
  p.poly(topSh, [49, 50.5, 59, 55, 62, 64, 52, 64, 47.6, 54])
  both([4, 64, 6.4, 56, 9, 54.6, 8, 58, 12.6, 64], (fold) => p.poly(innerSh, fold))
  ribbon(p, trim, [16, 51, 18.3, 64], -2.7)
  ribbon(p, trim, [48, 51, 45.7, 64], 2.7)
  const blouse = [24.4, 49.4, 39.6, 49.4, 42.4, 64, 21.6, 64]
  p.poly(inner, blouse)
  partOf(p, light(inner, 0.1), blouse, 21, 28)
  line(p, dark(inner, 0.3), [27, 58, 32, 61.4, 37, 58], 1.2)
  const collar = standing(p, neck, [26.2, 37.8, 39.4], [25.6, 38.4, 50])
  partOf(p, light(neck, 0.14), collar, 25, 28.6)
  // Matches the collar's top edge exactly, from 26.2 to 26.2 + 11.6 = 37.8 at y = 39.4, so it must
  // move with the collar.
  p.rect(GOLD, 26.2, 39.4, 11.6, 0.8)
}

/**
 * The two sides differ on purpose of shape: the left part reaches past the middle to x = 33.4, the
 * right one is a narrow strip from 40 to 50.6. Between them the inner garment, which fills the
 * shoulders first, stays visible.
 */
export function bustCut(p: Pen, { top, topSh, inner }: PaletteTones, look: Look, shoulders: Points): void {
  const neck = look.neck && look.neck !== 'none' ? look.neck : inner
  p.poly(inner, shoulders)
  p.poly(light(inner, 0.08), [6, 55, 15, 50.5, 22, 49.4, 14, 55])
  const jacket = [0, 64, 0.5, 55, 6.5, 50.2, 19.5, 48.4, 27, 48.4, 30.6, 56, 33.4, 64]
  p.poly(top, jacket)
  ribbon(p, dark(top, 0.14), [27, 48.4, 30.6, 56, 33.4, 64], 2)
  p.poly(topSh, [8, 64, 12, 56, 13.4, 64])
  p.poly(top, [40, 48.4, 45, 48.6, 50.6, 64, 46, 64])
  p.poly(dark(top, 0.14), [43, 48.5, 45, 48.6, 50.6, 64, 48.6, 64])
  const collar = standing(p, neck, [26, 38, 38.6], [25.2, 38.8, 50.2])
  partOf(p, light(neck, 0.12), collar, 25, 28.6)
  p.rect('#e8e8ec', 31.4, 39.4, 1.2, 6)
}

export function bustOveralls(p: Pen, tones: PaletteTones, look: Look, shoulders: Points): void {
  const { skin, skinSh, top, topSh, lower } = tones
  const strap = look.strap || '#6a4630'
  p.poly(top, shoulders)
  p.poly(topSh, SHORT_SHADE)
  p.poly(skin, [26.8, 48.4, 37.2, 48.4, 32, 53.4])
  p.poly(skinSh, [26.8, 48.4, 37.2, 48.4, 35.4, 50.2, 28.6, 50.2])
  p.poly(dark(top, 0.25), [26.8, 48.2, 32, 53.4, 28, 56, 23.6, 49.4])
  p.poly(dark(top, 0.35), [37.2, 48.2, 32, 53.4, 36, 56, 40.4, 49.4])
  lacing(p, strap, 32, 50, 3.2, 1.4, 0.7)
  lacing(p, strap, 32, 52, 3.2, 1.4, 0.7)
  const bib = [22.4, 56.6, 41.6, 56.6, 42.6, 64, 21.4, 64]
  p.poly(lower, bib)
  partOf(p, dark(lower, 0.2), bib, 37.6, 43)
  p.rect(dark(lower, 0.35), 27, 59.4, 10, 0.8)
  p.rect(light(lower, 0.18), 22, 57, 20, 0.8)
  // Follows the bib, whose top is at y = 56.6, because the strap ends reach down to 58.4 and have
  // to lie over it.
  both([13.6, 51, 17, 50.6, 25.4, 57.5, 22.6, 58.4], (band, side) => {
    p.poly(strap, band)
    line(p, light(strap, 0.2), side < 0 ? [15, 51.2, 23.4, 57.6] : [49, 51.2, 40.6, 57.6], 0.6)
    // The centre of the buckle. Measuring both rectangles from it keeps a dark frame of 0.4 at
    // either side of the metal: for 24, the frame spans 22.6 to 25.4 and the metal 23 to 25.
    const x = side < 0 ? 24 : 40
    p.rect(dark(METAL, 0.4), x - 1.4, 56.4, 2.8, 2.6)
    p.rect(METAL, x - 1, 56.7, 2, 2)
  })
  const badge = wornColour(look, 'grenkbadge', '#e8c050')
  if (badge) {
    p.ell(dark(badge, 0.3), 32, 61.6, 2.2, 2.2)
    p.ell(badge, 32, 61.3, 1.7, 1.7)
    p.snap(light(badge, 0.5), 31.2, 60.5, 0.8, 0.8)
  }
}

export function bustHoodie(p: Pen, { top, topSh, inner }: PaletteTones, look: Look, shoulders: Points): void {
  const cord = look.cord || '#f8f4ec'
  p.poly(top, shoulders)
  both([0, 64, 0.5, 55, 6.5, 50.2, 9, 54, 12, 64], (shade) => p.poly(topSh, shade))
  const rim = [22, 46.4, 42, 46.4, 45, 50.4, 40.6, 54.4, 32, 55.4, 23.4, 54.4, 19, 50.4]
  p.poly(dark(top, 0.14), rim)
  line(p, light(top, 0.3), [22.6, 47.6, 20.6, 50.4, 24, 53.4], 0.9)
  p.poly(inner, [25.6, 47.4, 38.4, 47.4, 40, 49.8, 36.4, 52.2, 32, 52.6, 27.6, 52.2, 24, 49.8])
  // The x is each cord's centre, so half the width comes off: 29.4 gives a cord from 28.9 to 29.9
  // and a wider tip from 28.7 to 30.1.
  for (const x of [29.4, 34.6]) {
    p.rect(cord, x - 0.5, 52, 1, 6.6)
    p.rect(dark(cord, 0.3), x - 0.7, 58.6, 1.4, 1.8)
  }
  const paw = wornColour(look, 'pawprint', light(top, 0.6))
  if (paw) {
    p.ell(paw, 45, 59.4, 2.8, 2.3)
    for (const [x, y] of [
      [41.8, 56.6],
      [43.9, 55],
      [46.1, 55],
      [48.2, 56.6],
    ]) {
      p.ell(paw, x!, y!, 1.1, 1.2)
    }
  }
}

/**
 * Takes no shoulder outline, as the bin stands in their place. Its rim is built from ellipses that
 * shrink towards the dark opening, so their order matters.
 */
export function bustTrashcan(p: Pen, { top }: PaletteTones, look: Look): void {
  const rib = dark(top, 0.3)
  const sleeve = look.collarCol || '#2a2a30'
  p.ell('#1a1a20', 32, 50.4, 24, 4.6)
  p.rect(sleeve, 25.4, 44, 13.2, 7.4)
  const bin = [6, 52, 58, 52, 57, 64, 7, 64]
  p.poly(top, bin)
  partOf(p, dark(top, 0.16), bin, 46, 59)
  partOf(p, dark(top, 0.08), bin, 5, 13)
  for (let i = 0; i < 7; i++) {
    // The seven ribs start at 12, 18.4 and so on up to 12 + 6.4 * 6 = 50.4, which keeps the last
    // one and its highlight inside the bin's right edge.
    const x = 12 + 6.4 * i
    p.rect(rib, x, 55.4, 1.4, 10)
    p.rect(light(top, 0.3), x + 1.4, 55.4, 0.8, 10)
  }
  p.rect(light(top, 0.45), 16, 55.4, 2, 10)
  p.ell(dark(top, 0.1), 32, 52.6, 26.6, 3.6)
  p.ell(light(top, 0.25), 32, 52, 26, 2.6)
  p.ell('#1a1a20', 32, 51.2, 22.6, 2.4)
  // Paints the lower part of the sleeve a second time, because the rim and the opening have just
  // covered it. It stops at y = 51, above the opening's lower edge at 53.6, and so seems to rise
  // out of the bin.
  p.rect(sleeve, 25.4, 47.6, 13.2, 3.4)
  p.rect(rib, 6.4, 54.4, 51.2, 1.2)
}

export function bustRaglan(p: Pen, { skin, skinSh, top, topSh, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const sleeve = look.sleeve || trim
  p.poly(top, shoulders)
  p.poly(topSh, LONG_SHADE)
  both([2, 64, 5, 55, 15, 50.5, 25, 48.6, 26.6, 49.8, 19.4, 55.6, 15.4, 64], (arm, side) =>
    p.poly(side < 0 ? sleeve : dark(sleeve, 0.2), arm),
  )
  // Covers the inner ends of both arms at the neck. The skin that follows is smaller and leaves
  // this colour as a neckband, 1.8 deep at the middle.
  p.poly(sleeve, [24.2, 48.2, 39.8, 48.2, 37, 51.8, 32, 53, 27, 51.8])
  p.poly(skin, [26.4, 48.2, 37.6, 48.2, 35.4, 50.4, 32, 51.2, 28.6, 50.4])
  p.poly(skinSh, [26.4, 48.2, 37.6, 48.2, 36.6, 49.4, 27.4, 49.4])
}

export function bustKid(p: Pen, { top, topSh, inner }: PaletteTones, look: Look, shoulders: Points): void {
  p.poly(top, shoulders)
  p.poly(topSh, SHORT_SHADE)
  p.rect(inner, 23, 48.6, 18, 15.4)
  p.rect(light(inner, 0.12), 25, 55, 6.4, 6)
  p.rect(light(inner, 0.12), 32.6, 55, 6.4, 6)
  p.poly(GOLD, [32, 55.4, 34, 58.7, 32, 62, 30, 58.7])
  p.poly(dark(GOLD, 0.3), lozenge(32, 58.7, 1, 1.65))
  both([24.6, 44, 27.6, 44, 25.4, 64, 21, 64, 21.6, 50], (front, side) => {
    p.poly(top, front)
    bandOf(p, look.collarIn || dark(top, 0.3), front, 44, 48)
    // The right one is the left one reflected, width included: 64 - 25.1 - 0.6 = 38.3.
    p.rect('#c8ccd4', side < 0 ? 25.1 : 38.3, 52, 0.6, 12)
  })
  p.poly(GOLD, star(46, 56.2, 2.7))
  const glyph = '#f4f4f6'
  p.rect(glyph, 52, 55, 1.6, 8)
  line(p, glyph, [53, 59.2, 58.3, 55], 1.2)
  line(p, glyph, [54.4, 58.4, 58.4, 63], 1.2)
  // An ellipse is placed by its centre, so reflecting x alone is enough: 14.4 becomes 49.6.
  for (const at of [(x: number) => x, (x: number) => 64 - x]) {
    p.ell('#5a5c66', at(14.4), 53.4, 2.2, 1.8)
    p.ell('#c8ccd4', at(14.4), 53, 1.6, 1.3)
    p.ell('#5a5c66', at(18.6), 52.2, 1.4, 1.1)
  }
  p.poly('#9a9ca6', [56, 50.2, 60.6, 48.6, 61, 49.8, 56.4, 51.4])
  p.rect(dark(inner, 0.3), 31.6, 48.6, 0.8, 6)
}

export function bustSuit(p: Pen, { top, topSh, inner, trim }: PaletteTones, look: Look, shoulders: Points): void {
  const neon = look.neon || trim
  const other = look.neon2 || '#5ae8f8'
  p.poly(top, shoulders)
  p.poly(topSh, LONG_SHADE)
  p.poly(light(top, 0.14), [6, 56, 14, 51.8, 20, 50.6, 12, 55.4])
  const collar = standing(p, inner, [26, 38, 39.6], [25, 39, 50.6])
  partOf(p, dark(inner, 0.2), collar, 35, 40)
  p.rect(neon, 26, 39.4, 12, 1)
  line(p, neon, [25, 50.6, 32, 52.4, 39, 50.6], 1)
  p.rect(neon, 31.4, 52.4, 1.2, 11.6)
  const seam = [16.4, 50.6, 21, 56, 22.6, 64]
  line(p, neon, seam, 1)
  // Reuses the left seam's points, so the two stay symmetrical while their colours differ.
  line(p, other, mirror(seam), 1)
  p.ell(light(neon, 0.5), 32, 52.8, 1, 1)
}

export function bustAvia(p: Pen, { top, topSh }: PaletteTones, look: Look, shoulders: Points): void {
  const inset = look.inset || '#6792c4'
  p.poly(top, shoulders)
  p.poly(topSh, LONG_SHADE)
  const panel = [27.2, 50.6, 36.8, 50.6, 35.6, 64, 28.4, 64]
  p.poly(inset, panel)
  partOf(p, light(inset, 0.25), panel, 27, 30.2)
  both([3.4, 60.8, 4.4, 55, 10.4, 50.8, 17.6, 49.6, 19, 53.4, 15.4, 58.4, 9, 60], (plate, side) => {
    p.poly('#22385e', plate)
    const face = [4.8, 59.2, 5.6, 55.6, 11, 52, 16.8, 50.9, 17.6, 53.2, 14.6, 57.2, 8.6, 58.8]
    // Each side has its own setting and its own default. A look that sets only `plate` changes the
    // left one and leaves the right in its default, so set `plateSh` along with it.
    p.poly(side < 0 ? look.plate || '#e2e8f8' : look.plateSh || '#c0d0ee', side < 0 ? face : mirror(face))
  })
}

export function bustRanger(p: Pen, { top, topSh, inner, trim }: PaletteTones, _: Look, shoulders: Points): void {
  p.poly(top, shoulders)
  p.poly(topSh, LONG_SHADE)
  standing(p, inner, [25, 39, 40], [24, 40, 50.6])
  p.rect(trim, 31.4, 50.6, 1.2, 13.4)
  p.rect(trim, 20, 55, 4, 3)
  p.rect(trim, 40, 55, 4, 3)
  // Lies within the right-hand patch alone, which spans 40 to 44, and must be painted after it.
  p.rect('#5ae8f8', 40.6, 55.8, 1.4, 1.2)
}
