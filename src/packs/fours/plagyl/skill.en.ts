// The English of Plagyl's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Восьмой, смотри!': 'Viewer eight, watch!',
})
