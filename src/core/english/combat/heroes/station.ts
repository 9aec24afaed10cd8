// Kaiskyn Station.
import { addEnDict } from '../../record.ts'

// Fogor's charges show why the cap belongs in the text: three enemies weak to Fire would give 6
// charges, but 5 is the limit, worth +70% ATK at 14% apiece. Losing 3 at the start of Fogor's turn
// then leaves 2, or +28%. Three similar Russian phrases need distinct terms: пробивание
// сопротивлений is RES PEN, пробивание стойкости is Weakness Break Efficiency, and урон пробития
// is Break DMG. It Heals by Itself is paid with 25% of Max HP instead of a Skill Point, so "in
// place of" carries the rule. Peretrain's 72% is an upper bound reached as HP falls, not a flat
// bonus.
addEnDict({
  'Образец номер ноль': 'Specimen Number Zero',
  'Ледяные иглы': 'Ice Needles',
  'Коллекция пополнена': 'New in the Collection',
  'Когда здоровье врага падает до половины, кукла Кайскин бьёт всех врагов льдом в 40% атаки.':
    "When an enemy falls to half HP, Kaiskyn's doll strikes all enemies with Ice DMG of 40% of ATK.",
  'Пусть сходит кукла': 'Send the Doll',
  'Атака Кайскин повышается на 40% на 3 хода.': "Kaiskyn's ATK rises by 40% for 3 turns.",
  'Взять пробу': 'Take a Sample',
  Скучно: 'Boring',

  'Искра в окуляре': 'Spark in the Eyepiece',
  'Созвездие Экспресса': 'The Express Constellation',
  'За мой счёт': 'On My Bill',
  'Скорость всех союзников +30 на 2 хода.': 'SPD of all allies +30 for 2 turns.',
  'Полный вперёд': 'Full Speed Ahead',
  'Каждый поражённый враг даёт заряд, уязвимый к огню ещё один, не больше 5. Каждый заряд повышает атаку отряда на 14%. В начале хода Фогор теряется 3 заряда.':
    "Each enemy hit gives a charge, one weak to Fire gives another, up to 5. Each charge raises the party's ATK by 14%. 3 charges are lost at the start of Fogor's turn.",
  'Прошу прощения за шум': 'Pardon the Noise',
  'Атака всех союзников повышается на 15% на 2 хода.': 'ATK of all allies rises by 15% for 2 turns.',
  'Оплатить ущерб': 'Pay for the Damage',
  'Вежливо извиниться': 'Apologise Politely',

  'Удар караула': 'Guard Strike',
  'Само заживёт': 'It Heals by Itself',
  'Тратит 25% макс. HP вместо очка навыка: урон 220% выбранному врагу.':
    'Costs 25% of Max HP in place of a Skill Point: 220% DMG to a single enemy.',
  'Девятая тревога': 'The Ninth Alarm',
  'Чем меньше здоровья у Перетрайн, тем больше его урон: до 72%.': 'The less HP Peretrain has, the more DMG he deals: up to 72%.',
  Стоять: 'Hold',
  'Оглушает случайного врага на 1 ход.': 'Stuns a random enemy for 1 turn.',
  'Позвать Лайдут': 'Call Laiduth',
  'Ни шагу': 'Not One Step',

  'Щепотка инея': 'A Pinch of Rime',
  'Сад в пробирке': 'Garden in a Test Tube',
  'Пробивание сопротивлений всех союзников +20% на 2 хода. Пробитые враги зацветают: дольше не встают и получают 60% урона пробития.':
    "All allies' RES PEN +20% for 2 turns. Broken enemies bloom: they stay down longer and take 60% of Break DMG.",
  'Скорость остальных союзников повышается на 10%. Каждое пробитие уязвимости наносит врагу ещё 120% ледяного урона пробития.':
    "The other allies' SPD rises by 10%. Each Weakness Break deals another 120% of Ice Break DMG.",
  'Чай на всех': 'Tea for Everyone',
  'Бой начинается с Обертоном: урон союзников +30%, пробивание стойкости +50%.':
    "The battle starts with Overtone: allies' DMG +30%, Weakness Break Efficiency +50%.",
  'Угостить пирогом': 'Offer Some Cake',
  'Опыт без боли': 'Painless Experiment',
})
