// The English of Greglair in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Keyed by the exact Russian that blast.ts draws or speaks, capitals, dots and exclamation marks
// included. A change to a string there needs the same change in its key here.
addEnDict({
  гадалка: 'fortune-teller',
  Азарт: 'Gambling',
  'ИНИЦИАТИВА: НОЛЬ': 'INITIATIVE: ZERO',
  'ЧИСТАЯ МАСТЬ!': 'FULL SUIT!',
  'УДАЧА!': 'LUCKY!',
  'М-м... уже мой ход? Ах, уже мои деньги.': 'Mm... my turn already? Ah, my money already.',
  'Просыпайтесь. Чисто случайно выиграл я.': 'Wake up. I won. Pure accident.',
  'Вступаю в отряд. Где в нём лежат?': "I'm joining the party. Where does one lie down?",
})
