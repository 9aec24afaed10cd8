// The English of standard.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Путь Гробракс': "Grobrax's Path",
  'Закрытый тест': 'Closed Test',
  'Секретный прыжок': 'Secret Warp',
  'Вопрос сорок второй': 'Question Forty-Two',
  'Опоздавшая почта': 'The Late Mail',
  'Стандартный прыжок': 'Standard Warp',
  'Вопрос\nсорок второй': 'Question\nForty-Two',
  'Опоздавшая\nпочта': 'The Late\nMail',
})
