// The English of screen.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Альбом: 'Album',
  Пластинка: 'Record',
  Привычная: 'Usual',
  'Пластинка ещё не найдена.': 'This record has not been found yet.',
  'Поставить в Rudazara': 'Play on Rudazara',
  'Вернуть привычную': 'Back to the usual music',
})
