// The studio's players: each adds one note to its track.
import { blep, envelope, Filter, RATE, type Stereo } from './signal.ts'

export interface StudioNote {
  /** Seconds. */
  at: number
  length: number
  key: number
  hertz: number
  /** 0 to 1. */
  velocity: number
  /** What a singer sings. */
  syllable?: string
}

export type Instrument = (track: Stereo, note: StudioNote, random: () => number) => void

/** Runs over the samples of a note and its release. */
function samples(track: Stereo, { at, length }: StudioNote, release: number, play: (t: number, i: number) => void): void {
  const first = Math.max(0, Math.round(at * RATE))
  const last = Math.min(track.left.length, Math.round((at + length + release) * RATE))
  for (let i = first; i < last; i++) play((i - first) / RATE, i)
}

export interface SawOptions {
  voices?: number
  /** Cents between the outermost voices. */
  detune?: number
  attack?: number
  decay?: number
  held?: number
  release?: number
  /** Low-pass in multiples of the pitch, and how much further it opens at the start. */
  cut?: number
  open?: number
  close?: number
  q?: number
  vibrato?: number
  /** Share of a square wave an octave below. */
  sub?: number
  /** Cents from which the pitch slides in. */
  scoop?: number
  wide?: number
}

/** Detuned saws through a filter: pads, strings, brass, basses and leads. */
export function saws(options: SawOptions = {}): Instrument {
  const { voices = 5, detune = 18, attack = 0.01, decay = 0.4, held = 0.8, release = 0.2 } = options
  const { cut = 6, open = 0, close = 0.2, q = 0.8, vibrato = 0, sub = 0, scoop = 0, wide = 0.8 } = options
  return (track, note, random) => {
    const phases = Array.from({ length: voices }, random)
    const cents = phases.map((_, n) => (voices > 1 ? (n / (voices - 1) - 0.5) * detune : 0) + random() * 2 - 1)
    const pans = phases.map((_, n) => (voices > 1 ? (n % 2 ? 1 : -1) * (0.3 + (0.7 * n) / voices) * wide : 0))
    const speeds = phases.map(() => 4.8 + random() * 1.2)
    const filters = [new Filter(), new Filter()] as const
    const level = (0.5 + 0.5 * note.velocity) * note.velocity
    let low = random()
    samples(track, note, release, (t, i) => {
      if (i % 16 === 0) {
        const frequency = note.hertz * (cut * (0.5 + 0.7 * note.velocity) + open * Math.exp(-t / close))
        filters[0].tune(Math.min(16000, Math.max(120, frequency)), q)
        filters[1].tune(Math.min(16000, Math.max(120, frequency)), q)
      }
      const swing = vibrato * Math.min(1, Math.max(0, (t - 0.18) * 3))
      let [left, right] = [0, 0]
      for (let n = 0; n < voices; n++) {
        const bent = cents[n]! - scoop * Math.exp(-t / 0.035) + (swing ? swing * Math.sin(2 * Math.PI * speeds[n]! * t + n) : 0)
        const step = (note.hertz * 2 ** (bent / 1200)) / RATE
        let phase = phases[n]! + step
        if (phase >= 1) phase -= 1
        phases[n] = phase
        const wave = 2 * phase - 1 - blep(phase, step)
        left += wave * (1 - pans[n]!)
        right += wave * (1 + pans[n]!)
      }
      if (sub) {
        low = (low + note.hertz / 2 / RATE) % 1
        const square = Math.tanh(6 * Math.sin(2 * Math.PI * low)) * sub * voices
        left += square
        right += square
      }
      const gain = (level * envelope(t, note.length, attack, decay, held, release)) / Math.sqrt(voices) / 2
      track.left[i] = track.left[i]! + filters[0].run(left) * gain
      track.right[i] = track.right[i]! + filters[1].run(right) * gain
    })
  }
}

/** A plucked string. `bright` 0 to 1, `ring` in seconds. */
export function string({ bright = 0.5, ring = 2, mute = 0.08, pan = 0 } = {}): Instrument {
  return (track, note, random) => {
    const dull = 0.5 - 0.38 * bright
    const period = RATE / note.hertz - dull
    const size = Math.ceil(period) + 2
    const line = new Float32Array(size)
    const soft = new Filter(600 + 9000 * bright * note.velocity, 0.7)
    const pluck = Math.floor(period * 0.18)
    const noise = Float32Array.from({ length: Math.floor(period) }, () => soft.run(random() * 2 - 1))
    for (let i = 0; i < noise.length; i++) line[i] = noise[i]! - (noise[(i + pluck) % noise.length] ?? 0) * 0.8
    const keep = 10 ** (-3 / ((ring * note.hertz) / (1 + note.hertz / 900)))
    const damp = 10 ** (-3 / (mute * note.hertz))
    let [at, before] = [0, 0]
    const whole = Math.floor(period)
    const part = period - whole
    samples(track, note, mute * 2, (t, i) => {
      const a = line[(at - whole + size) % size]!
      const b = line[(at - whole - 1 + size) % size]!
      const x = a * (1 - part) + b * part
      const y = (x * (1 - dull) + before * dull) * (t < note.length ? keep : damp)
      before = x
      line[at] = y
      at = (at + 1) % size
      track.left[i] = track.left[i]! + y * note.velocity * (1 - pan)
      track.right[i] = track.right[i]! + y * note.velocity * (1 + pan)
    })
  }
}

interface Mode {
  ratio: number
  level: number
  /** Seconds to a third. */
  decay: number
}

/** A struck body with its own tones: pianos, bells, bars. */
export function struck(modesOf: (note: StudioNote) => readonly Mode[], release = 0.15, knock = 0): Instrument {
  return (track, note, random) => {
    const longest = Math.min(note.length, 6)
    const pan = (note.key - 66) / 90
    for (const { ratio, level, decay } of modesOf(note)) {
      const frequency = note.hertz * ratio
      if (frequency > 15000) continue
      const [turn, shrink] = [(2 * Math.PI * frequency) / RATE, Math.exp(-1 / (decay * RATE))]
      const end = Math.exp(-5 / (release * RATE))
      let [x, y] = [0, level * note.velocity]
      const [cos, sin] = [Math.cos(turn), Math.sin(turn)]
      samples(track, { ...note, length: longest }, release, (t, i) => {
        const loss = t < longest ? shrink : end
        ;[x, y] = [(x * cos + y * sin) * loss, (y * cos - x * sin) * loss]
        track.left[i] = track.left[i]! + x * (1 - pan)
        track.right[i] = track.right[i]! + x * (1 + pan)
      })
    }
    if (!knock) return
    const soft = new Filter(900 + note.hertz, 1.2)
    samples(track, { ...note, length: 0.05 }, 0, (t, i) => {
      soft.run(random() * 2 - 1)
      const x = soft.band * knock * note.velocity * Math.exp(-t / 0.008)
      track.left[i] = track.left[i]! + x
      track.right[i] = track.right[i]! + x
    })
  }
}

export const piano = struck(
  ({ key, velocity }) => {
    const stretch = 0.0002 * 2 ** ((key - 60) / 12)
    const ring = 5 * 2 ** (-(key - 45) / 15)
    return Array.from({ length: 14 }, (_, n) => {
      const partial = n + 1
      const level = partial ** (-1.1 - 1.3 * (1 - velocity)) * (partial === 7 ? 0.3 : 1) * 0.5
      return [0.9993, 1.0007].map((off) => ({
        ratio: partial * Math.sqrt(1 + stretch * partial * partial) * off,
        level: level * (off < 1 ? 0.6 : 0.5),
        decay: ring / (1 + 0.35 * n),
      }))
    }).flat()
  },
  0.18,
  0.25,
)

export const celesta = struck(
  () => [
    { ratio: 1, level: 0.6, decay: 0.9 },
    { ratio: 2.0, level: 0.12, decay: 0.5 },
    { ratio: 4.1, level: 0.16, decay: 0.2 },
    { ratio: 9.7, level: 0.05, decay: 0.06 },
  ],
  0.6,
)

export const vibraphone = struck(
  () => [
    { ratio: 1, level: 0.6, decay: 1.6 },
    { ratio: 3.98, level: 0.14, decay: 0.5 },
    { ratio: 10.1, level: 0.04, decay: 0.08 },
  ],
  0.5,
)

export const tubular = struck(
  () => [
    { ratio: 0.5, level: 0.2, decay: 3 },
    { ratio: 1, level: 0.5, decay: 2.4 },
    { ratio: 1.19, level: 0.2, decay: 1.6 },
    { ratio: 2.01, level: 0.3, decay: 1.4 },
    { ratio: 2.74, level: 0.12, decay: 0.7 },
    { ratio: 3.76, level: 0.1, decay: 0.4 },
  ],
  1.5,
)

/** An electric piano: one tone that shakes another. */
export const electric: Instrument = (track, note) => {
  const pan = (note.key - 62) / 60
  samples(track, note, 0.15, (t, i) => {
    const w = 2 * Math.PI * note.hertz * t
    const tine = Math.sin(14 * w) * 0.35 * note.velocity * Math.exp(-t / 0.08)
    const bark = Math.sin(w) * (0.3 + 1.4 * note.velocity ** 2) * Math.exp(-t / 0.7)
    const x = Math.sin(w + bark + tine) * note.velocity * 0.5 * envelope(t, note.length, 0.003, 1.6, 0.1, 0.15)
    const tremolo = 0.18 * Math.sin(2 * Math.PI * 4.6 * (note.at + t))
    track.left[i] = track.left[i]! + x * (1 - pan + tremolo)
    track.right[i] = track.right[i]! + x * (1 + pan - tremolo)
  })
}

/** A wind instrument by its harmonics, with breath. */
export function wind({ harmonics = [1, 0.3, 0.1], breath = 0.05, attack = 0.05, vibrato = 12, scoop = 20, pan = 0 }): Instrument {
  return (track, note, random) => {
    const speed = 4.9 + random() * 0.8
    const air = new Filter(note.hertz * 2, 1.5)
    let phase = random()
    samples(track, note, 0.12, (t, i) => {
      const swing = vibrato * Math.min(1, Math.max(0, (t - 0.2) * 2.5)) * Math.sin(2 * Math.PI * speed * t)
      phase = (phase + (note.hertz * 2 ** ((swing - scoop * Math.exp(-t / 0.03)) / 1200)) / RATE) % 1
      const strength = envelope(t, note.length, attack, 0.3, 0.85, 0.1)
      let x = 0
      for (let n = 0; n < harmonics.length && note.hertz * (n + 1) < 14000; n++) {
        x += Math.sin(2 * Math.PI * phase * (n + 1)) * harmonics[n]! * strength ** (n * 0.35)
      }
      air.run(random() * 2 - 1)
      const y = (x * 0.5 + air.band * breath * (1 + 3 * Math.exp(-t / 0.03))) * strength * note.velocity
      track.left[i] = track.left[i]! + y * (1 - pan)
      track.right[i] = track.right[i]! + y * (1 + pan)
    })
  }
}

/** A reed organ or accordion: reeds that beat against each other. */
export const accordion = saws({ voices: 3, detune: 22, attack: 0.03, held: 0.95, release: 0.08, cut: 5, q: 0.7, wide: 0.5 })

// The drums.

type Hit = (t: number, random: () => number) => number

const sweep = (from: number, to: number, fall: number, decay: number, level: number): Hit => {
  let phase = 0
  return (t) => {
    phase += (to + (from - to) * Math.exp(-t / fall)) / RATE
    return Math.sin(2 * Math.PI * phase) * level * Math.exp(-t / decay)
  }
}

const hiss = (frequency: number, q: number, kind: 'low' | 'band' | 'high', decay: number, level: number): Hit => {
  const filter = new Filter(frequency, q)
  return (t, random) => {
    filter.run(random() * 2 - 1)
    return filter[kind] * level * Math.exp(-t / decay) * Math.min(1, t * 2000)
  }
}

const metal = (frequency: number, decay: number, level: number): Hit => {
  const ratios = [1, 1.34, 1.58, 1.93, 2.49, 2.74]
  const filter = new Filter(frequency * 9, 0.9)
  return (t) => {
    let x = 0
    for (const ratio of ratios) x += (t * frequency * ratio) % 1 < 0.5 ? 1 : -1
    filter.run(x / 6)
    return filter.high * level * Math.exp(-t / decay)
  }
}

interface Drum {
  seconds: number
  pan?: number
  hits: () => Hit[]
}

const clap = (t: number): number => (t < 0.03 ? 1 - (t % 0.01) * 80 : Math.exp(-(t - 0.03) / 0.07))

/** By General MIDI key. */
const KIT: Readonly<Record<number, Drum>> = {
  36: { seconds: 0.5, hits: () => [sweep(230, 54, 0.02, 0.11, 0.9), sweep(2400, 300, 0.004, 0.007, 0.5)] },
  35: { seconds: 0.8, hits: () => [sweep(110, 42, 0.05, 0.3, 0.9), hiss(260, 0.7, 'low', 0.05, 0.3)] },
  38: {
    seconds: 0.4,
    hits: () => [sweep(330, 185, 0.012, 0.07, 0.5), hiss(1900, 0.6, 'high', 0.1, 0.42), hiss(4200, 0.8, 'band', 0.05, 0.3)],
  },
  39: {
    seconds: 0.35,
    pan: 0.1,
    hits: () => {
      const filter = new Filter(1500, 1.3)
      const hit: Hit = (t, random) => {
        filter.run(random() * 2 - 1)
        return filter.band * clap(t) * 0.7
      }
      return [hit]
    },
  },
  42: { seconds: 0.08, pan: 0.25, hits: () => [metal(820, 0.02, 0.3), hiss(8000, 0.7, 'high', 0.018, 0.22)] },
  46: { seconds: 0.45, pan: 0.25, hits: () => [metal(820, 0.13, 0.28), hiss(7500, 0.7, 'high', 0.12, 0.2)] },
  70: { seconds: 0.07, pan: -0.35, hits: () => [hiss(6500, 1.2, 'band', 0.02, 0.3)] },
  54: { seconds: 0.2, pan: -0.3, hits: () => [metal(1300, 0.05, 0.2), hiss(9000, 1, 'band', 0.05, 0.25)] },
  51: { seconds: 1, pan: -0.3, hits: () => [metal(560, 0.3, 0.16), metal(930, 0.05, 0.14)] },
  49: { seconds: 2.6, pan: 0.35, hits: () => [metal(440, 0.7, 0.22), hiss(5200, 0.6, 'high', 0.6, 0.3)] },
  57: { seconds: 2.8, pan: -0.35, hits: () => [metal(370, 0.8, 0.22), hiss(4200, 0.6, 'high', 0.7, 0.28)] },
  41: { seconds: 0.6, pan: -0.3, hits: () => [sweep(140, 78, 0.05, 0.16, 0.8), hiss(900, 0.7, 'low', 0.02, 0.15)] },
  43: { seconds: 0.6, pan: -0.15, hits: () => [sweep(170, 96, 0.05, 0.15, 0.8), hiss(900, 0.7, 'low', 0.02, 0.15)] },
  47: { seconds: 0.5, pan: 0.1, hits: () => [sweep(220, 130, 0.05, 0.13, 0.75), hiss(1100, 0.7, 'low', 0.02, 0.15)] },
  50: { seconds: 0.5, pan: 0.3, hits: () => [sweep(290, 180, 0.05, 0.11, 0.7), hiss(1300, 0.7, 'low', 0.02, 0.15)] },
}

export const drums: Instrument = (track, note, random) => {
  const drum = KIT[note.key] ?? KIT[42]!
  const hits = drum.hits()
  const pan = drum.pan ?? 0
  samples(track, { ...note, length: drum.seconds }, 0, (t, i) => {
    let x = 0
    for (const hit of hits) x += hit(t, random)
    x *= note.velocity * Math.min(1, (drum.seconds - t) * 40)
    track.left[i] = track.left[i]! + x * (1 - pan)
    track.right[i] = track.right[i]! + x * (1 + pan)
  })
}
