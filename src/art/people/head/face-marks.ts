// What stands on the skin of a face: masks, patches, beards, scars.
import { dark, INK, light, mix } from '../../colours.ts'
import type { Pen, Points } from '../../pen.ts'
import type { Look } from '../look.ts'
import { accOf, manFace, type PaletteTones, wornColour } from '../palette.ts'
import { edged, line } from '../shapes.ts'
import { faceOf } from './face-shape.ts'

/** Over the eyes of women and youths. */
export function eyeMarks(p: Pen, look: Look): void {
  // Each mark here is painted only when wornColour gives a colour. The calls run from back to
  // front: strap first, then the dark edge of the patch, its face and the small highlight, so
  // changing their order buries the later ones.
  const patch = wornColour(look, 'patchl', '#2a2630')
  if (patch) {
    line(p, patch, [29, 20.6, 35.6, 28.6], 1.1)
    line(p, patch, [42, 30, 46, 27.6], 1.1)
    p.ell(dark(patch, 0.1), 38.6, 31.8, 4.7, 4.5)
    p.ell(patch, 38.6, 31.6, 4.3, 4.1)
    p.ell(light(patch, 0.22), 37.2, 30.2, 1.5, 1.1)
  }
  const cover = wornColour(look, 'eyepatch', '#2a2630')
  if (cover) {
    edged(p, cover, dark(cover, 0.12), [20, 22, 30.4, 22, 30.8, 32, 28.4, 37, 24.4, 37.6, 20.6, 34], 0.8)
    line(p, dark(cover, 0.1), [17.8, 31, 30.6, 31], 1.1)
  }
  const mask = wornColour(look, 'vyrnmask', '#8ad0e8')
  if (mask) {
    // The rim reaches from the forehead to y 47.4, just past the chin of a woman's face at 46.2,
    // so it hides the whole front of the face. The lighter and darker facets lie inside it and
    // must come after it.
    const rim: Points = [24, 13.4, 40, 13.4, 45.4, 18, 47, 28, 45.6, 37, 39.6, 44, 32, 47.4, 24.4, 44, 18.4, 37, 17, 28, 18.6, 18]
    edged(p, mask, '#14141c', rim, 1.6)
    p.poly(light(mask, 0.45), [24.8, 15.4, 31, 15.4, 26, 26.4, 19.4, 25])
    p.poly(light(mask, 0.22), [19.2, 27, 26, 27.4, 27.4, 38, 21.2, 36.6])
    p.poly(dark(mask, 0.22), [38.4, 28, 45, 26.6, 43.6, 36.4, 38.4, 41.8])
    p.poly(dark(mask, 0.1), [33, 15.4, 39.6, 15.4, 44.6, 24.4, 38, 26])
    p.poly(light(mask, 0.3), [29, 38.6, 35.4, 38.6, 32, 45])
    p.snap('#effcff', 24, 20, 3, 1)
  }
}

/** Over the eyes of a man. */
export function manMarks(p: Pen, look: Look): void {
  // These marks are mostly about one unit or less in width or height, so they are left out when
  // the pen is not fine.
  if (p.fine) {
    const scar = wornColour(look, 'facescar', '#b4584e')
    if (scar) {
      p.snap(scar, 38.6, 36.4, 4, 0.7)
      p.snap(scar, 40, 35.6, 0.7, 2.4)
    }
    const liner = wornColour(look, 'eyeliner', '#c8384a')
    if (liner) {
      p.snap(liner, 20.4, 34, 2.2, 1)
      p.snap(liner, 41.4, 34, 2.2, 1)
    }
  }
  const mask = wornColour(look, 'tuglolmask', '#f4f2ee')
  if (mask) {
    // The two halves share the edge at x 32, from y 21.6 to 36.6. Move that edge in both shapes
    // together, or a strip of face shows between them.
    p.poly('#18161e', [17.4, 21.6, 32, 21.6, 32, 36.6, 27.4, 36, 20.6, 37, 17.8, 32])
    p.poly(mask, [46.6, 21.6, 32, 21.6, 32, 36.6, 36.6, 36, 43.4, 37, 46.2, 32])
    p.poly(dark(mask, 0.16), [46.6, 21.6, 43, 21.6, 42.4, 36.8, 43.4, 37, 46.2, 32])
    p.ell('#d83a3a', 25, 30.4, 1.9, 1.5)
    p.ell('#d83a3a', 38.8, 30.4, 1.9, 1.5)
    if (p.fine) {
      p.snap('#18161e', 37.4, 21.4, 0.9, 4.2)
      p.snap('#18161e', 39.4, 21.4, 0.9, 4.2)
    }
  }
}

/** On nose, cheeks and chin. */
export function chinMarks(p: Pen, tones: PaletteTones, look: Look): void {
  const { skin, skinDk, hairSh } = tones
  const man = manFace(look)
  if (accOf(look, 'mole')) p.snap('#5a3036', man ? 37 : 36.2, 42.8, 1, 1)
  const mark = wornColour(look, 'cheekmark', '#f06aa0')
  if (mark) p.poly(mark, [38, 38.2, 38.9, 37.3, 39.7, 38, 40.5, 37.3, 41.4, 38.2, 39.7, 40.6])
  if (accOf(look, 'bandage')) {
    p.snap('#f2e4d8', 28.8, 35.2, 6.4, 1.8)
    p.snap('#d8c4b4', 31.6, 35.2, 0.9, 1.8)
  }
  const goatee = man ? wornColour(look, 'goatee', hairSh) : null
  // The chin patch starts at 42.4 and so overlaps the mouth at 41.8, which paintFaceMale has
  // already drawn. The skin strip then opens a gap in the patch, the moustache follows, and a new
  // mouth line comes last.
  if (goatee) {
    p.poly(goatee, [27, 42.4, 37.6, 42.4, 37.2, 45.4, 34.6, 47.8, 32.2, 48.6, 29.8, 47.8, 27.4, 45.4])
    p.snap(skin, 30.2, 43.4, 3.8, 0.9)
    p.poly(goatee, [27.6, 39.8, 30.6, 39, 32, 39.6, 33.4, 39, 36.4, 39.8, 37.2, 42.6, 35.8, 41.4, 28.2, 41.4, 26.8, 42.6])
    p.snap(mix(skinDk, INK, 0.3), 29.6, 42.2, 4.8, 0.8)
  }
  if (man && accOf(look, 'stubble')) {
    // The shape runs well outside the jaw, out to x 16 and 48 and down to 49. The clip to faceOf
    // trims it, so the same points fit each of the face outlines.
    const jaw = [16, 37, 22.6, 38, 25.4, 41.6, 28.6, 44.2, 35.4, 44.2, 38.6, 41.6, 41.4, 38, 48, 37, 48, 49, 16, 49]
    p.clipPoly(faceOf(look), () => p.poly(mix(skin, hairSh, 0.28), jaw))
  }
  // The inner edge dips to 42.6 and leaves the mouth free, while the bar at 39.8 ends at 41, above
  // a man's mouth. Unlike goatee and stubble, this is not limited to men.
  if (accOf(look, 'beard')) {
    p.poly(
      hairSh,
      [
        19, 34.4, 21.8, 35, 23.6, 39.8, 28, 42.6, 36, 42.6, 40.4, 39.8, 42.2, 35, 45, 34.4, 44.4, 40.6, 40.4, 45.8, 36, 48.2, 32,
        49, 28, 48.2, 23.6, 45.8, 19.6, 40.6,
      ],
    )
    p.rect(hairSh, 27.4, 39.8, 9.2, 1.2)
  }
}
