// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Галёрка, тише.': 'Gallery, hush.',
})
