// The English of Blainupan's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гром.': 'Thunder.',
  'Трек первый.': 'Track one.',
})
