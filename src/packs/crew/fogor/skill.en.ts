// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Простите, звёзды!': 'Sorry, stars!',
})
