// Where a letter's text and its strip of attachments are scrolled to.
import { clamp } from '../../../core/math.ts'
import type { UI } from '../../../shell/ui.ts'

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
