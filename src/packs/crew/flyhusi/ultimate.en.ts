// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Крещендо… А теперь падайте.': 'Crescendo… And now, do fall.',
})
