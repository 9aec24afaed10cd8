// npm run stamps: plays the check games of the hero-defence arena and writes their results down. Players share a table only when
// their games compute alike, so run it whenever what the arena computes has changed.
import { readFileSync, writeFileSync } from 'node:fs'
import { from, load } from './bundle.mjs'
import { needPackages } from './setup.mjs'

const FILE = 'src/modes/hd/math/stamps.ts'

needPackages()
const { goldenRun } = await load({
  entry: [`import ${from('src/rules.ts')}`, `export { goldenRun } from ${from('src/modes/hd/net/check/check.ts')}`],
})
const before = readFileSync(FILE, 'utf8')
const after = Object.entries({ GOLDEN: goldenRun(), GOLDEN_CREW: goldenRun(true) }).reduce(
  (text, [name, { hash }]) => text.replace(new RegExp(`(${name} = )'\\w*'`), `$1'${hash}'`),
  before,
)
if (after === before) console.log('The arena computes as before')
else {
  writeFileSync(FILE, after)
  console.log(`New stamps in ${FILE}`)
}
