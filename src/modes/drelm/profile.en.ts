// The English of profile.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Звёзд в сезоне 3 / 12': 'Stars this season 3 / 12',
})
