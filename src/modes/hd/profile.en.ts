// The English of profile.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Нет записей': 'No records',
})
