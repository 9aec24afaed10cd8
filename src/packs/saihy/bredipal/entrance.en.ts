// The English of Bredipal's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КТО ЗВАЛ?! ...Простите. Я с вами, только нитки возьму.': 'WHO CALLED?! ...Sorry. Coming, just let me get my thread.',
})
