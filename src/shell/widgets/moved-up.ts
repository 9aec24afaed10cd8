// What moves up into the place of something that was sold or used up.

/**
 * Whoever has taken the last piece and presses again means that piece, not what stands in its place now: such a press only
 * chooses it. Things are told apart by anything that is theirs alone.
 */
export class MovedUp {
  private taken: unknown

  /** Whether this has moved up, and nobody has chosen it yet. */
  waits(thing: unknown): boolean {
    return this.taken !== undefined && thing !== undefined && this.taken !== thing
  }

  /** Before something is taken: true when the press has only chosen it. */
  chooses(thing: unknown): boolean {
    const waits = this.waits(thing)
    this.taken = waits ? undefined : thing
    return waits
  }

  /** The player has moved the cursor, or shows another list. */
  clear(): void {
    this.taken = undefined
  }
}
