// Shozham.
import { addEnDict } from '../../record.ts'

// Percentages name their base, because Skazhegy's damage mixes ATK, Max HP and lost HP. With 500
// ATK and 1000 Max HP, Forest of Hilts gives 200 + 900 = 1100 to the target and 80 + 360 = 440 to
// its neighbours, so dropping a base would mislead the player. Somebody Else's Sword says just
// "20% HP" for the loss because the Russian names no maximum there, while its damage does use Max
// HP. Hellscape has to match the state's name in hero-mechanics.ts. Периодический урон becomes
// DoT, and its 75% and 100% are shares of that damage dealt at once. The bug text lists
// alternatives, so keep "or".
addEnDict({
  Пиццикато: 'Pizzicato',
  'Ещё медленнее': 'Slower Still',
  'Урон 150%, соседним целям 60%. Периодический урон на целях сразу срабатывает на 75%.':
    '150% DMG, 60% to adjacent targets. DoTs on the targets deal 75% of their DMG at once.',
  'Занавес падает': 'Curtain Fall',
  'Урон 150% всем врагам, Шок 90% на 2 хода. Периодический урон сразу срабатывает на 100%.':
    '150% DMG to all enemies, Shock of 90% for 2 turns. DoTs deal 100% of their DMG at once.',
  'Раз между своими ходами Флихуси подхватывает обычную атаку союзника: электрический урон в 140% атаки и Шок на 2 хода.':
    "Once between her turns Flyhusi follows up an ally's Basic Attack: Electric DMG of 140% of ATK and Shock for 2 turns.",
  Увертюра: 'Overture',
  'Все враги получают электрический урон в 50% атаки Флихуси и Шок.':
    "All enemies take Electric DMG of 50% of Flyhusi's ATK and Shock.",
  'Спеть без конца': 'Sing It Without the Ending',
  'Потянуть за нить': 'Pull the Thread',

  Щелчок: 'Click',
  'Внести правку': 'Submit a Change',
  'Враг получает уязвимость к стихии союзника, его сопротивления снижаются на 10% на 2 хода. Урон 200%.':
    "The enemy gains a Weakness to an ally's element, and all its RES falls by 10% for 2 turns. 200% DMG.",
  'Открытый порт': 'Open Port',
  'Вы удалены с сервера': 'You Have Been Removed',
  'Броня не найдена': 'Armour Not Found',
  'Каждая атака с шансом 65% вносит во врага баг на 3 хода: атака −10%, защита −8% или скорость −6%.':
    'Each attack plants a bug in the enemy for 3 turns with a 65% chance: ATK −10%, DEF −8% or SPD −6%.',
  'Взлом без спроса': 'Unasked Break-In',
  'Все враги получают квантовый урон в 80% атаки Скофиблак, их стойкость снижается при любой уязвимости.':
    "All enemies take Quantum DMG of 80% of Skofyblak's ATK, which lowers Toughness whatever their Weakness.",
  'Предложить партию': 'Offer a Match',
  'Показать исходный код': 'Show the Source Code',

  'Безымянный клинок': 'Nameless Blade',
  'Поле мечей': 'Field of Swords',
  'Тратит 30% макс. HP и входит в Адский пейзаж на 3 хода: урон +40%, обычная атака усилена, навык недоступен. Ход не заканчивается.':
    "Costs 30% of Max HP and enters Hellscape for 3 turns: DMG +40%, the Basic Attack is enhanced, the Skill is locked. The turn doesn't end.",
  'Приговор самому себе': 'Sentence on Myself',
  'Здоровье становится равным половине. Урон 40% от атаки, 100% от макс. HP и 100% от потерянных HP, соседним целям 50% и 50%.':
    'HP becomes half of its maximum. DMG of 40% of ATK, 100% of Max HP and 100% of lost HP, to adjacent targets 50% and 50%.',
  'Лес рукоятей': 'Forest of Hilts',
  'Тратит 10% макс. HP. Урон 40% от атаки и 90% от макс. HP, соседним целям 16% и 36%.':
    'Costs 10% of Max HP. DMG of 40% of ATK and 90% of Max HP, to adjacent targets 16% and 36%.',
  'Каждая потеря HP даёт заряд. При 5 зарядах Скажеги бьёт всех врагов: 44% от атаки и 110% от макс. HP, и восстанавливает 25% макс. HP.':
    'Each loss of HP gives a charge. With 5 charges Skazhegy strikes all enemies for 44% of ATK and 110% of Max HP, and restores 25% of Max HP.',
  'Чужой меч': "Somebody Else's Sword",
  'Скажеги теряет 20% HP и наносит всем врагам ветряной урон в 40% своих макс. HP.':
    'Skazhegy loses 20% HP and deals Wind DMG of 40% of his Max HP to all enemies.',
  'Спросить имя меча': 'Ask the Name of the Sword',
  'Положить руку на рукоять': 'Rest a Hand on the Hilt',
})
