// MIDI songs by path: each file is fetched and read once.
import { type MidiSong, parse } from './midi-file.ts'
import { Player } from './player.ts'

const songs = new Map<string, Promise<MidiSong>>()

async function read(path: string): Promise<MidiSong> {
  const answer = await fetch(path)
  if (!answer.ok) throw new Error(`${answer.status} ${path}`)
  return parse(await answer.arrayBuffer())
}

/** The song of a file. A failed one is forgotten, so that the next call tries again. */
function load(path: string): Promise<MidiSong> {
  const known = songs.get(path)
  if (known) return known
  const song = read(path)
  songs.set(path, song)
  song.catch(() => songs.delete(path))
  return song
}

export const Midi = { parse, load, Player }
