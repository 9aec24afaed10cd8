// The English of the titles of voice lines that all dossiers share.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Первая встреча': 'First Meeting',
  Приветствие: 'Greeting',
  Прощание: 'Parting',
  Хобби: 'Hobbies',
  Огорчения: 'Annoyances',
  Сокровенное: 'Close to the Heart',
  'О поезде': 'About the Train',
  'О Хидрескан': 'About Hidreskan',
  Совет: 'Advice',
  'О других': 'About Others',
  'Начало боя': 'Battle Begins',
  Победа: 'Victory',
  Поражение: 'Defeat',
  'Под ударом': 'Under Attack',
  'Возвращение в бой': 'Back in the Fight',
})
