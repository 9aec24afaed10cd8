// The colours and backdrops of the event heroes. A pack adds the rows of its own heroes.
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

export const EV_STYLE: Record<string, EventStyle | undefined> & { rotodram: EventStyle } = {
  rotodram: { glow: 'rgba(190, 255, 230, 0.28)', title: '#e6fff2', sub: '#a4e0cc', four: '#e4d4ff' },
  vegyx: { glow: 'rgba(200, 160, 255, 0.3)', title: '#f0e2ff', sub: '#c4aaf0', four: '#ffd4f0' },
  flyhusi: { glow: 'rgba(255, 150, 200, 0.3)', title: '#ffdcea', sub: '#f0a4c0', four: '#ecd4ff' },
  skofyblak: { glow: 'rgba(130, 200, 255, 0.3)', title: '#dce8ff', sub: '#a0b8ff', four: '#dccaff' },
  skazhegy: { glow: 'rgba(255, 90, 70, 0.3)', title: '#ffe0d4', sub: '#f0a498', four: '#f0d0ec' },
}

/** The banner box, the hero's centre and the clock. */
export type BackdropArguments = [c: Context, bx: number, by: number, bw: number, bh: number, mx: number, my: number, t: number]

/** The packs' backdrops by hero; they come before the built-in ones. */
export const BACKDROPS: Record<string, ((...given: [...BackdropArguments, ui: UI]) => void) | undefined> = {}
