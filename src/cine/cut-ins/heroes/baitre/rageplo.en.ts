// The English of Rageplo's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Все удары — мне! Будьте добры!': 'Every blow to me! If you please!',
  'Ой! Я что, попала?!': 'Oh! Did that hit?!',
  'Сюда, пожалуйста!': 'Over here, please!',
})
