// npm run bench -- scenes: holds the scenes of `npm run look` that show the running game against the budget of speed.
import { availableParallelism } from 'node:os'
import { startBrowser } from '../look/browser.mjs'

/** Milliseconds: any single frame, and the 95th percentile of steady frames. */
const BUDGET = { longest: 50, screen: 4, film: 6 }
/** Steady frames of the first, quick timing, and of the second one that a scene over the budget gets. */
const FRAMES = { quick: 30, again: 80 }
/** So few scenes are all listed. */
const FEW = 30

const steadyBudget = ({ film }) => (film ? BUDGET.film : BUDGET.screen)
const excess = (cost) => Math.max(cost.longest / BUDGET.longest, cost.steady / steadyBudget(cost))

/** On a fresh page, so that nothing is painted yet, and in the wide layout, which has more to paint. */
async function timeScene(page, name) {
  const time = async (count) => {
    await page.open({ wide: true })
    return page.evaluate(([name, count]) => globalThis.bench.cost(name, count), [name, count])
  }
  const first = await time(FRAMES.quick)
  if (excess(first) <= 1) return { name, ...first }
  // A busy machine only ever adds time.
  const second = await time(FRAMES.again)
  return {
    name,
    film: first.film,
    longest: Math.min(first.longest, second.longest),
    steady: Math.min(first.steady, second.steady),
  }
}

function row(cost) {
  const figure = (ms, most) => `${ms.toFixed(1).padStart(7)} of ${most}${ms > most ? ' !' : '  '}`
  return `${cost.name.padEnd(32)} ${figure(cost.longest, BUDGET.longest)} ${figure(cost.steady, steadyBudget(cost))}`
}

export async function benchScenes(patterns) {
  const pages = [await startBrowser(['look', 'bench'])]
  const [first] = pages
  try {
    const waiting = (await first.screens(patterns)).map(({ name }) => name)
    const unit = await first.evaluate(() => globalThis.bench.unit())
    const lanes = Math.min(Math.floor(availableParallelism() / 2), Math.ceil(waiting.length / FEW))
    while (pages.length < lanes) pages.push(await startBrowser(['look', 'bench']))
    const costs = []
    await Promise.all(
      pages.map(async (page) => {
        while (waiting.length) await timeScene(page, waiting.shift()).then((cost) => costs.push(cost), page.fail)
      }),
    )
    const over = costs.filter((cost) => excess(cost) > 1)
    const listed = (costs.length <= FEW ? costs : over).sort((a, b) => excess(b) - excess(a))
    if (listed.length) console.log(`${'milliseconds'.padEnd(32)} longest frame   steady frames\n${listed.map(row).join('\n')}`)
    console.log(
      `${over.length} of ${costs.length} scenes are over the budget. The fixed piece of work took ${unit.toFixed(1)} ms.`,
    )
    if (over.length) process.exitCode = 1
  } catch (error) {
    first.fail(error)
  }
  await Promise.all(pages.map((page) => page.close()))
}
