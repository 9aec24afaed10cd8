// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Без шапки? Зря.': 'No hat? Unwise.',
})
