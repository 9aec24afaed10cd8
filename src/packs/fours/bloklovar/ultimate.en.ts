// The English of Bloklovar's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз, два, три, четыре... Десять!': 'One, two, three, four... Ten!',
})
