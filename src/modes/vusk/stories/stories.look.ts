/*
 * Sets up named views of the mirror errand: each starts from a rich save, forces the quest to a
 * given step, places the player in the express, may start a script, and then plays a string of key
 * presses to reach the wanted line. Views of one script differ only in how far they read on.
 */
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'

/** The parlour car at a step of the errand, with a scene that is read on so far. */
const aboard = (step: string, script: string, play: string, at: readonly [number, number] = [31, 9]) =>
  rich((ui: UI) => {
    const game = ui.game!
    // Written straight into the state instead of through `setQuest`, so the step can be forced
    // without playing the ones before it.
    game.state.quests.vusk_lights = step
    // The rich save may already hold this flag, and the scenes should begin as if it had never
    // been set.
    delete game.state.flags.vusk_met
    game.loadMap('express', null, { x: at[0], y: at[1], silent: true })
    // Events left by the map load are drained before the toasts and the banner are cleared, so
    // anything they put up is wiped as well. The script starts only after that, and what it shows
    // stays.
    ui.drainGameEvents()
    ui.toasts = []
    ui.banner = undefined
    if (script) game.runScript(script)
  }, `0.1 ${play} 0.4`)

/**
 * Two presses of Enter go to each line, so `lines(5)` presses it ten times.
 */
const lines = (n: number): string => Array(n).fill('Enter 0.2 Enter 0.2').join(' ')

/**
 * `mirror-parlour` passes an empty script name and so shows the car with no scene running.
 * `mirror-tell` alone overrides the default position, with [9, 9] in place of [31, 9].
 */
export default {
  'mirror-parlour': aboard('mirror', '', '1'),
  'mirror-corner': aboard('search', 'vusk_search', lines(2)),
  'mirror-delot': aboard('mirror', 'vusk_mirror', `${lines(1)} 2`),
  'mirror-lights': aboard('mirror', 'vusk_mirror', `${lines(5)} 2`),
  'mirror-tell': aboard('tell', 'vusk_tell', `${lines(1)} 2`, [9, 9]),
} satisfies Looks
