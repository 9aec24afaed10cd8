// The English of Vaglol's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Всем зелёный!': 'Green for everyone!',
})
