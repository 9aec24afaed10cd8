// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Провал!': 'Failed!',
  Слёзы: 'Tears',
  'Копятся от провалов.': 'Come from failures.',
  'Усиливают лечение и удары по нечисти.': 'Strengthen healing and blows at the unholy.',
  'Лёд заморозит цель, босса и элиту с базовым шансом 50%.':
    'Ice will Freeze the target, a boss or elite with a 50% base chance.',
})
