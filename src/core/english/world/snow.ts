// The maps of the snow planet: what is written, said and found there.
import { addEnDict } from '../record.ts'

// The fields before the city
addEnDict({
  'Рельсы пусты. Поезд сейчас у другого мира.': 'The rails are empty. The train is at another world.',
  'Решётка опущена. Гости записаны на завтра.': 'The grating is down. Guests are booked for tomorrow.',
  'Канатная дорога стоит. Снег ей по плечи.': 'The cable car stands still, up to its shoulders in snow.',
  Табличка: 'Sign',
  'На табличке одно слово: «ЗАВТРА». Дальше рельсов нет, дальше следы.':
    'One word on the sign: “TOMORROW”. There are no more rails, only tracks in the snow.',
  Чашелист: 'Calyx',
  Сугроб: 'Snowdrift',
  'Шапки застегнули? Вот и хорошо. Гостей ждём завтра.': 'Hats buttoned up? Very good. Guests are expected tomorrow.',
  'Достопочтенные гости, извольте подождать за снегом.': 'Honoured guests, pray wait behind the snow.',
  'Меня здесь нет. За молчание скидка.': "I'm not here. Discount for silence.",
  'По правилам снег убирают накануне праздника. Убираем четырнадцатый год.':
    'By the rules, snow is cleared on the eve of the feast. We have been clearing it for fourteen years.',
  'Завтра праздник.': 'The feast is tomorrow.',
  'И завтра.': 'Tomorrow too.',
  'Так точно.': 'Yes, sir.',
  'Гирлянду не трогать. Под ней ещё одна, она помнит моего деда.':
    "Don't touch the garland. There is another one under it that remembers my grandfather.",
  'Это сержант. Он из снега, поэтому ему не скучно.': "This is the sergeant. He is made of snow, so he doesn't get bored.",
  'Сержант, доложите!': 'Sergeant, report!',
  'Молчит. Значит, всё тихо.': 'He says nothing. So all is quiet.',
  Колышек: 'Stake',
  'Городские ворота': 'City Gate',
  'Конец рельса': 'End of the Rail',
})
