// The English of Rageplo in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ПОПАДАНИЙ: 0': 'HITS LANDED: 0',
  'Многоуважаемая капуста, защищайтесь!': 'Honoured cabbages, defend yourselves!',
  'Вы чудесно уклоняетесь!': 'You dodge beautifully!',
  'Превосходно! Будьте добры, ещё одну слева!': 'Superb! One more on the left, please!',
  'За меня! Все вмятины мои!': 'Behind me! The dents are all mine!',
  'Благодарю за приглашение! А где у вас бьют?': 'Thank you for having me! And where does one get hit here?',
})
