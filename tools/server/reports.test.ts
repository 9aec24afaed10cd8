import { mkdtempSync, readdirSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { startServer } from './server.mjs'

test('the server keeps each report once, under its own name, and nothing else', async () => {
  const reports = mkdtempSync(join(tmpdir(), 'reports-'))
  const server = await startServer({ reports, log: () => {} })
  const url = server.url.replace('ws', 'http').replace('/net', '/bugs')
  const post = async (id: unknown) => {
    const body = JSON.stringify({ format: 'ploxa-bugreport-file', v: 1, report: { id }, files: {} })
    return (await fetch(url, { method: 'POST', body })).status
  }
  expect([await post('BR-261227-AB12'), await post('BR-261227-AB12'), await post('../../etc/x'), await post(7)]).toEqual([
    200, 409, 400, 400,
  ])
  expect(readdirSync(reports)).toEqual(['BR-261227-AB12.json'])
  const known = await (await fetch(`${url}/status?ids=BR-261227-AB12,BR-261227-ZZZZ`)).json()
  expect(known).toEqual({ ok: true, items: { 'BR-261227-AB12': { status: 'new' } } })
  await server.close()
  rmSync(reports, { recursive: true })
})
