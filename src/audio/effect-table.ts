// Every sound effect as a few notes and bursts of noise, in seconds from its request.
import { hertz } from './pitch.ts'

export interface ToneVoice {
  kind: 'tone'
  at: number
  duration: number
  frequency: number
  shape: OscillatorType
  level: number
  slide?: number
}

export interface NoiseVoice {
  kind: 'noise'
  at: number
  duration: number
  level: number
  centre: number
  to?: number
  swell?: number
}

export type EffectVoice = ToneVoice | NoiseVoice

export const tone = (
  at: number,
  duration: number,
  frequency: number,
  shape: OscillatorType,
  level: number,
  slide?: number,
): EffectVoice => ({ kind: 'tone', at, duration, frequency, shape, level, slide })

export const noise = (at: number, duration: number, level: number, centre: number, to?: number, swell?: number): EffectVoice => ({
  kind: 'noise',
  at,
  duration,
  level,
  centre,
  to,
  swell,
})

const row = <T>(count: number, voice: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => voice(i))

const notes = (
  keys: readonly number[],
  gap: number,
  duration: number,
  shape: OscillatorType,
  level: number,
  slide?: number,
): EffectVoice[] => keys.map((key, i) => tone(i * gap, duration, hertz(key), shape, level, slide))

/** Between 0 and `most`, drawn anew for each voice. */
const some = (most: number): number => Math.random() * most

/** By id. Modes add their own. */
export const EFFECTS: Record<string, () => EffectVoice[]> = {
  select: () => [tone(0, 0.05, 1200, 'square', 0.08)],
  msg_in: () => [tone(0, 0.07, hertz(84), 'triangle', 0.12), tone(0.08, 0.1, hertz(91), 'triangle', 0.1)],
  msg_out: () => [tone(0, 0.05, hertz(79), 'triangle', 0.1, 400)],
  confirm: () => [tone(0, 0.06, 880, 'square', 0.1), tone(0.06, 0.08, 1320, 'square', 0.1)],
  cancel: () => [tone(0, 0.08, 600, 'square', 0.1, -300)],
  deny: () => [tone(0, 0.15, 180, 'square', 0.12)],
  hit: () => [noise(0, 0.12, 0.35, 900), tone(0, 0.08, 220, 'square', 0.12, -120)],
  crit: () => [noise(0, 0.18, 0.45, 1500), tone(0, 0.12, 440, 'sawtooth', 0.15, -300)],
  break: () => [noise(0, 0.4, 0.5, 2400), ...row(4, (i) => tone(i * 0.04, 0.1, 1800 - i * 300, 'square', 0.1))],
  heal: () => [...notes([72, 76, 79, 84], 0.06, 0.2, 'triangle', 0.12)],
  shield: () => [tone(0, 0.3, 300, 'triangle', 0.15, 500)],
  ult: () => [tone(0, 0.5, 200, 'sawtooth', 0.12, 800), noise(0.2, 0.4, 0.3, 600)],
  buff: () => [tone(0, 0.12, 660, 'triangle', 0.12), tone(0.1, 0.16, 990, 'triangle', 0.12)],
  debuff: () => [tone(0, 0.2, 400, 'square', 0.08, -250)],
  door: () => [noise(0, 0.2, 0.2, 400)],
  chest: () => [...notes([67, 71, 74, 79], 0.07, 0.15, 'square', 0.08)],
  anchor: () => [...notes([60, 67, 72], 0.1, 0.4, 'triangle', 0.12)],
  lever: () => [noise(0, 0.15, 0.3, 300), tone(0.1, 0.3, 110, 'sawtooth', 0.12, 60)],
  swing: () => [noise(0, 0.12, 0.2, 3000)],
  tech: () => [tone(0, 0.3, 500, 'triangle', 0.12, 700)],
  warp: () => [tone(0, 0.6, 200, 'sine', 0.2, 1600)],
  break_obj: () => [noise(0, 0.25, 0.4, 800)],
  levelup: () => [...notes([72, 76, 79, 84, 88], 0.08, 0.2, 'square', 0.08)],
  win: () => [...notes([72, 72, 72, 72, 68, 70, 72, 70], 0.11, 0.1, 'square', 0.09), tone(0.88, 0.6, hertz(72), 'square', 0.09)],
  lose: () => [...notes([67, 63, 60, 55], 0.2, 0.3, 'triangle', 0.12)],
  star5: () => [...notes([72, 76, 79, 84, 88, 91], 0.09, 0.5, 'triangle', 0.12)],
  star4: () => [...notes([72, 76, 81], 0.09, 0.3, 'triangle', 0.12)],
  ticket: () => [...notes([84, 88, 91], 0.05, 0.25, 'triangle', 0.1), noise(0, 0.12, 0.15, 3000)],
  whoosh: () => [noise(0, 1.4, 0.35, 300, 2600, 0.35), tone(0, 1.2, 90, 'sine', 0.12, 260)],
  rumble: () => [
    noise(0, 1.6, 0.4, 180, 420, 0.3),
    tone(0, 1.4, 55, 'sawtooth', 0.08, 30),
    tone(0.35, 0.5, hertz(79), 'triangle', 0.06),
    tone(0.35, 0.5, hertz(83), 'triangle', 0.05),
  ],
  horn: () => [
    ...notes([57, 61, 64], 0, 0.9, 'sawtooth', 0.05, -12),
    tone(0.95, 0.5, hertz(57), 'sawtooth', 0.05, -20),
    noise(0, 0.3, 0.1, 500),
  ],
  rift: () => [
    tone(0, 0.7, 120, 'sine', 0.14, 700),
    tone(0.1, 0.6, 1800, 'triangle', 0.04, -1400),
    noise(0, 0.6, 0.12, 900, 2400, 0.4),
  ],
  turret: () => [tone(0, 0.07, 1500, 'square', 0.04, -900), noise(0, 0.05, 0.08, 4200)],
  alarm: () =>
    row(2, (i) => [tone(i * 0.22, 0.18, 880, 'square', 0.07), tone(i * 0.22 + 0.09, 0.09, 660, 'square', 0.07)]).flat(),
  brake: () => [noise(0, 1.2, 0.22, 3400, 1800), tone(0, 1.1, 2100, 'sawtooth', 0.025, -700)],
  splash: () => [noise(0, 0.8, 0.45, 900, 180), noise(0, 0.3, 0.3, 3200, 1200), tone(0, 0.35, 320, 'sine', 0.1, -220)],
  steam: () => [noise(0, 0.9, 0.3, 1600, 700, 0.1)],
  coin: () => [
    tone(0, 0.06, hertz(95), 'square', 0.06),
    tone(0.05, 0.22, hertz(100), 'square', 0.06),
    noise(0, 0.03, 0.08, 6000),
  ],
  shuffle: () => row(7, (i) => noise(i * 0.035, 0.03, 0.12, 2400 + i * 260)),
  glint: () => [...notes([91, 96], 0.06, 0.35, 'triangle', 0.08)],
  text: () => [tone(0, 0.02, 1600 + some(200), 'square', 0.025)],
  step: () => [noise(0, 0.04, 0.06, 1500)],
  meow: () => [tone(0, 0.12, 620, 'triangle', 0.1, 380), tone(0.11, 0.24, 1000, 'triangle', 0.09, -460)],
  purr: () => [...row(16, (i) => noise(i * 0.05, 0.045, 0.14, i % 2 ? 180 : 150)), tone(0, 0.8, 52, 'sine', 0.05)],
  hiss: () => [noise(0, 0.55, 0.22, 5200, 3200, 0.2)],
  sneeze: () => [tone(0, 0.06, 900, 'triangle', 0.08, 400), noise(0.06, 0.12, 0.3, 2200), noise(0.1, 0.45, 0.25, 700, 180)],
  shutter: () => [noise(0, 0.04, 0.4, 4200), tone(0.035, 0.03, 2600, 'square', 0.05), noise(0.08, 0.05, 0.3, 2800)],
  beep: () => [tone(0, 0.12, 1960, 'square', 0.07), tone(0.13, 0.16, 2620, 'square', 0.07)],
  snap: () => [noise(0, 0.05, 0.5, 3600), tone(0, 0.04, 1400, 'square', 0.06, -800)],
  clap: () => row(14, (i) => noise(i * 0.045 + some(0.03), 0.05, 0.12 + some(0.08), 1500 + some(1200))),
  cheer: () => [
    noise(0, 1.4, 0.18, 900, 1400, 0.3),
    ...row(10, (i) => noise(i * 0.09 + some(0.05), 0.05, 0.1, 1700 + some(900))),
  ],
  sparkle: () => [...notes([96, 100, 103, 108], 0.05, 0.3, 'triangle', 0.05)],
  scan: () => [tone(0, 0.6, 600, 'sine', 0.06, 900), tone(0.3, 0.3, 1500, 'triangle', 0.03)],
  strum: () => [...notes([52, 59, 64, 67, 71], 0.018, 0.9, 'sawtooth', 0.045), noise(0, 0.08, 0.2, 2600)],
  move: () => [tone(0, 0.035, hertz(83), 'square', 0.05)],
}

/** What an id without a sound of its own plays. */
export const BLIP: readonly EffectVoice[] = [tone(0, 0.05, 800, 'square', 0.06)]
