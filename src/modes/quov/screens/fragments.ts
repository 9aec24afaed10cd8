// The fragments held, as the screens of a run show them.
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { SIM } from './palette.ts'

export function drawFragments(ui: UI, x: number, y: number, count: number): void {
  ui.money(x, y, 'frag', t(`${count} фрагм.`, `${count} frag.`), { col: SIM.cyan })
}
