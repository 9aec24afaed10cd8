// The English of this story.
import { addEnDict } from '../../../core/english/record.ts'

// The first key is the line of capsule.ts without its leading bar. Of the choices only the labels
// stand here; 'keep' and 'use' are jump marks and stay untranslated.
addEnDict({
  'Капсула ощупывает отряд светом и смущается: лечить некого.':
    'The capsule feels its way over the party with its light and is embarrassed: there is nobody to heal.',
  'Оставить на потом': 'Save it for later',
  'Всё равно использовать': 'Use it anyway',
})
