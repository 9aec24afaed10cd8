// The English of Blainupan's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Музыка для прогулок': 'Music for Walking',
  'Старый плеер': 'The Old Player',
  'На кассете за шесть лет ни одной песни. Только шаги.': 'Six years, and not one song on the tape. Only footsteps.',
  'Два динамика': 'Two Speakers',
  'Тибот: вприпрыжку. Гамагын: быстро, и мелочь в кармане.': 'Tiboth: skipping. Gamagyn: quick, with change in her pocket.',
  'Дедовы наушники': "Grandfather's Headphones",
  'Дед: шаркает. Успела записать одиннадцать секунд.': 'Grandfather: shuffles. Got him in time, for eleven seconds.',
  'Ночной город': 'The City at Night',
  'Включает, когда идёт ночью одна. Получается компания.': 'Plays it when walking alone at night. It makes a crowd.',
  'Горящие окна': 'Lit Windows',
  'Не готово, потому что люди прибавляются. Не ожидала.': 'Not finished, because people keep being added. Unexpected.',
  'Дощатый пол': 'The Wooden Floor',
  'Осталось двадцать секунд плёнки, пройдитесь. Нет, как обычно.':
    'Twenty seconds of tape left, walk a bit. No, the way you always do.',
  'МУЗЫКА ДЛЯ': 'MUSIC FOR',
  ПРОГУЛОК: 'WALKING',
})
