// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'За 2 Воли обычная атака становится серией с апперкотом.': 'For 2 Will the basic attack becomes jabs and an uppercut.',
})
