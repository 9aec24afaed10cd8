// The English of Peretrain's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Билет задержан. Я цел. Собаку можно?': 'Ticket detained. Nothing broken. Dogs allowed?',
})
