// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Pairs the lines spoken and lettered in the night scene with English; a key must equal its string
// there character for character.
addEnDict({
  'Добро пожаловать в «Зижем»!': 'Welcome to the Zizhem!',
  'пф-ф!': 'pfft!',
  'ха-ха!': 'ha ha!',
  'ха-ха-ха-ха!': 'ha ha ha ha!',
  'ой... ха...': 'oh dear... ha...',
  'Заберите меня!': 'Take me away!',
  'Ошиблись дверью!': 'Wrong room!',
  'Да. Я хотела уехать.': 'Yes. I did want to go.',
  'Рефамай! Затопить камин!': 'Refamai! Light the fires!',
})
