// The English of Gabesku's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Многоуважаемый экипаж, достопочтенный паровоз, дорогой билет... Вперёд.':
    'Esteemed crew, most honourable locomotive, dear ticket... Forward.',
})
