// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Минус одна лампа.': 'One lamp fewer.',
})
