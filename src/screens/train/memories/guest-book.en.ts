// The English of guest-book.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пока ни одной записи.': 'No entries yet.',
  'Чистых страниц ещё много. Путь продолжается.': 'There are many blank pages yet. The journey goes on.',
})
