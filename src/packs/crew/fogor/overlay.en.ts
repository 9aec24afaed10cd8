// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Зарядов: 3 из 5.': 'Charges: 3 of 5.',
})
