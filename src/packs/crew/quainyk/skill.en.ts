// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Осторожно, горячее.': "Careful, it's hot.",
})
