// The English of Peretrain's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Дальше — никому.': 'Nobody gets past.',
  'Потерплю. Ты — нет.': "I'll bear it. You won't.",
})
