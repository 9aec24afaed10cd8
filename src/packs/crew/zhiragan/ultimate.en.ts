// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Прописываю всем ливень!': 'I prescribe a downpour!',
})
