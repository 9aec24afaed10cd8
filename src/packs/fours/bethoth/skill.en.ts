// The English of Bethoth's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Записано: виновен.': 'Noted: guilty.',
})
