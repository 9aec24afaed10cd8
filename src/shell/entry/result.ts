// The answer to a text that the player has entered.

export interface EntryResult {
  ok: boolean
  /** The note to show. */
  text: string
  /** The real answer comes later, and the caller puts it into the dialog's `note`. */
  wait?: boolean
}
