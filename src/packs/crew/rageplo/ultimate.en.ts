// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Все удары — мне! Будьте добры!': 'Every blow to me! If you please!',
})
