// The English of Klidryfax's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Стоять! По уставу!': 'Halt! By the book!',
})
