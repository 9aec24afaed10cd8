// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тучи сгущаются...': 'Clouds are gathering...',
})
