// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Удар: 'Attack',
  Сцена: 'Scene',
  Шаг: 'Walk',
  Шагом: 'Walk',
  Быстрее: 'Faster',
  Рёв: 'Roar',
  Герой: 'Hero',
  'Сообщить об ошибке': 'Report a Bug',
  'Меню отладки': 'Debug Menu',
  '+нефрит': '+Jade',
  Клавиши: 'Keys',
  Баг: 'Bug',
  Скрыть: 'Hide',
  Пульт: 'Pad',
})
