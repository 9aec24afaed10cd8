// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Удалить? Удалить.': 'Delete? Delete.',
})
