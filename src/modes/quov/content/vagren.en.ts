// The English of vagren.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English for a set of blessings about Frozen enemies, keyed by the Russian strings
// themselves. Amounts and chances are part of the sentences in both languages, so they have to be
// edited by hand on both sides. The phrase "base chance" marks odds that are a starting value, and
// "with an ability or the Resonance" narrows which freezes count; dropping either would change
// what the player is promised. The effect that readies an enemy for Decay is entered as two pairs,
// one for the attack and one for the thaw, whose blow is 20% of Max HP, 10% for elites and 4% for
// bosses.
addEnDict({
  'Открытая форточка': 'Open Window',
  'В начале боя каждый враг замерзает с базовым шансом 50%.':
    'At the start of a battle each enemy is Frozen with a 50% base chance.',
  'Стук по льду': 'A Knock on the Ice',
  'Каждая 8-я атака по одному врагу замораживает его с базовым шансом 70%.':
    'Every 8th attack on the same enemy Freezes it with a 70% base chance.',
  'Холодные руки': 'Cold Hands',
  'Заморозив врага способностью или резонансом, герой получает 8 энергии.':
    'Freezing an enemy with an ability or the Resonance gives the hero 8 Energy.',
  'Хруст под каблуком': 'Crunch Underfoot',
  'Навыки и абсолютные наносят замороженным врагам на 25% больше урона.':
    'Skills and Ultimates deal 25% more DMG to Frozen enemies.',
  'Тонкий лёд': 'Thin Ice',
  'Сопротивление врагов эффектам ниже на 12%.': "The enemies' Effect RES is 12% lower.",
  'Трещина по шву': 'A Crack at the Seam',
  'Атака готовит замороженного врага к Распаду с базовым шансом 100%.':
    'An attack readies a Frozen enemy for Decay with a 100% base chance.',
  'Оттаяв, он получает удар силой 20% макс. HP, элита 10%, босс 4%.':
    'As it thaws, it takes a blow as strong as 20% of its Max HP, elites 10%, bosses 4%.',
  'Вас вызовут': 'You Will Be Called',
  'Заморозка способностью или резонансом отодвигает ход врага на 25%.':
    'Freezing an enemy with an ability or the Resonance delays its turn by 25%.',
  'Прогноз сбылся': 'As Forecast',
  'Шанс эффектов отряда +25%.': "The party's Effect Hit +25%.",
  'Подождите в коридоре': 'Please Wait Outside',
  'Когда HP героя впервые за бой падает ниже половины, каждый враг замерзает с базовым шансом 80%.':
    'When a hero first drops below half HP in a battle, each enemy is Frozen with an 80% base chance.',
  'Зима вне расписания': 'Unscheduled Winter',
  'Пробитие врага замораживает каждого врага с базовым шансом 60%.':
    'Breaking an enemy Freezes each enemy with a 60% base chance.',
  'Ночь длиннее смены': 'A Night Longer than the Shift',
  'Скорость врагов ниже на 12%.': "The enemies' SPD is 12% lower.",
  'Минута про запас': 'A Minute Put By',
  'Заморозив врага способностью или резонансом, герой лечит отряд на 6% макс. HP и даёт ему +18% урона на 2 хода.':
    'Freezing an enemy with an ability or the Resonance heals the party by 6% of Max HP and gives it +18% DMG for 2 turns.',
})
