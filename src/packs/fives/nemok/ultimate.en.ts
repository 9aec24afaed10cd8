// The English of Nemok's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всё сущее подчиняется своим законам...': 'All that is obeys its own laws...',
})
