/*
 * Sets up saves for pictures of the night channel's page. Each scene prepares the game first and
 * opens the warp screen last, so that the screen finds the banner and counters already set.
 * `channel` signs the contract beforehand; 'night-contract' leaves that out.
 */
import type { Looks, Scene } from '../../look.ts'
import { rich } from '../../world/test-rich-save.ts'
import { signContract } from './keys.ts'

/** The page, `five` draws after the last five-star. */
const channel = (ban: string, five: number, guar5: boolean, play = ''): Scene =>
  rich((ui) => {
    const game = ui.game!
    signContract(game)
    // The four-star counter is the last digit of `five`: 57 gives 7.
    Object.assign(game.pityOf(ban), { five, four: five % 10, guar5 })
    game.state.warpBan = ban
    ui.openWarp()
  }, `${play} 0.6`)

export default {
  'night-contract': rich((ui) => {
    ui.game!.state.warpBan = 'mid'
    ui.openWarp()
  }, '0.6'),
  'night-channel': channel('mid', 8, false),
  'night-fog': channel('mid', 57, true, 'ArrowUp'),
  'night-cones': channel('comp', 39, false, 'ArrowDown'),
} satisfies Looks
