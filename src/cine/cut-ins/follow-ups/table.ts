// What the panel of a follow-up is made of, and the table of all of them.
import type { Context } from '../../../art/canvas.ts'
import { labPut } from '../../../core/lab.ts'

export const MARKS = { follow: 'БОНУС-АТАКА', counter: 'КОНТРАТАКА', action: 'БОНУС-ДЕЙСТВИЕ' }

/** What a motif is told, in pixels of the screen. */
export interface PanelFrame {
  readonly x: number
  readonly y: number
  readonly w: number
  readonly h: number
  /** The share of the panel's life that has passed, and its seconds. */
  readonly k: number
  readonly t: number
  /** 1 when it strikes to the right, −1 for a counter. */
  readonly dir: number
  /** The bust's left edge, where the blow lands, and the first place clear of the title. */
  readonly bx: number
  readonly far: number
  readonly free: number
  readonly col: string
}

export interface FollowDef {
  readonly charId: string
  /** For previews: a battle shows the event's own name. */
  readonly name: string
  readonly mark: keyof typeof MARKS
  /** Paints the motif inside the panel. */
  readonly act: (c: Context, F: PanelFrame) => void
}

/** By the `fid` of the event. */
export const FOLLOW: Record<string, FollowDef> = {}

/** Those of a test hero stay out of every list. */
export function addFollowUps(rows: Readonly<Record<string, FollowDef>>): void {
  for (const [fid, def] of Object.entries(rows)) labPut(FOLLOW, fid, def, def.charId)
}
