// The English of Nemok's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вы уже уцелели.': 'You have survived.',
})
