// The English of Zhiragan's turn.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English of the booth's sign, the four beat lines and the closing quote. The keys are
// the exact Russian strings of spotlight.ts, so an edit there has to be repeated here.
addEnDict({
  МЕДПУНКТ: 'FIRST AID',
  'Рецепт: проснуться. Три раза в день.': 'Prescription: wake up. Three times a day.',
  'Пациент отказался. Приму сама.': 'The patient refuses. I shall take it myself.',
  'Рост записываю я. Метр восемьдесят.': 'I write the heights down here. One metre eighty.',
  'Снимать только снизу вверх.': 'Photographs from below only.',
  'Рецепт: аплодировать стоя. Мне так ничего не видно, но помогает.':
    "Prescription: a standing ovation. I can't see a thing behind it, but it helps.",
})
