// The English of screen.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian phrases screen.ts shows in its toasts, hints and title plate, and must
// match them exactly.
addEnDict({
  Костюм: 'Outfit',
  Переключатель: 'Switch',
  'Наряд проводнику выбирает хозяин Экспресса.': "Only the host of this Express chooses the conductor's outfit.",
  'Этого костюма пока нет в гардеробной.': 'That outfit is not in the coatroom yet.',
  'Гардеробная комната Хидрескан': "Hidreskan's Coatroom",
})
