// npm run bench: how fast the game is, one figure a line. The first number compares with a fixed piece of work that was timed
// in the same run, so that it means the same on every machine; the second is what was measured.
// src/bench.ts tells how a feature adds figures. npm run bench -- NAME... times the frames of these screens of `npm run look`.
// npm run bench -- scenes holds every such screen against the budget; npm run bench -- scenes 'roster*' some of them.
import { readdirSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { progress } from './asked.mjs'
import { benchScenes } from './bench/scenes.mjs'
import { from, load, sourcesWith } from './bundle.mjs'
import { startBrowser } from './look/browser.mjs'
import { needChromium, needPackages, ROOT } from './setup.mjs'

needPackages()
const screens = process.argv.slice(2)

if (screens[0] === 'scenes') {
  await benchScenes(screens.slice(1))
  process.exit()
}

const line = (name, figure, said) => console.log(`${name.padEnd(42)} ${figure.padStart(9)}   ${said}`)

function tell(figures, unit, often = false) {
  for (const { name, ms, error } of figures) {
    if (error) process.exitCode = 1
    const raw = `${Number(ms.toPrecision(3))} ms${often ? `, ${Math.round(1000 / ms)} a second` : ''}`
    line(name, error ? '' : (ms / unit).toPrecision(3), error ?? raw)
  }
}

/** Runs on the built page: presses a key as soon as there is a menu, and notes when a frame shows the answer, and when all is read. */
function player() {
  const request = requestAnimationFrame
  let pressed = false
  globalThis.requestAnimationFrame = (frame) =>
    request((now) => {
      frame(now)
      const ui = globalThis.zlkui
      if (ui?.hits.length && !pressed) {
        pressed = true
        document.getElementById('game').dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowDown', code: 'ArrowDown' }))
      } else if (ui?.titleSel) globalThis.answered ??= performance.now()
      if (ui?.reading === false) globalThis.whole ??= performance.now()
    })
}

/** The built game: from opening the page to its first picture, to the answer to the first key and to the end of reading; its size. */
async function built() {
  const outDir = join(ROOT, '.bench')
  const { build } = await import('vite')
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: true, copyPublicDir: false } })
  const { chromium } = await import('playwright-core')
  const browser = await chromium.launch({ executablePath: needChromium() })
  const times = []
  const started = progress(7, 'starts of the built game')
  for (let i = 0; i < 7; i++) {
    const page = await browser.newPage()
    await page.addInitScript(player)
    await page.goto(pathToFileURL(join(outDir, 'index.html')).href)
    await page.waitForFunction(() => globalThis.whole && globalThis.answered)
    times.push(
      await page.evaluate(() => {
        const picture = performance.getEntriesByName('first-contentful-paint')[0].startTime
        return { 'first picture': picture, 'first key answered': globalThis.answered, 'whole game': globalThis.whole }
      }),
    )
    await page.close()
    started()
  }
  await browser.close()
  const bytes = readdirSync(outDir).reduce((sum, file) => sum + statSync(join(outDir, file)).size, 0)
  rmSync(outDir, { recursive: true })
  const middle = (name) => times.map((time) => time[name]).sort((a, b) => a - b)[3]
  const figures = Object.keys(times[0]).map((name) => ({ name: `start to ${name}`, ms: middle(name) }))
  return { figures, kilobytes: Math.round(bytes / 1000) }
}

/** What runs without a page; how often a second is told too. */
async function rules() {
  const files = sourcesWith('.bench.ts').filter((file) => !file.endsWith('.browser.bench.ts'))
  const { measure, yardstick, all } = await load({
    entry: [
      `import ${from('src/rules.ts')}`,
      `export * from ${from('tools/bench/measure.ts')}`,
      ...files.map((file, i) => `import bench${i} from ${from(file)}`),
      `export const all = Object.assign({}, ${files.map((_, i) => `bench${i}`)})`,
    ],
  })
  const now = () => performance.now()
  const unit = yardstick(now)
  for (const [name, pieces] of Object.entries(all)) tell([measure(name, pieces, now)], unit, true)
}

const page = await startBrowser(['look', 'bench'])
try {
  await page.open()
  const unit = await page.evaluate(() => globalThis.bench.unit())
  if (!screens.length) {
    const { figures, kilobytes } = await built()
    line('size without music', '', `${kilobytes} kB`)
    tell(figures, unit)
  }
  const known = await page.evaluate(() => globalThis.look.names())
  const usual = ['title', 'field', 'battle'].filter((name) => known.includes(name))
  for (const name of screens.length ? screens : usual) {
    tell(await page.evaluate((name) => globalThis.bench.frames(name), name), unit)
    await page.open()
  }
  if (!screens.length) {
    for (const name of await page.evaluate(() => globalThis.bench.works())) {
      tell([await page.evaluate((name) => globalThis.bench.work(name), name)], unit)
    }
    await rules()
  }
} catch (error) {
  page.fail(error)
}
await page.close()
