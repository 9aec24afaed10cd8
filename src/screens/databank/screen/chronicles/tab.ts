// What a chronicle is made of, and the pieces of its window.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { rect } from '../../../../art/shapes.ts'
import type { UI } from '../../../../shell/ui.ts'
import type { ListItem } from '../../../../shell/widgets/lists.ts'
import type { TextStyle } from '../../../../shell/widgets/text.ts'
import type { Game } from '../../../../world/game.ts'
import type { BankScreen } from '../bank-screen.ts'
import { drawWrapped } from '../panels.ts'

export interface BankTab {
  label: string
  icon: string
  /** What the window says while there are no rows. */
  empty?: string
  rows(game: Game, ui: UI): ListItem[]
  /** The line that counts them. */
  stats(game: Game): string
  /** The window on the selected row. */
  detail(s: BankScreen, c: Context, game: Game): void
  /** What Enter and the button at the window's foot do. */
  action?: { label: string; icon: string; closed?(s: BankScreen): boolean; run(s: BankScreen, game: Game): void }
}

/** The window's text stands between these. */
export const LEFT = 366
export const MIDDLE = 486
export const RIGHT = 606
const WIDTH = RIGHT - LEFT

export const TITLE = { size: 13, bold: true, serif: true } as const

export const drawRule = (c: Context, y: number, x = LEFT, w = WIDTH): void => rect(c, 'rgba(201,164,92,0.4)', x, y, w, 1)

export const centred = (ui: UI, text: string, y: number, pitch: number, style: TextStyle, most = 2, w = WIDTH): number =>
  drawWrapped(ui, text, { x: MIDDLE, y, w }, pitch, { ...style, align: 'center' }, most)

export const paragraph = (ui: UI, text: string, y: number, col: string, pitch = 15): number =>
  drawWrapped(ui, text, { x: LEFT, y, w: WIDTH }, pitch, { size: 11, col })

export const rowIcon =
  (icon: string): ListItem['icon'] =>
  (c, x, y) =>
    Gfx.menuIcon(c, icon, x, y - 8, 16)
