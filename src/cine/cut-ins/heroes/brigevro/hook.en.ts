// The English of Todrem's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Мрак объявляет катаклизьму!': 'The Great Gloom declares a cattaclism!',
  'Мрак копает!': 'The Gloom digs in!',
  'Мрак рассвирепнул!': 'The Gloom is furiated!',
})
