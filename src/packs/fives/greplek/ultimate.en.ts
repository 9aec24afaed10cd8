// The English of Greplek's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рынок слишком непредсказуем...': 'The market is far too unpredictable...',
  ПРИБЫЛЬ: 'PROFIT',
})
