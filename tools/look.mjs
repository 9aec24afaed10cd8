// npm run look -- NAME...: a PNG of a painter or a screen, drawn by the real page. src/look.ts tells how scenes are written.
// Without a name it lists them all; a star stands for any letters: 'arena*'.
//   --en            in English
//   --wide          in the 16:9 layout
//   --all           in both languages and both layouts, on one sheet
//   --sheet         all the names on one sheet
//   --size 2        twice as large
//   --play '…'      keys, clicks and pauses that follow the scene's own
//   --frames 8 --every 0.25    a strip of something that moves
//   --touch         the whole page as a phone shows it, with its on-screen keys
//   --places        in words instead: each window, button, text, key and click zone of a screen, with its place and size
//   --to docs/a.webp           one picture into this file, as a PNG or a WebP
import { mkdirSync, writeFileSync } from 'node:fs'
import { dirname, resolve } from 'node:path'
import { numbers, options, progress } from './asked.mjs'
import { like, startBrowser } from './look/browser.mjs'
import { ROOT } from './setup.mjs'

const { values, positionals } = options(import.meta.url, {
  en: { type: 'boolean', default: false },
  wide: { type: 'boolean', default: false },
  all: { type: 'boolean', default: false },
  sheet: { type: 'boolean', default: false },
  touch: { type: 'boolean', default: false },
  size: { type: 'string', default: '1' },
  play: { type: 'string', default: '' },
  frames: { type: 'string', default: '1' },
  every: { type: 'string', default: '0.1' },
  places: { type: 'boolean', default: false },
  to: { type: 'string' },
})
const { en, wide, all, touch, play } = values
const [size, every] = numbers(import.meta.url, [values.size, values.every], [1, 0.1], { whole: false })
const [frames] = numbers(import.meta.url, [values.frames], [1])
const settings = all ? [false, true].flatMap((en) => [false, true].map((wide) => ({ en, wide }))) : [{ en, wide }]

const page = await startBrowser(values.places ? ['look', 'places'] : ['look'], { touch, size })

/** How the page stands open with nothing done on it. */
let [fresh] = settings

async function picture(name, setting) {
  if (setting !== fresh) await page.open(setting)
  fresh = undefined
  const url = await page.evaluate((order) => globalThis.look.draw(order), { name, size, play, frames, every })
  return touch ? `data:image/png;base64,${(await page.screenshot()).toString('base64')}` : url
}

async function save(name, url) {
  const file = resolve(ROOT, values.to ?? `.look/${name.replaceAll('/', '-')}.png`)
  const data = file.endsWith('.webp') ? await page.evaluate((url) => globalThis.look.webp(url), url) : url
  mkdirSync(dirname(file), { recursive: true })
  writeFileSync(file, Buffer.from(data.slice(data.indexOf(',') + 1), 'base64'))
  console.log(file)
}

const sheet = (pictures) => page.evaluate((pictures) => globalThis.look.join(pictures), pictures)

await page.open(fresh)
const known = await page.evaluate(() => globalThis.look?.names())
if (!known) {
  // The page's own error says why.
  await page.close()
  process.exit(1)
}
const names = positionals.flatMap((name) => {
  const fitting = name.includes('*') ? known.filter(like(name)) : []
  return fitting.length ? fitting : name
})
if (!positionals.length) console.log(known.join('\n'))

const done = []
const drawn = progress(names.length, 'scenes')
for (const name of names) {
  try {
    const pictures = []
    for (const setting of settings) {
      const label = [name, setting.en && 'en', setting.wide && 'wide'].filter(Boolean).join(' ')
      const url = await picture(name, setting)
      if (values.places) console.log(`${label}\n${await page.evaluate(() => globalThis.places.shown())}\n`)
      else pictures.push({ label, url })
    }
    if (!pictures.length) continue
    if (values.sheet) done.push(...pictures)
    else await save(name, pictures.length > 1 ? await sheet(pictures) : pictures[0].url)
  } catch (error) {
    page.fail(error)
  }
  drawn()
}
if (done.length) await save('sheet', await sheet(done))
await page.close()
