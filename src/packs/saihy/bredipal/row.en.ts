// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Бредипал: 'Bredipal',
  Присаживайтесь: 'Do Take a Seat',
  'Наживить и пристукнуть': 'Tack and Whack',
  'Стежок на 3 хода сшивает цель с самым здоровым соседом: 40% урона по одному достаётся и другому. Затем урон 200%.':
    'A Stitch ties the target to its healthiest neighbour for 3 turns: 40% of the DMG to one reaches the other too. Then DMG 200%.',
  'ТИХО! Байбли шьёт': 'QUIET! Baibli Is Sewing',
  'Урон 380%. Враг, сшитый с целью, получает столько же.': 'DMG 380%. An enemy stitched to the target takes as much.',
  'Пробив врага атакой или навыком, ходит ещё раз. Урон Бредипал по сшитым врагам +25%. Пробитие такого врага даёт ему 15 энергии.':
    "After breaking an enemy with an attack or Skill he acts again. Bredipal's DMG against stitched enemies +25%. A break of such an enemy gives him 15 Energy.",
  'Зайчик в дорогу': 'A Bunny for the Road',
  'Самый раненый союзник получает на 2 хода щит в 20% макс. HP Бредипал.':
    "For 2 turns the most wounded ally gets a shield of 20% of Bredipal's Max HP.",
  'Рявкнуть «ТИХО!»': 'Roar "QUIET!"',
  'Показать зайчика': 'Show the Bunny',
  'Двойная нить': 'Double Thread',
  'Стежок держится на 1 ход дольше.': 'The Stitch holds 1 turn longer.',
  'Потайной шов': 'Blind Hem',
  'Стежок передаёт ещё 10% урона.': 'The Stitch passes on another 10% of the DMG.',
  'Руки заняты делом': 'Busy Hands',
  'Пока держится Стежок, атака Бредипал +20%.': "While a Stitch holds, Bredipal's ATK +20%.",
  'Голос на всю улицу': 'A Voice for the Whole Street',
  'Шерсть искрит': 'Static in the Wool',
  'Сшитые враги с базовым шансом 50% получают Шок на 2 хода: 50% атаки за ход.':
    'Stitched enemies get Shock for 2 turns with a base chance of 50%: 50% of ATK a turn.',
  'Напёрсток по размеру': 'A Thimble That Fits',
  'Отпоротая подкладка': 'Lining Unpicked',
  'Защита сшитых врагов снижается на 15% на 2 хода.': 'The DEF of stitched enemies falls by 15% for 2 turns.',
  'Байкеры на примерке': 'Bikers at a Fitting',
  'Спросите про подкладку': 'Ask Me About Lining',
  Стежок: 'Stitch',
  'Не с кем сшить': 'Nobody to stitch to',
  'Вязаный зайчик': 'Knitted Bunny',
})
