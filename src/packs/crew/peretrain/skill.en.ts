// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Потерплю. Ты — нет.': "I'll bear it. You won't.",
})
