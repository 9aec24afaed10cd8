// The English of Zyzeth's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Это займёт мгновение. Следующая.': 'This will take but a moment. Next.',
  'Иней, пади.': 'Rime, fall.',
  'Прошу не двигаться.': 'Please hold still.',
})
