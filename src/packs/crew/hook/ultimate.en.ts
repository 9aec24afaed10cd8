// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мрак объявляет катаклизьму!': 'The Great Gloom declares a cattaclism!',
})
