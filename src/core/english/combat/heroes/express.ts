// The crew of the train.
import { addEnDict } from '../../record.ts'

// Resource numbers tie neighbouring entries together. Eruption needs 4 Magma: Hot Lance gives 1,
// Wall of Magma 2, and Burnt Through the Bottom gives 4, enough by itself. Quainyk's burst needs 3
// charges and the battle starts with one, so two Weakness Breaks bring the first burst. The two
// shield texts share a form but not their figures: at 500 DEF, 6% +20 is 50 and 24% +30 is 150.
// Two Weakness Breaks at 20% give the bat wielder +40% ATK at most. Keep a cap in the English
// whenever the Russian has one, such as "At most 2 times a turn".
addEnDict({
  'Удар битой': 'Bat Swing',
  Посторонись: 'Mind Your Back',
  'Груз прибыл': 'Cargo Has Arrived',
  'За каждое пробитие уязвимости врага атака повышается на 20%, не больше двух раз за бой.':
    'Each Weakness Break raises ATK by 20%, at most twice in a battle.',
  'Обход вагонов': 'Round of the Cars',
  'Все союзники восстанавливают 15% макс. HP.': 'All allies restore 15% of Max HP.',
  'Показать бирку': 'Show the Tag',
  'Молча смотреть': 'Stare in Silence',

  'Горячее копьё': 'Hot Lance',
  'Урон 100%, Магма +1.': '100% DMG, Magma +1.',
  'Стена магмы': 'Wall of Magma',
  'Провоцирует всех врагов на 1 ход, снижает получаемый урон на 40% на 2 хода. Магма +2.':
    'Taunts all enemies for 1 turn and reduces DMG taken by 40% for 2 turns. Magma +2.',
  'Дно прогорело': 'Burnt Through the Bottom',
  'Урон 100% от атаки и 150% от защиты всем врагам. Магма +4.': 'DMG of 100% of ATK and 150% of DEF to all enemies. Magma +4.',
  Извержение: 'Eruption',
  'При 4 единицах Магмы: урон 135% и 90% от защиты, соседним целям 54% и 36% от защиты.':
    'With 4 Magma: DMG of 135% and 90% of DEF, to adjacent targets 54% and 36% of DEF.',
  'После каждого своего действия даёт всем союзникам щит в 6% защиты +20 на 2 хода.':
    'After each of its actions all allies gain a shield of 6% of DEF +20 for 2 turns.',
  'Горячие поручни': 'Hot Handrails',
  'Все союзники получают щит в 24% защиты +30 на 2 хода.': 'All allies gain a shield of 24% of DEF +30 for 2 turns.',
  'Заслонить собой': 'Stand in the Way',
  'Зажечь копьё': 'Light the Lance',

  'Ледяной кадр': 'Frozen Frame',
  'Крупный план': 'Close-Up',
  'В кадре': 'In the Frame',
  Вспышка: 'Flash',
  'Когда враг бьёт союзника под щитом, Дашас отвечает ледяным уроном в 50% атаки. Не больше 2 раз за ход.':
    'When an enemy hits a shielded ally, Dashas answers with Ice DMG of 50% of ATK. At most 2 times a turn.',
  'Не моргать': "Don't Blink",
  'С базовым шансом 100% замораживает всех врагов в начале боя.':
    'Freezes all enemies at the start of battle with a 100% base chance.',
  'Сделать портрет': 'Take a Portrait',
  'Дубль два!': 'Take Two!',

  'Короткий выпад': 'Short Lunge',
  'Сквозной ветер': 'Through Draught',
  'Опись закрыта': 'Inventory Closed',
  'Когда союзник применяет к нему способность, следующая атака Веклайт игнорирует 36% сопротивления ветру. Повторно через 2 хода.':
    "When an ally uses an ability on him, Veklaith's next attack ignores 36% of Wind RES. Again after 2 turns.",
  'Ночной дозор': 'Night Watch',
  'Атака Веклайт повышается на 40% на 3 хода.': "Veklaith's ATK rises by 40% for 3 turns.",
  'Записать в архив': 'Enter It in the Archive',
  Промолчать: 'Say Nothing',

  'Чемодан в руки': 'Suitcase First',
  'Тройной обжиг': 'Triple Roast',
  'Орбитальный эспрессо': 'Orbital Espresso',
  'Каждое пробитие уязвимости даёт 1 заряд, один есть в начале боя. При 3 зарядах Квайник бьёт всех врагов огнём в 140% атаки.':
    'Each Weakness Break gives 1 charge, and the battle starts with one. With 3 charges Quainyk strikes all enemies with Fire DMG of 140% of ATK.',
  'Горячий ход': 'Running Hot',
  'Все враги получают на 20% больше огненного урона 2 хода.': 'All enemies take 20% more Fire DMG for 2 turns.',
  'Налить кофе': 'Pour Some Coffee',
  'Лекция о рельсах': 'Lecture on Rails',

  'Черновой набросок': 'Rough Sketch',
  Раскадровка: 'Storyboard',
  'Конец серии': 'End of the Episode',
  'Замедленные враги получают от каждой атаки Лаблун ещё один мнимый удар в 60% атаки.':
    "Each of Lablun's attacks hits slowed enemies once more for Imaginary DMG of 60% of ATK.",
  'Стоп-кадр': 'Freeze-Frame',
  'Действие всех врагов задерживается на 20%, их скорость снижается на 10% на 2 хода.':
    "All enemies' actions are delayed by 20%, and their SPD falls by 10% for 2 turns.",
  'Коллега, присядьте': 'Do Sit Down, Colleague',
  'Показать мультик': 'Show a Cartoon',
})
