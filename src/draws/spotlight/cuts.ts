// The guests of the convention who have a turn of their own in the spotlight's film: its beats and their sounds.
import type { Beat, BeatPainters } from '../film/beats.ts'

/** A bar of the film's song, and a quarter of it. */
export const BAR = 240 / 130
export const BEAT = BAR / 4

export interface SpotCut {
  readonly beats: readonly Beat[]
  /** Where the turn begins for a hero who is drawn again. */
  readonly brief: string
  /** The beat in which the jury shows its card. */
  readonly jury?: string
}

/** By hero. */
export const CUTS: Record<string, SpotCut> = {}

/** Who speaks during a beat where it isn't the hero, by hero and beat. */
export const CUT_WHO: Record<string, Readonly<Record<string, string>>> = {}

/** How the beats are painted, by hero. */
export const PAINTERS: Record<string, BeatPainters> = {}

/** What is said during a beat, by hero and beat. */
export const CUT_LINES: Record<string, Readonly<Record<string, string>>> = {}

/** What a hero says at the end, by hero. */
export const QUOTES: Record<string, string> = {}
