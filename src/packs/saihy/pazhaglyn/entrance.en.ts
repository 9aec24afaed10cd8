// The English of Pazhaglyn's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вариант первый: я еду с вами. Второй я не придумал.': 'Option one: I come with you. I did not think of a second.',
})
