// Listening to a piece of the catalog. The game's own music comes back afterwards.
import { Midi } from '../../audio/midi.ts'
import type { Player } from '../../audio/player.ts'
import { SONGS } from '../../audio/song-table.ts'
import { TRACKS, tuneOf } from '../../audio/tracks.ts'
import type { DebugState } from '../../shell/debug/form.ts'
import type { UI } from '../../shell/ui.ts'
import { debugMusicList, type MusicEntry, type MusicVariant } from './entries.ts'

/** What the game itself has asked for. */
export interface OwnMusic {
  track: string | null
  song: string | null
}

export interface MusicPlay {
  prev: OwnMusic
  e: MusicEntry
  /** The track or song that was started. */
  id: string
  /** The MIDI player seen last. */
  pl: Player | null
  /** Output time of the start of the first pass. */
  at: number
}

export interface MusicState {
  /** The selected entry, and its variant. */
  i: number
  v: number
  play: MusicPlay | null
}

declare module '../../shell/debug/form.ts' {
  interface DebugState {
    mu?: MusicState
  }
}

/** Where the loop starts and ends, in seconds. */
export interface MusicSpan {
  a: number
  end: number
}

export interface MusicPosition extends MusicSpan {
  t: number
  /** 1, then one more with each turn of the loop. */
  pass: number
}

/** The first step of a tune sounds so long after its start. */
const TUNE_DELAY = 0.05

export function musicOf(state: DebugState): MusicState {
  state.mu ??= { i: 0, v: 0, play: null }
  return state.mu
}

/** The selected entry and its variant. */
export function selected(state: DebugState): { e: MusicEntry; variant?: MusicVariant } {
  const { i, v } = musicOf(state)
  const e = debugMusicList()[i]
  return { e, variant: e.vars?.list[v] }
}

export const playsNow = (state: DebugState, { key }: MusicEntry): boolean => state.mu?.play?.e.key === key

/** What the game plays, or will play again when the preview is over. */
export const ownMusic = ({ audio }: UI, state: DebugState): OwnMusic =>
  state.mu?.play?.prev ?? { track: audio.wanted || null, song: audio.wantedSong }

/** By the path of a MIDI file: null while it loads, false when it can't be had. */
const files = new Map<string, MusicSpan | null | false>()
/** By the path of a decoded song, in seconds. */
const durations = new Map<string, number>()

function fileSpan(ui: UI, path: string): MusicSpan | null | false {
  const known = files.get(path)
  if (known !== undefined) return known
  const learn = (span: MusicSpan | false): void => {
    files.set(path, span)
    ui.changed()
  }
  files.set(path, null)
  Midi.load(path).then(
    ({ loopStart, loopEnd }) => learn({ a: loopStart, end: loopEnd }),
    () => learn(false),
  )
  return null
}

function learnDuration(ui: UI, path: string): void {
  ui.audio.stem(path).then(
    ({ duration }) => {
      durations.set(path, duration)
      ui.changed()
    },
    // Its length stays unknown.
    () => {},
  )
}

function songSpan(id: string): MusicSpan | false {
  const { loop, parts } = SONGS[id]!
  if (loop) return { a: loop[0], end: loop[1] }
  const end = durations.get(parts.inst!)
  return end !== undefined && { a: 0, end }
}

function tuneSpan(id: string): MusicSpan | false {
  const tune = tuneOf(TRACKS[id]!)
  return tune !== null && { a: 0, end: (tune.mel.length * 30) / tune.bpm }
}

/** Null while it loads, false when it isn't known. */
export function lengthOf(ui: UI, { key, kind }: MusicEntry, variant?: MusicVariant): MusicSpan | null | false {
  if (kind === 'song') return songSpan(variant?.[1] ?? key)
  const path = TRACKS[key]!.midi
  return path ? fileSpan(ui, path) : tuneSpan(key)
}

/** Null while nothing sounds. */
export function livePos({ audio }: UI, play: MusicPlay): MusicPosition | null {
  const { ctx, layers, midi, track } = audio
  if (!ctx) return null
  let span: MusicSpan | false
  if (play.e.kind === 'song') {
    if (layers?.id !== play.id) return null
    span = songSpan(play.id)
    play.at = layers.t0
  } else {
    if (track !== play.id) return null
    if (TRACKS[play.id]!.midi) {
      if (!midi) return null
      if (play.pl !== midi) Object.assign(play, { pl: midi, at: midi.base })
      span = { a: midi.song.loopStart, end: midi.song.loopEnd }
    } else span = tuneSpan(play.id)
  }
  const { a, end } = span || { a: 0, end: 0 }
  const t = Math.max(0, ctx.currentTime - play.at)
  if (end <= a || t < end) return { t, a, end, pass: 1 }
  const loop = end - a
  return { t: a + ((t - end) % loop), a, end, pass: 2 + Math.floor((t - end) / loop) }
}

export function debugMusicPlay(ui: UI, state: DebugState, e: MusicEntry): void {
  const { audio } = ui
  const mu = musicOf(state)
  const before = mu.play
  const prev = ownMusic(ui, state)
  const [, id = e.key, voice] = e.vars?.list[mu.v] ?? []
  const play: MusicPlay = { prev, e, id, pl: null, at: 0 }
  mu.play = play
  if (e.kind === 'song') {
    if (before?.e.kind === 'track') {
      audio.stopMusic()
      audio.music(prev.track)
    }
    audio.stopSong(0)
    audio.song(id, 0)
    if (voice) audio.songVoice(voice)
    if (audio.ctx) learnDuration(ui, SONGS[id]!.parts.inst!)
    return
  }
  if (audio.wantedSong) audio.stopSong(0)
  audio.stopMusic()
  audio.music(id)
  if (audio.ctx && !TRACKS[id]!.midi) play.at = audio.ctx.currentTime + TUNE_DELAY
}

/** False when nothing was being listened to. */
export function debugMusicStop(ui: UI, state: DebugState): boolean {
  const { audio } = ui
  const play = state.mu?.play
  if (!state.mu || !play) return false
  state.mu.play = null
  if (play.e.kind === 'song') audio.stopSong(0.3)
  else {
    audio.stopMusic()
    audio.music(play.prev.track)
  }
  if (play.prev.song) audio.song(play.prev.song, 0)
  return true
}
