// npm test: the rules in Node and the drawn parts in Chromium. Arguments go on to Vitest: npm test -- shops --project rules
import { spawn } from 'node:child_process'
import { needChromium, needPackages, ROOT } from './setup.mjs'

needPackages()
const env = { ...process.env, CHROMIUM: needChromium() }
const vitest = spawn(process.execPath, ['node_modules/vitest/vitest.mjs', 'run', ...process.argv.slice(2)], {
  cwd: ROOT,
  env,
  stdio: 'inherit',
})
vitest.on('exit', (code) => process.exit(code ?? 1))
