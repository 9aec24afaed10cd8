// Bug reports: each is a file under a name of the server's own making.
import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { isRecord } from './fields.mjs'

const PATH = '/api/bugs'
const MOST_BYTES = 16 * 1024 * 1024
const AN_HOUR = 3_600_000
/** From one address. */
const MOST_AN_HOUR = 20
const ID = /^BR-\d{6}-[0-9A-HJKMNP-TV-Z]{4}$/

/** The body of a request, or null when it is too large. */
async function readBody(request) {
  const parts = []
  let size = 0
  for await (const part of request) {
    size += part.length
    if (size > MOST_BYTES) return null
    parts.push(part)
  }
  return Buffer.concat(parts).toString('utf8')
}

/** Handles what belongs to it and says so. `folder` is null for a server that takes no reports. */
export function takeReports(folder, { now, log }) {
  const recent = new Map()

  function tooMany(address) {
    const times = (recent.get(address) ?? []).filter((time) => now() - time < AN_HOUR)
    recent.set(address, [...times, now()])
    return times.length >= MOST_AN_HOUR
  }

  async function take(request) {
    if (tooMany(request.socket.remoteAddress)) return [429, { error: 'too many reports' }]
    const body = await readBody(request)
    if (body === null) return [413, { error: 'too large' }]
    let file
    try {
      file = JSON.parse(body)
    } catch {
      return [400, { error: 'not a report' }]
    }
    const id = isRecord(file) && isRecord(file.report) ? file.report.id : undefined
    if (file?.format !== 'ploxa-bugreport-file' || typeof id !== 'string' || !ID.test(id)) return [400, { error: 'not a report' }]
    await mkdir(folder, { recursive: true })
    try {
      await writeFile(join(folder, `${id}.json`), body, { flag: 'wx', mode: 0o600 })
    } catch (error) {
      if (error.code === 'EEXIST') return [409, { error: 'known already' }]
      throw error
    }
    return [200, { ok: true, id, local: false }]
  }

  async function statuses(query) {
    const kept = new Set(await readdir(folder).catch(() => []))
    const asked = (query.get('ids') ?? '').split(',').filter((id) => ID.test(id) && kept.has(`${id}.json`))
    return [200, { ok: true, items: Object.fromEntries(asked.slice(0, 50).map((id) => [id, { status: 'new' }])) }]
  }

  return async (request, response) => {
    const { pathname, searchParams } = new URL(request.url, 'http://here')
    if (!folder || (pathname !== PATH && !pathname.startsWith(`${PATH}/`))) return false
    const headers = { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': 'Content-Type' }
    if (request.method === 'OPTIONS') {
      response.writeHead(204, headers).end()
      return true
    }
    let answer = [404, { error: 'nothing here' }]
    try {
      if (request.method === 'POST' && pathname === PATH) answer = await take(request)
      else if (request.method === 'GET' && pathname === `${PATH}/status`) answer = await statuses(searchParams)
    } catch (error) {
      log(`A report could not be kept: ${error.message}`)
      answer = [500, { error: 'the server failed' }]
    }
    const [status, body] = answer
    response.writeHead(status, { ...headers, 'Content-Type': 'application/json' }).end(JSON.stringify({ ok: false, ...body }))
    return true
  }
}
