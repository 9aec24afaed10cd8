// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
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
    "After each of Grobrax's actions all allies gain a shield of 6% of DEF +20 for 2 turns.",
  'Горячие поручни': 'Hot Handrails',
  'Все союзники получают щит в 24% защиты +30 на 2 хода.': 'All allies gain a shield of 24% of DEF +30 for 2 turns.',
  'Заслонить собой': 'Stand in the Way',
  'Зажечь копьё': 'Light the Lance',
  'Стена на всех': 'A Wall for Everybody',
  'После навыка все союзники до конца своего следующего хода получают на 15% меньше урона.':
    'After the Skill all allies take 15% less DMG until the end of their next turn.',
  'Тёплое место': 'A Warm Seat',
  'Усиленная атака восстанавливает 5% макс. HP.': 'The enhanced attack restores 5% of Max HP.',
  'Щит не остывает': 'The Shield Stays Hot',
  'В начале своего хода под щитом восстанавливает 5 энергии.': 'Restores 5 Energy at the start of a turn behind a shield.',
  'Искры летят': 'Sparks Fly',
  'Обычная атака наносит ещё огненный удар в 25% защиты, усиленная в 50%.':
    'The Basic Attack adds a Fire hit of 25% of DEF, the enhanced one of 50%.',
  'Обшивка толще': 'Thicker Plating',
  'Щит таланта прочнее на 2% защиты +10.': 'The shield of the Talent is stronger by 2% of DEF +10.',
  'Огнеупорный характер': 'A Fireproof Temper',
  'Топка растоплена': 'The Furnace Is Lit',
  'Бой начинается с 4 единицами Магмы.': 'Battles start with 4 Magma.',
  'Остановка в кратере': 'A Stop in the Crater',
  'Дно ещё цело': 'The Bottom Holds',
  'После усиленной атаки или абсолютной техники защита +10% до конца боя, не больше 3 раз.':
    'After an enhanced attack or the Ultimate DEF +10% until the end of battle, at most 3 times.',
  Гробракс: 'Grobrax',
})
