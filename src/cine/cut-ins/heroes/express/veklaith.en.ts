// The English of Veklaith's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Один выпад — записано.': 'One thrust: noted.',
  'Насквозь. Записано.': 'Through. Noted.',
})
