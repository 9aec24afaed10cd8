// Writes a Standard MIDI File: one track with the tempo and the markers, then one for each part.

export interface WrittenNote {
  /** Quarter notes from the beginning. */
  at: number
  length: number
  key: number
  velocity: number
}

export interface WrittenPart {
  name: string
  channel: number
  program: number
  /** Controllers by number, from the beginning or from a time on. */
  controls: readonly { at: number; number: number; value: number }[]
  notes: readonly WrittenNote[]
}

export interface WrittenSong {
  /** Beats a minute from a quarter note on. */
  tempos: readonly { at: number; bpm: number }[]
  beatsPerBar: number
  markers: readonly { at: number; text: string }[]
  parts: readonly WrittenPart[]
}

const TICKS = 480

const int = (value: number, bytes: number): number[] =>
  Array.from({ length: bytes }, (_, i) => Math.floor(value / 256 ** (bytes - 1 - i)) % 256)

function variable(value: number): number[] {
  const out = [value & 127]
  for (let rest = value >> 7; rest > 0; rest >>= 7) out.unshift((rest & 127) | 128)
  return out
}

const text = (value: string): number[] => [...value].map((character) => character.charCodeAt(0))
const meta = (type: number, data: readonly number[]): number[] => [0xff, type, ...variable(data.length), ...data]
const chunk = (id: string, data: readonly number[]): number[] => text(id).concat(int(data.length, 4), data)

interface Message {
  at: number
  /** Order at equal times. */
  rank: number
  bytes: number[]
}

function track(messages: Message[]): number[] {
  const tick = (message: Message): number => Math.round(message.at * TICKS)
  const sorted = messages.sort((a, b) => tick(a) - tick(b) || a.rank - b.rank)
  const data: number[] = []
  let now = 0
  for (const message of sorted) {
    for (const byte of variable(tick(message) - now)) data.push(byte)
    for (const byte of message.bytes) data.push(byte)
    now = tick(message)
  }
  return chunk('MTrk', [...data, 0, ...meta(0x2f, [])])
}

function partTrack({ name, channel, program, controls, notes }: WrittenPart): number[] {
  return track([
    { at: 0, rank: 0, bytes: meta(0x03, text(name)) },
    { at: 0, rank: 1, bytes: [0xc0 | channel, program] },
    ...controls.map(({ at, number, value }) => ({ at, rank: 2, bytes: [0xb0 | channel, number, value] })),
    ...notes.map(({ at, key, velocity }) => ({ at, rank: 4, bytes: [0x90 | channel, key, velocity] })),
    ...notes.map(({ at, length, key }) => ({ at: at + length, rank: 3, bytes: [0x80 | channel, key, 0] })),
  ])
}

export function writeMidi({ tempos, beatsPerBar, markers, parts }: WrittenSong): Uint8Array {
  const conductor = track([
    ...tempos.map(({ at, bpm }) => ({ at, rank: 0, bytes: meta(0x51, int(Math.floor(6e7 / bpm), 3)) })),
    { at: 0, rank: 1, bytes: meta(0x58, [beatsPerBar, 2, 24, 8]) },
    ...markers.map((marker) => ({ at: marker.at, rank: 2, bytes: meta(0x06, text(marker.text)) })),
  ])
  const header = chunk('MThd', [...int(1, 2), ...int(parts.length + 1, 2), ...int(TICKS, 2)])
  return new Uint8Array([header, conductor, ...parts.map(partTrack)].flat())
}
