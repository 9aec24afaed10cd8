// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Безымянный клинок': 'Nameless Blade',
  'Поле мечей': 'Field of Swords',
  'Тратит 30% макс. HP и входит в Адский пейзаж на этот ход и ещё 3: урон +40%, обычная атака усилена, навык недоступен. Ход не заканчивается.':
    "Costs 30% of Max HP and enters Hellscape for this turn and 3 more: DMG +40%, the Basic Attack is enhanced, the Skill is locked. The turn doesn't end.",
  'Приговор самому себе': 'Sentence on Myself',
  'Здоровье становится равным половине. Урон 40% от атаки, 100% от макс. HP и 100% от потерянных HP, соседним целям 50% и 50%.':
    'HP becomes half of its maximum. DMG of 40% of ATK, 100% of Max HP and 100% of lost HP, to adjacent targets 50% and 50%.',
  'Лес рукоятей': 'Forest of Hilts',
  'Тратит 10% макс. HP. Урон 40% от атаки и 90% от макс. HP, соседним целям 16% и 36%.':
    'Costs 10% of Max HP. DMG of 40% of ATK and 90% of Max HP, to adjacent targets 16% and 36%.',
  'Каждая потеря HP даёт заряд, а удар по щиту нет. При 5 зарядах Скажеги бьёт всех врагов: 44% от атаки и 110% от макс. HP, и восстанавливает 25% макс. HP и 10 энергии.':
    'Each loss of HP gives a charge, a hit on a shield gives none. With 5 charges Skazhegy strikes all enemies for 44% of ATK and 110% of Max HP, and restores 25% of Max HP and 10 Energy.',
  'Чужой меч': "Somebody Else's Sword",
  'Скажеги теряет 20% макс. HP и наносит всем врагам ветряной урон в 40% своих макс. HP.':
    'Skazhegy loses 20% of his Max HP and deals Wind DMG of 40% of his Max HP to all enemies.',
  'Спросить имя меча': 'Ask the Name of the Sword',
  'Положить руку на рукоять': 'Rest a Hand on the Hilt',
  'Адский пейзаж': 'Hellscape',
  'Дар Пидразем': "Pidrazem's Gift",
  'Неглубокий порез': 'A Shallow Cut',
  'При здоровье не больше половины получаемое лечение +20%.': 'Healing received +20% with at most half of his HP.',
  'Имя на рукояти': 'The Name on the Hilt',
  'Усиленная атака по пробитому врагу восстанавливает 5% макс. HP.':
    'The enhanced attack on a broken enemy restores 5% of Max HP.',
  'Общий долг': 'A Shared Debt',
  'Урон Дара Пидразем +20%.': "DMG of Pidrazem's Gift +20%.",
  'Трещина светится': 'The Crack Glows',
  'Урон абсолютной техники +25%.': 'Ultimate DMG +25%.',
  'Сотый меч': 'The Hundredth Sword',
  'В Адском пейзаже шанс крита +15%.': 'CRIT Rate +15% in Hellscape.',
  'Место в поле': 'A Place in the Field',
  'Красная кисть': 'The Red Tassel',
  'После Дара Пидразем получает на 20% меньше урона 2 хода.': "After Pidrazem's Gift he takes 20% less DMG for 2 turns.",
  'Не продаётся': 'Not for Sale',
  'Свой меч': 'His Own Sword',
  'Дару Пидразем хватает 4 зарядов, и он сильнее на 50% макс. HP.':
    "Pidrazem's Gift needs 4 charges and is stronger by 50% of Max HP.",
  Скажеги: 'Skazhegy',
})
