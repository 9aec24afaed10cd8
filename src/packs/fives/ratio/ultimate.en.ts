// The English of Bloravis's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Знание обличает истину и... заблуждение.': 'Knowledge lays bare the truth and... the error.',
})
