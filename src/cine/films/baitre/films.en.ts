// The English of these films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Входим в атмосферу. Хидрескан просит держать чашки.': 'Entering the atmosphere. Hidreskan asks you to hold your cups.',
  'Вижу город! И замок! Снимаю оба!': "I see a town! And a castle! I'm filming both!",
  'Сели мягко. Слишком тихо. Записано.': 'A soft landing. Too quiet. Noted.',
  'Рокотьма!': 'Rumbledark!',
})
