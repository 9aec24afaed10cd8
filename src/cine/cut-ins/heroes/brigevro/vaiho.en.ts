// The English of Vaiho's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Всем по укольчику!': 'A teeny jab for everyone!',
  'Как комарик!': 'Just a teeny sting!',
})
