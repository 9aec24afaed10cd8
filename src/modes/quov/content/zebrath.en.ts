// The English of zebrath.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English for a set of blessings about damage over time and breaking, with the
// Russian string as the key of each pair. Two of the keys differ in nothing but a number, 60%
// against 110%, so the amount is a part of the key and not a detail beside it. "DoT" stands for
// the Russian periodic damage throughout, and a text that says one DoT on each target must keep
// that limit. The single-word key has no quotes because it is a valid identifier; keys with spaces
// need them.
addEnDict({
  'Первая трещина': 'The First Crack',
  'Атака снижает защиту целей на 4% на 2 хода, до 5 раз.':
    'An attack lowers the DEF of its targets by 4% for 2 turns, up to 5 times.',
  'Сырая стена': 'Damp Wall',
  'Периодический урон отряда выше на 20%.': "The party's DoT is 20% higher.",
  Капает: 'Drip',
  'Каждый раз, когда срабатывает периодический урон героя, он получает 2 энергии.':
    "Each time a hero's DoT strikes, the hero gains 2 Energy.",
  'Шов разошёлся': 'The Seam Has Opened',
  'Враги получают на 15% больше периодического урона.': 'Enemies take 15% more DoT.',
  'Дверь перекосило': 'The Door Has Warped',
  'Враги наносят на 6% меньше урона.': 'Enemies deal 6% less DMG.',
  'Потянуть за нитку': 'Pull the Thread',
  'Атака заставляет один периодический эффект каждой цели сразу нанести 60% своего урона.':
    'An attack makes one DoT on each target deal 60% of its DMG at once.',
  'Звук в стене': 'A Sound in the Wall',
  'Периодический урон в начале хода врага повторяется с силой 35%.':
    "DoT at the start of an enemy's turn strikes again at 35% of its strength.",
  'Соседний дом тоже': 'The House Next Door Too',
  'Пробитие врага бьёт и его соседей: 80% урона пробития.': 'Breaking an enemy hits those beside it too: 80% of the Break DMG.',
  'Краска лезет': 'Peeling Paint',
  'Эффект пробития отряда +25%.': "The party's Break Effect +25%.",
  'Последний гвоздь выпал': 'There Goes the Last Nail',
  'Атака заставляет один периодический эффект каждой цели сразу нанести 110% своего урона.':
    'An attack makes one DoT on each target deal 110% of its DMG at once.',
  'Имя без букв': 'A Name without Letters',
  'Открытый резонанс начинает бой полным и сильнее на 25%. Периодический урон отряда выше на 15%.':
    "An unlocked Resonance starts battles full, and is 25% stronger. The party's DoT is 15% higher.",
  'И так до подвала': 'All the Way Down',
})
