// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Чемодан в руки': 'Suitcase First',
  'Тройной обжиг': 'Triple Roast',
  'Орбитальный эспрессо': 'Orbital Espresso',
  'Каждое пробитие уязвимости даёт 1 заряд, один есть в начале боя. При 3 зарядах Квайник бьёт всех врагов огнём в 140% атаки и получает 10 энергии.':
    'Each Weakness Break gives 1 charge, and the battle starts with one. With 3 charges Quainyk strikes all enemies with Fire DMG of 140% of ATK and gains 10 Energy.',
  'Горячий ход': 'Running Hot',
  'Все враги получают на 20% больше огненного урона 2 хода.': 'All enemies take 20% more Fire DMG for 2 turns.',
  'Налить кофе': 'Pour Some Coffee',
  'Лекция о рельсах': 'Lecture on Rails',
  'Полный пар': 'Full Steam',
  'Кофе убежал': 'The Coffee Boiled Over',
  'Обычная атака, навык и абсолютная техника с базовым шансом 50% поджигают врагов на 2 хода: 30% атаки за ход.':
    'The Basic Attack, Skill and Ultimate burn enemies for 2 turns with a 50% base chance: 30% of ATK a turn.',
  'Тёмная обжарка': 'Dark Roast',
  'Навык наносит горящим врагам на 20% больше урона.': 'The Skill deals 20% more DMG to burning enemies.',
  'Полная чашка': 'A Full Cup',
  'Пока здоровья не меньше 80%, шанс крита +15%.': 'CRIT Rate +15% with at least 80% HP.',
  'До поворота две чашки': 'Two Cups to the Bend',
  'После бонус-атаки таланта скорость +20% на 2 хода.': 'After the follow-up attack of the Talent SPD +20% for 2 turns.',
  'Горький осадок': 'Bitter Dregs',
  'Урон врагам, у которых не больше половины здоровья, +15%.': 'DMG to enemies with at most half of their HP +15%.',
  'Тридцать лет спора': 'Thirty Years of Argument',
  'Старая карта': 'The Old Map',
  'Пробитие уязвимости навыком даёт ещё 1 заряд.': 'A Weakness Break with the Skill gives 1 more charge.',
  'Поезд помнит': 'The Train Remembers',
  'Конечная станция': 'Terminus',
  'Абсолютная техника бьёт ещё 2 раза по случайным врагам: 40% её урона.':
    'The Ultimate strikes random enemies 2 more times for 40% of its DMG.',
  Квайник: 'Quainyk',
})
