// npm run build: the game as the folder dist/, for a web server, a phone's web view or a double click on its index.html.
import { needPackages } from './setup.mjs'

needPackages()
const { build } = await import('vite')
await build({ logLevel: 'warn' })
console.log('Built dist/index.html')
