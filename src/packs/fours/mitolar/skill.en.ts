// The English of Mitolar's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Все руки — за.': 'All arms in favour.',
})
