// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'По цветку каждому.': 'One blossom per serving.',
})
