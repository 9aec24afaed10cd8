// The English of Quadyk's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ваш билет улетал, а я его спасла! И почти не разрубила! Это считается? Запишите!':
    'Your ticket was getting away and I saved it! And hardly cut it at all! Does that count? Write it down!',
})
