// The English of ending.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Вы отступили.': 'You retreated.',
  'Команда отдохнула у якоря пространства.': 'The party rested at the space anchor.',
  'Якорь остался в другом мире. Команда отдохнула неподалёку.': 'The anchor is in another world. The party rested nearby.',
})

addEnPhrases({
  'Новое слияние в Архиве: {a}': 'New Fusion in the Archive: {a}',
})
