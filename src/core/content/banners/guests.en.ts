// The English of guests.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Смеяться через три': 'Laugh in Three',
  'Третий ряд кашляет': 'The Third Row Coughs',
  'Кузница прилива': 'Tide Forge',
  'Набор в отряд': 'Party Recruitment',
  'Требуется верующий. Плачу чудесами. Чудеса закончились, но они были!':
    'Believer wanted. Paid in miracles. The miracles have run out, but there were some!',
  'Взрыв в день': 'A Blast a Day',
  'Маг ищет отряд для прогулок. Один взрыв в день. Мага потом нести на руках.':
    'Mage seeks party for walks. One blast a day. Mage to be carried home.',
  'Отличная вмятина': 'A Splendid Dent',
  'Приму на себя любые удары. Опыт не нужен. Просьба бить аккуратно и слева.':
    'Will take any blows. No experience needed. Kindly hit neatly and on the left.',
  'Магические товары Осмарель': "Osmarel's Magic Goods",
  'Вода святая, почти вся. Взболтать.': 'Holy water, most of it. Shake.',
  'Не тереть. Не спрашивать почему.': "Don't rub. Don't ask why.",
  'Примерка молотком. Молоток свой.': 'Fitting by hammer. Bring your own.',
  Плавокс: 'Plavox',
  Бигро: 'Bigro',
  Брадрадра: 'Bradradra',
  Весикс: 'Vesix',
  Призыв: 'Summons',
  'Гильдия искателей приключений': "Adventurers' Guild",
  'Каверна\nзакрыта': 'Cavern\nClosed',
  'Смеяться\nчерез три': 'Laugh\nin Three',
  'Ворота\nвежливости': 'A Gate\nof Courtesy',
  'Нить длиной\nв смену': 'A Thread as Long\nas a Shift',
  'Третий ряд\nкашляет': 'The Third Row\nCoughs',
  'Жили-были\nовцы': 'Once There\nWere Sheep',
  'Оркестр вышел\nна минуту': 'The Orchestra\nStepped Out',
  'Колыбельная\nдля семи овец': 'Lullaby for\nSeven Sheep',
  'Чудо\nбыло!': 'It Was\na Miracle!',
  'Взрыв\nв день': 'A Blast\na Day',
  'Отличная\nвмятина': 'A Splendid\nDent',
  'Святая вода\nна разлив': 'Holy Water\non Tap',
  'Посох на\nодин взрыв': 'Staff for\nOne Blast',
  'Идеальная\nвмятина': 'The Perfect\nDent',
})
