// The English of Quainyk's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Конечная, просьба выйти.': 'End of the line, all off.',
  'Осторожно, горячее.': "Careful, it's hot.",
})
