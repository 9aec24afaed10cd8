// An album as the phonograph lists it.
import { Midi } from '../../../audio/midi.ts'
import { TRACKS, tuneOf } from '../../../audio/tracks.ts'
import { RECORD_PARTS } from '../../../core/content/records.ts'
import type { Game } from '../../../world/game.ts'
import { type PhonoRow, phonoRows } from '../../../world/rewards/records.ts'

const PART_ORDER = ['place', 'battle', 'story'] as const

/** A record, or the head of a group. */
export type PhonoItem = PhonoRow | { head: string; record?: undefined; ok?: undefined }

export const phonoItems = (game: Game, album: string): PhonoItem[] =>
  PART_ORDER.flatMap((part) => {
    const rows = phonoRows(game, album).filter(({ record }) => record.part === part)
    return rows.length ? [{ head: RECORD_PARTS[part] }, ...rows] : []
  })

/** Seconds by MIDI track; null while its file loads, and when it can't be had. */
const LENS = new Map<string, number | null>()

/** `learned` is called when a length that was not known comes in. */
function trackLength(track: string, learned: () => void): number | null {
  const entry = TRACKS[track]
  if (!entry) return null
  if (!entry.midi) {
    const tune = tuneOf(entry)
    return tune && (tune.mel.length * 30) / tune.bpm
  }
  if (!LENS.has(track)) {
    LENS.set(track, null)
    Midi.load(entry.midi).then(
      ({ loopEnd }) => {
        LENS.set(track, loopEnd)
        learned()
      },
      // The list does without it.
      () => {},
    )
  }
  return LENS.get(track) ?? null
}

/** Minutes and seconds; empty while they aren't known. */
export function lengthText(track: string, learned: () => void): string {
  const seconds = trackLength(track, learned)
  return seconds ? `${Math.floor(seconds / 60)}:${String(Math.floor(seconds % 60)).padStart(2, '0')}` : ''
}
