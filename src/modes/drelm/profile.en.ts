// The English of profile.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Звёзд в сезоне 3 / 12': 'Season stars 3 / 12',
})
