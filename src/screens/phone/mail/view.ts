// What the list and the letter share: their places, and where the letter's text and its attachments are scrolled to.
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'

interface MailBox {
  /** The list. */
  lx: number
  lw: number
  /** The letter. */
  px: number
  pw: number
}

interface LetterScroll {
  top?: number
  /** The letter that it belongs to. */
  id?: string
}

/** In units of eight pixels. */
export interface BodyScroll extends LetterScroll {
  /** How many units are seen at once. */
  vis?: number
}

/** In cells. */
export interface StripScroll extends LetterScroll {
  /** Not all cells are seen at once. */
  more?: boolean
  max?: number
}

/** Another letter is shown from its beginning. */
export function follow(scroll: LetterScroll, id: string): void {
  if (scroll.id !== id) Object.assign(scroll, { id, top: 0 })
}

export function moveStrip(ui: UI, strip: StripScroll, step: number): void {
  const { top = 0, max = 0, more } = strip
  if (!more) return
  strip.top = clamp(top + step, 0, max)
  if (strip.top !== top) ui.sfx('select')
}

export function mailBox(ui: UI): MailBox {
  return ui.wide() ? { lx: ui.left + 12, lw: 272, px: 186, pw: 549 } : { lx: 12, lw: 226, px: 246, pw: 382 }
}
