// The English of row.ts and rules.ts.
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

addEnDict({
  'Проверка микрофона': 'Mic Check',
  'Ланукс, свет на него!': 'Lanux, Spotlight!',
  'Анализирует выбранного врага на 3 хода: виден его следующий приём, он получает на 15% больше урона и на 30% быстрее теряет стойкость, а шанс крита по нему выше на 10%.':
    'Analyses a single enemy for 3 turns: its next move is seen, it takes 15% more DMG and loses Toughness 30% faster, and the CRIT Rate against it is 10% higher.',
  'Поём все вместе!': 'Everybody Sing!',
  'Анализ всех врагов на 2 хода. Союзники на 2 хода получают урон +24%, скорость +10% и каждый ход лечатся на 6% макс. HP Тутуврак.':
    "Analysis of all enemies for 2 turns. For 2 turns allies gain DMG +24% and SPD +10%, and heal by 6% of Thutuvrak's Max HP each turn.",
  'Хит вечера': 'Hit of the Night',
  'Второе дыхание': 'Second Wind',
  'Пробив врага обычной атакой, ходит ещё раз. Перед ударом по всем, заряженным или прицельным ударом врага под Анализом его цели получают на 1 ход щит в 10% своего макс. HP.':
    'After breaking an enemy with her Basic Attack she acts again. Before an enemy under Analysis strikes everybody, or lands a charged or aimed blow, its targets get a shield of 10% of their Max HP for 1 turn.',
  'Разогрев зала': 'Warm-Up Act',
  'Все союзники получают 10 энергии, а Тутуврак рассказывает, какие разговоры по душе врагам.':
    'All allies gain 10 Energy, and Thutuvrak tells what kind of talk the enemies like.',
  'Спеть на заказ': 'Take a Request',
  'Дать автограф': 'Give an Autograph',
  'Крупный план': 'Close-Up',
  'Враги под Анализом получают ещё на 10% больше урона.': 'Enemies under Analysis take another 10% more DMG.',
  'Высокая нота': 'The High Note',
  'Абсолютная техника повышает крит. урон союзников на 15% на 2 хода.':
    "The Ultimate raises the allies' CRIT DMG by 15% for 2 turns.",
  'Берегите первый ряд': 'Mind the Front Row',
  'Союзники, получившие щит таланта, восстанавливают 5 энергии.': "Allies who get her Talent's shield restore 5 Energy.",
  'Забытый зонтик': 'The Lost Umbrella',
  'Анализ длится на 1 ход дольше.': 'Analysis lasts 1 turn longer.',
  'Утренний тофу': 'Morning Tofu',
  'Обычная атака по врагу под Анализом восстанавливает ещё 10 энергии.':
    'A Basic Attack on an enemy under Analysis restores 10 more Energy.',
  'Тёмные очки': 'Dark Glasses',
  'Зал подпевает': 'The House Sings Along',
  'Абсолютная техника повышает урон союзников ещё на 10% на 2 хода.':
    "The Ultimate raises the allies' DMG by another 10% for 2 turns.",
  'Просто Тувра': 'Just Thuvra',
  'Честная рецензия': 'An Honest Review',
  'Навык накладывает Анализ на всех врагов.': 'The Skill puts Analysis on all enemies.',
  'Анализ: уязвимые места': 'Analysis: Weak Spots',
  'Анализ: слабая защита': 'Analysis: Poor Guard',
  'Осторожно!': 'Look out!',
  и: 'and',
  шутки: 'jokes',
  милоту: 'cuteness',
  угрозы: 'threats',
  науку: 'science',
  доброту: 'kindness',
  музыку: 'music',
  выгоду: 'a bargain',
  тишину: 'silence',
  странности: 'oddities',
})

addEnPatterns(() => [
  [
    /^Тутуврак: (.+) люб[ия]т (.+)\.$/,
    (_, family, liked) => `Thutuvrak: ${tr(family)} like ${liked.replace(/\S+/g, (word) => tr(word))}.`,
    ' люб',
  ],
])
