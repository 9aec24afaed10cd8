// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Финальный кадр, коллеги.': 'The final frame, colleagues.',
})
