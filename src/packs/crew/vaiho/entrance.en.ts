// The English of Vaiho's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Билетик здоров. А вот вы бледненький. Куда же вы? Дверку я уже заперла.':
    "The little ticket is fine. You look a teensy bit pale, though. Leaving? I've locked the doorsie.",
})
