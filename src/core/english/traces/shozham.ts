// Shozham.
import { addEnDict } from '../record.ts'

// An exact match is what tr tries first, so a key has to agree with the shown text to the letter,
// its full stop included: finalMarks can take a stop off a text to find an entry, but cannot add
// one. Digits are freer, provided that both sides carry the same numbers: just as an entry with
// +20% serves +35% in the tests, 'Урон врагам с багами +15%.' can serve +18%. Word forms are not,
// so "1 ход" and "2 хода" need entries of their own. English that begins with DMG or CRIT keeps
// its capitals even for a text begun in lower case, because otherCase leaves two leading capitals
// alone.
addEnDict({
  'Чистая интонация': 'Perfect Pitch',
  'Шанс эффекта +15%.': 'Effect Hit Rate +15%.',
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
  'Каждое срабатывание её Шока восстанавливает 2 энергии.': 'Each tick of her Shock restores 2 Energy.',
  'Одна перчатка': 'One Glove',
  Фермата: 'Fermata',
  'Шок от таланта сильнее на 50% и держится на 1 ход дольше.': 'Shock from the Talent is 50% stronger and lasts 1 turn longer.',

  'Исправим в следующей': 'Fixed in the Next Release',
  'Баги держатся на 1 ход дольше.': 'Bugs last 1 turn longer.',
  'Долгая поддержка': 'Long-Term Support',
  'Внесённая уязвимость держится на 1 ход дольше.': 'The implanted Weakness lasts 1 turn longer.',
  'Известные проблемы': 'Known Issues',
  'Навык снижает сопротивления врага с 3 ослаблениями и больше ещё на 3% на 2 хода.':
    'The Skill lowers all RES of an enemy with 3 debuffs or more by another 3% for 2 turns.',
  'Трофей с сервера': 'A Trophy From the Server',
  'Абсолютная техника восстанавливает 7 энергии за каждое ослабление цели, не больше 5.':
    'The Ultimate restores 7 Energy for each debuff on its target, up to 5.',
  'Права администратора': 'Administrator Rights',
  'Урон врагам с багами +15%.': 'DMG to enemies with bugs +15%.',
  'Записка Кайскин': 'A Note for Kaiskyn',
  'Стек ошибок': 'Stack Trace',
  'Абсолютная техника бьёт ещё раз за каждое ослабление цели, не больше 5: 20% атаки.':
    'The Ultimate strikes once more for each debuff on its target, up to 5: 20% of ATK.',
  'Жвачка на клавише': 'Gum on the Key',
  'Новый рекорд': 'New High Score',
  'Урон +8% за каждое ослабление цели, не больше 40%.': 'DMG +8% for each debuff on the target, up to 40%.',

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
})
