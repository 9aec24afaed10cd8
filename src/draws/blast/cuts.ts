// The heroes who have a scene of their own in the blast's film: its beats and their sounds. Seconds are those of the script, which the
// film plays slower.
import type { Beat, BeatPainters } from '../film/beats.ts'

export interface BlastCut {
  readonly beats: readonly Beat[]
  /** Where the scene begins for a hero who is drawn again. */
  readonly brief: string
  /** The light on the hero's back in the closing pose. */
  readonly rim: string
}

/** By hero. The player's own is `dyfyn` as a woman and `dytron` as a man. */
export const CUTS: Record<string, BlastCut> = {}

/** How the beats are painted, by hero. A beat that nobody paints shows the closing pose. */
export const PAINTERS: Record<string, BeatPainters> = {}

/** Who says what during a beat, by hero and beat. */
export const LINES: Record<string, Readonly<Record<string, readonly [speaker: string, text: string]>>> = {}

/** What a hero says at the end, by hero. Whoever has no entry says the line of their entrance. */
export const QUOTES: Record<string, string> = {}
