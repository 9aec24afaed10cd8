// Where the battle's details have the long texts of abilities from. The skill screens, which are loaded before, enter themselves.
import type { UI } from '../../../shell/ui.ts'
import type { BattleUnit } from '../../unit.ts'

export interface AbilityForm {
  title: string
  full?: string
  stats?: readonly (readonly [label: string, value: string])[]
}

interface FullTexts {
  /** The forms of an ability at the levels that a fighter has. */
  of(ui: UI, u: BattleUnit, node: string): readonly AbilityForm[]
  /** The terms that stand in a text. */
  terms(text: string): readonly { title: string; desc: string }[]
}

export const FULL_TEXTS: FullTexts = { of: () => [], terms: () => [] }
