// The English of Bethoth's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Записано: победить. Срок — сейчас.': 'For the record: win. Deadline: now.',
  УКАЗ: 'EDICT',
})
