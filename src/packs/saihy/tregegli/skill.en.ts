// The English of Tregegli's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рефамай, к гостю!': 'Refamai, a guest!',
})
