// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Three keys carry a number because overlay.ts builds those lines from a count: 1, 3 and 10 are
// sample values, and each translation repeats the numeral of its key. The wording around the
// number must stay the same as in the templates there.
addEnDict({
  ВАЛЬС: 'WALTZ',
  'Вебре выходит на сцену': 'Vebre takes the stage',
  'Послезв. 1': 'Afterglow 1',
  Поклон: 'Bow',
  'Вебре сыграет ещё нот: 3.': 'Notes that Vebre still plays: 3.',
  Ноты: 'Notes',
  'Полный стан открывает абсолютную технику.': 'A full staff opens the ultimate.',
  'Отзвучало: 10.': 'Sounded: 10.',
})
