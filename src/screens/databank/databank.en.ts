// Headings of the databank and the bookshelf.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Банк данных': 'Databank',
  'Книжная полка': 'Bookshelf',
})
