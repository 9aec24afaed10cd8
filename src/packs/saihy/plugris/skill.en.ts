// The English of Plugris's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доставка! С ноги!': 'Delivery! By foot!',
})
