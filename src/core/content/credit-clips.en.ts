// The English of credit-clips.ts.
import { addEnDict } from '../english/record.ts'

addEnDict({
  'Обмен отрядами': 'Squad Exchange',
  'вор, который вернул больше, чем взял': 'a thief who gave back more than he took',
  'богиня с неоплаченным счётом': 'a goddess with an unpaid tab',
  'один взрыв в день, и ни одним меньше': 'one blast a day, and not one less',
  'щит, о который ломаются мечи': 'the shield that swords break on',
  'гость с чужим билетом': "a guest on someone else's ticket",
  'все снимки этой дороги': 'every snapshot of this road',
  'охрана вагона и терпения': 'keeper of the car and of his temper',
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
