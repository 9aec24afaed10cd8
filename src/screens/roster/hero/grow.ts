// The way from a hero to their growth.
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'

/** Why a guest doesn't grow. */
export const NOT_YET = 'Этому герою книга не поможет. Она пригодится позже.'

export function growHero(ui: UI, key: string): void {
  if (ui.game!.state.roster[key].guest) refuse(ui, NOT_YET)
  else ui.openLevelUp(key)
}
