// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Четверг: 'Thursday',
  Пятница: 'Friday',
  Суббота: 'Saturday',
  Воскресенье: 'Sunday',
  'Экипаж поезда': 'The train crew',
  'Дусайт! Так там здороваются. Дашас уже выучила и здоровается так с чайником.':
    'Dusait! That is how they say hello there. Dashas has learnt it already and says it to the kettle.',
  'Ночью в тамбуре появилась лишняя дверь с табличкой «Вход по бейджам». Хидрескан пошёл её снимать и вернулся с пакетом наклеек. За дверью конвент Тромито.':
    'Overnight the vestibule grew a spare door marked "Badge holders only". Hidreskan went to take it down and came back with a bag of stickers. Behind it is the Tromito convention.',
  'Ищи его на экране прыжка. На главной сцене выступают Блипефор, Шожим и Клидрифакс, в Аллее художников продают их световые конусы.':
    "Look for it on the warp screen. Blipefor, Shozhim and Klidryfax are on the main stage, and the Artists' Alley sells their light cones.",
  'В конверте 10 бейджей. Ещё один дадут при регистрации и десять за четыре дня конвента. Носи на шее, а то Хидрескан волнуется.':
    'There are 10 badges in the envelope. One more comes at registration, and ten over the four days of the convention. Wear it round your neck, or Hidreskan will worry.',
  'Расписка: взято одно место у окна. Поезд отличный, пока оставляю. Б.':
    'Receipt: one window seat, taken. Lovely train, leaving it for now. B.',
  'Здесь можно спать без костюма. Лучший поезд. Это можно записывать. Ш.':
    'You can sleep out of costume here. Best train ever. That one you may write down. S.',
  'Поезд осмотрен. Образцовый. Ещё раз: образцовый! Клидрифакс, Тромито.':
    'Train inspected. Exemplary. I repeat: exemplary! Klidryfax, Tromito.',
  'БОЛЬШОЙ ЗАЛ ТРОМИТО': 'TROMITO GRAND HALL',
  Аллея: 'Alley',
  'ПРОГРАММКА · СЦЕНА': 'PROGRAMME · STAGE',
  'ПРОГРАММКА · АЛЛЕЯ': 'PROGRAMME · ALLEY',
  ГАРАНТИЯ: 'GUARANTEE',
  УЧАСТНИК: 'ATTENDEE',
  'СТОЙКА РЕГИСТРАЦИИ': 'REGISTRATION DESK',
  'Участник Тромито': 'Tromito attendee',
  КОСПЛЕЕР: 'COSPLAYER',
  'Получить бейдж': 'Get a badge',
  Регистрация: 'Register',
  'Четыре дня Тромито': 'Four Days of Tromito',
  'Заходите в игру четыре разных дня. Каждый день конвента даёт бейджи.':
    'Play on four different days. Each day of the convention gives badges.',
  'Можно забрать': 'Ready to claim',
  'Ещё не наступил': 'Not yet here',
  БЫЛ: 'ATTENDED',
  'Эта награда уже получена.': 'This reward has already been claimed.',
  'Этот день конвента ещё не наступил.': 'This day of the convention has not come yet.',
  'Бейдж носят на шее: без него Хидрескан не пустит и себя.':
    'The badge goes round your neck: without one Hidreskan would not even let Hidreskan in.',
})
