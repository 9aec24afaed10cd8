// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Провал!': 'Failed!',
  Слёзы: 'Tears',
  'Копятся от провалов.': 'Come from failures.',
  'Усиливают лечение и удары по нечисти.': 'Strengthen healing and blows at the unholy.',
  'Лёд наверняка заморозит цель, а босса и элиту с базовым шансом 50%.':
    'Ice is certain to Freeze the target, but a boss or elite only with a 50% base chance.',
})
