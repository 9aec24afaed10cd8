// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Прогноз: ясно, местами ВЗРЫВ!': 'Forecast: clear, with scattered KABOOM!',
})
