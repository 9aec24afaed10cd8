// The English of Skofyblak's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Подвал с автоматами': 'The Basement Arcade',
  Бэкдор: 'Backdoor',
  'Тот самый зал она выкупила и перенесла в подвал. Дверь не запирает.':
    'She bought that very arcade and moved it to her basement. It is never locked.',
  Ботнет: 'Botnet',
  'Её боты обходят игровые залы всех миров. Ищут детей, за которыми не пришли.':
    'Her bots sweep the arcades of every world for children nobody came back for.',
  Пинг: 'Ping',
  'У такого на экране появляется вторая ракетка. Отбивает она сама, до утра.':
    "On that child's screen a second paddle appears. She plays it herself, all night.",
  Брутфорс: 'Brute Force',
  'В этих таблицах она всегда вторая. Проиграть на одно очко очень трудно.':
    'On those boards she is always second. Losing by one point is very hard.',
  Эксплойт: 'Exploit',
  'Пока идёт партия, у родителей звонит всё: часы, лифт, чайник, утюг.':
    'Meanwhile all that the parents own is ringing: watch, lift, kettle, iron.',
  'Права админа': 'Admin Rights',
  'Свою запись она могла бы исправить. Не трогает: по ней настроен поиск.':
    'She could edit her own record. She leaves it: the search is tuned on it.',
})
