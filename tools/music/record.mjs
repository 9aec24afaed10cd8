// node tools/music/record.mjs [--wav DIR] [NAME...]: records the songs and writes their content packs into public/music.
// Needs ffmpeg. With --wav nothing is packed, and what is to be heard is said.
import { execFileSync, spawn } from 'node:child_process'
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { load } from './bundle.mjs'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { wav: { type: 'string' }, one: { type: 'boolean' } },
})
const { SONGS, recordSong, endingVoice, scoreOf, measure, check, packOf } = await load('tools/music/recordings.ts')
const names = positionals.length > 0 ? positionals : Object.keys(SONGS)

function floats({ left, right }) {
  const samples = new Float32Array(left.length * 2)
  for (let i = 0; i < left.length; i++) {
    samples[i * 2] = left[i]
    samples[i * 2 + 1] = right[i]
  }
  return Buffer.from(samples.buffer)
}

const encode = (input, ...options) =>
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', '-f', 'f32le', '-ar', '44100', '-ac', '2', '-i', '-', ...options], {
    input,
  })

function recordOne(name) {
  const folder = values.wav ?? 'node_modules/.cache/music'
  mkdirSync(folder, { recursive: true })
  recordSong(name).forEach((sound, i) => {
    const { path, parts } = SONGS[name].files[i]
    const base = join(folder, packOf(path).slice('music/'.length, -'.mp3.js'.length))
    if (values.wav) {
      encode(floats(sound), `${base}.wav`)
      const { course, bands, ...rest } = measure({ rate: 44100, ...sound })
      console.log(`${base}: ${JSON.stringify(rest)}\n  course ${course.join(' ')}\n  bands ${bands.join(' ')}`)
      return
    }
    encode(floats(sound), '-codec:a', 'libmp3lame', '-b:a', parts ? '64k' : '112k', ...(parts ? ['-ac', '1'] : []), `${base}.mp3`)
    const text = readFileSync(`${base}.mp3`).toString('base64')
    writeFileSync(join('public', packOf(path)), `ZelkorFiles[${JSON.stringify(path)}]="${text}"\n`)
    rmSync(`${base}.mp3`)
  })
  if (name === 'mivvelEd' && !values.wav) {
    const lines = [
      "// How strongly the end credits' song is sung: a digit from 0 to Z for every 0.05 s. Written by tools/music/record.mjs.",
      `export const ENDING_VOICE =\n  '${endingVoice()}'`,
    ]
    writeFileSync('src/audio/ending-voice.ts', `${lines.join('\n')}\n`)
  }
  if (values.wav) for (const line of check(scoreOf(name))) console.log(`  ${line}`)
}

if (values.one) recordOne(names[0])
else {
  // Each song in a process of its own, three at a time.
  const waiting = [...names]
  const worker = async () => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      const options = ['tools/music/record.mjs', '--one', ...(values.wav ? ['--wav', values.wav] : []), name]
      const code = await new Promise((done) => spawn(process.execPath, options, { stdio: 'inherit' }).on('exit', done))
      if (code) process.exitCode = 1
    }
  }
  await Promise.all([worker(), worker(), worker()])
}
