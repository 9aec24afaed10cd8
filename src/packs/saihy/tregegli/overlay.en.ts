// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Не даст другому союзнику пасть.': 'Will keep another ally from falling.',
})
