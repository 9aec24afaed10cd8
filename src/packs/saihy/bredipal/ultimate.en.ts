// The English of Bredipal's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ТИХО!': 'QUIET!',
  '...Простите. Тут надо ровненько.': '...Sorry. This bit has to be neat.',
})
