// The English of row.ts, and of this hero's rules and overlay.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// The keys must match the Russian of row.ts and overlay.ts exactly, down to the minus sign and the
// full stop. The percentages are typed by hand and follow the numbers in rules.ts: 0.6 of his
// attack is 60%, a shield of 0.3 is 30%, the factor 1.4 is 40% higher. A change of balance
// therefore touches the rules, the Russian and the English. "A fixed amount" is the flat part of a
// heal, which grows with his level and so has no figure here.
addEnDict({
  'Не стойте близко': 'Do Not Stand So Close',
  'Молитва в дорогу': 'A Prayer for the Road',
  'Лечит союзника на 60% атаки Кваврол с прибавкой и даёт 1 Цветок. Если у союзника остаётся половина здоровья, звучит сама, раз в 2 хода.':
    "Heals an ally by 60% of Quavrol's ATK plus a fixed amount and gives 1 Flower. Says itself when an ally falls to half HP, once every 2 turns.",
  'Крышка приоткрыта': 'The Lid Ajar',
  'Снимает со всех врагов одно усиление и щит, наносит урон 200% и даёт 1 Цветок.':
    'Takes one buff and the shield off every enemy, deals 200% DMG and gives 1 Flower.',
  'Два Цветка открывают Зону на 2 хода: союзник, который атакует, лечится на 18% атаки Кваврол с прибавкой.':
    "Two Flowers open the Zone for 2 turns: an ally who attacks is healed by 18% of Quavrol's ATK plus a fixed amount.",
  'Рассада с собой': 'Seedlings to Go',
  'Бой начинается с открытой Зоной.': 'The battle begins with the Zone open.',
  'Отсоветовать покупку': 'Advise Against Buying',
  'Постучать по крышке': 'Knock on the Lid',
  Прополка: 'Weeding',
  'Молитва снимает с союзника одно ослабление.': 'The prayer removes one debuff from the ally.',
  'Пыльца на всех': 'Pollen for All',
  'В Зоне атака лечит и остальных союзников на 7% атаки Кваврол с прибавкой.':
    "In the Zone an attack also heals the other allies by 7% of Quavrol's ATK plus a fixed amount.",
  'Уже ушёл': 'Already Gone',
  'Шанс заморозить Кваврол ниже на 70%.': 'The chance to freeze Quavrol is 70% lower.',
  'Запах из-под крышки': 'A Scent from Under the Lid',
  'Когда открывается Зона, урон союзников +15% на 2 хода.': "When the Zone opens, allies' DMG +15% for 2 turns.",
  'Упаковка за счёт лавки': 'Wrapping on the House',
  'Молитва даёт союзнику щит в 30% атаки Кваврол, а если у него меньше половины здоровья, лечит на 25% сильнее.':
    "The prayer gives the ally a shield of 30% of Quavrol's ATK, and heals 25% more if they are below half HP.",
  'Заказ без подписи': 'An Unsigned Order',
  'Тёплая грядка': 'A Warm Bed',
  'Доля атаки в лечении Зоны выше на 40%.': "The share of ATK in the Zone's healing is 40% higher.",
  'Провоз без лицензии': 'Carried Without a Licence',
  'Товар попросил сам': 'The Goods Have Asked',
  'После абсолютной техники защита врагов −20% на 2 хода.': "After the Ultimate, enemies' DEF −20% for 2 turns.",
  Цветки: 'Flowers',
  'Два Цветка открывают Зону.': 'Two Flowers open the Zone.',
  'Молитва уже звучала': 'The Prayer Has Been Said',
  'Пока сама не прозвучит.': 'For now it will not say itself again.',
  'Союзник, который атакует, лечится.': 'An ally who attacks is healed.',
})

// These texts are built at run time with a number inside, so the plain dictionary would need an
// entry for every value. overlay.ts makes the first two from the turns left, and rules.ts makes
// the flower line from the new count: «Цветок 1» becomes "Flower 1". The words around {n} must
// stay as those templates write them.
addEnPhrases({
  'Зона {n}': 'Zone {n}',
  'Молитва {n}': 'Prayer {n}',

  'Цветок {n}': 'Flower {n}',
})
