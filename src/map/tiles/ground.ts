// The plain ground of each theme.
import type { TilePainter } from '../pen.ts'
import type { TileTheme } from '../themes.ts'
import type { TileEnv } from './env.ts'

/** Paints the ground of a theme for a kind of tile. */
export function groundTile(P: TilePainter, T: TileTheme, _theme: string, kind: string, { v }: TileEnv): void {
  const [base, , dark] = kind === 'floor2' ? T.fl2 : kind === 'floor3' ? T.fl3 : T.fl
  P(0, 0, 16, 16, base)
  P.dither(0, 0, 16, 16, dark, v)
}
