import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'БОЛЬШАЯ ЯРМАРКА': 'THE GREAT FAIR',
  'СДЕЛКА ВЕКА': 'DEAL OF THE CENTURY',
  ДА: 'YES',
})
