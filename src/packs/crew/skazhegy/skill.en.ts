// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Первая рана — моя.': 'The first wound is mine.',
})
