// The English of Loplas's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ещё вопросы? Ответ: больше нет.': 'More questions? Answer: not any more.',
})
