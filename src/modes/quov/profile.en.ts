// The English of profile.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

// Gives the English of the profile's lines, with {a} holding the world's title.
addEnDict({
  'Миров: 1 / 2': 'Worlds: 1 / 2',
})

addEnPhrases({
  'Вселенная пройдена: {a}': 'Universe cleared: {a}',
})
