// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian strings themselves, so a new word, number or comma in row.ts needs the
// same change in the key here, or the pair no longer matches. The numbers are plain text in both
// languages and follow nothing by themselves. The 5 charges, the 14% and the 3 lost charges repeat
// MOST, the factor 0.14 and the fallback 3 in rules.ts, and the 6%, 18% and 15% repeat factors
// there too. The key 'Заряд Фогор' is the name that rules.ts gives to the team's attack buff, so
// it has to change together with AURA.
addEnDict({
  'Искра в окуляре': 'Spark in the Eyepiece',
  'Созвездие Экспресса': 'The Express Constellation',
  'За мой счёт': 'On My Bill',
  'Скорость всех союзников +30 на 2 хода.': 'SPD of all allies +30 for 2 turns.',
  'Полный вперёд': 'Full Speed Ahead',
  'Атака даёт заряд за каждого поражённого врага и ещё один, если среди них есть уязвимый к огню, не больше 5. Каждый заряд повышает атаку отряда на 14%. В начале хода Фогор теряется 3 заряда.':
    "An attack gives a charge for each enemy hit and one more if any of them is weak to Fire, up to 5. Each charge raises the party's ATK by 14%. 3 charges are lost at the start of Fogor's turn.",
  'Прошу прощения за шум': 'Pardon the Noise',
  'Атака всех союзников повышается на 15% на 2 хода.': 'ATK of all allies rises by 15% for 2 turns.',
  'Оплатить ущерб': 'Pay for the Damage',
  'Вежливо извиниться': 'Apologise Politely',
  'Заряд Фогор': "Fogor's Charge",
  'Искры на память': 'Sparks to Remember',
  'Обычная атака с базовым шансом 80% поджигает врага на 3 хода: 50% атаки за ход.':
    'The Basic Attack burns the enemy for 3 turns with an 80% base chance: 50% of ATK a turn.',
  'Семейный свет': 'Family Light',
  'Огненный урон всех союзников +18%.': 'Fire DMG of all allies +18%.',
  'Семь булавок': 'Seven Pins',
  'Каждый заряд повышает защиту Фогор на 6%.': "Each charge raises Fogor's DEF by 6%.",
  'Лишняя звезда': 'One Star Too Many',
  'Счёт оплачен': 'The Bill Is Paid',
  'После абсолютной техники заряды в начале следующего хода не теряются.':
    'After the Ultimate no charges are lost at the start of the next turn.',
  'Извинения телескопу': 'Apologies to a Telescope',
  'Общий стол': 'A Table for All',
  'При 2 зарядах и больше восстановление энергии +15%.': 'Energy Regen +15% with 2 charges or more.',
  'Письма без ответа': 'Unanswered Letters',
  'Побег удался': 'A Successful Escape',
  'В начале хода теряется на 1 заряд меньше.': '1 charge fewer is lost at the start of a turn.',
  Фогор: 'Fogor',
})
