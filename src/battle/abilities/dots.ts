// Damage over time: its elements and names.
import type { ElementId } from '../../core/elements.ts'
import type { BattleDotType, DotKinds } from '../unit.ts'

export const DOT_ELEM = {
  burn: 'fire',
  shock: 'elec',
  bleed: 'phys',
  shear: 'wind',
  entangle: 'quant',
} as Record<BattleDotType, ElementId>

export const DOT_NAME = {
  burn: 'Горение',
  shock: 'Шок',
  bleed: 'Кровотечение',
  shear: 'Порыв ветра',
  entangle: 'Запутывание',
} as Record<BattleDotType, string>

/** Adds a kind that a cone or a hero brings. */
export function dotKind(type: keyof DotKinds, elem: ElementId, name: string): void {
  Object.assign(DOT_ELEM, { [type]: elem })
  Object.assign(DOT_NAME, { [type]: name })
}
