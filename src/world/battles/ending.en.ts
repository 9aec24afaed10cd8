// The English of ending.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Вы отступили.': 'You retreated.',
})

addEnPhrases({
  'Новое слияние в Архиве: {a}': 'New Fusion in the Archive: {a}',
})
