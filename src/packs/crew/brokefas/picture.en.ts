// The English of Brokefas's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Мастерская «Рувралор»': 'Ruvralor Workshop',
  'Сломанная грелка': 'Broken Street Heater',
  'Эту уличную грелку она чинит шестой год. Работы там на пять минут.':
    "She has been mending this street heater for six years. It's a five-minute job.",
  'Тепловое ядро': 'Heat Core',
  'Ядро исправно. Просто оно потрескивает, и Брокефас сверяет по нему слух.':
    'The core is sound. It just crackles, and she checks her hearing by it.',
  'Вывеска мастерской': 'Workshop Sign',
  'В прошлом году треск пропал из левого уха. Тогда и велела стучать ногами.':
    'Last year the crackle left her left ear. Callers now have to kick the door.',
  Чертежи: 'Blueprints',
  'Она не горевала, а села чертить пол, который передаёт звук в пятки.':
    "She didn't mope. She designed a floor that sends sound up through the heels.",
  Гитара: 'Guitar',
  'Испытала на концерте. Глухой истопник в первом ряду вдруг снял шапку.':
    'She tried it at a gig. A deaf stoker in the front row slowly took off his cap.',
  Медиатор: 'Guitar Pick',
  'Медиатор он ей выточил сам. На нём одно слово: «Громче».': 'He made her this pick himself. It has one word on it: "Louder."',
})
