// npm run balance [ENCOUNTER...]: what the story's fights cost a party of the foes' level on auto-battle. Each column is another
// amount of equipment and traces, and tells the share of the party's health that is left, and the share of fights won where some are lost.
// The aim: a party without equipment and traces still wins most common fights, elites cost a healer, and bosses a plan.
import { bundle, from } from './bundle.mjs'
import { needPackages } from './setup.mjs'

needPackages()
const ids = process.argv.slice(2)
const { code } = await bundle(
  {
    entry: [
      `import ${from('src/rules.ts')}`,
      `import { ENCOUNTERS } from ${from('src/core/content/encounters.ts')}`,
      `import { levelOf, measure, partiesOf } from ${from('src/battle/test-story-fights.ts')}`,
      'export { ENCOUNTERS, levelOf, measure, partiesOf }',
    ],
  },
  'es',
)
const game = await import(`data:text/javascript;base64,${Buffer.from(code).toString('base64')}`)

const TIMES = 40
const GEAR = { bare: 0, light: 0.2, full: 0.6 }
const percent = (share) => `${Math.round(100 * share)}%`

console.log(
  `${' '.repeat(32)}${Object.keys(GEAR)
    .map((name) => name.padEnd(16))
    .join('')}actions`,
)
for (const id of ids.length ? ids : Object.keys(game.ENCOUNTERS)) {
  for (const [name, parties] of Object.entries(game.partiesOf(id))) {
    const fights = Object.values(GEAR).map((gear) => game.measure(id, parties, gear, TIMES))
    const told = fights.map(({ wins, left }) => `${percent(left)}${wins < 1 ? `, ${percent(wins)} won` : ''}`.padEnd(16))
    const about = `${id.padEnd(16)} ${String(game.levelOf(id)).padEnd(4)} ${name}`
    console.log(`${about.padEnd(32)}${told.join('')}${Math.round(fights[1].actions)}`)
  }
}
