// Recorded songs in their parts, and the themes that play over them.
import { extend } from '../core/extend.ts'
import { Audio } from './audio.ts'

export interface SongLayers {
  id: string
  /** Output time of the song's position 0. */
  t0: number
}

export interface ThemeLayer {
  id: string
}

const songs = extend(Audio, {
  /** The decoded sound of one file, fetched once. */
  stem(path: string): Promise<AudioBuffer> {
    return Promise.reject(new Error(`No sound for ${path}`))
  },

  preloadSong(_id: string): void {},

  /** Plays a song in its loop from a position in seconds. */
  song(id: string, _from = 0): void {
    this.wantedSong = id
  },

  /** Fades one vocal part in and the others out; `inst` leaves none. */
  songVoice(_part: string): void {},

  /** Plays a song's instrumental over the song that plays. */
  theme(id: string, _from = 0, _fadeIn = 0.3): void {
    this.wantedTheme = id
  },

  stopTheme(_fade = 0.5): void {
    this.wantedTheme = null
  },

  stopSong(_fade = 0.8): void {
    this.wantedSong = null
  },
})

type Songs = typeof songs
declare module './audio.ts' {
  interface Audio extends Songs {}
}
