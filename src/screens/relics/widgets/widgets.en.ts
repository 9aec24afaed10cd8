// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Синтез реликвий': 'Relic Synthesis',
})
