// The English of Vaglol's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the one line spoken in entrance.ts, keyed by its exact Russian text.
addEnDict({
  'Змея посадила, билет цел. А поезд у вас всегда так плетётся? Пустите за рычаги.':
    'Kite landed, ticket intact. Does your train always crawl like this? Give me the controls.',
})
