// The English of Rebozhyx's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подарки... где-то тут!': 'The presents... are here somewhere!',
})
