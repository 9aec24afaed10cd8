// The English of the spotlight's film.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  ВХОД: 'ENTRY',
  'ЖЮРИ ТРОМИТО': 'TROMITO JURY',
  ФОТОСТЕНА: 'PHOTO WALL',
  'Номер 302': 'Room 302',
})
