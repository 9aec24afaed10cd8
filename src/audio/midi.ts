// Reads Standard MIDI Files.

export interface MidiSong {
  /** Seconds. */
  readonly loopStart: number
  readonly loopEnd: number
  readonly length: number
}
