// The English of wardrobe.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Обычный вид': 'Standard Look',
  'Телефон, каким его выдают в поезде: без украшений, зато заряжен.':
    'The phone as the train hands it out: no decorations, but it is charged.',
})
