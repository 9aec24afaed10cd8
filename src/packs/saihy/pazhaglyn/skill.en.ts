// The English of Pazhaglyn's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пофлефлил!': 'Pofleflyl!',
  'Зушин, твой выход!': "Zushin, you're up!",
  'Боси, все шесть!': 'Bosy, all six!',
})
