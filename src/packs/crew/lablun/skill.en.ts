// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Три кадра, коллега.': 'Three frames, colleague.',
})
