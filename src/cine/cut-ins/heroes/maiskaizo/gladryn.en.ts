// The English of Gladryn's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Шутка. Гром через три секунды.': 'A joke. Thunder in three seconds.',
  'Разряд по графику.': 'Shock, as scheduled.',
})
