// The English of Tiboth's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Серия седьмая!': 'Episode seven!',
})
