// What heroes say under their close-up on the wall of televisions.
import { ULT_SHOWS } from '../../cine/cut-ins/tables.ts'
import type { Game } from '../../world/game.ts'
import * as WarpIntro from '../intros/warp-intro.ts'

/** By hero. */
export const QUOTES: Record<string, string> = {}

/** Whoever has none says the line of their entrance, or else that of their ultimate. */
export const quoteOf = (id: string, game?: Game): string | undefined =>
  QUOTES[id] ?? (WarpIntro.line(id, game) || ULT_SHOWS[id]?.line)
