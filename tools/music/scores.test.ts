import { readFileSync } from 'node:fs'
import { describe, expect, it } from 'vitest'
import { parse } from '../../src/audio/midi-file.ts'
import { SONGS } from '../../src/audio/song-table.ts'
import { TRACKS, tuneOf } from '../../src/audio/tracks.ts'
import { packOf, scores } from './scores.ts'

const composed = new Map(scores().map((score) => [`content/music/${score.name}.mid`, score]))

/** The text that the pack of a path stores for it. */
function packed(path: string): string {
  const files: Record<string, string> = {}
  new Function('ZelkorFiles', readFileSync(`public/${packOf(path)}`, 'utf8'))(files)
  return files[path]!
}

describe('the composed tracks', () => {
  it.each(Object.entries(TRACKS))('%s plays', (_, entry) => {
    expect(tuneOf(entry)).not.toBeNull()
    if (!entry.midi) return
    const bytes = composed.get(entry.midi)!.bytes()
    // When this fails: node tools/music/make.mjs
    expect(packed(entry.midi)).toBe(Buffer.from(bytes).toString('base64'))

    const song = parse(bytes)
    expect(song.loopEnd - song.loopStart).toBeGreaterThan(50)
    expect(Math.max(...song.notes.map(({ end }) => end))).toBeLessThanOrEqual(song.loopEnd + 1)
  })
})

it('every recorded song has its files', () => {
  const paths = Object.values(SONGS).flatMap(({ parts }) => Object.values(parts))
  for (const path of paths) expect(packed(path).length, path).toBeGreaterThan(1e5)
})
