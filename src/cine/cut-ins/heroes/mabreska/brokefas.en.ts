// The English of Brokefas's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Раз, два, раз-два — припев!': 'One, two, one-two, chorus!',
  'Проверка звука!': 'Sound check!',
})
