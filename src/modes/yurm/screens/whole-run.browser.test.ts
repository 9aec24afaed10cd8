// A whole run through its screens, by keys that are pressed at random; only the fights are cut short.

import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { makeRandom } from '../../../core/random.ts'
import { useUi } from '../../../shell/test-ui.ts'
import { richGame } from '../../../world/test-rich-save.ts'
import { yurmPlace } from '../run/board.ts'
import { yurmNew } from '../run/lifecycle.ts'
import { yurm, yurmRun } from '../run/record.ts'
import { endShown } from './battle/test-fights.ts'
import type { YurmBoard } from './board/board.ts'
import { openYurmBoard, yurmResume } from './board/doors.ts'

const page = useUi()

/**
 * Turns an endless run into an error that tells where it hangs.
 */
const MOST_STEPS = 6000
/**
 * A key that is listed twice is pressed twice as often. Space is missing, since the loop presses
 * it by itself after filling the field.
 */
const BOARD =
  'ArrowUp ArrowDown ArrowLeft ArrowRight Enter Enter Digit1 Digit2 Digit3 Digit4 Digit5 KeyF KeyR KeyL KeyX KeyX KeyI Tab KeyH KeyO KeyB KeyC KeyT Delete'
/**
 * Enter is three of nine keys, so that choices get confirmed and the run moves on.
 */
const OTHERS = 'Enter Enter Enter ArrowLeft ArrowRight ArrowDown ArrowUp KeyR Escape'

// Each seed drives both the run and the presses, so a failure can be repeated. One more draw from
// random anywhere in the loop changes all that follows.
test.each([1, 2])(
  'run %i comes to its report, whatever is pressed',
  (seed) => {
    const { ui } = page
    const errors = vi.spyOn(console, 'error')
    const game = richGame()
    ui.game = game
    ui.enterField()
    const run = yurmNew(game, { seed, mode: 'quick', tier: 6, sub: 2 })
    openYurmBoard(ui)
    const random = makeRandom(seed)
    const one = (keys: string): string => random.pick(keys.split(' '))
    const seen = new Set<string>()
    let steps = 0
    // The run is over once the game no longer holds this very object.
    while (yurmRun(game) === run) {
      if (steps++ > MOST_STEPS) throw new Error(`Stuck at ${ui.top()?.name}, ${ui.mode}, ${run.phase}, ${run.plane}-${run.node}`)
      // A fight without a result is started and ended at once.
      if (game.battle && !ui.bt?.result) {
        game.battle.start()
        endShown(ui, random.chance(0.75), {}, random())
      }
      const top = ui.top()
      seen.add(top?.name ?? ui.mode)
      // While the board shows a receipt, it gets the keys of the other screens.
      const fits = top?.yurm === 'board' && !(top as unknown as YurmBoard).receipt
      if (fits && random.chance(0.06)) {
        // Whoever presses at random may have sold everybody.
        for (const [i, unit] of run.board.bench.entries()) if (unit) yurmPlace(game, 'bench', i)
        page.press('Space')
      } else page.press(one(fits ? BOARD : OTHERS))
      // A press may have left the board for the field, and the run would never go on from there.
      if (!ui.screens.length && ui.mode === 'field') yurmResume(ui)
      ui.update(0.05)
      if (random.chance(0.2)) ui.render()
      // Checked at every step, so that an error shows up at the press that caused it.
      expect(errors.mock.calls).toEqual([])
    }
    // Guards against a run that ends without having met these screens.
    expect([...seen]).toEqual(expect.arrayContaining(['battle', 'strategy pick', 'supply', 'encounter']))
    // The last fight still shows its result.
    for (let n = 0; n < 5 && !ui.screens.length; n++) page.press('Enter')
    ui.render()
    expect([ui.screens.map(({ name }) => name), yurm(game).hist.length]).toEqual([['run report'], 1])
  },
  120_000,
)
