// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Разряд по графику.': 'Shock, as scheduled.',
})
