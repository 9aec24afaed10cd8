// The background music by track id: a stepped tune, a MIDI file, or both.

export interface Tune {
  bpm: number
  /** Shape of the melody. */
  wave: OscillatorType
  /** MIDI notes, 0 for a rest: one for two steps of the melody. */
  bass: readonly number[]
  mel: readonly number[]
}

export interface TrackDef extends Partial<Tune> {
  /** Path of a MIDI file. */
  midi?: string
  /** The track whose tune plays when the file can't be had. */
  fallback?: string
}

const piece = (name: string): string => `content/music/${name}.mid`
const BATTLE = piece('battle')

export const TRACKS: Readonly<Record<string, TrackDef>> = {
  title: {
    bpm: 84,
    wave: 'triangle',
    bass: [45, 45, 41, 41, 43, 43, 40, 40],
    mel: [69, 0, 72, 0, 76, 74, 72, 0, 71, 0, 67, 0, 69, 0, 0, 0, 65, 0, 69, 0, 72, 71, 69, 0, 67, 0, 64, 0, 67, 0, 0, 0],
  },
  station: {
    midi: piece('zelkor-station'),
    bpm: 100,
    wave: 'square',
    bass: [38, 38, 45, 45, 41, 41, 43, 43],
    mel: [62, 0, 65, 69, 0, 67, 65, 0, 64, 0, 62, 0, 60, 62, 0, 0, 62, 0, 65, 69, 0, 72, 70, 0, 69, 0, 67, 0, 65, 0, 0, 0],
  },
  crises: {
    midi: BATTLE,
    bpm: 70,
    wave: 'sawtooth',
    bass: [33, 33, 29, 29, 36, 36, 31, 31],
    mel: [69, 0, 0, 72, 0, 71, 69, 0, 64, 0, 0, 0, 65, 0, 64, 0, 62, 0, 0, 65, 0, 64, 62, 0, 60, 0, 59, 0, 57, 0, 0, 0],
  },
  express: {
    midi: piece('express'),
    bpm: 76,
    wave: 'triangle',
    bass: [48, 48, 45, 45, 41, 41, 43, 43],
    mel: [72, 0, 76, 0, 79, 0, 76, 74, 72, 0, 69, 0, 71, 0, 0, 0, 72, 0, 76, 0, 81, 0, 79, 77, 76, 0, 74, 0, 72, 0, 0, 0],
  },
  snow: {
    midi: piece('snow'),
    bpm: 88,
    wave: 'triangle',
    bass: [40, 40, 36, 36, 38, 38, 35, 35],
    mel: [64, 0, 67, 0, 71, 0, 72, 71, 69, 0, 67, 0, 64, 0, 0, 0, 62, 0, 64, 0, 67, 0, 69, 67, 64, 0, 62, 0, 59, 0, 0, 0],
  },
  city: {
    midi: piece('city'),
    bpm: 96,
    wave: 'square',
    bass: [43, 43, 47, 47, 45, 45, 38, 38],
    mel: [67, 0, 71, 74, 0, 72, 71, 0, 69, 0, 71, 0, 67, 0, 0, 0, 67, 0, 71, 74, 0, 76, 74, 0, 72, 0, 71, 0, 69, 0, 0, 0],
  },
  under: {
    midi: piece('under'),
    bpm: 92,
    wave: 'sawtooth',
    bass: [36, 0, 36, 43, 34, 0, 34, 41],
    mel: [60, 0, 63, 0, 65, 0, 67, 0, 70, 0, 67, 65, 63, 0, 0, 0, 60, 0, 63, 0, 65, 0, 63, 0, 60, 0, 58, 0, 60, 0, 0, 0],
  },
  dungeon: {
    bpm: 84,
    wave: 'square',
    bass: [33, 33, 33, 36, 31, 31, 31, 34],
    mel: [57, 0, 0, 60, 0, 0, 64, 0, 63, 0, 0, 0, 57, 0, 0, 0, 57, 0, 0, 60, 0, 0, 65, 0, 64, 0, 60, 0, 0, 0, 0, 0],
  },
  sim: {
    bpm: 108,
    wave: 'square',
    bass: [40, 0, 52, 40, 36, 0, 48, 36, 33, 0, 45, 33, 35, 0, 47, 35],
    mel: [
      64, 71, 76, 71, 78, 0, 76, 74, 60, 67, 72, 76, 79, 0, 76, 71, 57, 64, 69, 72, 76, 74, 72, 69, 59, 64, 71, 76, 75, 0, 71, 0,
    ],
  },
  final: {
    bpm: 100,
    wave: 'sawtooth',
    bass: [38, 38, 34, 34, 36, 36, 33, 33],
    mel: [74, 0, 72, 70, 69, 0, 70, 72, 74, 0, 77, 0, 76, 0, 0, 0, 74, 0, 72, 70, 69, 0, 65, 0, 67, 0, 69, 0, 70, 0, 0, 0],
  },
  battle: {
    midi: BATTLE,
    bpm: 150,
    wave: 'square',
    bass: [40, 40, 52, 40, 43, 43, 55, 43, 38, 38, 50, 38, 45, 45, 57, 45],
    mel: [76, 0, 76, 79, 0, 76, 74, 0, 72, 0, 74, 0, 76, 0, 71, 0, 72, 0, 72, 76, 0, 72, 71, 0, 69, 0, 71, 72, 74, 0, 0, 0],
  },
  boss: {
    midi: BATTLE,
    bpm: 160,
    wave: 'sawtooth',
    bass: [38, 50, 38, 50, 37, 49, 37, 49, 36, 48, 36, 48, 41, 53, 43, 55],
    mel: [74, 0, 73, 74, 0, 77, 0, 74, 72, 0, 70, 0, 69, 0, 70, 72, 74, 0, 73, 74, 0, 81, 0, 79, 77, 0, 76, 0, 74, 0, 0, 0],
  },

  menu: { midi: piece('menu'), fallback: 'title' },
  lullaby: { midi: piece('lullaby'), fallback: 'express' },
  fate: { midi: piece('fate'), fallback: 'title' },
  mystery: { midi: piece('zelkor-mystery'), fallback: 'title' },
  threat: { midi: piece('zelkor-threat'), fallback: 'title' },
  cumulus: { midi: piece('cumulus'), fallback: 'station' },
  haven: { midi: piece('haven'), fallback: 'station' },
  astrum: { midi: piece('astrum'), fallback: 'station' },
  navalia: { midi: piece('navalia'), fallback: 'station' },
  foresight: { midi: piece('foresight'), fallback: 'station' },
  moonlight: { midi: piece('moonlight'), fallback: 'station' },
  firmament: { midi: piece('firmament'), fallback: 'station' },
  ingenuity: { midi: piece('ingenuity'), fallback: 'station' },
  evanescent: { midi: piece('evanescent'), fallback: 'station' },
  erstwhile: { midi: piece('erstwhile'), fallback: 'station' },
  paean: { midi: piece('paean'), fallback: 'station' },
  serene: { midi: piece('serene'), fallback: 'station' },
  floe: { midi: piece('floe'), fallback: 'snow' },
  pillars: { midi: piece('pillars'), fallback: 'snow' },
  bloreho: { midi: piece('bloreho'), fallback: 'snow' },
  faded: { midi: piece('faded'), fallback: 'dungeon' },
  ghost: { midi: piece('ghost'), fallback: 'dungeon' },
  heat: { midi: piece('heat'), fallback: 'dungeon' },
  order: { midi: piece('order'), fallback: 'battle' },
  breach: { midi: piece('breach'), fallback: 'battle' },
  desolate: { midi: piece('desolate'), fallback: 'battle' },
  tresodrun: { midi: piece('tresodrun'), fallback: 'boss' },
  doomsday: { midi: piece('doomsday'), fallback: 'boss' },
  trikeshal: { midi: piece('trikeshal'), fallback: 'boss' },
  flyhusi: { midi: piece('flyhusi'), fallback: 'boss' },
  deer: { midi: piece('deer'), fallback: 'boss' },
  gleaming: { midi: piece('gleaming'), fallback: 'boss' },
  morvek1: { midi: piece('morvek1'), fallback: 'boss' },
  morvek2: { midi: piece('morvek2'), fallback: 'boss' },
  morvek3: { midi: piece('morvek3'), fallback: 'boss' },
  trirasom: { midi: piece('trirasom'), fallback: 'final' },

  // Bosses that borrow a piece.
  gorvanel: { midi: piece('doomsday'), fallback: 'boss' },
  kashtorn: { midi: piece('tresodrun'), fallback: 'boss' },
}

/** The tunes that carry a beat of noise, alone or in place of another track. */
export const FIGHT_TRACKS: readonly string[] = ['battle', 'boss', 'final']

/** The stepped tune that plays for a track when its MIDI file doesn't. */
export function tuneOf({ fallback, ...own }: TrackDef): Tune | null {
  const { bpm, wave, bass, mel } = own.mel ? own : (TRACKS[fallback ?? ''] ?? {})
  return bpm && wave && bass && mel ? { bpm, wave, bass, mel } : null
}
