// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Плугрис: 'Plugris',
  'Откройте, доставка': 'Open Up, Delivery',
  'Заливное от Зоумен': "Zoumen's Cold Cuts",
  'На девятый этаж!': 'Ninth Floor, Going Up!',
  'Урон 360%. Обычного врага, у которого осталось не больше 30% HP, отправляет в нокаут.':
    'DMG 360%. Knocks out an ordinary enemy that is left with 30% HP or less.',
  'Пробив врага атакой или навыком, ходит ещё раз. Шанс крита повышен на 12%, а её криты вполсилы снижают стойкость и тех врагов, которые не уязвимы ко льду.':
    'After breaking an enemy with an attack or Skill she acts again. CRIT Rate rises by 12%, and her crits wear down Toughness at half strength even on enemies that are not weak to Ice.',
  'Обед на всех': 'Lunch for Everybody',
  'Угостить котлетой': 'Offer a Meatball',
  'Выбить дверь': 'Kick In a Door',
  'С перцем': 'With Pepper',
  'Навык повышает шанс крита Плугрис на 10% на 2 хода.': "The Skill raises Plugris's CRIT Rate by 10% for 2 turns.",
  'Доедать до конца': 'Clean Your Plate',
  'Нокаут настигает врагов, у которых осталось не больше 40% HP.':
    'The knockout takes enemies that are left with 40% HP or less.',
  'Аппетит пришёл': 'An Appetite Worked Up',
  'Пробив врага, который после этого устоял, повышает свою атаку на 20% на 2 хода.':
    'On breaking an enemy that survives it, she raises her ATK by 20% for 2 turns.',
  'И гарнир': 'And a Side Dish',
  'Навык наносит соседним целям на 50% больше урона.': 'The Skill deals 50% more DMG to adjacent targets.',
  Отбивная: 'Tenderised',
  'Абсолютная техника игнорирует 25% защиты.': 'The Ultimate ignores 25% of DEF.',
  'Лифт не работает': 'The Lift Is Out of Order',
  'Любая дверь': 'Any Door',
  'Криты снижают стойкость любого врага в полную силу.': 'Crits wear down the Toughness of any enemy at full strength.',
  'Ещё горячее': 'Still Hot',
  Добавка: 'Second Helping',
  'Сразив врага абсолютной техникой, восстанавливает половину энергии.':
    'Defeating an enemy with the Ultimate restores half of her Energy.',
  Колесница: 'The Chariot',
  'Нокаут!': 'Knockout!',
  'Говядина из «Племайм»': 'Beef from Plemaim',
})
