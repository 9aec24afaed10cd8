// The English of credits.ts.
import { addEnDict } from '../core/english/record.ts'

addEnDict({
  'Ещё раз, чтобы пропустить': 'Once more to skip',
})
