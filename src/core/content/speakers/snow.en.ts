// The English of snow.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  Трирасом: 'Trirasom',
  Сибе: 'Sibe',
  Тофекс: 'Tofex',
  Блосакай: 'Blosakai',
  Новран: 'Novran',
  Расайфлель: 'Rasaiflel',
  Зерудуди: 'Zerududi',
  Житель: 'Townsman',
  Жительница: 'Townswoman',
  Страж: 'Guard',
  Шахтёр: 'Miner',
  Ребёнок: 'Child',
  Писарь: 'Clerk',
  Хозяйка: 'Landlady',
  Бродяга: 'Vagrant',
  Распорядитель: 'Auctioneer',
  Докло: 'Doklo',
  Лабрак: 'Labrak',
  Соседка: 'Neighbour',
  Кузнец: 'Smith',
  Зегам: 'Zegam',
  Клефару: 'Klefaru',
  Веннокс: 'Vennox',
})
