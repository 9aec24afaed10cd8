// Plays one MIDI song in its loop on the built-in synthesizer.
import type { MidiSong } from './midi.ts'

export interface Player {
  readonly song: MidiSong
  /** Output time of the song's time 0 in the present pass. */
  base: number
  start(time?: number): void
  stop(): void
}
