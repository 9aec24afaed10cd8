// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пробник бесплатно!': 'First sample is free!',
})
