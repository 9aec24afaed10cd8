// Opens the game's page in Chromium together with its scenes. It is bundled in memory and served on a port of its own, so
// several clones can do it at the same time.
import { once } from 'node:events'
import { existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import { join } from 'node:path'
import { bundle, from, sourcesWith } from '../bundle.mjs'
import { needChromium, needPackages, ROOT } from '../setup.mjs'

/** What the built page says of itself, the same at every commit. */
const { version } = JSON.parse(readFileSync(join(ROOT, 'package.json'), 'utf8'))
const BUILD = { version, commit: '0000000', date: '2026-11-17', dirty: false }
const EDITION = `globalThis.ZelkorStandalone = 'pc'; globalThis.PloxaBuild = ${JSON.stringify(BUILD)}`

const PHONE = { width: 844, height: 390 }

/** A page that nothing foreign can reach gets a clock of microseconds. */
const EXACT_CLOCK = { 'Cross-Origin-Opener-Policy': 'same-origin', 'Cross-Origin-Embedder-Policy': 'require-corp' }

/** What can stand beside the features, and the tool that takes it up on the page. */
const KINDS = {
  look: { ending: '.look.ts', tool: 'tools/look/page.ts' },
  bench: { ending: '.browser.bench.ts', tool: 'tools/bench/page.ts' },
  monkey: { tool: 'tools/monkey/page.ts' },
}

/** The script of the page: the game, and before it starts what stands beside its features. */
const script = (kinds, more) =>
  bundle(
    {
      entry: [
        `import ${from('tools/look/clock.ts')}`,
        `import ${from('src/load.ts')}`,
        `import 'scenes'`,
        `import ${from('src/main.ts')}`,
      ],
      scenes: kinds.flatMap((kind) => [
        `import * as ${kind} from ${from(KINDS[kind].tool)}`,
        `globalThis.${kind} = ${kind}`,
        ...(KINDS[kind].ending ? sourcesWith(KINDS[kind].ending) : [])
          .concat(more[kind] ?? [])
          .flatMap((file, i) => [
            `import ${kind}${i} from ${from(file)}`,
            `${kind}.register(${JSON.stringify(file)}, ${kind}${i})`,
          ]),
      ]),
    },
    'iife',
  )

const TYPES = { css: 'text/css', html: 'text/html', js: 'text/javascript' }

/** Serves the page and its script to this machine. The browser keeps the compiled script: the next page starts at once. */
async function serve(html, code) {
  const server = createServer(({ url }, response) => {
    const { pathname } = new URL(url, 'http://localhost')
    const send = (type, body, headers) =>
      response.writeHead(200, { 'Content-Type': `${type}; charset=utf-8`, ...headers }).end(body)
    if (pathname === '/') return send(TYPES.html, html, EXACT_CLOCK)
    if (pathname === '/game.js') return send(TYPES.js, code, { 'Cache-Control': 'max-age=86400' })
    // Pictures need no music.
    if (pathname.startsWith('/music/')) return send(TYPES.js, '')
    const file = join(ROOT, 'public', decodeURIComponent(pathname))
    if (existsSync(file)) return send(TYPES[file.split('.').at(-1)] ?? 'application/octet-stream', readFileSync(file))
    response.writeHead(404).end()
  })
  server.listen(0, '127.0.0.1')
  await once(server, 'listening')
  return { server, host: `http://127.0.0.1:${server.address().port}/` }
}

/** Tests a scene's name against a pattern, in which a star stands for any letters. */
export function like(pattern) {
  const whole = new RegExp(`^${pattern.replaceAll('*', '.*')}$`)
  return (name) => whole.test(name)
}

/**
 * Starts the browser. What goes wrong on its page is printed once, with its place in the source, and fails the tool.
 * `more` names further files of a kind.
 */
export async function startBrowser(kinds, { touch = false, size = 1, more = {} } = {}) {
  needPackages()
  const executablePath = needChromium()
  const bundling = script(kinds, more)
  const { chromium } = await import('playwright-core')
  // Nobody else is asked for anything.
  const browser = await chromium.launch({ executablePath, args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1'] })
  const page = await browser.newPage(touch ? { viewport: PHONE, hasTouch: true, isMobile: true, deviceScaleFactor: size } : {})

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
    .replace('<head>', `<head><link rel="icon" href="data:," /><script>${EDITION}</script>`)
    .replace('type="module" src="/src/main.ts"', 'src="/game.js"')
  const { server, host } = await serve(html, code)

  return {
    /** Starts the game anew. */
    async open({ en = false, wide = false } = {}) {
      if (!touch) await page.setViewportSize({ width: Math.round((wide ? 854 : 640) * size), height: Math.round(480 * size) })
      await page.goto(`${host}?lang=${en ? 'en' : 'ru'}&aspect=${wide ? '16:9' : '4:3'}`)
    },
    evaluate: (operation, argument) => page.evaluate(operation, argument),
    screenshot: () => page.screenshot(),
    /** The scenes of the running game that fit one of the patterns; all of them when there is none. */
    async screens(patterns) {
      await this.open()
      const all = await page.evaluate(() => globalThis.look.screens())
      const stray = patterns.find((pattern) => !all.some(({ name }) => like(pattern)(name)))
      if (stray) throw new Error(`No screen is called ${stray}. \`npm run look\` names all scenes.`)
      return patterns.length ? all.filter(({ name }) => patterns.some((pattern) => like(pattern)(name))) : all
    },
    inSource: (text) => inSource(text, map),
    fail,
    async close() {
      await browser.close()
      server.close()
      await telling
    },
  }
}

/** An error's text with the places of the bundle replaced by those of the source, without the frames of this tool. */
async function inSource(text, map) {
  if (!text.includes('/game.js:')) return text.replace(/\n\s+at [^\n]*/g, '')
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
