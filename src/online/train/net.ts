// What online play is made of: the cars that can be visited, and the lines that travel as their number only.
import { addEnTables } from '../../core/english/tables.ts'

export const NET = {
  /** The most that one gift pays. */
  giftCredits: 2000,
  /** How many credited gifts a save remembers. */
  giftKeep: 50,
  CARS: ['express', 'express_cabin', 'express_party', 'express_room'],
  PHRASES: [
    'Всем привет!',
    'Какой у вас поезд!',
    'Багаж!',
    'Кофе Квайник не пить!',
    'Пошли на Рубеж?',
    'Подожди меня!',
    'Спасибо!',
    'Мне пора. Пока!',
  ],
  WISHES: [
    'Спасибо за чистый поезд. Я вытирал{|а} ноги дважды.',
    'Проводник искал билет даже в супе. И всё-таки впустил!',
    'Хорошая пластинка. Меня уже нет, а она всё играет.',
    'Выпил{|а} кофе Квайник. Стою. Горжусь.',
    'Дашас, удали тот снимок. Пожалуйста. Я моргнул{|а}.',
    'В следующий раз идём на Рубеж. Я за ворота, ты за суп.',
  ],
}
addEnTables({ NET })
