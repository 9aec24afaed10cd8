// npm run look -- NAME: a PNG of a painter or a screen, drawn by the real page. Scenes are described in src/look.ts.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { needChromium, needPackages, ROOT } from './setup.mjs'

needPackages()
const { chromium } = await import('playwright-core')
const { rolldown } = await import('rolldown')

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    en: { type: 'boolean', default: false },
    wide: { type: 'boolean', default: false },
    sheet: { type: 'boolean', default: false },
    size: { type: 'string', default: '1' },
    frames: { type: 'string', default: '1' },
    every: { type: 'string', default: '0.1' },
  },
})

async function bundle() {
  const files = readdirSync('src', { recursive: true })
    .filter((file) => file.endsWith('.look.ts'))
    .sort()
  const entry = [
    `import '/src/load.ts'`,
    `import * as look from '/tools/look/page.ts'`,
    ...files.map((file, i) => `import scenes${i} from ${JSON.stringify(`/src/${file}`)}`),
    ...files.map((file, i) => `look.register(${JSON.stringify(`src/${file}`)}, scenes${i})`),
    'globalThis.look = look',
  ].join('\n')
  const build = await rolldown({
    input: 'look-entry',
    logLevel: 'silent',
    plugins: [
      {
        name: 'look-entry',
        resolveId: (id) =>
          id === 'look-entry' ? id : id.startsWith('/src/') || id.startsWith('/tools/') ? join(ROOT, id) : null,
        load: (id) => (id === 'look-entry' ? entry : null),
      },
    ],
  })
  const { output } = await build.generate({ format: 'iife' })
  return output[0].code
}

const page = async () => {
  const executablePath = needChromium()
  const browser = await chromium.launch({ executablePath })
  return { browser, page: await browser.newPage({ viewport: { width: 854, height: 480 } }) }
}

const [script, { browser, page: tab }] = await Promise.all([bundle(), page()])
let failed = false
const fail = (text) => {
  failed = true
  console.error(text)
}
try {
  tab.on('pageerror', (error) => fail(error.stack))
  tab.on('console', (message) => console.error(`${message.type()}: ${message.text()}`))
  await tab.route('**', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html><div id="game"></div>' }))
  await tab.goto('http://look.test/')
  await tab.addScriptTag({ content: script })
  if (!positionals.length) {
    console.log((await tab.evaluate(() => globalThis.look.names())).join('\n'))
  }
  for (const name of positionals) {
    const order = { name, en: values.en, wide: values.wide, size: +values.size, frames: +values.frames, every: +values.every }
    const url = await tab.evaluate((order) => globalThis.look.draw(order), order)
    const file = join('.look', `${name.replaceAll('/', '-')}.png`)
    mkdirSync('.look', { recursive: true })
    writeFileSync(file, Buffer.from(url.slice(url.indexOf(',') + 1), 'base64'))
    console.log(join(ROOT, file))
  }
} catch (error) {
  fail(error.message)
} finally {
  await browser.close()
}
process.exitCode = failed ? 1 : 0
