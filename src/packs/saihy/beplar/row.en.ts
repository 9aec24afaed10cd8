// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Беплар: 'Beplar',
  'Пробный образец': 'Free Sample',
  'Сайплир, на кассу!': 'Saiplyr to the Tills!',
  'Ураган скидок': 'Blowout Sale',
  'Пробив врага атакой или навыком, ходит ещё раз. Когда врага пробивает союзник, один раз между его ходами следует Атака Беплар: ветряной урон в 90% атаки, всегда критический, и 10 энергии.':
    "After breaking an enemy with an attack or Skill he acts again. When an ally breaks an enemy, Beplar's Strike follows, once between his turns: Wind DMG of 90% of ATK, always critical, and 10 Energy.",
  'Велосипед без тормозов': 'Brakes Sold Separately',
  'Действия всех врагов задерживаются на 20%, их скорость снижается на 10% на 2 хода.':
    'All enemies are delayed by 20%, and their SPD falls by 10% for 2 turns.',
  'Только сегодня!': 'Today Only!',
  'Въехать в урну': 'Ride into a Bin',
  'Успейте купить': 'While Stocks Last',
  'Навык повышает скорость Беплар на 10% на 2 хода.': "The Skill raises Beplar's SPD by 10% for 2 turns.",
  'Подарок к покупке': 'Gift with Purchase',
  'Атака Беплар с базовым шансом 100% накладывает Порыв ветра на 2 хода: 50% атаки за ход.':
    "Beplar's Strike inflicts Wind Shear for 2 turns with a base chance of 100%: 50% of ATK a turn.",
  'Залежалый товар': 'Slow-Moving Stock',
  'Атака Беплар наносит замедленным врагам на 25% больше урона.': "Beplar's Strike deals 25% more DMG to slowed enemies.",
  'Работник месяца': 'Employee of the Month',
  'Атака Беплар восстанавливает ещё 10 энергии.': "Beplar's Strike restores 10 more Energy.",
  'Очередь в кассу': 'The Queue at the Till',
  'Абсолютная техника задерживает всех врагов ещё на 10%.': 'The Ultimate delays all enemies by another 10%.',
  'Грамота своей печати': 'A Home-Printed Certificate',
  'Большая упаковка': 'Family Size',
  'Атака Беплар наносит на 40% больше урона.': "Beplar's Strike deals 40% more DMG.",
  'Лимонад на крыше': 'Lemonade on the Roof',
  'Второй в подарок': 'Get One Free',
  'Между его действиями Атака Беплар срабатывает на 1 раз больше.': "Between his actions Beplar's Strike can happen 1 more time.",
  'Атака Беплар': "Beplar's Strike",
})
