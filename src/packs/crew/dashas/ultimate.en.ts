// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Замри, дубль последний!': 'Freeze, this is the last take!',
})
