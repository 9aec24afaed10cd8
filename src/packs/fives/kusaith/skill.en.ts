// The English of Kusaith's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Д-держитесь!': 'H-hold on!',
})
