// The English of Pazhaglyn's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вариант последний: все сразу.': 'Last option: all of the above.',
})
