// The English of the player's hero as a man, in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'главный герой?': 'main hero?',
  'ВНУТРИ ЯДРО': 'CORE INSIDE',
  'Спасибо. Как раз хотел помыться.': 'Thanks. I was due a wash.',
  'Урны я тоже проверяю.': 'I check the bins too.',
  'Благословляю! С тебя двадцатка!': 'Bless you! That will be twenty!',
  'Наконец-то кто-то нормальный!': 'At last, somebody normal!',
  'Герой так герой. Где у вас урны?': 'Hero it is, then. Where are the bins?',
})
