// The chronicles: five lists of what the journey has brought, each beside a window on the selected row.

import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import { C, HGT } from '../../../shell/constants.ts'
import type { Key } from '../../../shell/keys.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { still } from '../../../shell/still.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { BankScreen } from './bank-screen.ts'
import { draws } from './chronicles/draws.ts'
import { foes } from './chronicles/foes.ts'
import { fusions } from './chronicles/fusions.ts'
import { recaps, rumors } from './chronicles/stories.ts'
import { type BankTab, centred, drawRule, MIDDLE } from './chronicles/tab.ts'

export const BANK_TABS: readonly BankTab[] = [foes, fusions, rumors, draws, recaps]

const HINTS: readonly Hint[] = [
  ['Q/E', 'Раздел'],
  ['←→', 'Раздел'],
  ['↑↓', 'Выбор'],
  ['H', 'Астролябия'],
]

function toHub(s: BankScreen): void {
  s.mode = 'hub'
  s.ui.sfx('select')
}

function drawWindows(ui: UI, c: Context): void {
  still(ui, c, 'chronicle', { bx: ui.left, by: 0, bw: ui.vw, bh: HGT }, (g) => {
    ui.fullBg(g)
    shadeStage(ui, g, 0.45, '4, 6, 20')
    ui.win(20, 42, 324, 390, { alpha: 0.85, corners: false })
    ui.win(352, 42, 268, 390, { alpha: 0.9 })
  })
}

function drawList(s: BankScreen, c: Context, { icon, label }: BankTab): void {
  const { ui } = s
  const rows = s.rows()
  Gfx.menuIcon(c, icon, 32, 50, 18)
  ui.text(label, 56, 53, { bold: true, serif: true, col: C.gold })
  ui.text(s.stats(), 332, 54, { size: 11, align: 'right', col: C.sub })
  drawRule(c, 73, 32, 300)
  const onClick = (row: number): void => {
    s.sel = row
    ui.sfx('select')
  }
  ui.list(32, 80, 300, rows, s.sel, { rowH: 20, max: 17, size: 11, scroll: s.sc, onClick })
  if (!rows.length) ui.text('Записей пока нет.', 182, 232, { size: 11, align: 'center', col: C.dim })
}

export function drawChronicle(s: BankScreen, c: Context): void {
  const { ui, game } = s
  const tab = BANK_TABS[s.tab]
  const { length } = s.rows()
  const hints = [...HINTS]
  s.sel = Math.max(0, Math.min(s.sel, length - 1))
  drawWindows(ui, c)
  ui.hit(12, 8, ui.plate(12, 10, 'База данных'), 24, () => toHub(s))
  BANK_TABS.forEach(({ label, icon }, i) => {
    ui.button(158 + 89 * i, 8, 85, 24, label, () => s.openTab(i), { size: 10, icon, active: i === s.tab })
  })
  ui.closeBtn(608, 10, () => ui.pop())
  if (game && length) {
    tab.detail(s, c, game)
    if (tab.action) {
      const { label, icon, closed, run } = tab.action
      const disabled = closed?.(s)
      ui.button(366, 392, 240, 26, `${label} · Enter`, () => run(s, game), { size: 11, icon, active: !disabled, disabled })
      hints.push(['Enter', label])
    }
  } else {
    Gfx.menuIcon(c, tab.icon, MIDDLE - 16, 186, 32)
    centred(ui, tab.empty ?? 'Записей в этом разделе пока нет.', 232, 15, { size: 11, col: C.dim }, 4, 220)
  }
  // After the window, whose picture is to be painted first.
  drawList(s, c, tab)
  ui.hints([...hints, ['Esc', 'Закрыть']], 20, 462)
}

export function chronicleKey(s: BankScreen, key: Key | undefined, code: string): void {
  const { ui, game } = s
  const { length } = s.rows()
  if (ui.listNav(s, key, length)) return
  if (code === 'KeyH') toHub(s)
  else if (key === 'left' || code === 'KeyQ') s.openTab(s.tab - 1)
  else if (key === 'right' || code === 'KeyE') s.openTab(s.tab + 1)
  else if (key === 'ok' && game && length) BANK_TABS[s.tab].action?.run(s, game)
  else if (key === 'ok' || key === 'back') ui.pop()
}
