// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Смотрите, чудо! Это засчитывается!': 'Look, a miracle! This one counts!',
})
