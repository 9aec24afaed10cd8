// npm run look -- NAME...: a PNG of a painter or a screen, drawn by the real page. src/look.ts tells how scenes are written.
// Without a name it lists them all.
//   --en            in English
//   --wide          in the 16:9 layout
//   --size 2        twice as large
//   --play '…'      keys, clicks and pauses that follow the scene's own
//   --frames 8 --every 0.25    a strip of something that moves
//   --touch         the whole page as a phone shows it, with its on-screen keys
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { openPage } from './look/browser.mjs'
import { ROOT } from './setup.mjs'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    en: { type: 'boolean', default: false },
    wide: { type: 'boolean', default: false },
    touch: { type: 'boolean', default: false },
    sheet: { type: 'boolean', default: false },
    size: { type: 'string', default: '1' },
    play: { type: 'string', default: '' },
    frames: { type: 'string', default: '1' },
    every: { type: 'string', default: '0.1' },
  },
})

const { en, wide, touch, play } = values
const size = Number(values.size)
const page = await openPage(['look'], { en, wide, touch, size })
if (!positionals.length) console.log((await page.evaluate(() => globalThis.look.names())).join('\n'))
for (const [i, name] of positionals.entries()) {
  try {
    if (i) await page.reload()
    const order = { name, en, size, play, frames: Number(values.frames), every: Number(values.every) }
    const url = await page.evaluate((order) => globalThis.look.draw(order), order)
    const file = join(ROOT, '.look', `${name.replaceAll('/', '-')}.png`)
    mkdirSync(join(ROOT, '.look'), { recursive: true })
    writeFileSync(file, touch ? await page.screenshot() : Buffer.from(url.slice(url.indexOf(',') + 1), 'base64'))
    console.log(file)
  } catch (error) {
    page.fail(error)
  }
}
await page.close()
