// The English of Quavrol's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Не разбейте.': 'Handle with care.',
})
