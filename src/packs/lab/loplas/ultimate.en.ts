// The English of Loplas's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вопросы есть? Ответ: уже нет.': 'Any questions? Answer: not now.',
})
