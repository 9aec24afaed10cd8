// The English of Brokefas in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'бард?': 'bard?',
  'Рок-н-ролл': "Rock'n'roll",
  'ГРОМКО!': 'LOUD!',
  'Вот это рок-н-ролл!': "Now that's rock'n'roll!",
  'Раз, два, раз-два-три! Гильдия, припев!': 'One, two, one-two-three! Guild, take the chorus!',
  'Крыши нет? Отлично! Теперь нас слышит весь город.': 'No roof? Great! Now the whole town can hear us.',
})
