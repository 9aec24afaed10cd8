import { describe, expect, it } from 'vitest'
import { writeMidi } from '../../tools/music/midi-writer.ts'
import { parse } from './midi-file.ts'

const track = (...events: number[]): number[] => [0x4d, 0x54, 0x72, 0x6b, 0, 0, 0, events.length, ...events]
const file = (division: number, ...tracks: number[][]): Uint8Array =>
  new Uint8Array([
    ...[0x4d, 0x54, 0x68, 0x64, 0, 0, 0, 6, 0, 1, 0, tracks.length, division >> 8, division & 255],
    ...tracks.flat(),
  ])
const END = [0, 0xff, 0x2f, 0]

describe('reading a MIDI file', () => {
  it('gives back what was written, in seconds, through a change of tempo', () => {
    const song = parse(
      writeMidi({
        tempos: [
          { at: 0, bpm: 120 },
          { at: 4, bpm: 60 },
        ],
        beatsPerBar: 4,
        markers: [
          { at: 2, text: ' LoopStart ' },
          { at: 8, text: 'loopEnd' },
        ],
        parts: [
          {
            name: 'a',
            channel: 3,
            program: 52,
            controls: [{ at: 0, number: 7, value: 90 }],
            notes: [
              { at: 0, length: 4, key: 60, velocity: 100 },
              { at: 4, length: 2, key: 60, velocity: 80 },
              { at: 6, length: 200, key: 64, velocity: 70 },
            ],
          },
        ],
      }),
    )
    expect(song.notes).toEqual([
      { note: true, t: 0, end: 2, ch: 3, key: 60, vel: 100 },
      { note: true, t: 2, end: 4, ch: 3, key: 60, vel: 80 },
      { note: true, t: 4, end: 204, ch: 3, key: 64, vel: 70 },
    ])
    expect(song.ctrl.map(({ kind, v }) => [kind, v])).toEqual([
      ['prog', 52],
      ['cc', 90],
    ])
    expect([song.loopStart, song.loopEnd, song.length]).toEqual([1, 6, 204])
    expect(song.events[song.first]).toMatchObject({ t: 2 })
  })

  it('lets no note hang', () => {
    // Key 60 is struck and let go at once, then struck again and never let go; key 62 is held by two strokes.
    const hanging = [0, 0x90, 60, 99, 0, 60, 0, 96, 60, 99, 0, 62, 99, 96, 62, 99, 96, 62, 0, 96, 62, 0, 96, 0xb0, 7, 1, ...END]
    const song = parse(file(96, track(...hanging)))
    expect(song.notes.map(({ key, t, end }) => [key, t, end])).toEqual([
      [60, 0, 0.05],
      [60, 0.5, 2.5],
      [62, 0.5, 1.5],
      [62, 1, 2],
    ])
  })

  it.each([
    ['no MIDI file', new Uint8Array(40), 'Not a MIDI file'],
    ['a cut header', file(96, track(...END)).slice(0, 9), 'Not a MIDI file'],
    ['no ticks a quarter', file(0, track(...END)), 'Not a MIDI file'],
    ['film frames', file(0xe728, track(...END)), 'SMPTE time is not supported'],
  ])('refuses %s', (_, bytes, message) => {
    expect(() => parse(bytes)).toThrow(message)
  })

  it('reads a file that was cut off as far as it goes', () => {
    const whole = file(96, track(0, 0x90, 60, 99, 96, 60, 0, 0, 64, 99, 96, 64, 0, ...END))
    expect(parse(whole.slice(0, -5)).notes.map(({ key }) => key)).toEqual([60, 64])
  })
})
