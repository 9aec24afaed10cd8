// The heroes who have a scene of their own in this film: its beats and their sounds, and what they say at its end.
import type { Beat } from '../film/beats.ts'

/** By hero. */
export const CUTS: Record<string, readonly Beat[]> = {}

/** By hero; whoever has none says the line of their entrance. */
export const QUOTES: Record<string, string> = {}
