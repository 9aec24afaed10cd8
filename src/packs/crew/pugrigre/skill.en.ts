// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ой, это ваше?': 'Oh, was this yours?',
  'Само завязалось!': 'It tied itself!',
  'Держи, не моё.': "Here, it's not mine.",
})
