// Starts the game on its page.
import { stage } from './shell/title/first-picture.ts'
import './load.ts'
import { FirstFrame } from './shell/first-frame.ts'
import { startTouchOverlay } from './shell/touch/overlay.ts'
import { UI } from './shell/ui.ts'

declare global {
  var zlkui: UI | undefined
}

const ui = new UI(stage.root, stage)
globalThis.zlkui = ui
ui.firstFrame = new FirstFrame()
stage.root.focus()
addEventListener('pagehide', () => ui.destroy(), { once: true })
// The browser may bring the page back as it was left, without its game.
addEventListener('pageshow', (event) => event.persisted && location.reload())
startTouchOverlay()
