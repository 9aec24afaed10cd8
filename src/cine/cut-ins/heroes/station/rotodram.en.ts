// The English of Rotodram's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Щепотку весны — и подавать.': 'A pinch of spring, and serve.',
  'По цветку каждому.': 'One blossom per serving.',
})
