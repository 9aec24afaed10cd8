/*
 * Sets up four looks of the hidden banner's screen: one on the rich save as it is, and three after
 * 163 draws on rebozhyx, which differ in the keys played.
 */
import type { Looks } from '../../look.ts'
import { addItem } from '../../world/rewards/give.ts'
import { rich } from '../../world/test-rich-save.ts'
import { labWarp } from './lab-draws.ts'
import { openLabWarp } from './screen.ts'

const tested = (play: string) =>
  rich((ui) => {
    const game = ui.game!
    game.setStarOf('lab', 'rebozhyx')
    addItem(game, 'lpass', 200)
    labWarp(game, 163)
    openLabWarp(ui)
  }, play)

export default {
  'secret-warp': rich((ui) => void openLabWarp(ui), '0.6'),
  'secret-warp-complete': tested('0.6'),
  'secret-warp-history': tested('KeyH 0.6'),
  'secret-warp-results': tested('Enter 0.2 Escape 0.2 Escape 3'),
} satisfies Looks
