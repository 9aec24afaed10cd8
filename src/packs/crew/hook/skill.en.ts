// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мрак копает!': 'The Gloom digs in!',
  'Мрак рассвирепнул!': 'The Gloom is furiated!',
})
