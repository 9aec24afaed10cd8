// Checks the structure of src/ on a thread of its own, and answers with what is wrong as a text.
import { readdirSync, readFileSync } from 'node:fs'
import { parentPort } from 'node:worker_threads'
import { findFaults } from './structure.mjs'

const MOST = 20

const files = readdirSync('src', { recursive: true })
  .filter((file) => file.endsWith('.ts'))
  .map((file) => `src/${file.replaceAll('\\', '/')}`)
const sources = Object.fromEntries(files.sort().map((file) => [file, readFileSync(file, 'utf8')]))
const told = findFaults(sources).map(({ found, mend }) =>
  [...found.slice(0, MOST), ...(found.length > MOST ? [`… ${found.length} in all`] : []), `→ ${mend}`].join('\n'),
)
parentPort.postMessage(told.join('\n\n'))
