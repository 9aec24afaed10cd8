// The English of Blipefor's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Взято. Кошка.': 'Taken. Signed, Cat.',
})
