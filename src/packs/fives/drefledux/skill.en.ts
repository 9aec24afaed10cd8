// The English of Drefledux's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Прошу с дороги.': 'Clear the way.',
  'Вода помнит меня.': 'The water knows me.',
})
