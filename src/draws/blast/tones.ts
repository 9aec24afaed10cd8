// The colours of the blast's film by rarity.
import type { Tones } from '../film/captions.ts'

export const TONE: Tones = { 3: '#8cc4ff', 4: '#b48cff', 5: '#ffc860' }
/** The brighter ones. */
export const HOT: Tones = { 3: '#e6f4ff', 4: '#f2e6ff', 5: '#fff0c8' }
