// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Действует до следующей атаки.': 'Lasts until the next attack.',
})
