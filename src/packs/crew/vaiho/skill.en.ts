// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Как комарик!': 'Just a teeny sting!',
})
