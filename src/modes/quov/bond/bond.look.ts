/*
 * Sets up views of the bond shop on a rich save: each one fixes the bonds, the Superimposers and
 * the score, opens the shop and then plays its keys to reach the goods it is named for.
 */
import type { Looks } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { kaiskynShopState } from './rules.ts'
import { openKaiskynShop } from './shop.ts'

const shop = (bonds: number, play = '', prepare: (ui: UI) => void = () => {}) =>
  rich((ui) => {
    const { inv } = ui.game!.state
    const kaiskynShop = kaiskynShopState(ui.game!)
    inv.items.kaiskyn_bond = bonds
    inv.items.kaiskyn_sup = 3
    kaiskynShop.score = 1240
    prepare(ui)
    openKaiskynShop(ui)
  }, `${play} 0.3`.trim())

export default {
  'bond-shop': shop(21, 'ArrowRight ArrowUp'),
  'bond-shop-item': shop(21, 'ArrowLeft*2 ArrowUp*3'),
  'bond-shop-pass': shop(1, 'ArrowLeft'),
  'bond-shop-sold': shop(9, 'ArrowRight*2', (ui) => {
    // These are the full limits of three offers, so all three stand sold out.
    kaiskynShopState(ui.game!).bought = { k_texture: 1, k_curtain: 1, k_sup: 28 }
  }),
} satisfies Looks
