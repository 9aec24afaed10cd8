// The English of Mitolar's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кто за? Четыре руки. Исполняем.': 'Those in favour? Four hands. Proceed.',
})
