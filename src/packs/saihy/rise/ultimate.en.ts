// The English of Thutuvrak's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Зал, припев вы знаете!': 'Everyone, you know the chorus!',
})
