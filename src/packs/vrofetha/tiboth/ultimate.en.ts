// The English of Tiboth's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Сияй, звёздный свет!': 'Shine, starlight!',
})
