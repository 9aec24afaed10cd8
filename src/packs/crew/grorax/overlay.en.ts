// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// These keys are strings that overlay.ts shows. 'Без сил 1' is the ally tag with one turn left,
// which a template builds, so it needs a key of its own beside the plain 'Без сил' in row.en.ts.
addEnDict({
  'Снова в строю': 'Back in the fight',
  'Без сил 1': 'Exhausted 1',
  Напев: 'Chant',
  'Каждый шаг усиливает абсолютную технику.': 'Every step strengthens the ultimate.',
  'Пропускает ходы.': 'Skips turns.',
  'Действует, пока героиня без сил.': 'Works while the hero is exhausted.',
})
