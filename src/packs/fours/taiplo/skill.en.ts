// The English of Taiplo's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'В долг, компаньон.': 'On credit, partner.',
})
