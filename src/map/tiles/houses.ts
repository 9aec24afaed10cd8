// Houses: shingled roofs, fronts of brick or boards, windows and doors; and the windows of a train.
import type { TilePainter } from '../../art/tile-pen.ts'
import { hash } from '../../core/math.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'

const { floor } = Math

/** A window of a train by night. */
function trainWindow(P: TilePainter, { face, accent, accentDk, light }: TileTheme, { x, y }: TileEnv): void {
  const r = (n: number): number => hash(5 * x + n, 3 * y + n, 77)
  P(0, 0, 16, 16, face[0])
  P(0, 0, 16, 1, accent)
  P(1, 2, 14, 12, accent)
  P(2, 3, 12, 10, '#060816')
  // x runs from 2 to 13 and y from 3 to 12, exactly the dark glass. The bar in the middle is
  // painted later and covers the stars behind it.
  for (let i = 0; i < 5; i++) P.dot(2 + floor(12 * r(i)), 3 + floor(10 * r(i + 5)), i % 2 ? '#ffffff' : '#9ab0ff')
  if (r(11) > 0.7) P(2, 7, 12, 1, 'rgba(160, 200, 255, 0.35)')
  P(7, 3, 2, 10, accent)
  P(7, 3, 1, 10, light)
  P(0, 14, 16, 2, face[3])
  P(0, 14, 16, 1, accentDk)
}

function roof(P: TilePainter, T: TileTheme, theme: string, { x, y, nb }: TileEnv): void {
  // A theme without roof colours borrows those of its wall tops.
  const [base, lit, dark] = T.roof ?? T.top
  P(0, 0, 16, 16, base)
  for (let row = 0; row < 4; row++) {
    P(0, 4 * row + 3, 16, 1, dark)
    // Every other row of shingles starts half a step in: joints at 0, 6, 12 and then at 3, 9, 15.
    for (let joint = row % 2 ? 3 : 0; joint < 16; joint += 6) P(joint, 4 * row, 1, 3, dark)
  }
  if (theme === 'city' || theme === 'rivet') {
    P(0, 0, 16, 5, '#eef3f8')
    P(0, 5, 16, 1, '#c8d2e0')
    // The start depends on the position, so the ragged edge of the snow differs between
    // neighbouring tiles.
    for (let lump = (x + y) % 3; lump < 16; lump += 4) P(lump, 5, 2, 1, '#eef3f8')
    if (!nb.u) P(0, 0, 16, 1, '#ffffff')
  } else if (!nb.u) P(0, 0, 16, 1, lit)
  if (!nb.l) P(0, 0, 1, 16, lit)
  if (!nb.r) P(15, 0, 1, 16, dark)
}

function front(P: TilePainter, T: TileTheme, theme: string): void {
  const [base, lit, dark, mortar] = T.brick ?? T.face
  P(0, 0, 16, 16, base)
  if (theme === 'under') {
    for (let x = 0; x < 16; x += 3) {
      P(x, 0, 1, 16, dark)
      // The last dark line stands at x 15; a light one beside it would land in the next tile.
      if (x < 15) P(x + 1, 0, 1, 16, lit)
    }
    P(0, 0, 16, 2, (T.roof ?? T.top)[2])
  } else {
    for (const row of [2, 5, 8, 11, 14]) P(0, row, 16, 1, mortar)
    // Upright joints, shifted by half a brick in odd courses: with n 1 they stand at x 4 and 12,
    // from the mortar row 2 down to row 4, just above the next one at 5.
    for (let n = 0; n < 5; n++) for (let x = 4 * (n % 2); x < 16; x += 8) P(x, 3 * n - 1, 1, 3, mortar)
    P(0, 0, 16, 2, dark)
  }
  P(0, 15, 16, 1, mortar)
}

/**
 * The unlit version has two slanted patches on dark glass and no bars; houseTile asks for it in
 * the theme rivet.
 */
function pane(P: TilePainter, lit: boolean): void {
  const frame = '#3a2a20'
  P(3, 4, 10, 9, frame)
  P(2, 13, 12, 1, '#c8c0b0')
  if (lit) {
    P(4, 5, 8, 7, '#ffe39a')
    P(4, 5, 8, 2, '#fff4c8')
    P(7, 5, 2, 7, frame)
    P(4, 8, 8, 1, frame)
  } else {
    P(4, 5, 8, 7, '#1c1a20')
    P.tri([4, 5, 8, 5, 4, 9], '#3a3a44')
    P.tri([12, 8, 12, 12, 9, 12], '#2e2e38')
  }
}

function houseDoor(P: TilePainter): void {
  P(4, 3, 8, 13, '#2a1c14')
  P(5, 4, 6, 12, '#7a5030')
  P(5, 4, 6, 1, '#9a6c44')
  P(7, 5, 1, 11, '#54341e')
  P.dot(9, 10, '#e8c060')
  P(3, 15, 10, 1, '#a8a49c')
}

/** Paints a tile of a house: a roof where the house goes on below, a front where it ends. */
export function houseTile(P: TilePainter, T: TileTheme, theme: string, kind: string, e: TileEnv): void {
  // Has to be asked first: further down, a window would get a house front and a pane.
  if (kind === 'window' && theme === 'express') return trainWindow(P, T, e)
  if (kind === 'house' && e.nb.d) return roof(P, T, theme, e)
  // The front fills the whole tile, so the pane or the door goes on after it.
  front(P, T, theme)
  if (kind === 'window') pane(P, theme !== 'rivet')
  else if (kind === 'housedoor') houseDoor(P)
}
