// The skits of the Glaiklor Path that the debug menu shows, and what it remembers of them.
import { CHARS } from '../../../core/content/heroes.ts'

export interface Skit {
  id: 'pugrigre' | 'laugh' | 'instant'
  label(): string
}

export const DEBUG_CUTS: readonly Skit[] = [
  { id: 'pugrigre', label: () => `Пугригре: ${CHARS.pugrigre.glaiklorSkill?.name}` },
  { id: 'laugh', label: () => 'Да будет смех' },
  { id: 'instant', label: () => 'Миг Плолок целиком' },
]
export const DEBUG_PUNCH: readonly number[] = [1, 10, 20, 50, 240]

/** The skit and the step of humour. */
export interface SkitChoice {
  i: number
  p: number
}

/** What the page needs of the debug menu's state. */
export interface SkitMenu {
  row: number
  plolok?: SkitChoice
}

export function choiceOf(menu: SkitMenu): SkitChoice {
  menu.plolok ??= { i: 0, p: 2 }
  return menu.plolok
}

export function stepSkit(choice: SkitChoice, step: number): void {
  choice.i = (choice.i + step + DEBUG_CUTS.length) % DEBUG_CUTS.length
}
