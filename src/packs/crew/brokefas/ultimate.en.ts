// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз, два, раз-два — припев!': 'One, two, one-two, chorus!',
})
