// The English of Bloklovar's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз — в корпус!': 'One to the body!',
  'Нокаут!': 'Knockout!',
})
