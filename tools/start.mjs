// npm start: serves the game and opens it in the browser.
import { needPackages } from './setup.mjs'

needPackages()
const { createServer } = await import('vite')
const display = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY
const server = await createServer({ server: { open: Boolean(display) && !process.env.CI }, logLevel: 'warn' })
await server.listen()
console.log(`Zelkor plays at ${server.resolvedUrls.local[0]}  (Ctrl+C ends it)`)
