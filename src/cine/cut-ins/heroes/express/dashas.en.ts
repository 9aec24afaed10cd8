// The English of Dashas's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Замри, дубль последний!': 'Freeze, this is the last take!',
  'Не моргай, прикрою!': "Don't blink, I'll cover you!",
})
