// The English of photo-wall.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Фотостена Дашас': "Dashas's Photo Wall",
  'Здесь пока пусто. Дашас оставила место для следующего снимка.': 'Nothing here yet. Dashas has left room for the next picture.',
})
