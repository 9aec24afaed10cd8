// The English of those files of this folder that have none of their own.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пистолет долго смотрит и опускает глазок. «Оценить нельзя: не хватает первой половины».':
    'The gun looks for a long time and lowers its eye. "Can\'t be rated: the first half is missing."',
  'Пистолет говорит чужим механическим голосом: «110 очков. Оценка обновлена. Не благодарите». Пахнет жвачкой.':
    'The gun speaks in a strange mechanical voice: "110 points. Score updated. No need to thank me". There is a smell of bubble gum.',
  'Позже, когда все отвернулись, он тихо добавил ещё 26 очков.':
    'Later, when nobody was looking, it quietly added another 26 points.',
  'Окончание анекдота': 'The End of the Joke',
  '...а вторая каверна отвечает: «Уже».': '...and the other cavern answers: "I have".',
  'Смеяться можно с момента получения. Смех хранится три дня.': 'You may laugh upon receipt. The laugh keeps for three days.',
  'Письмо идёт сутки, поэтому я отправила его вчера.': 'A letter takes a day, so I sent this one yesterday.',
})
