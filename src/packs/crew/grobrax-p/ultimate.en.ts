// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Все за меня, будет жарко!': 'Behind me, this gets hot!',
})
