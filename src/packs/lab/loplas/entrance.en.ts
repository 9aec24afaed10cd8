// The English of Loplas's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вопрос: повезло ли вам? Ответ: незаслуженно, да.': 'Question: are you in luck? Answer: undeservedly, yes.',
})
