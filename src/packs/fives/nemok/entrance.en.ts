// The English of Nemok's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Немок. Это наша двадцать вторая первая встреча.': 'Nemok. This is our twenty-second first meeting.',
})
