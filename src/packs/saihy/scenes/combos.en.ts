// The English of the pack's combo films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Погоди. Ты тоже Шут?': 'Wait. You are the Fool too?',
  'Вариант первый: колода с браком.': 'Option one: the deck is faulty.',
  'Вариант первый: молния.': 'Option one: lightning.',
  'А второй — в подарок!': 'And the second comes free!',
  'Заливное, двойную порцию!': 'Aspic, a double helping!',
  'Сейчас подогреем. Пф-ф... простите.': 'Let me warm that up. Pff... sorry.',
  'Внимание, зал: сейчас будет стул!': 'Attention, everyone: here comes the chair!',
  'СИДЕТЬ! ...Простите.': 'SIT! ...Sorry.',
  'Полночь. Открываемся.': 'Midnight. We are open.',
  'Всё, что вы теряли, — с доставкой!': 'All you ever lost, delivered!',
})
