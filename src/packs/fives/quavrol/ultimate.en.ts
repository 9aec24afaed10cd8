// The English of Quavrol's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мертвецы восстанут!': 'The dead shall rise!',
})
