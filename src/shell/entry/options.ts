// What a caller tells the text entry dialog.
import type { Context } from '../../art/canvas.ts'
import type { Hint } from '../widgets/marks.ts'
import type { EntryResult } from './result.ts'

export interface EntryPage {
  label: string
  /** One character a cell. */
  grid: readonly string[]
}

export interface TextEntryOptions {
  title: string
  /** Under the field while there is no note. */
  hint?: string
  hints?: readonly Hint[]
  /** In characters. */
  max: number
  value?: string
  /** The cells of a single page. */
  grid?: readonly string[]
  /** Several pages, all of one size. */
  pages?: readonly EntryPage[]
  cols: number
  /** The character that a key types; an empty text swallows the key, and nothing leaves it to the dialog. */
  read(code: string, event?: KeyboardEvent): string | undefined
  okLabel: string
  submit(value: string): EntryResult
  /** "chest" when none is given. */
  okSfx?: string
  closeOnOk?: boolean
  /** The value in a pasted text, or an empty text when it holds none. Without it nothing can be pasted. */
  paste?(text: string): string
  pasteMiss?: string
  /** Draws a panel to the right of the dialog. */
  side?(c: Context, x: number, y: number, w: number, h: number): void
}

export type LatinEntryOptions = Omit<TextEntryOptions, 'cols' | 'read'> & Partial<TextEntryOptions>
