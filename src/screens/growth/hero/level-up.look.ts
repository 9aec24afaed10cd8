import { ITEMS } from '../../../core/content/items.ts'
import { ascPhase } from '../../../core/growth.ts'
import type { Looks, Scene } from '../../../look.ts'
import type { UI } from '../../../shell/ui.ts'
import type { GameState } from '../../../world/state.ts'
import { rich } from '../../../world/test-rich-save.ts'
import { openAscNotice } from './level-up.ts'

const HERO = 'dashas'

/** The hero at a level, in the phase that leads up to it. */
const at = (
  lvl: number,
  play: string,
  change?: (state: GameState) => void,
  open = (ui: UI): unknown => ui.openLevelUp(HERO),
): Scene =>
  rich((ui) => {
    const { state } = ui.game!
    Object.assign(state.roster[HERO], { lvl, exp: lvl % 10 ? 900 : 0, asc: ascPhase(lvl - 1) })
    change?.(state)
    open(ui)
  }, play)

const poor = (state: GameState): void => {
  state.inv.items = { exp1: 3 }
  state.credits = 420
}

export default {
  'level-up': at(33, 'ArrowUp*3 ArrowRight ArrowUp*4 0.2'),
  'level-up-done': at(33, 'ArrowLeft ArrowUp*2 Enter 0.3'),
  'level-up-quick': at(13, 'KeyT ArrowDown 0.2'),
  'level-up-quick-short': at(24, 'KeyT ArrowUp*3 0.2', poor),
  'level-up-quick-cap': at(50, 'KeyT 0.2', poor),
  'level-up-quick-account': at(40, 'KeyT 0.2', (state) => {
    state.tl = { lvl: 3, exp: 0 }
  }),
  'level-up-ascension': at(50, '0.2', poor),
  'level-up-source': at(40, 'Enter 0.2', poor),
  'level-up-farm': at(50, 'KeyR 0.2', (state) => {
    state.inv.items = { fuelv: 12 }
  }),
  'level-up-synthesis': at(40, 'Enter 0.2', (state) => {
    for (const id of Object.keys(state.inv.items)) if (ITEMS[id].mat === 'foe') state.inv.items[id] = id.endsWith('1') ? 90 : 0
  }),
  'level-up-ascended': at(40, 'Enter 0.55'),
  'level-up-last': at(80, 'KeyQ 0.2'),
  'level-up-notice': at(
    20,
    '0.2',
    (state) => state.party.splice(1, 1, HERO),
    (ui) => openAscNotice(ui),
  ),
} satisfies Looks
