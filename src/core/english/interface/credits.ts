// The credits.

import { addEnPhrases } from '../phrases.ts'
import { addEnDict } from '../record.ts'

addEnDict({
  'Контакт, Слияния и Слухи — команда Zelkor': 'Contact, Fusions and Rumours by Zelkor Team',
  'Программирование, графика, музыка:': 'Programming, art, music:',
  'Redezudi zezevira: Квайник, Лаблун, Дашас, Веклайт, Хидрескан':
    'Redezudi zezevira: Quainyk, Lablun, Dashas, Veklaith, Hidreskan',
  'Мабреска: Габеску, Вегикс, Трикешал, Брокефас, Вайхо, Тодрем, Квеблик':
    'Mabreska: Gabesku, Vegyx, Trikeshal, Brokefas, Vaiho, Todrem, Queblik',
  'Спасибо за игру!': 'Thank you for playing!',
  'Следующая остановка — Гретакс Рупагар...': 'Next stop: Grethax Rupagar...',
  'Обмен отрядами': 'Squad Exchange',
  'Ещё раз, чтобы пропустить': 'Once more to skip',
  'Студия «Квеклим-VI»': 'Queklim-VI Studio',
})

addEnDict({
  'команда Zelkor': 'Zelkor Team',
  'вор, который вернул больше, чем взял': 'a thief who gave back more than he took',
  'богиня с неоплаченным счётом': 'a goddess with an unpaid tab',
  'один взрыв в день, и ни одним меньше': 'one blast a day, and not one less',
  'щит, о который ломаются мечи': 'the shield that swords break on',
  'гость с чужим билетом': "a guest on someone else's ticket",
  'все снимки этой дороги': 'every snapshot of this road',
  'охрана вагона и терпения': 'keeper of the carriage and of his temper',
  'карта, чай и здравый смысл': 'maps, tea and common sense',
  'машина, которая всё-таки поехала': 'the machine that did run after all',
  'проводник и звонок к отправлению': 'conductor and departure bell',
  'Отряд приключенцев': 'The adventurers',
  'ушёл за дракона, вернулся к ужину': 'left for a dragon, back for dinner',
  'Пассажиры экспресса': 'The passengers of the express',
  'ушли на час, вернулись через песню': 'left for an hour, back in a song',
  'Трактир у ворот': 'The inn by the gate',
  'стол на восемь, счёт на двоих': 'table for eight, bill for two',
  'Песня «Обмен отрядами»': 'The song "Squad Exchange"',
  'поют оба отряда': 'sung by both squads',
  Припев: 'The chorus',
  'громче всех — Зибек': 'Zibek, louder than anyone',
  'До следующей остановки': 'Until the next stop',
  'двери закрываются осторожно': 'the doors close gently',
  'Спасибо, что ехали с нами': 'Thank you for riding with us',
})

addEnPhrases({
  'Тема главного меню — {a} (MIDI-переложение)': 'Main menu theme by {a} (MIDI arrangement)',
  'Боевые темы — {a} (MIDI-переложения)': 'Battle themes by {a} (MIDI arrangements)',
})
