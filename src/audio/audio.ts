// The one sound engine: its output, its volumes and the background music.
import type { Player } from './player.ts'
import type { SongLayers, ThemeLayer } from './songs.ts'

export class Audio {
  /** The output; null before the first key or click, after `destroy`, and where the platform has no sound. */
  ctx: AudioContext | null = null
  sfxVol = 0.6
  musicVol = 0.35
  master: GainNode | null = null
  mus: GainNode | null = null
  /** The track that plays. */
  track: string | null = null
  /** The track last asked for, whatever became of it. */
  wanted: string | null = null
  midi: Player | null = null
  wantedSong: string | null = null
  layers: SongLayers | null = null
  wantedTheme: string | null = null
  themeL: ThemeLayer | null = null

  /** Creates the output; platforms allow it from the first key or click on. */
  init(): void {}

  resume(): void {}

  setVolumes(sfx: number, music: number): void {
    this.sfxVol = sfx
    this.musicVol = music
  }

  /** Switches the background music; an unknown id leaves silence. */
  music(id: string | null): void {
    this.wanted = id
  }

  stopMusic(): void {
    this.track = null
  }

  destroy(): void {
    this.stopSong(0)
    this.stopMusic()
    this.ctx = null
  }
}
