// Reads a Standard MIDI File into notes and controls on a clock of seconds.

export interface MidiNote {
  readonly note: true
  readonly t: number
  readonly end: number
  readonly ch: number
  readonly key: number
  readonly vel: number
}

export interface MidiControl {
  readonly note: false
  readonly t: number
  readonly ch: number
  readonly kind: 'cc' | 'prog'
  /** The controller's number. */
  readonly n?: number
  readonly v: number
}

export type MidiEvent = MidiNote | MidiControl

export interface MidiSong {
  /** Ticks a quarter note. */
  readonly tpb: number
  readonly notes: readonly MidiNote[]
  readonly ctrl: readonly MidiControl[]
  /** Controls and notes by time, controls first at equal times. */
  readonly events: readonly MidiEvent[]
  /** The event with which every later pass begins. */
  readonly first: number
  readonly loopStart: number
  readonly loopEnd: number
  readonly length: number
}

/** No note is shorter, seconds. */
const SHORTEST = 0.05

const NOT_MIDI = 'Not a MIDI file'

type Raw = { tick: number; track: number; order: number } & (
  | { kind: 'tempo'; value: number }
  | { kind: 'marker'; text: string }
  | { kind: 'cc' | 'prog'; ch: number; n: number; value: number }
  | { kind: 'off' | 'on'; ch: number; key: number; vel: number }
)

const RANK = { tempo: 0, marker: 0, cc: 1, prog: 1, off: 2, on: 3 }

class Bytes {
  at = 0
  private readonly data: Uint8Array

  constructor(data: Uint8Array) {
    this.data = data
  }

  get length(): number {
    return this.data.length
  }

  byte(): number {
    return this.data[this.at++] ?? 0
  }

  /** A big-endian whole number. */
  int(bytes: number): number {
    let value = 0
    for (let i = 0; i < bytes; i++) value = value * 256 + this.byte()
    return value
  }

  /** A whole number in groups of seven bits. */
  variable(): number {
    let value = 0
    while (this.at < this.length) {
      const byte = this.byte()
      value = value * 128 + (byte & 127)
      if (byte < 128) break
    }
    return value
  }

  text(length: number): string {
    let text = ''
    for (const end = Math.min(this.at + length, this.length); this.at < end; ) text += String.fromCharCode(this.byte())
    return text
  }
}

function readTrack(bytes: Bytes, end: number, track: number, out: Raw[]): number {
  let tick = 0
  let running = 0
  while (bytes.at < end) {
    tick += bytes.variable()
    if (bytes.at >= end) break
    const place = { tick, track, order: out.length }
    let status = bytes.byte()
    if (status === 0xff) {
      const type = bytes.byte()
      const length = bytes.variable()
      const next = bytes.at + length
      if (type === 0x51) out.push({ ...place, kind: 'tempo', value: bytes.int(3) })
      else if (type === 0x06) out.push({ ...place, kind: 'marker', text: bytes.text(length) })
      bytes.at = next
      continue
    }
    if (status === 0xf0 || status === 0xf7) {
      const length = bytes.variable()
      bytes.at += length
      continue
    }
    if (status < 0x80) {
      bytes.at--
      status = running
    } else if (status < 0xf0) running = status
    const kind = status >> 4
    const ch = status & 15
    const first = bytes.byte()
    const second = kind === 0xc || kind === 0xd ? 0 : bytes.byte()
    if (bytes.at > end) break
    if (kind === 0x9 && second > 0) out.push({ ...place, kind: 'on', ch, key: first & 127, vel: second & 127 })
    else if (kind === 0x8 || kind === 0x9) out.push({ ...place, kind: 'off', ch, key: first & 127, vel: 0 })
    else if (kind === 0xb) out.push({ ...place, kind: 'cc', ch, n: first & 127, value: second & 127 })
    else if (kind === 0xc) out.push({ ...place, kind: 'prog', ch, n: 0, value: first & 127 })
  }
  return tick
}

/** Reads the bytes of one file; throws when they are none, or when it counts time in film frames. */
export function parse(data: ArrayBuffer | Uint8Array): MidiSong {
  const bytes = new Bytes(data instanceof Uint8Array ? data : new Uint8Array(data))
  if (bytes.length < 14 || bytes.text(4) !== 'MThd') throw new Error(NOT_MIDI)
  const header = bytes.int(4)
  bytes.at += 2
  const tracks = bytes.int(2)
  const tpb = bytes.int(2)
  if (tpb & 0x8000) throw new Error('SMPTE time is not supported')
  if (tpb === 0) throw new Error(NOT_MIDI)
  bytes.at = 8 + header

  const raw: Raw[] = []
  const trackEnds: number[] = []
  for (let chunk = 0; chunk < tracks && bytes.length - bytes.at >= 8; chunk++) {
    const id = bytes.text(4)
    const length = bytes.int(4)
    const end = bytes.at + length
    if (id === 'MTrk') trackEnds[chunk] = readTrack(bytes, Math.min(end, bytes.length), chunk, raw)
    bytes.at = end
  }
  raw.sort((a, b) => a.tick - b.tick || RANK[a.kind] - RANK[b.kind] || a.order - b.order)
  return build(raw, trackEnds, tpb)
}

function build(raw: readonly Raw[], trackEnds: readonly number[], tpb: number): MidiSong {
  const tempos = [{ tick: 0, t: 0, perTick: 0.5 / tpb }]
  const seconds = (tick: number): number => {
    let i = tempos.length - 1
    while (tempos[i]!.tick > tick) i--
    return tempos[i]!.t + (tick - tempos[i]!.tick) * tempos[i]!.perTick
  }

  const notes: { -readonly [K in keyof MidiNote]: MidiNote[K] }[] = []
  const ctrl: MidiControl[] = []
  const open = new Map<number, { note: (typeof notes)[number]; track: number }[]>()
  /** Note ends of the present tick that closed nothing: a note of no length ends so. */
  const spare = new Map<number, Raw[]>()
  let tick = 0
  let length = 0
  let loopStart = 0
  let loopEnd: number | undefined
  for (const event of raw) {
    const t = seconds(event.tick)
    length = t
    if (event.tick !== tick) spare.clear()
    tick = event.tick
    switch (event.kind) {
      case 'tempo':
        tempos.push({ tick, t, perTick: event.value / tpb / 1e6 })
        break
      case 'marker': {
        const text = event.text.trim().toLowerCase()
        if (text === 'loopstart') loopStart = t
        else if (text === 'loopend') loopEnd = t
        break
      }
      case 'cc':
        ctrl.push({ note: false, t, ch: event.ch, kind: 'cc', n: event.n, v: event.value })
        break
      case 'prog':
        ctrl.push({ note: false, t, ch: event.ch, kind: 'prog', v: event.value })
        break
      case 'off': {
        const id = event.ch * 128 + event.key
        const oldest = open.get(id)?.shift()
        if (oldest) oldest.note.end = Math.max(t, oldest.note.t + SHORTEST)
        else spare.set(id, [...(spare.get(id) ?? []), event])
        break
      }
      case 'on': {
        const id = event.ch * 128 + event.key
        const note = { note: true as const, t, end: t + SHORTEST, ch: event.ch, key: event.key, vel: event.vel }
        notes.push(note)
        const own = spare.get(id)?.findIndex((end) => end.track === event.track && end.order > event.order) ?? -1
        if (own >= 0) spare.get(id)!.splice(own, 1)
        else if (open.has(id)) open.get(id)!.push({ note, track: event.track })
        else open.set(id, [{ note, track: event.track }])
      }
    }
  }
  for (const { note, track } of [...open.values()].flat()) {
    note.end = Math.max(note.t + SHORTEST, Math.min(length, seconds(trackEnds[track]!)))
  }

  const events = [...ctrl, ...notes].sort((a, b) => a.t - b.t || Number(a.note) - Number(b.note))
  const first = Math.max(
    0,
    events.findIndex((event) => event.t >= loopStart),
  )
  return { tpb, notes, ctrl, events, first, loopStart, loopEnd: loopEnd ?? length, length }
}
