/*
 * Defines the named pictures of the hub, its dialogs and its small paintings. Most scenes start
 * from a rich save, adjust the game, open a section and play keys to reach the wanted state. The
 * daily pass scene opens no section, and the art scene paints straight on a canvas without a game.
 */
import type { Looks, Scene } from '../../../look.ts'
import type { Game } from '../../../world/game.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { contractBuy } from '../contracts/book.ts'
import { contractChest } from '../contracts/chests.ts'
import { CONTRACTS } from '../contracts/table.ts'
import { passCanBuy, passGrant, passState, passToday } from '../pass/allowance.ts'
import { drawMedal } from '../pass/medal.ts'
import { supplyBuy, supplyList } from '../shop/shelves.ts'
import { openSupply } from './hub.ts'

const at = (section: string, play = '', prepare?: (game: Game) => void): Scene =>
  rich((ui) => {
    ui.game!.state.shop.intro = true
    // This runs after the intro is marked as seen, so a scene can undo that, and before the hub
    // opens, since opening reads the flag.
    prepare?.(ui.game!)
    openSupply(ui, section)
  }, `0.3 ${play} 0.3`)

export default {
  'supply-intro': at('shop', '', ({ state }) =>
    Object.assign(state.shop, { intro: false, back: { starlight: 48, embers: 1240 } }),
  ),
  'supply-shop': at('shop', 'ArrowDown', (game) => {
    const [first, second] = supplyList(game, 'starlight')
    game.state.roster[first.ref].eid = 6
    game.state.roster[second.ref].eid = 2
    supplyBuy(game, 's_tracks', 2)
    game.state.starlight = 310
  }),
  'supply-embers': at('shop', 'KeyE'),
  'supply-buy': at('shop', 'KeyE Enter ArrowRight'),
  'supply-buy-cone': at('shop', 'ArrowDown ArrowRight Enter'),
  'supply-pass': at('pass'),
  'supply-pass-got': at('pass', 'Enter'),
  'supply-pass-full': at('pass', 'Enter', (game) => {
    // Grants repeat until no further pass can be bought, so the scene needs no count of its own.
    while (passCanBuy(game)) passGrant(game)
  }),
  'supply-pass-rules': at('pass', 'KeyR'),
  'supply-pass-daily': rich(({ game }) => {
    passState(game!).end = passToday(game!) + 12
  }, '1.3'),
  'supply-contracts': at('contracts', '', (game) => {
    contractBuy(game, 'c_aid')
    // Set after the purchase, so its cost doesn't matter. 900 pays for each contract except the
    // one at 2680.
    game.state.jade = 900
  }),
  'supply-contract-choice': at('contracts', 'Enter Enter ArrowRight'),
  'supply-contract-buy': at('contracts', 'ArrowDown Enter'),
  'supply-art': {
    size: [800, 300],
    paint(g) {
      drawMedal(g, 0, 0, 300)
      // Four chests to a row: index 6 falls in column 2 of row 1, at (608, 150).
      for (const [i, { look }] of CONTRACTS.entries()) contractChest(g, look, 360 + 124 * (i % 4), 20 + 130 * (i >> 2), 3)
    },
  },
} satisfies Looks
