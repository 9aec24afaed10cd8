// Where music is heard. Each feature that plays some tells it from its own folder, for the list of all music.
import { inLang } from '../core/language.ts'

/** A line about the tracks that `plays` knows; empty where there are none. */
export type MusicUse = (plays: (track?: string) => boolean) => string

/** In the order in which the list names them. */
const MODES = ['hd', 'yurm', 'vusk', 'range'] as const

export const MUSIC_USES: MusicUse[] = []

export function heardIn(mode: (typeof MODES)[number], use: MusicUse): void {
  MUSIC_USES[MODES.indexOf(mode)] = use
}

/** So many names need no count. */
const FEW = 3

/** "Battles: One, Another." */
export function usesLine(label: string, names: readonly string[]): string {
  const different = [...new Set(names)]
  const count = different.length > FEW ? ` (${different.length})` : ''
  return different.length ? `${inLang(label)}${count}: ${different.join(', ')}.` : ''
}
