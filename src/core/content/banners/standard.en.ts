// The English of standard.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Путь Гробракс': "Grobrax's Path",
  'Закрытый тест': 'Closed Test',
  'Секретный прыжок': 'Secret Warp',
  'Вопрос сорок второй': 'Question Forty-Two',
  Вопрос: 'Question',
  'сорок второй': 'Forty-Two',
  'Опоздавшая почта': 'The Late Mail',
  Опоздавшая: 'The Late',
  почта: 'Mail',
  'Стандартный прыжок': 'Standard Warp',
})
