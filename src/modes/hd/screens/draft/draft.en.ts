// The English of the hero draft.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Оболочка: тело и числа без способностей. Навыки выпадут следом.':
    'A shell: a body and numbers without abilities. The skills are dealt next.',
  'Ещё раз: покинуть стол': 'Again: leave the table',
  Карточка: 'Card',
})
