// node tools/music/make.mjs: writes the content packs of all composed tracks into public/music.
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { load } from './bundle.mjs'

const { scores, packOf } = await load('tools/music/scores.ts')
mkdirSync('public/music', { recursive: true })
for (const score of scores()) {
  const path = `content/music/${score.name}.mid`
  const text = Buffer.from(score.bytes()).toString('base64')
  writeFileSync(join('public', packOf(path)), `ZelkorFiles[${JSON.stringify(path)}]="${text}"\n`)
}
