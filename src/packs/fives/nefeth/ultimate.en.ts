// The English of Nefeth's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пока не увижу это сияние ещё раз...': 'Until I see that radiance once more...',
})
