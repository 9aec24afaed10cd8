// A small server for online play, to run beside the game: it does what the game expects of one and no more.
import { createServer } from 'node:http'
import { openLinks } from './links.mjs'
import { takeReports } from './reports.mjs'
import { addSocial } from './social.mjs'
import { openStore } from './store.mjs'
import { addTables } from './tables.mjs'
import { addVisits } from './visits.mjs'

/**
 * `file` keeps the accounts and `reports` is the folder of bug reports; without them neither is kept. Port 0 takes a free one.
 * @param {{ port?: number, host?: string, file?: string | null, reports?: string | null, now?: () => number, log?: (line: string) => void }} [options]
 */
export async function startServer({
  port = 0,
  host = '127.0.0.1',
  file = null,
  reports = null,
  now = Date.now,
  log = console.error,
} = {}) {
  const store = openStore(file)
  const report = takeReports(reports, { now, log })
  const http = createServer(async (request, response) => {
    if (!(await report(request, response))) response.writeHead(404).end()
  })
  const links = openLinks(http, store, { now, log })
  const social = addSocial(links, store, { now })
  addVisits(links, store, social, { now })
  const tables = addTables(links, social, { now })
  await new Promise((resolve, reject) => {
    http.once('error', reject)
    http.listen(port, host, resolve)
  })
  return {
    url: `ws://${host.includes(':') ? `[${host}]` : host}:${http.address().port}/api/net`,
    async close() {
      tables.close()
      links.close()
      await new Promise((resolve) => http.close(resolve))
      store.close()
    },
  }
}
