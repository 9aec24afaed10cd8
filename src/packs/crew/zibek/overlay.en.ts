// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Провал!': 'Failed!',
  Слёзы: 'Tears',
  'Копятся от провалов.': 'Come from failures.',
  'Усиливают лечение и удары по нечисти.': 'Strengthen healing and blows at the unholy.',
  'Лёд наверняка заморозит цель.': 'Ice is sure to Freeze the target.',
})
