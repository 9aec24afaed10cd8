// The English of events.ts and speakers.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The first fourteen keys repeat the titles in events.ts letter for letter and in the same order,
// so a title renamed there must be renamed here too. The last three are names of speakers. They
// need entries of their own although two of them also occur inside titles: 'Клогайде' is a
// different key from 'Лавка Клогайде'.
addEnDict({
  'Идея Зижат': "Zizhat's Idea",
  'Лотерея Плолок': "Plolok's Lottery",
  'Ремонтный робот': 'Repair Robot',
  'Банк времени': 'Time Bank',
  'Голос моря': 'Voice of the Sea',
  'Пыльная кукла': 'Dusty Doll',
  'Сапоги в сугробе': 'Boots in a Snowdrift',
  'Чай на посту': 'Tea at the Post',
  'Галактический торговец': 'Galactic Merchant',
  'Лавка Клогайде': "Klogaide's Stall",
  'Мастерская Логас': "Logas's Workshop",
  'Круг поединков': 'The Ring',
  'Свинка-копилка пространства': 'Piggy Bank of Space',
  'Зов Вома': 'Call of the Voma',
  Зижат: 'Zizhat',
  Логас: 'Logas',
  Клогайде: 'Klogaide',
})
