// Text in all colours.
import { inLang } from '../../core/language.ts'
import type { UI } from '../../shell/ui.ts'

export const RAINBOW = ['#ff5a6a', '#ffa040', '#ffe060', '#7ae08a', '#6ac8ff', '#c08aff'] as const

/** Centred on x; its colours run through it ten times a second. */
export function rainbowText(ui: UI, text: string, x: number, y: number, size: number): void {
  const shown = inLang(text)
  let step = Math.floor(10 * ui.t)
  let left = x - ui.measure(shown, size, true) / 2
  for (const letter of shown) {
    ui.text(letter, left, y, { size, bold: true, col: RAINBOW[step++ % RAINBOW.length] })
    left += ui.measure(letter, size, true)
  }
}
