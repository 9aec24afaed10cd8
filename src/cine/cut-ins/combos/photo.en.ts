// The English of the photograph.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Второй план, замах пошире!': 'You in the background, swing wider!',
  'Только не говори, что я моргаю.': "Just don't tell me I blinked.",
})
