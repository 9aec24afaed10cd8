// The English of Blainupan's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Устраняю цель.': 'Eliminating the target.',
})
