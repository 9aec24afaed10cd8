// Walking sprites of those who are not human: robots, a dog, a gulvet, a terminal.
import type { Dir } from '../../../world/map-def.ts'
import { dark, light } from '../../colours.ts'
import type { Look } from '../look.ts'
import { paletteOf } from '../palette.ts'
import type { CellPainter, Cells } from './cells.ts'
import { spriteHidreskan } from './conductor.ts'
import { VIEWS, type View } from './doll.ts'
import { spriteTresodrun } from './robot.ts'

/**
 * The view is already resolved from the direction. A painter may leave out parameters it has no
 * use for, as terminal does.
 */
type Creature = (cells: Cells, look: Look, view: View, frame: number) => void

/**
 * Holds only the styles with a painter of their own. A style that is missing here looks up
 * undefined, which spriteSpecial skips.
 */
const CREATURES: Readonly<Partial<Record<NonNullable<Look['style']>, Creature>>> = {
  terminal,
  tresodrun: spriteTresodrun,
  hidreskan: spriteHidreskan,
  cookbot: spriteCookbot,
  dog: spriteDog,
  beetlebot: spriteBeetlebot,
  gulvet: spriteGulvet,
}

/**
 * Paints nothing when the look has no style or the style has no entry, and does not report that to
 * the caller.
 */
export function spriteSpecial(cells: Cells, look: Look, dir: Dir, frame: number): void {
  if (look.style) CREATURES[look.style]?.(cells, look, VIEWS[dir], frame)
}

const INKY = '#141418'

/** A face moves to the side that it looks at. */
const faced = (view: View, left: number, right: number, front: number): number =>
  view === 'left' ? left : view === 'right' ? right : front

/**
 * The same picture for each direction and step, without a shadow. Two bars in the hair colour, 5
 * and 3 cells wide, stand as lines on the screen.
 */
function terminal({ paint: R }: Cells, look: Look): void {
  const { hair } = paletteOf(look)
  R(2, 5, 12, 17, '#2a3040')
  R(3, 6, 10, 8, '#081018')
  R(4, 7, 8, 6, dark(hair, 0.4))
  R(5, 8, 5, 1, hair)
  R(5, 10, 3, 1, hair)
  R(2, 16, 12, 2, '#4a5468')
  R(4, 18, 8, 4, '#3a4050')
}

function spriteCookbot(cells: Cells, look: Look, view: View, frame: number): void {
  const { top, trim, eye, hair } = paletteOf(look)
  const R = cells.paint
  cells.shadow(4, 24, 10)
  for (const x of [4, 11]) {
    R(x, 21, 3, 3, '#3a3e48')
    R(x + 1, 22, 1, 1, '#8a8e9a')
  }
  // In odd frames all that goes through at sinks by one row, while the wheels and shadow, painted
  // directly, stay put. The body's lowest row then moves from 20 to 21 and overlaps the wheels'
  // top.
  const bob = frame % 2
  const at = (x: number, y: number, w: number, h: number, colour: string): void => R(x, y + bob, w, h, colour)
  // The darker block is offset from the lighter one painted over it, so it shows only as an edge
  // in columns 3 and 14 and in row 20.
  at(3, 14, 12, 7, dark(top, 0.2))
  at(4, 13, 10, 7, top)
  at(5, 14, 2, 2, light(top, 0.4))
  at(5, 12, 8, 1, trim)
  at(8, 12, 2, 1, '#ffd060')
  if (view !== 'back') {
    at(4, 16, 10, 1, dark(top, 0.25))
    at(6, 17, 6, 2, '#c8ccd8')
  }
  at(4, 5, 10, 6, dark(top, 0.15))
  at(5, 5, 8, 6, top)
  if (view !== 'back') {
    // The screen is 8 wide and shifts by one column: 5 to 12 from the front, 4 to 11 to the left,
    // 6 to 13 to the right. Eyes and mouth are placed from x and move along.
    const x = faced(view, 4, 6, 5)
    at(x, 6, 8, 4, '#0c1420')
    at(x + 1, 7, 2, 1, eye)
    at(x + 5, 7, 2, 1, eye)
    at(x + 2, 9, 4, 1, eye)
  }
  at(3, 7, 1, 3, trim)
  at(14, 7, 1, 3, trim)
  at(5, 2, 8, 3, hair)
  at(4, 1, 3, 2, hair)
  at(7, 0, 4, 2, hair)
  at(11, 1, 3, 2, hair)
  at(5, 4, 8, 1, dark(hair, 0.15))
}

function spriteDog(cells: Cells, look: Look, view: View, frame: number): void {
  const { hair, trim, top } = paletteOf(look)
  const shade = dark(hair, 0.16)
  const white = '#ffffff'
  const step = frame % 2
  if (view === 'left' || view === 'right') {
    // The dog is mirrored within 16 columns, not 17: its muzzle at 13 to 15 lands at 0 to 2. The
    // shadow skips this painter, so its column is worked out the same way, 16 - 2 - 11 = 3.
    const R: CellPainter = view === 'left' ? (x, y, w, h, colour) => cells.paint(16 - x - w, y, w, h, colour) : cells.paint
    cells.shadow(view === 'left' ? 3 : 2, 24, 11)
    // In even frames the two shaded legs reach down to row 23 and the other two to 22; odd frames
    // swap them.
    for (const [i, x] of [2, 4, 9, 11].entries()) R(x, 21, 2, i % 2 === step ? 3 : 2, i % 2 ? hair : shade)
    R(0, 10, 2, 3, hair)
    R(1, 12, 3, 3, hair)
    R(0, 10, 1, 1, white)
    R(2, 14, 11, 8, hair)
    R(2, 20, 11, 2, shade)
    R(4, 15, 4, 1, white)
    R(9, 5, 3, 4, hair)
    R(10, 6, 1, 2, trim)
    R(9, 8, 7, 8, hair)
    R(9, 14, 5, 1, shade)
    R(8, 15, 3, 1, top)
    R(13, 11, 3, 3, white)
    R(14, 10, 1, 1, INKY)
    R(15, 12, 1, 1, '#2a2a30')
    R(13, 13, 2, 1, '#ff8aa0')
    return
  }
  const R = cells.paint
  cells.shadow(3, 24, 10)
  for (const [i, x] of [4, 9].entries()) {
    const h = i === step ? 3 : 2
    R(x, 21, 3, h, hair)
    // Row 20 + h is the last row of a leg that starts in 21, so the shaded paw follows the leg's
    // length.
    R(x, 20 + h, 3, 1, shade)
  }
  R(3, 13, 10, 9, hair)
  R(11, 14, 2, 8, shade)
  R(7, 18, 2, 4, shade)
  R(6, 15, 4, 2, white)
  R(3, 5, 10, 10, hair)
  for (const x of [3, 10]) {
    R(x, 2, 3, 4, hair)
    R(x + 1, 3, 1, 2, trim)
  }
  R(12, 6, 1, 8, shade)
  R(3, 14, 10, 1, top)
  // Eyes, nose and mouth come last, so the back view can simply stop here.
  if (view === 'back') return
  R(5, 9, 1, 2, INKY)
  R(10, 9, 1, 2, INKY)
  R(7, 11, 2, 1, '#2a2a30')
  R(7, 13, 2, 1, '#ff8aa0')
}

function spriteBeetlebot(cells: Cells, look: Look, view: View, frame: number): void {
  const { top, trim, eye } = paletteOf(look)
  const R = cells.paint
  const leg = dark(top, 0.35)
  const step = frame % 2
  cells.shadow(2, 24, 12)
  // The outer legs, i = 0 and 3, start a row higher and are a row longer, so they end level with
  // the inner ones. At step 0 leg 0 covers rows 20 to 23 and leg 2 covers 21 to 23.
  for (const [i, x] of [2, 5, 9, 12].entries()) R(x, i % 3 ? 21 : 20, 2, (i % 2 === step ? 3 : 2) + (i % 3 ? 0 : 1), leg)
  R(1, 12, 14, 9, dark(top, 0.25))
  R(2, 11, 12, 9, top)
  R(3, 12, 4, 2, light(top, 0.35))
  R(1, 18, 14, 1, trim)
  if (view !== 'back') {
    // The visor is 8 wide and stays within the shell's columns 2 to 13: it starts at 2 to the
    // left, 4 from the front and 6 to the right.
    const x = faced(view, 2, 6, 4)
    R(x, 14, 8, 3, INKY)
    R(x + 1, 15, 6, 1, eye)
  }
  R(7, 7, 2, 4, trim)
  R(7, 6, 2, 1, eye)
}

function spriteGulvet(cells: Cells, look: Look, view: View, frame: number): void {
  const { top, trim } = paletteOf(look)
  const R = cells.paint
  const leg = dark(top, 0.35)
  const step = frame % 2
  cells.shadow(3, 24, 10)
  // The legs trade one row: 3 and 2 rows at step 0, 2 and 3 at step 1.
  R(4, 21, 2, 3 - step, leg)
  R(10, 21, 2, 2 + step, leg)
  for (const x of [3, 11]) R(x, 10, 2, 3, top)
  R(2, 13, 12, 9, dark(top, 0.25))
  R(2, 12, 12, 9, top)
  R(4, 12, 5, 3, trim)
  R(6, 11, 4, 1, trim)
  if (view === 'back') return
  const snout = faced(view, 2, 9, 5)
  R(snout, 16, 5, 3, dark(top, 0.15))
  R(snout + 1, 17, 1, 1, leg)
  R(snout + 3, 17, 1, 1, leg)
  // The eyes shift with the snout. From the front they flank its columns 5 to 9; to either side
  // they sit closer together, two rows above it.
  for (const x of view === 'left' ? [4, 7] : view === 'right' ? [8, 12] : [4, 11]) R(x, 14, 1, 1, INKY)
}
