// The English of Greglair's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'М-м... опять четыре? Ну надо же.': 'Mm... four again? Fancy that.',
})
