// Every recorded song with its files, each made of some of its parts.
import { aria, signal } from './songs/channels.ts'
import { blipefor, dusaith, klidryfax, shozhim } from './songs/convention.ts'
import { ending } from './songs/ending.ts'
import { type Recording, record, strength } from './studio/desk.ts'

export { packOf } from '../../src/shell/content-packs.ts'
export { check } from './check.ts'
export { measure } from './measure.ts'

const all = (recording: Recording): string[] => Object.keys(recording.band)

interface Song {
  make: () => Recording
  /** Paths and the parts that each holds; without a list the whole band. */
  files: readonly { path: string; parts?: readonly string[] }[]
}

const one = (make: () => Recording, name: string): Song => ({ make, files: [{ path: `content/music/${name}.mp3` }] })

export const SONGS: Readonly<Record<string, Song>> = {
  dusaith: one(dusaith, 'dusaith-minus'),
  shozhim: one(shozhim, 'dusaith-shozhim'),
  blipefor: one(blipefor, 'dusaith-blipefor'),
  klidryfax: one(klidryfax, 'dusaith-klidryfax'),
  aria: one(aria, 'aria'),
  signal: {
    make: signal,
    files: [
      { path: 'content/music/signal-instrum.mp3' },
      { path: 'content/music/signal-m.vocals.mp3', parts: ['m'] },
      { path: 'content/music/signal-f.vocals.mp3', parts: ['f'] },
    ],
  },
  mivvelEd: { make: ending, files: [{ path: 'content/Skellow/MIVVEL 3 - Ending.mp3' }] },
}

/** The sounds of a song's files, in their order. */
export function recordSong(name: string): ReturnType<typeof record> {
  const { make, files } = SONGS[name]!
  const recording = make()
  const taken = files.flatMap(({ parts = [] }) => parts)
  return record(
    recording,
    files.map(({ parts }) => parts ?? all(recording).filter((part) => !taken.includes(part))),
  )
}

/** The singing of the end credits, for the mouths of their clip. */
export const endingVoice = (): string => strength(ending(), 'voice', 20)

export const scoreOf = (name: string) => SONGS[name]!.make().score
