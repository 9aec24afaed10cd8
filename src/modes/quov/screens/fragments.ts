// The fragments held, as the screens of a run show them.
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { SIM } from './palette.ts'

/** They end at `right`. */
export function drawFragments(ui: UI, right: number, y: number, count: number): void {
  const text = t(`${count} фрагм.`, `${count} frag.`)
  ui.money(right - 22 - ui.measure(text, 11, true), y, 'frag', text, { col: SIM.cyan })
}
