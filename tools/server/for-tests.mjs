// The server as tests in a page ask for it: they can't start one themselves.
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { startServer } from './server.mjs'

let folder
let server
let port = 0

export const serverCommands = {
  /** Starts the server, or starts it again on its port with all it knew, and gives its address. */
  async startServer() {
    folder ??= mkdtempSync(join(tmpdir(), 'zelkor-server-'))
    const file = join(folder, 'accounts.json')
    // Not one of the ports that the system hands out: it would be gone when the server comes back.
    port ||= 20_000 + Math.floor(10_000 * Math.random())
    for (;;) {
      try {
        server = await startServer({ port, file })
        return server.url
      } catch (error) {
        if (error.code !== 'EADDRINUSE') throw error
        port++
      }
    }
  },

  async stopServer() {
    await server?.close()
    server = undefined
  },

  async forgetServer() {
    await serverCommands.stopServer()
    if (folder) rmSync(folder, { recursive: true })
    folder = undefined
    port = 0
  },
}
