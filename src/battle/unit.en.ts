// The English of unit.ts.
import { addEnDict } from '../core/english/record.ts'

addEnDict({
  'Свой навык': 'Own skill',
})
