import type { Looks, Scene } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { openPower } from './power.ts'

/** Something to spend, and an hour's rest to go. */
const rich =
  (open: (ui: UI) => void): Scene['show'] =>
  (ui) => {
    ui.newGame()
    Object.assign(ui.game!.state, { jade: 300, credits: 5000, power: 590, powerRes: 100 })
    ui.game!.state.inv.items.fuel = 3
    open(ui)
  }
const nothing = (): void => {}

export default {
  shop: { show: rich((ui) => ui.openShop('mabreska', nothing)), play: 'ArrowDown ArrowRight*2 0.2' },
  'shop-cone': { show: rich((ui) => ui.openShop('mabreska', nothing)), play: 'ArrowDown*9 0.2' },
  'shop-relic': { show: rich((ui) => ui.openShop('procure', nothing)), play: 'ArrowDown*8 0.2' },
  'shop-empty': { show: rich((ui) => ui.openShop('', nothing)), play: '0.2' },
  rumors: { show: rich((ui) => ui.openRumors('queblik_mabreska', nothing)), play: 'Enter ArrowDown*3 0.2' },
  'rumors-told': { show: rich((ui) => ui.openRumors('queblik_mabreska', nothing)), play: 'Enter 4' },
  power: { show: rich((ui) => openPower(ui)), play: '0.2' },
  'power-jade': {
    show: rich((ui) => {
      Object.assign(ui.game!.state, { power: 700, jade: 2000 })
      openPower(ui)
    }),
    play: 'ArrowDown*2 ArrowRight*3 0.2',
  },
} satisfies Looks
