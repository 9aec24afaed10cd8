// The English of Quadyk's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доброе дело! Раз!': 'Good deed! One!',
})
