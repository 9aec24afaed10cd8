// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чудо! Видели?': 'A miracle! See that?',
})
