// The English of Geglamain's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Удара не было.': 'There was no cut.',
  'Это просто луна.': "It's only the moon.",
})
