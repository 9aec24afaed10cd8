// The English of Kaiskyn's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Даю одно слово: брысь.': 'You get one word: shoo.',
  'Два слова: не то.': 'Two words: not it.',
})
