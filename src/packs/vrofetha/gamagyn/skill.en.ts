// The English of Gamagyn's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'С вас двести!': "That'll be two hundred!",
})
