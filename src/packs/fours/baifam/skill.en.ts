// The English of Baifam's films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Приём. Лови паёк.': 'Rations out. Over.',
})
