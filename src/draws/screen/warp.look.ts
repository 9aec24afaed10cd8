import type { Looks, Scene } from '../../look.ts'
import { warp } from '../../world/draws/warp.ts'
import { addItem } from '../../world/rewards/give.ts'
import { rich } from '../../world/test-rich-save.ts'

/** The screen on a banner after some draws there. */
const banner = (ban: string, play = '', draws = 23): Scene =>
  rich((ui) => {
    const game = ui.game!
    warp(game, draws, ban)
    addItem(game, game.bannerOf(ban).pass, 12)
    game.state.warpBan = ban
    ui.openWarp()
  }, `${play} 0.6`)

export default {
  warp: banner('ev'),
  'warp-city': banner('ev', 'ArrowDown'),
  'warp-puppets': banner('ev', 'ArrowDown*2'),
  'warp-cyber': banner('ev', 'ArrowDown*3'),
  'warp-swords': banner('ev', 'ArrowDown*4'),
  'warp-last': banner('ev', 'ArrowUp'),
  'warp-cone': banner('cone', 'ArrowDown'),
  'warp-standard': banner('std'),
  'warp-signal': banner('sig'),
  'warp-amplifier': banner('amp', 'ArrowDown'),
  'warp-convene': banner('conv'),
  'warp-village': banner('conv', 'ArrowDown', 53),
  'warp-forge': banner('forge', 'ArrowDown'),
  'warp-guild': banner('guild', 'ArrowDown'),
  'warp-shop': banner('wiz', '', 120),
  'warp-history': banner('ev', 'KeyH', 133),
  'warp-history-signal': banner('sig', 'KeyH KeyE', 333),
  'warp-history-empty': banner('std', 'KeyH', 0),
} satisfies Looks
