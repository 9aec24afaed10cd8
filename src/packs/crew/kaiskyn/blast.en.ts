// The English of Kaiskyn in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'архимаг?': 'archmage?',
  'ЭТО КУКЛА?': 'IS IT A DOLL?',
  'Это было сильно?': 'Was that strong?',
  'Кукла. Кукла. Лёд.': 'Doll. Doll. Ice.',
  'Даю три слова. Не удивили. Дальше.': 'You get three words. Not surprised. Next.',
})
