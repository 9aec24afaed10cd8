// The English of rumors.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Проводник и комплименты': 'The Conductor and Compliments',
  'Если похвалить уши проводника, буфет дешевеет. Хвалить надо оба: он сравнивает.':
    "Praise the conductor's ears and the buffet gets cheaper. Praise both: he compares.",
  'Цены в буфете поезда ниже на 20%.': "Prices in the train's buffet are 20% lower.",
  'Меч под прилавком': 'A Sword under the Counter',
  'В Солвенге под прилавком лежит карточка с мечом. Продавец клянётся, что это закладка.':
    "In Solveng there is a card with a sword under the counter. The clerk swears it's a bookmark.",
  'В магазине Солвенг появляется световой конус за 3500 кредитов.': 'The Solveng shop offers a Light Cone for 3,500 credits.',
  'Стылые скучают по разговорам': 'The Chilled Miss a Good Talk',
  'Один мой знакомый поздоровался со Стылым. Тот ответил через четырнадцать лет, зато вежливо.':
    'A friend of mine said hello to one of the Chilled. It took fourteen years to answer, but politely.',
  'Стылые не злятся на разговоры, а Довольство всех врагов растёт вдвое быстрее.':
    'The Chilled are never angry at talk, and the Contentment of all enemies grows twice as fast.',
  'Зверь с платформы жив': 'The Beast of the Platform Lives',
  'Тот большой зверь со станции остался в памяти симулятора. Симулятор просил никому не говорить. Поэтому полторы тысячи.':
    "That big beast from the station is still in the simulator's memory. The simulator asked me not to tell. Hence fifteen hundred.",
  'В симуляторе открывается Фахат «Последняя строка».': 'The simulator opens the Fahat "The Last Line".',
  'Хозяйка прячет лучший товар': 'The Landlady Hides Her Best',
  'У хозяйки лавки в Бригевро за мешками стоит ещё один мешок. Что в нём, она не скажет. Я скажу, но это дороже.':
    "Behind the sacks in the Brigevro shop stands one more sack. She won't say what is in it. I will, but that costs more.",
  'В магазине Бригевро появляется редкий световой конус за 15 000 кредитов.':
    'The Brigevro shop offers a rare Light Cone for 15,000 credits.',
})
