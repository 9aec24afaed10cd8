// The English of Greglair's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// The key is the whole `line` of entrance.ts as one string, not split by sentence.
addEnDict({
  'М-м... я выиграла? Поездку? Чудесно. Если спросят из архива, вы меня не вытягивали.':
    'Mm... did I win? A trip? Lovely. If the archive asks, you never drew me.',
})
