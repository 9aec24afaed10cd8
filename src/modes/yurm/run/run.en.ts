// What the run writes down for its screens.
import { addEnPhrases } from '../../../core/english/phrases.ts'

addEnPhrases({
  'ДНК {a}': 'DNA {a}',
  'Жила {a}': 'Vein {a}',
  '{a} 2★': '{a} 2★',
})
