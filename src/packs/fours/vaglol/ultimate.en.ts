// The English of Vaglol's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Красный? Не вижу, слишком быстро!': 'Red light? Too fast to tell!',
})
