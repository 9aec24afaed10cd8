// The English of what lies over the field.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Способность ещё не выпала': 'This ability has not been rolled yet',
  'Способность изучена полностью': 'This ability is fully learned',
  'Нет очков развития': 'No points to spend',
})
