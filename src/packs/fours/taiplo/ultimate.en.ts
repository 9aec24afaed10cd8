// The English of Taiplo's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'По рукам! Удача ваша, проценты мои.': 'Done! The luck is yours, the interest mine.',
})
