// Offers of the build mode: at the start of a game, and after waves.
import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { hdNew, hdTake } from '../../run/solo.ts'
import { inArena } from '../arena/arena.look.ts'
import { BUILD } from '../cards/cards.look.ts'

const begin = (ui: UI): void => {
  ui.newGame()
  ui.screens.length = 0
  const game = ui.game!
  hdNew(game, { seed: 12, mode: 'custom', diff: 'normal' })
  hdTake(game, 1)
  ui.openHdRoll()
}

function afterWave(ui: UI, wave: number): void {
  const { arena } = inArena(ui, [BUILD], { wave, mode: 'custom' })
  arena.offerPieces(wave)
}

export default {
  'hd-roll-spin': { show: begin, play: '0.6' },
  'hd-roll': { show: begin, play: '1.2 ArrowRight' },
  'hd-roll-ultimate': { show: (ui) => afterWave(ui, 5), play: '2' },
  'hd-roll-gift': { show: (ui) => afterWave(ui, 7), play: '2' },
} satisfies Looks
