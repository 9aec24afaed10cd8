// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тсс, гашу последнюю лампу.': 'Hush, the last lamp goes out.',
})
