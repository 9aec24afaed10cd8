// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Заряд 1': 'Charge 1',
  Заряд: 'Charge',
  'Пробития греют котёл.': 'Breaks heat the boiler.',
  'Полный котёл бьёт всех врагов.': 'A full one strikes all enemies.',
})
