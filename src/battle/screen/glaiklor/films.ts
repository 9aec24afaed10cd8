// What the battle screen and the debug page need of the films of the Glaiklor Path.
import type { Context } from '../../../art/canvas.ts'
import type { CutInPlayer } from '../films.ts'

export interface GlaiklorShow extends CutInPlayer {
  /** `d`: its seconds without the fade-out. */
  readonly def: { readonly d: number }
  /** Goes to a moment of the film without a sound. */
  seek(T: number): void
  /** Draws it without the hint and the click zone. */
  paint(c: Context): void
}

/** Seconds that a film takes to fade out. */
export const FADE = 0.25
