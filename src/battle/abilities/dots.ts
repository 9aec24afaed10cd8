// Damage over time: its elements and names.
import type { ElementId } from '../../core/elements.ts'
import type { BattleDotType } from '../unit.ts'

export const DOT_ELEM: Record<BattleDotType, ElementId> = {
  burn: 'fire',
  shock: 'elec',
  bleed: 'phys',
  shear: 'wind',
  entangle: 'quant',
  erode: 'elec',
}

export const DOT_NAME: Record<BattleDotType, string> = {
  burn: 'Горение',
  shock: 'Шок',
  bleed: 'Кровотечение',
  shear: 'Порыв ветра',
  entangle: 'Запутывание',
  erode: 'Паутинка',
}
