// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Не моргай, прикрою!': "Don't blink, I'll cover you!",
})
