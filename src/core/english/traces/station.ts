// The station Kaiskyn.
import { addEnDict } from '../record.ts'

// Numbers may change places between the languages. The burning attack has 80%, 3, 50% in Russian
// and 3, 80%, 50% in English; a text with 90%, 2 and 40% would come out as "for 2 turns with a 90%
// base chance: 40% of ATK a turn". A sign that Russian puts into words, as in "ниже на 35%", has
// to be written out in the English: −35%. An amount spelled as a word, such as "половины", is
// fixed text and matches only itself. Pronouns are fixed too: a sentence that says "his HP" says
// so for whoever shares the Russian wording, so keep such wordings apart.
addEnDict({
  Выбраковка: 'Rejects',
  'Навык наносит врагам, у которых не меньше половины здоровья, на 25% больше урона.':
    'The Skill deals 25% more DMG to enemies with at least half of their HP.',
  'Фарфоровое терпение': 'Porcelain Patience',
  'Шанс заморозить Кайскин ниже на 35%.': 'Chance to freeze Kaiskyn −35%.',
  'Под стекло': 'Behind Glass',
  'Абсолютная техника наносит замороженным врагам на 20% больше урона.': 'The Ultimate deals 20% more DMG to frozen enemies.',
  'Образец номер один': 'Specimen Number One',
  'Обычная атака бьёт ещё раз врага, у которого не больше половины здоровья: 40% атаки.':
    'The Basic Attack strikes an enemy with at most half of its HP once more: 40% of ATK.',
  'Куклы спорят': 'The Dolls Argue',
  'Каждая атака куклы повышает шанс крита на 3% до конца боя, не больше 5 раз.':
    'Each attack of the doll raises CRIT Rate by 3% until the end of battle, at most 5 times.',
  'Чек на носильщика': 'Receipt for a Porter',
  'Витрина полна': 'The Showcase Is Full',
  'Урон куклы +10%.': 'DMG of the doll +10%.',
  'Четыре слова': 'Four Words',
  'Удивите меня': 'Surprise Me',
  'После абсолютной техники атака +25% на 1 ход.': 'After the Ultimate ATK +25% for 1 turn.',

  'Искры на память': 'Sparks to Remember',
  'Обычная атака с базовым шансом 80% поджигает врага на 3 хода: 50% атаки за ход.':
    'The Basic Attack burns the enemy for 3 turns with an 80% base chance: 50% of ATK a turn.',
  'Семейный свет': 'Family Light',
  'Огненный урон всех союзников +18%.': 'Fire DMG of all allies +18%.',
  'Семь булавок': 'Seven Pins',
  'Каждый заряд повышает защиту Фогор на 6%.': "Each charge raises Fogor's DEF by 6%.",
  'Лишняя звезда': 'One Star Too Many',
  'Навык бьёт ещё 1 раз по случайному врагу.': 'The Skill strikes a random enemy 1 more time.',
  'Счёт оплачен': 'The Bill Is Paid',
  'После абсолютной техники заряды в начале следующего хода не теряются.':
    'After the Ultimate no charges are lost at the start of the next turn.',
  'Извинения телескопу': 'Apologies to a Telescope',
  'Общий стол': 'A Table for All',
  'При 2 зарядах и больше восстановление энергии +15%.': 'Energy Regeneration +15% with 2 charges or more.',
  'Письма без ответа': 'Unanswered Letters',
  'Побег удался': 'A Successful Escape',
  'В начале хода теряется на 1 заряд меньше.': '1 charge fewer is lost at the start of a turn.',

  'Уже затянулось': 'Healed Already',
  'Сразив врага при здоровье не больше 30%, восстанавливает 20% макс. HP.':
    'Restores 20% of Max HP after defeating an enemy with at most 30% HP left.',
  Привит: 'Vaccinated',
  'С шансом 50% сопротивляется периодическому урону.': 'Resists DoTs with a 50% chance.',
  'Смена не сдана': 'Still on Duty',
  'Бой при здоровье не больше половины начинается со щита в 40% защиты на 2 хода.':
    'With at most half of his HP he starts a battle with a shield of 40% of DEF for 2 turns.',
  'Кость цела': 'Nothing Broken',
  'При здоровье не больше половины урон навыка +10%.': 'Skill DMG +10% with at most half of his HP.',
  Пластырь: 'Plaster',
  'Навык и абсолютная техника снимают с Перетрайн 1 ослабление.': 'The Skill and the Ultimate remove 1 debuff from Peretrain.',
  'Сад для Лайдут': 'A Garden for Laiduth',
  Почти: 'Almost',
  'Почти!': 'Almost!',
  'Один раз за бой остаётся на ногах с 25% здоровья.': 'Stays on his feet with 25% HP once in a battle.',
  'Стул у врача': "A Chair at the Doctor's",
  'Десятая тревога': 'The Tenth Alarm',
  'При здоровье не больше половины урон абсолютной техники +20%, соседей она бьёт в полную силу.':
    'With at most half of his HP Ultimate DMG +20%, and it strikes adjacent targets in full.',

  Закваска: 'Leaven',
  'Эффект пробития всех союзников +20%.': 'Break Effect of all allies +20%.',
  'Пирог в дорогу': 'A Pie for the Road',
  'В начале своего хода восстанавливает 5 энергии.': 'Restores 5 Energy at the start of her turn.',
  'Взошло пышнее': 'Risen Higher',
  'Каждые 10% эффекта пробития сверх 120% усиливают Обертон на 6%, не больше 36%.':
    'Every 10% of Break Effect above 120% strengthen Overtone by 6%, up to 36%.',
  'Щепотка грома': 'A Pinch of Thunder',
  'После абсолютной техники союзники игнорируют 20% защиты врагов 2 хода.':
    'After the Ultimate allies ignore 20% of enemy DEF for 2 turns.',
  'Рецепт без гирь': 'A Recipe Without Weights',
  'Талант повышает скорость союзников на 15%.': 'The Talent raises the SPD of allies by 15%.',
  Пяльцы: 'Embroidery Hoop',
  'Косточка внутри': 'A Stone Inside',
  'Талант наносит ещё 80% ледяного урона пробития.': 'The Talent deals another 80% of Ice Break DMG.',
  'Не взбалтывать': 'Do Not Shake',
  'Поздний сорт': 'A Late Variety',
  'Усиление от абсолютной техники держится на 1 ход дольше.': 'The boost of the Ultimate lasts 1 turn longer.',
})
