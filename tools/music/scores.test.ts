import { readFileSync } from 'node:fs'
import { describe, expect, it } from 'vitest'
import { parse } from '../../src/audio/midi-file.ts'
import { TRACKS, tuneOf } from '../../src/audio/tracks.ts'
import { packOf, scores } from './scores.ts'

const composed = new Map(scores().map((score) => [`content/music/${score.name}.mid`, score]))

describe('the composed tracks', () => {
  it.each(Object.entries(TRACKS))('%s plays', (_, entry) => {
    expect(tuneOf(entry)).not.toBeNull()
    if (!entry.midi) return
    const files: Record<string, string> = {}
    new Function('ZelkorFiles', readFileSync(`public/${packOf(entry.midi)}`, 'utf8'))(files)
    const bytes = composed.get(entry.midi)!.bytes()
    // When this fails: node tools/music/make.mjs
    expect(files[entry.midi]).toBe(Buffer.from(bytes).toString('base64'))

    const song = parse(bytes)
    expect(song.loopEnd - song.loopStart).toBeGreaterThan(50)
    expect(Math.max(...song.notes.map(({ end }) => end))).toBeLessThanOrEqual(song.loopEnd + 1)
  })
})
