// The grid of cones to salvage, as a screen of its own and as a tab of another.
//
// A host keeps one `makeConeSalvageState()`, draws its own backdrop and header (above y 44), then `drawConeSalvageBody`, and gives
// `coneSalvageKey` every key but its own Q and E, both with `inSynth`.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C } from '../../../shell/constants.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import type { UI } from '../../../shell/ui.ts'
import { drawBar, drawCards, drawCounters, drawHints, drawSortPopup, drawYield } from './body.ts'
import { openConeSalvageRules } from './boxes.ts'
import { drawLeft } from './pane.ts'
import { type SalvageHost, salvageBox } from './picks.ts'
import { ConeSalvageState } from './state.ts'

function drawHeader(ui: UI, c: Context): void {
  const { px, rx } = salvageBox(ui)
  ui.fullBg(c)
  shadeStage(ui, c, 0.35)
  Gfx.menuIcon(c, 'bag', px, 5)
  ui.text('Инвентарь', px + 38, 7, { size: 10, col: C.gold })
  ui.text('Разобрать Световой конус', px + 38, 19, { size: 14, bold: true, serif: true })
  ui.button(rx - 136, 10, 94, 22, 'Правила', () => openConeSalvageRules(ui), { icon: 'info', size: 11 })
  ui.closeBtn(rx - 34, 10, () => ui.pop())
}

export function makeConeSalvageState(ui: UI): ConeSalvageState {
  if (!ui.game) throw new Error('cones are salvaged only in a game')
  return new ConeSalvageState(ui, ui.game)
}

export function drawConeSalvageBody(ui: UI, c: Context, state: ConeSalvageState, { inSynth = false }: SalvageHost = {}): void {
  drawLeft(c, state, state.view().focus)
  drawCounters(c, state)
  drawCards(c, state)
  drawYield(c, state)
  drawBar(c, state)
  drawHints(ui, inSynth)
  if (state.sortMenu) drawSortPopup(c, state)
}

/** False when the key is left to the host. */
export function coneSalvageKey(state: ConeSalvageState, key: Key | undefined, code: string, host: SalvageHost = {}): boolean {
  return state.takeKey(key, code, host)
}

export function openConeSalvage(ui: UI): ConeSalvageState {
  const state = makeConeSalvageState(ui)
  const screen: Screen = {
    name: 'cone salvage',
    draw: keptPage(ui, (c) => {
      drawHeader(ui, c)
      drawConeSalvageBody(ui, c, state)
    }),
    key: (key, code, event) => void coneSalvageKey(state, key, code, { event }),
  }
  return ui.push(Object.assign(state, screen))
}
