// The English of Thutuvrak's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Крупный план!': 'Close-up, please!',
})
