import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { startServer } from './server.mjs'

let reports: string
let server: Awaited<ReturnType<typeof startServer>>
let url: string
const log = vi.fn()
async function start(): Promise<void> {
  server = await startServer({ reports, proxy: true, log })
  url = server.url.replace('ws', 'http').replace('/net', '/bugs')
}
beforeEach(async () => {
  log.mockClear()
  reports = mkdtempSync(join(tmpdir(), 'reports-'))
  await start()
})
afterEach(async () => {
  await server.close()
  rmSync(reports, { recursive: true })
})

async function post(id: unknown, address = '1.0.0.1'): Promise<number> {
  const body = JSON.stringify({ format: 'ploxa-bugreport-file', v: 1, report: { id }, files: {} })
  return (await fetch(url, { method: 'POST', body, headers: { 'X-Forwarded-For': address } })).status
}

test('the server keeps each report once, under its own name, and nothing else', async () => {
  expect([await post('BR-261227-AB12'), await post('BR-261227-AB12'), await post('../../etc/x'), await post(7)]).toEqual([
    200, 409, 400, 400,
  ])
  expect(readdirSync(reports)).toEqual(['BR-261227-AB12.json'])
  const known = await (await fetch(`${url}/status?ids=BR-261227-AB12,BR-261227-ZZZZ`)).json()
  expect(known).toEqual({ ok: true, items: { 'BR-261227-AB12': { status: 'new' } } })
})

test('an address sends so many in an hour, of which refused ones are none, and the folder has an end', async () => {
  const ids = Array.from({ length: 23 }, (_, i) => `BR-261227-AB${10 + i}`)
  for (const _ of ids) expect(await post('x')).toBe(400)
  const answers: number[] = []
  for (const id of ids.slice(0, 21)) answers.push(await post(id))
  expect(answers).toEqual([...Array(20).fill(200), 429])
  expect(await post(ids[21], '1.0.0.2')).toBe(200)
  for (let i = 0; i < 980; i++) writeFileSync(join(reports, `${i}`), '')
  expect(await post(ids[22], '1.0.0.2')).toBe(507)
})

test('whoever runs the server hears once that the folder is full, and again when it is full once more', async () => {
  for (let i = 0; i < 1000; i++) writeFileSync(join(reports, `${i}`), '')
  expect([await post('BR-261227-AB12'), await post('BR-261227-AB12')]).toEqual([507, 507])
  expect(log).toHaveBeenCalledExactlyOnceWith(expect.stringContaining(reports))
  rmSync(join(reports, '0'))
  expect([await post('BR-261227-AB12'), await post('BR-261227-AB13')]).toEqual([200, 507])
  expect(log).toHaveBeenCalledTimes(2)
})

test('a report that was still coming when the server ended can come again, and leaves nothing behind', async () => {
  await server.close()
  // Half received, and received whole but without its name yet.
  for (const name of ['1.part', 'BR-261227-AB12.json']) writeFileSync(join(reports, name), '')
  writeFileSync(join(reports, '2.part'), '{"format"')
  await start()
  expect(readdirSync(reports)).toEqual([])
  expect(await post('BR-261227-AB12')).toBe(200)
})
