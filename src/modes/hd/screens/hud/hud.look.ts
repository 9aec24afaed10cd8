// What lies over the field: early and late, in the build mode, and while something is asked or told.
import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { seat } from '../../arena/test-arena.ts'
import { inArena } from '../arena/arena.look.ts'
import type { ArenaScreen } from '../arena/screen.ts'
import { BUILD, RICH } from '../cards/cards.look.ts'

const LATE = seat('greplek', {
  lvl: 20,
  abil: { q: 5, e: 5, t: 5, r: 3 },
  picks: { 10: 0, 20: 1 },
  gold: 12_480,
  cone: { id: 'journey', sup: 5 },
  items: [
    { id: 'relic', set: 'musketeer', slot: 'head', up: 5 },
    { id: 'relic', set: 'musketeer', slot: 'body', up: 5 },
    { id: 'grenade', ch: 2 },
    { id: 'garrison', cdT: 40 },
    { id: 'medkit', n: 5 },
    { id: 'quyples' },
  ],
})

/** The shop at a tab, with a cell chosen. */
const trade =
  (player: Parameters<typeof inArena>[1][number], tab: number, sel = 0, slot = -1) =>
  (ui: UI): void => {
    const screen: ArenaScreen = inArena(ui, [player], { wave: 9 })
    screen.toggleShop()
    screen.shop = { tab, sel, slot, scroll: { above: 3 } }
  }

export default {
  'hd-hud-new': { show: (ui) => void inArena(ui, ['vaiho'], {}), play: '1.5' },
  'hd-hud-late': { show: (ui) => void inArena(ui, [LATE], { wave: 18, base: { hp: 900 } }, 25), play: '3' },
  'hd-hud-build': { show: (ui) => void inArena(ui, [{ ...BUILD, pts: 2 }], { wave: 6, mode: 'custom' }, 10), play: '3' },
  'hd-hud-pick': { show: (ui) => void inArena(ui, [{ ...RICH, picks: {} }], { wave: 12 }), play: '1.5 KeyX 0.1' },
  'hd-hud-tip': { show: (ui) => void inArena(ui, [RICH], { wave: 12 }), play: '1.5 240,430 0.1' },
  'hd-hud-fallen': {
    show: (ui) => {
      const { arena } = inArena(ui, [{ ...RICH, gold: 900 }], { wave: 12 }, 6)
      arena.hit(arena.foes()[0], arena.hero, { amt: 1e7 })
    },
    play: '3',
  },
  'hd-hud-map': {
    show: (ui) => {
      inArena(ui, [LATE], { wave: 18 }, 25)
      ui.held = ['Tab']
    },
    play: '3',
  },
  'hd-shop': { show: trade('nemok', 0, 1), play: '1.5 KeyB KeyB 0.2' },
  'hd-shop-cones': { show: trade({ ...RICH, gold: 700 }, 1, 5, 0), play: '1.5 360,351 0.1' },
  'hd-shop-devices': { show: trade(LATE, 2, 3, 1), play: '1.5 Enter 0.3' },
  'hd-shop-supplies': { show: trade(LATE, 3, 3, 4), play: '1.5' },
} satisfies Looks
