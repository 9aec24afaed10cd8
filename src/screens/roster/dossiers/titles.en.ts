// The English of the titles of voice lines that all dossiers share.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Первая встреча': 'First Meeting',
  Приветствие: 'Greeting',
  Прощание: 'Parting',
  Хобби: 'Hobbies',
  Огорчения: 'Annoyances',
  Сокровенное: 'Close to the Heart',
  Ожидание: 'Waiting',
  'О поезде': 'About the Train',
  'Об экспрессе': 'About the Express',
  'О Хидрескан': 'About Hidreskan',
  'На привале': 'At Rest',
  Совет: 'Advice',
  'О других': 'About Others',
  'Начало боя': 'Battle Begins',
  Победа: 'Victory',
  Поражение: 'Defeat',
  'Под ударом': 'Under Attack',
  'Возвращение в бой': 'Back in the Fight',
})
