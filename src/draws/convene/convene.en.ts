// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'ИТОГИ ПРИЗЫВА': 'SUMMONS RESULTS',
  'Фитри, дирижёр. Оркестр вышел на минуту, а вы уже сидите на месте альта.':
    "Fytry, conductor. My orchestra has stepped out for a minute, and you are in the viola's seat.",
  'Литукс. Сказка короткая: все уснули, а я остался с ножами.':
    "Lithux. It's a short tale: they all fell asleep, and I was left with the knives.",
  'Пугригре. Шёл спать, вышел из моря. Чисто случайно.': 'Pugrigre. I went to bed and came out of the sea. Purely by accident.',
  'Белые спали. Чёрная сидела и считала белых.': 'The white ones slept. The black one sat up and counted them.',
})
