// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Два слова: не то.': 'Two words: not it.',
})
