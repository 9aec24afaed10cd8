// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ударит вслед за обычной атакой союзника.': "Strikes after an ally's basic attack.",
})
