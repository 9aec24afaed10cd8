// The English of Dr. Bloravis's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Отсюда — синяк.': 'Hence, a bruise.',
})
