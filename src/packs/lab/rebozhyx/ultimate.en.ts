// The English of Rebozhyx's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всем, всё и сразу! Ой, и ещё раз всем!': 'Everything, to everyone! Oh, and again!',
})
