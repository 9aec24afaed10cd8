// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Жил-был ягнёнок. И вот он уснул…': 'Once there was a lamb. Then it fell asleep…',
})
