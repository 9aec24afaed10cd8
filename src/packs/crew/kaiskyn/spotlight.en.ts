// The English of Kaiskyn's turn.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the sign on the stall and the spoken lines of spotlight.ts, with keys
// equal to its Russian strings.
addEnDict({
  ФИГУРКИ: 'FIGURES',
  'Даю три слова. Не я. Брак.': 'You get three words. Not me. Defective.',
  'Одно слово. Распродажа.': 'One word. Clearance.',
  'Ноль слов.': 'No words.',
  'Даю шесть слов. Аплодисменты скучные. Алмаз нормальный. Дальше. Выход.':
    'You get six words. Applause: dull. Diamond: fine. Next. Exit.',
})
