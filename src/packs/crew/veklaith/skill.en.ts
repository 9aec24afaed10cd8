// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Насквозь. Записано.': 'Through. Noted.',
})
