// The English of Bethoth's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// The key is the entrance's `line` from entrance.ts, letter for letter; change both together.
addEnDict({
  'Записано: билет явился с повинной. Владелец приговорён к моему обществу.':
    'For the record: the ticket turned itself in. Its owner is sentenced to my company.',
})
