// The English of Bigroth's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Тресодрун просит отойти.': 'Tresodrun says to stand back.',
  'Он сам решил!': 'It was his idea!',
})
