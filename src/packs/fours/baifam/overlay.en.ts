// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Выживание: 'Survival',
  'Отразит следующее ослабление.': 'Will repel the next debuff.',
})
