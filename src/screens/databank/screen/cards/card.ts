// What a card of a collection is made of, and the row of pages that some have.
import type { Context } from '../../../../art/canvas.ts'
import type { Key } from '../../../../shell/keys.ts'
import type { SecItem } from '../../model/sections.ts'
import type { BankScreen } from '../bank-screen.ts'
import type { Body, Box } from '../panels.ts'

export interface Card {
  /** Where its text begins below the panel's top, its height, and the distance of its lines. */
  body: { top: number; h: number; pitch: number }
  /** Everything but the text; `box` is the panel without its side margins. */
  draw(s: BankScreen, c: Context, box: Box, item: SecItem): void
  write(body: Body, s: BankScreen, item: SecItem): void
  key(s: BankScreen, item: SecItem, key: Key | undefined, code: string): void
}

export function drawPages(s: BankScreen, labels: readonly string[], x: number, y: number, room: number): void {
  const w = Math.floor((room - 4 * (labels.length - 1)) / labels.length)
  labels.forEach((label, page) => {
    const show = (): void => {
      s.showPage(page)
      s.ui.sfx('select')
    }
    s.ui.button(x + (w + 4) * page, y, w, 20, label, show, { size: 9, active: page === s.subTab })
  })
}

/** The neighbour among `count` that left or right leads to, with its sound; nothing for another key. */
export function sideways({ ui }: BankScreen, key: Key | undefined, from: number, count: number): number | undefined {
  if (key !== 'left' && key !== 'right') return undefined
  ui.sfx('move')
  return (from + (key === 'right' ? 1 : count - 1)) % count
}

export function pageKey(s: BankScreen, key: Key | undefined, count: number): void {
  const page = sideways(s, key, s.subTab, count)
  if (page !== undefined) s.showPage(page)
}
