// The English of Greglair's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'М-м... четыре в масть!': 'Mm... four of a kind!',
  'М-м... беру две.': "Mm... I'll take two.",
})
