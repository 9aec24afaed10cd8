// The English of screen.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Уровень Rarorezo': 'Rarorezo Level',
  Билет: 'Ticket',
  'Ты {прошёл|прошла} весь путь до конца. Хидрескан тобой гордится!':
    'You have come all the way to the end. Hidreskan is proud of you!',
  'Этот билет уже погашен.': 'This ticket has already been punched.',
  'Новых наград пока нет.': 'No new rewards yet.',
  'Награды проводника': "The Conductor's Rewards",
})
