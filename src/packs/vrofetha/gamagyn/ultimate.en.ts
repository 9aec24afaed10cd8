// The English of Gamagyn's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ха~ Пока-пока! Бум!': 'Ha~ Bye-bye! Boom!',
})
