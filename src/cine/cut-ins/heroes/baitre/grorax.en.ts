// The English of Grorax's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Прогноз: ясно, местами ВЗРЫВ!': 'Forecast: clear, with scattered KABOOM!',
  'Тучи сгущаются...': 'Clouds are gathering...',
})
