// The English of Beplar's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Сайплир, акция!': "Saiplyr, sale's on!",
})
