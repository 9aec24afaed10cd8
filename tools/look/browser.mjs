// Opens the game's page with the scenes of every `*.look.ts` (or `*.bench.ts`) in Chromium. It is bundled in memory and
// served to this one page only, so several clones can do it at the same time.
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { SourceMap } from 'node:module'
import { join } from 'node:path'
import { needChromium, needPackages, ROOT } from '../setup.mjs'

const HOST = 'http://zelkor.test/'

/** The script of the page: the game, and before it starts the scenes of this `kind`. */
async function bundle(kind) {
  const { rolldown } = await import('rolldown')
  const files = readdirSync('src', { recursive: true })
    .filter((file) => file.endsWith(`.${kind}.ts`))
    .sort()
  const path = (file) => JSON.stringify(join(ROOT, file))
  const modules = {
    [`${kind}:page`]: [
      `import ${path('tools/look/clock.ts')}`,
      `import ${path('src/load.ts')}`,
      `import '${kind}:scenes'`,
      `import ${path('src/main.ts')}`,
    ],
    [`${kind}:scenes`]: [
      `import * as page from ${path(`tools/${kind}/page.ts`)}`,
      ...files.map((file, i) => `import scenes${i} from ${path(`src/${file}`)}`),
      `globalThis.${kind} = page`,
      ...files.map((file, i) => `page.register(${JSON.stringify(`src/${file}`)}, scenes${i})`),
    ],
  }
  const build = await rolldown({
    input: `${kind}:page`,
    logLevel: 'silent',
    plugins: [{ name: 'scenes', resolveId: (id) => (id in modules ? id : null), load: (id) => modules[id]?.join('\n') }],
  })
  const { output } = await build.generate({ format: 'iife', strict: true })
  const map = async () =>
    new SourceMap(JSON.parse((await build.generate({ format: 'iife', strict: true, sourcemap: true })).output[0].map.toString()))
  return { code: output[0].code, map }
}

/** Opens the page; `errors` counts what went wrong in it, each printed once with its place in the source. */
export async function openPage(kind, { en = false, wide = false, touch = false, size = 1 } = {}) {
  needPackages()
  const executablePath = needChromium()
  const bundling = bundle(kind)
  const { chromium } = await import('playwright-core')
  const browser = await chromium.launch({ executablePath })
  const viewport = touch ? { width: 844, height: 390 } : { width: (wide ? 854 : 640) * size, height: 480 * size }
  const context = await browser.newContext({ viewport, hasTouch: touch, isMobile: touch, deviceScaleFactor: touch ? size : 1 })
  const page = await context.newPage()

  const { code, map } = await bundling
  const told = new Set()
  let telling = Promise.resolve()
  const tell = (text) => {
    const start = text.split('\n', 3).join()
    if (told.has(start)) return
    told.add(start)
    telling = telling.then(async () => console.error(await inSource(text, map)))
  }
  const fail = (error) => {
    process.exitCode = 1
    tell((error.stack ?? error.message).replace(/^page\.\w+: /, ''))
  }
  page.on('pageerror', fail)
  page.on('console', (message) => {
    if (message.type() === 'error') process.exitCode = 1
    tell(`${message.text()} ${message.text().startsWith('Failed to load') ? message.location().url : ''}`.trimEnd())
  })

  const html = readFileSync('index.html', 'utf8')
    .replace('<head>', '<head><link rel="icon" href="data:," />')
    .replace('type="module" src="/src/main.ts"', 'src="/game.js"')
  await page.route('**', (route) => {
    const { pathname } = new URL(route.request().url())
    if (pathname === '/') return route.fulfill({ contentType: 'text/html', body: html })
    if (pathname === '/game.js') return route.fulfill({ contentType: 'text/javascript', body: code })
    const file = join(ROOT, 'public', decodeURIComponent(pathname))
    return existsSync(file) ? route.fulfill({ path: file }) : route.fulfill({ status: 404 })
  })
  await page.goto(`${HOST}?lang=${en ? 'en' : 'ru'}&aspect=${wide ? '16:9' : '4:3'}`)

  return {
    evaluate: (operation, argument) => page.evaluate(operation, argument),
    reload: () => page.reload(),
    screenshot: () => page.screenshot(),
    fail,
    async close() {
      await browser.close()
      await telling
    },
  }
}

/** An error's text with the places of the bundle replaced by those of the source, without the frames of this tool. */
async function inSource(text, map) {
  if (!text.includes(`${HOST}game.js`)) return text.replace(/\n\s+at [^\n]*/g, '')
  const sources = await map()
  const found = text.replace(/http:\S+?game\.js:(\d+):(\d+)/g, (place, line, column) => {
    const { originalSource, originalLine } = sources.findEntry(line - 1, column - 1)
    return originalSource ? `${originalSource.replace(/^(\.\.\/)+/, '')}:${originalLine + 1}` : place
  })
  return found
    .split('\n')
    .filter((line) => !/^\s+at (?!.*\bsrc\/)/.test(line))
    .join('\n')
}
