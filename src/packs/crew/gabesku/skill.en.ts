// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Извольте: вперёд!': 'If you please: go!',
})
