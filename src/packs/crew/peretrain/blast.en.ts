// The English of Peretrain in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'крестоносец?': 'crusader?',
  Раны: 'Wounds',
  'К ЛЕКАРЮ!': 'SEE A HEALER!',
  'Само. Заживёт. Вроде.': 'Heals itself. Probably.',
  'Царапина.': 'A scratch.',
  'Какие раны! Где такие выдают?': 'What wounds! Where do they hand those out?',
  'Собаку тоже запишите.': 'Dog joins too.',
})
