// Starts the game on its page.
import './load.ts'
import { FirstFrame } from './shell/first-frame.ts'
import { startTouchOverlay } from './shell/touch/overlay.ts'
import { UI } from './shell/ui.ts'

declare global {
  var zlkui: UI | undefined
}

const root = document.getElementById('game')
if (!root) throw new Error('the page has no element "game"')
const ui = new UI(root)
globalThis.zlkui = ui
ui.firstFrame = new FirstFrame()
root.focus()
addEventListener('pagehide', () => ui.destroy(), { once: true })
// The browser may bring the page back as it was left, without its game.
addEventListener('pageshow', (event) => event.persisted && location.reload())
startTouchOverlay()
