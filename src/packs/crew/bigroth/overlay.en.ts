// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Следующий ответ сильнее и задевает соседей.': 'The next answer is stronger and hits adjacent targets.',
  'Тресодрун запомнил цель и ударит её сильнее.': 'Tresodrun remembers the target and will strike it harder.',
  'На каждый удар по этому герою ответит Тресодрун.': 'Tresodrun answers every blow at this hero.',
})
