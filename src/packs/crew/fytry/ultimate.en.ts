// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тишина в партере. Вебре, ваш выход.': "Silence in the stalls. Vebre, you're on.",
})
