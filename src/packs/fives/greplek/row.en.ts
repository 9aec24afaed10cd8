// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Первое напоминание': 'First Reminder',
  'Наносит выбранному врагу огненный урон в 100% атаки.': 'Deals Fire DMG of 100% of ATK to a single enemy.',
  'Счёт к оплате': 'Payment Due',
  'Вешает на врага Долг: урон бонус-атак по нему +50%. Детайн бьёт его на 150% атаки.':
    'Puts an enemy in Debt: follow-up DMG to it +50%. Dethain hits it for 150% of ATK.',
  'Поразительный рост': 'Astonishing Growth',
  'Следующие 2 удара Детайн сильнее на 150% атаки, их крит. урон +25%. Пока они не нанесены, его торопит любая атака по должнику.':
    "Dethain's next 2 hits are stronger by 150% of ATK, their CRIT DMG +25%. Until they land, any attack on the debtor hurries him.",
  'Детайн ходит сам со скоростью 80 и бьёт должника огнём на 150% атаки. Бонус-атаки по должнику продвигают его на 50%. Если должника нет, Долг достаётся случайному врагу.':
    'Dethain takes turns of his own at SPD 80 and hits the debtor with Fire for 150% of ATK. Follow-ups on the debtor advance him by 50%. With no debtor, the Debt goes to a random enemy.',
  'Аванс под проценты': 'An Advance with Interest',
  'Первый удар Детайн приносит Греплек 60 энергии.': "Dethain's first hit brings Greplek 60 Energy.",
  'Выкупить их страх': 'Buy Up Their Fear',
  'Показать Детайн': 'Show Them Dethain',
  'Обычная атака считается бонус-атакой.': 'The Basic Attack counts as a follow-up.',
  'Горящие активы': 'Hot Assets',
  'Урон Греплек и Детайн врагам, уязвимым к огню, +15%.': 'DMG of Greplek and Dethain to enemies weak to Fire +15%.',
  'Процент с оборота': 'A Cut of the Turnover',
  'Каждый усиленный удар Детайн даёт 10 энергии.': 'Each enhanced hit of Dethain gives 10 Energy.',
  Пени: 'Late Fees',
  'Бонус-атака по должнику повышает крит. урон бонус-атак по нему на 25%, до 50%.':
    'A follow-up on the debtor raises the CRIT DMG of follow-ups on it by 25%, up to 50%.',
  'Монетка в щель': 'A Coin in the Slot',
  'После хода Детайн Греплек восстанавливает 5 энергии.': "After Dethain's turn Greplek restores 5 Energy.",
  'Купленное завтра': 'A Purchased Tomorrow',
  'Раньше рынка': 'Ahead of the Market',
  'Когда ходит Детайн, Греплек продвигается на 15%.': 'When Dethain acts, Greplek advances by 15%.',
  'Свинка верит': 'The Piggy Believes',
  'На самом пике': 'At the Very Top',
  'Абсолютная техника усиливает ещё 1 удар. Детайн пробивает 10% сопротивления.':
    'The Ultimate enhances 1 more hit. Dethain has 10% RES PEN.',
  'Детайн: вперёд!': 'Dethain: go!',
  'Детайн не вернётся до конца боя, а без него техники нет.':
    "Dethain won't be back in this battle, and without him there is no Ultimate.",
  'Столько ударов Детайн усилены. Его торопит любая атака по должнику.':
    "This many of Dethain's hits are enhanced. Any attack on the debtor hurries him.",
  'Получаемый урон бонус-атак': 'Follow-up DMG taken',
  'Получаемый крит. урон бонус-атак': 'Follow-up CRIT DMG taken',
  'Получаемый крит. урон': 'CRIT DMG taken',
  'Детайн бьёт этого врага.': 'Dethain goes for this enemy.',
  'ПОРАЗИТЕЛЬНЫЙ РОСТ!': 'ASTONISHING GROWTH!',
  'Детайн входит в азарт': 'Dethain smells a profit',
})

addEnPhrases({
  'Рост ×{n}': 'Growth ×{n}',
})
