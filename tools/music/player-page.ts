// Runs in a page: plays a MIDI file into memory, as the game would.
import '../../src/audio/drums.ts'
import { parse } from '../../src/audio/midi-file.ts'
import { Player } from '../../src/audio/player.ts'

const RATE = 44100

/** The sound of a file as 16-bit samples, left and right in turn, in base64. */
async function render(text: string, extra: number): Promise<string> {
  const song = parse(Uint8Array.from(atob(text), (character) => character.charCodeAt(0)))
  const seconds = song.loopEnd + extra
  const ctx = new OfflineAudioContext(2, Math.ceil(RATE * seconds), RATE)
  const player = new Player(ctx, ctx.destination, song)
  player.pump(1.2)
  for (let t = 0.5; t < seconds; t += 0.5) {
    ctx.suspend(t).then(() => {
      player.pump(t + 1.2)
      ctx.resume()
    })
  }
  const sound = await ctx.startRendering()
  const samples = new Int16Array(sound.length * 2)
  for (let side = 0; side < 2; side++) {
    const data = sound.getChannelData(side)
    for (let i = 0; i < data.length; i++) samples[i * 2 + side] = Math.max(-32768, Math.min(32767, Math.round(data[i]! * 32767)))
  }
  const bytes = new Uint8Array(samples.buffer)
  let out = ''
  for (let i = 0; i < bytes.length; i += 30000) out += btoa(String.fromCharCode(...bytes.subarray(i, i + 30000)))
  return out
}

Object.assign(globalThis, { render })
