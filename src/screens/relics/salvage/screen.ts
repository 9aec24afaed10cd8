// The grid of relics to salvage, as a screen of its own and as a tab of another.
//
// A host keeps one `makeRelicSalvageState()`, draws its own backdrop and header (above y 34), then `drawRelicSalvageBody`, and gives
// `relicSalvageKey` every key but its own Q and E, both with `inSynth`.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import type { RelicFilter } from '../../../world/relics/filter.ts'
import { type SalvageHost, salvageBox } from '../../growth/salvage/picks.ts'
import { drawBar, drawCards, drawCounters, drawHints, drawPane, drawSortPopup, drawYield } from './body.ts'
import { openRelicSalvageRules } from './boxes.ts'
import { RelicSalvageState } from './state.ts'

function drawHeader(c: Context, { ui, game }: RelicSalvageState): void {
  const { px, rx } = salvageBox(ui)
  ui.fullBg(c)
  shadeStage(ui, c, 0.6, '4, 6, 20')
  Gfx.menuIcon(c, 'bag', px, 8, 20, C.gold)
  ui.text('Инвентарь', px + 26, 6, { size: 9, col: C.sub })
  ui.text('Разбор Реликвий', px + 26, 17, { size: 13, bold: true, serif: true, col: C.gold })
  ui.button(rx - 236, 8, 78, 22, 'Правила', () => openRelicSalvageRules(ui), { icon: 'info', size: 10 })
  ui.money(rx - 150, 13, 'remains', game.state.inv.items.remains ?? 0)
  ui.closeBtn(rx - 32, 9, () => ui.pop())
}

export function makeRelicSalvageState(ui: UI, filter?: Partial<RelicFilter>): RelicSalvageState {
  if (!ui.game) throw new Error('relics are salvaged only in a game')
  return new RelicSalvageState(ui, ui.game, filter)
}

export function drawRelicSalvageBody(ui: UI, c: Context, state: RelicSalvageState, { inSynth = false }: SalvageHost = {}): void {
  drawPane(c, state)
  drawCounters(c, state)
  drawCards(c, state)
  drawYield(c, state)
  drawBar(c, state)
  drawHints(ui, inSynth)
  if (state.sortMenu) drawSortPopup(c, state)
}

/** False when the key is left to the host. */
export function relicSalvageKey(state: RelicSalvageState, key: Key | undefined, code: string, host: SalvageHost = {}): boolean {
  return state.takeKey(key, code, host)
}

export function openRelicSalvage(ui: UI, filter?: Partial<RelicFilter>): RelicSalvageState {
  const state = makeRelicSalvageState(ui, filter)
  const screen: Screen = {
    name: 'relic salvage',
    draw: keptPage(ui, (c) => {
      drawHeader(c, state)
      drawRelicSalvageBody(ui, c, state)
    }),
    key: (key, code, event) => void relicSalvageKey(state, key, code, { event }),
  }
  return ui.push(Object.assign(state, screen))
}
