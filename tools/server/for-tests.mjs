// The server as tests in a page ask for it: they can't start one themselves.
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { startServer } from './server.mjs'

/** Each page of tests has a server of its own: where it listens, and the folder of what it knows. */
const places = new Map()

async function startAt(place) {
  for (;;) {
    try {
      return await startServer({ port: place.port, file: join(place.folder, 'accounts.json') })
    } catch (error) {
      if (error.code !== 'EADDRINUSE') throw error
      place.port++
    }
  }
}

export const serverCommands = {
  /** Starts the server, or starts it again on its port with all it knew, and gives its address. */
  async startServer({ sessionId }) {
    // Not one of the ports that the system hands out: it would be gone when the server comes back.
    const port = 20_000 + Math.floor(10_000 * Math.random())
    const place = places.get(sessionId) ?? { port, folder: mkdtempSync(join(tmpdir(), 'zelkor-server-')) }
    places.set(sessionId, place)
    place.server = await startAt(place)
    return place.server.url
  },

  async stopServer({ sessionId }) {
    const place = places.get(sessionId)
    await place?.server?.close()
    if (place) place.server = undefined
  },

  async forgetServer({ sessionId }) {
    await serverCommands.stopServer({ sessionId })
    const place = places.get(sessionId)
    if (place) rmSync(place.folder, { recursive: true })
    places.delete(sessionId)
  },
}
