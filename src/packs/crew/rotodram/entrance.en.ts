// The English of Rotodram's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Один билет, ложка лунного света, настоять. Зацвёл? Странно: должен был укусить.':
    'One ticket, a spoonful of moonlight, leave to steep. It bloomed? Odd: it was meant to bite.',
})
