// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Иней, пади.': 'Rime, fall.',
  'Прошу не двигаться.': 'Please hold still.',
})
