// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Даю одно слово: брысь.': 'You get one word: shoo.',
})
