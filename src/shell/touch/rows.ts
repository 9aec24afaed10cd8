// Rows to choose from are higher where a thumb chooses.
import { clamp } from '../../core/math.ts'
import { HGT } from '../constants.ts'
import type { UI } from '../ui.ts'
import { touchKeysShown } from './overlay.ts'

/** No row is lower for a thumb, in pixels of the page. */
export const THUMB = 28

/** The height of a row that is `usual` without a touch screen, and for which there is room up to `most`. */
export function thumbRow(ui: UI, usual: number, most = HGT): number {
  if (!touchKeysShown()) return usual
  const scale = ui.canvas.getBoundingClientRect().height / HGT
  return clamp(Math.ceil(THUMB / (scale || 1)), usual, Math.max(usual, Math.floor(most)))
}
