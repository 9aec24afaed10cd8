// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Подхват: 'Assist',
  'Ударит вне очереди, когда союзник пробьёт врага.': 'Strikes out of turn when an ally breaks an enemy.',
  'Удар вне очереди потрачен.': 'The strike out of turn is spent.',
})
