// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Параграф один: вас видно.': 'Paragraph one: I can see you.',
})
