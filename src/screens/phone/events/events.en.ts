// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Награда: 'Reward',
  'Получить всё': 'Claim all',
  'Всё получено': 'All claimed',
  'Сейчас нечего получать.': 'Nothing to claim right now.',
})
