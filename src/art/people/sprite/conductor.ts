// The conductor's walking sprite: long ears to the ground, a tall cap, and one of three outfits.
import { dark, mix } from '../../colours.ts'
import type { Colour, Look } from '../look.ts'
import type { CellPainter, Cells } from './cells.ts'
import type { View } from './doll.ts'

const VISOR = '#1d1b26'
const PAW = '#f6f2ea'
const LID = '#1c1622'

/**
 * Everything the painters below need for one frame. spriteHidreskan settles colours, side and
 * lifted foot once, and the outfits hand the same object on to legs, head and cap.
 */
interface Conductor {
  readonly R: CellPainter
  readonly look: Look
  /**
   * Left and right both become 'side', since R already mirrors what it paints for the left view.
   * Side parts are therefore placed for a figure that looks right.
   */
  readonly view: 'front' | 'back' | 'side'
  /** Rows by which each foot is lifted. */
  readonly footA: number
  /**
   * footA is 1 only in frame 1 and footB only in frame 3, so at most one foot is off the ground,
   * and frames 0 and 2 stand on both.
   */
  readonly footB: number
  readonly top: Colour
  readonly trim: Colour
  readonly ear: Colour
  readonly earSh: Colour
  readonly earIn: Colour
  readonly fur: Colour
  readonly furSh: Colour
  readonly beard: Colour
}

/**
 * Mirroring sends x to 17 - x - w: the side view's eye, one cell wide in column 10, lands in
 * column 6. The paint function is called detached from cells here, so it must not rely on its
 * receiver. A coat other than pajamas or chef gets the uniform.
 */
export function spriteHidreskan(cells: Cells, look: Look, view: View, frame: number): void {
  // The left view is the right one, mirrored.
  const R: CellPainter = view === 'left' ? (x, y, w, h, colour) => cells.paint(17 - x - w, y, w, h, colour) : cells.paint
  const fur = look.hair || '#f4ece2'
  const ear = look.ear || '#4a4660'
  const one: Conductor = {
    R,
    look,
    view: view === 'front' || view === 'back' ? view : 'side',
    footA: frame === 1 ? 1 : 0,
    footB: frame === 3 ? 1 : 0,
    top: look.top || '#b82a34',
    trim: look.trim || '#e8b848',
    ear,
    earSh: mix(ear, '#0c0a12', 0.3),
    earIn: mix(fur, '#d4c6bc', 0.45),
    fur,
    furSh: mix(fur, '#9c8ea4', 0.3),
    beard: look.beard || '#eee0c0',
  }
  // The shadow is asked of cells directly and bypasses the mirror, so its column is mirrored by
  // hand: 17 - 3 - 10 = 4.
  if (one.view === 'side') cells.shadow(view === 'left' ? 4 : 3, 22, 10)
  else cells.shadow(3, 22, 11)
  // The ears go first, so that sleeves, body and head painted later cover them where they overlap.
  ears(one)
  if (look.coat === 'pajamas') pajamas(one)
  else if (look.coat === 'chef') chef(one)
  else uniform(one)
}

function ears({ R, view, ear, earIn }: Conductor): void {
  if (view === 'side') {
    R(4, 7, 2, 6, ear)
    R(3, 13, 2, 5, ear)
    R(2, 18, 3, 2, ear)
    R(1, 20, 2, 1, ear)
    R(4, 18, 1, 2, earIn)
    return
  }
  // One function per ear: for x = 2 and w = 2 the first gives column 2 and the second 13, so the
  // pair stays symmetrical about column 8.
  for (const at of [(x: number, _w: number) => x, (x: number, w: number) => 17 - x - w]) {
    R(at(2, 2), 7, 2, 5, ear)
    R(at(1, 3), 12, 3, 8, ear)
    R(at(1, 2), 20, 2, 1, ear)
    if (view === 'back') continue
    R(at(3, 1), 7, 1, 6, earIn)
    R(at(3, 1), 18, 1, 2, earIn)
  }
}

/**
 * A leg fills the rows from row to 20, with its paw in row 21. Lifting a foot moves the paw up a
 * row and takes a row off the leg: from row 19 that leaves one of two rows, from the pajamas' row
 * 20 none.
 */
function legs({ R, view, footA, footB, ear, earSh }: Conductor, row = 19): void {
  const h = 21 - row
  if (view === 'side') {
    R(8, row, 2, Math.max(0, h - footB), earSh)
    R(8, 21 - footB, 3, 1, PAW)
    R(6, row, 2, Math.max(0, h - footA), ear)
    R(6, 21 - footA, 3, 1, PAW)
    return
  }
  // The shaded leg is on the picture's right from the front and on its left from behind, which is
  // the same side of the body.
  R(6, row, 2, Math.max(0, h - footA), view === 'front' ? ear : earSh)
  R(9, row, 2, Math.max(0, h - footB), view === 'front' ? earSh : ear)
  R(6, 21 - footA, 2, 1, PAW)
  R(9, 21 - footB, 2, 1, PAW)
}

/** Sleeves, cuffs and paws from the front and from behind. */
function flatArms({ R }: Conductor, left: Colour, right: Colour, cuff: Colour, cuffRight = cuff): void {
  // Columns 3 and 13 flank the trunk, which fills 4 to 12 in these views. The frame plays no part,
  // so the arms hang still while the feet walk.
  for (const [x, sleeve, end] of [
    [3, left, cuff],
    [13, right, cuffRight],
  ] as const) {
    R(x, 13, 1, 4, sleeve)
    R(x, 17, 1, 1, end)
    R(x, 18, 1, 1, PAW)
  }
}

function face({ R, look, view, fur, ear, earIn }: Conductor): void {
  const eye = look.eye || '#3a78e8'
  const [glint, pupil, cheek] = ['#ffffff', '#1c3c94', '#f4a0aa']
  if (view === 'side') {
    R(5, 7, 7, 5, fur)
    R(5, 7, 2, 1, ear)
    R(6, 8, 1, 3, earIn)
    R(9, 7, 2, 1, ear)
    R(9, 8, 2, 1, LID)
    R(10, 9, 1, 2, eye)
    // The glint replaces the upper of the two eye cells, so the eye's own colour is left only in
    // row 10.
    R(10, 9, 1, 1, glint)
    R(11, 10, 1, 1, cheek)
    return
  }
  R(4, 7, 9, 5, fur)
  R(7, 7, 3, 1, ear)
  R(8, 8, 1, 1, ear)
  // Both eyes are layered alike, not mirrored: for x = 5 the glint sits at the upper left (5, 9)
  // and the pupil at the lower right (6, 10).
  for (const x of [5, 10]) {
    R(x, 8, 2, 1, LID)
    R(x, 9, 2, 2, eye)
    R(x, 9, 1, 1, glint)
    R(x + 1, 10, 1, 1, pupil)
  }
  R(4, 10, 1, 1, cheek)
  R(12, 10, 1, 1, cheek)
  R(8, 11, 1, 1, '#c4848c')
}

/**
 * Starts in row 6, one above the face, because the tall cap has no visor at the back to fill that
 * row. The night cap and the toque lay their own band over it.
 */
function backOfHead({ R, ear, furSh }: Conductor): void {
  R(4, 6, 9, 5, ear)
  R(5, 11, 7, 1, furSh)
}

function uniform(one: Conductor): void {
  const { R, view, top, trim, ear, fur, beard } = one
  const shade = dark(top, 0.34)
  legs(one)
  if (view === 'side') {
    R(5, 13, 7, 6, top)
    R(5, 13, 2, 5, shade)
    R(5, 18, 7, 1, ear)
    R(9, 13, 1, 5, ear)
    R(10, 13, 2, 5, fur)
    R(10, 17, 1, 1, trim)
    R(6, 14, 3, 1, trim)
    R(6, 15, 3, 1, top)
    R(7, 16, 2, 1, top)
    R(7, 17, 2, 1, ear)
    R(7, 18, 2, 1, PAW)
  } else {
    R(4, 13, 9, 6, top)
    R(4, 18, 9, 1, ear)
    flatArms(one, top, shade, ear)
    // The band stays on the same arm of the person, which is at the picture's right from the front
    // and at its left from behind.
    const band = view === 'front' ? 13 : 3
    if (view === 'back') R(8, 13, 1, 5, shade)
    R(band, 14, 2, 1, trim)
    R(band, 15, 2, 1, top)
  }
  if (view === 'front') {
    R(6, 13, 1, 5, ear)
    R(10, 13, 1, 5, ear)
    R(7, 13, 3, 5, fur)
    R(9, 16, 2, 2, trim)
  }
  if (view === 'back') backOfHead(one)
  else face(one)
  // The head ends in row 11 and the coat starts in row 13, so the beard has to close row 12
  // between them.
  R(view === 'side' ? 6 : 5, 12, view === 'side' ? 6 : 7, 1, beard)
  if (view !== 'back') R(view === 'front' ? 8 : 11, 12, 1, 1, trim)
  tallCap(one, shade)
}

function tallCap({ R, view, top, trim }: Conductor, shade: Colour): void {
  R(5, 0, 7, 1, VISOR)
  R(5, 1, 7, 5, top)
  R(view === 'front' ? 11 : 5, 1, 1, 5, shade)
  if (view === 'back') {
    R(4, 5, 1, 1, trim)
    R(12, 5, 1, 1, trim)
  } else if (view === 'front') {
    R(7, 1, 3, 4, trim)
    R(8, 3, 1, 1, '#eef2f8')
    R(4, 5, 1, 1, trim)
    R(12, 5, 1, 1, trim)
    R(4, 6, 9, 1, VISOR)
  } else {
    R(6, 1, 3, 1, trim)
    R(9, 2, 3, 3, trim)
    R(10, 3, 1, 1, '#eef2f8')
    R(5, 5, 1, 1, trim)
    // From the side the visor runs from column 5 to 13, two columns past the face, which ends in
    // 11.
    R(5, 6, 9, 1, VISOR)
  }
}

function pajamas(one: Conductor): void {
  const { R, look, view, top, trim, beard } = one
  const stripe = look.stripe || '#f2f6fc'
  const topSh = mix(top, '#3a5e94', 0.45)
  const stripeSh = mix(stripe, top, 0.5)
  const beardSh = mix(beard, '#9c9ab0', 0.3)
  // The striped shirt reaches down to row 19, one row lower than the uniform, so the legs start at
  // 20.
  legs(one, 20)
  // First and last column, both included, and the one in shade. From the front column 12 is even
  // and takes topSh; from the side column 5 is odd and takes stripeSh.
  const [from, to, shaded] = view === 'side' ? [5, 11, 5] : [4, 12, view === 'front' ? 12 : 4]
  for (let x = from; x <= to; x++) {
    const colour = x % 2 ? stripe : top
    R(x, 13, 1, 7, x === shaded ? (x % 2 ? stripeSh : topSh) : colour)
  }
  R(from, 19, to - from + 1, 1, topSh)
  const bib = look.bib || '#f4f4fa'
  if (view === 'side') {
    R(10, 13, 2, 2, bib)
    R(7, 14, 1, 3, stripe)
    R(8, 14, 1, 3, topSh)
    R(7, 17, 2, 1, beard)
    R(7, 18, 2, 1, PAW)
  } else {
    flatArms(one, top, topSh, beard, beardSh)
    if (view === 'front') {
      R(6, 13, 5, 1, bib)
      R(7, 14, 1, 1, bib)
      R(9, 14, 1, 1, bib)
      R(9, 16, 1, 1, trim)
    }
  }
  if (view === 'back') backOfHead(one)
  else face(one)
  R(view === 'side' ? 5 : 4, 12, view === 'side' ? 7 : 9, 1, beard)
  nightCap(one, beardSh)
}

function nightCap({ R, look, view, trim, beard }: Conductor, beardSh: Colour): void {
  const cap = look.cap || '#7aa8e8'
  const shade = mix(cap, '#3a5e94', 0.45)
  // One extra column on each side from the front and back: rows 2 to 5 span columns 4 to 12 there,
  // but 5 to 11 from the side.
  const wide = view === 'side' ? 0 : 1
  R(6, 0, 5, 1, cap)
  R(5, 1, 7, 1, cap)
  R(5 - wide, 2, 7 + 2 * wide, 4, cap)
  // Its tip hangs behind the head, or to the person's right.
  if (view === 'back') {
    R(4, 2, 1, 4, shade)
    R(13, 3, 1, 2, cap)
    R(14, 4, 1, 2, shade)
  } else {
    R(view === 'front' ? 12 : 5, 2, 1, 4, shade)
    R(3, 3, 1, 2, cap)
    R(2, 4, 1, 3, shade)
  }
  R(5 - wide, 6, 7 + 2 * wide, 1, trim)
  if (view !== 'back') {
    R(9, 2, 3, 3, trim)
    R(10, 3, 1, 1, look.gem || '#4a90e0')
  }
  // Top left cell of the ball at the cap's tip, which has to follow the tip painted above. From
  // the front the tip ends at column 2, row 6, so the ball begins in row 7.
  const [x, y] = { front: [0, 7], back: [13, 6], side: [1, 6] }[view] as [number, number]
  R(x, y, 3, 3, beard)
  R(x, y + 2, 3, 1, beardSh)
}

function chef(one: Conductor): void {
  const { R, look, view, top, trim } = one
  // A fixed shade, not derived from top, so it stays the same when a look brings its own top
  // colour.
  const topSh = '#d6d2c8'
  const apron = look.apron || '#b8503a'
  const apronSh = dark(apron, 0.3)
  const scarf = look.scarf || '#c8303a'
  legs(one)
  if (view === 'side') {
    R(5, 13, 7, 6, top)
    R(5, 13, 2, 6, topSh)
    R(7, 15, 5, 4, apron)
    R(7, 15, 5, 1, trim)
    // The sleeve is painted after the apron and its band, because it crosses both in rows 15 and
    // 16.
    R(7, 14, 2, 3, top)
    R(7, 17, 2, 1, apronSh)
    R(7, 18, 2, 1, PAW)
  } else {
    R(4, 13, 9, 6, top)
    R(view === 'front' ? 12 : 4, 13, 1, 6, topSh)
    flatArms(one, top, topSh, apron, apronSh)
    if (view === 'front') {
      R(5, 15, 7, 4, apron)
      R(5, 15, 7, 1, trim)
      R(7, 17, 3, 2, top)
    } else {
      R(4, 16, 9, 1, apron)
      R(8, 16, 1, 3, apronSh)
    }
  }
  if (view === 'back') backOfHead(one)
  else face(one)
  R(view === 'side' ? 6 : 5, 12, view === 'side' ? 6 : 7, 1, scarf)
  if (view === 'front') {
    R(7, 13, 3, 1, scarf)
    R(8, 12, 1, 1, trim)
  } else if (view === 'side') R(10, 13, 2, 1, scarf)
  toque(one, apron)
}

function toque({ R, look, view, trim }: Conductor, apron: Colour): void {
  const white = look.cap || '#ffffff'
  const shade = '#d8d6e2'
  const narrow = view === 'side' ? 1 : 0
  // From the front and back the puff spans columns 3 to 13, from the side 4 to 12. The top row is
  // a column narrower at each end, which rounds it off.
  const [x, w] = [3 + narrow, 11 - 2 * narrow]
  R(x + 1, 0, w - 2, 2, white)
  R(x, 1, w, 3, white)
  R(view === 'front' ? x + w - 1 : x, 1, 1, 3, shade)
  R(5, 4, 7, 1, white)
  R(view === 'front' ? 11 : 5, 4, 1, 1, shade)
  R(5, 5, 7, 1, apron)
  R(5, 6, 7, 1, trim)
  if (view === 'front') R(8, 5, 1, 2, trim)
  if (view === 'side') R(10, 5, 2, 2, trim)
}
