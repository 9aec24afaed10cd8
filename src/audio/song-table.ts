// The recorded songs: their files, their loops and their beat.

export interface SongDef {
  /** Files by part: always `inst`, the instrumental; `m` and `f` are its vocal parts. */
  parts: Readonly<Record<string, string>>
  /** Loop in seconds; without it the whole first part. */
  loop?: readonly [number, number]
  /** Seconds that the vocal parts sound past the loop's end. */
  tail?: number
  /** Factor on the music volume. */
  vol?: number
  bpm?: number
  /** Time of the first beat. */
  beat0?: number
}

const file = (name: string): string => `content/music/${name}.mp3`

export const SONGS: Readonly<Record<string, SongDef>> = {
  signal: {
    parts: { inst: file('signal-instrum'), m: file('signal-m.vocals'), f: file('signal-f.vocals') },
    loop: [7.118, 60.451],
    tail: 1,
  },
  aria: { parts: { inst: file('aria') }, loop: [12, 181.102] },
  dusaithLobby: { parts: { inst: file('dusaith-minus') }, loop: [0.026, 12.949], vol: 0.6, bpm: 130, beat0: 0.026 },
  dusaith: { parts: { inst: file('dusaith-minus') }, loop: [29.564, 73.872], vol: 0.63, bpm: 130, beat0: 0.026 },
  shozhim: { parts: { inst: file('dusaith-shozhim') }, loop: [0.042, 70.779], vol: 1, bpm: 95, beat0: 0.042 },
  blipefor: { parts: { inst: file('dusaith-blipefor') }, loop: [0.039, 67.016], vol: 1.32, bpm: 86, beat0: 0.039 },
  klidryfax: { parts: { inst: file('dusaith-klidryfax') }, loop: [11.748, 70.285], vol: 1.1, bpm: 164, beat0: 0.041 },
  mivvelEd: { parts: { inst: 'content/Skellow/MIVVEL 3 - Ending.mp3' } },
}
