// What a closed tab of the synthesis waits for.
import { t } from '../../../core/language.ts'
import type { UI } from '../../../shell/ui.ts'
import { RELIC_CRAFT } from '../../../world/relics/craft-table.ts'
import { relicCraftOpen } from '../../../world/synthesis/crafting.ts'
import { TABS } from './layout.ts'

/** What a closed tab waits for. */
export function synthLock(ui: UI, tab: number): string | undefined {
  if (TABS[tab].id !== 'relic' || (ui.game && relicCraftOpen(ui.game))) return undefined
  const { tl } = RELIC_CRAFT
  return t(`с уровня Rarorezo ${tl} или после знакомства с Делот`, `from Rarorezo Level ${tl} or after meeting Delot`)
}
