// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Аллегро. Дрожите.': 'Allegro. Tremble.',
})
