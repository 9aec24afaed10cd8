// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Погреемся!': "Let's warm up!",
  'Магма, вперёд!': 'Go, magma!',
})
