// The English of Peretrain's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ЛУЧШИЙ КОТ': 'BEST CAT',
  'Собака. Белая. Видели?': 'Dog. White. Seen?',
  'Лайдут. Почему кот?': 'Laiduth. Why cat?',
  'Он выиграл. Честно.': 'He won. Fairly.',
  'Сад подождёт. Автографы.': 'Garden later. Pawtographs.',
})
