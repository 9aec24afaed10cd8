// The grid of cones to salvage, as a screen of its own and as a tab of another.
//
// A host keeps one `makeConeSalvageState()`, draws its own backdrop and header (above y 44), then `drawConeSalvageBody`, and gives
// `coneSalvageKey` every key but its own Q and E, both with `inSynth`.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { extend } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { isRepeat, type Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { UI } from '../../../shell/ui.ts'
import { gridStep } from '../cones/grid.ts'
import { ASC } from '../rules/asc-table.ts'
import { drawBar, drawCards, drawCounters, drawHints, drawSortPopup, drawYield } from './body.ts'
import { drawLeft } from './pane.ts'
import { ConeSalvageState } from './state.ts'

export interface SalvageHost {
  /** The back key, Q and E are the host's. */
  inSynth?: boolean
}

/** The side pane (`px`, `pw`), the grid (`gx`, `gw`) and the visible right edge. */
export interface SalvageBox {
  wide: boolean
  px: number
  pw: number
  gx: number
  gw: number
  cols: number
  rx: number
}

/** Elsewhere these keys walk, so they repeat when held; here they are switches. */
const SWITCH_KEYS = new Set(['KeyA', 'KeyS', 'KeyD'])

function sortMenuKey(state: ConeSalvageState, key: Key | undefined, code: string): void {
  const sorts = ASC.coneSorts
  const row = { sel: sorts.findIndex((sort) => sort.key === state.sortKey) }
  if (key === 'ok' || key === 'back' || code === 'KeyS') state.toggleSortMenu()
  else if (state.ui.listNav(row, key, sorts.length)) state.sortKey = sorts[row.sel].key
}

function gridKey(state: ConeSalvageState, key: Key | undefined, code: string): boolean {
  const { ui, game } = state
  const cones = state.list()
  if (!cones.length) return true
  const sel = Math.min(state.sel, cones.length - 1)
  const to = gridStep(key, sel, ui.salvageBox().cols, cones.length)
  if (code === 'KeyL') state.toggleLock(game.coneOf(state.focusUid) ?? cones[sel])
  else if (key === 'ok') state.togglePick(cones[sel])
  else if (to === undefined) return false
  else {
    state.sel = to
    state.focusUid = cones[to].uid
    ui.sfx('select')
  }
  return true
}

function drawHeader(ui: UI, c: Context): void {
  const { px, rx } = ui.salvageBox()
  ui.fullBg(c)
  shadeStage(ui, c, 0.35)
  Gfx.menuIcon(c, 'bag', px, 5)
  ui.text('Инвентарь', px + 38, 7, { size: 10, col: C.gold })
  ui.text('Разобрать Световой конус', px + 38, 19, { size: 14, bold: true, serif: true })
  ui.button(rx - 136, 10, 94, 22, 'Правила', () => ui.openConeSalvageRules(), { icon: 'info', size: 11 })
  ui.closeBtn(rx - 34, 10, () => ui.pop())
}

const salvage = extend(UI, {
  /** The layout of every salvage grid. */
  salvageBox(): SalvageBox {
    const wide = this.wide()
    const [px, pw, rx] = [this.left + 12, wide ? 236 : 192, this.right]
    const gx = px + pw + 8
    return { wide, px, pw, gx, gw: rx - 12 - gx, cols: wide ? 10 : 7, rx }
  },

  makeConeSalvageState(): ConeSalvageState {
    if (!this.game) throw new Error('cones are salvaged only in a game')
    return new ConeSalvageState(this, this.game)
  },

  drawConeSalvageBody(c: Context, state: ConeSalvageState, { inSynth = false }: SalvageHost = {}): void {
    drawLeft(c, state, state.view().focus)
    drawCounters(c, state)
    drawCards(c, state)
    drawYield(c, state)
    drawBar(c, state)
    drawHints(this, inSynth)
    if (state.sortMenu) drawSortPopup(c, state)
  },

  /** False when the key is left to the host. */
  coneSalvageKey(state: ConeSalvageState, key: Key | undefined, code: string, { inSynth }: SalvageHost = {}): boolean {
    if (state.sortMenu) sortMenuKey(state, key, code)
    else if (key === 'back' && inSynth) return false
    else if (key === 'back') this.pop()
    else if (code === 'KeyI') this.openConeSalvageRules()
    else if (code === 'KeyT' || code === 'KeyU' || (code === 'KeyE' && !inSynth)) state.toggleEnhanced()
    else if (code === 'KeyS') state.toggleSortMenu()
    else if (code === 'KeyD') state.flipSort()
    else if (code === 'KeyM') state.manageLocks()
    else if (code === 'KeyA') state.toggleAll()
    else if (code === 'KeyX') state.act()
    else return gridKey(state, key, code)
    return true
  },

  openConeSalvage(): ConeSalvageState {
    const state = this.makeConeSalvageState()
    const screen: Screen = {
      name: 'cone salvage',
      draw: (c) => {
        drawHeader(this, c)
        this.drawConeSalvageBody(c, state)
      },
      key: (key, code, event) => {
        if (!(isRepeat(event) && SWITCH_KEYS.has(code))) this.coneSalvageKey(state, key, code)
      },
    }
    return this.push(Object.assign(state, screen))
  },
})

type Salvage = typeof salvage
declare module '../../../shell/ui.ts' {
  interface UI extends Salvage {}
}
