// The times, sounds and colours of the night channel's film, and the heroes who have a scene of their own in it.
import { type Beat, type BeatPainters, total } from '../../film/beats.ts'
import type { Tones } from '../../film/captions.ts'

/** Colours of glows and frames by rarity, and the brighter ones of flashes. */
export const RCOL: Tones = { 3: '#7ab0ff', 4: '#c08aff', 5: '#ffd060' }
export const RHOT: Tones = { 3: '#e0eeff', 4: '#f4e4ff', 5: '#fff2c8' }
/** The channel's yellow. */
export const FOG = '#d8b850'

export const MIDNIGHT_SHOTS: readonly Beat[] = [
  ['clock', 1.5],
  ['tv', 1.7],
  ['touch', 1],
  ['fall', 1.6],
  ['mefaiqua', 1.6],
]
export const MIDNIGHT_CINE = total(MIDNIGHT_SHOTS)

/** Seconds in which a result's card turns over, and in which a hero's card bursts. */
export const CARD = 1
export const CRUSH = 0.5

/** The scenes of the heroes who have their own. */
export const MIDNIGHT_CUTS: Record<string, readonly Beat[] | undefined> = {}

export const cutLen = (hero: string): number => total(MIDNIGHT_CUTS[hero] ?? [])

/** Said in the last beat. */
export const QUOTES: Record<string, string | undefined> = {}

/** How the beats are painted, by hero. */
export const PAINTERS: Record<string, BeatPainters> = {}

export interface NightScene {
  readonly beats: readonly Beat[]
  readonly quote: string
  readonly paint: BeatPainters
}

/** Gives a hero a scene of its own in this film. */
export function addNightScene(hero: string, { beats, quote, paint }: NightScene): void {
  MIDNIGHT_CUTS[hero] = beats
  QUOTES[hero] = quote
  PAINTERS[hero] = paint
}
