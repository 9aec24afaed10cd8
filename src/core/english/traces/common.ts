// What traces and eidolons are called everywhere.
import { addEnDict } from '../record.ts'

addEnDict({
  След: 'Trace',
  Следы: 'Traces',
  Эйдолон: 'Eidolon',
  Эйдолоны: 'Eidolons',
})
