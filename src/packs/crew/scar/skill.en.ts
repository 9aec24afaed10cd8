// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Жил-был ты...': 'Once there was you...',
})
