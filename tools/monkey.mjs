// npm run monkey: a random player in the real page. It plays short games, each from a scene of `npm run look`, in both languages
// and layouts, and fails on an error, a screen without a way out, "NaN" or "undefined" in a text, and Russian in English mode.
// With every fault comes the command that plays the way there again and makes a picture of it.
//   --minutes 5     how long; 1 when missing
//   --seed 7        the same seed plays the same games; a new one when missing
//   'roster*' shop  only from these scenes
import { numbers, options, progress } from './asked.mjs'
import { startBrowser } from './look/browser.mjs'
import { playGames } from './monkey/games.mjs'

const { values, positionals } = options(import.meta.url, {
  minutes: { type: 'string', default: '1' },
  seed: { type: 'string', default: String(1 + (Date.now() % 100_000)) },
})

const [minutes] = numbers(import.meta.url, [values.minutes], [1], { whole: false })
const [seed] = numbers(import.meta.url, [values.seed], [1])

const page = await startBrowser(['look', 'monkey'])
try {
  console.log(`Seed ${seed}`)
  const start = Date.now()
  const passed = progress(60 * minutes, 'seconds')
  let seconds = 0
  const { games, steps, faults, places, unreached } = await playGames(page, {
    seed,
    from: positionals,
    goOn: () => {
      const now = (Date.now() - start) / 1000
      passed(now - seconds)
      seconds = now
      return now < 60 * minutes
    },
    found: ({ kind, text, game, replay }) => console.log(`\n${kind}, in game ${game}: ${text}\n  ${replay}`),
  })
  console.log(`\n${games} games, ${steps} steps, ${places} different screens, ${faults.length} faults.`)
  if (unreached.length && !positionals.length) console.log(`Never reached: ${unreached.join(' ')}`)
  if (faults.length) process.exitCode = 1
} catch (error) {
  page.fail(error)
}
await page.close()
