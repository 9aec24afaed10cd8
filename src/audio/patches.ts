// The instruments of the synthesizer: their spectra and envelopes, and which one plays a General MIDI program.

export interface PatchDef {
  /** A row of `SPECTRA`, or one of the output's own shapes. */
  wave: string
  /** Frequency ratio, detune in cents, gain. */
  layers: readonly (readonly [number, number, number])[]
  /** Attack, seconds. */
  a: number
  /** Held part of the peak; 1 for a steady note. */
  sus: number
  /** Time constant of the fall to it, seconds; without it the fall depends on the pitch. */
  dec?: number
  /** Release, seconds. */
  rel: number
  /** Low-pass at velocity 0, and what full velocity adds, Hz. */
  cut: number
  cutVel: number
  /** Octaves of low-pass an octave above middle C. */
  cutKey?: number
  /** The low-pass opens at this multiple and closes with the time constant `cutT`, seconds. */
  cutEnv?: number
  cutT?: number
  /** Vibrato, cents, and the time before it sets in. */
  vib?: number
  vibDelay?: number
  /** Multiple of the frequency that is reached at the very end. */
  glide?: number
  /** Short notes keep every layer. */
  keep?: boolean
  level: number
}

/** Amplitudes of the harmonics from the fundamental up. */
export const SPECTRA: Readonly<Record<string, readonly number[]>> = {
  piano: [1, 0.5, 0.3, 0.18, 0.12, 0.08, 0.05, 0.035, 0.025, 0.018, 0.012, 0.008],
  horn: [1, 0.78, 0.52, 0.33, 0.2, 0.12, 0.07, 0.04, 0.025],
  string: [1, 0.46, 0.29, 0.21, 0.16, 0.12, 0.09, 0.07, 0.055, 0.044, 0.035, 0.028, 0.022, 0.018, 0.014],
  bass: [0.45, 1, 0.62, 0.42, 0.27, 0.17, 0.11, 0.07, 0.045, 0.03],
  voice: [1, 0.62, 0.36, 0.42, 0.28, 0.12, 0.1, 0.07, 0.04, 0.025],
  brass: [1, 0.86, 0.68, 0.52, 0.4, 0.3, 0.22, 0.16, 0.12, 0.09, 0.065, 0.048, 0.035],
  sub: [1, 0.42, 0.2, 0.09, 0.04],
  pluck: [1, 0.72, 0.5, 0.34, 0.24, 0.16, 0.11, 0.08, 0.055, 0.04, 0.028, 0.02],
  flute: [1, 0.3, 0.11, 0.045, 0.02, 0.008],
}

export const PATCHES = {
  piano: {
    wave: 'piano',
    layers: [
      [1, -3, 0.62],
      [1, 4, 0.56],
    ],
    a: 0.004,
    sus: 0,
    rel: 0.3,
    cut: 520,
    cutVel: 2700,
    cutEnv: 2.8,
    cutT: 0.2,
    level: 0.36,
  },
  strings: {
    wave: 'string',
    layers: [
      [1, -9, 0.5],
      [1, 9, 0.5],
    ],
    a: 0.2,
    sus: 1,
    rel: 0.55,
    cut: 850,
    cutVel: 2200,
    cutKey: 0.3,
    cutEnv: 1.7,
    cutT: 0.07,
    vib: 7,
    vibDelay: 0.28,
    level: 0.2,
  },
  slow: {
    wave: 'string',
    layers: [
      [1, -8, 0.5],
      [1, 8, 0.5],
    ],
    a: 0.42,
    sus: 1,
    rel: 0.9,
    cut: 600,
    cutVel: 1400,
    cutKey: 0.3,
    vib: 5,
    vibDelay: 0.5,
    level: 0.19,
  },
  solo: {
    wave: 'string',
    layers: [
      [1, -6, 0.5],
      [1, 6, 0.5],
    ],
    a: 0.08,
    sus: 1,
    rel: 0.35,
    cut: 1100,
    cutVel: 2200,
    cutKey: 0.3,
    vib: 14,
    vibDelay: 0.2,
    level: 0.24,
  },
  low: {
    wave: 'bass',
    layers: [
      [1, -7, 0.5],
      [1, 7, 0.5],
    ],
    a: 0.07,
    sus: 1,
    rel: 0.45,
    cut: 420,
    cutVel: 700,
    cutKey: 0.3,
    level: 0.36,
  },
  horn: {
    wave: 'horn',
    layers: [
      [1, -5, 0.55],
      [1, 5, 0.55],
    ],
    a: 0.07,
    sus: 1,
    rel: 0.4,
    cut: 520,
    cutVel: 1250,
    cutEnv: 1.7,
    cutT: 0.09,
    vib: 4,
    vibDelay: 0.45,
    level: 0.3,
  },
  ebass: {
    wave: 'bass',
    layers: [
      [1, -4, 0.55],
      [1, 4, 0.55],
    ],
    a: 0.005,
    sus: 0.6,
    dec: 0.45,
    rel: 0.12,
    cut: 420,
    cutVel: 900,
    cutEnv: 2.6,
    cutT: 0.08,
    level: 0.42,
  },
  synbass: {
    wave: 'sawtooth',
    layers: [
      [1, -5, 0.5],
      [1, 5, 0.5],
    ],
    a: 0.004,
    sus: 0.5,
    dec: 0.22,
    rel: 0.1,
    cut: 170,
    cutVel: 700,
    cutEnv: 5,
    cutT: 0.07,
    level: 0.4,
  },
  lead: {
    wave: 'sawtooth',
    layers: [
      [1, -7, 0.5],
      [1, 7, 0.5],
    ],
    a: 0.008,
    sus: 0.55,
    dec: 0.3,
    rel: 0.12,
    cut: 700,
    cutVel: 2200,
    cutKey: 0.3,
    cutEnv: 2.4,
    cutT: 0.09,
    vib: 6,
    vibDelay: 0.25,
    level: 0.16,
  },
  dist: {
    wave: 'sawtooth',
    layers: [
      [1, -8, 0.5],
      [1, 8, 0.5],
      [0.5, 0, 0.3],
    ],
    a: 0.004,
    sus: 0.8,
    dec: 0.9,
    rel: 0.08,
    cut: 1800,
    cutVel: 1600,
    level: 0.18,
  },
  voice: {
    wave: 'voice',
    layers: [
      [1, -6, 0.5],
      [1, 6, 0.5],
    ],
    a: 0.07,
    sus: 1,
    rel: 0.28,
    cut: 1200,
    cutVel: 1800,
    cutKey: 0.2,
    vib: 16,
    vibDelay: 0.15,
    level: 0.3,
  },
  brass: {
    wave: 'brass',
    layers: [
      [1, -6, 0.5],
      [1, 6, 0.5],
    ],
    a: 0.025,
    sus: 0.8,
    dec: 0.55,
    rel: 0.22,
    cut: 520,
    cutVel: 2400,
    cutKey: 0.25,
    cutEnv: 2.1,
    cutT: 0.07,
    vib: 5,
    vibDelay: 0.4,
    level: 0.27,
  },
  sub: { wave: 'sub', layers: [[1, 0, 1]], a: 0.006, sus: 0.85, dec: 0.7, rel: 0.12, cut: 700, cutVel: 500, level: 0.5 },
  drop: {
    wave: 'sub',
    layers: [[1, 0, 1]],
    a: 0.004,
    sus: 0.7,
    dec: 0.5,
    rel: 0.2,
    cut: 900,
    cutVel: 600,
    glide: 0.5,
    level: 0.55,
  },
  bell: {
    wave: 'sine',
    layers: [
      [1, 0, 0.55],
      [1, 7, 0.3],
      [2.76, 0, 0.2],
      [5.4, 0, 0.08],
      [8.93, 0, 0.03],
    ],
    a: 0.002,
    sus: 0,
    rel: 1.1,
    cut: 7000,
    cutVel: 6000,
    keep: true,
    level: 0.2,
  },
  mallet: {
    wave: 'sine',
    layers: [
      [1, 0, 0.62],
      [1, -6, 0.3],
      [4, 0, 0.14],
      [10, 0, 0.03],
    ],
    a: 0.002,
    sus: 0,
    rel: 0.6,
    cut: 6000,
    cutVel: 4000,
    keep: true,
    level: 0.24,
  },
  pluck: {
    wave: 'pluck',
    layers: [
      [1, -4, 0.55],
      [1, 4, 0.55],
    ],
    a: 0.002,
    sus: 0,
    dec: 0.5,
    rel: 0.25,
    cut: 700,
    cutVel: 2600,
    cutKey: 0.3,
    cutEnv: 4,
    cutT: 0.06,
    level: 0.3,
  },
  flute: {
    wave: 'flute',
    layers: [
      [1, -3, 0.6],
      [1, 3, 0.5],
    ],
    a: 0.05,
    sus: 1,
    rel: 0.16,
    cut: 2400,
    cutVel: 2600,
    cutKey: 0.4,
    vib: 6,
    vibDelay: 0.3,
    level: 0.26,
  },
} satisfies Record<string, PatchDef>

/** The patch of a General MIDI program, counted from 0. */
export function patchFor(program: number): PatchDef {
  const within = (first: number, last: number): boolean => program >= first && program <= last
  if (within(0, 7) || within(45, 46)) return PATCHES.piano
  if (within(29, 31)) return PATCHES.dist
  if (within(32, 37)) return PATCHES.ebass
  if (program === 38) return PATCHES.synbass
  if (program === 39) return PATCHES.sub
  if (program === 118) return PATCHES.drop
  if (within(56, 71)) return within(56, 59) || within(61, 63) ? PATCHES.brass : PATCHES.horn
  if (within(40, 41)) return PATCHES.solo
  if (within(42, 43)) return PATCHES.low
  if (within(52, 54)) return PATCHES.voice
  if (program === 49 || program === 51 || within(88, 95)) return PATCHES.slow
  if (within(80, 87)) return PATCHES.lead
  if (within(11, 13)) return PATCHES.mallet
  if (within(8, 15)) return PATCHES.bell
  if (within(24, 28)) return PATCHES.pluck
  if (within(72, 79)) return PATCHES.flute
  return PATCHES.strings
}
