// The English of Quainyk's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Квайник, машинист. До следующей станции две чашки. Первая уже ваша.':
    'Quainyk, your driver. Two cups to the next station. The first is already yours.',
})
