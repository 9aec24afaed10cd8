// The colours in which each rarity comes: its body, its hot core and its deep ground.
import type { Tones } from '../film/captions.ts'

/** The size at which cones are painted in this film. */
export const CONE_ART = [72, 100] as const

export const RCOL: Tones = { 3: '#8cc4ff', 4: '#b48cff', 5: '#ffc860' }
export const RHOT: Tones = { 3: '#e6f4ff', 4: '#f2e6ff', 5: '#fff0c8' }
export const RDEEP: Tones = { 3: '#10284a', 4: '#26124a', 5: '#3e2606' }
