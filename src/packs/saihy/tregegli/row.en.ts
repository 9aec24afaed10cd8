// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Supplies English for the hero's names, ability texts and battle captions, keyed by the Russian
// strings of row.ts and rules.ts. Similar keys are separate entries: the eidolon's name has no
// exclamation mark, while the caption pushed when an ally is saved has one. The numbers are plain
// text and follow nothing by themselves. The 4% heal, the 60% chance to burn and the 25% HP after
// a save stand in rules.ts as 0.04, 0.6 and 0.25, so a change there has to be repeated in the
// Russian text, in the key here and in its translation.
addEnDict({
  Трегегли: 'Tregegli',
  'Обувь снимаем': 'Shoes Off, Please',
  'Рефамай, грелку гостю': 'Refamai, Warm the Guest',
  'Тёплый приём': 'A Warm Welcome',
  'Пробив врага обычной атакой, ходит ещё раз. Когда враг в начале хода получает урон от Горения, самый раненый союзник лечится на 4% макс. HP Трегегли.':
    "After breaking an enemy with her Basic Attack she acts again. When an enemy takes Burn DMG at the start of its turn, the most wounded ally heals by 4% of Tregegli's Max HP.",
  'Растопить к приезду': 'Light the Stoves Early',
  'Все враги получают Горение на 2 хода: 35% атаки Трегегли за ход.':
    "All enemies get Burn for 2 turns: 35% of Tregegli's ATK a turn.",
  'Добро пожаловать!': 'Welcome!',
  'Хихикнуть не вовремя': 'Giggle Out of Turn',
  'Осторожно, горячее': "Careful, It's Hot",
  'Обычная атака с базовым шансом 60% поджигает цель на 2 хода: 50% атаки за ход.':
    'The Basic Attack burns the target for 2 turns with a base chance of 60%: 50% of ATK a turn.',
  'Чай во все номера': 'Tea for Every Room',
  'Навык лечит и остальных союзников на 4% макс. HP Трегегли.':
    "The Skill also heals the other allies by 4% of Tregegli's Max HP.",
  'Топим до утра': 'Heated All Night',
  'Периодический урон Трегегли +25%.': "Tregegli's DoT +25%.",
  'На одну неделю': 'Just for a Week',
  'Поздний выезд': 'Late Checkout',
  'Один раз за бой не даёт другому союзнику пасть: он остаётся с 25% HP.':
    'Once in a battle she keeps another ally from falling: the ally stays with 25% HP.',
  'Поклон во сне': 'Bowing in Her Sleep',
  Чаевые: 'Tips',
  'Когда враг в свой ход получает урон от Горения, Трегегли восстанавливает 2 энергии.':
    'When an enemy takes Burn DMG on its turn, Tregegli restores 2 Energy.',
  'Собранный чемодан': 'A Packed Suitcase',
  'Остаюсь, потому что хочу': 'I Stay Because I Want To',
  'Горение врагов лечит всех раненых союзников.': "The enemies' Burn heals all wounded allies.",
  'Поздний выезд!': 'Late Checkout!',
  'Целебная волна': 'Healing Wave',
})
