// The English of Veklaith's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Веклайт. Я охраняю экспресс и веду его базу данных.': 'Veklaith. I guard the express and keep its databank.',
})
