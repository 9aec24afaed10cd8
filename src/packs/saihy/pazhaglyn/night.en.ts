// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Их много. Меня тоже.': "They're many. So am I.",
  'Я это ты. Ты это я.': 'I am you. You are me.',
})
