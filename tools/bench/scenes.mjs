// npm run bench -- scenes: holds the scenes of `npm run look` that show the running game against the budget of speed.
import { availableParallelism } from 'node:os'
import { progress } from '../asked.mjs'
import { startBrowser } from '../look/browser.mjs'

/** Milliseconds: any single frame, and the 95th percentile of steady frames. */
const BUDGET = { longest: 50, screen: 4, film: 6 }
/** Milliseconds of the fixed piece of work on an ordinary machine. A slower or busier one gets its excess forgiven in proportion. */
const ORDINARY = 13
/** Steady frames of the first, quick timing, and of the second one that a scene over the budget gets. */
const FRAMES = { quick: 30, again: 160 }
/** So few scenes are all listed. */
const FEW = 30
/** From so many scenes on, one more browser pays. */
const SCENES_A_LANE = 10

const steadyBudget = ({ film }) => (film ? BUDGET.film : BUDGET.screen)
const excess = (cost) => Math.max(cost.longest / BUDGET.longest, cost.steady / steadyBudget(cost))

/** On a fresh page, so that nothing is painted yet, and in the wide layout, which has more to paint. */
async function timeScene(page, name, count) {
  await page.open({ wide: true })
  const cost = { name, ...(await page.evaluate((order) => globalThis.bench.cost(...order), [name, count])) }
  if (excess(cost) <= 1) return cost
  const slowness = Math.max(1, (await page.evaluate(() => globalThis.bench.unit())) / ORDINARY)
  return { ...cost, longest: cost.longest / slowness, steady: cost.steady / slowness }
}

/** Times a scene once more: a busy machine only ever adds time. */
async function timeAgain(page, first) {
  const second = await timeScene(page, first.name, FRAMES.again)
  return { ...first, longest: Math.min(first.longest, second.longest), steady: Math.min(first.steady, second.steady) }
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
    const few = waiting.length <= FEW
    const timed = progress(waiting.length, 'scenes')
    const lanes = Math.min(Math.floor(availableParallelism() / 4), Math.ceil(waiting.length / SCENES_A_LANE))
    while (pages.length < lanes) pages.push(await startBrowser(['look', 'bench']))
    const costs = []
    await Promise.all(
      pages.map(async (page) => {
        while (waiting.length) {
          await timeScene(page, waiting.shift(), FRAMES.quick).then((cost) => {
            costs.push(cost)
            if (excess(cost) > 1) console.error(`… ${cost.name} seems slow, and will be timed again`)
          }, page.fail)
          timed()
        }
      }),
    )
    // The browsers slow each other down: what seems too slow is timed again with one alone.
    const suspects = costs.filter((cost) => excess(cost) > 1).sort((a, b) => excess(b) - excess(a))
    const checked = progress(suspects.length, 'slow scenes timed again')
    if (few || suspects.length) console.log(`${'ms on an ordinary machine'.padEnd(32)} longest frame   steady frames`)
    let over = 0
    for (const suspect of suspects) {
      const cost = await timeAgain(first, suspect)
      const slow = excess(cost) > 1
      if (slow) over++
      if (slow || few) console.log(row(cost))
      checked()
    }
    if (few) for (const cost of costs.filter((cost) => !suspects.includes(cost))) console.log(row(cost))
    console.log(`${over} of ${costs.length} scenes are over the budget.`)
    if (over) process.exitCode = 1
  } catch (error) {
    first.fail(error)
  }
  await Promise.all(pages.map((page) => page.close()))
}
