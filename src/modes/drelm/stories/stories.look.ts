/*
 * Prepares two views of the storyteller's scenes for the look tool. Both go through one helper,
 * which sets the hero before the cage in a rich save, clears the screen of messages and starts a
 * script. The play string then presses Enter to read on, and it differs between the views because
 * their scenes are read to different depths.
 */
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'

/** A scene before the covered cage, read on so far. */
const scene = (script: string, play: string) =>
  rich((ui: UI) => {
    // The callback works on a game already under way; the mark tells the compiler so, and without
    // a game the next line would throw.
    const game = ui.game!
    game.loadMap('lf_alley', 'f')
    // Order matters: the events left by loading the map are drained first, and toasts and banner
    // are emptied after, so nothing those events put up stays over the scene. The script starts
    // last, since draining after it could take events of its own.
    ui.drainGameEvents()
    ui.toasts = []
    ui.banner = undefined
    game.runScript(script)
  }, `0.1 ${play}`)

export default {
  'tale-cage': scene('drelm_cage', 'Enter 0.2 Enter 3'),
  'tale-choice': scene('drelm_after', 'Enter 0.2 Enter 0.2 Enter 0.2 Enter 2'),
} satisfies Looks
