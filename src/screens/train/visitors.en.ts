// The English of visitors.ts.
import { addEnDict } from '../../core/english/record.ts'

// Apart from the visitor's fallback line these are titles, which `visitLines` compares exactly
// with those in the English dossiers.
addEnDict({
  'О Redezudi zezevira': 'About Redezudi zezevira',
  'Хорошо у вас тут. Можно я посижу ещё немного?': 'It is nice here. May I stay a little longer?',
  Ожидание: 'Waiting',
  'Об экспрессе': 'About the Express',
  'На привале': 'At Rest',
})
