// Where the battle's details have the long texts of abilities from. The skill screens, which are loaded before, enter themselves.
import type { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'

export interface AbilityForm {
  title: string
  full?: string
}

/** The forms of an ability at the levels that a fighter has. */
export const FULL_TEXTS: { of(ui: UI, u: BattleUnit, node: string): readonly AbilityForm[] } = { of: () => [] }
