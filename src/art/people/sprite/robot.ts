// The giant robot's walking sprite, on a larger grid than people's. It does not move its legs.
import { TRESODRUN } from '../../tresodrun.ts'
import type { Look } from '../look.ts'
import type { CellPainter, Cells } from './cells.ts'
import type { View } from './doll.ts'

/**
 * Palette entries are unpacked once when the module loads, so later changes to TRESODRUN would not
 * reach this sprite.
 */
const { P, Ph, Pd, Pk, W, Ws, C, Ch, Cd, L, Ls, Rd, Rk, T, Td, Sh, Fu, Fh, Gr, Grh, E, Eh, Er } = TRESODRUN

/**
 * Only a right-facing profile is drawn. For the left, each rectangle is mirrored on the 24-cell
 * grid: one at x 15 and two wide starts at 24 - 15 - 2 = 7. Subtracting the width is needed
 * because x names the left edge. The 24 must match the width of the Cells that sprite.ts creates.
 */
export function spriteTresodrun(cells: Cells, _look: Look, view: View): void {
  cells.shadow(2, 33, 20)
  if (view === 'front' || view === 'back') flat(cells.paint, view === 'front')
  else profile(view === 'right' ? cells.paint : (x, y, w, h, colour) => cells.paint(24 - x - w, y, w, h, colour))
}

function flat(R: CellPainter, front: boolean): void {
  for (const x of [6, 14]) {
    R(x, 19, 4, 12, x === 6 ? T : Td)
    R(x, 26, 4, 1, Gr)
    // Each foot is one cell wider than its leg, on the outside: 5 to 9 under the leg at 6, 14 to
    // 18 under the leg at 14.
    R(x - (x === 6 ? 1 : 0), 31, 5, 2, Sh)
    R(x - (x === 6 ? 1 : 0), 31, 2, 1, Fh)
  }
  // The coat widens down to its split hem.
  for (const [x, w, from, to] of [
    [4, 16, 6, 11],
    [3, 18, 12, 16],
    [2, 20, 17, 20],
    [1, 22, 21, 23],
  ] as const) {
    // The last row is inclusive, hence the + 1: 6 to 11 gives six rows. Each band starts right
    // after the one before, so the coat has no gaps.
    R(x, from, w, to - from + 1, C)
    R(x + w - 3, from, 3, to - from + 1, Cd)
    R(x, from, 1, to - from + 1, Ch)
  }
  R(1, 24, 9, 1, C)
  R(14, 24, 9, 1, Cd)
  R(1, 22, 2, 2, Gr)
  R(21, 22, 2, 2, Gr)
  if (front) {
    // Painted over the coat, this opens it down the middle from the front; the lapels then edge
    // the opening.
    R(9, 9, 6, 15, T)
    for (const x of [8, 15]) {
      R(x, 9, 1, 12, x === 8 ? L : Ls)
      R(x, 21, 1, 3, x === 8 ? Rd : Rk)
    }
    R(9, 7, 6, 6, P)
    R(9, 7, 2, 2, Ph)
    R(13, 8, 2, 5, Pd)
    R(10, 14, 4, 3, Pd)
    R(11, 10, 2, 1, W)
    R(10, 13, 4, 1, Pk)
  } else {
    R(11, 8, 2, 16, Cd)
    R(5, 10, 1, 9, Ch)
  }
  // The arms follow the coat and precede the shoulder plates, which cover whatever lies beneath
  // them.
  arm(R, 3, P, Ph)
  arm(R, 16, Pd, P)
  R(3, 5, 6, 4, P)
  R(3, 5, 3, 1, Ph)
  R(3, 8, 6, 1, Pk)
  R(15, 5, 6, 4, Pd)
  R(15, 5, 3, 1, P)
  R(15, 8, 6, 1, Pk)
  if (front) {
    R(4, 3, 1, 2, Grh)
    R(19, 3, 1, 2, Gr)
  }
  R(7, 3, 10, 3, Fu)
  for (const x of [7, 10, 13, 16]) R(x, 3, 1, 1, Fh)
  // The head overlaps the fur collar's two upper rows, so the collar must be painted first.
  R(9, 0, 6, 5, P)
  R(13, 0, 2, 5, Pd)
  R(9, 0, 2, 1, Ph)
  if (!front) return
  R(9, 4, 6, 1, W)
  R(10, 1, 4, 3, Pk)
  R(11, 2, 2, 2, E)
  R(11, 2, 1, 1, Eh)
}

/**
 * Lays a whole arm five cells wide from row 9 to 19. The lit strip goes over the plate, and the
 * band at row 15 then crosses both.
 */
function arm(R: CellPainter, x: number, plate: string, lit: string): void {
  R(x, 9, 5, 3, plate)
  R(x, 12, 5, 1, W)
  R(x, 13, 5, 4, plate)
  R(x, 13, 1, 4, lit)
  R(x, 15, 5, 1, Ws)
  R(x, 17, 5, 3, Sh)
  R(x + 1, 17, 1, 2, Gr)
}

function profile(R: CellPainter): void {
  R(9, 19, 6, 12, T)
  R(9, 19, 2, 12, Td)
  R(9, 26, 6, 1, Gr)
  R(9, 31, 8, 2, Sh)
  R(14, 31, 2, 1, Fh)
  for (const [x, w, from, to] of [
    [6, 11, 6, 11],
    [5, 13, 12, 16],
    [4, 14, 17, 20],
    [3, 16, 21, 23],
  ] as const) {
    R(x, from, w, to - from + 1, C)
    // Here the shaded edge is the robot's back and the single lining column its front, since the
    // figure faces right.
    R(x, from, 3, to - from + 1, Cd)
    R(x + w - 1, from, 1, to - from + 1, L)
  }
  R(3, 24, 8, 1, Cd)
  R(3, 22, 2, 2, Gr)
  R(18, 21, 1, 3, Rd)
  R(15, 7, 2, 6, P)
  R(15, 7, 1, 2, Ph)
  // The one visible arm lies over the coat, and the shoulder painted next covers no part of it
  // below row 8.
  arm(R, 9, P, Ph)
  R(8, 5, 7, 4, P)
  R(11, 5, 3, 1, Ph)
  R(8, 8, 7, 1, Pk)
  R(7, 3, 9, 3, Fu)
  for (const x of [8, 11, 14]) R(x, 3, 1, 1, Fh)
  R(9, 0, 6, 5, P)
  R(9, 0, 2, 5, Pd)
  R(13, 1, 2, 3, Pk)
  R(14, 2, 1, 2, E)
  R(13, 2, 1, 1, Er)
  R(12, 4, 3, 1, W)
}
