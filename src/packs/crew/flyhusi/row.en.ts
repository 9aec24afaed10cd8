// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Holds the English for the names and descriptions of her abilities, bonuses and ranks, keyed by
// the full Russian strings. `Тихий отклик` serves more than one place, since the follow-up cut-in,
// the pending state on screen and the attack itself all use that name. The percentages are plain
// text and are not read from the rules: 140% and 90% restate `flyhusiFollow` and `flyhusiShock`,
// 75% and 100% the two detonation shares. Changing such a number means editing the tuning, the
// Russian text and both sides of the entry here. The ranks that use `SKILL_UP` and `ULT_UP` have
// only their names in this table.
addEnDict({
  Пиццикато: 'Pizzicato',
  'Ещё медленнее': 'Slower Still',
  'Урон 150%, соседним целям 60%. Периодический урон на целях сразу срабатывает на 75%.':
    '150% DMG, 60% to adjacent targets. DoTs on the targets deal 75% of their DMG at once.',
  'Занавес падает': 'Curtain Fall',
  'Урон 150% всем врагам и с базовым шансом 100% Шок 90% на 2 хода. Периодический урон сразу срабатывает на 100%.':
    '150% DMG to all enemies and, with a 100% base chance, Shock of 90% for 2 turns. DoTs deal 100% of their DMG at once.',
  'Раз между своими ходами Флихуси подхватывает обычную атаку союзника: электрический урон в 140% атаки и с базовым шансом 100% Шок на 2 хода, 90% атаки за ход. Это даёт ей 10 энергии.':
    "Once between her turns Flyhusi joins an ally's Basic Attack: Electric DMG of 140% of ATK and, with a 100% base chance, Shock for 2 turns, 90% of ATK a turn. It gives her 10 Energy.",
  Увертюра: 'Overture',
  'Все враги получают электрический урон в 50% атаки Флихуси и с базовым шансом 100% Шок.':
    "All enemies take Electric DMG of 50% of Flyhusi's ATK and, with a 100% base chance, Shock.",
  'Спеть без конца': 'Sing It Without the Ending',
  'Потянуть за нить': 'Pull the Thread',
  'Тихий отклик': 'Quiet Response',
  'Чистая интонация': 'Perfect Pitch',
  'Шанс эффекта +15%.': 'Effect Hit +15%.',
  'Оборванная фраза': 'A Broken Phrase',
  'Когда падает враг под действием Шока, восстанавливает 5 энергии.': 'Restores 5 Energy when a shocked enemy falls.',
  'Вторая нить': 'The Second Thread',
  'Базовый шанс Шока от таланта +30%.': 'Base chance of Shock from the Talent +30%.',
  'Тема с вариациями': 'Theme With Variations',
  'Бонус-атака повышает периодический урон по цели на 30% на 2 хода.':
    'The follow-up attack raises DoT DMG on its target by 30% for 2 turns.',
  'Партитура на всех': 'A Score for Everybody',
  'Периодический урон всех союзников +25%.': 'DoT DMG of all allies +25%.',
  'Опера без конца': 'An Unfinished Opera',
  'Такт тишины': 'A Bar of Silence',
  'Когда её Шок наносит урон в ход врага, Флихуси восстанавливает 2 энергии.':
    "When her Shock deals DMG on an enemy's turn, Flyhusi regains 2 Energy.",
  'Одна перчатка': 'One Glove',
  Фермата: 'Fermata',
  'Шок от таланта сильнее на 50% и держится на 1 ход дольше.': 'Shock from the Talent is 50% stronger and lasts 1 turn longer.',
  Флихуси: 'Flyhusi',
})
