// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Keys are the whole Russian strings of row.ts and rules.ts, so an edit there needs the same edit
// here. The figures are plain text, not read from the rules: the 120% burst is frostburnBurst at
// 1.2, the third stack is icefireMax at 3, and 2 or 6 Frost is 2 for each charge level. A change
// of balance therefore touches both languages. Keep Frostbite and Frostburn apart: the first is
// the anomaly on the foe, the second the debuff that comes with it. rules.ts finds that debuff by
// its Russian name, so its key must change along with the constant.
addEnDict({
  'Вежливый надрез': 'Polite Incision',
  'Первый иней': 'First Rime',
  'Тратит 2 Изморози: урон 190%.': 'Costs 2 Frost: 190% DMG.',
  'Второй иней': 'Second Rime',
  'Мгновение стоит': 'The Moment Stands Still',
  'Тратит 6 Изморози: урон 420%, соседним целям 180%.': 'Costs 6 Frost: 420% DMG, 180% to adjacent targets.',
  'Каверна закрыта': 'Cavern Closed',
  'Урон 160%, соседним целям 70%. Изморозь +2.': '160% DMG, 70% to adjacent targets. Frost +2.',
  Следующая: 'Next, Please',
  'Урон 180% всем врагам, Изморозь +3, ледяной урон Зизет +30% на 2 хода.':
    "180% DMG to all enemies, Frost +3, Zyzeth's Ice DMG +30% for 2 turns.",
  'Чистый срез': 'Clean Cut',
  'Ледяные удары Зизет зажигают на враге Ледяное пламя. Третье становится Обморожением: ледяной взрыв в 120% атаки, Ледяной ожог на 2 хода и, раз за действие, 1 Изморозь.':
    "Zyzeth's Ice hits light Icefire on the enemy. The third stack becomes Frostbite: an Ice burst of 120% of ATK, Frostburn for 2 turns and, once per action, 1 Frost.",
  'Спасибо за терпение': 'Thank You for Your Patience',
  'Зизет получает 3 Изморози и зажигает на каждом враге Ледяное пламя.':
    'Zyzeth gains 3 Frost and lights Icefire on every enemy.',
  'Вежливо поклониться': 'Bow Politely',
  'Придержать ножны': 'Steady the Scabbard',
  Обморожение: 'Frostbite',
  'Рабочая смена': 'On Shift',
  'С Гладрин или героем Пути Биве или Зебрат урон заряженных атак +30%. Хаос даёт 2 Изморози.':
    'With Gladryn or a hero of the Path of Bive or Zebrath DMG of charged attacks +30%. Chaos gives 2 Frost.',
  'Каверна проверена': 'Cavern Inspected',
  'Каждый взрыв Хаоса восстанавливает 5 энергии.': 'Each burst of Chaos restores 5 Energy.',
  'Вежливый холод': 'Polite Cold',
  'Взрыв Обморожения сильнее на 30%.': 'The burst of Frostbite is 30% stronger.',
  'Чистый лёд': 'Clear Ice',
  'Заряженная атака III снимает с врага Обморожение: эффективность пробития союзников +20% на 2 хода.':
    'Charged attack III takes Frostbite off the enemy: Break Efficiency of allies +20% for 2 turns.',
  'Без очереди не пускать': 'No Queue-Jumping',
  'Обычная атака без заряда даёт 1 Изморозь.': 'An uncharged Basic Attack gives 1 Frost.',
  'Письмо вернулось': 'Returned to Sender',
  'Скорый приём': 'Express Service',
  'Каждый ледяной удар зажигает 2 Ледяных пламени вместо 1.': 'Each Ice hit lights 2 Icefire instead of 1.',
  'Вечер с кассетой': 'A Night With a Tape',
  'Следующая, пожалуйста': 'Next, Please',
  'Если после заряженной атаки осталось 2 Изморози, они уходят на ещё один удар.':
    'If 2 Frost are left after a charged attack, they pay for one more strike.',
  Зизет: 'Zyzeth',
  'Ледяной ожог': 'Frostburn',
})
