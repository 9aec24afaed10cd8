// The debug menu: grants whatever the game has, and shows its scenes.

import { type Context, clipped } from '../../art/canvas.ts'
import { rect } from '../../art/shapes.ts'
import { battleNote } from '../../battle/screen/apply-event.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { clamp } from '../../core/math.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import type { DebugAction, DebugForm } from '../../shell/debug/form.ts'
import { debugRow } from '../../shell/debug/rows.ts'
import { DEBUG_TABS } from '../../shell/debug/tabs.ts'
import { kept } from '../../shell/kept.ts'
import { keptPage, moving } from '../../shell/kept-page.ts'
import { type Key, TEST_KEYS } from '../../shell/keys.ts'
import type { OpenScreen, Screen } from '../../shell/screen.ts'
import { shadeStage } from '../../shell/stage.ts'
import { UI } from '../../shell/ui.ts'
import type { Hint } from '../../shell/widgets/marks.ts'
import { debugMusicForm } from '../music/form.ts'
import { debugMusicStop } from '../music/playing.ts'
import { debugMusicNotes, debugMusicPreview } from '../music/preview.ts'
import { charForm } from './grants/chars.ts'
import { coneForm } from './grants/cones.ts'
import { itemForm } from './grants/items.ts'
import { relicForm } from './grants/relics.ts'
import { debugSceneForm } from './scenes/form.ts'
import { debugSceneNotes } from './scenes/notes.ts'
import { debugScenePreview } from './scenes/preview.ts'
import { type DebugMenuState, freshState, noteOn, turn } from './state.ts'
import { type Tab, tabsOf } from './tabs.ts'
import { debugCatalog } from './views/catalog.ts'
import { debugCharPreview, debugConePreview, debugItemPreview } from './views/previews.ts'
import { debugRelicPreview } from './views/relic.ts'
import { debugWallet } from './wallet.ts'

/**
 * Runs the debug menu: tabs on top, a catalogue or preview on the left, the form of the current
 * tab on the right and the last message at the foot. `debugForm` picks the form by tab id, and
 * both key handling and painting get it through `form`. Rows and actions share one index,
 * `state.row`, in which the actions follow the rows. The state belongs to the UI and not to the
 * screen, so tab, row and choices outlive closing. Actions report through `note`, and the
 * resulting `state.log` feeds the foot, the battle note and `moment`.
 */
const ROW_H = 24
const FORM_X = 322
/** Where the first row stands, under whatever the right window shows above it. */
const FIRST_ROW: Readonly<Record<string, number | undefined>> = { chars: 254, cones: 254, items: 254, music: 254, scenes: 232 }
/**
 * Used by tabs without an entry in `FIRST_ROW`, such as relics, which have nothing above their
 * rows.
 */
const TOP_ROW = 58
const ACTIONS = { x: 328, w: 288, h: 26, gap: 8 }
/** Seconds for which a message is new, and for which it covers the note of the scenes. */
const FRESH = 1.2
const SHOWN = 3

const RELIC_HELP = [
  'Основная характеристика зависит от слота.',
  'Доп. характеристики: до четырёх, без повторов.',
  'Уровень и броски задают их значения.',
]

class DebugMenu implements Screen {
  readonly name = 'debug'
  readonly full = true
  readonly debug = true
  /**
   * A field and not a method, because `keptPage` builds it in the constructor from `paint` and
   * `moment`.
   */
  readonly draw: (c: Context) => void
  private readonly ui: UI
  private readonly state: DebugMenuState
  private readonly form: () => DebugForm

  constructor(ui: UI, state: DebugMenuState) {
    this.ui = ui
    this.state = state
    this.form = kept(ui, () => debugForm(ui, state))
    this.draw = keptPage(
      ui,
      (c) => this.paint(c),
      () => this.moment(),
    )
  }

  onClose(): void {
    // Closing the menu has to stop the music itself, since `openTab` does so just for a change of
    // tab.
    debugMusicStop(this.ui, this.state)
  }

  /**
   * Closing and tab keys are taken first, and whatever is left goes to the form. Letters and
   * digits are matched by `code`, the physical key, so they work in a Russian keyboard layout too.
   */
  key(key: Key | undefined, code: string): void {
    const { ui, state } = this
    const tabs = tabsOf(ui)
    const digit = /^Digit([1-9])$/.exec(code)
    if (key === 'back') ui.pop()
    else if (code === 'KeyQ' || code === 'KeyE') this.openTab(turn(state.tab, code === 'KeyQ' ? -1 : 1, tabs.length))
    else if (digit) {
      // A digit beyond the last tab is swallowed and doesn't reach the form.
      if (Number(digit[1]) <= tabs.length) this.openTab(Number(digit[1]) - 1)
    } else this.formKey(key, this.form())
  }

  private formKey(key: Key | undefined, { rows, acts }: DebugForm): void {
    const { ui, state } = this
    const count = rows.length + acts.length
    // The index may come from a longer form. On the item page, with 3 rows and 2 actions, 0 to 2
    // are rows and 3 to 4 are actions; for an action `row` is undefined, which the branches below
    // rely on.
    state.row = clamp(state.row, 0, count - 1)
    const row = rows[state.row]
    if (key === 'up' || key === 'down') {
      state.row = turn(state.row, key === 'up' ? -1 : 1, count)
      ui.sfx('select')
    } else if (key === 'left' || key === 'right') {
      const by = key === 'left' ? -1 : 1
      // Leaves before the sound when there is nothing to change: a fixed row, a row without a
      // step, or a lone action. On actions, left and right move between them: with 3 rows and 2
      // actions, right from index 3 gives 3 + 1 = 4.
      if (row ? row.fixed || !row.step : acts.length < 2) return
      if (row) row.step?.(by)
      else state.row = rows.length + turn(state.row - rows.length, by, acts.length)
      ui.sfx('select')
    } else if (key === 'ok') {
      // On a row, Enter opens its list if it has one and otherwise runs the first action, so a
      // grant needs no trip down to the buttons.
      if (row?.open) row.open()
      else this.run(acts[row ? 0 : state.row - rows.length])
    }
  }

  private openTab(tab: number): void {
    const { ui, state } = this
    // Choosing the open tab again keeps the selected row and leaves the music alone.
    if (state.tab === tab) return
    debugMusicStop(ui, state)
    state.tab = tab
    state.row = 0
    ui.sfx('select')
  }

  /** What an action has granted is also told in the battle that stands still below. */
  private run(action: DebugAction | undefined): void {
    // A form without actions gives undefined here.
    if (!action) return
    const { ui, state } = this
    // Entries are compared by identity. An action that notes nothing leaves the old entry in
    // place, and the battle isn't told the same message twice.
    const before = state.log
    action.fn()
    if (!action.view && state.log && state.log !== before) battleNote(ui, inLang('Отладка: ') + inLang(state.log.text))
  }

  /** The tabs of the modes follow what goes on by itself. */
  private moment(): string {
    const { ui, state } = this
    // Without a message the age counts as `SHOWN`, so both flags below are false.
    const age = state.log ? ui.t - state.log.t : SHOWN
    const lively = DEBUG_TABS.find(({ id }) => id === currentTab(ui, state).id)?.lively
    // The text changes when a message passes 1.2 and 3 seconds, and four times a second on a
    // lively tab. An age of 0.5 gives `true true`, 2 gives `false true`, and 3 gives `false
    // false`.
    return `${age < FRESH} ${age < SHOWN} ${lively ? Math.floor(ui.t * 4) : ''}`
  }

  private paint(c: Context): void {
    const { ui, state } = this
    const tab = currentTab(ui, state)
    const form = this.form()
    // The form may have shrunk without a key press. The inner `Math.max` keeps the index at 0 when
    // the form is empty.
    state.row = clamp(state.row, 0, Math.max(0, form.rows.length + form.acts.length - 1))
    ui.fullBg(c)
    shadeStage(ui, c, 0.6, '4, 6, 20')
    ui.plate(12, 10, 'Отладка')
    ui.closeBtn(W - 32, 10, () => ui.pop())
    this.paintTabs()
    ui.win(10, 42, 296, 392, { alpha: 0.9 })
    ui.win(314, 42, 316, 392, { alpha: 0.9 })
    this.paintViews(c, tab.id)
    this.paintForm(c, tab.id, form)
    this.paintFoot(c, tab, form)
  }

  private paintTabs(): void {
    const { ui, state } = this
    const tabs = tabsOf(ui)
    // The tabs share 492 pixels. Six tabs get 82 each and show icons, leaving 53 for the label;
    // seven get 70, lose the icons and leave 62. A label too wide at sizes 11 and 10 is drawn at
    // 9.
    const slot = Math.floor(492 / tabs.length)
    tabs.forEach(({ label, icon }, i) => {
      const marked = slot >= 80
      const size = [11, 10].find((one) => ui.measure(label, one) <= slot - (marked ? 29 : 8)) ?? 9
      const look = { size, active: i === state.tab, ...(marked && { icon }) }
      ui.button(108 + i * slot, 8, slot - 4, 24, label, () => this.openTab(i), look)
    })
  }

  private paintViews(c: Context, tab: string): void {
    const { ui, state } = this
    const own = DEBUG_TABS.find(({ id }) => id === tab)
    if (tab === 'relics') debugRelicPreview(ui, c, state, 10, 42, 296)
    else if (own) own.draw(ui, c, 10, 42, 296)
    else debugCatalog(ui, c, state, 18, 56, 280)
    // These previews stand above the rows, so a tab added here also needs its height in
    // `FIRST_ROW`; otherwise its rows start at 58, close under the top of the preview at 42.
    if (tab === 'chars') debugCharPreview(ui, c, state, 314, 42)
    else if (tab === 'cones') debugConePreview(ui, c, state, 314, 42)
    else if (tab === 'items') debugItemPreview(ui, c, state, 314, 42)
    else if (tab === 'scenes') moving(() => debugScenePreview(ui, c, state, 314, 42))
    else if (tab === 'music') debugMusicPreview(ui, c, state, 314, 42)
  }

  private paintForm(c: Context, tab: string, { rows, acts }: DebugForm): void {
    const { ui, state } = this
    const first = FIRST_ROW[tab] ?? TOP_ROW
    if (first > TOP_ROW) rect(c, 'rgba(242, 220, 154, 0.25)', FORM_X, first - 8, 300, 1)
    rows.forEach((row, i) => {
      debugRow(ui, c, state, row, i, FORM_X, first + i * ROW_H, 300)
    })
    // Follows the number of rows: the four rows of the cone page start at 254, which puts its
    // buttons at 358.
    const y = first + rows.length * ROW_H + 8
    // Two actions get (288 - 8) / 2 = 140 each, and a single one gets all 288. With no actions the
    // division gives `Infinity`, which goes unused because the loop below doesn't run.
    const w = Math.floor((ACTIONS.w - ACTIONS.gap * (acts.length - 1)) / acts.length)
    acts.forEach((action, i) => {
      const at = rows.length + i
      const size = [11, 10].find((one) => ui.measure(action.label, one, true) <= w - 26) ?? 9
      const look = { size, bold: true, icon: action.icon, active: state.row === at, disabled: action.off }
      const choose = (): void => {
        // Selects the button before running it, so a click leaves the highlight where the keys
        // would.
        state.row = at
        this.run(action)
      }
      ui.button(ACTIONS.x + i * (w + ACTIONS.gap), y, w, ACTIONS.h, action.label, choose, look)
    })
    if (tab === 'relics') {
      for (const [i, line] of RELIC_HELP.entries()) ui.text(line, ACTIONS.x, y + 40 + 14 * i, { size: 10, col: C.dim })
    } else if (tab === 'music') debugMusicNotes(ui, state, ACTIONS.x, y + 34, ACTIONS.w)
    else if (tab === 'scenes') {
      const notes = debugSceneNotes(ui, state)
      for (const [i, line] of notes.entries()) {
        // A line wider than the column at size 10 is drawn at 9, and `within` gives the limit as
        // well.
        const size = ui.measure(line, 10) > ACTIONS.w ? 9 : 10
        ui.text(line, ACTIONS.x, y + 32 + 13 * i, { size, col: i ? C.dim : C.sub, within: ACTIONS.w })
      }
    }
  }

  private paintFoot(c: Context, { id }: Tab, form: DebugForm): void {
    const { ui, state } = this
    const { log } = state
    const y = HGT - 40
    // The wallet is drawn first because its result decides how much width is left for the message.
    const room = debugWallet(ui, state, y) - 30
    const age = log ? ui.t - log.t : 0
    clipped(c, { x: 14, y: y - 4, w: room, h: 20 }, () => {
      // On the scenes tab a message gives way to the standing note after 3 seconds. Elsewhere the
      // last message stays until another replaces it.
      if (log && (id !== 'scenes' || age < SHOWN)) {
        const text = log.refused ? capital(inLang(log.text)) : t('Выдано: ', 'Granted: ') + inLang(log.text)
        // Coloured by outcome for the first 1.2 seconds, then muted.
        const col = age >= FRESH ? C.sub : log.refused ? C.bad : C.ok
        ui.text(text, 14, y, { size: 11, bold: true, col, within: room })
        return
      }
      const scenes = 'Ролики и картины не меняют сохранение.'
      const grants = 'Выдача сразу попадает в сохранение при следующей записи.'
      ui.text(form.foot ?? (id === 'scenes' ? scenes : grants), 14, y, { size: 11, col: C.dim, within: room })
    })
    ui.hints(this.hints(id, form), 12, 462)
  }

  private hints(tab: string, { rows, enter }: DebugForm): Hint[] {
    const silent = tab === 'scenes' || tab === 'music'
    // Follows what Enter does in `formKey`: a selected row with a list opens it, otherwise
    // something is granted. The form can override the word with `enter`.
    const usual = tab === 'scenes' ? 'Смотреть' : rows[this.state.row]?.open ? 'Список' : 'Выдать'
    return [
      ['Q/E', 'Раздел'],
      ['↑↓', 'Поле'],
      ['←→', 'Значение'],
      ...(silent ? [] : [['Shift', 'Шаг больше'] as const]),
      ['Enter', enter ?? usual],
      ['F8', 'Закрыть'],
    ]
  }
}

const capital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1)

/** The list of tabs may have become shorter since the menu was last open. */
function currentTab(ui: UI, state: DebugMenuState): Tab {
  const tabs = tabsOf(ui)
  // Corrects the shared state even when called just for painting. `state.row` is not reset here,
  // which is one reason why `formKey` and `paint` clamp it.
  if (state.tab >= tabs.length) state.tab = 0
  return tabs[state.tab]
}

// Set when the module loads, so the key works once the module has been imported.
TEST_KEYS.F8 = (ui) => void toggleDebug(ui)

/** F8: closes what the debug menu has open, or else opens it. False when there is nothing to debug. */
export function toggleDebug(ui: UI): boolean {
  // Closes just the top screen. With the set list open over the menu, the first F8 returns to the
  // menu and the second closes it.
  if (ui.top()?.debug) ui.pop()
  else if (!ui.game || ui.mode === 'title' || ui.mode === 'credits') {
    ui.sfx('deny')
    return false
  } else ui.openDebug()
  return true
}

/**
 * Needs a running game, which `toggleDebug` checks before it opens the menu. Ids not named here
 * are looked up in `DEBUG_TABS`, and the scene form is the last resort.
 */
export function debugForm(ui: UI, state: DebugMenuState): DebugForm {
  const game = ui.game!
  const note = noteOn(ui, state)
  const { id } = currentTab(ui, state)
  if (id === 'chars') return charForm(ui, game, state, note)
  if (id === 'cones') return coneForm(ui, game, state, note)
  if (id === 'relics') return relicForm(ui, game, state, note)
  if (id === 'items') return itemForm(ui, game, state, note)
  if (id === 'music') return debugMusicForm(ui, state, note)
  return DEBUG_TABS.find((tab) => tab.id === id)?.form(ui, state, note) ?? debugSceneForm(ui, state)
}

/**
 * Adds `openDebug` to `UI` at load; the interface merged below tells the type checker about it.
 */
const menu = extend(UI, {
  openDebug(): OpenScreen {
    // Created at the first opening and then reused, which is what preserves the choices.
    this.debugState ??= freshState()
    return this.push(new DebugMenu(this, this.debugState))
  },
})

type Menu = typeof menu
declare module '../../shell/ui.ts' {
  interface UI extends Menu {
    /** Missing until the menu first opens. */
    debugState?: DebugMenuState
  }
}
