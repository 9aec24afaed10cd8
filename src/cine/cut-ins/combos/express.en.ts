// The English of the dash along the ice.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Каток готов! Дубль первый!': "Rink's ready! Take one!",
  'Лёд. Ветер. Записано.': 'Ice. Wind. Noted.',
})
