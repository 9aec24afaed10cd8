// The English of the hub's side bar.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Снабжение экспресса': 'Express Supply',
  Магазин: 'Shop',
  'Магазин обликов': 'Outfit Shop',
  Контракты: 'Contracts',
})
