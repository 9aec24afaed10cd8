// The English of Baifam's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всем постам: тушёнка пошла. Ловите!': 'All stations: stew inbound. Catch!',
})
