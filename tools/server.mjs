// npm run server: online play on this machine. `-- --host 0.0.0.0` opens it to others, `--port` and `--file` change the rest.
import { homedir } from 'node:os'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { giveUp, needPackages } from './setup.mjs'

needPackages()
const { values } = parseArgs({
  options: {
    host: { type: 'string', default: '127.0.0.1' },
    port: { type: 'string', default: '8787' },
    file: { type: 'string', default: join(homedir(), '.zelkor-server.json') },
    reports: { type: 'string', default: join(homedir(), '.zelkor-reports') },
  },
})
const { startServer } = await import('./server/server.mjs')
try {
  const server = await startServer({ host: values.host, port: Number(values.port), file: values.file, reports: values.reports })
  console.log(`Online play waits at ${server.url}; its accounts are kept in ${values.file}`)
  for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => server.close().then(() => process.exit()))
} catch (error) {
  giveUp(`The server can't start: ${error.message}`)
}
