// The English of the offers of the build mode.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Запасной талант': 'Spare gift',
})
