// The English of backdrop.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ИЗМЕНИТЬ?': 'CHANGE?',
  БАН: 'BAN',
  'БАГ.EXE': 'BUG.EXE',
})
