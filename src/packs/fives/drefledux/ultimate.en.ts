// The English of Drefledux's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пробудись, дремлющая чешуя.': 'Awaken, slumbering scales.',
})
