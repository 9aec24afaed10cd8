// What features bring to the shell, which names none of them. Each enters itself from its own folder.
import type { Context } from '../art/canvas.ts'
import type { PendingOf } from '../world/script.ts'
import type { Key } from './keys.ts'
import type { UI } from './ui.ts'

/** What is on show while no screen covers it. The title, the field and the credits are the shell's own. */
export interface Mode {
  draw(ui: UI, c: Context): void
  update(ui: UI, dt: number): void
  key(ui: UI, key: Key | undefined, code: string): void
  /** What lies over it and takes the keys. */
  instead(ui: UI): object | null | undefined
  /** See `Screen.asks`. Without a code the press is a click. */
  asks(ui: UI, code?: string): boolean
  /** Tells a line of news there. */
  note(ui: UI, text: string): void
}

export const MODES: { battle?: Mode } = {}

/** Steps of a scene that a film answers. */
export const FILM_STEPS: { [T in 'cine' | 'credits']?: (ui: UI, step: PendingOf<T>) => void } = {}
