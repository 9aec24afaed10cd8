// The English of Plagyl's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Все семеро, не моргайте! Финал!': 'All seven of you, do not blink! Finale!',
})
