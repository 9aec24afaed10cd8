// The English of Plugris's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лифт не работает. Подброшу!': 'Lift is out. Let me give you one!',
})
