// The English of Tregegli's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Располагайтесь. У нас натоплено.': 'Do come in. We have the heating on.',
})
