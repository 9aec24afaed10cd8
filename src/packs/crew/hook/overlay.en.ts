// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ярость Тодрем': "Todrem's Rage",
  'Следующий навык усилен.': 'The next skill is stronger.',
})
