// The English of Quainyk's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Осторожно, горячее.': "Careful, it's hot.",
})
