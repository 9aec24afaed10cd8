// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Звездопад — за мой счёт!': 'The starfall is on me!',
})
