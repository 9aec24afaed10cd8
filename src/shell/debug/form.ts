// What the debug screens are made of: rows with a value that changes by steps, and the actions under them.

export interface DebugRow {
  label: string
  value: string
  col?: string
  /** Left and right, −1 or +1. */
  step?(by: number): void
  /** Shows no arrows; left and right do nothing. */
  fixed?: boolean
  /** Enter, or a click on the value, does this in place of an action. */
  open?(): void
}

export interface DebugAction {
  label: string
  /** The name of a menu icon. */
  icon: string
  fn(): void
  /** Only opens a viewer. */
  view?: boolean
  off?: boolean
}

export interface DebugForm {
  rows: DebugRow[]
  acts: DebugAction[]
  /** Shown while there is no message. */
  foot?: string
  /** What Enter does. */
  enter?: string
}

/** What a form remembers. Each plug-in adds a record of its own. */
export interface DebugState {
  /** The cursor: first the rows, then the actions. */
  row: number
}

/** Writes a message, and plays a sound: "chest" unless another is given. */
export type DebugNote = (text: string, sound?: string) => void
