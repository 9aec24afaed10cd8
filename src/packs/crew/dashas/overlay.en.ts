// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ответ на удар по союзнику под щитом.': 'Answers a blow at a shielded ally.',
})
