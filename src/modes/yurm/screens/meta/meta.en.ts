// The English of the rewards between the runs, and of the history.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  МАКС: 'MAX',
  'Ещё не открыто': 'Not reached yet',
  'Очки Сискайм за неделю. Неделя режима длится 2 часа.': "The week's points of Siskaim. Here a week lasts 2 hours.",
  'Не хватает очков': 'Not enough points',
  Закрыто: 'Locked',
  Лучший: 'Best',
  'Партий пока не было.': 'No runs yet.',
})
