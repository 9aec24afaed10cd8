// The colours and backdrops of the event heroes. They stand in the backdrop.ts of each hero's room.
import type { Context } from '../../art/canvas.ts'
import type { UI } from '../../shell/ui.ts'

export interface EventStyle {
  /** The light under the hero's feet. */
  glow: string
  title: string
  /** The Path and the footnotes. */
  sub: string
  /** The names of the four-stars. */
  four: string
  /** A thing that stands in the backdrop, so that the hero doesn't carry it too. */
  putDown?: string
}

/** By hero. */
export const EV_STYLE: Record<string, EventStyle> = {}

/** The banner box, the hero's centre and the clock. */
export type BackdropArguments = [c: Context, bx: number, by: number, bw: number, bh: number, mx: number, my: number, t: number]

/** By hero. */
export const BACKDROPS: Record<string, (...given: [...BackdropArguments, ui: UI]) => void> = {}

/** Whoever has none stands before Rotodram's. */
export const backdropOf = (hero: string) => BACKDROPS[hero] ?? BACKDROPS.rotodram
export const styleOf = (hero: string): EventStyle => EV_STYLE[hero] ?? EV_STYLE.rotodram
