// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Конечная, просьба выйти.': 'End of the line, all off.',
})
